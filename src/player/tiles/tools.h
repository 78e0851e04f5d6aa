#pragma once
#include "player/part.h"

struct Player__State__Special__Tile : Player__Part {
    // Who sits or kneels opens the tool or game in this cell, if he presses towards it.
    static bool Term__Action__Interact(Vec2 Pos_Tile);
};
