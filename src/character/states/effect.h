#pragma once
#include <array>

#include "core/base_timers.h"
#include "engine/vec.h"

// What a character gives off: puffs at intervals while a state lasts, bubbles while it is in a liquid.
struct Character__Effect {
    using Physics = struct Physics_Body;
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
