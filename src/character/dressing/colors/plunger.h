#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

// Dark and light.
inline constexpr Tints<2> plunger_head[] = {
    {P::_red._3, P::_red._2},          // red
    {P::_green.b._4, P::_green.b._3},  // grnB
    {P::_blue.b._3, P::_blue.b._2},    // bluB
    {P::_pink.a._2, P::_pink.a._1},    // pnk
    {P::_brown.b._4, P::_brown.b._3},  // brnB
    {P::_grey._85, P::_grey._75},      // blk
};

// The pole, then the head, dark and light. Variant counts through a Plunger_.
constexpr Tints<3> plunger(int Variant) {
    constexpr int heads = std::size(plunger_head);
    if (Variant == 3 * heads) return {P::_red._3, P::_grey._85, P::_grey._75};
    const auto [dark, light] = plunger_head[Variant % heads];
    const Color poles[] = {P::skin, P::_grey._5, dark};
    return {poles[Variant / heads], dark, light};
}

}
