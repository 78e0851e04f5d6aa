#pragma once
#include "engine/vec.h"

// What is seen of edits, and heard (sounds.cpp), where the screen is near enough.
struct Tile_Show {
    static Vec2 World(Vec2 Pos);  // the cell's place in units
    static bool On_Screen(Vec2 Pos);
    static void Add(Vec2 Pos, int I);                 // tile I came
    static void Remove(Vec2 Pos, int D);              // what covers the cell will go
    static void Gone(Vec2 Pos, int D, int Eff_Type);  // the same with its sound, in pieces, or unseen
    // tile I was told to take toggle state S, and did so or was there already
    static void Switched(Vec2 Pos, int I, int S, bool Change);
};
