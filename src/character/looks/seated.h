#pragma once
#include "character/looks/looks.h"

// Somebody sits still, on a seat or a toilet: the arms sway.
extern const State_Look seated_Side, seated_Front;
