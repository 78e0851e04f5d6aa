// sheet PREFIX FILE.png [NAME…]: the pictures whose names begin with PREFIX. A recipe makes its pictures on demand:
// known are those of the font and of every tile; others are named behind.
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
        std::cerr << "usage: sheet PREFIX FILE.png [NAME…]\n";
        return 1;
    }
    pictures();
    const std::string prefix = words[1];
    for (char letter = '!'; letter <= '~'; ++letter) picture_id(std::string("Font_") + letter);
    for (const char* path : tile_names)
        if (const std::string name = tile_picture(path); name.starts_with(prefix)) picture_id(name);
    for (int i = 3; i < count; ++i) picture_id(words[i]);
    if (sheet(prefix, words[2])) return 0;
    std::cerr << "sheet: no picture begins with " << prefix << "\n";
    return 1;
}
