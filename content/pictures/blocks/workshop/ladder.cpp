/*
 * Draws ladders, ropes, chains and poles for cells 16 pixels high. workshop_ladder hands over the
 * fixed drawings and registers a recipe for each of the other families. A recipe gets the whole
 * name, reads its variant from the words in it, lays down the uprights and then rungs or fittings
 * on a Marks, and cuts that into a picture. Later strokes cover earlier ones, so the order of
 * drawing decides what lies in front.
 */
#include "content/pictures/blocks/pattern.h"

// What one climbs, and chains and poles. All repeat from cell to cell; side forms hang on the left wall, but for the
// stiff ladder.
namespace {

// clang-format off
constexpr Drawing things[] = {
    {.name = "Tile_Ladder_Standard_Front_Broken", .layers = TWO_LAYERS, .rows = R"(
        .808........808.
        .81800000000818.
        .81888888888818.
        .818........818.
        .818........88..
        .818008......8..
        .8188808...8.88.
        .818..88..80818.
        .878.......8818.
        .81800......818.
        .8188800000.878.
        .818..888880818.
        .818.......8818.
        .81808....00818.
        .8188....888818.
        .818........818.)"},
    {.name = "Tile_Ladder_Standard_Side", .layers = TWO_LAYERS, .rows = R"(
        ...........808..
        ..........80018.
        ..........881877
        ...........81888
        ...........818..
        ..........80018.
        ..........88188.
        ...........818..
        ...........818..
        ..........80018.
        ..........881877
        ...........81888
        ...........818..
        ..........80018.
        ..........88188.
        ...........818..)"},
};

// One link face on and one edge on make eight rows, so two copies fill a cell of 16 and the next
// cell starts with a fresh link.
const char* const chain = R"(
    .3013.
    301123
    30..23
    30..23
    313323
    .3013.
    ..02..
    ..02..)";
// clang-format on

Picture chain_or_pole(std::string_view whole) {
    const Name_Words name{whole};
    const bool left = name.has("_Left"), links = name.has("_Chain");
    // The unit's height is also the step of the loop below: 8 rows for the chain, 1 for the pole.
    // In the middle the chain, 6 wide, starts at 8 - 3 = 5 and the pole, 4 wide, at 6. On the wall
    // they start at 0 and 1, and the pole gets a bracket.
    const Marks unit(links ? chain : "3013");
    Marks made;
    for (int y = 0; y < 16; y += unit.height) made.draw(unit, left ? !links : 8 - unit.width / 2, y);
    if (left && !links) made.draw(Marks("322223\n344444"), 0, 7);
    return made.cut();
}

void rung(Marks& made, int x, int y, int width) {
    made.box(x, y, width, 1, '0');
    made.box(x, y + 1, width, 1, '8');
}

// A is narrow, with rounded tops. B is wide, with flat treads bolted on; C is of round poles, lashed together.
Picture ladder(std::string_view whole) {
    const Name_Words name{whole};
    const bool b = name.has("_B"), c = name.has("_C"), rails = name.has("_Back");
    const bool shaped = rails || !(b || c);
    const Sides free = shaped ? horizontal(whole) : Sides{true, true};
    const int inset = b || c ? 2 : 1;
    Marks made;
    const auto rail = [&](int x) {
        for (int y = 0; y < 16; ++y) made.draw(Marks(b ? "868" : c ? y % 8 == 7 ? "87" : "68" : "818"), x, y);
        if (name.has("_Top")) made.draw(Marks("888\n808"), x, 0);
    };
    // Where a neighbour joins, A's rungs run on to the edge of the cell and the rail there is left
    // out, so that several ladders become one wide one. With both sides free the rungs cover
    // columns 1 to 14.
    const int from = free.left ? inset : 0, to = free.right ? 16 - inset : 16;
    if (!b && !c)
        for (int y = 1; y < 16; y += 4) rung(made, from, y, to - from);
    // C's poles are two wide instead of three, so the left one moves in by one: they stand on
    // columns 3-4 and 11-12, with three columns free on either side.
    if (free.left || b || c) rail(inset + c);
    if (free.right || b || c) rail(13 - inset);
    for (int y = 1; y < 16 && (b || c); y += 5) {
        // The back layer bridges the gap to the next ladder.
        if (!free.left) made.box(0, y, 2, 2, '7');
        if (!free.right) made.box(14, y, 2, 2, '7');
        made.draw(Marks(b ? "30400000000403\n31111111111113\n33333333333333" : "00400000004000\n33343333333433"), 1, y);
    }
    return made.cut(back_or_front(whole));
}

// Twisted strands; a free end is frayed.
void strand(Marks& made, int x, bool ends) {
    constexpr const char* twist[] = {"8808", "8008", "8088", ".88."};
    for (int y = 0; y < (ends ? 13 : 16); ++y) made.draw(Marks(twist[y % 4]), x, y);
    if (ends) made.draw(Marks(".0.0.\n0.0.0\n1.1.1"), x, 13);
}

Picture rope(std::string_view whole) {
    const Name_Words name{whole};
    const bool joint = name.has("_Joint"), side = name.has("_Left"), rungs = name.has("_Ladder");
    // For a joint the last word is cut off first, so that vertical judges the ends by what stands
    // before it.
    const Ends free = vertical(joint ? whole.substr(0, whole.rfind('_')) : whole);
    const int x = side ? 1 : 6;
    Marks made;
    if (rungs) {
        for (int y = 0; y < 16 - free.bottom; ++y) made.draw(Marks(y % 2 ? "68" : "86"), x + 1, y);
        for (int y = 3; y < 16; y += 5) made.draw(Marks("80018\n88888"), x, y);
    } else {
        strand(made, x, free.bottom);
    }
    // A joint takes the place of the loop at a free top; both cover the start of the rope, so they
    // come last.
    if (joint)
        made.draw(Marks(side ? "888888.\n0101018\n888888." : ".88..88.\n80088008\n.880088.\n..8888.."), side ? 0 : 4,
                  0);
    else if (free.top) made.draw(Marks(".8888.\n800018\n.8888."), x - 1, 0);
    return made.cut(back_or_front(whole));
}

Picture rope_ladder(std::string_view whole) {
    const Ends free = vertical(whole);
    Marks made;
    for (const int x : {3, 11})
        for (int y = 0; y < 16 - free.bottom; ++y) made.draw(Marks(y % 2 ? "68" : "85"), x, y);
    for (int y = 2; y < 16; y += 5) made.draw(Marks("80700000000708\n.887888888788."), 1, y);
    if (free.top)
        for (const int x : {2, 10}) made.draw(Marks("8008\n8888"), x, 0);
    return made.cut(back_or_front(whole));
}

}  // namespace

void workshop_ladder() {
    drawings(things);
    recipe("Tile_Ladder_Standard_Front", ladder, "A B C Top Bottom Back Front Single Left Middle Right");
    recipe("Tile_Ladder_Rope_Front", rope_ladder, "Back Front Single Top Middle Bottom");
    for (const char* name : {"Tile_Ladder_Rope_Left", "Tile_Rope_Front", "Tile_Rope_Left"})
        recipe(name, rope, "Back Front Single Top Middle Bottom Joint");
    recipe("Tile_Workshop_Pole", chain_or_pole, "Chain Pole Middle Left");
}
