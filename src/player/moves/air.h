#pragma once
#include "player/state.h"

// In the air.
struct Player__State__Standard__Air : Player__Part {
    static void Handlers(Player__Handlers& on);

    // Steering, the way of this frame, and gravity. A held direction has its full speed at once.
    static void Transform__Update();
    static void Transform__Movement() {
        Transform__Movement__X();
        ply().Speed_Add();
    }
    static void Transform__Movement__X();

    static void Fly() { Fly__Set(_id.fly.standard); }  // up, for as long as the key is held
    static void Fly__Carry() { Fly__Set(_id.fly.carry); }
    static void Fly__Throw_Charge(Charge_Start = {});
    static void Fly__Update();
    static void Fly__Tutorial();

    static void Tumble(Tumble_Start = {});
    static void Tumble__Explode(Spot Pos_Tile, int Step);  // an explosion there throws the player, if it is near

    // ---- press_down.cpp
    static void Press_Down__Handlers(Player__Handlers& on);
    static void Press_Down__Ready();

    // ---- float.cpp
    static void Float__Handlers(Player__Handlers& on);
    static void Among_Us__Float();
    static void Umberlla__Float();

private:
    static void Fly__Set(int S);
    static void Fly__Throw_Charge__Update();
    static void Tumble__Update() { Transform__Update(); }
};

struct Player__State__Standard__Air__Jump : Player__Part {
    static void Handlers(Player__Handlers& on);

    // Jump_State: why, one of `from`.
    static void Standard(int Jump_State, Jump_Start = {});
    static void Carry(int Jump_State, Jump_Start = {});
    static void Throw_Charge(int Jump_State, Charge_Start = {});
    static void _Update();

    static void Action(Reach_Start = {});  // hand.cpp
    static void Action__To_Action();

private:
    static void Start_(int Jump_State, Jump_Start);
    static void Standard__Update();
    static void Carry__Update();
    static void Throw_Charge__Update();
    static void Combo__Arm();
    static bool Try_Standard__Ride__Objects();
};

struct Player__State__Standard__Air__Broom_Fly {  // broom.cpp
    static void Handlers(Player__Handlers& on);
    static void _Start();
};
