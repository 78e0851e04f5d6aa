#pragma once
#include "core/global.h"

// All places in the UI are written for languages that are read from the left. The others get them mirrored.
inline float sided(float x) { return x * Global.layout.direction; }
