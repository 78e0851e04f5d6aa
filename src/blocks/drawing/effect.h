#pragma once
#include "engine/object.h"

// The glow of lamps, fires, the moon. All breathe together.
struct Block__Effect {
    static void Init();
    static void _Update();
    static void Check(int I, int X, int Y);  // tile I was drawn there
    static void Remove(int X, int Y);
    static void Clear();
    static void _Set();                                           // shows them
    static int Shown();                                           // how many
    static bool Term__Light__Tile_Effect(float Position_Tile_Y);  // is it dark there: at night, and below the ground?
};
