#pragma once
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// A bathtub, told by its id. Single pieces of one make join into a long tub, which a hose at the side ends.
struct Bathtub {
    enum Make { movable, double_, fixed } make;
    enum Hose { none, front, right, left } hose;  // a double tub has its hose in front

    static constexpr auto& shown = _Tile::id.home.toilet.bathtub;
    static constexpr auto& hidden = _Tile::id.home.toilet.hide.bathtub;
    static constexpr bool is(int id) { return in(shown, id) || in(hidden, id); }
    static constexpr Bathtub of(int id) {
        const auto& white = shown.movable.white;
        if (in(hidden, id)) return {in(hidden.movable, id) ? movable : fixed, left};
        if (in(white.single, id)) return {movable, static_cast<Hose>(place_in(white.single, id))};
        if (in(white.double_, id)) return {double_, static_cast<Hose>(place_in(white.double_, id))};
        return {fixed, static_cast<Hose>(place_in(shown.fixed_, id))};
    }
    static constexpr bool joined(int left_Id, int right_Id) {
        if (!is(left_Id) || !is(right_Id)) return false;
        const Bathtub first = of(left_Id), second = of(right_Id);
        return first.make == second.make && first.make != double_ && first.hose != right && second.hose != left;
    }
};

// Which way one faces who uses a shower or a toilet bowl, and its colour. Both have their ids in the same order.
struct Bath_Fitting {
    enum View { front, right, left } view;
    int color;

    static constexpr auto& ids = _Tile::id.home.toilet;
    static constexpr bool is_Shower(int id) { return in(ids.shower, id) || in(ids.hide.shower, id); }
    static constexpr bool is_Closestool(int id) { return in(ids.closestool, id) || in(ids.hide.closestool, id); }
    static constexpr Bath_Fitting of(int id) {
        if (in(ids.hide.shower, id)) return {left, place_in(ids.hide.shower, id)};
        if (in(ids.hide.closestool, id)) return {left, place_in(ids.hide.closestool, id)};
        const auto [color, view] = digits<2>(is_Shower(id) ? place_in(ids.shower, id) : place_in(ids.closestool, id));
        return {static_cast<View>(view), color};
    }
};
