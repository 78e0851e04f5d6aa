#pragma once
#include "core/my_behaviour.h"
#include "ui/hud/gameplay.h"

// What the controls are made of.
struct HUD : MyBehaviour {
    struct Button {
        Obj obj;
        unsigned keys;
    };

    std::vector<Button> pad;      // its pieces, and the keys that each holds down
    std::vector<HUD_Part> parts;  // what fades in when the view opens
};
