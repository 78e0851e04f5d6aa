#pragma once
#include "engine/label.h"

// At the edge of the screen: where a guest is who can't be seen, and how many cells away.
struct Guest__Cursor {
    Obj root;

    void Init(int Depth_Id);
    void Point(Vec2 Way);  // from the player
    void Hide() const { root.active(false); }

private:
    Sprite arrow;
    Label distance_Label;
    int distance = -1;
};
