/*
 * Sets bodies, prices and menu groups for treasure boxes and flags.
 */
#include "content/tables/tiles/rule.h"

// An emblem takes the flag rule first, then moves to Front.
const std::vector<Rule> fantasy_rules{
    {.of = "fantasy.treasure_Box", .body = platform, .states = 1, .price = 2},
    {.of = "fantasy.treasure_Box.golden", .price = 5},
    {.of = "fantasy.flag", .depth = "Middle", .price = 1, .group = 6},
    {.of = "fantasy.flag.size_2", .size = {2, 2}},
    {.of = "fantasy.flag.*.emblem", .depth = "Front", .price = 2, .tint = true, .group = 5},  // over a banner
};
