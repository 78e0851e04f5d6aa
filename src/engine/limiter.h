#pragma once
#include <algorithm>
#include <array>
#include <cmath>
#include <span>
#include <utility>

// Keeps a mix below its ceiling. What it hears goes out three thousandths of a second later, so it is turned down
// before a peak comes, and never cut off; what stays below passes as it is.
struct Limiter {
    static constexpr int step = 64;             // frames of two samples
    static constexpr float ceiling = 0.84f;     // -1.5 dB: between two samples the sound may swing a little higher
    static constexpr float recovery = 0.0096f;  // of what is missing, with each step: back within half a second

    void operator()(std::span<float> mix) {
        for (std::size_t i = 0; i + 1 < mix.size(); i += 2) {
            for (std::size_t ear = 0; ear < 2; ++ear) {
                top = std::max(top, std::abs(mix[i + ear]));
                mix[i + ear] = gain * std::exchange(late[place + ear], mix[i + ear]);
            }
            gain += slope;
            place = (place + 2) % late.size();
            if (place % (2 * step) == 0) turn();
        }
    }

private:
    std::array<float, std::size_t{4} * step> late{};  // two steps
    std::size_t place = 0;
    float top = 0, next = 1;             // the highest of this step; what the step before it can bear
    float gain = 1, slope = 0, end = 1;  // now, and where the step that goes out leaves it

    // The gain runs straight through each step, and at its ends suits both neighbours.
    void turn() {
        const float bears = ceiling / std::max(std::exchange(top, 0.f), ceiling);
        gain = end;
        end = std::min({next, bears, end + (1 - end) * recovery});
        slope = (end - gain) / step;
        next = bears;
    }
};
