#pragma once
#include "engine/vec.h"

// The mouse's wheel in this frame.
struct Wheel {
    int turned = 0;  // notches; away from the hand is up
    Vec2 pixel;      // where the pointer is
};
const Wheel& wheel();
