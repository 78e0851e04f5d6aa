#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

// The stick, dark and light, then the straw, dark and light.
inline constexpr Tints<4> soft_broom[] = {
    {P::_brown.b._3, P::_brown.b._2, P::_brown.b._2, P::_orange.b._2},  // brown_B.brown_B
    {P::red, P::_red._2, P::_brown.b._2, P::_orange.b._2},              // brown_B.red
    {P::_brown.b._2, P::_brown.b._1, P::_orange.b._3, P::_yellow._3},   // yellow.brown_B
    {P::_grey._95, P::_grey._85, P::_orange.b._3, P::_yellow._3},       // yellow.black
};

inline constexpr Color color_broom_stick = P::_grey._95;

// The bristles, dark and light, then the trim of the stick.
inline constexpr Tints<3> color_broom[] = {
    {P::red, P::_red._1_5, P::_red._1_5},                      // red
    {P::_orange.a._3, P::_orange.b._2_5, P::_orange.b._2_5},   // orange
    {P::_orange.b._3, P::_yellow._3, P::_yellow._3},           // yellow
    {P::_green.b._3, P::_green.light, P::_green.light},        // green
    {P::_blue.a._2, P::_blue.light, P::_blue.light},           // blue
    {P::_purple.b._2_75, P::_purple.light, P::_purple.light},  // purple
    {P::_pink.a._2, P::_pink.a._0_75, P::_pink.a._0_75},       // pink
    {P::_grey._85, P::_brown.a._3, P::_grey._50},              // black
    {P::_grey._30, P::white, P::white},                        // white
};

}
