#pragma once
#include "character/dressing/colors/tints.h"
#include "core/name.h"

// The coats of animals, alive and as icons. Each table counts the variants as the species' ids do, tiles and objects
// alike. Colours go from back to front, which is from dark to light.
namespace colors {

// clang-format off
inline constexpr Color wool[][3] = {  // white, three browns, black, pink
    {P::_grey._30, P::_grey._15, P::white}, {P::_brown.b._2, P::_brown.b._1, P::_brown.b._0},
    {P::_brown.b._3, P::_brown.b._2, P::_brown.b._1}, {P::_brown.b._4, P::_brown.b._3, P::_brown.b._2},
    {P::_grey._95, P::_grey._90, P::_grey._85}, {P::_pink.a._3, P::_pink.a._2, P::_pink.a._1},
};
inline constexpr struct Sheep { int wool; Word head; } sheep[] = {
    {0, "_White"}, {0, "_Black"}, {1, "_White"}, {1, "_Black"}, {2, "_White"}, {2, "_Black"}, {3, "_White"},
    {3, "_Black"}, {4, "_Black"}, {5, "_White"}, {5, "_Black"}, {5, "_Pink"},
};

inline constexpr struct Deer {
    Word main, ear;
    const char* antler = nullptr;  // its size, if it has one
    Color antlers[2] = {};
} deer[] = {
    {"_Body_BrnB_Antler_S", "_Pnk", "_S", {P::_brown.b._3, P::_brown.b._2}}, {"_Body_BrnB_Antler_S", "_Pnk"},
    {"_Body_BrnB_Speckle", "_BrnB", "_M", {P::_brown.b._3, P::_brown.b._2}}, {"_Body_BrnB_Speckle", "_BrnB"},
    {"_Body_BrnB_Speckle", "_Pnk", "_M", {P::_brown.b._3, P::_brown.b._2}}, {"_Body_BrnB_Speckle", "_Pnk"},
    {"_Body_BrnB_Lower_Wht", "_BrnB"}, {"_Body_BrnB_Lower_Head_Wht", "_BrnB"},
    {"_Body_BrnB", "_BrnB", "_M", {P::_brown.b._5, P::_brown.b._4}}, {"_Body_BrnB", "_BrnB"},
    {"_Body_BrnB_Tail_Wht", "_BrnB", "_M", {P::_brown.b._5, P::_brown.b._4}}, {"_Body_BrnB_Tail_Wht", "_BrnB"},
    {"_Body_BrnB_Face_BrnA", "_Wht", "_M", {P::_brown.b._3, P::_brown.b._2}}, {"_Body_BrnB_Face_BrnA", "_Wht"},
    {"_Body_BrnA", "_BrnA", "_M", {P::_brown.a._5, P::_brown.a._4}}, {"_Body_BrnA", "_BrnA"},
    {"_Body_BrnA_Tail_Wht", "_BrnA", "_M", {P::_brown.a._4, P::_brown.a._3}}, {"_Body_BrnA_Tail_Wht", "_BrnA"},
    {"_Body_BrnA_Face_Gry", "_Wht", "_M", {P::_brown.a._4, P::_brown.a._3}}, {"_Body_BrnA_Face_Gry", "_Wht"},
    {"_Body_OrgA", "_BrnA", "_M", {P::_brown.a._3, P::_brown.a._2}}, {"_Body_OrgA", "_BrnA"},
    {"_Body_Wht", "_Pnk", "_M", {P::_brown.b._4, P::_brown.b._3}},
    {"_Body_Wht", "_Pnk", "_M", {P::_grey._20, P::white}}, {"_Body_Wht", "_Pnk"},
    {"_Antler_L_BrnB", "_BrnB", "_L", {P::_brown.b._5, P::_brown.b._4}},
    {"_Antler_L_Blk", "_Wht", "_L", {P::_brown.b._2, P::_brown.b._1}},
};

inline constexpr Color sparrow[][2] = {
    {P::_brown.b._3, P::_brown.b._1}, {P::_red._3, P::_red._1}, {P::_orange.a._3, P::_orange.a._1},
    {P::_orange.b._3, P::_orange.b._1}, {P::_green.b._3, P::_green.b._1}, {P::_greenblue._3, P::_greenblue._1},
    {P::_blue.b._3, P::_blue.b._1}, {P::_purple.b._2, P::_purple.b._0_5}, {P::_pink.b._2, P::_pink.b._0_5},
    {P::_grey._60, P::_grey._30}, {P::_grey._80, P::_grey._50},
};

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

// A bat has other fur, coloured wings or coloured ears, or none of these.
inline constexpr struct Bat {
    static constexpr Color none{0, 0, 0, 0};
    Word base = "_Blk";
    const char* fur = nullptr;
    Color wings[2] = {none, none}, ear = none, eye = P::_grey._70;
} bat[] = {
    {}, {.eye = P::red}, {.fur = "_Other_Neck_BrnB_4"}, {.fur = "_Other_Full_BrnB_4", .eye = P::_grey._95},
    {.fur = "_Other_Neck_OrgB"}, {.fur = "_Other_Full_OrgB", .eye = P::_grey._95}, {.fur = "_Other_Neck_BrnB_1"},
    {.fur = "_Other_Full_BrnB_1", .eye = P::_grey._95}, {.fur = "_Other_Neck_BrnB_1_Body_BrnB_4"},
    {.fur = "_Other_Neck_BrnB_1_Full_BrnB_4", .eye = P::_grey._95}, {.wings = {P::_red._4, P::_red._3}},
    {.wings = {P::_orange.a._4_25, P::_orange.a._3_25}}, {.wings = {P::_orange.b._4_5, P::_orange.b._3_5}},
    {.wings = {P::_yellow._5, P::_yellow._4}}, {.wings = {P::_green.a._4_75, P::_green.a._3_75}},
    {.wings = {P::_green.b._4_75, P::_green.b._3_75}}, {.wings = {P::_greenblue._4_75, P::_greenblue._3_75}},
    {.wings = {P::_blue.a._5, P::_blue.a._4}}, {.wings = {P::_blue.b._4_5, P::_blue.b._3_5}},
    {.wings = {P::_purple.b._3_5, P::_purple.b._2_5}}, {.wings = {P::_pink.a._4_25, P::_pink.a._3_25}},
    {.wings = {P::_pink.b._4, P::_pink.b._3}}, {.wings = {P::_brown.a._4, P::_brown.a._3}},
    {.wings = {P::_brown.b._5, P::_brown.b._4}}, {.wings = {P::_grey._85, P::_grey._75}}, {.ear = P::_pink.a._2},
    {.base = "_Gry", .ear = P::_pink.a._2, .eye = P::_grey._95},
    {.base = "_Wht", .ear = P::_grey._95, .eye = P::_grey._95},
    {.base = "_Wht", .ear = P::_yellow._3_25, .eye = P::_grey._95}, {.eye = P::_orange.a._3},
    {.eye = P::_orange.b._3_25}, {.eye = P::_yellow._3_25}, {.eye = P::_green.a._3_25}, {.eye = P::_green.b._3},
    {.eye = P::_green.light}, {.eye = P::_greenblue._2_25}, {.eye = P::_blue.a._3_25}, {.eye = P::_blue.b._2_75},
    {.eye = P::_blue.light}, {.eye = P::_purple.b._2_75}, {.eye = P::_purple.light}, {.eye = P::_pink.a._2_25},
    {.eye = P::_brown.b._2}, {.eye = P::white},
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
