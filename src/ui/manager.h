#pragma once
#include "engine/object.h"

struct UI__Manager {
    Obj obj;
    Obj gameplay_Control;
    void Init__First();
    void Init__Second();
    void _Update();
};
struct UI__Language {
    static void Setup_Init();
};
