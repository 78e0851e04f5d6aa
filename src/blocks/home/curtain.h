#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// A curtain, told by its id. An open one is spread out and hangs so far down; a closed one is gathered.
struct Curtain {
    enum Piece { open_Full, three_Quarters, half, quarter, close_Full, close_Left, close_Right, none } piece;
    int color;

    // As wide and as long as its cell: it gives cover, and a closed one may hang from it.
    constexpr bool is_Full() const { return piece == open_Full || piece == close_Full; }

    static constexpr auto& all = _Tile::id.home.curtain;
    static constexpr Curtain of(int id) {
        if (!in(all, id)) return {none, -1};
        if (in(all.hide, id)) return {close_Right, place_in(all.hide, id)};
        const auto [color, piece] = digits<count_of<Curtain_>>(place_in(all, id));
        return {static_cast<Piece>(piece), color};
    }
};
