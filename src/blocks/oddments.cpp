#include "blocks/rule.h"

// What belongs to no theme: sand clocks, crosses, barbers' poles, portals, and blocks that only the builder sees.
namespace {

using namespace rules;
constexpr auto& other = id.other;
constexpr auto& portal = id.special.portal_Door;
constexpr int flows = step.step_3.time_0_1, rolls = step.step_16.time_0_025;

constexpr Color crosses[][2] = {{P::_grey._20, P::white}, {P::_brown.b._2_5, P::_brown.b._1_5}};
constexpr Color portals[][3] = {{P::_blue.a._3, P::_blue.a._1_5, P::_blue.a._1},
                                {P::_green.a._3_5, P::_green.a._2_5, P::_green.a._1_5}};

void Sand_Clock(Block__Drawing& b) {
    constexpr Word sands[] = {"_Orange_B", "_Green_A", "_Blue_A", "_Pink"};
    b.Sprites__Set(1, Name("Tile_Sand_Clock") + sands[place_in(other.sand_Clock, b.t.id)], b.Step(flows));
}

// A barber's pole stands still, rolls up, or rolls down. The catalogue mirrors the left one.
void Barber_Roller(Block__Drawing& b) {
    const int now = b.Step(rolls), frames[] = {1, now, Block__Animation::Steps(rolls) + 1 - now};
    b.Check__Vertical();
    b.Sprites__Set(2, "Tile_Barber_Roller");
    b._Sprite_Refresh(frames[b.State(2)]);
    b.Directions_Vertical(1);
}

void Transparent(Block__Drawing& b) {
    b.Set__Standard();
    b._Sprite_Alpha(0.5f);
    b._Sprites_Depth(_Sprite.depth.tiles__Transparent);
}

// clang-format off
constexpr Paint paints[] = {
    {.of = other.cross, .name = "Tile_Cross", .layers = 2, .tints = {crosses}},
    {.of = portal, .name = "Tile_Portal_Door", .layers = {"_Back", "_Middle", "_Front", "_Door"}, .tints = {portals},
     .frames = {.animation = flows, .first = 1, .last = 2}},
};
// clang-format on

constexpr Rule table[] = {
    {other.sand_Clock, painter(Sand_Clock)},
    {{other.sand_Clock, portal}, {.moves = {move(flows)}}},
    {{other.barber_Roller, other.hide.barber_Roller},
     {.draw = Barber_Roller, .icon = Barber_Roller, .moves = {move(rolls, 1)}}},
    {id.transparent, {.draw = Transparent}},
};

}  // namespace

Theme Oddments() { return {table, paints}; }
