/*
 * Draws the furniture of a park and gives it light, movement and ground. Benches, bins, lamps and
 * columns are rows of paints, which Painted draws; Lamp and Column run at its end and add what a
 * row can't say. Swing and Pinwheel are whole painters named in the rule table, so they set up
 * their sprites themselves.
 */
#include "blocks/rule.h"

// What stands in a park: benches, bins, lamps, swings, columns, pinwheels.
namespace {

using namespace rules;
constexpr auto& park = id.park;
constexpr auto& bench = park.bench.standard;

constexpr Color planks[][2] = {
    {P::_grey._85, P::_brown.b._1},
    {P::_grey._85, P::_brown.b._2},
    {P::white, P::white},
};
constexpr Color benches_A[][2] = {
    {P::_brown.b._2_75, P::_brown.b._1_75},
    {P::_brown.b._4, P::_brown.b._3},
    {P::_grey._30, P::white},
};
constexpr Color benches_B[][2] = {
    {P::_grey._85, P::_brown.b._2},
    {P::_grey._85, P::_brown.b._3},
    {P::_grey._85, P::white},
};
constexpr Color benches_C[][2] = {
    {P::_brown.b._2, P::_grey._85},
    {P::_brown.b._3, P::_grey._85},
    {P::white, P::_grey._85},
};
constexpr Color bins[][2] = {
    {P::_brown.b._2_75, P::_brown.b._1_75}, {P::_brown.a._2_75, P::_brown.a._2}, {P::_orange.a._2_75, P::_orange.a._2},
    {P::_orange.b._3, P::_orange.b._2},     {P::_green.b._3, P::_green.b._2},    {P::_blue.b._2_25, P::_blue.b._1_5},
    {P::_purple.b._2, P::_purple.b._1},     {P::_pink.b._2, P::_pink.b._1},
};
// A single colour for the third sprite of the bins, whatever their kind: with one row, place % 1
// is 0 for them all. The first two sprites are tinted from bins.
constexpr Color iron[] = {P::_grey._80};
constexpr Color lamps_Dark[][2] = {
    {P::_grey._30, P::_grey._50},
    {P::_yellow._5, P::_yellow._4},
    {P::_green.b._4, P::_green.b._3},
    {P::_blue.a._4_5, P::_blue.a._3_5},
};
// Must keep the row order of lamps_Dark, because Lamp switches between the two tables for the same
// lamp.
constexpr Color lamps_Lit[][2] = {
    {P::white, P::_grey._30},
    {P::yellow, P::_orange.b._2_5},
    {P::_green.light, P::_green.b._2_5},
    {P::_blue.light, P::_blue.a._2_5},
};
constexpr Color seats[] = {P::_orange.b._3, P::_green.a._3, P::_blue.a._2_5, P::_pink.a._1_75, P::_brown.b._1,
                           P::_brown.b._2,  P::_brown.b._3, P::white,        P::red,           P::_grey._85};
// Three colours for the three layers. Lying and standing columns share these six rows, which begin
// again after the last: place 7 takes row 1.
constexpr Color columns[][3] = {
    {P::_grey._45, P::_grey._20, P::white},
    {P::_grey._60, P::_grey._40, P::_grey._20},
    {P::_orange.b._3, P::_orange.b._2, P::_yellow._3},
    {P::_orange.a._3, P::_orange.a._2, P::_orange.b._1_5},
    {P::_pink.b._2_5, P::_pink.b._2, P::_pink.b._1},
    {P::_grey._90, P::_grey._80, P::_grey._70},
};

void Lamp(Block__Drawing& b) {
    const bool lit = b.State(1, 1);
    b._Sprite_Color(lit ? P::_grey._80 : P::_grey._85);
    b._Sprite_Color(park.lamp, lit ? lamps_Lit : lamps_Dark, 1);
}

// A swing is seen from the front: nine steps away and back, nine towards the eye and back.
void Swing(Block__Drawing& b) {
    // With another swing tile below, this is the upper part and shows nothing but rope.
    if (in(park.swing, b.Id_(0, -1))) return b.Sprite__Setup(1, "Tile_Swing_Rope_Top");
    // The 18 steps split into a direction and a phase from 0 to 8. Step 14 gives forward 1 and
    // phase 5. An icon stays at step 1, close to rest.
    const auto [forward, phase] = digits<9>(b.t.icon ? 1 : std::clamp(b.State_Step(), 0, 17));
    // Rises and falls within one direction: phases 0 to 8 give 0, 1, 2, 3, 4, 4, 3, 2, 1.
    const int lift = std::min(phase, 9 - phase);
    b.Sprite__Setup(2, "Tile_Swing_Rope_Bottom");
    b._Sprite_Refresh(lift + 1);
    b._Set_Sprite_Name("Tile_Swing_Sit", 1);
    b._String_Add(lift < 2 ? Word("_Middle") : forward ? Word("_Front") : Word("_Back"), 1);
    // Lifts 0 and 1 show the bare _Middle picture, 2 and 3 give frame 1, and 4 gives frame 2 of
    // the front or back.
    b._Sprite_Refresh(lift / 2, 1);
    b.Move({0, static_cast<float>(lift)}, 1);
    b._Sprite_Color(seats[place_in(park.swing, b.t.id)], 1);
}

// A lying column is a standing one that the catalogue turns, with its top to the left.
void Column(Block__Drawing& b) {
    const bool lies = in(park.column.horizontal, b.t.id);
    const bool before = (lies ? b.Id_(-1, 0) : b.Id_(0, 1)) == b.t.id;
    const bool after = (lies ? b.Id_(1, 0) : b.Id_(0, -1)) == b.t.id;
    // Both ends use the _Top picture. A column that goes on above but not below is a lower end, so
    // its sprites are flipped afterwards.
    b._Strings_Add(before && after ? Word("_Middle") : before || after ? Word("_Top") : Word("_Single"));
    if (before && !after)
        for (auto& piece : b.from(0)) piece.scale.y = -piece.scale.y;
}

// Three frames make a quarter of a turn.
void Pinwheel(Block__Drawing& b) {
    constexpr Word colors[] = {"_Color", "_Red", "_Orange", "_Green", "_Blue", "_Purple", "_Pink"};
    // Steps count from 1, so one is taken off before the split. Step 8 becomes 7, which is quarter
    // 2 and frame 1: the second picture, turned by -180 degrees. The step must match the one in
    // the pinwheel's move in the rule table. While it is off, the wheel rests at the first
    // picture.
    const auto [quarter, frame] = digits<3>(b.State(1) ? b.Step(step.step_12.time_0_025) - 1 : 0);
    b.Sprite__Setup(2, "Tile_Pinwheel");
    b._String_Add("_Stick", 0);
    b._String_Add(colors[place_in(park.pinwheel, b.t.id)], 1);
    b._Sprite_Refresh(frame + 1, 1);
    b.t.sprites[1].angle = static_cast<float>(-90 * quarter);
    b.Move({0, 2}, 1);
}

constexpr auto row = Paint::Join::row;
// clang-format off
constexpr Paint paints[] = {
    {.of = park.bench.plank, .name = "Tile_Bench_Plank", .layers = 2, .join = row, .tints = {planks}},
    {.of = bench.a, .name = "Tile_Bench_Standard_A", .layers = 2, .join = row, .tints = {benches_A}},
    {.of = bench.b, .name = "Tile_Bench_Standard_B", .layers = 2, .join = row, .tints = {benches_B}},
    {.of = bench.c, .name = "Tile_Bench_Standard_C", .layers = 2, .join = row, .tints = {benches_C}},
    {.of = park.bin, .name = "Tile_Park_Bin", .layers = 3, .tints = {bins, {iron, 2}}},
    {.of = park.lamp, .name = "Tile_Park_Lamp", .layers = 3, .then = Lamp},
    {.of = park.column, .name = "Tile_Column", .layers = 3, .tints = {columns}, .then = Column},
};
// clang-format on

constexpr Rule table[] = {
    {park.lamp, {.light = {.when = Item::dark_On, .size = 24, .back = true, .at = {8, -3}}}},
    {park.lamp.black.white, {.light = {.color = Glow::white}}},
    {park.lamp.black.yellow, {.light = {.color = Glow::yellow}}},
    {park.lamp.black.green, {.light = {.color = Glow::green}}},
    {park.lamp.black.blue, {.light = {.color = Glow::blue}}},
    {park.swing, painter(Swing)},
    {park.pinwheel, painter(Pinwheel)},
    {park.pinwheel, {.moves = {move(step.step_12.time_0_025, 1, 1)}}},
    {park.column, {.ground = Ground::stone}},
    {{bench, park.bin}, {.ground = Ground::pave}},
};

}  // namespace

// Both tables are needed: table for the rules and the two whole painters, paints for what is drawn
// from rows.
Theme Park_Things() { return {table, paints}; }
