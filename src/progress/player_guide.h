#pragma once
#include "progress/guide_ids.h"

// What the player did, where it takes the hints to say which of them was meant.
enum class Deed {
    toggle,  // the hand switched what is at __state._action.position.start
    platform_Down,
    slope_Slide,
    climb,
    pick_Up,
    put_Down,
    throw_,
    kiss,
    slap,
};

// Hints show what can be done with a thing until the player has done it often enough. A hint knows its own conditions:
// the game only says what the local player did, at that moment, and with which tile or item (I).
struct Player__Guide {
    static void _Update();
    static void Show(bool Enable_);           // not over a menu, nor while the controls are hidden
    static void Count(int Guide, int I = 0);  // one of _Guide.id
    static void Count(Deed, int I = 0);
    // The player stands on a smooth slope: phy.tiles[_timeing.new_][Tile].list[I].
    static void Player__Slope(int Tile, int I);
};
