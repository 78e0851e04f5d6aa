#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

// Its wax.
inline constexpr Color candle[] = {
    P::_red._2_75,     // red
    P::_orange.a._3,   // orange_a
    P::_orange.b._3,   // orange_b
    P::_yellow._3,     // yellow
    P::_green.a._3,    // green_a
    P::_green.b._3,    // green_b
    P::_greenblue._2,  // greenblue
    P::_blue.a._2,     // blue_a
    P::_blue.b._3,     // blue_b
    P::_purple.b._2,   // purple
    P::_pink.a._2,     // pink
    P::_brown.a._2,    // brown_a
    P::_brown.b._2,    // brown_b
    P::white,          // white
    P::_grey._50,      // grey_light
    P::_grey._65,      // grey_dark
    P::_grey._90,      // black
};

}
