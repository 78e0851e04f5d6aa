#pragma once
#include "engine/sprite.h"

// The candy truck, which drives on the spot. Its origin is on the road, below its middle.
struct Candy_Truck {
    Obj obj;

    static Candy_Truck Build(Obj Parent, Vec2 At, int Depth);  // it takes three depths
    void _Update();

private:
    Obj body;
    Sprite wheels, fire;
    int step = 1;
    float timer = 0;
    void Refresh() const;
};
