#pragma once
#include <array>
#include <optional>
#include <vector>

#include "world/grid/spot.h"

// The rules of four in a row. Column 0 is the left one, row 0 the lowest.
struct Rack {
    static constexpr int columns = 7, rows = 6, chain = 4;
    struct Slot {
        enum { empty, piece, falling } state = empty;
        int type = 0;
    };
    std::array<std::array<Slot, rows>, columns> slots;

    Slot& operator[](Spot At) { return slots[At.x][At.y]; }
    const Slot& operator[](Spot At) const { return slots[At.x][At.y]; }

    static Vec2 Place(Spot At) { return {-48.f + 16 * At.x, -46.f + 14 * At.y}; }  // on the screen
    static bool Term__Over(int Column, Vec2 At);                                   // neighbours share their border
    std::optional<Spot> Target(Vec2 Released_At) const;
    std::vector<Spot> Lines(Spot Through) const;  // all pieces that lie in a long enough one
};
