#pragma once
#include <string>
#include <vector>

// Tells the workshop about every picture of the game: a line for each family in pictures.cpp.
void pictures();

// For who looks for pictures: all layers and pieces of every tile's `Drawing`, and every animal's and vehicle's coats.
std::vector<std::string> drawing_names(), species_names();
