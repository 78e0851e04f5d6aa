#pragma once
#include "blocks/drawing/drawing.h"
#include "world/tiles/ids.h"

// Ground, trees, water, clouds, fire, sun and moon, and questions about them.
struct Block__Nature__Element {
    static constexpr auto& id = _Tile::id.nature.element;

    static constexpr bool Term__Lava(int I) { return in(id.lava, I); }
    static constexpr bool Term__Water__Standard(int I) {
        return I == id.water.blue_A.standard || I == id.water.greenblue.standard;
    }
    static constexpr bool Term__Waterfall__Front(int I) {
        return I == id.water.blue_A.waterfall.front || I == id.water.greenblue.waterfall.front;
    }
    static constexpr bool Term__Waterfall__Side(int I) {
        return !Term__Water__Standard(I) && !Term__Waterfall__Front(I) &&
               (in(id.water.blue_A, I) || in(id.water.greenblue, I));
    }
    static constexpr bool Term__Water__Back(int I) { return Term__Water__Standard(I) || Term__Waterfall__Front(I); }
    static constexpr bool Term__Water__Middle(int I) { return Term__Waterfall__Side(I); }
    static bool Term__Wet(int X, int Y);  // is there water or lava in this cell, still or falling?

    // Gives a flame's colours (colors/flame.h) to sprite Start, the back, and the next one, the front.
    static void Fire__Color(Block__Drawing& b, int Step, int Color_Id, int Start);

    // How light a cell is: below the ground it grows darker with every closed ring of cells around it that are
    // Like(id).
    static float Shade(const Block__Drawing& b, int Rings, auto Like) {
        if (!Shade__Term(b)) return 1;
        int depth = 0;
        for (; depth < Rings; ++depth)
            for (int j = 0, ring = depth + 1; j < ring; ++j)
                for (const auto& [right, up] :
                     {Ring{j, ring - j}, Ring{ring - j, -j}, Ring{-j, j - ring}, Ring{j - ring, j}})
                    if (!Shade__Below(b, up) || !Like(b.Cell(right, up))) return 1 - 0.075f * depth;
        return 1 - 0.075f * depth;
    }

private:
    struct Ring {
        int right, up;
    };
    static bool Shade__Term(const Block__Drawing& b);
    static bool Shade__Below(const Block__Drawing& b, int Up);
};
