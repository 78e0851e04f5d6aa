/*
 * Draws candles and paper lanterns and tells how they move and glow. Candle takes wax, size and
 * flame from the id; Lantern takes its colour from the id, and whether it is off, lit or swinging
 * from the tile's state. The rule table puts the light together from several rows: when it shines,
 * how large and where, and in what colour. This works because a row fills in only what earlier
 * rows left open.
 */
#include "blocks/flame.h"
#include "blocks/pendulum.h"
#include "blocks/rule.h"
#include "character/dressing/colors/candle.h"

// Candles and paper lanterns.
namespace {

using namespace rules;
constexpr auto& candle = id.japanese._object.candle;
// Red serves as the model: its parts name the sizes and flames, and every() carries them over to
// the other waxes.
constexpr auto& one = candle.red;
constexpr auto& lantern = id.japanese._object.lantern.standard;

// The side of a candle that is turned to the light.
constexpr Color wax_Lights[] = {
    P::_red._1_75,    P::_orange.a._2, P::_orange.b._2, P::_yellow._1,   P::_green.a._2, P::_green.b._2,
    P::_greenblue._1, P::_blue.a._1,   P::_blue.b._2,   P::_purple.b._1, P::_pink.a._1,  P::_brown.a._1,
    P::_brown.b._1,   P::white,        P::_grey._30,    P::_grey._50,    P::_grey._85,
};
// Both tables are indexed by the same wax number, so they must agree in length and also in order.
static_assert(std::size(wax_Lights) == std::size(colors::candle));

void Candle(Block__Drawing& b) {
    constexpr Word sizes[] = {"_SSS", "_SS", "_S", "_M", "_L", "_LL"};
    // The id is taken apart twice: first the wax from the kind, then the kind into size and flame.
    const auto [wax, kind] = digits<count_of<Candle__>>(place_in(candle, b.t.id));
    const auto [size, flame] = digits<count_of<Candle_>>(kind);
    // The kind ll has no flame and uses the last size word. It is passed on with step 0 in place
    // of a running step.
    const bool smallest = size == 0, burns = kind != place_in(one, one.ll);
    Flame_On_Body(b, Name("Tile_Candle_Standard") + sizes[size],
                  {.flame = flame, .step = burns ? b.Step(step.step_2.time_0_075) : 0, .bodies = smallest ? 1 : 2});
    // The smallest candle has a single body sprite, so there is no lit side to colour.
    if (smallest) return b._Sprite_Color(colors::candle[wax]);
    // White wax takes a fixed grey for its body in place of its entry in the candle table; the lit
    // side still comes from wax_Lights.
    b._Sprite_Color({in(candle.white, b.t.id) ? P::_grey._25 : colors::candle[wax], wax_Lights[wax]});
    // Large unlit candles stack: one with its like above it is the lower part.
    if (!burns) b._Strings_Add(b.Id_(0, 1) == b.t.id ? Word("_Bottom") : Word("_Top"));
}

// Paper and pattern: at rest, and as the flame flares.
constexpr Color papers[][2][2] = {
    {{P::_red._3, P::_red._1_75}, {P::_red._2_75, P::_red._1_5}},
    {{P::_grey._10, P::white}, {P::_grey._5, P::white}},
    {{P::_orange.a._2_75, P::_orange.a._1_75}, {P::_orange.a._2_5, P::_orange.a._1_5}},
    {{P::_orange.b._2_75, P::_orange.b._1_75}, {P::_orange.b._2_5, P::_orange.b._1_5}},
    {{P::_green.a._3_25, P::_green.a._2_25}, {P::_green.a._3, P::_green.a._2}},
    {{P::_blue.b._2, P::_blue.b._1_25}, {P::_blue.b._1_75, P::_blue.b._1}},
    {{P::_purple.b._2, P::_purple.b._1}, {P::_purple.b._1_75, P::_purple.b._0_75}},
    {{P::_pink.a._1_75, P::_pink.a._0_75}, {P::_pink.a._1_5, P::_pink.a._0_5}},
    {{P::_grey._10, P::_grey._5}, {P::_grey._5, P::white}},
    {{P::_grey._10, P::_grey._5}, {P::_grey._5, P::white}},
};
// Rows follow the order of the lantern ids, which this check of the count can't see.
static_assert(std::size(papers) == count_of<decltype(lantern)>);

void Lantern(Block__Drawing& b) {
    enum { off, lit, swinging };
    // Steps run from 1 to 20, hence now - 1 below. Steps 5 to 8 give phase 2 and steps 15 to 18
    // phase 6, twice as long as the other phases.
    constexpr int phases[] = {0, 1, 2, 2, 3, 4, 5, 6, 6, 7};  // two steps each: it lingers where it turns
    const int state = b.State(swinging), now = b.Step(step.step_20.time_0_1);
    // Has to come before the swing test, which needs to know what is joined above and below.
    b.Check__Vertical();
    b.Sprites__Set(3, "Tile_Japanese_Lantern_Standard");
    b._Strings_Add(b.t.id == lantern.red__White   ? Word("_Red_White")
                   : b.t.id == lantern.white__Red ? Word("_White_Red")
                                                  : Word("_Color"),
                   1);
    b.Directions_Vertical();
    // Only a lantern that hangs alone swings; in a joined column a single cell would swing away
    // from its neighbours.
    if (state == swinging && !b.t.top && !b.t.bottom) Pendulum(b, phases[(now - 1) / 2]);

    // Flares on even steps. The result is also the index into papers: 0 at rest, 1 while it
    // flares.
    const bool flares = state != off && now % 2 == 0;
    b._Sprite_Color(flares ? P::_grey._75 : P::_grey._80);
    // Starts at sprite 1, since sprite 0 has its own grey from the line above.
    b._Sprite_Color(papers[place_in(lantern, b.t.id)][flares], 1);
}

// Gathers one choice from each of the five burning sizes, for every wax. The kind ll is left out,
// so it neither flickers nor glows.
constexpr Kinds flames(const auto& sss, const auto& ss, const auto& s, const auto& m, const auto& l) {
    return {every(candle, one, sss), every(candle, one, ss), every(candle, one, s), every(candle, one, m),
            every(candle, one, l)};
}

// A blue flame on a candle of size m gets its movement and its darkness from the second row, size
// 20 and height -7 from the row for m, and its colour from the row for blue. The movement of a
// lantern begins at state 1, so one that is off stays still.
constexpr Rule table[] = {
    {candle, painter(Candle)},
    {flames(one.sss, one.ss, one.s, one.m, one.l),
     {.moves = {move(step.step_2.time_0_075)}, .light = {.when = Item::dark}}},
    {every(candle, one, one.sss), {.light = {.size = 16, .at = {8, -13}}}},
    {every(candle, one, one.ss), {.light = {.size = 16, .at = {8, -11}}}},
    {every(candle, one, one.s), {.light = {.size = 16, .at = {8, -9}}}},
    {every(candle, one, one.m), {.light = {.size = 20, .at = {8, -7}}}},
    {every(candle, one, one.l), {.light = {.size = 20, .at = {8, -2}}}},
    {flames(one.sss.yellow, one.ss.yellow, one.s.yellow, one.m.yellow, one.l.yellow),
     {.light = {.color = Glow::yellow}}},
    {flames(one.sss.red, one.ss.red, one.s.red, one.m.red, one.l.red), {.light = {.color = Glow::red}}},
    {flames(one.sss.green, one.ss.green, one.s.green, one.m.green, one.l.green), {.light = {.color = Glow::green}}},
    {flames(one.sss.blue, one.ss.blue, one.s.blue, one.m.blue, one.l.blue), {.light = {.color = Glow::blue}}},
    {flames(one.sss.purple, one.ss.purple, one.s.purple, one.m.purple, one.l.purple),
     {.light = {.color = Glow::purple}}},
    {flames(one.sss.white, one.ss.white, one.s.white, one.m.white, one.l.white), {.light = {.color = Glow::white}}},

    {lantern, painter(Lantern)},
    {lantern,
     {.moves = {move(step.step_20.time_0_1, 1)}, .light = {.when = Item::dark_Lit, .size = 24, .at = {8, -8}}}},
    {lantern.red, {.light = {.color = Glow::red}}},
    {lantern.ornage_A, {.light = {.color = Glow::orange_A}}},
    {{lantern.ornage_B, lantern.red__White, lantern.white__Red}, {.light = {.color = Glow::yellow}}},
    {lantern.green_A, {.light = {.color = Glow::green}}},
    {lantern.blue_B, {.light = {.color = Glow::blue}}},
    {lantern.purple_B, {.light = {.color = Glow::purple}}},
    {lantern.pink, {.light = {.color = Glow::pink}}},
    {lantern.white, {.light = {.color = Glow::white}}},
};

}  // namespace

Theme Japanese_Lights() { return {table}; }
