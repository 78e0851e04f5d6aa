/*
 * Runs the page on which numbered slots are saved, loaded or deleted, with everything specific to
 * the content supplied by a plan. Open records the plan and the mode, and the handlers read both
 * at the time of a touch, so they serve every Slot_Page. A touch selects a slot, the bottom button
 * asks or acts, and the plan's act reports back through Done or Failed. Because the last opened
 * page is remembered by pointer, a Slot_Page must stay at its address while it can still be used.
 */
#include "ui/kit/slot_page.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/palette.h"
#include "input/second_click.h"
#include "progress/tutorial.h"
#include "ui/candy/buy.h"
#include "ui/candy/get_candy.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/kit/pager.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"

namespace {

using Frame = UI__Menu__Common__Object;
using enum Slot_Page::Mode;

constexpr auto& shared = text_Row.menu.common.data;
// Both tables are indexed by mode, so their order must follow the enum: save, load, delete_.
constexpr decltype(&shared.save) operations[] = {&shared.save, &shared.load, &shared.delete_};
constexpr int Global::Page::*page_Fields[] = {&Global::Page::save, &Global::Page::load, &Global::Page::delete_};

// Outlives the page, to come back to it with more candy.
const Slot_Page* opened = nullptr;
Slot_Page::Mode mode = save;

const Slot_Page::Plan& plan() { return opened->plan; }
// Each mode keeps its own page number in Global. It is a reference, so assigning to it stores the
// page.
int& page_Kept() { return plan().pages->*page_Fields[mode]; }
void Reopen() { opened->Open(mode); }

struct Slots : MyBehaviour {
    struct Slot {
        Obj obj;
        Sprite drawer;
        Label number;
    };
    std::vector<Slot> slots;
    Obj arrows[2], cursor;
    Pager pager;
    int selected = 0;  // 0: none

    // Ids count from 1 and list indexes from 0.
    int Id(int Slot) const { return pager.Index(Slot) + 1; }
    void Build();
    void Refresh();
    void Select(int Id);
    void Input__Slot(int Slot);
    void Input__Page(int Arrow);
    void Input__Ok();
    void Offer__One(int Slot);
};

void Slots::Build() {
    constexpr float across = 14, down = 17;
    const int columns = plan().columns;
    const float half = across * (columns - 1) / 2;
    pager.per_Page = 3 * columns;
    pager.current = page_Kept();
    for (int i = 0; i < pager.per_Page; ++i) {
        // The row number i / columns runs 0, 1, 2 and gives y of 17, 0 and -17.
        const Obj slot = object(obj, {.x = sided(across * (i % columns) - half), .y = down * (1 - i / columns)});
        collider(slot, {across, down});
        slots.push_back({slot, sprite(slot, "", {.depth = 4}), label(slot, "", {.y = 1, .depth = 5, .width = 9})});
    }
    cursor = sprite(obj, "UI_Cursor_17x19", {.depth = 6}).obj;
    Obj signs[2];
    Frame::Page__Buttons(obj, arrows, signs);
    Layout_Page_Button(arrows, signs, half + 18.5f);
    for (const Obj arrow : arrows) Collider{arrow}.size({16, 50});
}

void Slots::Refresh() {
    const int owned = *plan().owned;
    // The extra one is the slot for sale. With 999 owned the count stays 999 and nothing more is
    // offered.
    pager.count = std::min(owned + 1, Slot_Page::id_Max);
    // Turning by 0 only clamps: a kept page beyond the end, or a kept 0, becomes a valid one
    // before it is stored again.
    pager.Turn(0);
    page_Kept() = pager.current;
    Frame::Page__Button__Check(pager.current, pager.Max(), arrows);
    for (int i = 0; const Slot& slot : slots) {
        const int id = Id(i);
        slot.obj.active(pager.Term__Filled(i++));
        slot.number.obj.active(id <= owned);
        // When saving, any owned slot can be used; otherwise a slot needs content. In those modes
        // filled is also asked about ids that are not owned, so it must cope with them.
        const bool on = mode == save || plan().filled(id);
        slot.drawer.name(id > owned ? "UI_Menu_Data_Slot_Add" : on ? "UI_Menu_Data_Slot_On" : "UI_Menu_Data_Slot_Off");
        slot.number.text(std::to_string(id));
        slot.number.color(on ? _Palette._orange.b._1 : _Palette._brown.b._1);
    }
    // The slots may now carry other ids, so the old selection is dropped, and with it the cursor
    // and the bottom button.
    Select(0);
}

void Slots::Select(int Id) {
    selected = Id;
    cursor.active(Id > 0);
    // Valid for an id on the current page: with 9 slots a page, id 14 gives 13 % 9 = 4, the middle
    // one.
    if (Id > 0) cursor.at(slots[(Id - 1) % pager.per_Page].obj.at());
    live<Frame>->Bottom__Button(Id > 0);
    plan().show(Id);
}

void Slots::Offer__One(int Slot) {
    Buy::Ask({.page = plan().states[mode].main,
              .question = plan().buy,
              .not_Enough = plan().not_Enough,
              .slots = plan().owned,
              .slot_Price = Slot_Page::add_Price,
              .text = wording(plan().text.buy),
              .icon = "UI_Menu_Icon_Data_Down",
              .reopen = Reopen,
              .bought =
                  [Slot] {
                      // The page is looked up again when the purchase is done, and just the slot's
                      // number is captured. Refresh comes first, so that the slot sparkles in its
                      // owned look.
                      live<Slots>->Refresh();
                      Buy::Sparkle(live<Slots>->slots[Slot].obj);
                  },
              .outside = plan().outside_Offer,
              .outside_Not_Enough = closes});
}

bool Try_Pass(Tap::Gate gate) { return !gate || gate(); }

void Slots::Input__Slot(int Slot) {
    if (plan().gates.slot && !plan().gates.slot(Slot)) return;
    const int id = Id(Slot);
    // An empty slot is ignored without a sound when loading or deleting. Touching the selected one
    // again taps but changes nothing.
    if (id > *plan().owned) Offer__One(Slot);
    else if (mode != save && !plan().filled(id)) return;
    else if (id != selected) Select(id);
    mag->sound->Tap();
}

// The tap sound comes from the pager.
void Slots::Input__Page(int Arrow) {
    pager.Input(Arrow);
    Refresh();
}

void Slots::Input__Ok() {
    if (!Try_Pass(plan().gates.ok) || selected == 0) return;
    // Content is never replaced, loaded or deleted without a question. Saving into an empty slot
    // goes ahead at once.
    if (plan().filled(selected))
        UI__Message::Confirm(plan().states[mode].confirm,
                             wording(mode == save ? plan().text.replace : operations[mode]->question),
                             wording(plan().text.questions[mode]));
    else if (mode == save) plan().act(save, selected);
}

void Outside() {
    if (no_tutorial()) UI__Menu::Close();
}

void Back() {
    if (Try_Pass(plan().gates.back)) plan().parent();
}

void Yes() {
    // The question stays up here; Done or Failed takes it down.
    if (Try_Pass(plan().gates.yes)) plan().act(mode, live<Slots>->selected);
}

void No() {
    if (Try_Pass(plan().gates.no)) UI__Menu::Message__Disable(plan().states[mode].main);
}

}  // namespace

Slot_Page::Slot_Page(const Plan& plan)
    : plan(plan), screen(menu_screen({.update = plan.update, .taps = plan.taps, .outside = Outside, .back = Back})) {
    // These follow the plan's own taps, which menu_screen has received already.
    screen.taps.push_back(candy_tap(Reopen));
    screen.taps.emplace_back(&Slots::slots, &Slots::Input__Slot);
    screen.taps.emplace_back(&Slots::arrows, &Slots::Input__Page, no_tutorial);
    screen.taps.emplace_back(&Frame::button__Bottom__Root, [] { live<Slots>->Input__Ok(); });
}

void Slot_Page::Open(Mode Mode_) const {
    // One question screen is enough for all plans, since Yes and No look up the current plan when
    // touched.
    static const Screen question = question_screen(0, {.yes = Yes, .back = No, .outside = Outside});
    // Must be set before the slots are built, which read the plan and the kept page through these
    // two.
    opened = this;
    mode = Mode_;
    const auto [main, confirm] = plan.states[mode];
    const Obj root = UI__Menu::Open(main, {.title = wording(operations[mode]->title), .back = true, .candy = true});
    screen_lend(main, screen, root);
    screen_lend(confirm, question, root);
    live<Frame>->Bottom(plan.x, wording(text_Row.menu.common.bottom_Button.ok));
    // Comes before the slots, because their Refresh ends in the plan's show, which may rely on
    // what build made.
    plan.build(root, mode);
    auto& slots = page<Slots>(root, {.x = sided(plan.x), .y = 2.5f});
    slots.Build();
    slots.Refresh();
}

bool Slot_Page::Term__Open() { return static_cast<bool>(live<Slots>); }

// The first on the page now shown, not necessarily id 1. The page must be open.
Obj Slot_Page::First_Slot() { return live<Slots>->slots[0].obj; }

void Slot_Page::Done() {
    if (!Term__Open()) return;
    UI__Message::Disable(::plan().states[mode].main, true);
    // A deletion changes the drawer's look, so all slots are redrawn and the selection goes.
    // Otherwise selecting the same id again is enough to show its new content.
    if (mode == delete_) live<Slots>->Refresh();
    else live<Slots>->Select(live<Slots>->selected);
    Second_Click::Switched();
    UI__Note::_Start(wording(operations[mode]->end), UI__Note::_time._short);
    mag->sound->Save();
}

// Unlike Done, this tells the player even if the page has been closed meanwhile.
void Slot_Page::Failed(int Text) {
    if (Term__Open()) UI__Message::Disable(::plan().states[mode].main, true);
    UI__Note::_Start(wording(Text));
}
