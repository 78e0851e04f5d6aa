#pragma once
// The parts of the controls, for the rooms that speak to several of them.
#include "ui/hud/banner.h"
#include "ui/hud/storage.h"
#include "ui/hud/toolbar.h"
#include "ui/hud/window.h"

struct UI__Gameplay__Free_Candy {
    static void _Update();
    static void _Start();
    static void Disable();
    static void Unlock__Check();  // the player has run out of candy
};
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
    static bool Term__Tv_Remote();  // is the remote control in hand?
};
struct UI__Gameplay__Tv_Remote {
    static void _Update();
    static void Tile__Check();  // looks for televisions around the player
};
struct UI__Gameplay__Video {
    static void Enable();
    static void Update_();
};
