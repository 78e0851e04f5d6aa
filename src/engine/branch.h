#pragma once
#include "engine/object.h"

// An object with all that hangs below it.
void prune(Obj);               // destroys its children
void restack(Obj, int depth);  // what is seen below it keeps its order, in depths that follow this one without a gap

struct Extent {
    Vec2 low, high;
    Vec2 size() const { return high - low; }
    Vec2 middle() const { return {(low.x + high.x) / 2, (low.y + high.y) / 2}; }
};
Extent painted(Obj);  // where the solid pixels of the sprites below it lie, seen from it; a glow does not count
