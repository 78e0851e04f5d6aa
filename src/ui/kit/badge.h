#pragma once
#include "engine/label.h"

// A red dot at a button's corner: how many things wait behind it.
struct Badge {
    static constexpr int mark = -1;  // something does, never mind how many
    Obj obj;
    Label count;

    static Badge Build(Obj parent, Vec2 at, int depth);  // stands hidden
    void Set(int Count) const;                           // 0: none; more than 9 are 9
};
