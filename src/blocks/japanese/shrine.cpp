/*
 * Draws the furnishings of a shrine and sets their movement and light. Cards and hurdles need only
 * a row in paints, while lights, ropes and streamers have painters that look at state or
 * neighbours. A rope and the paper below it find each other through the shared list of streamers,
 * so both sides of the joint agree.
 */
#include "blocks/flame.h"
#include "blocks/pendulum.h"
#include "blocks/rule.h"

// What stands and hangs about a shrine: name cards, stone lights, hurdles, ropes and paper streamers.
namespace {

using namespace rules;
constexpr auto& jinja = id.japanese.frame.jinja;
constexpr auto& twin = id.japanese.frame.hide.jinja;
constexpr auto& rope = jinja.hemp_Rope;

constexpr Color gold = P::_orange.b._3;
constexpr Color cards[][2] = {
    {P::_red._4, gold},         {P::_green.b._5_25, gold},        {P::_blue.b._4_25, gold},
    {P::_purple.b._3_75, gold}, {P::_brown.a._3, P::_brown.a._1}, {P::_brown.b._4, gold},
    {P::_grey._95, gold},
};
// Cards pick their colours by position, so a new card needs a new pair here.
static_assert(std::size(cards) == count_of<decltype(jinja.card._1)>);
constexpr Color hurdles[][2] = {{P::_brown.b._4, P::_brown.b._2_75}, {P::_red._3_75, P::_red._2_75}};

// The wide card is the same one, hung between two cells.
void Card__Size(Block__Drawing& b) {
    for (auto& piece : b.from(0)) piece.width = _Tile::pixel_Size;
}

void Stone_Light(Block__Drawing& b) {
    constexpr int yellow = 0, blue = 3;
    // Steps count from 1, so 0 stands for a light that isn't burning. It shares the second pair of
    // stone colours with the later step, and only step 1 gets the first pair.
    const int now = b.State(1, 1) ? b.Step(step.step_2.time_0_075) : 0;
    Flame_On_Body(b, "Tile_Jinja_Stone_Light",
                  {.flame = b.t.id == jinja.stone_Light.grey.blue ? blue : yellow, .step = now});
    if (now == 1) b._Sprite_Color({P::_grey._50, P::_grey._30});
    else b._Sprite_Color({P::_grey._52_5, P::_grey._35});
}

// A rope with paper, and the streamer that goes on below it.
struct Streamer {
    // Both are ids: Hemp_Rope searches by the rope, Paper by the paper.
    int rope, paper;
    Word word;
};
constexpr Streamer streamers[] = {{rope.paper.left, jinja.paper.left, "_Single"},
                                  {twin.hemp_Rope.paper.right, twin.paper.right, "_Single"},
                                  {rope.paper._double, jinja.paper._double, "_Double"}};

void Hemp_Rope(Block__Drawing& b) {
    // The rope itself lies in layer 0 and its ornament in layer 1, but with a droop they change
    // places. The standard rope has one layer and no ornament, so other is never used for it.
    const int own = b.t.id, line = in(rope.rope_Droop, own) ? 1 : 0, other = 1 - line;
    // Twins count as neighbours too, so a row of ropes isn't broken where the paper is turned the
    // other way.
    b.Check__Horizontal([](int I) { return in(rope, I) || in(twin.hemp_Rope, I); });
    b.Sprite__Setup(own == rope.standard ? 1 : 2, "Tile_Jinja_Hemp_Rope");
    b._String_Add("_Standard", line);
    b._String_Add(Direction_Horizontal(b.t.left, b.t.right), line);
    if (in(twin.hemp_Rope, own)) b.Mirror(line);  // back again: only the paper is turned

    if (own == rope.hemp_Scatter) b._String_Add("_Hemp_Scatter", other);
    if (own == rope.rope_Droop.brown_B) b._String_Add("_Rope_Droop_Brown_B", other);
    if (own == rope.rope_Droop.red) b._String_Add("_Rope_Droop_Red", other);
    for (const Streamer& streamer : streamers) {
        if (own != streamer.rope) continue;
        b._String_Add("_Paper", other);
        b._String_Add(streamer.word, other);
        b.Joints(b.Id_(0, -1) == streamer.paper, other);
    }
}

void Paper(Block__Drawing& b) {
    // The result is used without a test for the end of the list, so each paper id that the table
    // sends here needs an entry in streamers.
    const Streamer& streamer = *std::ranges::find(streamers, b.t.id, &Streamer::paper);
    b.Check__Vertical();
    // Added after Check__Vertical, which looks for more paper: the uppermost streamer must also
    // join the rope it hangs from.
    b.t.top |= b.Id_(0, 1) == streamer.rope;
    b.Sprite__Setup(1, Name("Tile_Jinja_Paper") + streamer.word);
    b.Directions_Vertical();
}

void Hemp_Scatter(Block__Drawing& b) {
    b.Set__Standard();
    // Steps start at 1, but the pendulum is given a count from 0.
    if (b.State(1)) Pendulum(b, b.Step(step.hemp_Scatter) - 1);
}

constexpr Paint paints[] = {
    {.of = jinja.card, .name = "Tile_Jinja_Card", .layers = 2, .tints = {cards}, .then = Card__Size},
    {.of = jinja.hurdle, .name = "Tile_Jinja_Hurdle", .layers = 2, .tints = {hurdles}},
};

// An id may match several rows, each giving other fields: a blue stone light has its painter from
// the first, movement and light size from the second and its colour from the fourth.
constexpr Rule table[] = {
    {jinja.stone_Light, painter(Stone_Light)},
    {jinja.stone_Light,
     {.moves = {move(step.step_2.time_0_075, 1, 1)}, .light = {.when = Item::dark_On, .size = 32, .at = {8, -9}}}},
    {jinja.stone_Light.grey.orange, {.light = {.color = Glow::yellow}}},
    {jinja.stone_Light.grey.blue, {.light = {.color = Glow::blue}}},
    {{rope, twin.hemp_Rope}, painter(Hemp_Rope)},
    {{jinja.paper, twin.paper}, painter(Paper)},
    {jinja.hemp_Scatter, {.draw = Hemp_Scatter, .moves = {move(step.hemp_Scatter, 1, 1)}}},
};

}  // namespace

Theme Japanese_Shrine() { return {table, paints}; }
