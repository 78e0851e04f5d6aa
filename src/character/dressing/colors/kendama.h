#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

// From dark to light.
inline constexpr Tints<3> kendama_ball[] = {
    {P::_red._3_75, P::_red._3, P::_red._1_75},                    // red
    {P::_orange.a._3_75, P::_orange.a._2_75, P::_orange.a._1_75},  // orgA
    {P::_orange.b._3_75, P::_orange.b._3, P::_orange.b._1_75},     // orgB
    {P::_yellow._3_75, P::_yellow._3, P::_yellow._0_25},           // yew
    {P::_green.a._3_75, P::_green.a._3, P::_green.a._2},           // grnA
    {P::_green.b._3_75, P::_green.b._3, P::_green.b._2},           // grnB
    {P::_blue.a._3_5, P::_blue.a._2, P::_blue.a._1},               // bluA
    {P::_blue.b._3_5, P::_blue.b._2_25, P::_blue.b._1_5},          // bluB
    {P::_purple.b._2_75, P::_purple.b._2, P::_purple.b._1},        // ppl
    {P::_pink.a._2_25, P::_pink.a._1_25, P::_pink.a._0_5},         // pnk
    {P::_brown.a._2_5, P::_brown.a._1_75, P::_brown.a._1},         // brnA
    {P::_brown.b._3_25, P::_brown.b._2_25, P::_brown.b._1_25},     // brnB
    {P::_grey._40, P::_grey._20, P::white},                        // wht
    {P::_grey._90, P::_grey._80, P::_grey._65},                    // blk
};

// Dark and light.
inline constexpr Tints<2> kendama_body[] = {
    {P::_brown.b._1_25, P::skin},      // brn0
    {P::_brown.b._2, P::_brown.b._1},  // brn1
    {P::_grey._30, P::white},          // wht
    {P::_grey._90, P::_grey._75},      // blk
};

// The body after the last of those has the colour of its ball.
constexpr Tints<2> kendama(int Body, int Ball) {
    if (Body < std::ssize(kendama_body)) return kendama_body[Body];
    return {kendama_ball[Ball][0], kendama_ball[Ball][1]};
}

}
