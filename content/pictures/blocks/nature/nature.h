#pragma once
#include <array>
#include <cmath>

#include "content/pictures/blocks/ink.h"
#include "content/pictures/blocks/names.h"

// Four tones of the colour that a name speaks of: "Tile_Coral_Blue_B" is blue. Marks 1 to 4 in the texts of nature's
// pictures.
struct Tones {
    std::uint32_t light, color, shade, edge;
    std::uint32_t operator[](int mark) const {
        return mark == 1 ? light : mark == 2 ? color : mark == 3 ? shade : edge;
    }
};
Tones tones(std::string_view name);

// Of the kind of ground that a name speaks of: what lies on top, and the soil under it.
std::array<Tones, 2> land_tones(std::string_view name);

// Marks 1 to 4 are the tones, letters the fixed colours of grids, dots air; the rows stand on the floor of a picture as
// large as a cell.
Picture standing(std::string_view rows, const Tones&, int x = 0, int lift = 0, int width = 16, int height = 16);
