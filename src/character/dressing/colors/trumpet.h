#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

// The mouthpiece; the bell, dark and light; the tubes, dark and light.
inline constexpr Tints<5> trumpet[] = {
    {P::_grey._5, P::_orange.b._3, P::_yellow._3, P::_orange.b._3, P::_yellow._3},                       // golden
    {P::_grey._5, P::_grey._40, P::_grey._5, P::_grey._40, P::_grey._5},                                 // silver
    {P::_green.light, P::_green.a._3, P::_green.light, P::_green.a._3, P::_green.light},                 // green_Light
    {P::_blue.light, P::_blue.a._2, P::_blue.light, P::_blue.a._2, P::_blue.light},                      // blue_Light
    {P::_red._1_75, P::red, P::_red._1_75, P::red, P::_red._1_75},                                       // red
    {P::_orange.b._2_25, P::_orange.b._3_5, P::_orange.b._2_25, P::_orange.b._3_5, P::_orange.b._2_25},  // orange_B
    {P::_green.a._2, P::_green.a._3_5, P::_green.a._2, P::_green.a._3_5, P::_green.a._2},                // green_A
    {P::_blue.a._0_75, P::_blue.a._2_25, P::_blue.a._0_75, P::_blue.a._2_25, P::_blue.a._0_75},          // blue_A
    {P::_purple.b._1, P::_purple.b._2, P::_purple.b._1, P::_purple.b._2, P::_purple.b._1},               // purple_B
    {P::_pink.a._0_75, P::_pink.a._2, P::_pink.a._0_75, P::_pink.a._2, P::_pink.a._0_75},                // pink_A
    {P::_grey._75, P::_grey._90, P::_grey._75, P::_grey._90, P::_grey._75},                              // black
    {P::_grey._5, P::_grey._40, P::_grey._5, P::_orange.b._3, P::_yellow._3},  // yellow__White
    {P::_orange.b._2_25, P::_orange.b._3_5, P::_orange.b._2_25, P::_orange.b._3, P::_yellow._3},  // yellow__Orange_B
    {P::_green.light, P::_green.a._3, P::_green.light, P::_orange.b._3, P::_yellow._3},  // yellow__Green_Light
    {P::_blue.a._0_75, P::_blue.a._2_25, P::_blue.a._0_75, P::_blue.a._2, P::_blue.light},  // blue_Light__Blue_A
    {P::_red._1_75, P::red, P::_red._1_75, P::_pink.a._2, P::_pink.a._0_75},                             // pink_A__Red
    {P::_red._1_75, P::red, P::_red._1_75, P::_grey._90, P::_grey._75},                                  // black__Red
};

}
