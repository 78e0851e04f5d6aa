#pragma once
#include "engine/object.h"

struct Explore__Manager {
    Obj obj;
    void Explode__Tile(int I);
    void Climb();
    void Slide__Dash();
    void Slope__Slide();
    void Water__Plunge();
    void Water__Swim();
    void Action__Tile__Gacha_Machine();
    void Text__String__Build();
    void Tile__Toggle__Send(int I);
    void Tile__Toggle__State(int I);
    bool Term__Tile__Toggle__Action(int I, int S);
    bool Term__Bed_Lamp__Turn_On__Night(int I, int S);
};
