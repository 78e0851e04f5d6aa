#pragma once
#include "blocks/drawing/drawing.h"

// Things in or on other things: a flower in a pot or a cup, food on a plate.
struct Block__Combine {
    static constexpr float plate_Y = -6;  // where the middle of a plate's food is, from the top of the cell
    static constexpr Color plate_Colors[][2] = {{_Palette::_grey._15, _Palette::white},
                                                {_Palette::_brown.b._1, _Palette::_brown.b._0},
                                                {_Palette::_grey._90, _Palette::_grey._85}};

    // The whole tile: a plate of size "_12", "_13" or "_14" in sprites 0 and 1, the food in sprite 2.
    static void Dish(Block__Drawing& b, Name Food, Word Size, const Color (&Plate)[2]);
    static void Plant(Block__Drawing& b, int Number, int S);  // which one of a group of Flowers_ it is, in sprite S
};
