#pragma once
#include "player/rides/ride.h"

// What the player does alike on bicycle, motorcycle and car.
struct Driver : Player__Part {
    struct Parting {
        int sound, hint;  // as he gets off; if it stands still then
    };
    static bool Try_Get_Off(Parting);  // by the down key, at rest
    static bool Try_Jump_Off(Parting);
    static void Toggle__Door(int S);  // in this state

    static void Accelerate(float Limit);  // the way that is held, else the way he faces
    static void Speed_Y__Update();
    static void Coast();  // a frame of reaching for a door

    static void Jump__Start();  // the state is the caller's
    static void Jump__Cut();

    // He steers against his facing, and turns once he moves that way. True: he is slow enough to be seen from the
    // front.
    static bool Steer__Round();
    static bool Term__Steer__Ahead();  // with his facing, fast enough to be seen from the side
};

void Bicycle__Start();
void Motorcycle__Start();
void Car__Start();
void Bicycle__Hush();
void Motor__Hush();
void Bicycle__Handlers(Player__Handlers& on);
void Motor__Handlers(Player__Handlers& on);
