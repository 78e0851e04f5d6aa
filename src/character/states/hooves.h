#pragma once
#include "world/physics/body.h"

// Hooves are heard by the ground under them, in two takes that odd and even steps share.
// ---- rules_ground.cpp
void Hoof__Sound__Footstep(const Physics_Body& Phy, int Step);  // not in liquids
void Horse__Sound__Leg(const Physics_Body& Phy, int Step);      // it paws
