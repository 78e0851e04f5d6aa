#include "content/tables/tiles/rule.h"

const std::vector<Rule> office_rules{
    {.of = "office", .atlas = "Front_Office"},
    {.of = "office.water_Cooler", .body = platform},
    {.of = "office.chair", .use = "Sit @ Change_Direction"},
    {.of = "office.calculator", .use = "Calculator"},
    {.of = "office.whiteboard", .atlas = "Middle_Office_Color", .debris = "White"},
    {.of = "office.carton_Box", .body = platform},
    {.of = "office.light_Tube", .atlas = "Middle_Office_Color", .states = 1, .light = 2},
    {.of = "office.blinds", .atlas = "Middle_Office_Grey", .group = 2},
};
