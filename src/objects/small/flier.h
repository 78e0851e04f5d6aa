#pragma once
#include "objects/animal.h"

// What birds and bats have in common: every flight is an arc, and under water they flap upwards.
struct Flier : Animal {
    enum class Facing { same, any, about };
    static constexpr Range drift_Speed{0, 20}, forward_Speed{40, 60}, fall_Time{1, 10}, swim_Time{1, 3};
    static constexpr float wing_Time = 0.075f;

    void Face(Facing How) {
        if (How == Facing::any) Direction__Random();
        if (How == Facing::about) Direction__Change();
    }
    void Take_Off(Range Lift) {
        Speed_X_Direction(forward_Speed.draw());
        phy.speed.y = Lift.draw();
    }
    void Drift(Range Time_) {
        Speed_X_Direction(drift_Speed.draw());
        Timer_Set(Time_.draw());
    }
    void Drift__Update(Range Time_) {
        if (!Term__Timer()) return;
        Direction__Random();
        Drift(Time_);
    }
    void State__Fly__Wall() {
        Direction__Change();
        phy.speed.x = -phy.speed.x;
    }
};
