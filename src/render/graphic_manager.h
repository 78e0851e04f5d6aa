/*
 * Declares the graphic manager, whose Refresh__Now the sky calls after a change of period.
 */
#pragma once
#include "engine/object.h"

struct Graphic__Manager {
    Obj obj;
    void Init();
    Vec2 Display__Bottom_Left();
    void Refresh__Update();
    void Refresh__Now();
};
struct Graphic__Disable {
    static void _Update();
};
