#pragma once
#include "engine/sprite.h"

// At the end of a field: whether what was typed will do, or that the service is being asked.
struct Field_Mark {
    enum Kind { none, right, wrong, loading };

    static Field_Mark Build(Obj Parent, float X, int Depth);  // X as read from the left
    void Show(Kind);
    void _Update();  // turns the one that is loading

private:
    Sprite sign;
    Kind kind = none;
    int step = 0;
    float timer = 0;
};
