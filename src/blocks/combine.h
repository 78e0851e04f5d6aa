#pragma once
#include "blocks/drawing/drawing.h"

// Things in or on other things: a flower in a pot, juice in a glass, food on a plate.
struct Block__Combine {
    static constexpr struct {
        Word mug, tea, eastern, hot, glass_Long, beer, glass_Wine, glass_Juice;
    } _cup{"Tile_Combine_Cup_Mug",        "Tile_Combine_Cup_Tea",        "Tile_Combine_Cup_Eastern",
           "Tile_Combine_Cup_Hot",        "Tile_Combine_Cup_Glass_Long", "Tile_Combine_Cup_Beer",
           "Tile_Combine_Cup_Glass_Wine", "Tile_Combine_Cup_Glass_Juice"};
    static constexpr struct {
        Word milk, lemon_Tea;
    } _carton{"Tile_Combine_Drink_Carton_Rectangle_Milk_Left", "Tile_Combine_Drink_Carton_Rectangle_Lemon_Tea_Left"};
    static constexpr Word _bottle = "Tile_Combine_Bottle_Wine";
    static constexpr float plate_Y = -6;  // how much higher than itself a plate's food lies

    static void Plate(Block__Drawing& b, Word Str, int S);    // its back and its front, sprites S and S + 1
    static void Plant(Block__Drawing& b, int Number, int S);  // which one of a group of Flowers_ it is, in sprite S
};
