#pragma once
#include <vector>

#include "core/manager.h"
#include "render/view/graphic_manager.h"

// What is known of the cells on show, by the display object that shows each. When an object comes to show another cell,
// what was known of the old one is forgotten.
template <class Data>
struct Shown_Cells {
    struct Cell {
        int x = -1, y = -1;
        Data data{};
    };
    std::vector<Cell> cells;

    Data* At(int X, int Y) {  // null: it is not on show
        const int o = mag->graphic->Position__To__Object(X, Y);
        if (o < 0) return nullptr;
        const auto place = static_cast<std::size_t>(o);
        if (place >= cells.size()) cells.resize(place + 1);
        Cell& cell = cells[place];
        if (cell.x != X || cell.y != Y) cell = {X, Y, {}};
        return &cell.data;
    }
    void Remove(int X, int Y) {
        if (Data* data = At(X, Y)) *data = {};
    }
    void Clear() { cells.clear(); }

    // Do(x, y, object, data) for all that have something.
    void Each(auto Do) {
        for (std::size_t i = 0; i < cells.size(); ++i) {
            Cell& cell = cells[i];
            if (cell.data == Data{}) continue;
            if (mag->graphic->Position__To__Object(cell.x, cell.y) != static_cast<int>(i)) cell.data = {};
            else Do(cell.x, cell.y, static_cast<int>(i), cell.data);
        }
    }
};
