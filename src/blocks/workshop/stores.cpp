#include "blocks/flame.h"
#include "blocks/rule.h"
#include "character/dressing/colors/oil_lamp.h"

// Cases, barrels, drums and pots, and the oil lamps between them.
namespace {

using namespace rules;
constexpr auto& workshop = id.workshop;
constexpr auto& box = workshop.case_;
constexpr auto& lamp = workshop.oil_Lamp;
constexpr auto& flame = lamp.white.ss;

constexpr Color cases[][2] = {
    {P::_brown.b._2_75, P::_brown.b._1_75},  // brown_B
    {P::_grey._70, P::_grey._50},            // grey
};
constexpr Color hogsheads[][4] = {
    {P::_brown.b._2_75, P::_brown.b._1_75, P::_brown.b._1_75, P::_brown.b._1},     // brown_B.brown_B_Light
    {P::_brown.b._2_75, P::_brown.b._1_75, P::_brown.b._4_25, P::_brown.b._3_25},  // brown_B.brown_B_Dark
    {P::_brown.b._2_75, P::_brown.b._1_75, P::_grey._85, P::_grey._75},            // brown_B.black
    {P::_brown.b._2_75, P::_brown.b._1_75, P::_grey._50, P::_grey._30},            // brown_B.grey
    {P::_brown.a._3, P::_brown.a._2, P::_brown.a._2, P::_brown.a._1},              // brown_A.brown_A
    {P::_brown.a._3, P::_brown.a._2, P::_grey._85, P::_grey._75},                  // brown_A.black
    {P::_brown.a._3, P::_brown.a._2, P::_grey._50, P::_grey._30},                  // brown_A.grey
    {P::_red._2_75, P::_red._2, P::_red._4_25, P::_red._3},                        // red
};
constexpr Color drums[][2] = {
    {P::_red._2_75, P::_red._2},             // red
    {P::_orange.a._3, P::_orange.a._2},      // orange_A
    {P::_orange.b._3, P::_orange.b._2},      // orange_B
    {P::_green.b._4, P::_green.b._3},        // green_B
    {P::_blue.b._3, P::_blue.b._2},          // blue_B
    {P::_purple.b._2_5, P::_purple.b._1_5},  // purple_B
    {P::_pink.b._2_25, P::_pink.b._1_25},    // pink_B
    {P::_brown.b._4, P::_brown.b._3},        // brown_B
    {P::_grey._85, P::_grey._75},            // black
    {P::_grey._30, P::white},                // white
};
constexpr Color pots[][2] = {{P::_brown.b._2_75, P::_brown.b._1_5}, {P::_grey._50, P::_grey._15}};
constexpr Color cloths[][2] = {{P::_brown.a._3, P::_brown.a._1}, {P::_brown.b._3, P::_brown.b._1}};
static_assert(std::size(hogsheads) == count_of<decltype(workshop.hogshead)>);
static_assert(std::size(drums) == count_of<decltype(workshop.gasoline_Drum)>);

void Oil_Lamp(Block__Drawing& b) {
    constexpr Word sizes[] = {"_SS", "_S", "_M", "_L", "_LL"};
    const auto [body, size, fire] = digits<5, 6>(place_in(lamp, b.t.id));
    const int now = b.Step(step.step_2.time_0_075);
    Flame_On_Body(b, Name("Tile_Oil_Lamp") + sizes[size], {.flame = fire, .step = now});
    const float flicker = now == 1 ? 1 : 0.95f;
    for (int i = 0; i < 2; ++i) {
        const Color own = colors::oil_lamp[body][i + 1];
        b._Sprite_Color(Color{own.r * flicker, own.g * flicker, own.b * flicker, 1}, i);
    }
}

constexpr Paint paints[] = {
    {.of = every(box, box.brown_B, box.brown_B.vertical),
     .name = "Tile_Case",
     .layers = {"_Back_Vertical", "_Front"},
     .tints = {{cases, 0, 2}}},
    {.of = box, .name = "Tile_Case", .layers = {"_Back_Horizontal", "_Front"}, .tints = {{cases, 0, 2}}},
    {.of = workshop.hogshead,
     .name = "Tile_Hogshead",
     .layers = {"_Standard_Back", "_Standard_Front", "_Line_Back", "_Line_Front"},
     .tints = {{hogsheads}}},
    {.of = workshop.gasoline_Drum, .name = "Tile_Gasoline_Drum", .layers = 2, .tints = {{drums}}},
    {.of = workshop.pot.standard, .name = "Tile_Pot_Standard", .layers = 2, .tints = {{pots}}},
    {.of = workshop.pot.cloth,
     .name = "Tile_Pot",
     .layers = {"_Standard_Back", "_Standard_Front", "_Cloth_Back", "_Cloth_Front"},
     .tints = {{pots}, {cloths, 2}}},
};

constexpr Rule table[] = {
    {{box.grey, workshop.gasoline_Drum}, {.ground = Ground::iron}},
    {lamp, painter(Oil_Lamp)},
    {lamp, {.moves = {move(step.step_2.time_0_075)}, .light = {.when = Item::dark}}},
    {every(lamp, lamp.white, lamp.white.ss), {.light = {.size = 16, .at = {8, -14}}}},
    {every(lamp, lamp.white, lamp.white.s), {.light = {.size = 20, .at = {8, -12.5f}}}},
    {every(lamp, lamp.white, lamp.white.m), {.light = {.size = 24, .at = {8, -11.5f}}}},
    {every(lamp, lamp.white, lamp.white.l), {.light = {.size = 32, .at = {8, -11}}}},
    {every(lamp, lamp.white, lamp.white.ll), {.light = {.size = 48, .at = {8, -9}}}},
    {every(lamp, flame, flame.yellow), {.light = {.color = Glow::yellow}}},
    {every(lamp, flame, flame.red), {.light = {.color = Glow::red}}},
    {every(lamp, flame, flame.green), {.light = {.color = Glow::green}}},
    {every(lamp, flame, flame.blue), {.light = {.color = Glow::blue}}},
    {every(lamp, flame, flame.purple), {.light = {.color = Glow::purple}}},
    {every(lamp, flame, flame.white), {.light = {.color = Glow::white}}},
};

}  // namespace

Theme Workshop_Stores() { return {table, paints}; }
