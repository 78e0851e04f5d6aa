// sheet NAME FILE.png [NAME…]: the picture of that name, and all whose names begin with it. A recipe makes its pictures
// on demand: known are those of the font, the animals, the vehicles and the tiles that are a Drawing; others are named
// in full.
#include <algorithm>
#include <cctype>
#include <iostream>

#include "content/pictures/pictures.h"
#include "engine/picture.h"
#include "engine/text.h"
#include "sheet.h"
#include "tile_names.h"

// "park._bench.slope" is drawn as Tile_Park_Bench_Slope.
static std::string tile_picture(std::string_view path) {
    std::string name = "Tile";
    for (std::string_view step : split(path, ".")) {
        while (step.starts_with('_')) step.remove_prefix(1);
        while (step.ends_with('_')) step.remove_suffix(1);
        char before = '_';
        name += before;
        for (const char letter : step) {
            name += before == '_' ? static_cast<char>(std::toupper(letter)) : letter;
            before = letter;
        }
    }
    return name;
}

int main(int count, char** words) {
    if (count < 3) {
        std::cerr << "usage: sheet NAME FILE.png [NAME…]\n";
        return 1;
    }
    pictures();
    const std::string prefix = words[1];
    const auto know = [&](const std::string& name) {
        if (name.starts_with(prefix)) picture_id(name);
    };
    for (char letter = '!'; letter <= '~'; ++letter) know(std::string("Font_") + letter);
    for (const char* path : tile_names) know(tile_picture(path));
    std::ranges::for_each(drawing_names(), know);
    std::ranges::for_each(species_names(), know);
    picture_id(prefix);
    for (int i = 3; i < count; ++i) picture_id(words[i]);
    if (sheet(prefix, words[2])) return 0;
    std::cerr << "sheet: no picture is called " << prefix << "\n";
    return 1;
}
