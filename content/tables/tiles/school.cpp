/*
 * Sets uses, bodies, sizes and states for school tiles.
 */
#include "content/tables/tiles/rule.h"

// A chair facing front becomes a platform too, and keeps its use from the rule above, where the
// path supplies Front.
const std::vector<Rule> school_rules{
    {.of = "school.blackboard", .depth = "Middle"},
    {.of = "school.table", .body = platform, .group = 2},
    {.of = "school.chair", .use = "Sit @"},
    {.of = "school.chair.*.front", .body = platform},
    {.of = "school.fan_Ceiling", .size = {2, 1}, .states = 1, .debris = "White"},
    {.of = "school.compass", .use = "Compass"},
    {.of = "school.inertia_Ball", .states = 1, .price = 1},
    {.of = "school.eye_Test_Paper", .size = {1, 2}, .use = "Eye_Test_Paper", .debris = "White Black"},
};
