#pragma once
#include <string_view>

#include "world/grid/spot.h"

// Building and erasing. Who plays alone or is host of a room changes the world at once and tells the others; a guest
// asks the host and changes nothing until the answer comes (receive.cpp).
struct Tile__Change {
    struct Effect_Type {
        int _null, tile, _break;
    };  // a tile goes silently, gently, or in pieces
    static constexpr struct { Effect_Type effect_Type; } _remove{{0, 1, 2}};

    // What the player does with the slot that is selected.
    static void Input(Vec2 Pos_World);
    static void Change(Vec2 Pos_World, Spot Pos_Tile_World, bool Is_Paint);
    static void Change__Item(int I, std::string_view Str, Vec2 Pos_World, Spot Pos_Tile_World, bool Is_Paint);
    static void Change__Eraser(Vec2 Pos_World, Spot Pos_Tile_World, bool Is_Paint);
    static void Change__Empty(Spot Pos_Tile_World);  // the whole cell

    static bool Check_Same(int I, int D, Spot Pos);            // does this very tile stand there?
    static bool Check_Add(int I, Spot Pos_Tile_World);         // is there room for it?
    static bool Check_Add_Client(int I, Spot Pos_Tile_World);  // and if what stands there went?

    // Removes with effect and sound, remembers it for undo and tells the others. The id of what went is returned.
    static int Change_Check_Remove(Spot Pos_Tile_World, int D, int Eff_Type);

    // The bare edits: they change the grid and save, and nobody is told. What a new tile covers goes first. False: it
    // can't stand there.
    static bool Add(int X, int Y, int I, std::string_view Str = {});
    static bool Add(Spot At, int I, std::string_view Str = {}) { return Add(At.x, At.y, I, Str); }
    static void Remove(int X, int Y, int D);
    static void Remove(Spot At, int D) { Remove(At.x, At.y, D); }

    static void Add__Sound(Spot Pos, int I);
    static void Add__Interact(int I);
    static void Cant_Add(Spot Pos, int I, std::string_view Str);

    // From others in the room. Whatever makes no sense here is dropped.
    static void Receive__Replace(Spot Pos, int D, int I, int Eff, std::string_view Str);
    static void Receive__Add(Spot Pos, int D, int I, int Eff, std::string_view Str);
    static void Receive__Remove(Spot Pos, int D, int Eff_Type);
    static void Receive__Clear(Spot Pos, int Eff);
};
