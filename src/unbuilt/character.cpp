#include "character/states/rules_hand.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Character__State__Standard__Action__Handheld::Blow_Bubble__Effect(Actor&, Vec2) { UNBUILT; }
