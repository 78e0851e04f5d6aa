#pragma once
#include <span>

#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

// What is in a glass, dark and light.
inline constexpr Tints<2> long_glass[] = {
    {P::_blue.a._1, P::_blue.a._0},      // blue_A
    {P::white, P::white},                // white
    {P::_brown.b._3, P::_brown.b._2},    // brown_B
    {P::red, P::_red._2},                // red
    {P::_orange.b._3, P::_orange.b._2},  // orange_B
    {P::_yellow._3, P::_yellow._1},      // yellow
    {P::_green.a._3, P::_green.a._2},    // green_A
    {P::_purple.b._2, P::_purple.b._1},  // purple_B
};

// Wine.
inline constexpr Tints<2> wine_glass[] = {
    {P::_red._5, P::_red._4},            // red_Dark
    {P::red, P::_red._2},                // red
    {P::_orange.b._3, P::_orange.b._2},  // orange_B
    {P::_yellow._3, P::_yellow._1},      // yellow
    {P::_green.a._3, P::_green.a._2},    // green_A
    {P::_purple.b._2, P::_purple.b._1},  // purple_B
};

// Juice comes in the colours of wine, but for the first.
inline constexpr auto juice_glass = std::span(wine_glass).subspan<1>();

}
