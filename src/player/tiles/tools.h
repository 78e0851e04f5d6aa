#pragma once
#include "player/part.h"

struct Player__State__Special__Tile : Player__Part {
    // Who sits or kneels opens the tool or game in this cell, if he presses towards it.
    static bool Try_Action__Interact(Spot Pos_Tile);
    // A touch on this cell would open one. It is then not meant for the switch that the hand could reach.
    static bool Term__Tool__Near(Spot Ply_Pos, Spot Touch_Pos);
};
