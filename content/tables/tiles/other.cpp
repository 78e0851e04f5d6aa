#include "content/tables/tiles/rule.h"

const std::vector<Rule> other_rules{
    {.of = "candy_Land", .atlas = "Front_Candy_Land_Color", .price = 10},
    {.of = "candy_Land.ice_Cream|ice_Cream_Cone|chocolate", .body = solid, .debris = "Brown_B 2 Orange_B 1"},
    {.of = "candy_Land.cake", .atlas = "Middle_Candy_Land", .body = solid},
    {.of = "candy_Land.cake.cream", .body = platform},
    {.of = "candy_Land.candle.birthday.large", .size = {1, 2}},

    {.of = "fantasy.treasure_Box", .atlas = "Front_Fantasy_Color", .body = platform, .states = 1, .price = 20},
    {.of = "fantasy.treasure_Box.golden", .price = 50},
    {.of = "fantasy.flag", .atlas = "Middle_Fantasy", .price = 10, .group = 6},
    {.of = "fantasy.flag.size_2", .size = {2, 2}},
    {.of = "fantasy.flag.*.emblem", .price = 20, .tint = true, .group = 5},

    {.of = "digital", .atlas = "Front_Digital"},
    {.of = "digital.disc", .states = 1},
    {.of = "digital.flappy_Disk.inch_35", .states = 1, .hit = "End"},

    {.of = "other", .atlas = "Front_Other_Common_Color"},
    {.of = "other.helm", .size = {2, 2}, .price = 10},
    {.of = "other.anchor", .size = {2, 2}, .price = 10},
    {.of = "other.cross", .size = {1, 2}},
    {.of = "other.barber_Roller", .atlas = "Front_Other_Hong_Kong", .size = {1, 2}, .states = 1, .price = 10,
     .debris = "Red 3 White Blue_B 3"},

    {.of = "tourist_Train", .atlas = "Front_Tourist_Train", .use = "Tourist_Train", .price = 20,
     .debris = "Brown_B 3 Grey 50", .group = alone},
    {.of = "special.portal_Door", .atlas = "Back_Other_Color", .depth = "Front", .size = {1, 2},
     .use = "Multiplayer", .light = 2},

    {.of = "block", .atlas = "Middle_Pixel"},
    {.of = "block._block.solid", .body = solid},
    {.of = "block._block.platform", .body = platform},
    {.of = "block.cube", .body = solid, .tint = true},
    {.of = "block.cube.size_2", .size = {2, 2}},
    {.of = "block.cube.size_3", .size = {3, 3}},
    {.of = "block.cube.size_4", .size = {4, 4}},

    {.of = "color", .atlas = "Middle_Pixel", .tint = true},
    {.of = "color.*.red._3", .icon = true},

    {.of = "transparent", .atlas = "Empty", .debris = "White", .group = alone},
    {.of = "transparent.*.back", .depth = "Back"},
    {.of = "transparent.*.middle", .depth = "Middle"},
    {.of = "transparent.*.front", .depth = "Front"},
    {.of = "transparent.solid.full", .body = solid},
    {.of = "transparent.platform.full", .body = platform},
    {.of = "transparent.solid.slope", .body = slope},
    {.of = "transparent.platform.slope", .body = ramp},
};
