#pragma once
#include "world/grid/spot.h"

// Between the places of the game: `World` in units, `Input` in units from the centre of the view, `Tile_World` a cell
// of the grid, `Tile_Display` a cell in the frame of what is shown, `UI` in units of the screen from its centre.
struct Converter__Position {
    static Vec2 Center();  // of the view, in the world
    static Vec2 Input__To__World(Vec2 Pos_Input) { return Center() + Pos_Input; }
    static Spot World__To__Tile_World(Vec2 Pos_World);  // wrapped; the row may lie outside
    static Spot Input__To__Tile_World(Vec2 Pos_Input) { return World__To__Tile_World(Input__To__World(Pos_Input)); }
};
