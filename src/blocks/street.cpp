/*
 * Draws and lights what stands along a street. Traffic lights, their pole and the railing have
 * painters, which choose a picture by state or by the neighbouring cells; street lights, booths,
 * hydrants, bins and signs come from rows of `paints`. The rules add movement, light and ground. A
 * street light is stacked from three kinds of tile, light, pole and base, that share one table of
 * iron colours.
 */
#include "blocks/rule.h"

// What stands along a street. Traffic lights and street lights are stacked from pieces.
namespace {

using namespace rules;
constexpr auto& street = id.street;
constexpr auto& lamp = street.street_Light;
constexpr auto& signs = street.japanese.tobidashikun;
constexpr auto& signs_Left = street.hide.japanese.tobidashikun;

// clang-format off
constexpr Color irons[][2] = {
    {P::_grey._90, P::_grey._75}, {P::_orange.a._3_25, P::_orange.a._2}, {P::_orange.b._3_25, P::_orange.b._2},
    {P::_green.b._3_25, P::_green.b._2_25}, {P::_blue.b._3, P::_blue.b._1_75}, {P::_purple.b._2_5, P::_purple.b._1_75},
    {P::_pink.b._1_75, P::_pink.b._0_75}, {P::_grey._30, P::white},
};
constexpr Color glasses[][2][2] = {  // yellow and white; off and on
    {{P::_yellow._4, P::_yellow._5}, {P::yellow, P::_orange.b._2_5}},
    {{P::_grey._40, P::_grey._60}, {P::white, P::_grey._30}},
};
constexpr Color booths[][2] = {
    {P::_red._2_75, P::_red._1_75}, {P::_orange.a._2_75, P::_orange.a._1_75}, {P::_orange.b._3, P::_orange.b._2},
    {P::_green.a._3_5, P::_green.a._2_5}, {P::_blue.b._2_5, P::_blue.b._1_5}, {P::_purple.b._2_25, P::_purple.b._1_5},
    {P::_pink.b._1_5, P::_pink.b._0_75}, {P::_brown.b._2_75, P::_brown.b._1_75}, {P::_brown.a._2_75, P::_brown.a._2},
    {P::_grey._75, P::_grey._60}, {P::_grey._15, P::white},
};
constexpr Color hydrants[][2] = {
    {P::_red._2_5, P::_orange.a._3}, {P::_orange.b._3, P::_orange.b._2}, {P::_orange.a._2_75, P::_orange.a._2},
    {P::_green.b._2_75, P::_green.b._2}, {P::_blue.b._2, P::_blue.b._1}, {P::_purple.b._2, P::_purple.b._1},
    {P::_pink.b._1_75, P::_pink.b._1}, {P::_brown.b._2_5, P::_brown.b._1}, {P::_grey._50, P::_grey._30},
    {P::_grey._80, P::_grey._60},
};
constexpr Color bins[][2] = {
    {P::_orange.a._3, P::_orange.a._2}, {P::_orange.b._3, P::_orange.b._2}, {P::_red._2_5, P::_red._1_75},
    {P::_green.b._3_25, P::_green.b._2_25}, {P::_blue.b._2_5, P::_blue.b._1_75}, {P::_pink.b._1_75, P::_pink.b._1},
    {P::_brown.b._2_75, P::_brown.b._1_75}, {P::_grey._75, P::_grey._65}, {P::_grey._20, P::white},
};
// clang-format on
constexpr Color bin_Mouth[] = {P::_grey._80};
// The tables are read by an id's place, so a missing row must stop the build. Only the lengths are
// compared: rows swapped within a table would pass.
static_assert(std::size(irons) == count_of<Street_Light_> &&
              std::size(booths) == count_of<decltype(street.telephone_Booth)> &&
              std::size(hydrants) == count_of<decltype(street.hydrant)> &&
              std::size(bins) == count_of<decltype(street.bin)>);

// Dark, green, yellow, red; then all in turn.
void Traffic_Lights(Block__Drawing& b) {
    // States 0 to 3 each hold one picture. The rule in `table` starts the movement at 4, so
    // `in_Turn` and that number belong together.
    constexpr int red = 3, in_Turn = 4;
    const int state = b.State(in_Turn, red);
    // Pictures count from 1: dark, state 0, is picture 1, and red, state 3, is picture 4. In state
    // 4 the step itself is the picture.
    b.Sprites__Set(1, "Tile_Traffic_Lights", state == in_Turn ? b.Step(step.step_4.time_0_1) : state + 1);
}

void Traffic_Pole(Block__Drawing& b) {
    b.Sprite__Setup(1, "Tile_Traffic_Pole");
    // Only the piece that touches the lights is a top; with anything else at (0, 1), even another
    // pole, it is a bottom.
    b._String_Add(b.Id_(0, 1) == street.traffic_Lights ? Word("_Top") : Word("_Bottom"));
}

// An end piece is always open on its inner side, and closed on the outer one unless its like stands there.
void Railing(Block__Drawing& b) {
    constexpr int standard = street.railing.standard, left = street.hide.railing.left, right = street.railing.right;
    const int own = b.t.id;
    // The left side joins if this is a right end, if a left end stands there, or if both are
    // standard. A standard piece beside a standard one joins; with a right end on its left it
    // stays closed.
    b.Check__Left([&](int other) { return own == right || other == left || (other == own && own == standard); });
    b.Check__Right([&](int other) { return own == left || other == right || (other == own && own == standard); });
    b.Sprite__Setup(1, "Tile_Street_Railing");
    b.Directions_Horizontal();
}

// `glasses` is read by kind, state and piece: a white lamp that is on takes glasses[1][1], white
// and `_30` grey, from piece 2 on. The pieces before it keep the iron's colours from the row.
void Glass(Block__Drawing& b) { b._Sprite_Color(glasses[in(lamp.light.white, b.t.id)][b.State(1, 1)], 2); }

// clang-format off
constexpr Paint::Frames dashes{.animation = step.step_6.time_0_05, .on = true};
// Pole and base are one picture name with different layers. The signs' frames use the same
// six-step animation as their rule, which starts it at 1.
constexpr Paint paints[] = {
    {.of = lamp.light, .name = "Tile_Street_Light_Light", .layers = 4, .tints = {irons}, .then = Glass},
    {.of = lamp.pole, .name = "Tile_Street_Light_Pole", .layers = {"_Back_Top", "_Front_Top"}, .tints = {irons}},
    {.of = lamp.base_, .name = "Tile_Street_Light_Pole", .layers = {"_Back_Bottom", "_Front_Bottom"}, .tints = {irons}},
    {.of = street.telephone_Booth, .name = "Tile_Telephone_Booth", .layers = 3, .tints = {booths}},
    {.of = street.hydrant, .name = "Tile_Hydrant", .layers = 2, .tints = {hydrants}},
    {.of = street.bin, .name = "Tile_Street_Bin", .layers = 3, .tints = {bins, {bin_Mouth, 2}}},
    {.of = {signs._1_Right, signs_Left._1_Left}, .name = "Tile_Japanese_Tobidashikun_1", .frames = dashes},
    {.of = {signs._2_Right, signs_Left._2_Left}, .name = "Tile_Japanese_Tobidashikun_2", .frames = dashes},
};
// clang-format on

constexpr Rule table[] = {
    {street.traffic_Lights, painter(Traffic_Lights)},
    {street.traffic_Lights, {.moves = {move(step.step_4.time_0_1, 4)}}},
    {street.traffic_Pole, painter(Traffic_Pole)},
    {{street.railing, street.hide.railing}, {.draw = Railing, .icon = Railing, .ground = Ground::iron}},
    {lamp.light, {.light = {.when = Item::dark_On, .size = 48, .at = {8, -5}}}},
    {lamp.light.yellow, {.light = {.color = Glow::yellow}}},
    {lamp.light.white, {.light = {.color = Glow::white}}},
    {{signs, signs_Left}, {.moves = {move(step.step_6.time_0_05, 1)}}},
};

}  // namespace

Theme Street() { return {table, paints}; }
