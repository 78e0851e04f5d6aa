#pragma once
#include <string_view>

#include "core/palette.h"
#include "engine/picture.h"

// For pictures that are made pixel by pixel, in packed colours.
constexpr std::uint32_t ink(Color color, float alpha = 1) {
    const auto part = [](float value) { return static_cast<std::uint32_t>(value * 255 + 0.5f); };
    return part(alpha) << 24 | part(color.r) << 16 | part(color.g) << 8 | part(color.b);
}
constexpr std::uint32_t white = 0xFFFFFFFF;

// A mark for each pixel, as in grids, with colours of the caller's own.
template <class Color_Of>
Picture marked(int width, int height, std::string_view marks, Color_Of color_of) {
    Picture made(width, height);
    int i = 0;
    for (char mark : marks) {
        if (mark == ' ' || mark == '\n') continue;
        if (mark != '.' && i < width * height) made.set(i % width, i / width, color_of(mark));
        ++i;
    }
    return made;
}
