/*
 * One page serves the lists for playing, composing, arranging, copying, deleting and looking up
 * melodies. Visit starts afresh with a type of play, Open shows one kind, and list() gives the
 * table row with that kind's states, title and touch handler. Refresh builds what is seen from the
 * files, the slots and visit, which outlives the page so that Reopen can lead back to it. Moving,
 * copying and deleting end in Progress__Start and Progress__Update, which hold the page for a
 * moment, then renumber and redraw.
 */
#include "ui/melodies/list.h"

#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "data/melodies.h"
#include "progress/goals/goals.h"
#include "ui/candy/buy.h"
#include "ui/candy/currency.h"
#include "ui/candy/get_candy.h"
#include "ui/instruments/kinds.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"
#include "ui/melodies/editor/editor.h"
#include "ui/melodies/list_view.h"
#include "ui/melodies/menus.h"
#include "world/files/melody.h"

namespace {

using Editor = UI__Menu__Melody__Compose__Editor;
using Instrument = UI__Gameplay__Instrument;
using Lists = UI__Menu__Melody__List;
using Menus = UI__Menu__Melody;
using Play = UI__Gameplay__Melody;
using View = UI__Menu__Melody__List__Object;

constexpr auto& playing = _State.menu.melody.play;
constexpr auto& composing = _State.menu.melody.compose;
constexpr auto& text = text_Row.melody.compose.menu;
constexpr auto& shared = text_Row.menu.common.data;
constexpr int none = -1;

// Outlives the page: melody play, the editor and the candy page come back to it.
struct {
    Play::Type type = Play::play;
    Lists::Kind kind = Lists::own;
    int pages[Lists::kinds]{};
    // An id, not a slot on the page. In arrange it is the marked row; in copy and delete it is the
    // melody that the question is about.
    int select = none;
    float wait = 0;  // until a changed list is shown
} visit;

struct List {
    Melody_Place::Type source;
    int state, title;
    const char* icon;
    void (*touch)(int Id);
    int confirm = none, progress = none;  // states

    bool plays() const { return !icon; }  // the type of play says icon and title; the others belong to composing
};
// Declared early, because the handlers ask for the table that in turn points to them.
const List& list();

int own_Number() { return Data__Melody::files.size(); }
int& slot_Number() { return Global.__melody.data.slot_Number; }
bool full() { return own_Number() >= Data__Melody::_file.max; }
void Refuse() { UI__Note::_Start(wording(text.copy.number_Max), UI__Note::_time._short); }
Melody_Place place(int id) { return {list().source, id}; }
// Only playing has a price; the same list opened for a demo gives 0 for every melody.
bool sells() { return visit.kind == Lists::built_In && visit.type == Play::play; }
int price(int id) { return sells() ? _Unlock::Price({Ware::melody, id}) : 0; }
void Reopen() { Lists::Open(visit.kind); }

View::Entry entry(int id) {
    const char* icon = !list().plays() ? list().icon : visit.type == Play::demo ? "Demo" : "Play";
    View::Entry made{.icon = std::string("UI_Menu_Melody_List_Icon_") + icon};
    if (list().source == Melody_Place::own && id == own_Number()) {
        made.title = wording(text.compose.new_);
        made.title_Font = Constants::setting;
        // The new row is free while a slot is: with 3 melodies and 4 slots its id 3 is below 4. At
        // the maximum it shows no price either, as Input__Compose then refuses and does not sell.
        made.price = id < slot_Number() || full() ? 0 : Data__Melody::_file.price;
        return made;
    }
    const Melody melody = place(id).Read();
    made.title = Editor::Title__Shown(melody.title);
    made.title_Font = Editor::Title__Font(made.title);
    made.length = Melody::Time__Text(melody.Length());
    made.price = price(id);
    made.prompt = sells() && Instrument_Kind::Term__Melody_Asked();
    made.selected = visit.kind == Lists::arrange && id == visit.select;
    return made;
}

void Refresh() {
    View& view = *live<View>;
    Pager& pager = view.pager;
    const bool own = list().source == Melody_Place::own;
    // Composing has one row more, the one that begins a new melody.
    pager.count = own ? own_Number() + (visit.kind == Lists::compose) : _Melody::melodys.size();
    // The count must be set before the pager settles on a page, which is then remembered for this
    // kind.
    pager.Turn(0);
    visit.pages[visit.kind] = pager.current;
    live<UI__Menu__Common__Object>->Page__Check(pager.current, pager.Max(), view.arrows);
    view.count.text(own ? View::Layout__Page__Text(own_Number(), slot_Number()) : std::to_string(pager.count));
    View::Language_Set(view.message, pager.count ? "" : wording(text.delete_.no_melody));
    for (int slot = 0; slot < View::line_Number; ++slot) {
        // Lines are made anew each time, so a button taken from one before a Refresh must not be
        // used after it.
        view.lines[slot].obj.destroy();
        if (pager.Term__Filled(slot)) view.Line__Build(slot, entry(pager.Index(slot)));
    }

    // Without the test for none, -1 would pass the check for moving down. With 4 melodies and id 3
    // selected, only up is offered.
    const bool moving = visit.kind == Lists::arrange && visit.select != none;
    view.moves[0].active(moving && visit.select > 0);
    view.moves[1].active(moving && visit.select < own_Number() - 1);
    if (sells() && pager.current == 1 && Pointing_Hand::Term__Tutorial() &&
        Goals::Term__Open(_Explore._id.startup.piano.melody))
        view.hand.Point(view.lines[0].button, {sided(11), -1}, sided(1) > 0 ? view.hand.right : view.hand.left);
}

void To__Play(int Id) {
    const Melody melody = place(Id).Read();
    Menus::Close();
    Play::Play__Start(melody, visit.type, Reopen);
}

void To__Editor(int Id) { Editor::_Start(place(Id)); }

void Unlock__Confirm(int Id) {
    Buy::Ask({.page = playing.built_In.main,
              .question = playing.built_In.unlock.buy,
              .not_Enough = playing.built_In.unlock.candy_Not_Enough,
              .wares = {{Ware::melody, Id}},
              .text = wording(text_Row.melody.menu.buy),
              .icon = "UI_Menu_Icon_Melody_Play",
              .reopen = Reopen,
              .bought =
                  [Id] {
                      // This rebuilds the lines, so the sparkle has to come after it and look up
                      // its button again. The remainder turns the id into a slot: with 6 lines to
                      // a page, id 8 would be slot 2.
                      Refresh();
                      Buy::Sparkle(live<View>->lines[Id % View::line_Number].button);
                  },
              .outside = Menus::Close,
              .outside_Not_Enough = Menus::Close});
    mag->sound->Tap();
}

// A template, because the states for composing and for copying are separate groups that share
// three names. then runs only after a purchase, once the list shows the new number of slots.
void Slot__Add__Confirm(const auto& states, void (*then)()) {
    Buy::Ask({.page = states.main,
              .question = states.slot_Not_Enough,
              .not_Enough = states.candy_Not_Enough,
              .slots = &slot_Number(),
              .slot_Price = Data__Melody::_file.price,
              .text = wording(text.compose.buy_Slot),
              .icon = "UI_Menu_Icon_Write",
              .reopen = Reopen,
              .bought =
                  [then] {
                      Refresh();
                      then();
                  },
              .outside = Menus::Close,
              .outside_Not_Enough = Menus::Close});
    mag->sound->Tap();
}

void Input__Built_In(int Id) {
    if (price(Id) > 0) Unlock__Confirm(Id);
    else To__Play(Id);
}

void Input__Compose(int Id) {
    // A melody that exists opens whatever the number of slots; the id behind the last needs a free
    // one. With 3 melodies and 3 slots, id 3 passes on to the purchase.
    if (Id < own_Number() || Id < slot_Number()) return To__Editor(Id);
    if (full()) return Refuse();
    Slot__Add__Confirm(composing._compose, [] {
        // Both numbers are read when the purchase is done, not when the row was tapped.
        if (own_Number() < slot_Number()) To__Editor(own_Number());
    });
}

void Input__Arrange(int Id) {
    visit.select = visit.select == Id ? none : Id;
    Refresh();
    mag->sound->Tap();
}

void Copy__Confirm() {
    UI__Message::Confirm(list().confirm, wording(shared.copy.question), wording(text.copy.confirm));
}

void Input__Copy(int Id) {
    // Kept before any question is asked, since Confirm__Yes gets no id and reads it from here.
    visit.select = Id;
    // The maximum is checked first, so that no slot is sold which could not be filled.
    if (full()) Refuse();
    else if (own_Number() < slot_Number()) Copy__Confirm();
    else Slot__Add__Confirm(composing.copy, Copy__Confirm);
}

void Input__Delete(int Id) {
    visit.select = Id;
    UI__Message::Confirm(list().confirm, wording(shared.delete_.question), wording(text.delete_.confirm));
}

// The files have changed already. The pause lets the eye follow, and keeps a double click from doing it twice.
void Progress__Start(bool Done, float Seconds) {
    UI__Message::Disable(list().progress, true);
    visit.wait = Seconds;
    if (!Done) UI__Note::_Start(wording(text_Row.trade.not_Saved));
}

void Progress__Update() {
    visit.wait -= frame_time();
    if (visit.wait > 0) return;
    Main.State__Set(list().state);
    // Comes before Refresh, which counts the files and reads them by id.
    Data__Melody::Renumber();
    // The moved melody may have crossed onto another page, and the pager follows it there.
    if (visit.kind == Lists::arrange) live<View>->pager.Turn__To(visit.select);
    Refresh();
}

void Input__Move(int Arrow) {
    const bool done = Data__Melody::File__Arrange(visit.select, Arrow ? Constants::down : Constants::up);
    // The selection goes along with the melody, so that further taps carry the same one on. After
    // a failure it stays where it was.
    if (done) visit.select += page_Step(Arrow);
    Progress__Start(done, 0.5f);
    mag->sound->Tap();
}

void Confirm__Yes() {
    const bool copy = visit.kind == Lists::copy;
    // Only the copy and delete lists have a confirm state, so whatever is not a copy here is a
    // deletion.
    const bool done = copy ? Data__Melody::File__Copy(visit.select) : Data__Melody::File__Delete(visit.select);
    Progress__Start(done, 0.3f);
    if (!done) return;
    UI__Note::_Start(wording(copy ? shared.copy.end : shared.delete_.end), UI__Note::_time._short);
    mag->sound->Save();
}

// The row is picked by visit.kind, so the rows must stand in the order of Lists::Kind. A row
// without an icon counts as one for playing, and where confirm or progress is none, Open lends no
// screen for it.
const List& list() {
    using enum Melody_Place::Type;
    constexpr auto& copy = composing.copy;
    constexpr auto& remove = composing.delete_;
    static constexpr List lists[Lists::kinds] = {
        {own, playing.own, none, nullptr, To__Play},
        {built_In, playing.built_In.main, none, nullptr, Input__Built_In},
        {own, composing._compose.main, text.main.title, "Compose", Input__Compose},
        {own, composing.arrange.main, text.arrange.title, "Arrange", Input__Arrange, none, composing.arrange.progress},
        {own, copy.main, shared.copy.title, "Copy", Input__Copy, copy.confirm, copy.progress},
        {own, remove.main, shared.delete_.title, "Delete", Input__Delete, remove.confirm, remove.progress},
        {built_In, composing.reference, text.reference.title, "Reference", To__Editor},
    };
    return lists[visit.kind];
}

void Input__Line(View& view, int Slot) { list().touch(view.pager.Index(Slot)); }

void Input__Page(View& view, int Arrow) {
    view.pager.Input(Arrow);
    Refresh();
}

void Back() {
    if (list().plays()) Menus::Play__Return(visit.type);
    else Menus::Compose__Return();
}

const Screen screen = menu_screen({
    .update = [] { live<View>->hand._Update(); },
    .taps = {Once{&View::lines, Input__Line},
             {&View::arrows, Input__Page},
             {&View::moves, Input__Move},
             {&UI__Currency::button_Obj, [] { UI__Menu__Get_Candy::_Start(Reopen); }, sells}},
    .outside = Menus::Close,
    .back = Back,
});
const Screen question = question_screen(0, {.yes = Confirm__Yes, .outside = Menus::Close});
// Takes no taps; it only counts the pause down until Progress__Update gives the list its state
// back.
const Screen progress{.update = Progress__Update, .outside = stays};

}  // namespace

Melody Melody_Place::Read(int Start_If_Missing) const {
    if (type == own) return Melody::Read(Files::File_Read_Text(Data__Melody::File__Path(id)), Start_If_Missing);
    Melody melody = Melody::Read(_Melody::melodys[id].sheet_Music);
    // A built-in melody has its name in the table, which replaces whatever title its sheet gave;
    // the player's own keep the one from their file.
    melody.title = _Melody::melodys[id].name;
    return melody;
}

// All else falls back to its default, so each kind starts at page 0 with nothing selected.
void Lists::Visit(Play::Type type) { visit = {.type = type}; }

void Lists::Open(Kind kind) {
    visit.kind = kind;
    // Otherwise a melody picked for copying or deleting would show up here as selected, with its
    // arrows.
    if (kind == arrange) visit.select = none;
    Instrument::Hide();
    // Done before Term__File and the rows below ask about the files.
    Data__Melody::Renumber();
    const bool has_Own = Data__Melody::Term__File();
    constexpr auto& titles = text_Row.melody.menu.title;
    const int title = !list().plays() ? list().title : visit.type == Play::demo ? titles.demo : titles.play;
    const Obj root =
        UI__Menu::Open(list().state, {.title = wording(title), .back = !list().plays() || has_Own, .candy = sells()});
    screen_lend(list().state, screen, root);
    if (list().confirm != none) screen_lend(list().confirm, question, root);
    if (list().progress != none) screen_lend(list().progress, progress, root);
    auto& view = page<View>(root);
    // Has to precede Refresh, which writes the pager's page back into visit.
    view.pager.current = visit.pages[kind];
    view.Build();
    Refresh();
}
