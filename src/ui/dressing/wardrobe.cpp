/*
 * Runs the wardrobe, its fitting room and the step that gives the result to the player. Dressing
 * or Handheld starts a visit by copying the player's outfit into edited. Items, saved outfits and
 * chance then change only that copy, and the fitting room works on a second one, tried. Apply ends
 * the visit, stores edited in the player, and sends and saves what changed. The bookmark outlives
 * the pages, which are built anew each time they open.
 */
#include "ui/dressing/wardrobe.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "engine/branch.h"
#include "net/protocol/profiles.h"
#include "player/manager.h"
#include "progress/explore_manager.h"
#include "progress/tutorial.h"
#include "ui/candy/buy.h"
#include "ui/candy/currency.h"
#include "ui/candy/get_candy.h"
#include "ui/dressing/preview.h"
#include "ui/dressing/shelf.h"
#include "ui/dressing/tabs.h"
#include "ui/kit/button.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/kit/paged_grid.h"
#include "ui/kit/tab_row.h"
#include "ui/kit/wording.h"
#include "world/files/manager.h"

namespace {

using Self = UI__Menu__Dressing__Main;
using Frame = UI__Menu__Common__Object;
using Mark = UI__Menu__Explore__Mark__Term__Dressing;
using Tab = Dressing_Tab;
using _Dressing::_type;

constexpr auto& state = _State.menu.dressing;
constexpr auto& text = text_Row.dressing;
// Outside the fitting room edited is what is worn; inside it tried is, and edited stays as the
// outfit to fall back on.
Outfit &edited = Self::_dressing_Id.standard, &tried = Self::_dressing_Id.fitting_Room;

// The wardrobe opens on the tabs that it was left with.
struct {
    Tab::Page page = Tab::shape, page__Dressing = Tab::shape;  // the second is never that of held things
    // A place for each page. The -1 must be replaced before it is used as an index, which Handheld
    // does before it opens the page.
    int selects[Tab::pages] = {2, -1, 0};                      // hats; for held things, what is held at first
    bool fitting = false;
    Paged_Grid::Bookmark items;
} bookmark;

Obj visit;  // stands from the first page of dressing until the menu closes, or the scene ends

struct View {
    Obj obj;
    Outfit_Preview preview;
    Menu_Button menu;
};

// Put_On, the preview and the grid's cursor all go through here, so the same code serves the
// wardrobe and the fitting room.
Outfit& worn() { return bookmark.fitting ? tried : edited; }
const Tab& tab() { return Tab::all[bookmark.page][bookmark.selects[bookmark.page]]; }

// The row has the tabs of held things, or those of shapes and then those of colours.
Tab::Page Page_Of(int Index) {
    // Depends on the page that is open: index 3 is the fourth tab of held things if those are
    // shown, and the fourth shape otherwise.
    if (bookmark.page == Tab::handheld) return Tab::handheld;
    return Index < Tab::per_Page ? Tab::shape : Tab::_color;
}
// Among shapes and colours, index 9 is place 2 on the page of colours.
const Tab& Tab_At(int Index) { return Tab::all[Page_Of(Index)][Index % Tab::per_Page]; }
// The way back from a page to its index in the row: place 2 among the colours gives 9.
int Index_Of(Tab::Page Page) { return bookmark.selects[Page] + (Page == Tab::_color ? Tab::per_Page : 0); }

void Tab__Choose(int Index) {
    // The page must be set before anything below, because tab() reads it together with the
    // selection.
    bookmark.page = Page_Of(Index);
    if (bookmark.page != Tab::handheld) bookmark.page__Dressing = bookmark.page;
    bookmark.selects[bookmark.page] = Index % Tab::per_Page;
    live<Tab_Row>->Select(Index);
    const int I = worn()[tab().type];
    // Opens at the worn item if this tab has it, or else at the tab's first.
    live<Paged_Grid>->Show(tab().Items().id, tab().Has(I) ? I : tab().Items().start);
}

void Tab__Draw(UI__Item_Slot& slot, int Index) {
    prune(slot.content);
    Tab::Sign(slot.content, Tab_At(Index).type, Tab_At(Index).kind, _Sprite.depth.menu.tile.start);
}

void Items__Shown() {
    // Remembers the place in the grid, which Reopen needs once the page has been replaced.
    bookmark.items = live<Paged_Grid>->Shown();
    if (bookmark.fitting) live<Frame>->Button__Close__Refresh(Frame::_close.type.back);
}

void Put_On(int I) {
    worn()[tab().type] = I;
    live<View>->preview.Show(worn());
    live<Paged_Grid>->Refresh();
}

void Reopen();

int type_shown() { return tab().type; }
// Lives as long as the program, as the functions from Source point to it. The colours come from
// edited, even in the fitting room.
const Dressing_Shelf shelf{.page = state.main,
                           .question = state.buy.buy,
                           .not_Enough = state.buy.candy_Not_Enough,
                           .type = type_shown,
                           .colors = &edited,
                           .put_On = Put_On,
                           .reopen = Reopen,
                           .outside_Not_Enough = closes};

void Item__Choose(int I) {
    mag->sound->Tap();
    // In the fitting room an unowned item may simply be put on, and is paid for on leaving.
    // Elsewhere it has to be bought first, and the sale calls Put_On itself.
    if (!bookmark.fitting && !_Unlock::Term__Owned({tab().type, I})) {
        if (no_tutorial()) return shelf.Buy__Confirm(I);
        return UI__Note::_Start(wording(text_Row.tutorial.image.unlock), UI__Note::_time._short);
    }
    // Comes after the question of owning, so an unowned item that is already worn can still be
    // bought here.
    if (I == worn()[tab().type]) return;
    Put_On(I);
    Tutorial::Did(tutorial_Id.dressing.select.stay);
}

void Open() {
    const Obj root = UI__Menu::Open(state.main, {.candy = true});
    auto& view = page<View>(root);
    view.preview = Outfit_Preview::Build(root, {-62, 0}, {56, 60});
    view.preview.Show(worn());
    if (bookmark.fitting) menu_words(root, wording(text._menu.fitting_Room), {-62, -39}, 64);
    else view.menu = Menu_Button::Build(root, {.at = {-62, -39.5f}, .width = 56, .height = 15, .text = text.menu});

    const auto marked = [](int Index) { return Mark::Type(Tab_At(Index)); };
    Tab_Row::Build(root, {.count = (bookmark.page == Tab::handheld ? 1 : 2) * Tab::per_Page,
                          .draw = Tab__Draw,
                          .choose = Tab__Choose,
                          .marked = marked,
                          .turned = [](int Page) { Tab__Choose(Index_Of(Page == 1 ? Tab::shape : Tab::_color)); },
                          .may_Turn = no_tutorial});
    Paged_Grid::Source items = shelf.Source();
    // The shelf knows icons and prices; choosing, marks and the cursor belong to the wardrobe and
    // are added here.
    items.choose = Item__Choose;
    items.marked = [](int I) { return Mark::Item__Id(tab().type, I); };
    items.cursor = [] { return worn()[tab().type]; };
    items.shown = Items__Shown;
    Paged_Grid::Build(root, 5, 25.5f, std::move(items));
    // Last, because it speaks to the live row of tabs and the live grid, which must both exist by
    // then.
    Tab__Choose(Index_Of(bookmark.page));
}

// As it was left for the page that gives candy.
void Reopen() {
    // Copied before Open, since building the page shows a grid and Items__Shown then overwrites
    // the bookmark.
    const auto left = bookmark.items;
    Open();
    live<Paged_Grid>->Return(left);
}

void Enter(Tab::Page Page) {
    if (!visit) visit = object(root());
    // Every visit starts from what the player wears now; Return and the menus keep the changes
    // made since.
    edited = mag->player->dressing_Id;
    bookmark.page = Page;
    Self::Return();
}

void Fitting__Keep() {
    edited = tried;
    UI__Menu__Dressing::Menu__Start();
}

// Only what was tried on is paid for: a thing that somebody has handed over may be held without being owned.
std::vector<Ware> Unpaid() {
    std::vector<Ware> wares;
    // Types that differ from edited and aren't owned. An unowned thing that was already in edited
    // costs nothing.
    for (int type = 0; type < _type.number; ++type)
        if (tried[type] != edited[type] && !_Unlock::Term__Owned({type, tried[type]}))
            wares.push_back({type, tried[type]});
    return wares;
}

void Fitting__Leave();

// What would have to be paid for stays here, and the rest may still be worn.
void Fitting__Refuse() {
    // Puts the unpaid types back, so that Unpaid is empty afterwards and Fitting__Leave can't ask
    // for payment again: it goes to the menu if nothing else differs, or else asks whether to wear
    // the rest.
    for (const auto& [type, I] : Unpaid()) tried[type] = edited[type];
    Reopen();
    Fitting__Leave();
}

void Fitting__Bought() {
    // The outfit is kept only once nothing is left to pay for; until then the page stays and shows
    // the new prices.
    if (Unpaid().empty()) Fitting__Keep();
    else live<Paged_Grid>->Refresh();
}

// Three ways out: nothing was changed, so straight to the menu; all of it is owned, so a plain
// question; or something must be bought first. Neither question changes edited before it is
// answered.
void Fitting__Leave() {
    if (tried == edited) return UI__Menu__Dressing::Menu__Start();
    if (Unpaid().empty()) {
        UI__Currency::Disable();
        const auto& question = text.fitting_Room.apply;
        return UI__Message::Confirm(state.apply.confirm, wording(question.title), wording(question.content));
    }
    Buy::Ask({.page = state.main,
              .question = state.apply.buy,
              .not_Enough = state.apply.candy_Not_Enough,
              .wares = Unpaid(),
              .text = wording(text.fitting_Room.buy),
              .counted = true,
              .icon = "UI_Menu_Icon_Fitting_Room",
              .reopen = Reopen,
              .bought = Fitting__Bought,
              .refused = Fitting__Refuse});
    mag->sound->Tap();
}

void Back() {
    // An open group of items is closed first, and the page stays.
    if (live<Paged_Grid>->Group__Close()) return;
    Tutorial::Wardrobe__Closed();
    if (bookmark.fitting) Fitting__Leave();
    else UI__Menu::Close();
}

void Outside() {
    // A touch beside the page must not lose what was tried on, so it leads to the same questions
    // as going back.
    if (bookmark.fitting && tried != edited) Fitting__Leave();
    else if (no_tutorial()) UI__Menu::Close();
}

}  // namespace

void Self::Dressing() { Enter(bookmark.page__Dressing); }

void Self::Handheld() {
    // Only the first time: the tab that has the thing in the player's hand is chosen, or the first
    // if none has it. After that the bookmark decides.
    if (int& select = bookmark.selects[Tab::handheld]; select < 0) {
        const auto& tabs = Tab::all[Tab::handheld];
        const auto held =
            std::ranges::find_if(tabs, [](const Tab& one) { return one.Has(mag->player->Handheld__Id()); });
        select = held == std::end(tabs) ? 0 : held - tabs;
    }
    Enter(Tab::handheld);
}

void Self::Return() {
    // Ends any fitting without keeping it, since worn() points to edited again.
    bookmark.fitting = false;
    Open();
}

void Self::Fitting_Room() {
    bookmark.fitting = true;
    // Starts from the edited outfit, so whatever differs later was tried on here.
    tried = edited;
    Open();
}

void Self::Apply() {
    // Without a visit edited may be out of date, and must not reach the player.
    if (!visit) return;
    visit.destroy();
    mag->explore->Dressing();
    Player__Manager& player = *mag->player;
    // While the player holds something by kind or object, that thing wins over the one chosen in
    // the wardrobe.
    if (player.objects.kind_Id != -1 || player.objects.object_Id != -1) edited[_type.handheld] = player.Handheld__Id();
    // Stores the new outfit and keeps the old one for the comparisons below.
    const Outfit before = std::exchange(player.dressing_Id, edited);
    if (before == edited) return;
    // The tile and the hand id belonged to the old held thing, so they are cleared when it
    // changes.
    if (before[_type.handheld] != edited[_type.handheld]) {
        player.handheld_Tile_Id = _Tile::empty;
        player.handheld_Hand_Id = 0;
    }
    // One message for each changed type: a new hat and new feet send two.
    for (int type = 0; type < _type.number; ++type)
        if (before[type] != edited[type]) send(messages::dressing, player.name, type, edited[type]);
    Data__Manager::Save__Dressing(Data__Manager::_key.id.auto_Save);
    player.Dressing__Refresh();
}

const Listed_Screen wardrobe = menu_screen({
    .state = state.main,
    .update = [] { Outfit_Preview::_Update({&live<View>->preview}); },
    .taps = Tab_Row::Taps(
        Paged_Grid::Taps({candy_tap(Reopen), {&View::menu, UI__Menu__Dressing::Menu__Start, no_tutorial}})),
    .outside = Outside,
    .back = Back,
});

// Saying no goes to the menu with edited untouched, and tried is overwritten at the next fitting.
// Going back returns to the fitting room with everything still on.
const Listed_Screen fitting_Question =
    question_screen(state.apply.confirm,
                    {.yes = Fitting__Keep, .no = UI__Menu__Dressing::Menu__Start, .back = Reopen, .outside = stays});
