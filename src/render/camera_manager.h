#pragma once
#include "engine/object.h"

struct Camera__Manager {
    Obj obj;
    struct { bool active = false; float size = 1; } zoom;
    void Init__1();
    void Init__2();
    void _Update();
    bool Term__Zoom__Max();
    bool Term__Zoom__In();
    void Size__Refresh(float S);
};
struct Camera__View_Mask {
    static void _Update();
};
