#include "content/pictures/blocks/drawing.h"

// Food lies 2 units above the floor, and hides the middle of the rim.
namespace {

// clang-format off
constexpr Drawing plates[] = {
    {.name = "Tile_Plate_One_Tone_12", .layers = TWO_LAYERS, .half = true, .rows = R"(
        801111
        .80000
        ..8888)"},
    {.name = "Tile_Plate_One_Tone_13", .layers = TWO_LAYERS, .rows = R"(
        8011111111108
        .80000000008.
        ..888888888..)"},
    {.name = "Tile_Plate_One_Tone_14", .layers = TWO_LAYERS, .half = true, .rows = R"(
        8011111
        .800000
        ..88888)"},
    {.name = "Tile_Plate", .layers = TWO_LAYERS, .half = true, .rows = R"(
        ..88888
        8800666
        8001111
        .880000
        ...8888)"},
};
// clang-format on

}  // namespace

void food_plates() { drawings(plates); }
