/*
 * Finds the colours of a large Easter egg from its tile id. `of` tests which group the id belongs
 * to, takes the row at the id's offset within that group, and returns it as a Shell of ground,
 * pattern and flower middles. What a group doesn't set stays at the Shell's defaults, white and
 * pollen. Since rows are found by offset alone, the order and number of rows in a table must match
 * the ids of its group.
 */
#pragma once
#include "core/palette.h"
#include "world/tiles/ids.h"

// The colours of a large Easter egg, each from light to dark, in the order of their ids.
namespace egg_colors {

using P = struct _Palette;
using Tones = std::array<Color, 3>;

// clang-format off
inline constexpr Tones white{P::white, P::_grey._20, P::_grey._45}, skin{P::skin, P::_skin._4, P::_skin._5_5},
    pollen{P::_yellow._1_75, P::_yellow._3_25, P::_yellow._4};

// Twelve grounds for eggs of one colour. The last row mixes a yellow light tone with orange middle
// and dark ones, so a row need not stay within one hue.
inline constexpr Tones plain[] = {
    {P::_red._2_5, P::_red._3_25, P::_red._4},
    {P::_orange.a._2_5, P::_orange.a._3, P::_orange.a._3_75},
    {P::_orange.b._2_75, P::_orange.b._3_25, P::_orange.b._4},
    {P::_yellow._3, P::_yellow._3_5, P::_yellow._4_5},
    {P::_green.a._2_75, P::_green.a._3_5, P::_green.a._4_25},
    {P::_green.b._2_75, P::_green.b._3_5, P::_green.b._4_25},
    {P::_blue.a._1_5, P::_blue.a._2_5, P::_blue.a._3_75},
    {P::_blue.b._2_25, P::_blue.b._2_75, P::_blue.b._3_75},
    {P::_purple.b._1_5, P::_purple.b._2, P::_purple.b._2_5},
    {P::_pink.a._1, P::_pink.a._1_5, P::_pink.a._2_25},
    {P::_brown.b._2_75, P::_brown.b._3_5, P::_brown.b._4_5},
    {P::_yellow._3, P::_orange.b._2_25, P::_orange.b._3_75},
};

// On a white shell.
inline constexpr Tones bands[] = {
    {P::_red._1_25, P::_red._2, P::_red._2_5},
    {P::_orange.b._1_75, P::_orange.b._2_75, P::_orange.b._3_75},
    {P::_green.a._2, P::_green.a._3, P::_green.a._3_75},
    {P::_green.b._1_75, P::_green.b._2_5, P::_green.b._3_5},
    {P::_blue.a._1, P::_blue.a._1_5, P::_blue.a._3},
    {P::_blue.b._1, P::_blue.b._1_5, P::_blue.b._2_5},
    {P::_purple.b._0_5, P::_purple.b._1, P::_purple.b._1_75},
    {P::_pink.a._0_5, P::_pink.a._1, P::_pink.a._1_75},
};
// These go on white too, but belong to another id group than the bands and have rows of their own:
// eleven here, eight there. A row added to one table doesn't shift the other.
inline constexpr Tones speckles[] = {
    {P::_red._1, P::_red._1_5, P::_red._2},
    {P::_orange.b._1_5, P::_orange.b._2_25, P::_orange.b._3_5},
    {P::_yellow._1_5, P::_yellow._3_25, P::_yellow._3_75},
    {P::_green._light._1_5, P::_green._light._3_5, P::_green._light._5},
    {P::_green.b._1_5, P::_green.b._2_25, P::_green.b._3_25},
    {P::_blue._light._1_5, P::_blue._light._3_5, P::_blue._light._5},
    {P::_blue.a._0_75, P::_blue.a._1_25, P::_blue.a._2},
    {P::_blue.b._0_75, P::_blue.b._1_25, P::_blue.b._2},
    {P::_purple.b._0_75, P::_purple.b._1_25, P::_purple.b._1_75},
    {P::_pink.a._0_75, P::_pink.a._1_25, P::_pink.a._1_75},
    {P::_brown.b._0_5, P::_brown.b._1_25, P::_brown.b._2_5},
};

// Under white speckles or flowers.
inline constexpr Tones grounds[] = {
    {P::_red._2, P::_red._2_5, P::_red._3_75},
    {P::_orange.b._2, P::_orange.b._3, P::_orange.b._4},
    {P::_green.a._2, P::_green.a._3, P::_green.a._4},
    {P::_green.b._2_25, P::_green.b._3_25, P::_green.b._4_25},
    {P::_blue.a._1, P::_blue.a._2_25, P::_blue.a._3_5},
    {P::_blue.b._1_5, P::_blue.b._2_25, P::_blue.b._3_25},
    {P::_purple.b._0_5, P::_purple.b._1_25, P::_purple.b._2},
    {P::_pink.a._0_25, P::_pink.a._1, P::_pink.a._1_75},
};

// Each row holds two sets of tones for one egg: first the ground, then the waves upon it.
inline constexpr Tones waves[][2] = {
    {{P::red, P::_red._3_5, P::_red._4_75},
     {P::_orange.a._2_75, P::_orange.a._3_5, P::_orange.a._4_75}},
    {{P::_orange.a._3, P::_orange.a._3_75, P::_orange.a._4_75},
     {P::_orange.b._3_25, P::_orange.b._3_75, P::_orange.b._5}},
    {{P::_orange.b._2_75, P::_orange.b._3_5, P::_orange.b._4_5},
     {P::_yellow._3_25, P::_yellow._3_75, P::_yellow._4_5}},
    {{P::_green.b._3, P::_green.b._3_75, P::_green.b._4_75},
     {P::_green.a._2_75, P::_green.a._3_25, P::_green.a._4_5}},
    {{P::_blue.b._2_25, P::_blue.b._3, P::_blue.b._4},
     {P::_blue.a._2, P::_blue.a._3, P::_blue.a._4_25}},
    {{P::_purple.a._2_25, P::_purple.a._2_75, P::_purple.a._3_75},
     {P::_purple.b._1_5, P::_purple.b._2, P::_purple.b._2_75}},
    {{P::_pink.b._2, P::_pink.b._2_5, P::_pink.b._3_75},
     {P::_pink.a._0_75, P::_pink.a._1_5, P::_pink.a._2_25}},
};
// clang-format on

struct Shell {
    // The order of members matters: Build in the layout reads a Shell as nine colours in a row and
    // hands them to the sprites as coats. The defaults let `of` name only what differs.
    Tones ground, pattern = white, flower_Middles = pollen;
};

constexpr Shell of(int id) {
    constexpr auto& egg = _Tile::id.easter.egg;
    // The third id of a group has offset 2 and gets the third row. There is no check of the range
    // here, so a group that gains an id needs a new row in its table, at the same place. The
    // result is a reference, which lets `waves` give back its pair without a copy.
    const auto row = [id](const auto& table, const auto& group) -> auto& { return table[id - first_of(group)]; };
    // Only the ground is given, so the pattern is left white.
    if (in(egg._color, id)) return {row(plain, egg._color)};
    // Here it is the other way round: the ground is white and the table colours the pattern.
    if (in(egg.combine, id)) return {white, row(bands, egg.combine)};
    if (in(egg.speckle.white, id)) return {white, row(speckles, egg.speckle.white)};
    // Shares its table with the flowers below. A change to `grounds` therefore shows on both
    // kinds, and both groups must keep the same order of colours.
    if (in(egg.speckle._color, id)) return {row(grounds, egg.speckle._color)};
    if (in(egg.flower, id)) return {row(grounds, egg.flower)};
    // Both colours come from the same row, so ground and waves of one egg can't be paired anew
    // without editing the table.
    if (in(egg.wave, id)) return {row(waves, egg.wave)[0], row(waves, egg.wave)[1]};
    // Whatever is in none of the groups ends here. One id gets the skin tones, and any other a
    // white ground under the default white pattern, so an unknown id still yields a drawable
    // Shell.
    return {id == egg.origin.skin ? skin : white};
}

}  // namespace egg_colors
