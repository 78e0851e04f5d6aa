#pragma once
#include "player/tiles/occupant.h"

// On seats, cushions and loungers.
struct Player__State__Special__Tile__Sit__Front : Player__Part {
    static void Idle__Standard();
    static bool Term__Jump(int Dir);  // is there a free seat or toilet beside him?
    static void Jump(int Dir);        // onto it
};
struct Player__State__Special__Tile__Sit__Side : Player__Part {
    static void Idle__Standard(int Dir);
    static bool Term__Jump(int Dir);
    static void Jump(int Dir);
};
struct Player__State__Special__Tile__Kneel : Player__Part {  // cushion.cpp
    static void Idle__Standard();
};
struct Player__State__Special__Tile__Recline : Player__Part {  // lounger.cpp
    static void Front__Idle__Standard();
    static void Side__Idle__Standard(int Dir);
};

// In seated.cpp: what the hands do, on a seat either way round and on a cushion alike.
struct Seated : Player__Part {
    static void Handlers(Player__Handlers& on);  // after those of the places
    static bool Try_To__Action();                // by the key or by a touch
};

void Seat__Handlers(Player__Handlers& on);
void Cushion__Handlers(Player__Handlers& on);
void Lounger__Handlers(Player__Handlers& on);
