#pragma once
#include "engine/object.h"

struct Effect__Manager {
    Obj obj;
    void Init();
    void _Update();
};
