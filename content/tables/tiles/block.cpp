/*
 * Settles body, layer, size and tint for tiles under block and color.
 */
#include "content/tables/tiles/rule.h"

// A cube of size_3 also fits block.cube, so it is solid and tinted besides.
const std::vector<Rule> block_rules{
    {.of = "block", .depth = "Middle"},
    {.of = "block._block.solid", .body = solid},
    {.of = "block._block.platform", .body = platform},
    {.of = "block.cube", .body = solid, .tint = true},
    {.of = "block.cube.size_2", .size = {2, 2}},
    {.of = "block.cube.size_3", .size = {3, 3}},
    {.of = "block.cube.size_4", .size = {4, 4}},

    {.of = "color", .depth = "Middle", .tint = true},
    {.of = "color.*.red._3", .icon = true},
};
