#pragma once
#include "core/sprite_depth.h"

// The depths at which one figure is drawn: sprite.depth(depths.start + depths->neck).
struct Figure_Depths {
    const _Sprite::Player_Image_* all;  // those of all figures that stand equally far in front
    const _Sprite::Player_Images* own;
    int start = 0;  // in a menu, where the page's figure begins
    bool menu = false;

    const _Sprite::Player_Images* operator->() const { return own; }

    static Figure_Depths World(int Depth_Kind, int Slot);  // the kind is one of Character__State._depth
    static Figure_Depths Menu(int Start = _Sprite.depth.menu.player_Image.start);
};
