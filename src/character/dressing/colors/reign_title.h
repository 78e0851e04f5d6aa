#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

inline constexpr Color reign_title_ink = P::_grey._95;

// The frame of the board.
inline constexpr Color reign_title[] = {P::_brown.b._1, P::_brown.b._2, P::_brown.b._3, P::_brown.b._4, P::_brown.b._5,
                                        P::_purple.b._3};

}
