/*
 * Answers two questions about a kind of tile by looking its number up in sets that are put
 * together at compile time. Whole groups of ids are joined with any and the set operators, while
 * curtains and glass are picked one by one in loops. A new kind inside a listed group is therefore
 * taken in by itself, but a new group has to be added here.
 */
#include "world/grid/term.h"

#include "blocks/home/curtain.h"
#include "core/manager.h"
#include "engine/id_set.h"
#include "world/grid/manager.h"

namespace {

constexpr auto& id = _Tile::id;
using Kinds = Id_Set<_Tile::id.number>;

// Adds the groups one after the other to an empty set; a kind that is in two of them does no harm.
template <class... Group>
constexpr Kinds any(const Group&... groups) {
    Kinds kinds;
    (kinds.add(groups), ...);
    return kinds;
}

// Only full curtains count, so each kind is asked for its own shape instead of adding the whole
// range.
constexpr Kinds curtains = [] {
    Kinds kinds;
    for (int i = first_of(Curtain::all); i <= last_of(Curtain::all); ++i)
        if (Curtain::of(i).is_Full()) kinds.add(i, i);
    return kinds;
}();

// Takes the first kind of each colour. The step is the size of the white group, so every colour
// must have as many kinds as white: with 4 to a colour and a first id of 100, it adds 100, 104 and
// 108.
constexpr Kinds glass_Planes = [] {
    Kinds kinds;
    constexpr auto& glass = id.home.window.glass;
    for (int i = first_of(glass); i <= last_of(glass); i += count_of<decltype(glass.white)>) kinds.add(i, i);
    return kinds;
}();

constexpr auto& window = id.home.window._window;
// The windows go in as a whole group, and the two four-part shapes are taken out again afterwards.
constexpr Kinds covers = any(id.nature.element.water.blue_A.standard, id.nature.element.water.greenblue.standard,
                             id.nature.element.lava, id.village.brick.standard, id.home.wallpaper, window,
                             id.japanese.frame.dojo, id.japanese.frame.festival_Platform, id.block.cube) -
                         window.four_Square - window.four_Rectangle;

// A cup keeps its fillings on its right and left side as groups of their own, beside the empty one.
constexpr Kinds combined_Cups = [] {
    constexpr auto& cup = id.drink.hide.cup;
    return any(cup.mug.white._right, cup.mug.white._left, cup.tea.white._right, cup.tea.white._left, cup.eastern,
               cup.glass_Long, cup.beer._right, cup.beer._left, cup.glass_Wine, cup.glass_Juice, id.drink.hide.bottle);
}();

// Filled cups and bottles are joined with the single groups; splitting the list into several calls
// of any doesn't change the result.
constexpr Kinds unremembered =
    combined_Cups |
    any(id.nature._object.feces._brown_B, id.nature._object.hide.feces, id.village.torch, id.village.hide.torch,
        id.village.carrot.small.place, id.village.carrot.large.place, id.village.daikon.small.place,
        id.village.daikon.large.place, id.village.hide.carrot, id.village.hide.daikon) |
    any(id.home.furniture.small.hide.dine.one_Tone.teapoy, id.home.furniture.small.hide.dine.two_Tone.teapoy,
        id.home._object.hide.television, id.home.kitchen.broom, id.home.kitchen.hide.broom, id.home.entrance.shoe,
        id.home.entrance.hide.shoe, id.home.entrance.umberlla.close, id.home.entrance.umberlla.open,
        id.home.entrance.umberlla.rack.frame._black, id.home.entrance.hide.umberlla) |
    any(id.home.garden.potting._orange_A, id.home.garden.hide.potting, id.home.garden.watering_Can,
        id.home.garden.hide.watering_Can) |
    any(id.stage.trumpet.right, id.stage.trumpet.stand._column, id.stage.hide.trumpet, id.easter.hot_Cross_Bun,
        id.easter.hide.hot_Cross_Bun, id.christmas.gingerbread_Man, id.christmas.hide.gingerbread_Man,
        id.christmas.hide.christmas_Tree);

}

bool Tile__Term::Id__Covered(int I) { return covers(I) || glass_Planes(I) || curtains(I); }
bool Tile__Term::Id__Pick__Handheld_Up__Skip_Record(int I) { return unremembered(I); }
