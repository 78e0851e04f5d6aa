#pragma once
#include "core/my_behaviour.h"

// Thin lines between the cells of the view, shown while tiles are edited.
struct Grid__Manager : MyBehaviour {
    bool Init__Update();  // a part of it in each frame; true when done
    void Enable();
    void Refresh__Scale();
    Obj root;

private:
    int step = 0;
    std::vector<Sprite> lines;
    void Lines(int columns, int rows, bool upright);
};
