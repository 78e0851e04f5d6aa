#pragma once
#include <cmath>

#include "content/pictures/blocks/ink.h"
#include "content/pictures/blocks/names.h"

// A scenery is one picture of 960 units that continues in itself: what leaves on the right comes back on the left.
// The horizon lies 16 units above its lower edge. The game shows it faintly before the sky, so its colours are strong.
struct Scenery {
    static constexpr int width = 960, height = 176, horizon = height - 16;
    Picture picture{width, height};

    void dot(int x, int y, std::uint32_t color) { picture.set((x % width + width) % width, y, color); }
    void box(int x, int y, int w, int h, std::uint32_t color) {
        for (int j = y; j < y + h; ++j)
            for (int i = x; i < x + w; ++i) dot(i, j, color);
    }
    void disc(float x, float y, float radius_x, float radius_y, std::uint32_t color) {
        for (int j = static_cast<int>(y - radius_y); j <= static_cast<int>(y + radius_y); ++j)
            for (int i = static_cast<int>(std::floor(x - radius_x)); i <= static_cast<int>(x + radius_x); ++i) {
                const float dx = (i + 0.5f - x) / radius_x, dy = (j + 0.5f - y) / radius_y;
                if (dx * dx + dy * dy <= 1) dot(i, j, color);
            }
    }
    void line(float x1, float y1, float x2, float y2, int thick, std::uint32_t color) {
        const int steps = static_cast<int>(std::max(std::abs(x2 - x1), std::abs(y2 - y1))) + 1;
        for (int i = 0; i <= steps; ++i) {
            const float share = 1.f * i / steps;
            box(static_cast<int>(std::lround(x1 + (x2 - x1) * share)),
                static_cast<int>(std::lround(y1 + (y2 - y1) * share)), thick, 1, color);
        }
    }
    // Everything below a curve, with a lit rim and a foot that fades into mist.
    template <class Height>
    void hills(Height height_at, std::uint32_t rim, std::uint32_t color, std::uint32_t mist, int depth = 30) {
        for (int x = 0; x < width; ++x) {
            const int top = horizon - static_cast<int>(height_at(x));
            for (int y = std::max(top, 0); y < height; ++y) {
                const int below = y - top, step = std::clamp((below - 6) * 4 / depth, 0, 4);
                dot(x, y, below < 2 ? rim : mix(color, mist, step * 0.16f));
            }
        }
    }
};

// A wave that closes after 960 units.
inline float wave(int x, int cycles, float phase) {
    return std::sin((1.f * x * cycles / Scenery::width + phase) * 6.2831853f);
}
// Even, yet without a pattern: the n-th of a row of numbers between 0 and 1.
inline float scatter(int n, int row = 0) { return std::fmod((n + 1) * 0.6180340f + row * 0.37f, 1.0f); }

void clouds(Scenery&, int number, int from, int to, std::uint32_t light, std::uint32_t shade);
void conifer(Scenery&, int x, int foot, int height, std::uint32_t light, std::uint32_t dark);
void round_tree(Scenery&, int x, int foot, int radius, std::uint32_t light, std::uint32_t color, std::uint32_t dark,
                std::uint32_t trunk);
