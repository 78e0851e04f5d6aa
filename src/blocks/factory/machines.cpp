/*
 * Paints the moving parts of machines and says when they move and sound. Each painter reads the
 * block's state and current animation step, then picks names and frames for its sprites. The table
 * ties painters to ids and repeats the steps, with the states in which blocks run, so a change of
 * timing must be made in both places.
 */
#include "blocks/rule.h"

// Gears, belts, wheels and tracks. Whom they carry is told in world/grid/rules.cpp.
namespace {

using namespace rules;
constexpr auto& factory = id.factory;
constexpr auto& wheel = factory.wheel;

// Rows go by a gear's place in factory.gear.small, so the order of ids and rows must stay the
// same.
constexpr Color gears[][2] = {
    {P::_grey._50, P::_grey._30},              // grey.light
    {P::_grey._65, P::_grey._50},              // grey.dark
    {P::_brown.b._2, P::_brown.b._1},          // brown._b.light
    {P::_brown.b._2_75, P::_brown.b._1_75},    // brown._b.dark
    {P::_brown.a._2, P::_brown.a._1_25},       // brown._a.light
    {P::_brown.a._3, P::_brown.a._2},          // brown._a.dark
    {P::_orange.b._3, P::_orange.b._2},        // orange._b
    {P::_orange.a._2_25, P::_orange.a._1_25},  // orange._a.light
    {P::_orange.a._3, P::_orange.a._2},        // orange._a.dark
    {P::_green.a._3, P::_green.a._2},          // green._a
    {P::_green.b._3, P::_green.b._2},          // green._b
    {P::_blue.b._2, P::_blue.b._1},            // blue_B
    {P::_purple.b._2, P::_purple.b._1},        // purple_B
    {P::_pink.b._2, P::_pink.b._1},            // pink_B
};

// The fourth picture of a turn is the second, mirrored.
void Gear(Block__Drawing& b) {
    const int state = b.State(2), now = b.Step(step.step_4.time_0_05);
    // State 1 plays 1, 2, 3, 4; state 2 plays 4, 3, 2, 1, as 5 - now runs backwards. At rest the
    // phase stays 1.
    const int phase = state == 0 ? 1 : state == 1 ? now : 5 - now;
    b.Sprites__Set(2, "Tile_Gear_Small", phase == 4 ? 2 : phase);
    for (auto& piece : b.from(0)) piece.scale.x = phase == 4 ? -1 : 1;
    b._Sprite_Color(factory.gear.small, gears);
}

// The catalogue turns a belt's picture the way it runs.
void Conveyor(Block__Drawing& b) {
    constexpr int straight = 4;
    // The quotient tells fast belts from slow ones; the remainder tells the piece, of which the
    // first four are straight.
    const auto [fast, piece] = digits<count_of<decltype(factory.conveyor.a)>>(place_in(factory.conveyor, b.t.id));
    b.Sprite__Setup(1, fast ? Name("Tile_Conveyor_B") : Name("Tile_Conveyor_A"));
    b._String_Add(piece < straight ? Word("_Standard") : Word("_Turn"));
    const int now = b.State(1) ? b.Step(fast ? step.step_4.time_0_025 : step.step_4.time_0_05) : 1;
    // Steps 1 to 4 show the odd frames 1, 3, 5 and 7; a belt at rest keeps frame 1.
    b._Sprite_Refresh(2 * now - 1);
}

void Wheel(Block__Drawing& b) {
    const bool small = b.t.id == wheel.small;
    const int now = b.Step(step.step_2.time_0_05);
    b.Sprite__Setup(1, small ? Name("Tile_Wheel_Small") : Name("Tile_Wheel_Middle"));
    // The small wheel takes no second frame: on step 2 the same picture is turned to 270 degrees.
    if (!b.State(1)) b._String_Add("_Static");
    else if (!small) b._Sprite_Refresh(now);
    else if (now == 2) b.t.sprites[0].angle = 270;
}

void Tank_Track(Block__Drawing& b) {
    constexpr int backwards[] = {1, 4, 3, 2};
    const int state = b.State(2, 1), now = b.Step(step.step_4.time_0_05);
    b.Check__Horizontal();
    b.Sprite__Setup(3, b.t.id == wheel.tank.small ? Name("Tile_Wheel_Tank_Small") : Name("Tile_Wheel_Tank_Middle"));
    b._String_Add(b.t.left ? Word("_Left_Joint") : Word("_Left_Single"), 0);
    b._String_Add(b.t.right ? Word("_Right_Joint") : Word("_Right_Single"), 1);
    b._String_Add(state ? Word("_Wheel") : Word("_Wheel_Static"), 2);
    // State 2 shows 1, 4, 3, 2, so both directions begin on the same frame.
    b._Sprites_Refresh(state == 0 ? 1 : state == 1 ? now : backwards[now - 1]);
    // Has to follow the call above, which would otherwise leave the static wheel on frame 1.
    if (!state) b._Sprite_Refresh(0, 2);
}

// wheel.tank lies inside wheel, so its narrower rules stand ahead of the wider ones.
constexpr Rule table[] = {
    {factory.gear, painter(Gear)},
    {factory.conveyor, painter(Conveyor)},
    {wheel.tank, painter(Tank_Track)},
    {wheel, painter(Wheel)},
    {{factory.gear.small, factory.wheel.tank},
     {.moves = {move(step.step_4.time_0_05, 1, 2)}, .sound = sound(noise.gear, 1, 2)}},
    {factory.wheel, {.moves = {move(step.step_2.time_0_05, 1, 1)}, .sound = sound(noise.gear, 1, 1)}},
    {factory.conveyor.a, {.moves = {move(step.step_4.time_0_05, 1, 1)}, .sound = sound(noise.gear, 1, 1)}},
    {factory.conveyor.b, {.moves = {move(step.step_4.time_0_025, 1, 1)}, .sound = sound(noise.gear, 1, 1)}},
    {factory.vent, {.ground = Ground::iron}},
};

}  // namespace

Theme Factory_Machines() { return {table}; }
