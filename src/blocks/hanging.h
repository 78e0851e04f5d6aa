#pragma once
#include "blocks/drawing/drawing.h"
#include "world/grid/collider.h"

// What stops a body so many cells to the right and up. Nothing, beyond the world and around an icon.
Colliders Colliders_At(const Block__Drawing& b, int right, int up);

// Vines and ropes hang from what is above them, or else cling to what is beside or behind them.
bool Hangs(const Block__Drawing& b);
bool Clings(const Block__Drawing& b, int right);  // to the cell on the left (-1), on the right (1), or its own (0)
