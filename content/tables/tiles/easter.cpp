/*
 * Sets use, price and debris for eggs, ham and buns.
 */
#include "content/tables/tiles/rule.h"

// The origin egg also fits the egg rule, so it needs a price of 0 to undo the 1.
const std::vector<Rule> easter_rules{
    {.of = "easter.egg", .use = "Easter_Egg", .states = 1, .worked = by_screen, .price = 1},
    {.of = "easter.egg.origin", .price = 0},
    {.of = "easter.ham", .use = "Food", .debris = "Pink_B 2 Brown_B 3"},
    {.of = "easter.hot_Cross_Bun", .use = "Pick Up", .debris = "Brown_B 2 White", .group = 2},
    {.of = "easter.hot_Cross_Bun._single", .use = "Pick Change"},
    {.of = "easter.hot_Cross_Bun.plural|_plural", .use = "Pick Unchange"},  // there are always more
};
