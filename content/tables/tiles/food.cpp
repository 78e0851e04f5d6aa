/*
 * Covers restaurant, food and drink: furniture mostly gets bodies and sizes, the rest a use and
 * debris.
 */
#include "content/tables/tiles/rule.h"

// A plate fits the food rule as well, so "_" must blank its use. The bar in cup|bottle joins
// single steps, so the flowers rule reaches both kinds of drink.
const std::vector<Rule> food_rules{
    {.of = "restaurant.menu_Outdoor", .group = 2},
    {.of = "restaurant.easy_Roll_Banner", .size = {1, 2}, .debris = "White Red 3", .group = 3},
    {.of = "restaurant.table", .body = platform},
    {.of = "restaurant.sofa", .use = "Sit @"},
    {.of = "restaurant.vending_Machine",
     .size = {1, 2},
     .body = platform,
     .price = 2,
     .debris = "Red 3 White Blue_B 3",
     .group = 2},
    {.of = "restaurant.beer_Case", .body = platform, .group = 2},

    {.of = "food", .use = "Food", .debris = "Orange_B 2 Brown_B 2", .group = 3},
    {.of = "food.cake", .light = 2, .price = 1},
    {.of = "food.plate", .use = "_", .group = 2},

    {.of = "drink", .use = "Pick Up", .debris = "White Blue_A 1"},
    {.of = "drink.cup|bottle.*.flowers", .use = "Pick Change"},
    {.of = "drink.bottle", .breaks = "Slash Shoot", .group = 3},
};
