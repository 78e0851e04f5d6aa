#pragma once
#include <cmath>
#include <span>

#include "content/pictures/ui/ui.h"

// Instruments are drawn once, in fixed colours and in tints that the game chooses. A tint is a layer's number and how
// light it is there; `layer_of` cuts the drawing up.
constexpr std::uint32_t tint(int layer, int level = 255) { return (grey(level) & 0xFFFFFF) | layer << 24; }
constexpr std::uint32_t air = 0;

// "…_Layer_2" is that layer, in greys; the bare name is all that has a fixed colour.
Picture layer_of(const Picture& drawing, std::string_view name);
int number_after(std::string_view name, std::string_view word);  // 0 if there is none

// Each pixel by its middle, counted from a point of the picture, with y upwards.
template <class Painter>
Picture painted(int width, int height, Vec2 origin, Painter painter) {
    Picture made(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) made.set(x, y, painter(x + 0.5f - origin.x, origin.y - y - 0.5f));
    return made;
}
template <class Painter>
Picture painted(int width, int height, Painter painter) {
    return painted(width, height, {width / 2.f, height / 2.f}, painter);
}

Picture rimmed(Picture, std::uint32_t color);                      // its outermost pixels
void lay(Picture& on, const Picture& over, int x = 0, int y = 0);  // like `draw`, but tints stay tints

// Below 1 inside.
inline float oval(float x, float y, float radius_x, float radius_y) { return std::hypot(x / radius_x, y / radius_y); }
// How far outside a box with round corners.
inline float outside_box(float x, float y, float half_width, float half_height, float radius) {
    const float dx = std::abs(x) - half_width + radius, dy = std::abs(y) - half_height + radius;
    return std::hypot(std::max(dx, 0.f), std::max(dy, 0.f)) + std::min(std::max(dx, dy), 0.f) - radius;
}
