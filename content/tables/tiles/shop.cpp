/*
 * Ties dotted paths of shop tiles to their settings. The entry for shop.table_Game gives price,
 * debris and group, and the games below it give only a use and, for the two boxes, states.
 */
#include "content/tables/tiles/rule.h"

// Fields must be named in the order in which Rule declares them, or the list does not compile.
const std::vector<Rule> shop_rules{
    {.of = "shop.toy.rocking_Horse", .use = "Rocking_Horse", .price = 1},
    {.of = "shop.toy.basketball|soccer", .depth = "Objects", .debris = "Orange_A 3 Black"},
    {.of = "shop.toy.whistle|bottle_Bubble", .use = "Pick Up", .group = 3},
    {.of = "shop.toy.light_Saber|laser_Gun", .use = "Pick Up", .price = 5},
    {.of = "shop.toy.gacha.machine", .size = {1, 2}, .use = "Gacha", .body = platform, .price = 1},
    {.of = "shop.toy.gacha.ball", .depth = "Objects"},
    {.of = "shop.table_Game", .price = 5, .debris = "Brown_B 2 Red 3", .group = 3},
    {.of = "shop.table_Game.crocodile_Dentist", .use = "Crocodile_Dentist"},
    {.of = "shop.table_Game.pop_Up_Pirate", .use = "Pop_Up_Pirate"},
    {.of = "shop.table_Game.penguin_Trap", .use = "Penguin_Trap"},
    {.of = "shop.table_Game.connect_Four", .use = "Connect_Four"},
    {.of = "shop.table_Game.ludo", .use = "Ludo"},
    {.of = "shop.table_Game.useless_Box", .use = "Useless_Box", .states = 1},
    {.of = "shop.table_Game.animal_Coin_Box", .use = "Animal_Coin_Box", .states = 1},
};
