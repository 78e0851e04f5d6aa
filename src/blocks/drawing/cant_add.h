#pragma once
#include <string>
#include <string_view>
#include <vector>

// Where a tile could not be placed it shows for a moment in red.
struct Block__Cant_Add {
    static void Init() { tiles.clear(); }
    static void Add(int Tile_Id, int X, int Y, int D, std::string_view Str = {});
    static bool Term__Exist(int& L, int X, int Y, int D);
    static void _Update();
    static void _Set(int L, int Obj_Id);       // draws marker L into that display object
    static void Disable(int X, int Y, int D);  // a tile is drawn in its place

private:
    struct Tiles {
        int id, x, y, depth;
        std::string _string;
        float timer = 0, alpha = 1;
    };
    inline static std::vector<Tiles> tiles;
};
