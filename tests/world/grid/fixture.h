#pragma once
#include "core/manager.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

// An empty world of 20 × 12 cells and a catalogue in which a test says what its kinds are. Nobody looks at it.
struct Small_World {
    Manager* const before = mag;
    std::vector<_Tile::Tiles> const catalogue = std::exchange(_Tile.tiles, std::vector<_Tile::Tiles>(_Tile::id.number));
    Manager& manager = make<Manager>({});

    Small_World();
    ~Small_World();

    static _Tile::Tiles& kind(int id) { return _Tile.tiles[id]; }
    static void use_own_kinds();  // the game's own catalogue in place of an empty one
    template <class... Part>
    void parts(Part*&... each) {
        ((each = &make<Part>(manager.obj)), ...);
    }
};
