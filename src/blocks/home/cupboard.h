#pragma once
#include "core/palette.h"

// The wood and the lines of cupboards in kitchen and bathroom, in the order of a Cupboard_.
// clang-format off
inline constexpr Color cupboard_Colors[][2] = {
    {_Palette::white, _Palette::_grey._30},
    {_Palette::_red._2_5, _Palette::_red._3_5},
    {_Palette::_green.a._3, _Palette::_green.a._4},
    {_Palette::_greenblue._2, _Palette::_greenblue._3_5},
    {_Palette::_blue.a._3, _Palette::_blue.a._4},
    {_Palette::_purple.b._1_5, _Palette::_purple.b._2_25},
    {_Palette::_pink.a._1, _Palette::_pink.a._2},
    {_Palette::_brown.a._1, _Palette::_brown.a._2},
    {_Palette::_brown.b._1_5, _Palette::_brown.b._2_5},
};
// clang-format on
