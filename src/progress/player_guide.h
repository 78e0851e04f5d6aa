#pragma once
#include "progress/guide_ids.h"

// What the player did, where it takes the hints to say which of them was meant.
enum class Deed {
    named,   // none: the call names its hint
    toggle,  // the hand switched what is at __state._action.position.start
    platform_Down,
    slope_Slide,
    climb,  // I: up or down, as for the next
    climb_Side,
    sit,
    open_Post,  // a mailbox or a postbox
    pick_Up,
    put_Down,
    combine,  // I: the tile that took what he held
    lift,     // these four: with the kind of a thing
    set_Down,
    throw_,
    shoe_Hit,
    kiss,
    slap,
    explode_Fart,
    explode_Slash,
};

// Hints show what can be done with a thing until the player has done it often enough. A hint knows its own conditions:
// the game only says what the local player did, at that moment, and with which tile or item (I).
struct Player__Guide {
    static void Init();  // the player has his figure
    static void _Update();
    static void Show(bool Enable_);           // not over a menu, nor while the controls are hidden
    static void Reset();                      // the hint that is shown goes at once
    static bool Counter__Reset(int Guide);    // it shows as often as at first; false: that could not be written
    static void Count(int Guide, int I = 0);  // one of _Guide.id
    static void Count(Deed, int I = 0);
    // The player stands on a smooth slope: phy.tiles[_timeing.new_][Tile].list[I].
    static void Player__Slope(int Tile, int I);
    static int Slope_Id(int D);  // of the last such slope, in this layer
};
