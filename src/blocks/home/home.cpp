/*
 * Gives the house and its furnishings their ground, movement, sound and light; it chooses no
 * pictures. Everything sits in one table, which Home hands out as a theme. A block can match
 * several rules that each set some of its values: a fireplace gets movement, sound and a yellow
 * light from one rule, and the size and place of that light from another.
 */
#include "blocks/rule.h"

// The house and what stands in it.
namespace {

using namespace rules;
constexpr auto& home = id.home;
constexpr auto& large = home.furniture.large;
constexpr auto& fireplace = large.fireplace;
constexpr auto& things = home._object;
constexpr auto& candle = things.candle_Stand;
constexpr auto& dine = home.furniture.small.dine;
constexpr auto& menu = home.garden.potting._orange_A;
constexpr auto& orange = home.garden.hide.potting.orange_A;
constexpr auto& red = home.garden.hide.potting.red;
// Red is the sample for the pots from red to black, and every picks the same plant in each of
// them. Orange_A keeps its flowers under flower.single and is therefore listed apart.
constexpr auto pots = from(red, home.garden.hide.potting.black);
// Shared by the green and the blue plants, whose rules differ only in the glow.
constexpr Item::Light plant{.when = Item::dark, .size = 24, .at = {8, -4.5f}};

// Narrow rules stand before wider ones that set the same value: the grey platform's pave before
// the plank of all platforms, the altar's light at -23 before the wall's at -22. Keep to that
// order when adding a kind. The common candle rule has no size or place, so each kind of stand
// needs a line for them: size 16 for _1, 20 for _3 and 24 for _5, and among the _1 stands a place
// from -9 for short_ to -5 for long_.
constexpr Rule table[] = {
    {home.frame, {.ground = Ground::linoleum}},
    {{home.door.gate, home.door.small.gate}, {.ground = Ground::iron}},

    {{dine.one_Tone.table, dine.two_Tone.table, home.furniture.small.table.circle.wood,
      every(dine.one_Tone.chair.backrest, dine.one_Tone.chair.backrest.standard.foot_4.white,
            dine.one_Tone.chair.backrest.standard.foot_4.white.front),
      every(dine.two_Tone.chair.backrest, dine.two_Tone.chair.backrest.standard_Foot_3.white.black,
            dine.two_Tone.chair.backrest.standard_Foot_3.white.black.front),
      large.cabinet, large.armoire, home.kitchen.cupboard_Bottom, home.kitchen.cupboard_Top, home.toilet.cupboard},
     {.ground = Ground::pave}},
    {home.other.platform.grey, {.ground = Ground::pave}},
    {home.other.platform, {.ground = Ground::plank}},

    {{fireplace.wall, fireplace.stove},
     {.moves = {move(step.step_2.time_0_075)},
      .sound = sound(noise.fire_Burn),
      .light = {.when = Item::dark, .color = Glow::yellow}}},
    {fireplace.wall.altar, {.light = {.at = {16, -23}}}},
    {fireplace.wall, {.light = {.size = 24, .at = {16, -22}}}},
    {fireplace.stove, {.light = {.size = 12, .at = {16, -22}}}},

    {things.clock.old, {.moves = {move(step.step_6.time_0_2, 1, 1)}, .sound = sound(noise.clock_Pendulum, 1, 1)}},
    {{things.television, things.hide.television},
     {.moves = {move(step.television.news, 1, 5)}, .sound = sound(noise.tv_Test_Card, 6)}},
    {things.fan,
     {.moves = {move(step.step_3.time_0_05, 2, 2), move(step.step_12.time_0_6, 1, 2)},
      .sound = sound(noise.fan, 1, 1)}},
    {things.air_Condition.outside,
     {.moves = {move(step.step_4.time_0_05, 1, 1)}, .sound = sound(noise.exhaust_Fan, 1, 1)}},
    {candle, {.moves = {move(step.step_2.time_0_075)}, .light = {.when = Item::dark, .color = Glow::yellow}}},
    {every(candle, candle.black, candle.black._1.short_), {.light = {.size = 16, .at = {8, -9}}}},
    {every(candle, candle.black, candle.black._1.middle), {.light = {.size = 16, .at = {8, -7}}}},
    {every(candle, candle.black, candle.black._1.long_), {.light = {.size = 16, .at = {8, -5}}}},
    {every(candle, candle.black, candle.black._3), {.light = {.size = 20, .at = {8, -7}}}},
    {every(candle, candle.black, candle.black._5), {.light = {.size = 24, .at = {8, -7}}}},

    {home.kitchen.cooker, {.moves = {move(step.step_4.time_0_05, 1, 2)}, .sound = sound(noise.cooker, 1, 1)}},
    {home.kitchen.microwave_Oven, {.sound = sound(noise.microwave, 1, 1)}},
    {{home.toilet.bathtub, home.toilet.hide.bathtub},
     {.moves = {move(step.step_2.time_0_075, 1, 1)}, .sound = sound(noise.bathtub_Water, 1, 1)}},
    {{home.toilet.shower, home.toilet.hide.shower},
     {.moves = {move(step.step_4.time_0_025, 1, 1)}, .sound = sound(noise.shower, 1, 1)}},
    {home.toilet.washer, {.moves = {move(step.step_4.time_0_075, 1, 1)}, .sound = sound(noise.washer, 1, 1)}},
    {home.toilet.fan_Exhaust, {.moves = {move(step.step_4.time_0_05, 1, 1)}, .sound = sound(noise.exhaust_Fan, 1, 1)}},

    {{menu, orange.flower.single, orange.clover, every(pots, red, red.single), every(pots, red, red.clover)}, sways},
    {{orange.flower.single.green, every(pots, red, red.single.green)}, {.light = glow(plant, Glow::green)}},
    {{orange.flower.single.blue, every(pots, red, red.single.blue)}, {.light = glow(plant, Glow::blue)}},
};

}

Theme Home() { return {table}; }
