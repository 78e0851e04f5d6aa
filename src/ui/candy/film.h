#pragma once
#include "core/my_behaviour.h"
#include "ui/candy/truck.h"

// The short film that earns candy: the truck crosses the land of sweets and loses some of its load. It fills the
// screen.
struct Candy_Film : MyBehaviour {
    static constexpr float length = 10;
    Obj close;

    static Candy_Film& Build();
    void _Update();
    bool Term__Ended() const { return time >= length; }

private:
    struct Scenery {
        Obj obj;
        float speed, width;  // after which its picture repeats
    };
    struct Spilled {
        Obj obj;
        Vec2 speed;
    };
    Obj stage;  // mirrored for languages that are read from the right
    std::vector<Scenery> scenery;
    std::vector<Spilled> spilled;
    Candy_Truck truck;
    Label countdown;
    Sprite bar;
    float time = 0, spill_Timer = 0;

    void Scenery__Build();
    void Spill();
    void Spilled__Update();
};
