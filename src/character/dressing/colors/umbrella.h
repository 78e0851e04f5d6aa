#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

inline constexpr Color umbrella_stick = P::_grey._95;

// Its cloth, dark and light.
inline constexpr Tints<2> umbrella[] = {
    {P::red, P::_red._2},                  // red
    {P::_orange.a._3, P::_orange.a._2},    // orange_A
    {P::_orange.b._3, P::_orange.b._2},    // orange_B
    {P::_yellow._3, P::_yellow._0_5},      // yellow
    {P::_green.a._3, P::_green.a._2},      // green_A
    {P::_green.b._3, P::_green.b._2},      // green_B
    {P::_greenblue._2, P::_greenblue._1},  // greenblue
    {P::_blue.a._2, P::_blue.a._1},        // blue_A
    {P::_blue.b._2, P::_blue.b._1},        // blue_B
    {P::_purple.b._2, P::_purple.b._1},    // purple_B
    {P::_pink.a._2, P::_pink.a._1},        // pink_A
    {P::_brown.a._2, P::_brown.a._1},      // brown_A
    {P::_brown.b._3, P::_brown.b._2},      // brown_B
    {P::_grey._85, P::_grey._75},          // black
    {P::_grey._30, P::white},              // white
};

}
