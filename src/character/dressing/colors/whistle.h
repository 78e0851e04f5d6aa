#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

// One colour for all of it.
inline constexpr Color whistle[] = {
    P::_grey._30,       // grey
    P::_red._2_5,       // red
    P::_orange.a._2_5,  // orange_A
    P::_orange.b._2,    // orange_B
    P::_yellow._3,      // yellow
    P::_green.a._3,     // green_A
    P::_green.b._3,     // green_B
    P::_blue.a._1_5,    // blue_A
    P::_blue.b._2,      // blue_B
    P::_purple.b._1_5,  // purple
    P::_pink.a._1,      // pink
    P::_grey._70,       // black
};

}
