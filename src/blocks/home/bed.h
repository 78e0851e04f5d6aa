#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// A bed, told by its id. Each of 20 colours has three ids.
struct Bed {
    enum View { right, front, left } view;
    int color;

    static constexpr auto& shown = _Tile::id.home.furniture.large.bed;
    static constexpr auto& hidden = _Tile::id.home.furniture.large.hide.bed;
    static constexpr bool is(int id) { return in(shown, id) || in(hidden, id); }
    static constexpr Bed of(int id) {
        if (in(hidden, id)) return {left, place_in(hidden, id)};
        const auto [color, view] = digits<2>(place_in(shown, id));
        return {static_cast<View>(view), color};
    }
};
