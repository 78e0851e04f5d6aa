/*
 * Draws candle stands with a painter of their own and tissue boxes from a paint row. The place of
 * a stand's id in its group splits into a metal and a shape, which pick the tints and the picture
 * name. The rules then add the flicker and the glow, and the theme hands rules and paints on
 * together.
 */
#include "blocks/rule.h"

// Tissue boxes and candle stands. Dolls, paintings and ribbons need no painter.
namespace {

using namespace rules;
constexpr auto& candle = id.home._object.candle_Stand;

// clang-format off
constexpr Color tissue_Boxes[][2] = {
    {P::_red._1_75, P::_red._0_75}, {P::_orange.b._2_25, P::_orange.b._1}, {P::_green.a._2_5, P::_green.a._1},
    {P::_blue.a._1_75, P::_blue.a._0_75}, {P::_purple.b._1_75, P::_purple.b._0_5}, {P::_pink.a._1_5, P::_pink.a._0_5},
    {P::_brown.b._2, P::_brown.b._0_75}, {P::_grey._85, P::_grey._65}, {P::_grey._15, P::white},
};
constexpr Color metals[][3] = {
    {P::_grey._95, P::_grey._85, P::_grey._75},
    {P::_orange.b._3, P::_orange.b._2, P::_yellow._3_25},
    {P::_grey._60, P::_grey._50, P::_grey._30},
};
// clang-format on

void Candle_Stand(Block__Drawing& b) {
    // The order must be that of the ids within one metal, since the remainder of the place is the
    // index.
    constexpr Word types[] = {"_1_Short", "_1_Middle", "_1_Long", "_3_Standard", "_5_Standard", "_5_Round"};
    constexpr Word layers[] = {"_Stand_3", "_Stand_2", "_Stand_1", "_Candle"};
    // Place 8 is 1 * 6 + 2: the second metal and _1_Long.
    const auto [metal, type] = digits<6>(place_in(candle, b.t.id));
    b.Sprite__Setup(4, Name("Tile_Candle_Stand") + types[type]);
    for (int i = 0; i < 4; ++i) b._String_Add(layers[i], i);
    b._Sprite_Color(metals[metal]);
    // Sprite 3 is the candle, the one layer that flickers; the three metal tones above go to the
    // stand.
    b._Sprite_Refresh(b.Step(step.step_2.time_0_075), 3);
}

constexpr Paint paints[] = {
    {.of = id.home._object.tissue_Box, .name = "Tile_Tissue_Box", .layers = 3, .tints = {{tissue_Boxes, 1}}},
};

// Rows merge field by field, so the darkness and yellow of the second row meet the size and
// position given by shape. The longer the candle, the higher its light: -8, -5, -2.
constexpr Rule table[] = {
    {candle, painter(Candle_Stand)},
    {candle, {.moves = {move(step.step_2.time_0_075)}, .light = {.when = Item::dark, .color = Glow::yellow}}},
    {every(candle, candle.black, candle.black._1.short_), {.light = {.size = 16, .at = {8, -8}}}},
    {every(candle, candle.black, candle.black._1.middle), {.light = {.size = 16, .at = {8, -5}}}},
    {every(candle, candle.black, candle.black._1.long_), {.light = {.size = 16, .at = {8, -2}}}},
    {every(candle, candle.black, candle.black._3), {.light = {.size = 20, .at = {8, -3.5f}}}},
    {every(candle, candle.black, candle.black._5), {.light = {.size = 24, .at = {8, -3.5f}}}},
};

}  // namespace

Theme Home_Ornaments() { return {table, paints}; }
