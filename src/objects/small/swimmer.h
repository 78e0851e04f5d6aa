#pragma once
#include "objects/animal.h"

// Fish, crabs and turtles steer towards speeds that they draw, and reach them in a second.
struct Swimmer : Animal {
    static constexpr float paddle_Speed = 30, in_Water_Rate = 0.25f;

    void Course__Surface();
    void Course__Dive(float Target_X);
    void Surface__Update();
    void Dive__Update(Vec2 Mouth);  // where its bubbles start, when it faces right
    void Bubbles__Start();
    bool Try_Turn(float Target_X);  // it faced the other way
    void Splash(bool Swimming);     // in and out of liquids; going in slows it, unless it swims already
    bool Try_Surface();             // it has come up, and lies on the surface now
    void Bank__Turn();              // it also stops

    // One picture, which turns and flips about a point so far above its feet.
    Obj figure;
    Sprite picture;
    void Dress__About(float Middle_Y);

private:
    Vec2 target, accelerate;
    Call bubbles;
};

// A floating animal stands on top of the water's cell. This lowers its picture to the waterline, also as it comes up.
float sunk(const Thing&, float Draught);
