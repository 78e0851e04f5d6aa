#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

// Its back flickers between the first two; the third is its front.
inline constexpr Tints<3> flame[] = {
    {P::_orange.a._3, P::_orange.a._3_25, P::yellow},             // yellow
    {P::_red._3, P::_red._3_25, P::_orange.b._2_25},              // red
    {P::_green.b._4, P::_green.b._4_25, P::_green.light},         // green
    {P::_blue.b._2_75, P::_blue.b._3, P::_blue.light},            // blue
    {P::_purple.b._2_75, P::_purple.b._3, P::_purple._light._1},  // purple
    {P::_grey._35, P::_grey._40, P::white},                       // white
};

// The back and the front of a flame in step 1 or 2.
constexpr Tints<2> flame_at(int Flame, int Step) { return {flame[Flame][Step == 1 ? 0 : 1], flame[Flame][2]}; }

// The light around it at night.
inline constexpr Color flame_glow[] = {P::_yellow._1_5, P::_red._2_25, P::_green.light, P::_blue.light,
                                       P::_purple._light._1, P::white};

}
