#pragma once
#include "engine/object.h"

struct Objects__Manager {
    Obj obj;
    void Init();
    void _Update();
};
