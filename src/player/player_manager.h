#pragma once
#include "character/dressing_manager.h"
#include "world/physics_body.h"

struct Player__Manager {
    Obj obj;
    Obj root;                                      // the body's place on the screen, in the display's frame
    Physics_Body phy;
    int state = 0;
    Outfit dressing_Id{};
    bool is_Tile_Change = false;                   // touches on the world may build

    void Init__First();
    void Init__Second();
    void _Update();
    void Prev__Record();
    bool Term__Idle();
    void Handheld_Trilinear_Refresh();             // the glow of what it holds, by day and night
};

// Puts the body somewhere, and its picture with it.
struct Player__Physics {
    static void Position__Set(float X, float Y);
    static void Position__Set__X(float X);
};
