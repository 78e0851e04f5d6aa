#pragma once
#include "core/base_timers.h"

// What is far away or covers the whole view comes and goes in half a second.
struct Fading {
    static constexpr float time = 0.5f;
    enum Step { gone, comes, stays, goes } step = gone;
    float timer = 0;

    bool moves() const { return step == comes || step == goes; }
    bool ends() {  // each call is one more frame of it
        if (!Timers::Term_Timer(timer, time, false)) return false;
        step = step == goes ? gone : stays;
        return true;
    }
};
