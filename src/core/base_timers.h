#pragma once
#include "core/base_constants.h"
#include "engine/frame.h"

// A timer is a float of its owner: the seconds since it last fired. Each of these adds a frame to it, or Spd, and says
// whether Time_ has passed. With Loop_ the timer then goes on from the rest; without, it stays due until it is set to
// 0.
struct Timers {
    // The length of this frame in seconds.
    static constexpr struct Frame_Time {
        operator float() const { return frame_time(); }
    } time_Delta{};

    static bool Term_Timer(float& Timer, float Time_, float Spd, bool Loop_) {
        Timer += Spd;
        bool due = Timer >= Time_;
        if (due && Loop_) Timer -= Time_;
        return due;
    }
    static bool Term_Timer(float& Timer, float Time_, bool Loop_) {
        return Term_Timer(Timer, Time_, time_Delta, Loop_);
    }

    // When it fires, the step goes on by one.
    static bool Term_Timer_Step(int& Step, float& Timer, float Time_, float Spd, bool Loop_) {
        bool due = Term_Timer(Timer, Time_, Spd, Loop_);
        Step += due;
        return due;
    }
    static bool Term_Timer_Step(int& Step, float& Timer, float Time_, bool Loop_) {
        return Term_Timer_Step(Step, Timer, Time_, time_Delta, Loop_);
    }

    // And starts again behind its last one.
    static bool Term_Timer_Step_Loop(int& Step, int Step_Min, int Step_Max, float& Timer, float Time_, float Spd,
                                     bool Loop_) {
        bool due = Term_Timer_Step(Step, Timer, Time_, Spd, Loop_);
        if (due) Loop(Step, Step_Min, Step_Max);
        return due;
    }
    static bool Term_Timer_Step_Loop(int& Step, int Step_Min, int Step_Max, float& Timer, float Time_, bool Loop_) {
        return Term_Timer_Step_Loop(Step, Step_Min, Step_Max, Timer, Time_, time_Delta, Loop_);
    }

    // Outside the range a value jumps to its other end, however far it went. True if it did.
    template <class Number>
    static bool Loop(Number& V, Same<Number> Min, Same<Number> Max) {
        if (V <= Max && V >= Min) return false;
        V = V > Max ? Min : Max;
        return true;
    }
    template <class Number>
    static bool Add_Loop(Number& V, Same<Number> Min, Same<Number> Max, int Dir, Same<Number> Add) {
        V += Dir * Add;
        return Loop(V, Min, Max);
    }
};
