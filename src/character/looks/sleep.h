#pragma once
#include "character/looks/looks.h"

// A sleeper's breath has six steps: the bubble at the nose swells, stays, and shrinks.
extern const State_Look sleeping_Side;  // who lies still, on a lounger or in a bed

// Who sleeps upright breathes faster. Show brings the body to its step, and calls Sleep__Bubble.
State_Look Dozing__Look(State_Look::Run Show);
void Sleep__Bubble(Actor& actor);
int Sleep__Pose(const Actor& actor);  // 0 to 2: how far the chest has risen

inline constexpr float time_To_Sleep = 10;
