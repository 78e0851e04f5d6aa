#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

// Its body, from dark to light.
inline constexpr Tints<3> oil_lamp[] = {
    {P::_brown.b._3, P::_brown.b._2, P::_brown.b._1},  // brown_b_light
    {P::_brown.b._4, P::_brown.b._3, P::_brown.b._2},  // brown_b_dark
    {P::_grey._50, P::_grey._30, P::white},            // white
    {P::_grey._70, P::_grey._50, P::_grey._30},        // grey
    {P::_grey._95, P::_grey._85, P::_grey._75},        // black
};

}
