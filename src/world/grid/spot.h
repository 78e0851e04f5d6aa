#pragma once
#include "core/base_arithmetic.h"

// A cell of the world. Places are Vec2s, in units: Converter__Position::World__To__Tile_World finds the cell of one.
struct Spot {
    int x = 0, y = 0;
    constexpr Spot() = default;
    constexpr Spot(int x, int y) : x(x), y(y) {}
    constexpr Vec2 place() const { return {Arithmetic::TPS(x + 0.f), Arithmetic::TPS(y + 0.f)}; }  // its lower left
    constexpr Vec2 middle() const { return {Arithmetic::TPS(x + 0.5f), Arithmetic::TPS(y + 0.5f)}; }
    friend constexpr bool operator==(Spot, Spot) = default;
};
