/*
 * Draws cupboards, the cooker, brooms, bins and other kitchen things. Most come straight from
 * paints, which name the layers and tint them by kind; base cupboards and brooms then pass through
 * a function for what depends on neighbours or on a colour table. The cooker has a painter to
 * itself, since its number of layers changes with its state. The table adds sound, movement and
 * ground.
 */
#include "blocks/home/cupboard.h"
#include "blocks/rule.h"
#include "character/dressing/colors/broom.h"

namespace {

using namespace rules;
constexpr auto& kitchen = id.home.kitchen;
constexpr auto& base = kitchen.cupboard_Bottom;
constexpr auto& broom = kitchen.broom.right;
constexpr auto& broom_Left = kitchen.hide.broom.left;

// clang-format off
constexpr Color refrigerators[][2] = {
    {P::_grey._15, P::white}, {P::_grey._50, P::_grey._35}, {P::_grey._85, P::_grey._75}, {P::_red._2_5, P::_red._2},
    {P::_greenblue._2_5, P::_greenblue._1_5}, {P::_blue.b._2_5, P::_blue.b._1_75},
};
constexpr Color bins[][2] = {
    {P::_grey._70, P::_grey._60}, {P::_red._2_5, P::_red._2}, {P::_orange.a._3, P::_orange.a._2_25},
    {P::_orange.b._3, P::_orange.b._2_25}, {P::_green.a._3, P::_green.a._2}, {P::_green.b._3_5, P::_green.b._3},
    {P::_blue.b._2_5, P::_blue.b._2}, {P::_pink.b._1_75, P::_pink.b._1}, {P::_brown.b._2_75, P::_brown.b._2},
};
// clang-format on
constexpr Color dark[] = {P::_grey._85};

// Off, a blue flame, a yellow one.
void Cooker(Block__Drawing& b) {
    constexpr Word pans[] = {"_Kettle", "_Pot", "_Wok", "_Pan"};
    constexpr Color buttons[] = {P::_red._3, P::_blue.light, P::_orange.b._3};
    // The states are 0, 1 and 2, one for each button colour.
    const int state = b.State(2, 1);
    // What stands on a cooker does not matter here: any two cookers side by side join. This has to
    // run before t.left and t.right are read for the stove's name.
    b.Check__Horizontal([](int other) { return in(kitchen.cooker, other); });
    b.Sprite__Setup(state ? 4 : 3, "Tile_Cooker");
    b._String_Add("_Stove", 0);
    b._String_Add(Direction_Horizontal(b.t.left, b.t.right), 0);
    b._String_Add("_Button", 1);
    b._Sprite_Color(buttons[state], 1);
    // The pan goes into the last layer. Off, that is 3 - 1 = 2; lit, it is 4 - 1 = 3, which leaves
    // layer 2 to the fire.
    b._String_Add(pans[place_in(kitchen.cooker, b.t.id)], b.t.number - 1);
    if (!state) return;
    b._String_Add(state == 1 ? Word("_Fire_Blue") : Word("_Fire_Yellow"), 2);
    b._Sprite_Refresh(b.Step(step.step_4.time_0_05), 2);
}

// The worktop runs on over every base cupboard that touches this one.
void Worktop(Block__Drawing& b) {
    // A double cupboard is two cells wide and is looked for at its first cell, two to the left; a
    // single one is in the next cell.
    const bool left = in(base.single, b.Cell(-1, 0)) || in(base._double, b.Cell(-2, 0));
    b._String_Add(Direction_Horizontal(left, in(base, b.Id_(1, 0))), 2);
}

void Broom__Soft(Block__Drawing& b) {
    // The table lists the stick before the straw, but the layers take the straw first. The stick's
    // dark colour is not needed.
    const auto [stick_Dark, stick, straw_Dark, straw] = colors::soft_broom[b.t.place];
    b._Sprite_Color({straw_Dark, straw, stick});
}

void Broom__Color(Block__Drawing& b) {
    // The stick has one colour for all of these brooms; only the other two layers go by place.
    const auto& color = colors::color_broom[b.t.place];
    b._Sprite_Color({colors::color_broom_stick, color[0], color[1]});
}

// Worktop adds its word to layer 2 and dark tints that layer, so _Top must stay third.
constexpr Paint::Layers base_Layers{"_Bottom_Back", "_Bottom_Front", "_Top"};
// clang-format off
constexpr Paint paints[] = {
    {.of = base.single, .name = "Tile_Cupboard_Bottom_Single", .layers = base_Layers,
     .tints = {cupboard_Colors, {dark, 2}}, .then = Worktop},
    {.of = base._double, .name = "Tile_Cupboard_Bottom_Double", .layers = base_Layers,
     .tints = {cupboard_Colors, {dark, 2}}, .then = Worktop},
    {.of = kitchen.cupboard_Top.single, .name = "Tile_Cupboard_Top_Single", .layers = 2, .tints = {cupboard_Colors}},
    {.of = kitchen.cupboard_Top._double, .name = "Tile_Cupboard_Top_Double", .layers = 2, .tints = {cupboard_Colors}},
    {.of = kitchen.refrigerator, .name = "Tile_Refrigerator", .layers = {"_Bottom", "_Top_Back", "_Top_Front"},
     .tints = {dark, {refrigerators, 1}}},
    {.of = kitchen.microwave_Oven.white, .name = "Tile_Microwave_Oven_White", .frames = {.states = 2}},
    {.of = kitchen.microwave_Oven.red, .name = "Tile_Microwave_Oven_Red", .frames = {.states = 2}},
    {.of = {broom.soft, broom_Left.soft}, .name = "Tile_Broom_Soft", .layers = 3, .then = Broom__Soft},
    {.of = {broom._color, broom_Left._color}, .name = "Tile_Broom_Color", .layers = 3, .then = Broom__Color},
    {.of = kitchen.bin, .name = "Tile_Kitchen_Bin", .layers = {"_Back", "_Front", "_Bag"}, .tints = {bins, {dark, 2}}},
};
// clang-format on

constexpr Rule table[] = {
    {kitchen.cooker, painter(Cooker)},
    {kitchen.cooker, {.moves = {move(step.step_4.time_0_05, 1)}, .sound = sound(noise.cooker, 1, 1)}},
    {kitchen.microwave_Oven, {.sound = sound(noise.microwave, 1, 1)}},
    {{base, kitchen.cupboard_Top}, {.ground = Ground::pave}},
};

}  // namespace

Theme Home_Kitchen() { return {table, paints}; }
