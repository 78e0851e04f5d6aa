#pragma once
#include "character/dressing/colors/tints.h"

// The darker and the lighter colour of each plain ball, square and capsule.
namespace colors {

inline constexpr Color ball[][2] = {
    {P::_red._3, P::_red._1},              // red
    {P::_orange.a._3, P::_orange.a._1},    // orange_A
    {P::_orange.b._3, P::_orange.b._1_5},  // orange_B
    {P::_yellow._3, P::_yellow._0_5},      // yellow
    {P::_green.a._3, P::_green.a._1},      // green_A
    {P::_green.b._3, P::_green.b._1},      // green_B
    {P::_blue.b._3, P::_blue.b._1},        // blue
    {P::_purple.b._2_5, P::_purple.b._1},  // purple
    {P::_pink.b._2, P::_pink.b._0_5},      // pink
    {P::_brown.b._3, P::_brown.b._1},      // brown_B
    {P::_grey._85, P::_grey._65},          // black
    {P::_grey._10, P::white},              // white
};
inline constexpr Color square[][2] = {
    {P::_red._3, P::_red._2},                // red
    {P::_orange.a._3, P::_orange.a._2},      // orange_A
    {P::_orange.b._3, P::_orange.b._2},      // orange_B
    {P::_yellow._3, P::_yellow._1},          // yellow
    {P::_green.a._3, P::_green.a._2},        // green_A
    {P::_green.b._3, P::_green.b._2},        // green_B
    {P::_blue.b._3, P::_blue.b._2},          // blue
    {P::_purple.b._2_5, P::_purple.b._1_5},  // purple
    {P::_pink.b._2, P::_pink.b._1},          // pink
    {P::_brown.b._3, P::_brown.b._2},        // brown_B
    {P::_grey._85, P::_grey._75},            // black
    {P::_grey._20, P::white},                // white
};
inline constexpr Color gacha_ball[][2] = {
    {P::_red._4, P::_red._3},               // red
    {P::_orange.a._4, P::_orange.a._3},     // orange_A
    {P::_orange.b._4, P::_orange.b._3},     // orange_B
    {P::_orange.b._3, P::_yellow._3},       // yellow
    {P::_green.a._4, P::_green.a._3},       // green_A
    {P::_green.b._4, P::_green.b._3},       // green_B
    {P::_greenblue._4, P::_greenblue._3},   // greenblue
    {P::_blue.a._4, P::_blue.a._3},         // blue_A
    {P::_blue.b._4, P::_blue.b._3},         // blue_B
    {P::_purple.b._3, P::_purple.b._2_25},  // purple
    {P::_pink.b._2_75, P::_pink.b._2},      // pink
    {P::_brown.b._4, P::_brown.b._3},       // brown_B
    {P::_grey._65, P::_grey._55},           // grey
    {P::_grey._90, P::_grey._85},           // black
};

}
