#pragma once
#include "player/state.h"

// In water and lava. Of each pair, `side` goes where the player faces; `standard` pushes back before he turns round.
struct Player__State__Standard__Swim : Player__Part {
    static void Handlers(Player__Handlers& on);

    static void Plunge();  // head first
    static void Plunge__To__Down();
    static void Idle__Side();
    static void Idle__Standard();
    static void Move__Side();
    static void Move__Standard();
    static void Jump__To__Move__Side();
    static void Dash__Side(Swim_Dash_Start = {});
    static void Dash__Standard();
    static void Tread_Water();  // the head is out
    static void Tread_Water__To__Move();
};
