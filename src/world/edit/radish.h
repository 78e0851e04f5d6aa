#pragma once
#include "world/tiles/ids.h"

// Carrots and daikons that lie on the ground, whichever way round.
constexpr bool Term__Radish__Place__Small(int I) {
    constexpr auto& farm = _Tile::id.village;
    return in(farm.carrot.small.place, I) || in(farm.daikon.small.place, I) || in(farm.hide.carrot.small, I) ||
           in(farm.hide.daikon.small, I);
}

constexpr bool Term__Radish__Place(int I) {
    constexpr auto& farm = _Tile::id.village;
    return Term__Radish__Place__Small(I) || in(farm.carrot.large.place, I) || in(farm.daikon.large.place, I) ||
           in(farm.hide.carrot.large, I) || in(farm.hide.daikon.large, I);
}
