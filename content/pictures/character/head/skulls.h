#pragma once
#include "content/pictures/character/head/grid.h"
#include "content/pictures/character/skull.h"

namespace skull {

// One of the skulls, seen one way.
class Shape {
public:
    Shape(std::string_view name, View);
    explicit operator bool() const { return static_cast<bool>(grid); }
    bool has(int x, int y) const;  // outline included
    bool within(int x, int y) const { return has(x - 1, y) && has(x + 1, y) && has(x, y - 1) && has(x, y + 1); }

private:
    Grid grid;
    bool nose;
};

}  // namespace skull
