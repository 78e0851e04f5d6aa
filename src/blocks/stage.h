#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// A trumpet, told by its id. Its colours count as the held one's do.
struct Trumpet {
    enum Stand { column, ball_Yellow, rocket, loose } stand;
    int color;

    static constexpr auto& shown = _Tile::id.stage.trumpet;
    static constexpr auto& hidden = _Tile::id.stage.hide.trumpet;
    static constexpr bool is(int id) { return in(shown.right, id) || in(shown.stand._column, id) || in(hidden, id); }
    static constexpr Trumpet of(int id) {
        if (in(shown.right, id)) return {loose, place_in(shown.right, id)};
        if (in(hidden.left, id)) return {loose, place_in(hidden.left, id)};
        // The first of all, the golden one on a column, stands in the menu and so lacks among the hidden ones.
        const int place = in(hidden.stand, id) ? place_in(hidden.stand, id) + 1 : 0;
        const auto [stand, color] = digits<count_of<Trumpet_>>(place);
        return {static_cast<Stand>(stand), color};
    }
};
