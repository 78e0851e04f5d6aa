#pragma once
#include <initializer_list>

#include "engine/random.h"

// How long, how fast: `Range{0.5f, 3}.draw()`, both ends included.
struct Range {
    float min = 0, max = 0;
    float draw() const { return random_float(min, max); }
};

// How many, both ends included.
struct Count {
    int min = 0, max = 0;
    int draw() const { return random_int(min, max + 1); }
};

inline bool coin() { return random_int(0, 2) == 0; }

// What comes next, by weight. It is a value, so it can stand in a species' row:
//
//     constexpr Odds<Next> after_Idle{{1, look}, {1, eat}, {3, walk}};
template <class Next>
class Odds {
public:
    struct Chance {
        int weight = 0;
        Next next{};
    };
    constexpr Odds() = default;
    constexpr Odds(std::initializer_list<Chance> all) {
        for (int i = 0; const Chance& one : all) {
            chances[i++] = one;
            total += one.weight;
        }
    }

    Next draw() const {
        int lot = random_int(0, total);
        for (const Chance& one : chances)
            if ((lot -= one.weight) < 0) return one.next;
        return {};
    }

private:
    Chance chances[12];
    int total = 0;
};
