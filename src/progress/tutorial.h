#pragma once
#include "engine/object.h"

struct Tutorial {
    Obj obj;
    void Init();
    void _Start();
    void _Update();
};
