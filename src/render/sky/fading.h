#pragma once
#include "core/base_timers.h"

// What is far away or covers the whole view comes and goes in half a second.
struct Fading {
    static constexpr float time = 0.5f;
    enum Step { gone, comes, stays, goes } step = gone;
    float timer = 0;

    bool moves() const { return step == comes || step == goes; }
    void Advance() {  // by a frame
        if (moves() && Timers::Term_Timer(timer, time, false)) step = step == goes ? gone : stays;
    }
};
