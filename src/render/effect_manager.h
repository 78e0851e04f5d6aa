#pragma once
#include "engine/object.h"

struct Effect__Manager {
    static constexpr struct {                      // peers rely on these
        struct { int add, remove; } tile;
        int debris, explode;
        struct { int pollen, rain, snow, leaf, sakura, glow, star; } background;
    } _id{{0, 1}, 2, 3, {62, 63, 64, 65, 66, 67, 68}};

    Obj obj;
    void _Set(int Ed, Vec2 Pos, int Dir);
    void Set__Type(int Ed, Vec2 Pos, int T, int Dir);
    void Set__Type__Double(int Ed, Vec2 Pos, int Type_1, int Type_2);
    void Init();
    void _Update();
};
struct Effect__Type__Tile {
    static constexpr struct { struct { int small, large; } type; } _explode{{0, 1}};
    static void Tile(int Ed, Vec2 Pos_Tile, int D, int I = 0);     // over tile I that comes, or over what goes from layer D
    static void Debris__Tile(Vec2 Pos_Tile, int I);
};
