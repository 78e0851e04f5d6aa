/*
 * Makes flat one-mark wallpapers, each from a test that says which pixels of the cell are covered.
 */
#include "content/pictures/blocks/pattern.h"

// Flat and quiet: all else stands before it.
namespace {

// Doubling the coordinates centres the rhombus between pixels 7 and 8 without fractions: row 0
// covers columns 7 and 8, row 7 all sixteen.
Picture wallpaper(std::string_view name) {
    static constexpr struct {
        std::string_view name;
        bool (*covers)(int x, int y);
    } patterns[] = {
        {"Tile_Wallpaper_Back", [](int, int) { return true; }},
        {"Tile_Wallpaper_Rhombus", [](int x, int y) { return std::abs(2 * x - 15) + std::abs(2 * y - 15) <= 16; }},
        {"Tile_Wallpaper_Square_Four", [](int x, int y) { return x / 8 == y / 8; }},
        {"Tile_Wallpaper_Half", [](int x, int) { return x < 8; }},
        {"Tile_Wallpaper_Triangle", [](int x, int y) { return x <= y; }},
    };
    for (const auto& each : patterns)
        if (each.name == name) return pattern([&](int x, int y) { return each.covers(x, y) ? '0' : '.'; }).cut();
    return {};
}

}  // namespace

void home_wallpaper() { recipe("Tile_Wallpaper", wallpaper); }
