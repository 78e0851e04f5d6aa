#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// A television, told by its id. Remotes that lie beside it make it another, hidden tile.
struct Television {
    enum Remote { none, left, right, both } remote;
    bool hangs;

    static constexpr struct {
        struct {
            int start, end;
        } news;
        int test_Card;
    } channel{{1, 5}, 6};  // its states; 0 is off

    static constexpr auto& shown = _Tile::id.home._object.television;
    static constexpr auto& hidden = _Tile::id.home._object.hide.television;
    static constexpr Television of(int id) {
        if (in(shown, id)) return {none, id == shown.hang};
        const auto [hangs, side] = digits<3>(place_in(hidden, id));
        return {static_cast<Remote>(left + side), hangs == 1};
    }
};
