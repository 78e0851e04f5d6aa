#pragma once
#include <string>
#include <string_view>
#include <vector>

// A path, step by step: "park", "bench", "white".
using Steps = std::vector<std::string_view>;
Steps steps(std::string_view path);

// The colours that a path names, as words of the palette.
struct Shade {
    std::string family, level;
};
std::vector<Shade> shades_of(const Steps& path);
std::size_t shade_length(const Steps& path, std::size_t at);  // how many steps name one colour here
