#pragma once
#include "character/posture.h"
#include "player/state.h"

// What the player does alike in many postures. Once begun, an activity follows keys and touches by itself and ends in
// the posture's rest. A place only says how one rests there, chooses what begins, and adds its own ways out: its
// `on.input` rules are asked before these. `How`: what a touch began counts for no hint.
using Place_ = Posture::Place;

// ---- posture.cpp

// How the player behaves in a posture. The family that owns the place sets it in its Handlers.
struct Posture_Rules {
    void (*rest)() = nullptr;      // the activity is over; it is still his state
    void (*move)() = nullptr;      // in every frame of it
    bool (*can_Turn)() = nullptr;  // none: always

    // Where partners are found by tile. The player turns to the one at that side and, for a kiss, notes his name. The
    // answer is the posture in which he reaches him; none: nobody is there, and he hasn't turned.
    std::optional<Place_> (*turn_To_Kiss)(int Dir) = nullptr;
    std::optional<Place_> (*turn_To_Slap)(int Dir) = nullptr;
    Actor* (*slapped)() = nullptr;  // whom the hand meets now

    static Posture_Rules& Of(Place_);
};

// ---- slap.cpp
struct Slap : Player__Part {
    static void Exert__Ready(Place_, Resume = {});  // goes on: with the other hand
    static void Exert__Action(Place_, Resume = {});
};

// ---- kiss.cpp
struct Kiss : Player__Part {
    static void Start(Place_, Asked_By How = {});  // with a run-up, where the posture has one
    static void Action(Place_, Asked_By How = {});
    static void Combo(Place_, Asked_By How = {});
    static void Air(Place_);
    static void Partner__Shy();  // for a kiss that has a state of its own

    // Whom or what he is going to kiss: at this place in the world, or where the posture reaches. If nobody is there,
    // whom he chose before is forgotten.
    static bool Try_Choose__Guest(Vec2 Pos);
    static bool Try_Choose__Tile(Vec2 Pos);
    static bool Try_Choose(Vec2 Pos) { return Try_Choose__Guest(Pos) || Try_Choose__Tile(Pos); }
    static bool Try_Choose(Place_, int Dir_Face = 1);

    static bool Term__Tile(Vec2 Pos);  // something there can be kissed
    static bool Term__Air__Side();     // does he hold that hand?
    static bool Term__Air__Front();
};

// ---- gestures.cpp
struct Gesture : Player__Part {
    static void Clap(Place_, Asked_By How = {});
    static void Rock_Paper_Scissors(Place_);
    static void Greet();
    static void Board(Place_);  // shows the name of the era
    static void Fart(Place_);   // fart.cpp

    // ---- poses.cpp
    static bool Term__Pose(Place_);  // his hand has one here
    static void Pose(Place_);
    static void Hear(bool Enable_);  // the music, and what stands around him
};

// ---- meals.cpp
struct Meal : Player__Part {
    static bool Term__Food(Spot Pos_Tile);
    static bool Term__Food(Place_, int Dir_Face = 1);  // where the posture reaches
    static void Eat(Place_);

    static void Drink__Ready(Place_);
    static void Drink__Action(Place_);
    static bool Term__Clink(Place_, int Dir);  // somebody there holds up a glass
    static bool Term__Clink(Place_ At) { return Term__Clink(At, phy().direction); }
    static void Clink__Ready(Place_);
    static void Clink__Combo(Place_);  // at once, the glass being up already
    static void Drink__Ready__Side__Receive();
};

// ---- breath.cpp
struct Breath : Player__Part {
    static void Smell(Place_);
    static void Sneeze(Place_, Asked_By How = {});
    static void Bubbles__Ready(Place_);
    static void Bubbles(Place_);  // who was blowing goes on
    static bool Term__Bubbles__Spent() { return now()._blow_Bubble.timer.state >= 5; }
    static void Whistle(Place_);
};

// ---- weapons.cpp
struct Weapon : Player__Part {
    static void Slash(Place_, Asked_By How = {});
    static void Shoot(Place_, Asked_By How = {});
    static void Shoot__End(Place_);

    // For states of their own.
    static void Gun_Shoot__Action(int Dir);  // the shot leaves
    static bool Term__Shoot__Again();        // the next one may
    static bool Term__Timer__Shoot__Over();  // in every frame after the last: the gun is down, and the key up

    // In blade.cpp: the blade meets all that is there.
    static void Slash__Action__Interact(Vec2 Pos, int Eff_Dir);
    static void Slash__Interact();  // that of who sits
};

// Their rules, for the list of families.
using Player__Family = void(Player__Handlers&);
Player__Family Posture__Handlers, Slap__Handlers, Kiss__Handlers, Gesture__Handlers, Pose__Handlers, Fart__Handlers,
    Meal__Handlers, Breath__Handlers, Weapon__Handlers;
