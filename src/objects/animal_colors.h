#pragma once
#include "character/dressing/colors/tints.h"
#include "core/name.h"

// The coats of animals, alive and as icons. Each table counts the variants as the species' ids do, tiles and objects
// alike. Colours go from back to front, which is from dark to light.
namespace colors {

// clang-format off
inline constexpr Color fish[][2] = {  // of each size
    {P::_red._2_5, P::_red._1}, {P::_orange.a._2, P::_orange.b._1}, {P::_orange.b._2, P::_yellow._3},
    {P::_green.a._3, P::_green.a._1}, {P::_green.b._3, P::_green.b._2}, {P::_greenblue._3, P::_greenblue._1},
    {P::_blue.a._2, P::_blue.a._1}, {P::_blue.b._2_5, P::_blue.b._1}, {P::_purple.b._2, P::_purple.b._1},
    {P::_pink.b._2, P::_pink.b._1}, {P::_brown.b._2_5, P::_brown.b._1}, {P::_grey._50, P::_grey._30},
    {P::_grey._70, P::_grey._50}, {P::_grey._15, P::white},
};

inline constexpr struct Turtle { Word body; Color bottom, top[2]; } turtle[] = {
    {"_Green_B", P::_brown.b._2, {P::_brown.b._4, P::_brown.b._3}},
    {"_Green_B", P::_brown.a._2, {P::_brown.a._4, P::_brown.a._3}},
    {"_Green_B", P::_brown.b._2, {P::_green.b._4, P::_green.b._3}},
    {"_Brown_A", P::_brown.b._2, {P::_brown.b._4, P::_brown.b._3}},
    {"_Brown_A", P::_brown.a._2, {P::_brown.a._4, P::_brown.a._3}},
    {"_Brown_A", P::_brown.b._2, {P::_green.b._4, P::_green.b._3}},
    {"_Skin", P::_brown.b._2, {P::_green.b._4, P::_green.b._3}}, {"_Skin", P::_brown.b._2, {P::_red._3, P::_red._2}},
    {"_Skin", P::_brown.b._2, {P::_orange.a._3, P::_orange.a._2}},
    {"_Skin", P::_brown.b._2, {P::_orange.b._3, P::_yellow._3}},
    {"_Skin", P::_brown.b._2, {P::_blue.a._4, P::_blue.a._3}},
    {"_Skin", P::_brown.b._2, {P::_purple.b._3, P::_purple.b._2}},
    {"_Skin", P::_brown.b._2, {P::_pink.a._3, P::_pink.a._2}}, {"_Grey", P::_grey._60, {P::_grey._75, P::_grey._60}},
};

inline constexpr Color crab[][2] = {
    {P::_orange.a._4, P::_orange.a._3}, {P::_red._4, P::red}, {P::_orange.b._4, P::_orange.b._3},
    {P::_orange.b._3, P::_yellow._3}, {P::_green.a._4, P::_green.a._3}, {P::_green.b._4, P::_green.b._3},
    {P::_greenblue._4, P::_greenblue._3}, {P::_blue.b._3, P::_blue.b._2_25}, {P::_purple.b._3, P::_purple.b._2_25},
    {P::_pink.b._2_75, P::_pink.b._2}, {P::_brown.a._3, P::_brown.a._2}, {P::_brown.b._3, P::_brown.b._2},
    {P::_grey._85, P::_grey._75}, {P::_grey._30, P::white},
};
// clang-format on

}  // namespace colors
