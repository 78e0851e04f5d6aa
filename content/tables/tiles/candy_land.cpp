/*
 * Prices candy_Land tiles at 1, then adds bodies, layers and debris; cream turns the solid cake
 * into a platform.
 */
#include "content/tables/tiles/rule.h"

const std::vector<Rule> candy_land_rules{
    {.of = "candy_Land", .price = 1},
    {.of = "candy_Land.ice_Cream|ice_Cream_Cone|chocolate", .body = solid, .debris = "Brown_B 2 Orange_B 1"},
    {.of = "candy_Land.cake", .depth = "Middle", .body = solid},
    {.of = "candy_Land.cake.cream", .body = platform, .tint = true},
    {.of = "candy_Land.candle.birthday.large", .size = {1, 2}},
};
