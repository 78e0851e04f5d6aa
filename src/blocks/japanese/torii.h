#pragma once
#include "world/tiles/ids.h"

// A column of a shrine's gate: does it go on upwards, and on which sides does the gate's beam run into it?
struct Torii_Column {
    bool top, left, right;

    static constexpr auto& gate = _Tile::id.japanese.frame.torii.standard;
    static constexpr int beam(int column) { return column - gate.red.column + gate.red.beam; }
    static Torii_Column of(const auto& cell, int id) {
        return {cell.Cell(0, 1) == id, cell.Cell(-1, 0) == beam(id), cell.Cell(1, 0) == beam(id)};
    }
};
