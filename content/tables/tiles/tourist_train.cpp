/*
 * Gives tourist_Train its price, debris and group, and its station a use.
 */
#include "content/tables/tiles/rule.h"

const std::vector<Rule> tourist_train_rules{
    {.of = "tourist_Train", .price = 2, .debris = "Brown_B 3 Grey 50", .group = alone},
    {.of = "tourist_Train.station", .use = "Tourist_Train"},
};
