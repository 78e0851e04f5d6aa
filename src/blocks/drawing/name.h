#pragma once
#include "core/name.h"

// The words for how a piece joins those beside it.
constexpr Word Direction_Horizontal(bool Left, bool Right) {
    return Left ? Right ? Word("_Middle") : Word("_Right") : Right ? Word("_Left") : Word("_Single");
}
constexpr Word Direction_Vertical(bool Top, bool Bottom) {
    return Top ? Bottom ? Word("_Middle") : Word("_Bottom") : Bottom ? Word("_Top") : Word("_Single");
}

// Which of the eight cells around a piece continue it.
struct Around {
    bool top = false, bottom = false, left = false, right = false;
    bool top_Left = false, top_Right = false, bottom_Left = false, bottom_Right = false;
};
const char* Omni(const Around&);     // by the four sides; lasts
const char* Corners(const Around&);  // what Ninebox adds to that: which corners are missing, or nothing
struct Nine {
    const char* text;
    bool mirrored;
};
enum class Symmetry { none, mirror };                    // 47 pieces, or 30 of which some are shown mirrored
Nine Ninebox(const Around&, Symmetry = Symmetry::none);  // by all eight
