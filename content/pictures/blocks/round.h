#pragma once
#include <numbers>

#include "content/pictures/blocks/pattern.h"

// For round things: a pixel as it is seen from their middle.
struct Polar {
    float x, y;  // to the right and down
    Polar(int column, int row, float middle_x, float middle_y)
        : x(column + 0.5f - middle_x), y(row + 0.5f - middle_y) {}

    float radius() const { return std::hypot(x, y); }
    float turn() const { return std::atan2(x, -y) / (2 * std::numbers::pi_v<float>); }  // clockwise from the top
    float light() const { return -(0.5f * x + 0.87f * y); }                             // how far towards it
    // Of so many spokes, turned by `phase` of the way from one to the next: how far the nearest is, 0 to 0.5.
    float from_spoke(int spokes, float phase) const { return std::abs(std::remainder(turn() * spokes - phase, 1.0f)); }
};

Marks round_pattern(int size, auto mark_at) {
    return pattern(size, size, [&](int x, int y) { return mark_at(Polar(x, y, size / 2.0f, size / 2.0f)); });
}
