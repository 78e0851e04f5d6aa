/*
 * Gives a calculator its colours from a constant table: one for its name, seven for the body and
 * three for each of three kinds of key. A row is found by its position, so a new one has to go
 * where its tile stands. The values in a row are filled in by position too, and as they are all of
 * the type Color, two that change places still compile and merely colour the wrong part. The
 * compiler builds the table, so nothing has to be set up before it is read.
 */
#pragma once
#include "core/palette.h"

// The colours of a calculator, in the order of its tiles.
struct Calculator_Style {
    using P = struct _Palette;
    // P::white in the twelve rows between, and P::_grey._95 in the first and the last, grey and
    // white.
    Color name;
    // In the red row _2_75, _4 and _5 are the upper top, face and sides, then again the lower
    // face, sides and bottom, and the last _5 goes round the display. The rows from brown_B to
    // purple_B repeat their colours in this way; pink_A does too, but for its seventh.
    Color body[7];  // the upper part's top, face and sides; the lower part's face, sides and bottom; round the display
    struct {
        // The black row, for one, gives the numbers a P::white symbol on _grey._55 with _grey._85
        // below, and the two that clear _red._3 over _red._5.
        Color symbol, surface, bottom;
    } keys[3];  // numbers, functions, the two that clear

    // Only declared here, because Calculator_Style is incomplete inside its own braces and a
    // constexpr array of it could not be defined there. The definition below leaves out the bound
    // and takes over this 14, so a fifteenth row does not compile until the number here is raised.
    // It is inline, so the files that include this header share one table.
    static const Calculator_Style all[14];
};

// clang-format off
inline constexpr Calculator_Style Calculator_Style::all[] = {
    {P::_grey._95,  // grey
     {P::_grey._50, P::_grey._60, P::_grey._70,
      P::_grey._30, P::_grey._60, P::_grey._70, P::_grey._75},
     {{P::white, P::_grey._70, P::_grey._85},
      {P::white, P::_bluepurple._2, P::_bluepurple._4},
      {P::white, P::_orange.a._3, P::_orange.a._5}}},
    {P::white,  // brown_A
     {P::_brown.a._2, P::_brown.a._3, P::_brown.a._4,
      P::_brown.a._1, P::_brown.a._2, P::_brown.a._3, P::_brown.a._4},
     {{P::_grey._85, P::white, P::_grey._55},
      {P::white, P::_brown.a._3, P::_brown.a._5},
      {P::white, P::_red._3, P::_red._5}}},
    {P::white,  // black
     {P::_grey._85, P::_grey._90, P::_grey._95,
      P::_grey._75, P::_grey._85, P::_grey._90, P::_grey._95},
     {{P::white, P::_grey._55, P::_grey._85},
      {P::white, P::_grey._85, P::_grey._95},
      {P::white, P::_red._3, P::_red._5}}},
    {P::white,  // brown_B
     {P::_brown.b._3, P::_brown.b._4, P::_brown.b._5,
      P::_brown.b._3, P::_brown.b._4, P::_brown.b._5, P::_brown.b._5},
     {{P::_orange.b._1, P::_brown.b._4_5, P::_brown.b._5_5},
      {P::white, P::_purple.a._2, P::_purple.a._3},
      {P::white, P::_orange.a._3, P::_orange.a._5}}},
    {P::white,  // red
     {P::_red._2_75, P::_red._4, P::_red._5,
      P::_red._2_75, P::_red._4, P::_red._5, P::_red._5},
     {{P::white, P::_red._4, P::_red._5_5},
      {P::white, P::_grey._90, P::_grey._95},
      {P::white, P::_purple.b._3_25, P::_purple.b._5}}},
    {P::white,  // orange_A
     {P::_orange.a._3, P::_orange.a._3_75, P::_orange.a._4_75,
      P::_orange.a._3, P::_orange.a._3_75, P::_orange.a._4_75, P::_orange.a._4_75},
     {{P::_grey._95, P::white, P::_grey._50},
      {P::white, P::_blue.b._3_25, P::_blue.b._5},
      {P::_grey._15, P::_grey._85, P::_grey._95}}},
    {P::white,  // orange_B
     {P::_orange.b._3, P::_orange.b._3_75, P::_orange.b._4_75,
      P::_orange.b._3, P::_orange.b._3_75, P::_orange.b._4_75, P::_orange.b._4_75},
     {{P::_grey._5, P::_grey._85, P::_grey._95},
      {P::_yellow._1, P::_orange.a._3, P::_orange.a._5},
      {P::_blue.a._0_5, P::_blue.b._3, P::_blue.b._5}}},
    {P::white,  // yellow
     {P::_yellow._2_5, P::_orange.b._3, P::_orange.b._4,
      P::_yellow._2_5, P::_orange.b._3, P::_orange.b._4, P::_orange.b._4},
     {{P::_yellow._1, P::_orange.b._3_25, P::_orange.b._4_5},
      {P::_yellow._1, P::_orange.b._3_25, P::_orange.b._4_5},
      {P::_orange.b._0_5, P::_orange.a._3, P::_orange.a._4}}},
    {P::white,  // green_A
     {P::_green.a._3, P::_green.a._4, P::_green.a._5,
      P::_green.a._3, P::_green.a._4, P::_green.a._5, P::_green.a._5},
     {{P::white, P::_green.a._4, P::_green.a._5},
      {P::white, P::_brown.b._3, P::_brown.b._4_5},
      {P::white, P::_brown.a._3, P::_brown.a._4_5}}},
    {P::white,  // green_B
     {P::_green.b._3, P::_green.b._4, P::_green.b._5,
      P::_green.b._3, P::_green.b._4, P::_green.b._5, P::_green.b._5},
     {{P::_brown.b._3, P::_yellow._2_75, P::_yellow._4_5},
      {P::white, P::_green.b._4, P::_green.b._5},
      {P::white, P::_brown.b._3_5, P::_brown.b._5}}},
    {P::white,  // blue_A
     {P::_blue.a._3, P::_blue.b._3, P::_blue.b._4,
      P::_blue.a._3, P::_blue.b._3, P::_blue.b._4, P::_blue.b._4},
     {{P::_grey._85, P::white, P::_grey._50},
      {P::white, P::_blue.b._3, P::_blue.b._4},
      {P::white, P::_red._2_75, P::_red._4_5}}},
    {P::white,  // purple_B
     {P::_purple.b._2, P::_purple.b._2_5, P::_purple.b._3,
      P::_purple.b._2, P::_purple.b._2_5, P::_purple.b._3, P::_purple.b._3},
     {{P::white, P::_purple.b._2_5, P::_purple.b._4},
      {P::white, P::_pink.a._3_25, P::_pink.a._4_5},
      {P::white, P::_pink.b._3, P::_pink.b._5}}},
    {P::white,  // pink_A
     {P::_pink.a._1, P::_pink.a._2, P::_pink.a._2_5,
      P::_pink.a._1, P::_pink.a._2, P::_pink.a._2_5, P::_pink.a._2_25},
     {{P::_pink.a._2, P::white, P::_grey._50},
      {P::white, P::_pink.a._2_25, P::_pink.a._3},
      {P::white, P::_purple.b._2, P::_purple.b._2_75}}},
    {P::_grey._95,  // white
     {P::_grey._5, P::_grey._30, P::_grey._60,
      P::_grey._10, P::_grey._35, P::_grey._60, P::_grey._50},
     {{P::_blue.a._1, P::_blue.b._3, P::_blue.b._4_5},
      {P::skin, P::_red._2_75, P::_red._4_25},
      {P::_yellow._1, P::_orange.b._3, P::_orange.b._4_5}}},
};
// clang-format on
