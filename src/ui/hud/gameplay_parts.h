#pragma once
// The parts of the controls, for the rooms that speak to several of them.
#include "ui/candy/free_candy.h"
#include "ui/hud/banner.h"
#include "ui/hud/storage.h"
#include "ui/hud/toolbar.h"
#include "ui/hud/video.h"
#include "ui/hud/window.h"

// The button of the goals, which looks for itself whether it may show: ui/goals/button.cpp.
struct UI__Gameplay__Explore {
    inline static Obj button__Root;
    static void Init();
    static void _Update();
    static void State__Ready();    // the flag jumps after three seconds of play
    static void Enable__Spring();  // it has been seen; its bubble hops if the goal is reached
};

// The tools of ui/tools/: clock.cpp, calendar.cpp, compass.cpp, calculator.cpp, eye_chart.cpp and remote.cpp.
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
