#pragma once
#include "engine/vec.h"

// The place of a cell in the world. Many operations take it as a vector: both pass for each other.
struct Spot {
    int x = 0, y = 0;
    constexpr Spot() = default;
    constexpr Spot(int x, int y) : x(x), y(y) {}
    constexpr Spot(Vec2 at) : x(static_cast<int>(at.x)), y(static_cast<int>(at.y)) {}
    constexpr operator Vec2() const { return {static_cast<float>(x), static_cast<float>(y)}; }
    friend constexpr bool operator==(Spot, Spot) = default;
};
