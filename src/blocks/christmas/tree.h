#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// A Christmas tree, told by its id: plain in one colour, or decorated, with up to five gifts under it.
struct Fir {
    static constexpr auto& shown = _Tile::id.christmas.christmas_Tree;
    static constexpr auto& with_Gifts = _Tile::id.christmas.hide.christmas_Tree;
    static constexpr int colors = count_of<decltype(shown.s._color)>;
    static constexpr int decorations = count_of<Christmas_Tree_> - colors, gifts_Max = count_of<Tree_Gift_>;

    int size;        // 0 small, 1 tall
    int decoration;  // twelve for each of three greens, then four of ice; negative: its colour, less `colors`
    int gifts = 0;

    static constexpr bool is(int id) { return in(shown, id) || in(with_Gifts, id); }
    static constexpr Fir of(int id) {
        if (in(shown, id)) {
            const auto [size, place] = digits<colors + decorations>(place_in(shown, id));
            return {size, place - colors};
        }
        const auto [size, decoration, more] = digits<decorations, gifts_Max>(place_in(with_Gifts, id));
        return {size, decoration, more + 1};
    }
    constexpr bool decorated() const { return decoration >= 0; }
};
