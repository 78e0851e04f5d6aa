/*
 * Says how beach tiles differ from the defaults in layer, body, use and debris.
 */
#include "content/tables/tiles/rule.h"

// The umbrella's cover is drawn at double scale but still fills one cell.
const std::vector<Rule> beach_rules{
    {.of = "beach.sand_Castle", .breaks = "Up Down Slash Shoot", .debris = "Orange_B 1", .group = 4},
    {.of = "beach.ball", .depth = "Objects", .debris = "Red 2 White Blue_A 2"},
    {.of = "beach.life_Buoy", .debris = "Red 3 White"},
    {.of = "beach.chair", .use = "Recline @"},
    {.of = "beach.umbrella.cover", .body = platform, .debris = "White Red 3", .scale = 2, .group = 4},
    {.of = "beach.umbrella.pole", .depth = "Middle"},
};
