#pragma once
#include "engine/object.h"

struct Data__Manager {
    Obj obj;
    void Init();
    bool Init__Chart__Set();
};
struct Data__New {
    static bool Run();
};
struct Data__Load {
    static bool _Update();
};
struct Data__Write {
    static void _Update();
    static void Flush();
};
