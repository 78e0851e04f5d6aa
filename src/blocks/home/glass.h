#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// A pane of glass, told by its id: whole, or half of one, which lacks the corner that it is called after.
struct Glass {
    enum Piece { plane, top_Left, top_Right, bottom_Left, bottom_Right, pieces } piece;
    int color;

    static constexpr auto& all = _Tile::id.home.window.glass;
    static constexpr Glass of(int id) {
        if (!in(all, id)) return {pieces, -1};
        const auto [color, piece] = digits<pieces>(place_in(all, id));
        return {static_cast<Piece>(piece), color};
    }

    // Has it a straight edge on this side? (0, 1) is the upper one. Towards a corner one of two is enough.
    constexpr bool edge(int right, int up) const {
        return piece == plane || right == (piece == top_Left || piece == bottom_Left ? 1 : -1) ||
               up == (piece == bottom_Left || piece == bottom_Right ? 1 : -1);
    }

    // Does a wall or more of this glass hold it there? A half pane counts if it turns a straight edge this way.
    bool held(const auto& cell, int right, int up) const {
        const int whole = first_of(all) + color * pieces;
        if (cell.Cell(right, up, _Tile.tiles[whole].depth) > 0) return true;
        const Glass half = of(cell.Cell(right, up, _Tile.tiles[whole + top_Left].depth));
        return half.color == color && half.edge(-right, -up);
    }
};
