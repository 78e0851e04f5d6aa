#pragma once
#include "engine/object.h"

struct Player__Manager {
    Obj obj;
    void Init__First();
    void Init__Second();
    void _Update();
    void Prev__Record();
    bool Term__Idle();
};
