/*
 * Gives these uses of items in hand, from torch to remote control, bodies that hold only UNBUILT
 * and return nothing.
 */
#include "player/items/items.h"
#include "unbuilt/unbuilt.h"
// clang-format off

void Item::Torch() { UNBUILT; }
void Item::Lamp() { UNBUILT; }
void Item::Radish__Feed__Start() { UNBUILT; }
void Item::Eat__Start() { UNBUILT; }
void Item::Shoe__Hit() { UNBUILT; }
void Item::Watering() { UNBUILT; }
void Item::Plunger() { UNBUILT; }
void Item::Kendama() { UNBUILT; }
void Item::Tv_Remote__Start() { UNBUILT; }
