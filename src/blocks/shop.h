#pragma once
#include "character/dressing/colors/tints.h"

namespace colors {

// The coloured half of a capsule, back and front: as an icon, and rolling about.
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
