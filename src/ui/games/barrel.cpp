/*
 * Moves swords through the barrel's holes: each waits, slides in, and after Fade the hole becomes
 * empty again. Insert and Fade only set states, while _Update advances the timers and reports
 * slides and launches. Peers exchange state and type, without timers.
 */
#include "ui/games/barrel.h"

#include <algorithm>
#include <vector>

#include "core/base_arithmetic.h"
#include "engine/random.h"

static constexpr Vec2 drop_Area{11, 14};

// At timer 0.6 this is 1 - 0.1 / 0.2 = 0.5; during the wait it is held at 1.
float Barrel::Hole::Way_Left() const {
    return state == inserting ? std::clamp(1 - (timer - wait_Time) / slide_Time, 0.f, 1.f) : 0;
}

std::optional<int> Barrel::Target(Vec2 At) const {
    for (int i = 0; i < hole_Number; ++i)
        if (holes[i].state == Hole::empty && Arithmetic::Position_Inside_Range(At, places[i].at, drop_Area * 0.5f))
            return i;
    return std::nullopt;
}

void Barrel::Draw_Toggle() {
    std::vector<int> free;
    for (int i = 0; i < hole_Number; ++i)
        if (holes[i].state == Hole::empty || holes[i].state == Hole::disappear) free.push_back(i);
    // A barrel that was handed over full had its last sword still on its way.
    if (free.empty()) Insert(toggle, holes[toggle].type);
    else toggle = free[random_int(0, free.size())];
}

void Barrel::Fade() {
    for (Hole& hole : holes)
        if (hole.state == Hole::inserting || hole.state == Hole::inserted) hole = {Hole::disappear, hole.type};
}

Barrel::News Barrel::_Update(float Seconds) {
    News news;
    for (int i = 0; i < hole_Number; ++i) {
        Hole& hole = holes[i];
        // Read before the timer moves, so that a slide is reported in one frame only.
        const bool waited = hole.timer >= wait_Time;
        hole.timer += Seconds;
        if (hole.Alpha() <= 0) hole = {};
        if (hole.state != Hole::inserting) continue;
        news.slides |= !waited && hole.timer >= wait_Time;
        if (hole.Way_Left() > 0) continue;
        hole.state = Hole::inserted;
        news.launches |= i == toggle;
    }
    return news;
}

Barrel::Data Barrel::Hole__Data__Send() const {
    Data data;
    for (int i = 0; i < hole_Number; ++i) data[i] = {holes[i].state, holes[i].type};
    return data;
}

void Barrel::Hole__Data__Receive(const Data& data) {
    for (int i = 0; i < hole_Number; ++i) {
        const auto [state, type] = data[i];
        // A sword on its way arrives as inserted, so _Update reports no launch for it; Draw_Toggle
        // makes up for that in a full barrel.
        holes[i] = state == Hole::empty || state == Hole::disappear ? Hole{} : Hole{Hole::inserted, type};
    }
}
