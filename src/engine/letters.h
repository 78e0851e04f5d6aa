#pragma once
#include <string_view>
#include <vector>

bool well_formed(std::string_view);  // UTF-8, and no zero byte

// Where a text may be cut, in bytes: at 0, and after each letter with all its marks.
std::vector<int> letter_ends(std::string_view);
