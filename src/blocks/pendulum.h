#pragma once
#include "blocks/drawing/drawing.h"

// Swings all sprites of something that hangs. A swing has eight phases, from 0; cells that touch swing against each
// other.
inline void Pendulum(Block__Drawing& b, int Phase) {
    constexpr float curve[] = {0, 0.5f, 1, 0.5f, 0, -0.5f, -1, -0.5f};
    constexpr float reach = 0.5f, angle = 2.5f;
    const float share = (b.t.x + b.t.y) % 2 ? -curve[Phase] : curve[Phase];
    for (auto& piece : b.from(0)) {
        piece.at.x += reach * share;
        piece.angle = angle * share;
    }
}
