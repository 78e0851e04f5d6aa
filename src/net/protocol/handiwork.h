#pragma once
#include "world/grid/spot.h"

// Where building is forbidden, a guest may still take, put down, turn, water and pull. Could hands have made this edit?
namespace handiwork {

bool Takes(Spot At, int D);
bool Puts_Down(Spot At, int D, int I);
bool Changes(Spot At, int D, int I);

}  // namespace handiwork
