#include "blocks/rule.h"

// Parks, streets, schools, shops, workshops, the beach.
namespace {

using namespace rules;
constexpr auto& park = id.park;
constexpr auto& workshop = id.workshop;
constexpr auto& lamp = workshop.oil_Lamp;
constexpr auto& flame = lamp.white.ss;
constexpr auto& factory = id.factory;
constexpr auto& bulb = factory.bulb;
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

    {id.school.inertia_Ball, {.moves = {move(step.inertia_Ball, 1, 1)}}},
    {id.school.fan_Ceiling, {.moves = {move(step.step_4.time_0_05, 1, 1)}, .sound = sound(noise.fan, 1, 1)}},
    {{id.school.table, every(id.school.chair, id.school.chair.brown_B, id.school.chair.brown_B.front)},
     {.ground = Ground::pave}},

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
    {{workshop.ladder.standard.front.a.grey, workshop.ladder.standard.front.b.grey,
      workshop.ladder.standard.front.c.grey, workshop.ladder.standard.front.broken.grey,
      workshop.ladder.standard.side.right.grey, workshop.hide.ladder.standard.side.left.grey, workshop.case_.grey,
      workshop.gasoline_Drum},
     {.ground = Ground::iron}},

    {{factory.gear.small, factory.wheel.tank},
     {.moves = {move(step.step_4.time_0_05, 1, 2)}, .sound = sound(noise.gear, 1, 2)}},
    {factory.wheel, {.moves = {move(step.step_2.time_0_05, 1, 1)}, .sound = sound(noise.gear, 1, 1)}},
    {factory.conveyor.a, {.moves = {move(step.step_4.time_0_05, 1, 1)}, .sound = sound(noise.gear, 1, 1)}},
    {factory.conveyor.b, {.moves = {move(step.step_4.time_0_025, 1, 1)}, .sound = sound(noise.gear, 1, 1)}},
    {{bulb, factory.hide.bulb}, {.light = {.when = Item::on, .size = 24}}},
    {{bulb.white, factory.hide.bulb.white}, {.light = {.color = Glow::white}}},
    {{bulb.yellow, factory.hide.bulb.yellow}, {.light = {.color = Glow::yellow}}},
    {{bulb.white.bottom, bulb.yellow.bottom}, {.light = {.at = {8, -9.5f}}}},
    {{bulb.white.top, bulb.yellow.top}, {.light = {.at = {8, -7.5f}}}},
    {{bulb.white.right, bulb.yellow.right}, {.light = {.at = {9.5f, -8}}}},
    {factory.hide.bulb, {.light = {.at = {7.5f, -8}}}},
    {factory.vent, {.ground = Ground::iron}},

    {{castle, id.beach.hide.sand_Castle}, {.moves = {move(step.step_2.time_0_1)}}},
};

}

Theme Places() { return {table}; }
