#pragma once
#include "engine/picture.h"

// The colour of a letter in grids, for recipes.
inline std::uint32_t ink(char letter) { return grid_letters[static_cast<unsigned char>(letter)]; }

// One picture of a strip of grids, which blanks part from each other.
Picture drawn_part(std::string_view strip, std::size_t place);
