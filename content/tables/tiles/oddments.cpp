/*
 * Gathers the other, special and transparent tiles; the transparent ones get a menu entry each.
 */
#include "content/tables/tiles/rule.h"

// Transparent tiles get depth and body from separate rules that combine: one with the step back
// that begins with transparent.solid.full is solid at Back.
const std::vector<Rule> oddments_rules{
    {.of = "other.helm", .size = {2, 2}, .price = 1},
    {.of = "other.anchor", .size = {2, 2}, .price = 1},
    {.of = "other.cross", .size = {1, 2}},
    {.of = "other.barber_Roller", .states = 2, .price = 1, .debris = "Red 3 White Blue_B 3"},

    {.of = "special.portal_Door", .size = {1, 2}, .use = "Multiplayer", .light = 2},

    {.of = "transparent", .debris = "White", .group = alone},
    {.of = "transparent.*.back", .depth = "Back"},
    {.of = "transparent.*.middle", .depth = "Middle"},
    {.of = "transparent.solid.full", .body = solid},
    {.of = "transparent.platform.full", .body = platform},
    {.of = "transparent.solid.slope", .body = slope},
    {.of = "transparent.platform.slope", .body = ramp},
};
