#pragma once
#include <span>

#include "engine/object.h"

struct Objects__Manager {
    Obj obj;
    std::span<const Vec2> Vehicle__Lights() const;         // where vehicles stand whose lights are on
    void Init();
    void _Update();
    void Collider_Refresh();                       // bodies look again at the tiles around them
    void Add(int Kd, Vec2 Pos, int Dir, bool Data, bool Eff);
    void Add_Gacha_Ball_Player(Vec2 Pos, int Dir);                         // of some colour; the room hears of it
    bool Check_Remove(int Id, Vec2 Pos);           // the first of this kind within reach
    bool Check_Remove(Vec2 Pos);                   // of any kind, the lowest first
    void Check_Clear(Vec2 Pos);                    // all of them
    void Explode(Vec2 Pos, float Radius);
    void Rabbit__Feed();
};
