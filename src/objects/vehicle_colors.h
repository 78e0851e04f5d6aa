#pragma once
#include "character/dressing/colors/tints.h"

// The paint of vehicles, ridden and as icons, from back to front. Each table counts the variants as the ids do.
namespace colors {

// clang-format off
inline constexpr Color bicycle[][3] = {
    {P::_grey._85, P::red, P::_grey._85}, {P::_grey._85, P::_orange.b._3, P::_grey._85},
    {P::_grey._85, P::_blue.b._3, P::_grey._85}, {P::_grey._85, P::_yellow._3, P::_grey._85},
    {P::_grey._85, P::_green.light, P::_grey._85}, {P::_grey._85, P::_blue.light, P::_grey._85},
    {P::_purple.b._2_5, P::_purple.b._2, P::_grey._85}, {P::_pink.a._1, P::_pink.a._2, P::_purple.b._2},
    {P::white, P::_grey._15, P::_grey._85}, {P::_orange.b._2, P::white, P::_grey._85},
    {P::_grey._85, P::_grey._80, P::_grey._85},
};
inline constexpr Color motorcycle[][2] = {
    {P::_red._4, P::red}, {P::_orange.a._4, P::_orange.a._3}, {P::_orange.b._3, P::_yellow._3},
    {P::_green.b._4, P::_green.b._3}, {P::_blue.b._4, P::_blue.b._2_75}, {P::_purple.b._3, P::_purple.b._2},
    {P::_pink.a._3, P::_pink.a._2}, {P::_grey._40, P::white}, {P::_grey._95, P::_grey._85},
};
inline constexpr Color car[][3] = {
    {P::_red._4, P::_red._3, P::_red._2}, {P::_blue.b._4, P::_blue.b._3, P::_blue.b._2},
    {P::_green.b._4, P::_green.b._3, P::_green.b._2}, {P::_pink.a._3, P::_pink.a._2, P::_pink.a._1},
};
// clang-format on

}  // namespace colors
