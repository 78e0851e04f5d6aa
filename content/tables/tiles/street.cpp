/*
 * Ties paths under two roots, street and vehicle, to their settings. A street_Light has the body
 * platform and group 3, but its light has the body none and a group of its own, 4.
 */
#include "content/tables/tiles/rule.h"

// The general vehicle entry has the price 2, against 5 for a motorcycle and 10 for a car.
const std::vector<Rule> street_rules{
    {.of = "street.traffic_Lights", .states = 4, .light = 1, .debris = "Grey 85"},
    {.of = "street.traffic_Pole", .body = platform, .debris = "Grey 50"},
    {.of = "street.railing", .body = platform, .debris = "Grey 30"},
    {.of = "street.railing.left", .flip = {1, 0}},  // undoes the twin's mirror: its pictures name the world's sides
    {.of = "street.street_Light", .body = platform, .group = 3},
    {.of = "street.street_Light.light", .body = none, .states = 1, .light = 3, .group = 4},
    {.of = "street.postbox", .use = "Message"},
    {.of = "street.telephone_Booth", .size = {1, 2}, .body = platform},
    {.of = "street.japanese", .states = 1, .price = 1, .debris = "Yellow 2 Red 3"},
    {.of = "street.japanese.tobidashikun._1_Left|_2_Left", .flip = {1, 0}},

    {.of = "vehicle", .depth = "Objects", .price = 2, .group = 2},
    {.of = "vehicle.motorcycle", .price = 5},
    {.of = "vehicle.car", .price = 10},
};
