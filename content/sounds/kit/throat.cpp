/*
 * Builds a call beat by beat from the cords, then sends that one wave through all mouths side by
 * side and sums them.
 */
#include "throat.h"

#include <algorithm>

// One beat: the cords open slowly and snap shut, and the air hisses most just before.
static float beat(float phase, float breath) {
    const float gap = std::min(phase * 2, 1.f);
    // Climbs to 1/3, then dives towards -1 before closing; over a beat it sums to zero, so no
    // constant offset builds up.
    const float push = gap < 1 ? gap * (2 - 3 * gap) : 0;
    return push + breath * chance(-1, 1) * (0.15f + 6 * gap * gap * (1 - gap));
}

Wave call(float seconds, const Curve& hz, const Throat& throat) {
    Wave air = hush(seconds);
    float phase = 0, pace = 1, strength = 1;
    bool second = false;
    for (std::size_t i = 0; i < air.size(); ++i) {
        air[i] = strength * beat(phase, throat.breath);
        phase += pace * hz(seconds_at(i)) / rate;
        if (phase < 1) continue;
        phase -= 1;
        second = !second;
        // Drawn once per beat, so pace and strength hold still within it.
        pace = 1 + throat.rough * chance(-1, 1);
        strength = (second ? 1 - throat.limp : 1) * (1 + 2 * throat.rough * chance(-1, 1));
    }
    Wave sum = hush(seconds);
    for (const Mouth& mouth : throat.mouths) {
        const auto moved = [&](float t) { return mouth.hz(t) * throat.wide(t); };
        add(sum, band(air, moved, mouth.q), 0, mouth.strength);
    }
    return sum;
}
