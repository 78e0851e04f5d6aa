#pragma once
#include <cmath>

#include "engine/vec.h"

// Share 0 is a, 1 is b. It is opaque.
constexpr Color between(Color a, Color b, float share) {
    return {std::lerp(a.r, b.r, share), std::lerp(a.g, b.g, share), std::lerp(a.b, b.b, share)};
}
