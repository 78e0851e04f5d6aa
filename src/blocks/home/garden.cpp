/*
 * Draws potted plants by code and mailboxes and watering cans from paints, and gives some potted
 * plants sway and light. Potting__Set draws a pot alone or with its plant, while Watering_Can only
 * adds the colours to what its paint has set up. Shown and hidden kinds go through the same
 * painter and paints.
 */
#include "blocks/combine.h"
#include "blocks/home/potting.h"
#include "blocks/rule.h"
#include "character/dressing/colors/watering_can.h"

// Mailboxes, pots and watering cans. The catalogue mirrors what faces left.
namespace {

using namespace rules;
constexpr auto& garden = id.home.garden;

// clang-format off
constexpr Color posts[] = {P::_brown.b._2, P::white, P::_grey._85};
constexpr Color boxes[] = {
    P::red, P::_orange.a._3, P::_green.b._3_5, P::_blue.b._3, P::_purple.b._2_5, P::_pink.a._2, P::_brown.b._3,
    P::white, P::_grey._85,
};
// clang-format on

void Potting__Set(Block__Drawing& b) {
    constexpr Word colors[] = {"_Orange_A", "_Red",    "_Orange_B", "_Green_A", "_Blue_A",
                               "_Purple_B", "_Pink_A", "_White",    "_Black"};
    const auto [pot, plant] = Potting::of(b.t.id);
    b.Sprite__Setup(plant < 0 ? 1 : 2, Name("Tile_Potting_Pot") + colors[pot]);
    // A negative plant means an empty pot, which has a single layer.
    if (plant < 0) return;
    // The plant takes layer 0, which leaves layer 1 to the pot; only the plant is then moved by 3.
    Block__Combine::Plant(b, plant, 0);
    b.Move({0, 3}, 0);
}

void Watering_Can(Block__Drawing& b) {
    const auto [dark, light] = colors::watering_can[b.t.place];
    b._Sprite_Color({dark, light});
}

// clang-format off
constexpr Paint paints[] = {
    {.of = {garden.mailbox, garden.hide.mailbox}, .name = "Tile_Mailbox", .layers = {"_Bottom", "_Top", "_Graphic"},
     .tints = {{posts, 0, count_of<Mailbox_>}, {boxes, 1}}},
    {.of = {garden.watering_Can, garden.hide.watering_Can}, .name = "Tile_Watering_Can", .layers = 3,
     .then = Watering_Can},
};
// clang-format on

constexpr auto& orange = Potting::hidden.orange_A;
constexpr auto& red = Potting::hidden.red;
// Red is the sample for the pots from red to black. Orange_A keeps its flowers under
// flower.single, so it is listed by itself.
constexpr auto pots = from(red, Potting::hidden.black);
constexpr Item::Light plant{.when = Item::dark, .size = 24, .at = {8, -7.5f}};

constexpr Rule table[] = {
    {{Potting::shown, Potting::hidden}, painter(Potting__Set)},
    {{Potting::shown._orange_A, orange.flower.single, orange.clover, every(pots, red, red.single),
      every(pots, red, red.clover)},
     sways},
    {{orange.flower.single.green, every(pots, red, red.single.green)}, {.light = glow(plant, Glow::green)}},
    {{orange.flower.single.blue, every(pots, red, red.single.blue)}, {.light = glow(plant, Glow::blue)}},
};

}  // namespace

Theme Home_Garden() { return {table, paints}; }
