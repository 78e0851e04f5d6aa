#pragma once
#include "engine/object.h"
#include "progress/explore_ids.h"

// Is told what the local player did, and ticks the current goal off if that was it.
struct Explore__Manager {
    Obj obj;
    void Reach(int Goal);  // one of _Explore._id

    // These look for themselves which goal is meant.
    void Climb();
    void Slope__Slide();
    void Slide__Dash();
    void Explode__Tile(int I);
    bool Term__Tile__Toggle__Action(int I, int S);
    bool Term__Bed_Lamp__Turn_On__Night(int I, int S);
    void Tile__Toggle__Send(int I);
    void Tile__Toggle__State(int I);
};
