/*
 * Gives the lamps their light, the pinwheel and the sand castles their movement, and column,
 * benches, bins and playground their ground, as rules alone. The first lamp row holds when, size
 * and place of the light; the lamp rows after it add only a colour.
 */
#include "blocks/rule.h"

// Parks, streets, the beach.
namespace {

using namespace rules;
constexpr auto& park = id.park;
constexpr auto& castle = id.beach.sand_Castle;

constexpr Rule table[] = {
    {park.lamp, {.light = {.when = Item::dark_On, .size = 24, .back = true, .at = {8, -3}}}},
    {park.lamp.black.white, {.light = {.color = Glow::white}}},
    {park.lamp.black.yellow, {.light = {.color = Glow::yellow}}},
    {park.lamp.black.green, {.light = {.color = Glow::green}}},
    {park.lamp.black.blue, {.light = {.color = Glow::blue}}},
    {park.pinwheel, {.moves = {move(step.step_12.time_0_025, 1, 1)}}},
    {park.column, {.ground = Ground::stone}},
    {{park.bench.standard, park.bin, park.playground}, {.ground = Ground::pave}},

    {{castle, id.beach.hide.sand_Castle}, {.moves = {move(step.step_2.time_0_1)}}},
};

}

Theme Places() { return {table}; }
