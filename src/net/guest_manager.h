#pragma once
#include "engine/object.h"

struct Guest__Manager {
    Obj obj;
    void Init();
    void _Update();
    bool Term__Guest(int I);
};
