#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// A gift box, told by its id. Paper and ribbon count as in character/dressing/colors/gift_box.h.
struct Gift_Box {
    enum Size { handheld, s, m, l } size;
    int paper, ribbon;
    bool left;

    static constexpr auto& shown = _Tile::id.christmas.gift_Box;
    static constexpr auto& hidden = _Tile::id.christmas.hide.gift_Box;
    static constexpr int ribbons = count_of<Gift_Box_>, papers = count_of<Gift_Box__> / ribbons;
    static constexpr Gift_Box of(int id) {
        const auto [size, paper, ribbon] = digits<papers, ribbons>(place_in(shown, hidden, id));
        return {static_cast<Size>(size), paper, ribbon, in(hidden, id)};
    }
};
