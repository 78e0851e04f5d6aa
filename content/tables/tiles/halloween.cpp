/*
 * Prices halloween tiles at 1, then adds states, light, uses and sizes by kind.
 */
#include "content/tables/tiles/rule.h"

// Webs and tombstones name a price of 0 because the first rule would charge 1. A vertical coffin
// replaces the whole use, while a horizontal one keeps the facing from its path.
const std::vector<Rule> halloween_rules{
    {.of = "halloween", .price = 1},
    {.of = "halloween.pumpkin_Lantern", .states = 1, .light = 1, .debris = "Orange_A 3 Yellow 2"},
    {.of = "halloween.pumpkin_Lantern.*.handheld", .use = "Pick Up"},
    {.of = "halloween.pumpkin_Lantern.*.middle|large", .light = 2},
    {.of = "halloween.pumpkin_Lantern.left", .flip = {1, 0}},
    {.of = "halloween.skull", .states = 5, .debris = "White Grey 20"},
    {.of = "halloween.spider_Web", .price = 0, .debris = "White"},
    {.of = "halloween.tombstone", .price = 0, .debris = "Grey 50 Grey 70", .group = 5},
    {.of = "halloween.tombstone.cross", .group = 3},
    {.of = "halloween.coffin", .use = "Coffin @", .states = 1, .price = 2},
    {.of = "halloween.coffin.vertical", .size = {1, 2}, .use = "Coffin Front"},
    {.of = "halloween.coffin.horizontal", .size = {2, 1}},
};
