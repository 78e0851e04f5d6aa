// The menus mark what the current goal needs, and each tab under which some of that lies.
#include <ranges>

#include "character/dressing/handheld_term.h"
#include "core/global.h"
#include "progress/goals/goals.h"
#include "progress/goals/rule.h"
#include "ui/catalogue/catalogue.h"
#include "ui/dressing/tabs.h"
#include "ui/dressing/wardrobe.h"
#include "world/tiles/tile.h"

using Tiles = UI__Menu__Explore__Mark__Term__Tile;
using Dressing = UI__Menu__Explore__Mark__Term__Dressing;

// With the setting off or no open goal nothing is marked, and the functions below never ask for a
// rule.
static bool Term__Marks() { return Global.setting.explore.menu_Mark_Show && Goals::Term__Open(); }

bool Tiles::Item(int I) { return Term__Marks() && Goals::Current_Rule().tiles.has(I); }

bool Tiles::Type(int Type) {
    const auto& offered = _Tile::slot_Types[Type].slot;
    // end belongs to the slots, and iota leaves out its upper bound, hence the + 1.
    return std::ranges::any_of(std::views::iota(offered.start, offered.end + 1), Item);
}

bool Dressing::Item__Id(int Type, int I) {
    if (!Term__Marks()) return false;
    constexpr auto& type = _Dressing::_type;
    const Goals::Rule& rule = Goals::Current_Rule();
    // With the hands full, the items that pass Held_Item::Standard are marked in place of those
    // the rule asks for. A type not listed here gets no test, and so no mark.
    const Goals::Test wanted = Type == type.handheld ? Goals::Term__Hand_Full() ? Held_Item::Standard : rule.held
                               : Type == type.face   ? rule.face
                               : Type == type.hat    ? rule.hat
                               : Type == type.body   ? rule.body
                                                     : nullptr;
    return wanted && wanted(I);
}

// The hair tab goes by the goal's id, since Item__Id has no test for colours and would leave it
// unmarked.
bool Dressing::Type(const Dressing_Tab& tab) {
    // Any other colour will do, so none of them is marked.
    if (tab.type == _Dressing::_type._color.hair)
        return Term__Marks() && Goals::current.id == _Explore._id.dressing.color_.hair;
    return std::ranges::any_of(std::views::iota(tab.Items().start, tab.Items().end + 1),
                               [&](int I) { return Item__Id(tab.type, I); });
}
