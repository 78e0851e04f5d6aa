#pragma once
#include "character/actor.h"
#include "world/grid/spot.h"

inline constexpr float time_Of_Roll = 0.5f;  // by one cell, in bed or in the tub
inline constexpr int step_Over_The_Rim = 3;  // of climbing into the tub or out of it
inline constexpr Vec2 splashes_Of_Rising{8.5f, 5.5f};

void Bath__Splashes(const Actor& actor, Vec2 Pos);  // to both sides
Spot Bath__Cell(const Actor& actor);                // in which he bathes
bool Term__Showered(const Actor& actor);            // the water above him runs
