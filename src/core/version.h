#pragma once
#include <cstdint>

// Of this build. Only games of one version meet in rooms, where tiles and things go by their numbers. `numbers` is one
// figure for all of these: when they have changed, a test names the new one. Raise the version with it.
inline constexpr struct {
    const char* binary;
    std::uint32_t numbers;
} _version{"1.0.193", 193938826};
