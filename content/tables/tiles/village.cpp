/*
 * Ties paths of village tiles to their settings, general paths before deeper ones. Light goes by
 * variant: a campfire has 2, a large one 3 and a wood one 0, and a torch has 2, or 0 for wood.
 */
#include "content/tables/tiles/rule.h"

// torch.wood also has "_" as its use where torch has "Pick Up", so look at both entries when
// changing either.
const std::vector<Rule> village_rules{
    {.of = "village.brick", .depth = "Back", .body = platform, .tint = true},
    {.of = "village.fence", .depth = "Middle"},
    {.of = "village.fence.web", .use = "Climb Front Free", .body = platform, .tint = true},
    {.of = "village.straw_Block", .depth = "Back", .body = solid},
    {.of = "village.campfire", .light = 2, .debris = "Brown_B 4", .group = 3},
    {.of = "village.campfire.*.large", .light = 3},
    {.of = "village.campfire.wood", .light = 0},
    {.of = "village.torch", .use = "Pick Up", .light = 2, .debris = "Brown_B 3"},
    {.of = "village.torch.wood", .use = "_", .light = 0},
    {.of = "village.tent", .size = {2, 1}, .use = "Tent"},
    {.of = "village.tent.middle", .size = {3, 2}},
    {.of = "village.carrot|daikon.*.plant", .use = "Pull_Radish", .debris = "Green_A 3 Orange_A 2"},
    {.of = "village.carrot|daikon.*.place", .use = "Pick Up", .debris = "Orange_A 2 Green_A 3"},
    {.of = "village.scarecrow", .size = {1, 2}, .debris = "Brown_B 2 Orange_B 2"},
};
