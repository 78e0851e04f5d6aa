#pragma once
#include "engine/vec.h"

struct Player__State__Standard__Air {
    static void Tumble__Explode(Vec2 Pos_Tile, int Step);      // an explosion there throws the player, if it is near
};
