#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

// Its petals and its heart.
inline constexpr Tints<2> single_flower[] = {
    {P::yellow, P::_brown.b._3},        // yellow
    {P::white, P::white},               // white
    {P::red, P::white},                 // red
    {P::_green.light, P::_green.b._3},  // green
    {P::_blue.light, P::_blue.a._3},    // blue
};

// The blossoms of a stalk that bears several.
inline constexpr Color step_flower[] = {
    P::yellow,       // yellow
    P::white,        // white
    P::red,          // red
    P::_green.b._3,  // green
    P::_blue.a._3,   // blue
};

// Dark and light.
inline constexpr Tints<2> rose[] = {
    {P::_red._4, P::red},              // red
    {P::_pink.b._3, P::_pink.b._2},    // pink
    {P::_orange.b._3, P::_yellow._3},  // yellow
    {P::_grey._30, P::white},          // white
};

}
