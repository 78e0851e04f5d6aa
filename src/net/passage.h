#pragma once
#include <string>
#include <string_view>

#include "engine/vec.h"

// To the others in the room; nothing where nobody is.
struct Network__Multiplayer__Passage {
    static void _Update();
    static void Tile_Replace(Vec2 Pos, int D, int I, int Eff, std::string_view Str);
    static void Tile_Remove(Vec2 Pos, int D, int Eff_Type, bool Enforcement);
    static void Tile_Clear(Vec2 Pos, int Eff);
    static void Tile_Trigger_Origin(int X, int Y, int T);
    static void Tile_Toggle_State(int X, int Y, int D, int S, int Dir, bool Sound);
    static void Tile__Lock__Number(int X, int Y, int D, int Num);
    static void Tile__State__Number(int X, int Y, int D, int Num);
    static void Objects_Add(int Kd, Vec2 Pos, int Dir);
    static void Explosion_Range(Vec2 Pos, int Step);
    static void Explosion_Player(Vec2 Pos, int Step);
    static void Explosion_Camera_Shake(Vec2 Pos);
    static void Effect(int Eff_Id, Vec2 Pos, int Dir, int T);
    static void Sound(int I);
    static void Sound(int I, Vec2 Pos);  // heard by who is near
    static void Sound__Stop(int I);
    static void Dressing__Change__Self(int Type, int I);
    static void Background__Change();
    static void Period__Change();
    static void Period__Elapse(int I, float Timer, float Length);
    static void Weather__Change();
};
struct Network__Multiplayer__Roomlink {
    static std::string Network_Name();  // that of this player in the room
};
