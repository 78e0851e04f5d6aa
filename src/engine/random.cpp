#include "engine/random.h"

static Random game{0x9E3779B97F4A7C15u};

std::uint64_t Random::next() {
    std::uint64_t mixed = state += 0x9E3779B97F4A7C15u;
    mixed = (mixed ^ mixed >> 30) * 0xBF58476D1CE4E5B9u;
    mixed = (mixed ^ mixed >> 27) * 0x94D049BB133111EBu;
    return mixed ^ mixed >> 31;
}

int Random::whole(int from, int to) {
    if (to <= from) return from;
    const auto range = static_cast<std::uint64_t>(static_cast<std::int64_t>(to) - from);
    return static_cast<int>(from + static_cast<std::int64_t>((next() >> 32) * range >> 32));
}

float Random::real(float from, float to) {
    return from + (to - from) * (static_cast<float>(next() >> 40) / static_cast<float>((1 << 24) - 1));
}

int random_int(int from, int to) { return game.whole(from, to); }
float random_float(float from, float to) { return game.real(from, to); }
void random_seed(std::uint64_t seed) { game.state = seed; }
