/*
 * Hands over the two drawings that make up a bed lamp; just the shade takes dyes, white or yellow,
 * while the foot is split into layers by TWO_LAYERS.
 */
#include "content/pictures/blocks/drawing.h"

namespace {

using P = struct _Palette;
constexpr Drawing::Dye lampshades[] = {{"_White", P::white}, {"_Yellow", P::_yellow._1, P::_orange.b._1_25}};

// clang-format off
constexpr Drawing lamps[] = {
    {.name = "Tile_Bed_Lamp_Top", .dyes = lampshades, .lift = 5, .rows = R"(
        ...888888...
        ..80000008..
        ..80100168..
        .8001001068.
        .8010010168.
        801001001068
        888888888888)"},
    {.name = "Tile_Bed_Lamp_Bottom", .layers = TWO_LAYERS, .rows = R"(
        ..77..
        .8018.
        801168
        .8168.
        878878)"},
};
// clang-format on

}  // namespace

void home_lamp() { drawings(lamps); }
