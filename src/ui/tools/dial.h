#pragma once
#include <cmath>
#include <numbers>

#include "engine/vec.h"

// Angles on a dial run clockwise from the top, in degrees.
inline Vec2 on_dial(float Angle, float Radius) {
    const float turn = Angle * std::numbers::pi_v<float> / 180;
    return {Radius * std::sin(turn), Radius * std::cos(turn)};
}

// At most a step further, the shorter way round.
inline float turned_towards(float Angle, float Target, float Step) {
    const float left = std::remainder(Target - Angle, 360.f);
    return std::abs(left) <= Step ? Target : std::fmod(Angle + std::copysign(Step, left) + 360, 360.f);
}
