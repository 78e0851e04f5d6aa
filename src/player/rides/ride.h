#pragma once
#include "character/mount.h"
#include "player/state.h"

// What all nine rides have in common for the player. However a ride's states end, it is set free and he has his own
// size again; what else must stop belongs into its own `on.leave`.
struct Riding : Player__Part {
    static void Handlers(Player__Handlers& on);

    // He is bound to it and raised, the room knows, the controls are gone; the first state is the caller's.
    static bool Term__Mount(int Kd, int Od);
    // It stays where it is, or goes on with his speed, and the room knows. He is still raised, by what these return,
    // and in the ride's state.
    static float End__Idle();
    static float End__Moving();

    static bool Term__Jump();  // he does not go up a slope
    // He faces the held way once he moves that way. True: he has turned.
    static bool Term__Change_Direction();

    // The keys.
    static bool Term__Input__Jump();  // from the ground
    static bool Term__Jump__Out();
    static bool Term__Jump__Liquid();
    static bool Term__Action();  // at a door
};

void Steed__Handlers(Player__Handlers& on);
void Animal_Ride__Start(int Kd, int Od, Ride_Start);
void Vehicle__Start(int Kd, int Od);
void Vehicle__Hush();  // engine, wheels and horn, while time stands still for him; his next frame starts what must run
