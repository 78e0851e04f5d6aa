#include "ui/catalogue/catalogue.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "engine/ability.h"
#include "progress/goals/goals.h"
#include "progress/tutorial.h"
#include "progress/unlock.h"
#include "ui/candy/buy.h"
#include "ui/candy/get_candy.h"
#include "ui/hud/toolbar.h"
#include "ui/kit/hand.h"
#include "ui/kit/menu.h"
#include "ui/kit/paged_grid.h"
#include "ui/kit/tab_row.h"
#include "ui/kit/text_entry.h"
#include "ui/kit/wording.h"
#include "world/grid/term.h"
#include "world/tiles/ids.h"

namespace {

using Toolbar = UI__Gameplay__Toolbar;
using Mark = UI__Menu__Explore__Mark__Term__Tile;

// The catalogue opens where it was left; the first time, at what the slot holds.
struct {
    int slot = 0;
    Paged_Grid::Bookmark items{.item = _Tile::empty};
} bookmark;

// The dropper also picks what no menu offers: that has the type of its family.
int Type_Of(int I) {
    for (int type = 0; type < _Tile::slot_Type.number; ++type)
        if (_Tile::Term_Slot_Type_All(I, type)) return type;
    return 0;
}

std::optional<Paged_Grid::Group> Group_Of(int I) {
    const auto& expand = _Tile.tiles[I].expand;
    if (!expand.enable) return {};
    return {{I, expand.end, expand.icon}};
}

void Take(int I, std::string_view Letter) {
    bookmark.items.item = I;
    UI__Menu::Close();
    Toolbar::Set(bookmark.slot, {I, std::string(Letter)});
}

void Ask__Letter(int I) {
    const auto done = [I](const std::string& Text) {
        if (!Text.empty()) Take(I, Text);
    };
    Text_Entry::Open(
        _State.menu.tile.keyboard,
        {.title = wording(text_Row.other.sign_Letter), .limit = 2, .kind = Text_Entry::letter, .done = done});
}

void Choose(int I) {
    if (!_Unlock::Term__Owned({Ware::tile, I})) {
        UI__Menu__Tile::Buy__Confirm(I);
        mag->sound->Tap();
    } else if (_Tile.tiles[I].type != _Tile::type._string) {
        Take(I, {});
    } else if (ability().typing) {
        Ask__Letter(I);
    }
}

void Show(int Type) {
    const auto& shown = _Tile::slot_Types[Type].slot;
    live<Paged_Grid>->Show(shown.id, shown.start);
}

// What lies below the tabs belongs to one that is seen.
void Tabs__Turned(int) {
    Tab_Row& tabs = *live<Tab_Row>;
    tabs.Select(tabs.pager.Index(0));
    Show(tabs.select);
}

// For another colour of what the slot holds, its group is still open.
bool Term__Group__Kept() {
    const int held = Toolbar::slots[bookmark.slot].tile_id;
    const auto& group = bookmark.items.group;
    return group && Arithmetic::Inside_Equal(held, group->first, group->last) && no_tutorial();
}

void Back() {
    if (no_tutorial() && !live<Paged_Grid>->Group__Close()) UI__Menu::Close();
}

// While the goal is to sit down and the toolbar has no seat: the way to the small furniture.
Obj Hand__Target() {
    if (!Goals::Term__Asked(_Explore._id.startup.chair.sit_)) return {};
    for (const auto& slot : Toolbar::slots)
        if (Tile__Term::Interact__Sit(slot.tile_id)) return {};
    const Tab_Row& tabs = *live<Tab_Row>;
    constexpr int furniture = _Tile::slot_Type._home.furniture.small;
    const int slot = furniture - tabs.pager.Index(0);
    if (slot < 0 || slot >= tabs.pager.per_Page) return tabs.arrows[slot > 0];
    return tabs.select == furniture ? Obj{} : tabs.slots[slot].obj;
}

}  // namespace

void UI__Menu__Tile::_Start(int Slot) {
    bookmark.slot = std::max(Slot, 0);
    auto& [group, tile] = bookmark.items;
    if (!Term__Group__Kept()) group.reset();
    if (tile == _Tile::empty) tile = Toolbar::slots[bookmark.slot].tile_id;
    // The tutorial asks for the first item, which must be one free tile.
    if (tile == _Tile::empty || !no_tutorial()) tile = _Tile::id.nature.element.land.plane.grass.light;
    Reopen();
}

void UI__Menu__Tile::Reopen() {
    const auto left = bookmark.items;
    const Obj root = UI__Menu::Open(_State.menu.tile.main, {.candy = true});
    auto& types =
        Tab_Row::Build(root, {.count = _Tile::slot_Type.number,
                              .draw = [](UI__Item_Slot& slot, int Type) { slot.Tile(_Tile::slot_Types[Type].icon); },
                              .choose = [](int Type) { Show(Type); },
                              .marked = Mark::Type,
                              .turned = Tabs__Turned,
                              .may_Turn = no_tutorial,
                              .may_Touch = no_tutorial});
    auto& items = Paged_Grid::Build(
        root, 9, 0,
        {.group = Group_Of,
         .draw = [](UI__Item_Slot& slot, int I) { slot.Tile(I); },
         .choose = Choose,
         .price =
             [](int I) {
                 return _Unlock::Price({Ware::tile, I});
             },
         .marked = Mark::Item,
         .shown = [] { bookmark.items = live<Paged_Grid>->Shown(); },
         .may_Turn = no_tutorial,
         .try_Touch = [](int Slot) { return Tutorial::Try_Pass(tutorial_Id.build.select.stay, Slot); }});
    types.Select(Type_Of(left.item));
    Show(types.select);
    items.Return(left);
}

void UI__Menu__Tile::Buy__Confirm(int I) {
    const auto bought = [slot = live<Paged_Grid>->touched] {
        live<Paged_Grid>->Refresh();
        Buy::Sparkle(live<Paged_Grid>->slots[slot].obj);
    };
    constexpr auto& state = _State.menu.tile;
    Buy::Ask({.page = state.main,
              .question = state.buy,
              .not_Enough = state.candy_Not_Enough,
              .wares = {{Ware::tile, I}},
              .draw = [I](Obj parent, int Depth) { Tile_Icon::Build(parent, Depth).Show(I); },
              .reopen = Reopen,
              .bought = bought,
              .outside_Not_Enough = closes});
}

void UI__Menu__Tile::Tutorial() {
    static Pointing_Hand hand;
    const Obj target = Hand__Target();
    if (!target) return hand.Disable();
    if (hand.hand.obj.parent() != target) hand.Point(target, {1, -15}, Pointing_Hand::down);
    hand._Update();
}

const Listed_Screen tile_menu = menu_screen({
    .state = _State.menu.tile.main,
    .update = UI__Menu__Tile::Tutorial,
    .taps = Tab_Row::Taps(Paged_Grid::Taps({candy_tap(UI__Menu__Tile::Reopen)})),
    .outside =
        [] {
            if (no_tutorial()) UI__Menu::Close();
        },
    .back = Back,
});
