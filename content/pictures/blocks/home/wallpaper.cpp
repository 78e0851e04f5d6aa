#include "content/pictures/blocks/drawing.h"

// Flat and quiet: all else stands before it.
namespace {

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
    for (const auto& pattern : patterns) {
        if (pattern.name != name) continue;
        Marks made;
        for (int y = 0; y < 16; ++y)
            for (int x = 0; x < 16; ++x)
                if (pattern.covers(x, y)) made.set(x, y, '0');
        return made.cut();
    }
    return {};
}

}  // namespace

void home_wallpaper() { recipe("Tile_Wallpaper", wallpaper); }
