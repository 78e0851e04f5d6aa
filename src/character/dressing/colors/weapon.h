#pragma once
#include "character/dressing/colors/tints.h"
// clang-format off

namespace colors {

inline constexpr Color light_saber_hilt = P::_grey._95;

// The rim of the blade and its core.
inline constexpr Tints<2> light_saber[] = {
    {P::_red._2, P::_red._0},             // red
    {P::_orange.b._2, P::_yellow._0_75},  // yellow
    {P::_green.b._2, P::_green.a._0},     // green
    {P::_blue.a._2, P::_blue.a._0},       // blue
    {P::_purple.b._1, P::_purple.b._0},   // purple
    {P::_pink.a._2, P::white},            // pink
    {P::_grey._50, P::white},             // white
};

// The light around it.
inline constexpr Color light_saber_glow[] = {
    P::red,                // red
    P::_orange.b._3,       // yellow
    P::_green.light,       // green
    P::_blue.light,        // blue
    P::_purple._light._1,  // purple
    P::_pink.a._0_75,      // pink
    P::_grey._30,          // white
};

// Its trim, dark and light.
inline constexpr Tints<2> laser_gun[] = {
    {P::red, P::_red._2},                     // red
    {P::_orange.b._3, P::yellow},             // yellow
    {P::_green.b._3, P::_green.light},        // green
    {P::_blue.a._3, P::_blue.light},          // blue
    {P::_purple.b._3, P::_purple._light._1},  // purple
    {P::_pink.b._2, P::_pink.b._0_75},        // pink
    {P::_grey._30, P::white},                 // white
};

}
