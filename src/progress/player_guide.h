#pragma once
#include <optional>

#include "progress/guide_ids.h"

// What the player did, where it takes the hints to say which of them was meant.
enum class Deed {
    named,  // none: the call names its hint
    // alone: the hint looks for itself what was there
    toggle,
    platform_Down,
    slope_Slide,
    climb_Up,
    climb_Down,
    climb_Side_Up,
    climb_Side_Down,
    open_Post,  // a mailbox or a postbox
    slap,
    // with a tile
    sit,
    pick_Up,
    combine,  // which took what the player held
    kiss,
    explode_Fart,
    explode_Slash,
    // with the kind of a thing
    lift,
    set_Down,
    throw_,
    shoe_Hit,
    // with an item
    put_Down,
};

// Hints show what can be done with a thing until the player has done it often enough. A hint knows its own conditions:
// the game only says what the local player did, at that moment, and with which tile, thing or item (I).
struct Player__Guide {
    // ---- hints/display.cpp
    static void Init();  // the player has his figure
    static void _Update();
    static void Show(bool Enable_);  // where their keys would do something
    static void Reset();             // the hint that is shown goes at once

    // ---- hints/search.cpp
    static void Count(int Guide, std::optional<int> I = {});  // one of _Guide.id
    static void Count(Deed, std::optional<int> I = {});

    // ---- hints/counters.cpp
    static bool Counter__Reset(int Guide);  // the hint shows as often as at first; false: that could not be written

    // ---- hints/places.cpp
    static int Slope_Id(int D);  // of the smooth slope on which the player last stood, in this layer
};
