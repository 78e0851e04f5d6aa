#pragma once
// The parts of the controls, for the rooms that speak to several of them.
#include "ui/candy/free_candy.h"
#include "ui/hud/banner.h"
#include "ui/hud/storage.h"
#include "ui/hud/toolbar.h"
#include "ui/hud/video.h"
#include "ui/hud/window.h"

struct UI__Gameplay__Explore {
    static void _Update();
    static void Enable();
    static void Enable__Spring();  // its button bounces in
    static void Disable();
    static void Tutorial__Disable();
    // Which of the goals that the toolbar points for is shown and waits to be reached.
    enum Goal { other, chair, teddy_Bear };
    static Goal First_Goal();
};
struct UI__Gameplay__Tool {
    static void Clock__Start(int I);  // I: its tile
    static void Calendar__Start(int I);
    static void Compass__Start(int I);
    static void Calculator__Start(int I);
    static void Eye_Test_Paper__Start();
    static void Tv_Remote__Start();
    static bool Term__Tv_Remote();  // is the remote control in hand?
};
struct UI__Gameplay__Tv_Remote {
    static void _Update();
    static void Close();
    static void Tile__Check();  // looks for televisions around the player
};
