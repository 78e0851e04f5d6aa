#pragma once
#include "engine/object.h"

struct Character__Manager {
    static constexpr struct { Vec2 start_Up_Offset; } position{{8, 0}};    // from a cell's corner to where one stands in it
    Obj obj;
    void Init();
};
