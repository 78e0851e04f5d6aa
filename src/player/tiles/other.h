#pragma once
#include "player/tiles/occupant.h"

// The ways onto the toilet, the toys and the hiding places. The cell in use is the tile's origin.
struct Player__State__Special__Tile__Other : Player__Part {
    // ---- toilet.cpp
    static void Defecate__Front__Idle__Standard();
    static void Defecate__Side__Idle__Standard(int Dir);

    // ---- swing.cpp
    static void Swing();
    static void Rocking_Horse();

    // ---- armoire.cpp and coffin.cpp
    static void Armoire__Climb();
    static void Coffin__Vertical__Ready();
    static void Coffin__Horizontal__Climb__Up(int Dir);

    // ---- tent.cpp and tent_for_two.cpp
    static void Tent__Small__In();
    static bool Term__Tent__Middle__Room();  // for one more
    static void Tent__Middle__In();
    // The other head has come out, or gone in.
    static void Receive__Tent__Middle__Head__Middle__To__Left();
    static void Receive__Tent__Middle__Head__X__To__Middle();
};

void Toilet__Handlers(Player__Handlers& on);
void Swing__Handlers(Player__Handlers& on);
void Armoire__Handlers(Player__Handlers& on);
void Coffin__Handlers(Player__Handlers& on);
void Tent__Handlers(Player__Handlers& on);
