#pragma once
#include <span>

#include "character/actor.h"
#include "render/effects/manager.h"
#include "world/grid/spot.h"

// The five ways to hit an insect with a shoe.
struct Shoe_Strike {
    enum Where { ground, side_Up, side_Down, back_Up, back_Down };  // back: on the wall behind the figure
    Character__State__Id::Ready_Action_End_Combo_ id;
    Vec2 zone, range;  // of the wall at the side only its height counts
    int effect;
    Vec2 point;
    std::span<const int> poses;

    static const Shoe_Strike all[5];
    static const Shoe_Strike& of(int S);
};

inline constexpr int step_Swept = 3;  // the broom is through

// Is there a bowl so far ahead that is seen from the front, or else one that is open towards him?
enum class Bowl { front, side };
Spot Plunger__Cell(const Actor& actor, float X);
bool Term__Closestool(const Actor& actor, float X, Bowl);

// ---- kendama.cpp

enum class Cup { up, front, down };  // which way the kendama is held
Cup Kendama__Cup(int S);             // in which the ball lies, or will land
void Kendama__Spring__Up(Actor& actor);
