#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

// Flip-flops, sandals and slippers: the sole, dark and light, then the upper, dark and light.
inline constexpr Tints<4> shoe[] = {
    {P::_red._3_75, P::_red._2_5, P::_red._4_5, P::_red._3_5},                      // red
    {P::_orange.a._3_75, P::_orange.a._2_75, P::_orange.a._4_75, P::_orange.a._4},  // orgA
    {P::_orange.b._4, P::_orange.b._3, P::_orange.b._4_5, P::_orange.b._3_75},      // orgB
    {P::_yellow._4, P::_yellow._3, P::_yellow._4_75, P::_yellow._4},                // yew
    {P::_green.a._4, P::_green.a._3, P::_green.a._4_75, P::_green.a._4},            // grnA
    {P::_green.b._3_75, P::_green.b._2_75, P::_green.b._4_5, P::_green.b._3_75},    // grnB
    {P::_greenblue._3_5, P::_greenblue._2, P::_greenblue._4, P::_greenblue._3_25},  // gnbu
    {P::_blue.a._3_5, P::_blue.a._2, P::_blue.a._4_5, P::_blue.a._3_75},            // bluA
    {P::_blue.b._3_5, P::_blue.b._2_25, P::_blue.b._4_25, P::_blue.b._3_25},        // bluB
    {P::_purple.b._2_5, P::_purple.b._1_75, P::_purple.b._3_5, P::_purple.b._2_5},  // ppl
    {P::_pink.a._2_25, P::_pink.a._1, P::_pink.a._2_75, P::_pink.a._2},             // pnk
    {P::_brown.a._3, P::_brown.a._2, P::_brown.a._3_75, P::_brown.a._3},            // brnA
    {P::_brown.b._3_75, P::_brown.b._2_25, P::_brown.b._4_5, P::_brown.b._3_5},     // brnB
    {P::_grey._45, P::white, P::_grey._50, P::_grey._30},                           // wht
    {P::_grey._70, P::_grey._50, P::_grey._75, P::_grey._65},                       // gry
    {P::_grey._90, P::_grey._80, P::_grey._95, P::_grey._90},                       // blk
};

}
