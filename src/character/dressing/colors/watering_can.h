#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

// Dark and light.
inline constexpr Tints<2> watering_can[] = {
    {P::red, P::_red._2},                // red
    {P::_orange.a._3, P::_orange.a._2},  // orange_A
    {P::_yellow._3, P::_yellow._1},      // yellow
    {P::_green.a._3, P::_green.a._2},    // green_A
    {P::_blue.a._3, P::_blue.a._1_5},    // blue_A
    {P::_purple.b._2, P::_purple.b._1},  // purple
    {P::_pink.a._2, P::_pink.a._1},      // pink
};

}
