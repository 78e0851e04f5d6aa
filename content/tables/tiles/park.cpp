/*
 * Describes park tiles, above all the playground: a general rule makes its pieces platforms at a
 * price of 1, grouped by colour, and later rules give single pieces another body, size or flip.
 */
#include "content/tables/tiles/rule.h"

// Order matters where paths overlap. An inside slide is first a slide and then a loop. A piece at
// top.left also fits *.left with {1, 0}, so its own rule must name both sides, {1, 1}.
const std::vector<Rule> park_rules{
    {.of = "park.bench", .use = "Sit All"},
    {.of = "park.bench.standard", .body = platform},
    {.of = "park.bin", .body = platform},
    {.of = "park.lamp", .states = 1, .light = 2},
    {.of = "park.playground", .body = platform, .price = 1, .group = by_color},
    {.of = "park.playground.*.block", .body = solid, .icon = true},
    {.of = "park.playground.*.ladder", .use = "Climb Front Vertical"},
    {.of = "park.playground.*.railing", .body = none},
    {.of = "park.playground.*.link", .body = solid},  // a slide needs a face to run on
    {.of = "park.playground.*.stair", .body = stair},
    {.of = "park.playground.*.slope", .body = slope},
    {.of = "park.playground.*.slide", .body = slide},
    {.of = "park.playground.*.slide.*.inside", .body = loop},
    {.of = "park.playground.*.slide._2", .size = {2, 2}},
    {.of = "park.playground.*.left", .flip = {1, 0}},  // all are drawn as the piece at the bottom right
    {.of = "park.playground.*.top.right", .flip = {0, 1}},
    {.of = "park.playground.*.top.left", .flip = {1, 1}},
    {.of = "park.swing", .depth = "Middle", .use = "Swing"},
    {.of = "park.column", .depth = "Middle", .body = platform},
    {.of = "park.column.horizontal", .angle = 90},
    {.of = "park.pinwheel", .states = 1, .hit = "Slash", .group = 2},
};
