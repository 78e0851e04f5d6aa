#pragma once
#include <string>

// Draws all pictures whose names begin alike, enlarged, with their names. False if there are none.
bool sheet(const std::string& prefix, const std::string& file);
