#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// The banners of castles. Pieces of one size and colour make one banner, whatever their shapes.
struct Banner {
    static constexpr auto& small = _Tile::id.fantasy.flag.size_1.standard;
    static constexpr auto& large = _Tile::id.fantasy.flag.size_2.standard;
    static constexpr int colors = count_of<Flag_Colors_>;

    static constexpr bool same(int own, int other) {
        return in(in(small, own) ? small : large, other) && (own - other) % colors == 0;
    }
};
