/*
 * Lets two kinds of digital disc switch between states 0 and 1.
 */
#include "content/tables/tiles/rule.h"

const std::vector<Rule> digital_rules{
    {.of = "digital.disc", .states = 1},
    {.of = "digital.flappy_Disk.inch_35", .states = 1, .hit = "End"},
};
