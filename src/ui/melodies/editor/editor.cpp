/*
 * Runs the page on which a melody is written or a songbook piece is looked at. The screen table
 * sends touches to small handlers; these change the draft, which answers whether anything
 * happened, and then have the view redrawn from it. Input__Start and Input__End enclose the
 * touches of a frame: one begins the held groups, the other stops released notes and repeats held
 * steps. Draft, place and zoom live outside the page, so Open can build it again after a test.
 * Close and test both go through Leave, which asks first if there is something to save.
 */
#include "ui/melodies/editor/editor.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "engine/ability.h"
#include "engine/input.h"
#include "engine/text.h"
#include "ui/instruments/held.h"
#include "ui/instruments/instruments.h"
#include "ui/kit/menu.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/kit/text_entry.h"
#include "ui/kit/wording.h"
#include "ui/melodies/editor/view.h"
#include "ui/melodies/menus.h"
#include "world/files/melody.h"

namespace {

using Editor = UI__Menu__Melody__Compose__Editor;
using Instrument = UI__Gameplay__Instrument;
using Lists = UI__Menu__Melody__List;
using View = UI__Menu__Melody__Compose__Editor__Object;

constexpr auto& state = _State.menu.melody.compose.editor;
constexpr auto& text = text_Row.melody.compose.editor;
constexpr int title_Length = 50, zoom_Max = 2;
// In seconds. A held button acts at once, waits half a second, then steps at most 20 times a
// second, or 40 for the tempo, whose range of 60 to 240 is 180 steps long.
constexpr struct { float delay, period, bpm_Period; } repeat{0.5f, 0.05f, 0.025f};

// Outlives the page, which gives way to a test.
struct {
    Melody_Place place;
    Melody_Draft draft;
    bool titled = false;  // it is no longer just called new
    int zoom = 1;
} work;
Melody_Draft& draft = work.draft;

struct {
    Held_Keys edits, moves, tones, keys;
    Note sounding[Note::keys];  // in the octave in which they were struck
} held;

void Open();
bool own() { return work.place.type == Melody_Place::own; }
bool at_rest() { return !held.edits.prev; }
bool may_edit() { return own() && at_rest(); }
void Refresh() { live<View>->Refresh(draft, work.zoom); }

// Only one button of a group is down at a time. True if this one goes down now.
bool Press(Held_Keys& group, int I) {
    // The other button must be gone from both prev and now before this one gets in.
    const bool taken = (group.prev | group.now) & ~(1u << I);
    return !taken && group.Hold(I);
}

// The comparisons rest on the order of View::Edit: undo, redo, the two tempo buttons, then the
// four for time. Undo and redo have a step of 0, which is not used.
bool Edit__Step(int I) {
    const int by = View::edit_Steps[I];
    const bool done = I == View::backward  ? draft.Backward()
                      : I == View::forward ? draft.Forward()
                      : I <= View::faster  ? draft.Bpm__Step(by)
                                           : draft.Time__Step(by);
    if (done) Refresh();
    return done;
}

void Edit__Input(int I) {
    // The tap is heard for the press alone, as Input__End repeats through Edit__Step. own() is
    // asked before Press, so with a songbook piece the group stays empty and nothing can repeat.
    if (own() && Press(held.edits, I) && Edit__Step(I)) mag->sound->Tap();
}

// A single step onto a key is heard as its note.
bool sounds(int I) { return std::abs(View::move_Steps[I]) == 1 && draft.Term__Key(); }

bool Move__Step(int I) {
    if (!draft.Move(View::move_Steps[I])) return false;
    Refresh();
    // sounds() looks at the piece now under the cursor, so it is asked after the move. From key 1
    // a single step reaches interval 2 and plays nothing; the next reaches key 3 and plays it.
    if (sounds(I)) Instrument::Preview__Down(draft.content.pieces[draft.cursor].note);
    return true;
}

void Move__Input(int I) {
    if (Press(held.moves, I) && Move__Step(I) && !sounds(I)) mag->sound->Tap();
}

void Tone__Input(int I) { Press(held.tones, I); }

void Key__Sound(int Key) {
    // Bit 0 is the lower octave and bit 1 the upper; Press admits one at a time, so any other
    // value but 0 means upper. The note is kept because the octave may change before the finger
    // lifts, and Preview__Up must name the note that was begun.
    held.sounding[Key] = {Key, held.tones.prev & 1 ? Note::lower : held.tones.prev ? Note::upper : Note::middle};
    Instrument::Preview__Down(held.sounding[Key]);
}

// A finger that slides onto a key only sounds it.
void Key__Input__Stationary(int Key) {
    if (held.keys.Hold(Key)) Key__Sound(Key);
}

void Key__Input__Began(int Key) {
    held.keys.Strike(Key);
    Key__Sound(Key);
    if (!may_edit()) return;
    // Enters the very note that was heard, with its octave. In a songbook piece, or while an edit
    // button is held, the key has sounded but writes nothing.
    draft.Enter(held.sounding[Key]);
    Refresh();
}

void Tool__Input(int I) {
    if (!(I == View::cut ? draft.Cut() : I == View::copy ? draft.Copy() : draft.Paste())) return;
    Refresh();
    mag->sound->Tap();
}

void Zoom__Input() {
    work.zoom = work.zoom % zoom_Max + 1;
    Refresh();
    mag->sound->Tap();
}

void Input__Start() {
    for (Held_Keys* group : {&held.edits, &held.moves, &held.tones, &held.keys}) group->Begin();
    if (input()[Key::lower].keep) Tone__Input(0);
    if (input()[Key::upper].keep) Tone__Input(1);
}

void Input__End() {
    for (int key = 0; key < Note::keys; ++key)
        if (held.keys.Term__End(key)) Instrument::Preview__Up(held.sounding[key]);
    live<View>->Held__Refresh(held.keys.now, held.tones.now);

    const bool tempo = held.edits.Term(View::slower) || held.edits.Term(View::faster);
    // Press lets only one bit into now, and countr_zero turns it into the button's index: binary
    // 1000 gives 3, which is faster.
    if (held.edits.Term__Repeat(frame_time(), repeat.delay, tempo ? repeat.bpm_Period : repeat.period))
        Edit__Step(std::countr_zero(held.edits.now));
    if (held.moves.Term__Repeat(frame_time(), repeat.delay, repeat.period))
        Move__Step(std::countr_zero(held.moves.now));
}

// Before something else takes the touches.
void Let_Go() {
    for (int key = 0; key < Note::keys; ++key)
        if ((held.keys.prev | held.keys.now) >> key & 1) Instrument::Preview__Up(held.sounding[key]);
    // Once another screen has the touches, Input__End does not see these fingers lift; a note
    // would ring on and a button would stay down.
    held = {};
    live<View>->Held__Refresh(0, 0);
}

void Title__Take(const std::string& Typed) {
    const std::string title = Strings::String_Title(Typed, title_Length);
    if (title.empty()) return;
    work.titled = true;
    draft.Title__Set(title);
    Refresh();
}

void Title__Input() {
    mag->sound->Tap();
    if (!ability().typing) return;
    Let_Go();
    // A melody that still has its placeholder name starts with an empty field, so the name need
    // not be deleted first.
    Text_Entry::Open(state.keyboard, {.title = wording(text_Row.melody.menu.melody),
                                      .text = work.titled ? draft.content.title : "",
                                      .limit = title_Length,
                                      .done = Title__Take});
}

// If it fails, the editor stays as it is, with all its changes.
bool Save__Data() {
    if (!UI__Note::Check__Saved(Data__Melody::File__Save(work.place.id, draft.Whole().Text()))) return false;
    draft.changed = false;
    Refresh();
    mag->sound->Save();
    return true;
}

bool Check__Key() {
    if (draft.Keys() == 0) UI__Note::_Start(wording(text.message.at_Least_One_Key), UI__Note::_time._short);
    return draft.Keys() > 0;
}

void Save__Input() {
    if (Check__Key() && draft.Term__Save()) Save__Data();
}

void To__List() { Lists::Open(own() ? Lists::compose : Lists::reference); }

void To__Test() {
    UI__Menu__Melody::Close();
    // Open is the way back. It builds the page from work, so the draft returns with its undo
    // records, but it empties the clipboard.
    UI__Gameplay__Melody::Play__Start(draft.Whole(), UI__Gameplay__Melody::test, Open);
}

void Leave(void (*To)(), int Question_State, int Question) {
    Let_Go();
    // With no change, or with no key yet, it goes at once and asks nothing. A songbook piece
    // leaves this way too, since its editing is barred.
    if (!draft.Term__Save()) return To();
    UI__Message::Confirm(Question_State, wording(text_Row.menu.common.data.save.question), wording(Question));
}

void Close() {
    if (at_rest()) Leave(To__List, state.save.close, text.save.close);
}

void Test__Input() {
    if (Check__Key()) Leave(To__Test, state.save.test, text.save.test);
}

template <void (*To)()>
void Save__Then() {
    if (Save__Data()) To();
    else UI__Message::Back();
}

// Edits, moves and tones share one handler for taps and holds, because Press answers true only
// when a button goes down. Keys need two: a tap strikes and writes, a hold only sounds.
const Screen screen{
    .taps = {{&View::title, Title__Input, may_edit},
             {&View::save, Save__Input, may_edit},
             {&View::test, Test__Input, at_rest},
             {&View::close, Close},
             {&View::tools, Tool__Input, may_edit},
             Once{&View::zoom, Zoom__Input},
             {&View::edits, Edit__Input},
             {&View::moves, Move__Input},
             {&View::tones, Tone__Input},
             {&View::keys, Key__Input__Began}},
    .outside = stays,
    .back = Close,
    .holds = {{&View::edits, Edit__Input},
              {&View::moves, Move__Input},
              {&View::tones, Tone__Input},
              {&View::keys, Key__Input__Stationary}},
    .before_Touches = Input__Start,
    .after_Touches = Input__End,
};

const Screen close_question = question_screen(0, {.yes = Save__Then<To__List>, .no = To__List, .outside = stays});
const Screen test_question = question_screen(0, {.yes = Save__Then<To__Test>, .outside = stays});

// The list tells it apart from the others, and from the row that begins a new one.
std::string Title__New() {
    std::vector<std::string> taken;
    for (int id = 0; id < std::ssize(Data__Melody::files); ++id)
        taken.push_back(Melody_Place{Melody_Place::own, id}.Read().title);
    // Finds the lowest free number: with 1 and 3 in use it gives 2. It must end, since a list of n
    // titles can block no more than n numbers.
    for (int number = 1;; ++number) {
        std::string title = wording(text_Row.melody.compose.menu.compose.new_) + " " + std::to_string(number);
        if (!std::ranges::count(taken, title)) return title;
    }
}

void Open() {
    Instrument::Hide();
    const Obj root = UI__Menu::Open(state.main, {});
    screen_lend(state.main, screen, root);
    screen_lend(state.save.close, close_question, root);
    screen_lend(state.save.test, test_question, root);
    held = {};
    draft.clipboard.reset();
    page<View>(root).Build(own());
    Refresh();
}

}  // namespace

void Editor::_Start(Melody_Place Place_) {
    Melody melody = Place_.Read(Melody{}.start);
    const bool titled = !melody.title.empty();
    if (!titled) melody.title = Title__New();
    // Replaced as a whole before Open reads it, which also puts the zoom back to 1 and drops the
    // previous draft's records.
    work = {Place_, Melody_Draft(melody), titled};
    Open();
}

std::string Editor::Title__Shown(std::string_view Title) {
    const std::string shown = plain(cut16(Title, title_Length));
    return shown.empty() ? "?" : shown;
}

// The game's own letters, as long as they can spell it.
int Editor::Title__Font(std::string_view Shown) {
    // This goes byte by byte. The bytes of a UTF-8 letter beyond ASCII fall outside the range
    // whether char is signed or not, so a single such letter picks the dynamic font.
    const bool ascii = std::ranges::all_of(Shown, [](char letter) { return ' ' <= letter && letter <= '~'; });
    return ascii ? Constants::setting : Constants::dynamic;
}
