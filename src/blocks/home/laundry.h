#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// The poles for laundry, and the lines between them.
struct Laundry {
    static constexpr auto& pole = _Tile::id.home.garden.coat_Hanger.pole;
    static constexpr auto& line = _Tile::id.home.garden.coat_Hanger.line;

    static constexpr int pole_color(int id) { return in(pole, id) ? place_in(pole, id) % 2 : -1; }
    // The line that is tied to a pole between these two tiles; 0: none, as between two different lines.
    static constexpr int tied(int left, int right) {
        if (!in(line, left)) return in(line, right) ? right : 0;
        return in(line, right) && right != left ? 0 : left;
    }
};
