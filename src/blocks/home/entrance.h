#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// Shoes, told by their id: a pair, or one that is left over.
struct Shoe {
    enum Kind { flip_Flop, sandal, slipper } kind;
    int color;  // in colors::shoe
    bool pair;

    static constexpr auto& pairs = _Tile::id.home.entrance.shoe;
    static constexpr auto& singles = _Tile::id.home.entrance.hide.shoe;
    static constexpr Shoe of(int id) {
        const bool pair = in(pairs, id);
        const auto [kind, color] = digits<count_of<Slipper_>>(pair ? place_in(pairs, id) : place_in(singles, id) / 2);
        return {static_cast<Kind>(kind), color, pair};
    }
};

// An umbrella, a rack, or the one in the other.
struct Umbrella {
    int color = -1;  // in colors::umbrella; none in an empty rack
    int rack = -1;   // four frames, then two buckets
    bool open = false, left = false;

    static constexpr auto& shown = _Tile::id.home.entrance.umberlla;
    static constexpr auto& hidden = _Tile::id.home.entrance.hide.umberlla;
    static constexpr bool is(int id) { return in(shown, id) || in(hidden, id); }
    static constexpr Umbrella of(int id) {
        constexpr int colors = count_of<Umberlla_>, frames = 4;
        // The red one in the black frame stands in the menu, so the hidden ones begin with the second colour.
        if (id == shown.rack.frame._black.umberlla.red) return {.color = 0, .rack = 0};
        if (in(hidden.rack, id)) {
            const auto [rack, color] = digits<colors>(place_in(hidden.rack, id) + 1);
            return {.color = color, .rack = rack};
        }
        if (in(shown.rack.frame, id)) return {.rack = place_in(shown.rack.frame, id)};
        if (in(shown.rack.bucket, id)) return {.rack = frames + place_in(shown.rack.bucket, id)};
        const bool left = in(hidden, id);
        const auto [open, color] = digits<colors>(left ? place_in(hidden, id) : place_in(shown, id));
        return {.color = color, .open = open == 1, .left = left};
    }
};
