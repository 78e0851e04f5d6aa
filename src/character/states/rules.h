#pragma once
#include <array>

#include "character/states/rules_air.h"
#include "character/states/rules_ground.h"
#include "character/states/rules_hand.h"
#include "character/states/states.h"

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

    static void Prev__Interact__Liquid(Physics& Phy, int S);
    static bool Term__Prev__Interact__Liquid(const Physics& Phy, int S);  // liquids slow it down

    static void Liquid__Splash__Across(const Physics& Phy);
    static void Liquid__Splash__Across_(const Physics& Phy, float Y, int Liquid_Type);  // the room sees it, too
};

// What a character gives off: puffs at intervals while a state lasts, bubbles while it is in a liquid.
struct Character__Effect {
    using Physics = Physics_Body;
    struct Slot {
        float timer = 0, time = 0;
    };
    using _Effects = std::array<Slot, 2>;
    struct Effect {
        struct Array : Slot {
            int list_Id = -1;
        };  // list_Id: an effect that lasts; -1: none
        std::array<Array, 2> array;
        struct {
            bool water = false, lava = false;
        } liquid;
    };
    struct Liquid_ {
        struct {
            float interval;
            Vec2 position;
        } bubble;
        struct {
            float interval;
            struct {
                Vec2 pivot, radius;
            } position;
        } lava;
    };
    static constexpr Liquid_ _liquid{{2, {1.5f, 8.5f}}, {0.1f, {{0, 2}, {6, 2}}}};

    static void Init(Effect& Eff) { Eff = {}; }
    static void State__New(_Effects& Effs, float Time_0 = 0, float Time_1 = 0) {
        Effs = {Slot{0, Time_0}, Slot{0, Time_1}};
    }
    static void State__New__and__Time(_Effects& Effs, float Time_) { State__New(Effs, Time_); }
    static bool Term__State__Timer(_Effects& Effs, int I) {
        Slot& slot = Effs[I];
        return Timers::Term_Timer(slot.timer, slot.time, true);
    }
    static void End(Effect& Eff, int I);
    static bool Liquid__Update(Effect& Eff, const Physics& Phy, int S, bool Player);  // is it in water or lava?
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
    static void Blink__Set(struct Actor& Who);
    static void Move_Fast_Effect_Run(float& Timer, float Time_, const Physics_Body& Phy);  // puffs of who hurries
};
