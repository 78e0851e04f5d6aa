#pragma once
#include "engine/object.h"

struct Ad_Manager {
    static void Init();
};
struct Ads {
    Obj obj;
    void _Update();
};
