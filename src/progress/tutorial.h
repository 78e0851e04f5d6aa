#pragma once
#include "engine/object.h"

struct Tutorial {
    Obj obj;
    void Init();
    void _Start();
    void _Update();
    void Input__Build__Build();                    // the player built, erased, or took a step back
    void Input__Build__Remove__Remove();
    void Input__Build__Backward();
};
