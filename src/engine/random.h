#pragma once
#include <cstdint>

// One generator for all that happens in the game. Whole numbers exclude the upper end, real ones include it.
int random_int(int from, int to);  // an empty range gives its start
float random_float(float from, float to);
void random_seed(std::uint64_t);

// A generator of one's own, for what must not disturb the game (music, for one).
struct Random {
    std::uint64_t state;
    std::uint64_t next();
    int whole(int from, int to);
    float real(float from, float to);
};
