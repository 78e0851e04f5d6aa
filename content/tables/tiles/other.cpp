/*
 * Lists rules for candy_Land, fantasy, block and color tiles, with a general rule at the head of
 * each kind and narrower ones below.
 */
#include "content/tables/tiles/rule.h"

// Golden stands below treasure_Box because its path lies within that one: it names just the price
// that differs, 50 for 20, and leaves body and states to the rule above.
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

    {.of = "block", .atlas = "Middle_Pixel"},
    {.of = "block._block.solid", .body = solid},
    {.of = "block._block.platform", .body = platform},
    {.of = "block.cube", .body = solid, .tint = true},
    {.of = "block.cube.size_2", .size = {2, 2}},
    {.of = "block.cube.size_3", .size = {3, 3}},
    {.of = "block.cube.size_4", .size = {4, 4}},

    {.of = "color", .atlas = "Middle_Pixel", .tint = true},
    {.of = "color.*.red._3", .icon = true},
};
