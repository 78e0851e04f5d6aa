#pragma once
#include "player/input/input.h"
#include "player/state.h"

// Which state the keys and touches lead to: standing.cpp, running.cpp, air.cpp and swim.cpp have a list for each state.
// A rule (Try_… or Keys__…) looks at the input; if it fits, it enters the next state and says true, and nothing else is
// asked in this frame.

// The keys of those lists: pressed in this frame.
namespace pressed {
inline bool up() { return keys()._up.start && ver() == Constants::up && !hor(); }  // alone: with a direction he runs
inline bool down() { return keys()._down.start; }
inline bool jump() { return keys().jump.start; }
inline bool action() { return keys().action.start; }
}  // namespace pressed
template <int Action>  // one of `hands`
bool holding() {
    return offers(Action);
}

struct Player__Input__Standard : Player__Part {
    static bool Keys__Stand__Common_Action__Start();  // out of an action that is nearly over
    static bool Keys__Stand__Common_Action__Keep();
    static bool Term__Down__Action() { return (keys()._down.keep || keys().stooped) && keys().action.start; }
    static bool Term__Down__Jump() { return keys()._down.keep && keys().jump.start; }

    // The jump key, to one of three kinds of jump: through the floor with down, else up.
    static bool Try_Jump(Player__Input::Leap);
    static bool Try_Jump__Standard();
    static bool Try_Jump__Carry();
    static bool Try_Jump__Throw_Charge();
    static bool Try_Drop__Standard();  // through the floor, by two taps of down
    static bool Try_Drop__Carry();
    static bool Try_Throw();  // it is charged, and the key let go
};

struct Player__Input__Standard__Ground : Player__Part {
    using Touched = Player__Input::Touched;
    static bool Keys__Common__Standard();  // standing.cpp: with free hands or something in them

    // ---- touch.cpp
    static bool Try_Touch__Common();
    static bool Try_Touch__Carry();
    static Spot Term__Touch__Player_Position();
    static bool Try_Touch__Pick__Handheld__Up(Vec2 Pos_World);
    static int Front_Id(Vec2 Offset);                           // of the tile there, on the front layer
    static bool Term__Door(const Touched& Touch, Vec2 Offset);  // it is the door there
    static bool Term__Touch__Tool(const Touched& Touch);        // it is a tile near him that opens a screen

private:
    static bool Try_Touch__Tile__State__Special(Spot Touch_Origin);
    static bool Try_Touch__Objects__Ride_Up(Vec2 Pos_World);
    static bool Try_Touch__Action__Standard(const Touched& Touch);  // hands/uses.cpp
    static bool Try_Touch__Action__Up(const Touched& Touch);
};

// ---- standing.cpp
struct Player__Input__Standard__Ground__Static : Player__Part {
    static void Handlers(Player__Handlers& on);
    static bool Term__Look_Up_() { return ver() == up && !hor(); }
    static bool Term__Look_Up__Start() { return pressed::up(); }
    static bool Term__Look_Up__Keep() { return Term__Look_Up_() && keys()._up.keep; }
    static bool Try_Ride__Up();  // onto what stands here
};
struct Player__Input__Standard__Ground__Static__Squat : Player__Part {
    static bool Try_Rise();  // up again, by any key but down and action

    // ---- hands/uses.cpp: what the hands find at his feet, else what they have in them
    static void Action_Key();
    static bool Try_Touch(const Player__Input::Touched& Touch);
};

// ---- running.cpp
struct Player__Input__Standard__Ground__Dynamic : Player__Part {
    static void Handlers(Player__Handlers& on);
    static bool Term__Dash_();  // the second of two taps
};

struct Player__Input__Standard__Air : Player__Part {
    static void Handlers(Player__Handlers& on);                  // air.cpp
    static bool Try_Touch(const Player__Input::Touched& Touch);  // hands/uses.cpp
    static bool Term__Input__Jump() { return keys().jump.start && !phy().contact.top; }
};

struct Player__Input__Standard__Swim : Player__Part {
    static void Handlers(Player__Handlers& on);  // swim.cpp
};

// ---- hands/uses.cpp and carry.cpp
struct Player__Input__Standard__Action__Hand : Player__Part {
    static bool Try_To__Action__Ground();  // the action key, by what is held
    static bool Try_To__Action__Air();
    static bool Term__Action__Up() {
        return Player__Input__Standard__Ground__Static::Term__Look_Up_() && keys().action.start;
    }
    static bool Term__Tile__Door(Vec2 Pos);
    static bool Term__Tile__Toggle__Action__Start(Vec2 Pos);  // is there something that the hand switches?
    static const struct Objects__Main* Term__Pick__Objects__Up(Asked_By = {});  // what he can lift, if anything
};
// ---- items/offering.cpp and umbrella.cpp
struct Player__Input__Standard__Action__Handheld : Player__Part {
    static bool Term__Handheld__Give__Guest(Vec2 Pos_World);
    static bool Term__Handheld__Umberlla__Shelter(Vec2 Pos);
    static bool Term__Umberlla__Together__Join(Vec2 Pos, int Dir);
};
// ---- hands/carry.cpp
struct Player__Input__Standard__Action__Objects : Player__Part {
    static void Throw__Action();
};
