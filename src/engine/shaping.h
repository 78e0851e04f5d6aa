#pragma once
#include "engine/drawing.h"

// Inside the engine: the labels whose letters are not the game's own, shaped by the system's fonts.

// A text without its colour codes, and the colour of each of its bytes.
struct Color_Runs {
    static constexpr std::uint32_t own = 0;  // the label's colour
    std::string text;
    std::vector<std::uint32_t> colors;
};

// `scale` is in pixels a unit.
void measure_shaped(Words&, const Color_Runs&, float scale);
void lay_out_shaped(Words&, const Color_Runs&, float scale);  // into a texture of their own
