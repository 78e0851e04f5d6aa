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

inline constexpr Color ladybug[][3] = {  // each for two ids: plain and flecked
    {P::_red._3, P::_red._2, P::_red._1}, {P::_red._4, P::_red._3, P::_red._2},
    {P::_red._5_25, P::_red._4, P::_red._3_25}, {P::_orange.a._3, P::_orange.a._2, P::_orange.a._1_25},
    {P::_orange.a._3_75, P::_orange.a._3, P::_orange.a._2}, {P::_orange.a._5, P::_orange.a._4, P::_orange.a._3_25},
    {P::_orange.b._3_5, P::_orange.b._2, P::_orange.b._1}, {P::_orange.b._3_75, P::_orange.b._3, P::_orange.b._1_75},
    {P::_orange.b._5_25, P::_orange.b._4, P::_orange.b._3_5}, {P::_yellow._3_75, P::_yellow._3, P::_yellow._0_5},
    {P::_orange.b._2_75, P::_yellow._3, P::_yellow._0_5}, {P::_green.a._3_5, P::_green.a._2, P::_green.a._0_75},
    {P::_green.a._4, P::_green.a._3, P::_green.a._1_5}, {P::_green.a._5_25, P::_green.a._4, P::_green.a._3_25},
    {P::_green.b._3_25, P::_green.b._2, P::_green.b._1}, {P::_green.b._4, P::_green.b._3, P::_green.b._2},
    {P::_green.b._5, P::_green.b._4, P::_green.b._3_25}, {P::_greenblue._2_75, P::_greenblue._1, P::_greenblue._0_5},
    {P::_greenblue._3_75, P::_greenblue._2, P::_greenblue._1},
    {P::_greenblue._4_25, P::_greenblue._3, P::_greenblue._1_75}, {P::_blue.a._3, P::_blue.a._1, P::_blue.a._0_5},
    {P::_blue.a._3_75, P::_blue.a._2, P::_blue.a._1}, {P::_blue.a._4_25, P::_blue.a._3, P::_blue.a._1_75},
    {P::_blue.b._3_25, P::_blue.b._2, P::_blue.b._1_25}, {P::_blue.b._4, P::_blue.b._3, P::_blue.b._2_25},
    {P::_blue.b._5, P::_blue.b._4, P::_blue.b._3}, {P::_purple.b._2, P::_purple.b._1, P::_purple.b._0_25},
    {P::_purple.b._2_75, P::_purple.b._2, P::_purple.b._1_25},
    {P::_purple.b._4_25, P::_purple.b._3, P::_purple.b._2_25}, {P::_pink.a._2, P::_pink.a._1, P::_pink.a._0_25},
    {P::_pink.a._3, P::_pink.a._2, P::_pink.a._1_25}, {P::_pink.a._4, P::_pink.a._3, P::_pink.a._2_25},
    {P::_brown.a._2, P::_brown.a._1, P::_brown.a._0_25}, {P::_brown.a._3, P::_brown.a._2, P::_brown.a._1_25},
    {P::_brown.a._4, P::_brown.a._3, P::_brown.a._2_25}, {P::_brown.a._5, P::_brown.a._4, P::_brown.a._3_25},
    {P::_brown.b._2_25, P::_brown.b._1, P::_brown.b._0_25}, {P::_brown.b._3_25, P::_brown.b._2, P::_brown.b._1},
    {P::_brown.b._4_25, P::_brown.b._3, P::_brown.b._2}, {P::_brown.b._5_25, P::_brown.b._4, P::_brown.b._3},
    {P::_grey._30, P::_grey._10, P::white}, {P::_grey._55, P::_grey._30, P::_grey._15},
    {P::_grey._65, P::_grey._50, P::_grey._40}, {P::_grey._80, P::_grey._70, P::_grey._60},
    {P::_grey._90, P::_grey._85, P::_grey._75},
};

inline constexpr struct Spider { Word back, front; Color body = P::white, eye = P::_grey._95; } spider[] = {
    {"_Wht", "_Blk", P::_grey._95, P::_grey._70}, {"_Wht", "_Blk", P::_grey._95, P::red}, {"_BrnB_3", "_BrnB_3_Blk"},
    {"_BrnB_4", "_BrnB_4_Blk"}, {"_BrnB_5", "_BrnB_5_Blk"}, {"_BrnB_2", "_BrnB_2"}, {"_BrnB_3", "_BrnB_3"},
    {"_BrnB_4", "_BrnB_4"}, {"_BrnB_5", "_BrnB_5"}, {"_Gry_Dark", "_Gry_Dark"}, {"_Gry_Light", "_Gry_Light"},
    {"_Blk_Red", "_Red"}, {"_BrnB_5", "_BrnB_OrgA"}, {"_OrgA_3", "_OrgA_3"}, {"_OrgA_4", "_OrgA_4"}, {"_Yew", "_Yew"},
    {"_GrnA_3", "_GrnA_3"}, {"_GrnA_4", "_GrnA_4"}, {"_BluB_2", "_BluB_2"}, {"_BluB_4", "_BluB_4"},
    {"_Ppl", "_Ppl_3_Blk"}, {"_Wht", "_Blk_OrgA_Blk", P::_grey._95, P::_grey._70},
    {"_Wht", "_Blk_OrgA_Wht", P::_grey._95, P::_grey._70}, {"_Wht", "_Blk_Wht", P::_grey._95, P::_grey._70},
    {"_Wht", "_Blk_OrgA", P::_grey._95, P::_grey._70}, {"_Wht", "_Blk_OrgB", P::_grey._95, P::_grey._70},
    {"_Wht", "_Blk_Yew", P::_grey._95, P::_grey._70}, {"_Wht", "_Blk_BluA", P::_grey._95, P::_grey._70},
    {"_Gry_Middle", "_BluB_Red_OrgB"}, {"_Gry_Middle", "_OrgB_Gnbu_Gry"}, {"_Gry_Middle", "_Gnbu_OrgA"},
    {"_Gry_Middle", "_BluA_Blk"}, {"_Gry_Middle", "_BluB_OrgB"}, {"_Gry_Middle", "_Ppl_2_Blk"},
};

inline constexpr Color cockroach[][3] = {
    {P::_brown.b._5, P::_brown.b._4, P::_brown.b._3}, {P::_grey._95, P::_grey._90, P::_brown.b._5},
    {P::_orange.a._5, P::_orange.a._4, P::_brown.b._3_25}, {P::_yellow._6, P::_yellow._5_25, P::_yellow._4_75},
};
// clang-format on

}  // namespace colors
