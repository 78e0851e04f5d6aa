#pragma once
#include <string_view>

#include "world/grid/spot.h"

// What the others in the room are told by more than one message. For all else, `send` a row of net/protocol/*.h or
// net/guest/messages.h where it happens. Neither does anything where nobody is.
struct Network__Multiplayer__Passage {
    // ---- guest/sync.cpp

    static void _Update();      // how the player moves
    static void Place__Tell();  // now: others judge a touch by the place from which he reached

    // ---- protocol/tiles.cpp: an edit if he hosts, a request if he is a guest. Enforcement: his own hands have done it

    static void Tile_Add(Spot Pos, int D, int I, int Eff, std::string_view Str, bool Enforcement);
    static void Tile_Replace(Spot Pos, int D, int I, int Eff, std::string_view Str, bool Enforcement = false);
    static void Tile_Remove(Spot Pos, int D, int Eff_Type, bool Enforcement);
    static void Tile_Trigger_Origin(int X, int Y, int T);
    static void Tile_Forget();  // what he has done in the last room

    // ---- protocol/objects.cpp: the same for things

    static void Objects_Add(int Kd, Spot Pos, int Dir);
    static void Objects_Remove(int Kd, int Od);

    // ---- protocol/profiles.cpp

    static void Profile__Change(int Code);  // one of code.common.guest.profile
};
