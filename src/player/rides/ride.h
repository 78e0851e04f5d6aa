#pragma once
#include "player/state.h"

struct Dismount {
    bool lowers = false;  // he comes down to the ground; else he is still as high as he sat
};

// What all nine rides have in common for the player. However a ride's states end, it is set free and he has his own
// size again; what else must stop belongs into its own `on.leave`. Kd and Od are the thing's kind and number.
struct Player__State__Special__Objects : Player__Part {
    static void Handlers(Player__Handlers& on);

    static void _Start(int Kd, int Od, Ride_Start = {});
    // He is bound to the ride and raised, the room knows, the controls are gone; the first state is the caller's.
    static bool Try_Mount(int Kd, int Od);
    // The ride stays where it is, or goes on with his speed, and the room knows. He is still in the ride's state.
    static void End__Idle(Dismount = {});
    static void End__Moving(Dismount = {});
    static void End__Destory();  // it is gone, or about to go: he is left where he sat

    static bool Term__Jump();  // he does not go up a slope
    // He faces the held way once he moves that way. True: he has turned.
    static bool Try_Change_Direction();

    // The keys.
    static bool Term__Input__Jump();  // from the ground
    static bool Term__Jump__Out();
    static bool Term__Jump__Liquid();
    static bool Term__Action();  // at a door

    // ---- steed.cpp
    static void Ride_State__Jump__Fall();  // the animal loses its footing,
    static void State__Jump__Grounded();   // and finds it
};

void Steed__Handlers(Player__Handlers& on);
void Swim__Keep();   // the world is left: who rides across water
void Swim__Go_On();  // goes on there
void Animal_Ride__Start(int Kd, int Od, Ride_Start);
void Vehicle__Start(int Kd, int Od);
void Vehicle__Hush();  // engine, wheels and horn, while time stands still for him; his next frame starts what must run
