/*
 * Ties paths of stage tiles to their settings, general paths before deeper ones.
 * stage.piano.chair_Black gives its own size and price, 1 by 1 and 2, where stage.piano has 2 by 2
 * and 10.
 */
#include "content/tables/tiles/rule.h"

// piano_Glass is one step and not a branch of piano, so it gives its own size and price.
const std::vector<Rule> stage_rules{
    {.of = "stage", .price = 2},
    {.of = "stage.piano", .size = {2, 2}, .use = "Piano @", .price = 10},
    {.of = "stage.piano.chair_Black", .size = {1, 1}, .use = "Sit All", .price = 2},
    {.of = "stage.vibraphone", .size = {2, 1}, .use = "Vibraphone", .price = 5},
    {.of = "stage.piano_Glass", .size = {2, 1}, .use = "Piano_Glass", .price = 10, .debris = "Blue_A 1 White"},
    {.of = "stage.drum_Kit", .size = {2, 2}, .use = "Drum_Kit", .price = 10},
    {.of = "stage.drum_Kit.forest|color", .debris = "Brown_B 3 Green_B 3"},
    {.of = "stage.trumpet", .use = "Pick Up"},
    {.of = "stage.trumpet.stand", .use = "_", .debris = "Orange_B 2"},
    {.of = "stage.trumpet.stand.*.trumpet", .use = "Pick Change"},
};
