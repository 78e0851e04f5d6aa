#include "content/tables/tiles/rule.h"

const std::vector<Rule> oddments_rules{
    {.of = "other", .atlas = "Front_Other_Common_Color"},
    {.of = "other.helm", .size = {2, 2}, .price = 1},
    {.of = "other.anchor", .size = {2, 2}, .price = 1},
    {.of = "other.cross", .size = {1, 2}},
    {.of = "other.barber_Roller",
     .atlas = "Front_Other_Hong_Kong",
     .states = 2,
     .price = 1,
     .debris = "Red 3 White Blue_B 3"},

    {.of = "special.portal_Door",
     .atlas = "Back_Other_Color",
     .depth = "Front",
     .size = {1, 2},
     .use = "Multiplayer",
     .light = 2},

    {.of = "transparent", .atlas = "Empty", .debris = "White", .group = alone},
    {.of = "transparent.*.back", .depth = "Back"},
    {.of = "transparent.*.middle", .depth = "Middle"},
    {.of = "transparent.*.front", .depth = "Front"},
    {.of = "transparent.solid.full", .body = solid},
    {.of = "transparent.platform.full", .body = platform},
    {.of = "transparent.solid.slope", .body = slope},
    {.of = "transparent.platform.slope", .body = ramp},
};
