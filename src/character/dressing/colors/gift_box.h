/*
 * Supplies the dark and light shades of a gift box's paper and of the ribbon around it. Paper
 * shades are read straight from gift_box by paper, while gift_ribbon first searches the exceptions
 * for the pair of paper and ribbon and falls back on gift_ribbon_default. Rows are found by
 * position alone, so gift_box must keep the order of Box, and gift_ribbon_default that of the
 * ribbon ids. Everything is constant, so nothing has to be set up before use.
 */
#pragma once
#include "character/dressing/colors/tints.h"
#include "engine/ids.h"
#include "world/tiles/ids_held.h"
// clang-format off

namespace colors {

// The paper, dark and light.
inline constexpr Tints<2> gift_box[] = {
    {P::_grey._10, P::white},                  // white
    {P::red, P::_red._2},                      // red
    {P::_orange.a._2_75, P::_orange.a._2},     // orange_A
    {P::_orange.b._3, P::_orange.b._2_25},     // orange_B
    {P::_yellow._2_5, P::_yellow._1},          // yellow
    {P::_green.a._3, P::_green.a._2_25},       // green_A
    {P::_green.b._3, P::_green.b._2_25},       // green_B
    {P::_greenblue._2, P::_greenblue._1_25},   // greenblue
    {P::_blue.a._2, P::_blue.a._1_25},         // blue_A
    {P::_blue.b._3, P::_blue.b._2},            // blue_B
    {P::_purple.b._1_25, P::_purple.b._0_75},  // purple
    {P::_pink.a._1, P::_pink.a._0_5},          // pink
    {P::_brown.a._1_25, P::_brown.a._0_75},    // brown_A
    {P::_brown.b._1_75, P::_brown.b._1},       // brown_B
    {P::_grey._30, P::_grey._20},              // grey._30
    {P::_grey._50, P::_grey._40},              // grey._50
    {P::_grey._70, P::_grey._60},              // grey._70
    {P::_grey._85, P::_grey._75},              // black
};

// The ribbon, dark and light.
inline constexpr Tints<2> gift_ribbon_default[] = {
    {P::red, P::_red._2_25},                     // red
    {P::_orange.a._2_75, P::_orange.a._2},       // orange_A
    {P::_orange.b._3, P::_orange.b._2},          // orange_B
    {P::_yellow._2_5, P::_yellow._1},            // yellow
    {P::_green.a._3, P::_green.a._2},            // green_A
    {P::_green.b._3, P::_green.b._2_25},         // green_B
    {P::_greenblue._1_25, P::_greenblue._0_75},  // greenblue
    {P::_blue.a._2, P::_blue.a._1_25},           // blue_A
    {P::_blue.b._2_25, P::_blue.b._1_5},         // blue_B
    {P::_purple.b._1_25, P::_purple.b._0_75},    // purple
    {P::_pink.a._1, P::_pink.a._0_5},            // pink
    {P::_brown.a._2, P::_brown.a._1_5},          // brown_A
    {P::_brown.b._1, P::_brown.b._0_5},          // brown_B
    {P::_grey._10, P::white},                    // white
    {P::_grey._50, P::_grey._35},                // grey
    {P::_grey._85, P::_grey._75},                // black
};

namespace gift {
// The values serve as row numbers of gift_box and as bit numbers in on(): white is 0, red 1, black
// 17. The enum is unscoped so that they convert to int by themselves. black has to stay last,
// because the check below takes black + 1 as the number of papers.
enum Box {
    white, red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_A, brown_B,
    grey_30, grey_50, grey_70, black
};
// Ribbons have a numbering of their own, which differs from that of the papers: red is paper 1 but
// ribbon 0, and black is paper 17 but ribbon 15. In the rows below, ribbon.red is therefore the
// ribbon and plain red the paper.
inline constexpr auto ribbon = numbered<Gift_Box_>();
// Gift_Box__ must count one id for each pair of paper and ribbon: with 18 papers and 16 ribbons,
// 288. A paper added in one place only stops the build. Only the counts are compared, so two rows
// swapped in gift_box would still compile and show the wrong paper.
static_assert(std::size(gift_box) == black + 1 && count_of<Gift_Box__> == (black + 1) * count_of<Gift_Box_>,
              "each paper of Gift_Box__ needs its place in Box and in gift_box");
// Makes a set of papers with one bit for each: on(greenblue, blue_A, pink, brown_A) sets bits 7,
// 8, 11 and 12, which gives 128 + 256 + 2048 + 4096 = 6528. The set has to fit an unsigned, so
// with 32 bits the highest paper possible is 31. At least one paper must be named, as the fold has
// no value for an empty list.
constexpr unsigned on(auto... boxes) { return ((1u << boxes) | ...); }

// On some papers a ribbon needs other shades to stand out.
inline constexpr struct { int ribbon; Tints<2> shades; unsigned boxes; } exceptions[] = {
    {ribbon.red, {P::_red._4, P::_red._3_5}, on(red)},
    {ribbon.red, {P::_red._2_25, P::_red._1_75}, on(yellow)},
    {ribbon.red, {P::_red._2_5, P::_red._2}, on(greenblue, blue_A, pink, brown_A)},
    {ribbon.orange_A, {P::_orange.a._3_5, P::_orange.a._2_75}, on(red)},
    {ribbon.orange_A, {P::_orange.a._3_75, P::_orange.a._3_25}, on(orange_A)},
    {ribbon.orange_A, {P::_orange.a._3_25, P::_orange.a._2_5}, on(orange_B)},
    {ribbon.orange_A, {P::_orange.a._2_25, P::_orange.a._1_5}, on(yellow)},
    {ribbon.orange_A, {P::_orange.a._3, P::_orange.a._2_25}, on(purple, brown_B)},
    {ribbon.orange_A, {P::_orange.a._2_5, P::_orange.a._1_75}, on(pink, brown_A, grey_30)},
    {ribbon.orange_B, {P::_orange.b._2_75, P::_orange.b._1_75}, on(red, orange_A, brown_B)},
    {ribbon.orange_B, {P::_orange.b._4, P::_orange.b._3_5}, on(orange_B)},
    {ribbon.orange_B, {P::_orange.b._3_25, P::_orange.b._2_25}, on(green_A, purple, brown_A)},
    {ribbon.orange_B, {P::_orange.b._2_75, P::_orange.b._2}, on(pink)},
    {ribbon.yellow, {P::_yellow._2_75, P::_yellow._1_25},
     on(white, red, orange_A, green_B, greenblue, blue_B, grey_70, black)},
    {ribbon.yellow, {P::_orange.b._2, P::_orange.b._1_25}, on(yellow)},
    {ribbon.yellow, {P::_yellow._2_25, P::_yellow._0_75}, on(pink, brown_A, brown_B, grey_30)},
    {ribbon.green_A, {P::_green.a._3_25, P::_green.a._2_25}, on(orange_B, blue_A)},
    {ribbon.green_A, {P::_green.a._3, P::_green.a._2}, on(yellow)},
    {ribbon.green_A, {P::_green.a._4, P::_green.a._3_5}, on(green_A)},
    {ribbon.green_A, {P::_green.a._2_5, P::_green.a._1_5}, on(green_B)},
    {ribbon.green_A, {P::_green.a._3_5, P::_green.a._2_5}, on(greenblue, brown_A)},
    {ribbon.green_B, {P::_green.b._2_75, P::_green.b._2}, on(yellow, pink)},
    {ribbon.green_B, {P::_green.b._3_25, P::_green.b._2_5}, on(green_A, greenblue, brown_B)},
    {ribbon.green_B, {P::_green.b._4, P::_green.b._3_5}, on(green_B)},
    {ribbon.greenblue, {P::_greenblue._1_5, P::_greenblue._1},
     on(white, red, orange_A, orange_B, blue_B, pink, brown_B, grey_70, black)},
    {ribbon.greenblue, {P::_greenblue._1_75, P::_greenblue._1_25}, on(green_A, green_B, blue_A, brown_A, grey_30)},
    {ribbon.greenblue, {P::_greenblue._3_75, P::_greenblue._3_25}, on(greenblue)},
    {ribbon.blue_A, {P::_blue.a._1_75, P::_blue.a._1}, on(yellow)},
    {ribbon.blue_A, {P::_blue.a._2_75, P::_blue.a._2}, on(greenblue)},
    {ribbon.blue_A, {P::_blue.a._3_5, P::_blue.a._3}, on(blue_A)},
    {ribbon.blue_B, {P::_blue.b._2_5, P::_blue.b._1_5}, on(orange_A, green_A, green_B, blue_A)},
    {ribbon.blue_B, {P::_blue.b._2, P::_blue.b._1_25}, on(yellow)},
    {ribbon.blue_B, {P::_blue.b._4_25, P::_blue.b._3_5}, on(blue_B)},
    {ribbon.blue_B, {P::_blue.b._2, P::_blue.b._1}, on(pink, brown_A)},
    {ribbon.blue_B, {P::_blue.b._2_5, P::_blue.b._1_75}, on(grey_70, black)},
    {ribbon.purple, {P::_purple.b._1_5, P::_purple.b._1},
     on(red, orange_A, green_B, greenblue, blue_A, grey_50, grey_70)},
    {ribbon.purple, {P::_purple.b._2_25, P::_purple.b._1_75}, on(purple)},
    {ribbon.purple, {P::_purple.b._1_75, P::_purple.b._1_25}, on(pink, brown_B)},
    {ribbon.pink, {P::_pink.a._1_25, P::_pink.a._0_75}, on(orange_A, orange_B, green_A, brown_A, brown_B, grey_30)},
    {ribbon.pink, {P::_pink.a._0_75, P::_pink.a._0_5}, on(purple)},
    {ribbon.pink, {P::_pink.a._2, P::_pink.a._1_5}, on(pink)},
    {ribbon.brown_A, {P::_brown.a._2_25, P::_brown.a._1_5}, on(red, orange_A, greenblue, pink)},
    {ribbon.brown_A, {P::_brown.a._2_5, P::_brown.a._1_75}, on(green_B, purple)},
    {ribbon.brown_A, {P::_brown.a._1_75, P::_brown.a._1}, on(blue_A, grey_70)},
    {ribbon.brown_A, {P::_brown.a._2_5, P::_brown.a._2}, on(brown_A, grey_50)},
    {ribbon.brown_A, {P::_brown.a._2_75, P::_brown.a._2}, on(brown_B)},
    {ribbon.brown_B, {P::_brown.b._1_25, P::_brown.b._0_5}, on(red)},
    {ribbon.brown_B, {P::_brown.b._1_5, P::_brown.b._1}, on(orange_B, greenblue, brown_A)},
    {ribbon.brown_B, {P::_brown.b._1_5, P::_brown.b._0_75}, on(green_A, pink)},
    {ribbon.brown_B, {P::_brown.b._1_25, P::_brown.b._0_75}, on(green_B, blue_A, blue_B, purple, grey_30)},
    {ribbon.brown_B, {P::_brown.b._3, P::_brown.b._2_25}, on(brown_B)},
    {ribbon.brown_B, {P::_brown.b._2, P::_brown.b._1_5}, on(grey_50)},
    {ribbon.white, {P::_grey._35, P::_grey._20}, on(white)},
    {ribbon.white, {P::_grey._15, P::_grey._5}, on(yellow)},
    {ribbon.grey, {P::_grey._55, P::_grey._40}, on(orange_A, pink, brown_A)},
    {ribbon.grey, {P::_grey._60, P::_grey._45}, on(green_B, greenblue, blue_A, purple, brown_B)},
    {ribbon.grey, {P::_grey._50, P::_grey._40}, on(grey_30)},
    {ribbon.grey, {P::_grey._70, P::_grey._60}, on(grey_50)},
    {ribbon.grey, {P::_grey._40, P::_grey._30}, on(grey_70)},
    {ribbon.black, {P::_grey._90, P::_grey._80}, on(red, blue_B)},
    {ribbon.black, {P::_grey._80, P::_grey._70}, on(yellow)},
    {ribbon.black, {P::_grey._70, P::_grey._55}, on(black)},
};
}

// Box is a paper as in gift::Box and Ribbon an id as in gift::ribbon; the two are plain ints, so
// swapping them compiles. Neither is checked here: Box has to be a valid shift count and Ribbon a
// row of gift_ribbon_default.
constexpr Tints<2> gift_ribbon(int Box, int Ribbon) {
    // The first matching row wins. No pair of paper and ribbon occurs twice in the table, so the
    // order of its rows does not matter as long as that holds. For a red ribbon on yellow paper,
    // on(4) is 16: the first row has mask 2 and fails, the second has 16 and gives _red._2_25 and
    // _red._1_75.
    for (const auto& exception : gift::exceptions)
        if (exception.ribbon == Ribbon && exception.boxes & gift::on(Box)) return exception.shades;
    // Pairs without a row of their own end here. A white ribbon has exceptions only on white and
    // yellow paper, so on red paper it keeps its usual _grey._10 and white.
    return gift_ribbon_default[Ribbon];
}

}
