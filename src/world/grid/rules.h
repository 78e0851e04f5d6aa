#pragma once
#include "world/grid/manager.h"

// What the catalogue can't say of a kind, because it depends on the tiles around it or on its toggle state: where a
// pole can be stood on, whether a belt runs. Painters only draw. A family of tiles adds its lines to the table in
// rules.cpp.
struct Tile_Cell {
    const Tile__Manager& world;
    int x, y, d;
    const Tile__Manager::Tile& tile;

    // The tile that begins there; 0: none, -1: beyond the world. Painters ask it by the same name.
    int Cell(int right, int up, int layer) const { return world.Id_(world.Loop(x + right), y + up, layer); }
    int Cell(int right, int up) const { return Cell(right, up, d); }
    int at(int right, int up, int layer) const {  // the tile there, whole or in part; 0: none
        return world.Inside__Y(y + up) ? world.tiles(world.Loop(x + right), y + up, layer).kind : 0;
    }
    int at(int right, int up) const { return at(right, up, d); }
    int state() const { return world.Toggle_State(x, y, d); }
};

struct Tile_Rule {
    int first = 0, last = 0;                                             // kinds
    Colliders (*colliders)(const Tile_Cell&, Colliders Kind) = nullptr;  // Kind: what the catalogue says
    void (*interacts)(const Tile_Cell&, Tile__Manager::Interacts&) = nullptr;
    int (*state)(const Tile_Cell&) = nullptr;  // the toggle state, where nobody but the neighbours sets it
    static constexpr int reach = 2;            // no rule looks further than so many cells
};
const Tile_Rule& Tile_Rule__Of(int Kind);  // an empty one for most
