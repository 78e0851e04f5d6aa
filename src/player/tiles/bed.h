#pragma once
#include "player/tiles/occupant.h"

struct Player__State__Special__Tile__Sleep__Front : Player__Part {
    static void Front__Idle__Standard();
};
struct Player__State__Special__Tile__Sleep__Side : Player__Part {
    static void Idle__Standard(int Dir);
};
void Bed__Handlers(Player__Handlers& on);

// Over into the next cell of a bed or tub, which is his from the start.
struct Rolling : Player__Part {
    static void Start(int S, int Dir, Taking = {});
    static void Go_On();  // every frame
    static bool Term__Over();
};
