#pragma once
#include "engine/object.h"

struct Input__Manager {
    Obj obj;
    bool is_Can_Input = false;
    void Init__First();
    void Init__Second();
    void _Update();
};
