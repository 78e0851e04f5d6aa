#pragma once
#include <cmath>
#include <string_view>

#include "content/pictures/words.h"
#include "core/palette.h"

// What the pictures of nature share: packed colours, names taken apart, joined tiles.

constexpr std::uint32_t ink(Color color, float alpha = 1) {
    const auto part = [](float value) { return static_cast<std::uint32_t>(value * 255 + 0.5f); };
    return part(alpha) << 24 | part(color.r) << 16 | part(color.g) << 8 | part(color.b);
}
constexpr std::uint32_t white = 0xFFFFFFFF;

// The words of a picture's name: "Tile_Water_Blue_A_Top_3" has "_Top" and "_Blue_A", and its step is 3.
struct Name_Words {
    std::string_view name;
    bool has(std::string_view words) const;  // whole words only
    bool ends(std::string_view words) const { return name.ends_with(words); }
    int step() const;  // the number at the end, or 0
};

// Which sides of a joined piece are free, read from the last word of its name.
struct Ends {
    bool top, bottom;
};
Ends vertical(std::string_view name);  // "_Single", "_Top", "_Bottom", "_Middle"
struct Sides {
    bool left, right;
};
Sides horizontal(std::string_view name);  // "_Single", "_Left", "_Right", "_Middle"

// The eight neighbours of a piece that joins in all directions: "_Space_Top_Left_2" and the like, 47 in all.
struct Neighbours {
    bool top, bottom, left, right, top_left, top_right, bottom_left, bottom_right;
};
Neighbours ninebox(std::string_view name);

// Four tones of the colour that a name speaks of: "Tile_Coral_Blue_B" is blue. Marks 1 to 4 in the texts of nature's
// pictures.
struct Tones {
    std::uint32_t light, color, shade, edge;
    std::uint32_t operator[](int mark) const {
        return mark == 1 ? light : mark == 2 ? color : mark == 3 ? shade : edge;
    }
};
Tones tones(std::string_view name);

// A mark for each pixel, as in grids, with colours of the caller's own.
template <class Color_Of>
Picture marked(int width, int height, std::string_view marks, Color_Of color_of) {
    Picture made(width, height);
    int i = 0;
    for (char mark : marks) {
        if (mark == ' ' || mark == '\n') continue;
        if (mark != '.' && i < width * height) made.set(i % width, i / width, color_of(mark));
        ++i;
    }
    return made;
}

// Marks 1 to 4 are the tones, letters the fixed colours of grids, dots air; the rows stand on the floor of a picture as
// large as a cell.
Picture standing(std::string_view rows, const Tones&, int x = 0, int lift = 0, int width = 16, int height = 16);
