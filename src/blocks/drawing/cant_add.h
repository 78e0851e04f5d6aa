#pragma once
#include <string>
#include <string_view>
#include <vector>

// Where a tile could not be placed it shows for a moment in red.
struct Block__Cant_Add {
    struct Marker {
        int id, x, y, depth;
        std::string _string;
        float timer = 0, alpha = 1;
    };

    static void Init() { markers.clear(); }
    static void Add(int Tile_Id, int X, int Y, int D, std::string_view Str = {});
    static Marker* Term__Exist(int X, int Y, int D);  // the one there, or null
    static void _Update();
    static void _Set(const Marker&, int Obj_Id);  // draws it into that display object
    static void Disable(int X, int Y, int D);     // a tile is drawn in its place

private:
    inline static std::vector<Marker> markers;
};
