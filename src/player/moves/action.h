#pragma once
#include "player/state.h"

// What the player does with his hands, and what he holds in them. Places are seen from the body.
struct Player__State__Standard__Action__Hand : Player__Part {  // hand.cpp
    static void Handlers(Player__Handlers& on);
    static void Action__Standard(Action_Start = {});
    static void Action__Up(Reach_Start = {});
    static void Action__Carry(Carry_Action_Start = {});   // hands/carry.cpp
    static bool Try_Action__Up__Interact(Spot Pos_Tile);  // tiles/tools.cpp: opens a clock, a game …
};

// ---- the folder chain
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

// ---- items/offering.cpp, housework.cpp, umbrella.cpp and gadgets.cpp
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
struct Player__State__Special__Handheld : Player__Part {
    static void Trumpet__Start();
};

// ---- hands/carry.cpp
struct Player__State__Standard__Action__Objects : Player__Part {
    static void Handlers(Player__Handlers& on);
    static void Throw__Charge(Momentum = {});
    static void Throw__Charge__Sprite();
    static void Throw__Charge__Run();
};
