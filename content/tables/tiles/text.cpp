/*
 * Ties paths of text tiles to their settings, from the root down to string_, whose left and right
 * rotations have opposite angles.
 */
#include "content/tables/tiles/rule.h"

const std::vector<Rule> text_rules{
    {.of = "text", .tint = true, .group = by_color},      {.of = "text.symbol", .group = by_shape},

    {.of = "text.string_", .depth = "Text", .group = 5},  {.of = "text.string_.*.black.size_3", .icon = true},
    {.of = "text.string_.*.reversal|rotate", .group = 6}, {.of = "text.string_.*.rotate.left", .angle = 90},
    {.of = "text.string_.*.rotate.right", .angle = -90},
};
