// The goals about what is held.
#include "blocks/christmas/tree.h"
#include "blocks/food/drink.h"
#include "blocks/home/entrance.h"
#include "blocks/home/potting.h"
#include "blocks/nature/object.h"
#include "blocks/stage.h"
#include "character/dressing/handheld_term.h"
#include "core/manager.h"
#include "progress/goals/rule.h"
#include "render/sky/background_manager.h"

namespace Goals {
namespace {

using enum Act;
using Nature = Block__Nature__Object;
// The first flower row reaches outside this section, to startup.flower.smell, and repeats the
// tests of goal.flower.smell.
constexpr auto& goal = _Explore._id.handheld;
constexpr auto& tile = _Tile::id;
// Rows pick different depths of this branch: smelling and giving want flower.single, planting
// takes the whole branch, and watering marks step_1 and step_2.
constexpr auto& flower = Nature::id.flower;
constexpr auto& rose = Nature::id.rose;
constexpr auto& home = tile.home;
// The tiles close and open are listed apart, because the goal umberlla.open marks only a closed
// one, while the rain goals mark both.
constexpr auto& umbrella = home.entrance.umberlla;
constexpr auto& can = home.garden.watering_Can;
constexpr auto& village = tile.village;
constexpr auto& gift = tile.christmas.gift_Box.right.handheld;

// The table stores this function, not its answer, so the weather is looked up when the rule is
// asked. The tile tests below are stored in the same way and get the tile id then.
bool raining() { return mag->bg->weather.Term__Rain(); }

// Three sources of paper count alike. Both tissue goals mark them; the goal tissue.bin adds the
// places where a tissue can go.
bool paper(int I) {
    return in(home._object.roll_Paper, I) || in(home._object.tissue_Box, I) || in(home.toilet.roll_Paper, I);
}
// Potting::is stands first, so that Potting::of is asked only about a pot. A negative plant means
// none. The goal insert.pot marks such pots.
bool empty_Pot(int I) { return Potting::is(I) && Potting::of(I).plant < 0; }
// The counterpart of empty_Pot: plant 0 is already a plant. Inserting a flower is matched against
// this, so a pot that fitted empty_Pot before has to fit here afterwards. Both watering goals for
// plants use it too.
bool planted_Pot(int I) { return Potting::is(I) && Potting::of(I).plant >= 0; }
// Asks whether this drink tile can take a plant at all; whether one is in it is left to
// planted_Vase.
bool vase(int I) { return in(tile.drink, I) && Drink::of(I).takes_Plant(); }
// Serves as the outcome of insert.cup and, beside planted_Pot, as a target of watering. The range
// check keeps Drink::of to drink tiles.
bool planted_Vase(int I) { return in(tile.drink, I) && Drink::of(I).plant >= 0; }
// Heat belongs to the tile, so it is tested here for the cups to be marked. The held side of that
// goal asks only for Cup__Common.
bool hot_Cup(int I) { return in(tile.drink, I) && Drink::of(I).hot; }
// A rack without an umbrella has a negative color. These are marked as the place to put a closed
// one.
bool empty_Rack(int I) { return Umbrella::is(I) && Umbrella::of(I).color < 0; }
// Needs both a rack and an umbrella. Color 2 with rack 0 passes; color 2 with rack -1 is no rack
// and passes neither test; color -1 with rack 0 is an empty rack.
bool filled_Rack(int I) { return Umbrella::is(I) && Umbrella::of(I).rack >= 0 && !empty_Rack(I); }
// Any stand value but loose will do. The goal marks the whole trumpet branch, but is matched only
// by a trumpet that ended up in a stand.
bool filled_Stand(int I) { return Trumpet::is(I) && Trumpet::of(I).stand != Trumpet::loose; }
// Only a decorated tree is marked for the gift box. The insert itself is matched by another test,
// Fir::with_Gifts, on the tree.
bool decorated_Tree(int I) { return Fir::is(I) && Fir::of(I).decorated(); }
// Everything in the two branches except their wood. For campfire that is a single id, for torch a
// branch, hence != in one case and in() in the other. The water list of watering_Can.fire names
// both branches whole, so wood is accepted there although it is not marked as burning.
bool burning(int I) {
    return (in(village.campfire, I) && I != village.campfire.wood) ||
           (in(village.torch, I) && !in(village.torch.wood, I));
}

// The menus mark what is to be held, and the tiles that it comes from or is used on.
constexpr Rule with(int Goal, Test held, const Ids& tiles = {}) { return {.goal = Goal, .tiles = tiles, .held = held}; }

// clang-format off
constexpr Rule rules[] = {
    with(goal.empty.hand_In_Hand, Held_Item::Hand_In_Hand),
    with(goal.empty.clapping, Held_Item::Clapping),
    with(goal.empty.fart.action, Held_Item::Fart),
    with(goal.empty.fart.others, Held_Item::Fart),

    with(_Explore._id.startup.flower.smell, Held_Item::Flower__Single, flower.single).by(smell, Held_Item::Flowers),
    with(goal.flower.smell, Held_Item::Flower__Single, flower.single).by(smell, Held_Item::Flowers),
    with(goal.flower.rose__Smell, Held_Item::Rose, rose).by(smell, Held_Item::Rose),
    with(goal.flower.give, Held_Item::Flower__Give, {flower.single, rose}).by(give, Held_Item::Flowers),
    with(goal.flower.squat__Give, Held_Item::Flower__Give, {flower.single, rose}).by(kneel_Give, Held_Item::Flowers),
    with(goal.flower.insert.pot, Held_Item::Flowers, {flower, rose, empty_Pot}).by(insert, planted_Pot),
    with(goal.flower.insert.cup, Held_Item::Flowers, {flower, rose, vase}).by(insert, planted_Vase),
    with(goal.flower.insert.feces, Held_Item::Flowers, {flower, rose, Nature::Term__Feces})
        .by(insert, Nature::Term__Feces__Combine),

    with(goal.eat.hot_Cross_Bun, Held_Item::Hot_Cross_Bun, tile.easter.hot_Cross_Bun),
    with(goal.eat.gingerbread_Man, Held_Item::Gingerbread_Man, tile.christmas.gingerbread_Man),
    with(goal.drink.action, Held_Item::Drink, tile.drink).by(drink, Held_Item::Drink),
    with(goal.drink.hot, Held_Item::Cup__Common, hot_Cup).by(drink, Held_Item::Cup__Common),
    with(goal.drink.juice, Held_Item::Cup_Glass__Juice, tile.drink.cup.glass_Juice)
        .by(drink, Held_Item::Cup_Glass__Juice),

    with(goal.tissue.sneeze, Held_Item::Tissue, paper),
    with(goal.tissue.bin, Held_Item::Tissue,
         {paper, home.kitchen.bin, home.toilet.closestool, home.toilet.potty, tile.park.bin, tile.street.bin}),
    with(goal.umberlla.open, Held_Item::Umberlla__Close, umbrella.close),
    {.goal = goal.umberlla.rain, .tiles = {umbrella.close, umbrella.open}, .also = goal.umberlla.open,
     .held = Held_Item::Umberlla, .when = raining},
    with(goal.umberlla.rain__Together, Held_Item::Umberlla__Open, {umbrella.close, umbrella.open}),
    with(goal.umberlla.float_, Held_Item::Umberlla__Open, umbrella.open),
    with(goal.umberlla.pick__Down__Stand, Held_Item::Umberlla__Close, {umbrella.close, empty_Rack})
        .by(insert, filled_Rack),
    with(goal.broom.sweep, Held_Item::Broom, home.kitchen.broom),
    with(goal.broom.fly, Held_Item::Broom, home.kitchen.broom),
    with(goal.watering_Can.plants, Held_Item::Watering_Can, {can, flower.step_1, flower.step_2})
        .by(water, {flower, planted_Pot, planted_Vase}),
    with(goal.watering_Can.potting, Held_Item::Watering_Can, can).by(water, {planted_Pot, planted_Vase}),
    with(goal.watering_Can.fire, Held_Item::Watering_Can, {can, tile.nature.element.fire, burning})
        .by(water, {tile.empty, tile.nature.element.fire, village.campfire, village.torch, village.hide.torch}),
    with(goal.plunger.closestool, Held_Item::Plunger, {home.toilet.closestool, home.toilet.plunger}),
    with(goal.bottle_Bubble.blow, Held_Item::Bottle_Bubble, tile.shop.toy.bottle_Bubble),
    with(goal.bottle_Bubble.hit, Held_Item::Bottle_Bubble, tile.shop.toy.bottle_Bubble),
    with(goal.whistle.blow, Held_Item::Whistle, tile.shop.toy.whistle),
    with(goal.trumpet.blow, Held_Item::Trumpet, tile.stage.trumpet.right),
    with(goal.trumpet.pick__Down__Stand, Held_Item::Trumpet, tile.stage.trumpet).by(insert, filled_Stand),

    with(goal.gift_Box.give, Held_Item::Gift_Box, gift).by(give, Held_Item::Gift_Box),
    with(goal.gift_Box.pick__Down__Christmas_Tree, Held_Item::Gift_Box, {gift, decorated_Tree})
        .by(insert, Fir::with_Gifts),
    with(goal.kendama.play, Held_Item::Kendama, tile.japanese._object.kendama),
};
// clang-format on

}  // namespace

// Gives the rule code a view of the table without a copy. The rows hold tests that ask about the
// world, but none is called while the table is built.
const std::span<const Rule> held_Rules = rules;

}  // namespace Goals
