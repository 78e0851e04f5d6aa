/*
 * Sets layers, bodies and uses for office tiles, and gives the light tube its state and light.
 */
#include "content/tables/tiles/rule.h"

// Blinds are grouped by their first two steps, whatever follows.
const std::vector<Rule> office_rules{
    {.of = "office.water_Cooler", .body = platform},
    {.of = "office.chair", .use = "Sit @ Change_Direction"},
    {.of = "office.calculator", .use = "Calculator"},
    {.of = "office.whiteboard", .depth = "Middle", .debris = "White"},
    {.of = "office.carton_Box", .body = platform},
    {.of = "office.light_Tube", .depth = "Middle", .states = 1, .light = 2},
    {.of = "office.blinds", .depth = "Middle", .group = 2},
};
