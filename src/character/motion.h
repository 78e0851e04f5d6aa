#pragma once
#include <algorithm>

#include "character/actor.h"

// One frame of a movement that asks no key, and so is the same for the player and for a guest.
namespace Motion {

// So much nearer to the target, and not past it.
constexpr float Toward(float speed, float target, float by) {
    return speed < target ? std::min(speed + by, target) : std::max(speed - by, target);
}

void Run(Actor&);
void Creep(Actor&);  // with a radish held out
void Dash(Actor&);   // its way ahead; up and down are the caller's
bool Brake(Actor&);  // false: it has come to a stand
void Friction(Actor&);
void Gravity(Actor&);
void Press_Down(Actor&);  // straight up and down

// Up and down on the spot: Way is 1 or -1, and turns at the limit.
void Bob(float& Spd, int& Way, float Accelerate, float Limit);
// As far as there is room.
void Float(Actor&);
void Tread_Water(Actor&);
bool Term__Head__Wet(const Actor&);  // it is in water or lava that stands

}  // namespace Motion
