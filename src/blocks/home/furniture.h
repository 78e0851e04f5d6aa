#pragma once
#include "core/palette.h"

// The woods and paints of cabinets, tables, chairs and teapoys.
namespace finish {

using P = struct _Palette;
struct Pair {
    Color back, front;
    Color thin;  // a thin table top has so little of `back` that it takes a darker one
};

// clang-format off
inline constexpr Pair
    red{P::_red._3, P::_red._2, P::_red._3_5},
    orange_B{P::_orange.b._3, P::_orange.b._2, P::_orange.b._3_5},
    green_A{P::_green.a._3, P::_green.a._2, P::_green.a._3_5},
    blue_B{P::_blue.b._2_75, P::_blue.b._1_75, P::_blue.b._3_25},
    pink_A{P::_pink.a._1_75, P::_pink.a._1, P::_pink.a._2_25},
    brown_A_2{P::_brown.a._1_75, P::_brown.a._0_75, P::_brown.a._2_25},
    brown_A_3{P::_brown.a._2_75, P::_brown.a._1_75, P::_brown.a._3_25},
    brown_A_4{P::_brown.a._3_75, P::_brown.a._2_5, P::_brown.a._4_25},
    brown_A_5{P::_brown.a._4_5, P::_brown.a._3, P::_brown.a._5},
    brown_B_1{P::_brown.b._1_25, P::_brown.b._0, P::_brown.b._1_75},
    brown_B_2{P::_brown.b._1_75, P::_brown.b._0_75, P::_brown.b._2_25},
    brown_B_3{P::_brown.b._2_75, P::_brown.b._1_75, P::_brown.b._3_25},
    brown_B_4{P::_brown.b._3_75, P::_brown.b._2_5, P::_brown.b._4_25},
    brown_B_5{P::_brown.b._4_5, P::_brown.b._3, P::_brown.b._5},
    white{P::_grey._20, P::white, P::_grey._40},
    grey_Light{P::_grey._50, P::_grey._30, P::_grey._60},
    grey_Dark{P::_grey._65, P::_grey._50, P::_grey._75},
    black{P::_grey._85, P::_grey._70, P::_grey._90};
// clang-format on

}  // namespace finish
