#pragma once
#include "player/state.h"

// What the player does with his hands, and what he holds in them. Places are seen from the body.

// ---- hand.cpp
struct Player__State__Standard__Action__Hand : Player__Part {
    static void Handlers(Player__Handlers& on);
    static void Action__Standard(Action_Start = {});
    static void Action__Up(Reach_Start = {});
    static void Action__Carry(Carry_Action_Start = {});     // hands/carry.cpp
    static bool Term__Action__Up__Interact(Vec2 Pos_Tile);  // tiles/tools.cpp: opens a clock, a game …
};

// ---- chain/join.cpp, chain/lead.cpp, chain/follow.cpp
struct Player__State__Standard__Action__Hand__Hand_In_Hand : Player__Part {
    static void Greet();
    static bool Term__Join();  // somebody holds out his hand
    static void Join__Interact();
    static void Idle__Front();
    static void Stair__Walk__Front(int Way);  // up or down
    static void Jump__Front(int Jump_State);
    static void Jump__Middle__Input();
    static void Jump__Back__Input();
};

// ---- items/offering.cpp, items/umbrella.cpp, items/housework.cpp
struct Player__State__Standard__Action__Handheld : Player__Part {
    static void Give__Ready();
};
struct Player__State__Standard__Action__Handheld__Daily : Player__Part {
    static void Broom_Sweep__Action();
    static void Umberlla__Close__Up();
    static void Umberlla__Open__Up();
    static void Umberlla__Shelter();
    static void Umberlla__Together__Interact();
    static void Umberlla__Together__Standard();
    static void Umberlla__Together__Receive(std::string_view User);  // he has come under the player's
};

// ---- hands/carry.cpp
struct Player__State__Standard__Action__Objects : Player__Part {
    static void Handlers(Player__Handlers& on);
    static void Throw__Charge(Momentum = {});
    static void Throw__Charge__Sprite();
    static void Throw__Charge__Run();
    static void Throw__Charge__Update();
};

// ---- items/gadgets.cpp
struct Player__State__Special__Handheld : Player__Part {
    static void Trumpet__Start();
    static void Trumpet__End();
    static void Tv_Remote__End();
};

// ---- rides/ride.cpp
// Kd and Od are the thing's kind and number.
struct Player__State__Special__Objects : Player__Part {
    static void _Start(int Kd, int Od, Ride_Start = {});
    static void End__Destory();            // it is gone, or about to go: he is left where he sat
    static void Ride_State__Jump__Fall();  // the ride loses its footing,
    static void State__Jump__Grounded();   // and finds it
};
