#pragma once
#include "things.h"

struct Pipe {
    float hz, strength, q;
};

// An engine: a row of explosions in a pipe, each a little different.
struct Engine {
    std::vector<float> cylinders;  // how strongly each fires, in their order
    float bang;                    // the seconds that an explosion takes
    float uneven;                  // how much one differs from the next, 0 to 1
    std::vector<Pipe> exhaust;
    float air, valves;  // the breath it draws, and the ticking between the explosions
};

// When things happen that come `pace` times a second. On a ring they make whole rounds, so that the last meets the
// first.
inline std::vector<float> beats(float seconds, const Curve& pace, std::size_t round = 1) {
    constexpr float step = 0.0002f;
    float all = 0, turns = 0;
    for (float t = 0; t < seconds; t += step) all += pace(t) * step;
    const float wanted = ring_shaped ? std::max(1.f, std::round(all / round)) * round : all;
    std::vector<float> list;
    for (float t = 0; t < seconds && list.size() + 0.5f < wanted; t += step) {
        if (turns >= list.size()) list.push_back(t);
        turns += pace(t) * step * wanted / all;
    }
    return list;
}

// `pace`: explosions a second.
inline Wave engine(const Engine& e, float seconds, const Curve& pace) {
    const auto bang = [&] {
        return tone(e.bang, 0.5f / e.bang) + noise(e.bang * 3) * hit(0.0005f, e.bang * 3) * e.uneven;
    };
    const auto tick = [] {
        return strike(0.02f, {{2500, 1, 0.012f}, {4300, 0.7f, 0.008f}}) + noise(0.008f) * hit(0.0005f, 0.008f);
    };
    Wave fire = hush(seconds), valves = hush(seconds);
    for (std::size_t i = 0; float at : beats(seconds, pace, e.cylinders.size())) {
        const float strength = e.cylinders[i % e.cylinders.size()] * chance(1 - e.uneven, 1), gap = 1 / pace(at);
        at += chance(0, 0.15f) * e.uneven * gap;
        add(fire, event(bang), at, strength);
        add(valves, event(tick), at + gap * 0.4f, i++ % 2 ? strength * 0.3f : strength);
    }
    Wave sum = low(fire, 150) * 0.5f + band(valves, 2700, 1) * e.valves + band(noise(seconds), 1000, 0.7f) * e.air;
    for (const Pipe& pipe : e.exhaust) sum = sum + band(fire, pipe.hz, pipe.q) * pipe.strength;
    return sum;
}
