#pragma once
#include "engine/vec.h"

// Opens the game that stands in this cell. I: its tile, where that decides how it looks.
struct UI__Gameplay__Table_Game {
    static void Crocodile_Dentist__Start(Vec2 Pos);
    static void Pop_Up_Pirate__Start(Vec2 Pos, int I);
    static void Penguin_Trap__Start(Vec2 Pos);
    static void Connect_Four__Start(Vec2 Pos, int I);
    static void Ludo__Start(Vec2 Pos);
    static void Useless_Box__Start(Vec2 Pos);
    static void Animal_Coin_Box__Start(Vec2 Pos, int I);
    static void Easter_Egg__Start(Vec2 Pos, int I);
};
