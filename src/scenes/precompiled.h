#pragma once
// What nearly every file of the game reads and hardly ever changes. It is compiled once, which saves two thirds of the
// time. No file includes this: each still names what it needs.
#include "engine/std.h"
// After the standard library, which the rest takes for granted.
#include "character/dressing/manager.h"
#include "character/states/states.h"
#include "core/my_behaviour.h"
#include "engine/engine.h"
#include "world/tiles/tile.h"
