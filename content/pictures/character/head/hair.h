/*
 * Declares the four sheets in which hair.cpp looks up the parts that a style names.
 */
#pragma once
#include "content/pictures/character/head/grid.h"

namespace hair {
extern const Grid_Sheet crowns, falls, windows, extras;
}
