#pragma once
#include "world/grid/spot.h"

// What is seen of edits, and heard (sounds.cpp), where the screen is near enough.
struct Tile_Show {
    static bool On_Screen(Spot Pos);
    static void Add(Spot Pos, int I);                 // tile I came
    static void Remove(Spot Pos, int D);              // what covers the cell will go
    static void Gone(Spot Pos, int D, int Eff_Type);  // the same with its sound, in pieces, or unseen
    // tile I was told to take toggle state S, and did so or was there already
    static void Switched(Spot Pos, int I, int S, bool Change);
};
