#pragma once
#include <string>

#include "engine/vec.h"

// What all pages have in common to the eye.
namespace look {

inline constexpr Color ink = rgb(0x5B3210), cream = rgb(0xFFF9D5), edge = rgb(0x512300), strip = rgb(0xF3DFAE);
inline constexpr float small = 14 / 3.f, large = 28 / 3.f;  // letters whose pixels stay whole

// The name of a panel that is drawn to measure: sized("UI_Board", 66, 20).
inline std::string sized(std::string_view kind, int width, int height) {
    return std::string(kind) + "_" + std::to_string(width) + "x" + std::to_string(height);
}

}  // namespace look
