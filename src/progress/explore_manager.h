#pragma once
#include "engine/object.h"
#include "progress/explore_ids.h"

// The game says here what the local player did; if that was the current goal, it is ticked off.
struct Explore__Manager {
    Obj obj;

    // ---- goals/hooks.cpp
    void Reach(int Goal);            // one of _Explore._id
    bool Term__Completed(int Goal);  // was it ever collected?

    // These look for themselves which goal is meant.
    void Dressing();      // the wardrobe closes, and the player has not changed yet
    void Give(int Type);  // somebody takes this part of his outfit, and he has it still
    void Climb();
    void Sit();
    void Sit__Jump(int I);
    void Sleep();
    void Closestool__Defecate(int I);
    void Radish__Pull(int I);
    void Handheld_Get__Tile(int I);
    void Pick__Handheld__Down__Tile__Change(int I);
    void Slope__Slide();
    void Slide__Dash();
    void Kiss__Tile(int I);
    void Eat__Tile(int I);
    void Flower__Smell(int I);
    void Drink__Drink(int I);
    void Objects__Pick__Up(int Kd);
    void Objects__Throw(int Kd);
    void Objects__Throw__Up(int Kd);
    void Shoe__Hit(int Kd);
    void Rabbit__Feed();
    void Umberlla__Open();
    void Watering__Tile__Change(int I);  // what it has become
    void Turtle__Throw__Bounce();
    void Explode__Tile(int I);
    void Tile__Toggle__Action(int I, int S);
    void Tile__Toggle__Send(int I);
    void Tile__Toggle__State(int I);
};
