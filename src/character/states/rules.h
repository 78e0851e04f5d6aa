#pragma once
#include "core/base_timers.h"
#include "world/physics/body.h"

// Which of the world's forces a character in state S obeys, and its splash when it goes through a surface.
struct Character__Physics {
    using Physics = Physics_Body;
    static bool Term__Slope__Standard(const Physics& Phy, int S);  // it walks along slopes
    static bool Term__Slope__Dash_(const Physics& Phy);
    static bool Term__Slope__Standard__Player(int S);
    static bool Term__Slope__Standard__Guest(int S);
    static bool Term__Slope__Special(int S);
    static bool Term__Conveyor__State__Horizontal(int S);
    static bool Term__Conveyor__State__Vertical(int S);  // lifts do, too

    static bool Term__Prev__Interact__Liquid(const Physics& Phy, int S);  // liquids slow it down

    static void Liquid__Splash__Across(const Physics& Phy);
    static void Liquid__Splash__Across_(const Physics& Phy, float Y, int Liquid_Type);  // the room sees it, too
};

// What all states share.
struct Character__State__Common {
    static constexpr struct { float time; } _blink{6};
    struct Move_Fast_ {
        struct {
            struct {
                float stair, climb;
            } time;
        } effect;
    };
    static constexpr Move_Fast_ _move_Fast{{{0.035f, 0.05f}}};

    static bool Term__Blink(int S);
    static bool Term__Blink__Shower(int S, int Toggle);
    static void Blink__Reset(int& Step, float& Timer) {
        Step = 1;
        Timer = 0;
    }
    // Step 1: the eyes are open, 2: closed. True when they change.
    static bool Term__Blink__Update(int& Step, float& Timer) {
        const float time = Step == 1 ? _blink.time : Constants::time_Interval_Action;
        return Timers::Term_Timer_Step_Loop(Step, 1, 2, Timer, time, true);
    }
    static void Blink__Set(struct Actor& Who);                                             // ---- actor_sprite.cpp
    static void Move_Fast_Effect_Run(float& Timer, float Time_, const Physics_Body& Phy);  // puffs of who hurries
};
