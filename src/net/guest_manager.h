#pragma once
#include <span>
#include <string>

#include "engine/object.h"

struct Carried_Light {
    Vec2 position;
    int level;
};  // _Tile::light

struct Guest__Manager {
    Obj obj;
    std::span<const Carried_Light> Lights() const;  // of the guests' hats and hands, at the middle of their bodies
    void Handheld_Trilinear_Refresh();              // the glow of what they hold, by day and night
    void Init();
    void _Update();
    bool Term__Guest(int I);
    void Name_Refresh();  // shown or not, as the setting says
    std::string User_Name(int I);
};
