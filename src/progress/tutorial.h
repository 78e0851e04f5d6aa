#pragma once
#include "engine/object.h"

struct Tutorial {
    Obj obj;
    void Init();
    void _Start();
    void _Update();
    void Input__Control__Move__Right();            // the player ran, jumped, flew, or used his hands
    void Input__Control__Move__Left();
    void Input__Control__Jump();
    void Input__Control__Fly();
    void Input__Control__Action();
    void Input__Build__Build();                    // the player built, erased, or took a step back
    void Input__Build__Remove__Remove();
    void Input__Build__Backward();
};
