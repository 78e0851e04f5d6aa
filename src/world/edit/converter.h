#pragma once
#include "engine/object.h"

struct Converter {
    Obj obj;
};
struct Converter__Tile__Direction {
    static int Change(int I);  // the same tile, turned as the player is
};
struct Converter__Objects {
    static int Tile_Id__To__Kind_Id(int T);  // what an item of the menu places
};
