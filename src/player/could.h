#pragma once
#include "engine/vec.h"
#include "world/grid/spot.h"

// Would it work now? The actions' own tests, for the hints: nothing is done or noted. Each stands beside its action.
struct Could {
    // ---- to others. Pos: in the world
    static bool Kiss(Vec2 Pos);
    static bool Slap(Vec2 Pos);
    static bool Join();
    static bool Take_Gift();

    // ---- standing
    static bool Use_Held();                         // no door, nor a switch that comes first, takes the action key
    static bool Push();                             // no gesture of the empty hand takes it
    static bool Enter(int Tile_Id);                 // the up key would lead onto it,
    static bool Raise_Umbrella();                   // or raise what he holds before it makes him look up
    static bool Lift(const struct Objects__Main&);  // it is within his arms
    enum Thirsty { fire, seedling };
    static bool Water(Thirsty);
    static bool Plunge();
    static constexpr Vec2 blade[] = {{6, 7}, {20, 7}};  // where it cuts tiles

    // ---- in or on a tile, to that side
    static bool Turn_On_Seat();  // a key to either side would
    static bool Meet_In_Bed(int Dir);
    static bool Kiss_In_Bed(int Dir);
    static bool Kiss_From_Bed(int Dir);  // a doll
    static bool Reach_From_Bed(int Dir);
    static bool Roll_In_Bed(int Dir);
    static bool Meet_In_Tub(int Dir);
    static bool Splash(int Dir);
    static bool Roll_In_Tub(int Dir);
    static bool Turn_Tap(int Dir);
    static bool Lie_In_Tub(int Dir);
    static bool Meet_In_Shower(int Dir);
    static bool Take_Paper(int Dir);   // on a toilet
    static bool Take_Tissue(int Dir);  // beside a chair
    static bool Glide(Spot Way);       // in armoires, to the right and up
};
