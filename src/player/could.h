#pragma once
#include "engine/vec.h"
#include "world/grid/spot.h"

// Would it work now? The actions' own tests, for the hints: nothing is done or noted. Each stands beside its action, in
// the file named here. Pos: in the world; Dir: the side to which he would do it.
struct Could {
    // ---- hands/kiss.cpp, slap.cpp, hand_over.cpp and carry.cpp
    static bool Kiss(Vec2 Pos);
    static bool Slap(Vec2 Pos);
    static bool Take_Gift();
    static bool Take_Tissue(int Dir);               // beside a chair
    static bool Bin_Tissue();                       // the one that he holds, ahead
    static bool Lift(const struct Objects__Main&);  // it is within his arms

    // ---- tiles/entry.cpp and input/standing.cpp
    static bool Enter(int Tile_Id);  // the up key would lead onto it,
    static bool Raise_Umbrella();    // or raise what he holds before it makes him look up

    // ---- hands/uses.cpp
    static bool Use_Held();  // no door, nor a switch that comes first, takes the action key
    static bool Push();      // nothing in the hand, nor a gesture, takes it from what stands ahead

    // ---- hands/blade.cpp
    static constexpr Vec2 blade[] = {{6, 7}, {20, 7}};  // where it cuts tiles

    // ---- items/housework.cpp
    enum Thirsty { fire, seedling };
    static bool Water(Thirsty);
    static bool Plunge();

    // ---- tiles/bed.cpp
    static bool Meet_In_Bed(int Dir);
    static bool Kiss_In_Bed(int Dir);
    static bool Kiss_From_Bed(int Dir);  // a doll
    static bool Reach_From_Bed(int Dir);
    static bool Roll_In_Bed(int Dir);

    // ---- tiles/bathtub.cpp
    static bool Meet_In_Tub(int Dir);
    static bool Splash(int Dir);
    static bool Roll_In_Tub(int Dir);
    static bool Turn_Tap(int Dir);
    static bool Lie_In_Tub(int Dir);

    // ---- tiles/shower.cpp, toilet.cpp, seat.cpp and armoire.cpp
    static bool Meet_In_Shower(int Dir);
    static bool Take_Paper(int Dir);
    static bool Turn_On_Seat();   // a key to either side would turn him
    static bool Glide(Spot Way);  // in armoires, to the right and up
};
