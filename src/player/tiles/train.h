#pragma once
#include "player/tiles/occupant.h"

struct Player__State__Special__Tile__Tourist_Train : Player__Part {
    static void Handlers(Player__Handlers& on);
    static void _Start();      // at the station in use
    static bool Term_Ready();  // it waits at a station or a stop
    static void Arrow__Turn();
};
