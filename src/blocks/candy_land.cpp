/*
 * Draws ice cream, cakes and birthday candles, all from paints. The two parts of a cake also look
 * at each other: after the paint has set up the sprites, cream checks for bread below it and bread
 * checks for cream above it, and each extends its picture's name to fit. Those functions rely on
 * sprites and names that already exist, so they work only as a paint's last step.
 */
#include "blocks/rule.h"

// Ice cream, cakes of any size, and their candles.
namespace {

using namespace rules;
constexpr auto& cake = id.candy_Land.cake;
constexpr auto& candle = id.candy_Land.candle.birthday;

constexpr Color ice_Creams[][3] = {
    {P::_brown.b._4_25, P::_brown.b._3, P::_brown.b._1_75},
    {P::_pink.b._2_75, P::_pink.b._2, P::_pink.b._1},
    {P::_green.a._4_5, P::_green.a._3_25, P::_green.a._2_5},
    {P::_orange.b._4, P::_orange.b._3, P::_orange.b._1_75},
    {P::_red._3_5, P::_red._2_5, P::_red._1_75},
    {P::_blue.b._3_25, P::_blue.b._2_25, P::_blue.b._1_5},
    {P::_purple.b._2_5, P::_purple.b._2, P::_purple.b._1},
    {P::_grey._70, P::_grey._55, P::_grey._35},
    {P::_grey._45, P::_grey._20, P::white},
};
constexpr Color breads[][2] = {
    {P::_orange.b._1_25, P::_orange.b._0_75}, {P::_brown.b._2_5, P::_brown.b._2},
    {P::_brown.b._3_5, P::_brown.b._3},       {P::_red._1_5, P::_red._1},
    {P::_orange.a._2_5, P::_orange.a._2},     {P::_green.a._2_5, P::_green.a._2},
    {P::_green.b._2_5, P::_green.b._2},       {P::_greenblue._1_5, P::_greenblue._1},
    {P::_blue.a._1_5, P::_blue.a._1},         {P::_blue.b._1_5, P::_blue.b._1},
    {P::_purple.a._1_5, P::_purple.a._1},     {P::_purple.b._1_5, P::_purple.b._1},
    {P::_pink.a._1_5, P::_pink.a._1},
};
constexpr Color candles[][2] = {
    {P::_pink.a._2, P::_pink.a._1},
    {P::_orange.b._3, P::_orange.b._1_75},
    {P::_blue.a._1_75, P::_blue.a._1},
    {P::_green.b._2_75, P::_green.b._1_75},
};

// Cream that does not lie on bread keeps the name its paint gave it.
void Cake__Cream(Block__Drawing& b) {
    if (in(cake.bread, b.Id_(0, -1))) b._String_Add("_Bread");
}

// Breads of all colours make one cake. Under cream its corners are square.
void Cake__Bread(Block__Drawing& b) {
    // Comes first, because the names below are built from the neighbours found here, and left and
    // right are read from them too.
    b.Check__Ninebox([](int other) { return in(cake.bread, other); });
    Name& back = b.t.sprites[0].name;
    back = back.join(Omni(b.t));
    // A piece with bread on both sides has no outer corner to square, so it keeps its usual
    // picture. The word must stand between the two joins, since their order spells the picture's
    // name.
    if (in(cake.cream, b.Id_(0, 1)) && !(b.t.left && b.t.right)) back += "_Cream";
    back = back.join(Corners(b.t));
    // The second layer follows only the neighbours to the left and right.
    b.Directions_Horizontal(1);
}

// The candle pairs colour the first two layers; no tint is listed for the third.
constexpr Paint::Layers wax{"_Back", "_Front", "_Graphic"};
constexpr auto column = Paint::Join::column;
// clang-format off
constexpr Paint paints[] = {
    {.of = id.candy_Land.ice_Cream, .name = "Tile_Ice_Cream", .layers = 3, .tints = {ice_Creams}},
    {.of = cake.cream, .name = "Tile_Cake_Cream", .join = Paint::Join::sides, .then = Cake__Cream},
    {.of = cake.bread, .name = "Tile_Cake_Bread", .layers = 2, .tints = {breads}, .then = Cake__Bread},
    {.of = candle.small, .name = "Tile_Candle_Birthday_Small", .layers = wax, .join = column, .tints = {candles}},
    {.of = candle.large, .name = "Tile_Candle_Birthday_Large", .layers = wax, .join = column, .tints = {candles}},
};
// clang-format on

}  // namespace

Theme Candy_Land() { return {.paints = paints}; }
