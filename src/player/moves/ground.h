#pragma once
#include "player/state.h"

// Standing: standing.cpp. Each state has an entry of its name; what it does in a frame ends in __Update.
struct Player__State__Standard__Ground__Static : Player__Part {
    static void Handlers(Player__Handlers& on);

    static void Idle__Standard(Idle_Start = {});
    static void Idle__Carry(Idle_Start = {});

    static void Look_Up() { Player__State::Set__Speed_Zero(_id.look_Up.standard.standard); }
    static void Look_Up__Carry() { Player__State::Set__Speed_Zero(_id.look_Up.carry.standard); }
    static void Look_Up__Throw_Charge() { Player__State::Set__Speed_Zero(_id.look_Up.throw_Charge); }

    static void Stun();  // somebody hit the player
    static void Stun__Update();
    static void Down(Down_Start = {});

private:
    static void Idle__Move_Combo(Idle_Start);
};

struct Player__State__Standard__Ground__Static__Squat : Player__Part {
    static void Handlers(Player__Handlers& on);
    static void Idle() { Player__State::Set__Speed_Zero(_id.squat.idle.standard); }
    static void Action(Reach_Start = {});
    static void Action__Update();

    static bool Try_Pull__Radish();   // hands/radish.cpp
    static void Kneel_Give__Ready();  // items/offering.cpp
};

struct Player__State__Standard__Ground__Static__Pick {  // hands/carry.cpp
    static bool Try_Objects__Up(Asked_By = {}, Momentum = {});
    static void Objects__Down();
};

// Moving: running.cpp.
struct Player__State__Standard__Ground__Dynamic : Player__Part {
    static void Handlers(Player__Handlers& on);

    static void Run__Standard() { Player__State::Set__Direction__Speed_Zero(_id.run.standard); }
    static void Run__Carry() { Player__State::Set__Direction__Speed_Zero(_id.run.carry); }
    static void Run__Throw_Charge() { Player__State::Set__Direction__Speed_Zero(_id.run.throw_Charge); }
    static void Run__Blow_Bubble__Action(Resume Run = {});
    static void Run__Blow_Bubble__End(Resume Run = {});
    static void Run__Update();

    static void Dash(Resume = {});
    static void Dash__Carry();
    static void Dash__Slash();
    static void Dash__Gun_Shoot__Action();
    static void Dash__Gun_Shoot__End();
    static void Dash__Update();
    static void Dash_Slide(int Collider, int X, int Y) { Dash_Slide__Start(_id.dash_Slide.standard, Collider, X, Y); }
    static void Dash_Slide__Carry(int Collider, int X, int Y) {
        Dash_Slide__Start(_id.dash_Slide.carry, Collider, X, Y);
    }
    static void Dash_Slide__End__Jump(int Jump_State);
    static void Dash_Slide__End__Action();

    static void Brake__Standard();
    static void Brake__Carry();
    static void Brake__Slash();
    static void Brake__Gun_Shoot();
    static void Slide(Slide_Start = {});  // down a smooth slope: slide.cpp

private:
    static void Run__Blow_Bubble(int S, Resume Run);
    static void Run__Throw_Charge__Update();
    static void Run__Blow_Bubble__Action__Update();

    static void Dash_(int S, Resume = {});
    static bool Dash__Fly();
    static void Dash__Slash__Update();
    static void Dash__Gun_Shoot__Action__Update();
    static void Dash__Gun_Shoot__End__Update();
    static void Dash_Slide__Start(int S, int Collider, int X, int Y);

    static void Brake_(int S, float Spd_X_Ratio);
    static void Brake__Rest();
    static void Brake__Update();
    static void Brake__Slash__Update();
    static void Brake__Gun_Shoot__Update();
    static void Slide__Update();
    static void Slide__Update__Movement();
};
