/*
 * Lists rules for park and beach tiles: what can be done with them, their bodies, and the price
 * and colour group of the playground.
 */
#include "content/tables/tiles/rule.h"

// The playground rule comes before those of its pieces, since their paths lie within it. It says
// platform, so railing|link, which names either step, must say none outright, while a slide of _2
// adds a size and leaves the body to the slide rule above it.
const std::vector<Rule> place_rules{
    {.of = "park", .atlas = "Front_Park"},
    {.of = "park.bench", .use = "Sit All"},
    {.of = "park.bin", .body = platform},
    {.of = "park.lamp", .states = 1, .light = 2},
    {.of = "park.playground", .body = platform, .price = 10, .group = by_color},
    {.of = "park.playground.*.block", .body = solid, .icon = true},
    {.of = "park.playground.*.ladder", .use = "Climb Front Vertical"},
    {.of = "park.playground.*.railing|link", .body = none},
    {.of = "park.playground.*.stair", .body = stair},
    {.of = "park.playground.*.slope", .body = slope},
    {.of = "park.playground.*.slide", .body = slide},
    {.of = "park.playground.*.slide._2", .size = {2, 2}},
    {.of = "park.swing", .atlas = "Middle_Place", .use = "Swing"},
    {.of = "park.column", .atlas = "Middle_Place", .body = platform},
    {.of = "park.pinwheel", .states = 1, .hit = "Slash"},

    {.of = "beach", .atlas = "Front_Beach"},
    {.of = "beach.sand_Castle", .breaks = "Up Down Slash Shoot", .debris = "Orange_B 1", .group = 4},
    {.of = "beach.ball", .atlas = "Objects_Common", .debris = "Red 2 White Blue_A 2"},
    {.of = "beach.life_Buoy", .debris = "Red 3 White"},
    {.of = "beach.chair", .use = "Recline @"},
    {.of = "beach.umbrella.cover", .body = platform, .debris = "White Red 3", .group = 4},
    {.of = "beach.umbrella.pole", .atlas = "Middle_Beach"},
};
