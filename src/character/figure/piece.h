#pragma once
#include "character/sides.h"
#include "engine/sprite.h"

// One picture of a figure. The pivot is placed, turned and scaled; the sprite's own object is shown, hidden and sized.
struct Rig_Piece {
    Obj pivot;
    Sprite sprite;

    void show(bool shown) const { sprite.obj.active(shown); }
    bool shown() const { return sprite.obj.active(); }
};

inline Rig_Piece piece(Obj parent) {
    const Obj pivot = object(parent);
    return {pivot, sprite(pivot, "", {.hidden = true})};
}
