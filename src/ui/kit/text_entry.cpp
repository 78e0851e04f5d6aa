/*
 * Asks for one line of text on a panel over the current page. Open lends this screen to the
 * asker's state, builds the panel and starts the typing; from then on _Update reads in each frame
 * what was typed, and ends the entry when the typing is done, cancelled or gone. The ways out meet
 * in Cancel, which stops the typing, destroys the page and puts the former state back. Done and
 * Leave read the last text before that and hand it on after it; `unfinished` outlives the page and
 * links Leave with the next Open.
 */
#include "ui/kit/text_entry.h"

#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/my_behaviour.h"
#include "core/palette.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "engine/frame.h"
#include "engine/input.h"
#include "engine/text.h"
#include "engine/typing_field.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"
#include "ui/kit/typed.h"

namespace {

constexpr int depth = 550;  // over dialogs, under the curtain
constexpr float room = 122;
constexpr float squeeze_Max = 1.4f;  // of a longer text only the end is shown

// What was left by accident, until the next question.
struct {
    int state = -1;
    std::string before, text;
} unfinished;

struct Entry : MyBehaviour {
    Text_Entry::Question question;
    int state_Before = 0;
    Obj ok, close, caret, button;
    Label field;
    Sprite selection;
    std::string shown;
    bool selected = false;
    float timer = 0;
    float rest = 1;  // since the last click; the one that opens this counts, too

    void Build();
    void Show(const std::string& Text);
    void Read();  // what was typed since
    void Select();
    void Done();
    void Leave();
    void Cancel();
    void _Update();
};

// High up, where a keyboard on the screen leaves it in sight.
void Entry::Build() {
    sprite(
        obj, "UI_White",
        {.width = _Screen.width + 2, .height = _Screen.height + 2, .depth = depth, .color = {0, 0, 0}, .alpha = 0.6f});
    const Obj panel = sprite(obj, "UI_Panel_176x58", {.y = 20, .depth = depth + 1}).obj;
    collider(panel, {180, 62});
    type_place(panel);
    Language_Set(label(panel, "", {.y = 13, .depth = depth + 3, .color = look::ink, .width = 130}), question.title);
    close = sprite(panel, "UI_Menu_Close", {.x = sided(78.5f), .y = 19.5f, .depth = depth + 3}).obj;
    collider(close, {26, 22});

    const Obj box = object(panel, {.x = sided(-11), .y = -8});
    sprite(box, "UI_Fill_132x20", {.depth = depth + 2});
    sprite(box, "UI_Rim_132x20", {.depth = depth + 2, .color = look::ink});
    field = label(box, "",
                  {.y = 0.5f, .font = Font::dynamic, .size = 9, .depth = depth + 3, .color = look::ink, .width = room});
    Language_Font_(field, current());
    selection = sprite(box, "UI_White", {.y = 0.5f, .depth = depth + 2, .color = _Palette._blue.a._0_5});
    caret = sprite(box, "UI_White", {.y = 0.5f, .width = 1, .height = 11, .depth = depth + 3, .color = look::ink}).obj;
    ok = sprite(panel, "UI_Menu_Done", {.x = sided(68), .y = -7.5f, .depth = depth + 3}).obj;
    collider(ok, {24, 26});
}

void Entry::Show(const std::string& Text) {
    shown = Text;
    selected = type_selected();
    Typed__Show(field, Text, room * squeeze_Max, Shown_Part::tail);
    // The text stands centred, so its end lies half its width from the middle: 50 wide gives 26,
    // with the caret one unit beyond the text, and whatever is over 122 gives 62.
    const float end = std::min(field.extent().x, room) / 2 + 1;
    PosSetX(caret, Text.empty() ? 0 : Term__Leftwards(Text) ? -end : end);
    selection.size(2 * end, 11);
    selection.obj.active(selected);
    timer = 0;
}

void Entry::Cancel() {
    type_end();
    obj.destroy();
    Main.State__Set(state_Before);
    mag->sound->Tap();
}

void Entry::Done() {
    Read();
    Cancel();
    // After Cancel, so that a state which the callback sets isn't overwritten with the former one.
    question.done(String_Special_Character_Remove(shown, false));
}

void Entry::Leave() {
    Read();
    // Taken before Cancel, which replaces it with the former state.
    const int asked = Main.state;
    Cancel();
    if (question.left) question.left(String_Special_Character_Remove(shown, false));
    else if (question.kind == Text_Entry::plain) unfinished = {asked, question.text, shown};
}

// A double click marks the old text, so that typing replaces it; a single one leaves it. What is still being written
// stands nowhere else, so that stays.
void Entry::Select() {
    rest += frame_time();
    if (input().touches[0].phase != Touch::began) return;
    // Each touch starts the count again: two within 0.4 seconds mark the text, and the first one
    // can't, as `rest` begins at 1.
    const bool twice = std::exchange(rest, 0) < 0.4f;
    type_select(twice && !question.left && shown == question.text);
}

void Entry::_Update() {
    if (question.meanwhile) question.meanwhile();
    // Before Read, which compares the selection with the one shown and so redraws it in the same
    // frame.
    Select();
    Read();
    if (typing().state == Typing::done) return Done();
    if (typing().state == Typing::cancelled) return Leave();
    if (typing().state != Typing::typing) return Cancel();
    Term_Timer(timer, 1, true);
    caret.active(timer < 0.6f && !selected);
}

void Entry::Read() {
    std::string text = typing().text;
    const auto no_digit = [](char letter) { return letter < '0' || letter > '9'; };
    // If "12a" comes in, "12" is kept and the typing starts anew with it; otherwise the letter
    // would come back with the next reading. Once the typing has ended nothing is restarted.
    if (question.kind == Text_Entry::digits && std::erase_if(text, no_digit) && typing().state == Typing::typing)
        type_start(text, question.limit);
    // A cut after one unit gives nothing if the first character takes two, so the cut is then made
    // after two. An empty text stays empty.
    if (question.kind == Text_Entry::letter) text.resize(cut16(text, cut16(text, 1).empty() ? 2 : 1).size());
    if (text != shown || type_selected() != selected) Show(text);
}

const Screen screen{
    .state = -1,
    .update = [] { live<Entry>->_Update(); },
    .taps = {{&Entry::ok, &Entry::Done}, {&Entry::button, &Entry::Done}, {&Entry::close, &Entry::Cancel}},
    .outside = [] { live<Entry>->Leave(); },
    .back = [] { live<Entry>->Leave(); },
};

}  // namespace

void Text_Entry::Open(int S, Question question) {
    // An older entry goes first, so that its Cancel puts its former state back and state_Before
    // doesn't take over the typing state.
    if (live<Entry>) live<Entry>->Cancel();
    auto& entry = page<Entry>(camera(Layer::ui).obj);
    entry.question = std::move(question);
    entry.button = entry.question.button;
    const std::string& before = entry.question.text;
    // Emptied by the next question whether it fits or not: a text left in state 7 returns only if
    // S is 7 and the first text is the same.
    const auto left = std::exchange(unfinished, {});
    const std::string& text = left.state == S && left.before == before ? left.text : before;
    screen_lend(S, screen, entry.obj);
    entry.state_Before = std::exchange(Main.state, S);
    entry.Build();
    entry.Show(text);
    type_start(text, entry.question.limit);
}
