#pragma once
#include "engine/object.h"

struct Block__Manager {
    Obj obj;
    void Init();
    void Scale_Offset__Reset();
};
struct Block__Animation {
    static void _Update();
};
struct Block__State {
    static void _Update();
};
struct Block__Effect {
    static void _Update();
};
struct Block__Cant_Add {
    static void _Update();
};
