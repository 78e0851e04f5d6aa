#pragma once
#include <algorithm>
#include <cmath>

#include "character/actor.h"

// On wheels: the numbers of the three vehicles, what their states mean, and every step that asks no key, and so is the
// same for the player and for a guest.
namespace driving {

struct Handling {
    float top, accelerate, brake;  // top: without turbo
    float turn;                    // no faster than this it is seen from the front, when it is steered round
    float gravity_Rate = 1;        // but for the rise of a jump
    float sink;                    // on a slope its box stands on a corner, and its picture is so much lower
    float jump_Angle = 45;
    Vec2 smoke;
    float smoke_Up = 2, smoke_Down = 0;  // on slopes the smoke sinks so many times as far
};
// clang-format off
inline constexpr Handling
    bicycle{.top = 400, .accelerate = 200, .brake = 400, .turn = 30, .gravity_Rate = 0.75f, .sink = -5,
            .smoke = {-5, -5}},
    motorcycle{.top = 400, .accelerate = 400, .brake = 800, .turn = 50, .sink = -7.5f, .smoke = {-7, -4}},
    car{.top = 300, .accelerate = 300, .brake = 600, .turn = 50, .sink = -11, .jump_Angle = 30, .smoke = {-6, -3},
        .smoke_Up = 1.45f, .smoke_Down = 0.5f};
// clang-format on
inline constexpr float slope_Angle = 45;

const Handling& handling(int S);                                                         // of any of their states
inline float Pace(float Spd_X) { return std::min(std::abs(Spd_X) / bicycle.top, 1.f); }  // of a bicycle, 0 to 1

// A state of the motorcycle or the car. Only the car's driver looks back, while it still rolls the old way.
struct Motor {
    enum View { side, backward, standard };
    enum Mode { idle_Ground, idle_Air, brake, normal, turbo, jump_Idle, jump_Normal, jump_Turbo, action };
    bool car;
    View view;
    Mode mode;

    static Motor Of(int S);
    int State() const;

    bool Term__Idle() const { return mode == idle_Ground || mode == idle_Air; }
    bool Term__Operate() const { return mode == normal || mode == turbo; }
    bool Term__Jump() const { return mode == jump_Idle || mode == jump_Normal || mode == jump_Turbo; }
    bool Term__Normal() const { return mode == normal || mode == jump_Normal; }
    bool Term__Turbo() const { return mode == turbo || mode == jump_Turbo; }
};

void Rebound(Actor&);  // from a wall
void Slow(Actor&, float Decelerate);
void Fall(Actor&);  // gravity, and the frame's way up or down

// How rider and vehicle lie.
void Tilt__Settle(Actor&);  // at once as the ground does
void Tilt__Update(Actor&);
void Leap(Actor&);  // nose up, with the sound of a jump

void Horn__Play(Actor&);
void Horn__Stop(Actor&);
void Bell(Actor&);

}  // namespace driving
