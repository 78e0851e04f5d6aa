#pragma once
#include "character/dressing/handheld.h"
#include "character/looks/looks.h"

// Pieces of looks that several families use.

inline constexpr auto& can_Do = _Dressing::_handheld._action;
// A state may outlast the thing that it is about, and a guest may hold anything.
inline bool Holds(const Actor& actor, int Action) {
    return _Dressing::Term__Handheld__Action(actor.Handheld__Id(), Action);
}

// A state that is over when so much time has passed: it has reached its second step.
inline State_Look Lasting(float Time_, State_Look Look = {}) {
    Look.steps = 2;
    Look.period = Time_;
    Look.once = true;
    return Look;
}
void Second_Pose(Actor& actor);  // from the second step on, the pose after the state's own
inline void Sway__Frame(Actor& actor) { actor._sprite.sway.update(); }

// ---- hand.cpp: the hand shoots out to a point and stays there; in the third step it is free again.
State_Look Reach__Look(Vec2 Point);
void Reach(Actor& actor);
void Reach__Show(Actor& actor);

// ---- air.cpp: the feet of who flies.
State_Look Flying__Look();

// ---- gestures.cpp
void Strain(Actor& actor);  // every frame: from the second step on, the body trembles

// ---- breath.cpp
void Blow_Bubble__Begin(Actor& actor);  // who was blowing before goes on with the same breath
void Blow_Bubble__Show(Actor& actor);
void Blow_Bubble__Effect(Actor& actor, Vec2 Pos);  // every frame

// ---- weapons.cpp: both clocks run from the moment of the blow or shot.
void Swing__Begin(Actor& actor);
void Shot(Actor& actor, Vec2 Muzzle = {12, 8});
bool Shot__Frame(Actor& actor);  // every frame; true when the gun has come back
