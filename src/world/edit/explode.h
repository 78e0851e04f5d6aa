#pragma once
#include <vector>

#include "world/grid/spot.h"

// Explosions. More explosives close by make a single one larger.
struct Tile__Explode {
    static constexpr struct { int standard, _1, _2, _3, _4, number; } step{0, 1, 2, 3, 4, 5};  // peers rely on these
    struct Shape {
        int radius, length[7];
    };  // cells in a row, from the outermost in
    static constexpr Shape superpositions[] = {{3, {3, 5, 7}},
                                               {4, {3, 7, 7, 9}},
                                               {5, {5, 9, 9, 11, 11}},
                                               {6, {5, 9, 11, 11, 13, 13}},
                                               {7, {5, 9, 11, 13, 13, 15, 15}}};

    struct Cell {
        int x, y;
        bool core;
    };
    std::vector<Spot> cores;   // of this frame
    std::vector<Cell> ranges;  // what they clear

    static void _Update();
    static void Add(Spot Pos);
    static int Single_Step(Spot Pos);
    static void Receive__Range(Spot Pos, int Step);  // a guest's, where the room allows it
    static void Receive_Camera_Shake_(Vec2 Pos);
};
