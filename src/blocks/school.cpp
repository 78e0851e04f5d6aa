/*
 * Draws the classroom: ceiling fan, compass and inertia ball by painters of their own, boards,
 * desks and chairs by rows of `paints`. Colours and looks are picked by an id's place within its
 * group, so their tables follow the order of the ids. Movement, sound and ground come from the
 * rules.
 */
#include "blocks/school.h"

#include "blocks/rule.h"

namespace {

using namespace rules;
constexpr auto& school = id.school;
constexpr auto& desk = school.table;
constexpr auto& chair = school.chair;

constexpr Color desks[][2] = {
    {P::_brown.b._2_75, P::_brown.b._1_75},  // brown_B
    {P::_orange.b._3, P::_orange.b._2},      // orange_B
    {P::_green.a._3, P::_green.a._2},        // green_A
    {P::_blue.a._2, P::_blue.a._1},          // blue_A
    {P::_pink.b._1_75, P::_pink.b._0_75},    // pink_B
};
// Same order as `desks`, but not the same shades: blue_A and pink_B differ, so one table can't
// stand in for the other.
constexpr Color chairs[][2] = {
    {P::_brown.b._2_75, P::_brown.b._1_75},  // brown_B
    {P::_orange.b._3, P::_orange.b._2},      // orange_B
    {P::_green.a._3, P::_green.a._2},        // green_A
    {P::_blue.a._1_75, P::_blue.a._1},       // blue_A
    {P::_pink.b._2, P::_pink.b._1},          // pink_B
};
constexpr Color cradles[] = {
    P::_brown.b._2,    // brown_B_Light
    P::_brown.b._3,    // brown_B
    P::_brown.b._4,    // brown_B_Dark
    P::_grey._95,      // black
    P::_grey._15,      // white
    P::_red._2,        // red
    P::_orange.a._2,   // orange_A
    P::_orange.b._2,   // orange_B
    P::_green.a._2,    // green_A
    P::_green.b._2,    // green_B
    P::_greenblue._1,  // greenblue
    P::_blue.a._1,     // blue_A
    P::_blue.b._1,     // blue_B
    P::_purple.b._1,   // purple_B
    P::_pink.a._1,     // pink_A
};
// `cradles` and `compass_Looks` are indexed by place with no check at run time. A kind added to
// the ids without a row stops the build here instead of reading past the end.
static_assert(std::size(cradles) == count_of<decltype(school.inertia_Ball)>);
static_assert(std::size(compass_Looks) == count_of<decltype(school.compass)>);

void Fan_Ceiling(Block__Drawing& b) {
    // Three pictures make a swing of four steps. The step counts from 1, hence the - 1 below: step
    // 4 reads frames[3] and shows picture 2 on the way back to 1.
    constexpr int frames[] = {1, 2, 3, 2};
    b.Sprite__Setup(1, "Tile_Fan_Ceiling");
    if (b.State(1)) b._Sprite_Refresh(frames[b.Step(step.step_4.time_0_05) - 1]);
    else b._String_Add("_Static");
}

void Compass(Block__Drawing& b) {
    const Compass_Look& look = compass_Looks[place_in(school.compass, b.t.id)];
    b.Sprite__Setup(4, "Tile_Compass_Surface");
    b._Set_Sprite_Name(Name("Tile_Compass_Border") + look.border, 1);
    b._Set_Sprite_Name(Name("Tile_Compass_Hand") + look.hand, 2);
    b._Set_Sprite_Name(Name("Tile_Compass_Middle_Circle") + look.middle_Circle, 3);
    b._Sprite_Color(look.surface);
}

void Inertia_Ball(Block__Drawing& b) {
    b.Sprites__Set(2, "Tile_Inertia_Ball");
    if (b.State(1)) b._Sprite_Refresh(b.Step(step.inertia_Ball));
    else b._String_Add("_Static");
    b._Sprite_Color(cradles[place_in(school.inertia_Ball, b.t.id)], 1);
}

constexpr auto front_Chairs = every(chair, chair.brown_B, chair.brown_B.front);
constexpr Paint::Layers seat{"_Back", "_Front_Back", "_Front_Front"};

// `front_Chairs` is a part of `chair`, so its row stands before the general one, which leaves the
// side view to the rest.
constexpr Paint paints[] = {
    {.of = school.blackboard.black, .name = "Tile_Blackboard_Black", .join = Paint::Join::sides},
    {.of = school.blackboard.green, .name = "Tile_Blackboard_Green", .join = Paint::Join::sides},
    {.of = every(desk, desk.brown_B, desk.brown_B.a),
     .name = "Tile_School_Table",
     .layers = {"_A_Bottom", "_Top_Back_Single", "_Top_Front_Single"},
     .tints = {{desks, 1, 2}}},
    {.of = every(desk, desk.brown_B, desk.brown_B.b),
     .name = "Tile_School_Table",
     .layers = {"_B_Bottom", "_Top_Back", "_Top_Front"},
     .join = Paint::Join::row,
     .tints = {{desks, 1, 2}}},
    {.of = front_Chairs, .name = "Tile_School_Chair_Front", .layers = seat, .tints = {{chairs, 1, 2}}},
    {.of = chair, .name = "Tile_School_Chair_Right", .layers = seat, .tints = {{chairs, 1, 2}}},
    {.of = school.hide.chair, .name = "Tile_School_Chair_Right", .layers = seat, .tints = {{chairs, 1}}},
};

// The fan and the ball move from state 1 on, since their painters show a still picture at 0. Each
// names the same animation here as in its painter, and the two must be changed together.
constexpr Rule table[] = {
    {school.fan_Ceiling, painter(Fan_Ceiling)},
    {school.compass, painter(Compass)},
    {school.inertia_Ball, painter(Inertia_Ball)},
    {school.inertia_Ball, {.moves = {move(step.inertia_Ball, 1)}}},
    {school.fan_Ceiling, {.moves = {move(step.step_4.time_0_05, 1)}, .sound = sound(noise.fan, 1)}},
    {{desk, front_Chairs}, {.ground = Ground::pave}},
};

}  // namespace

Theme School() { return {table, paints}; }
