/*
 * Ties paths of workshop tiles to their settings, general paths before deeper ones. An oil_Lamp
 * has light 1, its m and l have 2 and its ll has 3, while its ss gives only a use.
 */
#include "content/tables/tiles/rule.h"

// No entry stands for workshop.ladder as a whole, so each kind and side of ladder gives its own
// use, and body and debris where it has them.
const std::vector<Rule> workshop_rules{
    {.of = "workshop.ladder.standard.front", .use = "Climb Front Vertical", .body = platform, .debris = "Brown_B 3"},
    {.of = "workshop.ladder.rope.front", .use = "Climb Front Vertical", .body = platform, .debris = "Brown_B 3"},
    {.of = "workshop.ladder.standard.side", .use = "Climb Side @"},
    {.of = "workshop.ladder.rope.left|right", .use = "Climb Side @", .debris = "Brown_B 3"},
    {.of = "workshop.rope", .use = "Climb Side @", .debris = "Brown_B 2", .group = 2},
    {.of = "workshop.rope.front", .use = "Climb Front Vertical"},
    {.of = "workshop.case", .body = solid, .group = 2},
    {.of = "workshop.hogshead", .body = platform},
    {.of = "workshop.hogshead.red", .use = "Explode"},
    {.of = "workshop.pot", .breaks = "Up Down Slash Shoot"},
    {.of = "workshop.gasoline_Drum", .use = "Explode", .body = platform},
    {.of = "workshop.oil_Lamp", .light = 1, .group = by_color},
    {.of = "workshop.oil_Lamp.*.ss", .use = "Pick Up"},
    {.of = "workshop.oil_Lamp.*.m|l", .light = 2},
    {.of = "workshop.oil_Lamp.*.ll", .light = 3},
    {.of = "workshop._pole", .tint = true},
};
