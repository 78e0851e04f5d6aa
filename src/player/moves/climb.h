#pragma once
#include "character/states/rules_climb.h"
#include "player/state.h"

// ---- stairs.cpp
// Stairs lead into the depth: one walks up and down in front of them. Way: up or down.
struct Player__State__Standard__Interact : Player__Part {
    static void Handlers(Player__Handlers& on);
    static void Stair__Move(int Way);  // the second of two taps runs
    static void Stair__Update__Physics(float Spd_Y_Offset);
};

// ---- climb_front.cpp, climb_side.cpp; what the free hand does: climb_actions.cpp
// Holding on. The body has no speed of its own, and nothing pulls it down.
struct Player__State__Standard__Interact__Climb : Player__Part {
    static constexpr auto& numbers = climbing;
    enum class Pace { standard, fast };

    static void Handlers(Player__Handlers& on);  // of what the free hand does
    static void Move__Update(int X, int Y);      // one frame's way, at the pace of the state
    static void Combo__Arm(int Direction);       // one of numbers._common.direction
    static bool Term__Climb__Combo();            // its key is down again already
};

// In front of what is climbed: on a trunk or a net freely, on a ladder or a rope only up and down.
struct Player__State__Standard__Interact__Climb__Front : Player__State__Standard__Interact__Climb {
    static constexpr int freely = 0;  // a Way, beside up and down
    static void Handlers(Player__Handlers& on);

    static void Move(int Way, Pace = Pace::standard);
    static void Jump(int Dir, int Target_Tile_X, int T);  // across to the next column; T: how that one is climbed
    static void To__Idle();                               // of the kind that he holds on to

    // Rules, also for the end of an action.
    static bool Try_To__Move();    // by a fresh press
    static bool Keys__Common();    // acts or lets go
    static bool Try_Use_Weapon();  // by a touch

    // With the free hand.
    static void Action();
    static void Blow_Bubble__Move(int Way, Resume Blowing);  // not goes_On: the breath is out, the wand still up

    static void Kind__Set(int Way);
};

// Beside a wall, facing it.
struct Player__State__Standard__Interact__Climb__Side : Player__State__Standard__Interact__Climb {
    static void Handlers(Player__Handlers& on);

    static void Idle__Standard() { Player__State::Set__Speed_Zero(_id.climb.side.idle.standard); }
    static void Idle__Front() { Player__State::Set__Speed_Zero(_id.climb.side.idle.front); }
    static void Idle__Back();  // he looks over his shoulder
    static void Move(int Way, Pace = Pace::standard);
    static void Summit__Keep(int Way);  // over the edge

    // Rules, also for the end of an action.
    static bool Try_Jump();
    static bool Keys__Idle__Common();  // lets go or climbs on
    static bool Keys__Idle__Front();   // or acts

    // With the free hand. Face: 1 towards the wall, -1 away from it.
    static void Action(int Face);
};

using Stairs = Player__State__Standard__Interact;
using Climb = Player__State__Standard__Interact__Climb;
using Ladder = Player__State__Standard__Interact__Climb__Front;
using Wall = Player__State__Standard__Interact__Climb__Side;
