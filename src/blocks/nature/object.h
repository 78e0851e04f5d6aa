#pragma once
#include "blocks/drawing/drawing.h"
#include "world/tiles/ids.h"

// Flowers, mushrooms, vines and dung, and questions about them.
struct Block__Nature__Object {
    static constexpr auto& id = _Tile::id.nature._object;

    static constexpr bool Term__Feces(int I) {
        return I == id.feces.brown_B || I == id.feces.pink_B || I == id.feces.green_A;
    }
    static constexpr bool Term__Feces__Combine(int I) { return in(id.feces._brown_B, I) || in(id.hide.feces, I); }
    static constexpr bool Term__Vine__Right(int I) { return in(id.hide.vine, I); }
    static constexpr bool Term__Vine(int I) { return in(id.vine, I) || Term__Vine__Right(I); }

    // The picture that a flower or a clover shows now. Neighbours sway in opposite directions, quickly while it rains
    // on them.
    static int Flower__Step(const Block__Drawing& b);
    static int Clover__Step(const Block__Drawing& b);
};
