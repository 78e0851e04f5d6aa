#pragma once
#include "blocks/kinds.h"
#include "core/palette.h"
#include "world/tiles/ids.h"

// A plain wall clock, told by its id. A transparent one has no board, and marks in the colour of its hands.
struct Wall_Clock {
    enum Shape { circle, square, transparent } shape;
    bool large;
    Color board, border, hands = _Palette::_grey._95;

    static constexpr auto& ids = _Tile::id.home._object.clock.standard;
    static Wall_Clock of(int id);
};

// Degrees against the clock, from twelve.
struct Clock_Hands {
    float minute, hour;
    static constexpr Clock_Hands at(int hour, int minute) { return {minute * -6.f, hour % 12 * -30.f - minute / 2.f}; }
};
