#pragma once
#include "world/grid/spot.h"

// A finger that stays down after an edit goes on with it from cell to cell.
struct Tile__Paint {
    static constexpr struct { int _null, add, remove, clear; } _states{0, 1, 2, 3};

    int id = 0, id_Replace = 0, state = 0;  // of what the first touch placed or removed, and replaced
    struct {
        Spot changed, current;
    } _position;  // the cell of that edit, and the last one looked at
    struct {
        bool is_Checked = false;
    } _current;
    struct {
        bool active = false;
    } _input;

    static void _Start(int I, int S, Spot Pos);
    static void Update__Input__Start();                  // before the touches of a frame
    static void _Update(Vec2 Pos_World, Vec2 Way = {});  // for each finger that is held, and the way it has come
};
