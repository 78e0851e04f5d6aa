#pragma once
#include "engine/object.h"

struct Network__Multiplayer {
    Obj obj;
    bool Term();
    bool Term__Status__Single();
    bool Term__Status__Client();
    bool Term__Connected();
    void Update__State();
    void Traverse();
    void Idle__Update();
};
