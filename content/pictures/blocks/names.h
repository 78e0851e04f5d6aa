#pragma once
#include <string_view>

#include "content/pictures/words.h"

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

// A wire, a track or a frame is named by the sides that are joined: "_Top_Left", or "_Middle" for all four.
Neighbours joined_sides(std::string_view name);

// What follows the prefix of a recipe.
constexpr std::string_view after(std::string_view name, std::string_view prefix) { return name.substr(prefix.size()); }
