#pragma once
#include "core/my_behaviour.h"
#include "ui/hud/toolbar.h"
#include "ui/kit/hand.h"
#include "ui/kit/item_slot.h"

struct Toolbar_View : MyBehaviour {
    Tile_Icon icons[UI__Gameplay__Toolbar::number];
    Obj cursor, handheld, empty_Hand, plus[UI__Gameplay__Toolbar::number];
    Pointing_Hand hand;
    int facing = 0;  // of the player, as the icons show it

    // A finger on a slot.
    struct Press {
        int slot = -1, finger = 0;
        bool held = true, moved = false;
        float timer = 0;
        Vec2 start;
    } press;
};
