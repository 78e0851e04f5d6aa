#pragma once

struct Converter__Tile__Direction {  // ---- facing.cpp
    static void Init();              // once the catalogue is loaded
    static int Change(int I);        // the same tile, turned as the player is
    static int Dropper(int I);       // and as the catalogue has it
};
struct Converter__Objects {                  // ---- objects/kinds.cpp
    static int Tile_Id__To__Kind_Id(int T);  // what an item of the menu places; -1: nothing
    static int Kind_Id__To__Tile_Id(int K);  // a shot has the empty one
};
