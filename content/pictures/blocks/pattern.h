#pragma once
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// For what one builds with: a mark for each pixel, by a rule in the cell's coordinates, so that pieces meet.
Marks pattern(int width, int height, auto mark_at) {
    Marks made(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) made.set(x, y, mark_at(x, y));
    return made;
}
Marks pattern(auto mark_at) { return pattern(16, 16, mark_at); }

// Of two layers, the one that a name asks for.
inline unsigned back_or_front(std::string_view name) { return Name_Words{name}.has("_Back") ? marks::B : marks::A; }
