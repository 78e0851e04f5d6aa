#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// A flower pot, told by its id.
struct Potting {
    int pot;         // of nine colours
    int plant = -1;  // its place in a Flowers_; none in an empty pot

    static constexpr auto& shown = _Tile::id.home.garden.potting;
    static constexpr auto& hidden = _Tile::id.home.garden.hide.potting;
    static constexpr bool is(int id) { return in(shown, id) || in(hidden, id); }
    static constexpr Potting of(int id) {
        // The first plant in the first pot stands in the menu, so the hidden ones begin with the second.
        if (in(shown._orange_A, id)) return {0, 0};
        if (in(shown, id)) return {place_in(shown, id)};
        const auto [pot, plant] = digits<count_of<Flowers_>>(place_in(hidden, id) + 1);
        return {pot, plant};
    }
};
