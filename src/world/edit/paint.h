#pragma once
#include "world/grid/spot.h"

// A finger that stays down after an edit goes on with it from cell to cell.
struct Tile__Paint {
    static constexpr struct { int _null, add, remove, clear, waits; } _states{0, 1, 2, 3, 4};

    int state = 0;       // what it does to each cell that suits
    int id = 0;          // the tile that it places or removes
    int id_Replace = 0;  // what stood where it began: more of these go as well
    Spot changed;        // the cell of the last edit,
    Spot seen;           // and the last one looked at
    Vec2 from, way;      // while it waits: where it began, how far it has come since

    static void _Start(int I, int S, Spot Pos);
    static void Wait(Vec2 Pos_World);                    // no click edits there, only a stroke
    static void _Update(Vec2 Pos_World, Vec2 Way = {});  // for each finger that is held, and the way it has come
};
