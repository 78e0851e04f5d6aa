#pragma once
#include "engine/vec.h"

// The world is round. These compare places the short way, whether they are wrapped or not.

Vec2 Nearest(Vec2 Pos, Vec2 To);  // the same place, with its x within half a world of that of To

// What a fast point covers in one frame.
struct Sweep {
    Vec2 speed, prev, next;  // of the speed only the signs count

    // Does it reach the box? On an axis along which it moves it passes the box, on the other one of its ends is inside.
    bool Term__Across(Vec2 Center, Vec2 Radius) const;
    bool Term__Across(const struct Physics_Body& Phy) const;  // its collider
};
