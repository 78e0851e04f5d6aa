/*
 * Lets animals be put together in coordinates that start at the feet and grow upwards, and turns
 * these into columns and rows when it draws on marks. Callers colour marks afterwards, often
 * stacking several sketches of one size.
 */
#pragma once
#include "content/pictures/objects/inks.h"

namespace inks {

// A drawing that is measured from the feet: to the right, and up.
struct Sketch {
    struct At {
        int x = 0, y = 0;
        constexpr At operator+(At other) const { return {x + other.x, y + other.y}; }
    };
    Picture marks;

    Sketch(int width, int height) : marks(width, height) {}

    void put(const Picture& piece, At middle) {
        marks.draw(piece, x(middle) - piece.width / 2, y(middle) - piece.height / 2);
    }
    void blob(At middle, float radius_x, float radius_y, char ink) {
        marks.ellipse(x(middle), y(middle), radius_x, radius_y, mark(ink));
    }
    // Draws a line for each pixel of a square brush. Thickness 1 sits one row above its point, so
    // y = 0 still lands on the last row.
    void limb(At from, At to, int thickness, char ink) {
        for (int dx = 0; dx < thickness; ++dx)
            for (int dy = 0; dy < thickness; ++dy) {
                const int right = dx - thickness / 2, down = dy - (thickness + 1) / 2;
                marks.line(x(from) + right, y(from) + down, x(to) + right, y(to) + down, mark(ink));
            }
    }

private:
    int x(At at) const { return marks.width / 2 + at.x; }
    int y(At at) const { return marks.height - at.y; }
};

// Works on its own copy and matches the exact letter: f and F are different inks.
inline Picture reinked(Picture piece, char from, char to) {
    std::ranges::replace(piece.pixels, mark(from), mark(to));
    return piece;
}

}  // namespace inks
