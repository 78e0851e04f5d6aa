#pragma once
#include "world/grid/spot.h"

// Opens the game that stands in this cell. I: its tile, where that decides how it looks. Each stands in the game's
// file: crocodile.cpp, pirate.cpp, penguin_trap.cpp, connect_four.cpp, ludo.cpp, useless_box.cpp, coin_box.cpp,
// egg.cpp.
struct UI__Gameplay__Table_Game {
    static void Crocodile_Dentist__Start(Spot Pos);
    static void Pop_Up_Pirate__Start(Spot Pos, int I);
    static void Penguin_Trap__Start(Spot Pos);
    static void Connect_Four__Start(Spot Pos, int I);
    static void Ludo__Start(Spot Pos);
    static void Useless_Box__Start(Spot Pos);
    static void Animal_Coin_Box__Start(Spot Pos, int I);
    static void Easter_Egg__Start(Spot Pos, int I);
};
