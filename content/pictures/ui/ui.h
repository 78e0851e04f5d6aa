#pragma once
#include "engine/picture.h"

// The colour of a letter in grids, for recipes.
inline std::uint32_t ink(char letter) { return grid_letters[static_cast<unsigned char>(letter)]; }

// White words in the system's font, without its soft edges: as large as they are.
Picture lettering(std::string_view text, const char* language, int size);

// One picture of a strip of grids, which blanks part from each other.
Picture drawn_part(std::string_view strip, std::size_t place);

// A ball with a soft edge below, in four tones from light to dark.
Picture ball(int size, std::string_view tones);

// One of the small signs of buttons, without its plate.
Picture ui_sign(std::string_view name);
Picture option_sign(std::string_view name);  // those of the options
Picture instrument_sign(std::string_view name);

// Signs side by side, and their names in the same order.
struct Sign_Strip {
    std::string_view names, rows;
};
Picture sign_in(std::span<const Sign_Strip>, std::string_view name);
