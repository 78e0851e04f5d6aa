/*
 * Draws solid blocks and platforms from paints, and cubes with a painter. The paints match each id
 * to a pair of colours by order, and only platforms join with their neighbours. Cubes come in four
 * sizes that share one list of colours, so the painter splits a cube's place into size and colour
 * by division.
 */
#include "blocks/drawing/drawing.h"
#include "blocks/rule.h"

// Plain blocks and cubes to build with.
namespace {

using namespace rules;
constexpr auto& block = id.block;

// clang-format off
constexpr Color solids[][2] = {                    // the edge and the face
    {P::_red._2_5, P::_red._1_5}, {P::_orange.a._2_5, P::_orange.a._1_5}, {P::_orange.b._3, P::_orange.b._2},
    {P::_yellow._3, P::_yellow._1}, {P::_green.a._3_25, P::_green.a._2_25}, {P::_green.b._3_25, P::_green.b._2_25},
    {P::_greenblue._2_5, P::_greenblue._1_5}, {P::_blue.a._2, P::_blue.a._1}, {P::_blue.b._2_25, P::_blue.b._1_25},
    {P::_purple.b._1_75, P::_purple.b._0_75}, {P::_pink.b._1_75, P::_pink.b._0_75},
    {P::_brown.a._2_5, P::_brown.a._1_5}, {P::_brown.b._2_75, P::_brown.b._1_75}, {P::_grey._85, P::_grey._75},
    {P::_grey._55, P::_grey._40}, {P::_grey._15, P::white},
};
// Not the same colours as the solids: there are 14 pairs here against 16, with no _greenblue or
// _brown.a, so a row number in one table does not fit the other.
constexpr Color platforms[][2] = {
    {P::_red._2_25, P::_red._1_5}, {P::_orange.a._2_25, P::_orange.a._1_5}, {P::_orange.b._2_75, P::_orange.b._1_75},
    {P::_yellow._2_5, P::_yellow._0_75}, {P::_green.a._3_25, P::_green.a._2_25}, {P::_green.b._3_25, P::_green.b._2_25},
    {P::_blue.a._1_5, P::_blue.a._0_75}, {P::_blue.b._2_25, P::_blue.b._1_25}, {P::_purple.a._1_25, P::_purple.a._0_5},
    {P::_pink.b._1_25, P::_pink.b._0_5}, {P::_brown.b._2, P::_brown.b._1}, {P::_grey._85, P::_grey._75},
    {P::_grey._55, P::_grey._40}, {P::_grey._15, P::white},
};
// One list for all four sizes. A new colour needs an id at the same position in each size, or the
// cubes after it take the wrong colour or size.
constexpr Color cubes[] = {
    P::white, P::_red._2, P::red, P::_red._4, P::_orange.a._1_75, P::_orange.a._2_75, P::_orange.a._3_75,
    P::_orange.b._2, P::_orange.b._3, P::_orange.b._4, P::_yellow._2, P::_yellow._3, P::_yellow._4, P::_green.a._2,
    P::_green.a._3, P::_green.a._4, P::_green.b._2, P::_green.b._3, P::_green.b._4, P::_greenblue._1, P::_greenblue._2,
    P::_greenblue._3, P::_blue.a._1, P::_blue.a._2, P::_blue.a._3_25, P::_blue.b._1_5, P::_blue.b._2_5, P::_blue.b._3_5,
    P::_purple.a._0_75, P::_purple.a._1_75, P::_purple.a._2_5, P::_purple.b._0_75, P::_purple.b._1_75,
    P::_purple.b._2_75, P::_pink.a._0_25, P::_pink.a._1_25, P::_pink.a._2_25, P::_pink.b._0_25, P::_pink.b._1_25,
    P::_pink.b._2_25, P::_brown.a._2, P::_brown.a._3, P::_brown.a._4, P::_brown.b._2, P::_brown.b._3, P::_brown.b._4,
    P::_grey._30, P::_grey._50, P::_grey._70, P::_grey._85,
};
// clang-format on

void Cube(Block__Drawing& b) {
    constexpr Word sizes[] = {"Tile_Cube", "Tile_Cube_2x", "Tile_Cube_3x", "Tile_Cube_4x"};
    // Counted on the first size alone; the division below relies on the other sizes having just as
    // many.
    constexpr int colors = count_of<decltype(block.cube.size_1)>;
    static_assert(std::size(cubes) == colors);
    // With 50 colours, place 120 gives 120 / 50 = 2, the picture Tile_Cube_3x, and 120 % 50 = 20,
    // the colour _greenblue._2. A fifth size would run past the end of sizes unless a name is
    // added there.
    const int number = place_in(block.cube, b.t.id);
    b.Sprite__Setup(1, sizes[number / colors]);
    // Places from 50 on are the larger cubes, which have a separate picture for their icon.
    if (b.t.icon && number >= colors) b._String_Add("_Slot");
    b._Sprite_Color(cubes[number % colors]);
}

constexpr Paint paints[] = {
    {.of = block._block.solid, .name = "Tile_Block_Solid", .layers = 2, .tints = {solids}},
    {.of = block._block.platform,
     .name = "Tile_Block_Platform",
     .layers = 2,
     .join = Paint::Join::nine,
     .tints = {platforms}},
};
constexpr Rule table[] = {{block.cube, painter(Cube)}};

}

Theme Plain_Blocks() { return {table, paints}; }
