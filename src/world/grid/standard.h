#pragma once
#include "engine/sprite.h"

// What fills the view beyond the tiles: clouds above the world, soil below the ground, and the earth's crust at the
// bottom.
struct Tile__Standard {
    struct Strip {
        Obj root;
        Sprite surface_Front, surface_Back, inside_Front, inside_Back;
    };
    Strip cloud, earth_Crust, soil;

    static void Init();
    static void Refresh();  // whenever the view has moved or is drawn anew
};
