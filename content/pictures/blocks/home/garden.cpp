/*
 * Declares a mailbox, a potting pot and a watering can as text drawings, and home_garden() passes
 * them on in one call.
 */
#include "content/pictures/blocks/drawing.h"

namespace {

using P = struct _Palette;

// clang-format off
constexpr Drawing::Dye pots[] = {
    {"_Orange_A", P::_orange.a._2}, {"_Red", P::_red._2_25}, {"_Orange_B", P::_orange.b._2},
    {"_Green_A", P::_green.a._2_25}, {"_Blue_A", P::_blue.a._1_5}, {"_Purple_B", P::_purple.b._1_25},
    {"_Pink_A", P::_pink.a._1}, {"_White", P::white}, {"_Black", P::_grey._80},
};

// The mailbox is split so that the post, the box and the parts drawn in letters become separate
// layers. The pot is drawn once and comes in every dye of `pots`; its digits stay at 4 or below,
// and one colour is enough. A new dye needs no new rows.
constexpr Drawing garden[] = {
    {.name = "Tile_Mailbox", .layers = {{"_Bottom", marks::B}, {"_Top", marks::A}, {"_Graphic", marks::fixed}},
     .rows = R"(
        ..Myyy........
        ..MyYY........
        ..M33333333...
        .3M000000303..
        30M111113XXX3.
        31M111113X###m
        31X111113X#r#m
        311111113X###m
        322222223XXX3.
        3333333333333.
        ...8555568....
        ....88568.....
        .....8568.....
        .....8568.....
        .....8568.....
        ....888888....)"},
    {.name = "Tile_Potting_Pot", .dyes = pots, .rows = R"(
        33cCcCcC33
        3000001123
        .42222234.
        .30011123.
        ..333333..)"},
    {.name = "Tile_Watering_Can", .layers = THREE_LAYERS(marks::B, marks::A, marks::fixed), .rows = R"(
        .............x..
        ...8888888...xxm
        .777000007..71mM
        7..70#1167.717M.
        7..70#11677167..
        7..7011161167...
        .777011166677...
        ...76666677.....
        ...8888888......)"},
};
// clang-format on

}  // namespace

// Nothing here is computed from a name, so no recipe is needed.
void home_garden() { drawings(garden); }
