#pragma once
#include <algorithm>
#include <cmath>

#include "keep.h"

// What many sounds are made of: knocks, chimes, gusts, crumbs, drops.

// How loud the player shall hear a sound, in dB.
constexpr float faint = -40;  // the air of a place
constexpr float soft = -32;   // a step, a touch, what runs on and on
constexpr float plain = -28;  // a door, an animal, what one uses
constexpr float clear = -24;  // a bell, a horn, a drum
constexpr float loud = -18;   // an explosion

inline float pitch(int key) { return 440 * std::exp2((key - 69) / 12.f); }

inline Wave thud(float hz, float fall) {
    return tone(fall * 1.4f, [=](float t) { return hz * (1 + 1.2f * std::exp(-60 * t)); }) * hit(0.002f, fall);
}

inline Wave click(float hz, float fall = 0.006f) { return band(noise(fall * 2), hz, 1) * hit(0.0003f, fall); }

inline Wave wood(float hz, float fall = 0.12f) {
    return strike(fall * 1.5f, {{hz, 1, fall},
                                {hz * 1.58f, 0.5f, fall * 0.7f},
                                {hz * 2.82f, 0.35f, fall * 0.4f},
                                {hz * 4.6f, 0.15f, fall * 0.2f}}) +
           click(hz * 3) * 0.6f;
}

inline Wave metal(float hz, float fall = 0.6f) {
    return strike(fall * 1.2f, {{hz, 1, fall},
                                {hz * 1.007f, 0.5f, fall},
                                {hz * 2.76f, 0.6f, fall * 0.6f},
                                {hz * 4.07f, 0.3f, fall * 0.45f},
                                {hz * 5.4f, 0.4f, fall * 0.35f},
                                {hz * 8.93f, 0.2f, fall * 0.2f}}) +
           click(hz * 6) * 0.3f;
}

// One knock of a small coin: each time it lands on another spot, and others of its tones ring.
inline Wave penny(float hz) {
    Modes modes;
    for (float ratio : {1.f, 1.37f, 1.82f, 1.94f, 2.4f}) modes.push_back({hz * ratio, chance(), 0.06f / ratio});
    return low(strike(0.08f, modes) + click(hz * 1.3f, 0.004f) * 1.5f, 5500) + wood(750, 0.03f) * 0.4f;
}

// The little tuned bars that all messages of the game are played on.
inline Wave chime(int key, float fall = 0.5f) {
    const float hz = pitch(key);
    return strike(fall * 1.3f, {{hz, 1, fall}, {hz * 3.98f, 0.25f, fall * 0.3f}, {hz * 9.2f, 0.08f, fall * 0.1f}});
}

// A tune of chimes, a note each `step` seconds.
inline Wave chimes(std::initializer_list<int> keys, float step, float fall = 0.5f) {
    Wave tune;
    float at = 0;
    for (int key : keys) {
        if (key) tune = tune + later(at, chime(key, fall));
        at += step;
    }
    return room(tune, 1, 0.12f);
}

inline Wave fade(const Wave& wave, float in = 0.03f, float out = 0.08f) {
    return wave * swell(in, std::max(0.f, wave.seconds() - in - out), out);
}

inline Wave creak(float seconds, const Curve& hz, float body) {  // wood or iron that rubs, a little jerk at a time
    const Wave rub = tone(
        seconds, [=](float t) { return hz(t) * chance(0.93f, 1.07f); }, saw);
    return band(rub, body, 5) + band(rub, body * 1.9f, 6) * 0.5f;
}

inline Wave toot(float seconds, const Curve& hz) {  // air that escapes between soft things
    const Wave flap = tone(
        seconds, [=](float t) { return hz(t) * chance(0.86f, 1.14f); }, saw);
    return low(band(flap, 420, 1.2f) + band(flap, 900, 2) * 0.5f, 1500) * swell(0.02f, seconds - 0.12f, 0.1f);
}

inline Wave gust(float seconds, float from, float middle, float to, float q = 1.2f) {
    return low(band(noise(seconds), {{0, from}, {seconds * 0.45f, middle}, {seconds, to}}, q),
               std::max(middle, to) * 2) *
           swell(seconds * 0.4f, seconds * 0.05f, seconds * 0.55f);
}

// Small hard pieces breaking, falling or being walked on.
inline Wave crumbs(float seconds, float per_second, float low_hz, float high_hz, float grain = 0.004f) {
    return scatter(seconds, per_second, [=] {
        const float size = chance();
        return click(low_hz * std::pow(high_hz / low_hz, chance()), grain * (0.5f + chance())) * (0.2f + size * size);
    });
}

// Something that gives way under a foot or between teeth: noise in rough grains, so many a second, always equally loud.
inline Wave grind(float seconds, float hz, float q, float grains) {
    const Wave rough = low(noise(seconds), grains);
    Wave wave = band(noise(seconds), hz, q) * swell(seconds * 0.3f, 0, seconds * 0.7f);
    float power = 0;
    for (std::size_t i = 0; i < wave.size(); ++i) {
        wave[i] *= std::pow(std::abs(rough[i]), 1.5f);
        power += wave[i] * wave[i];
    }
    return wave * (0.13f / std::sqrt(power / wave.size()));
}

// Stone, china or shell that falls to pieces: most of them at once, the last ones singly.
inline Wave shards(float seconds, float per_second, float low_hz, float high_hz, float ring) {
    const auto shard = [=] {
        const float hz = low_hz * std::pow(high_hz / low_hz, chance());
        return (strike(ring * 1.5f, {{hz, 1, ring},
                                     {hz * chance(1.4f, 1.9f), 0.7f, ring * 0.8f},
                                     {hz * chance(2.2f, 3.1f), 0.3f, ring * 0.5f}}) +
                click(hz * 1.6f, 0.005f) * 2.4f) *
               chance(0.2f, 1);
    };
    Wave wave = hush(seconds);
    for (int i = static_cast<int>(seconds * per_second); i--;) {
        float at = std::pow(chance(), 1.8f);
        add(wave, event(shard), at * seconds * 0.9f, std::exp(-at));
    }
    return cut(wave, seconds);
}

inline Wave drops(float seconds, float per_second, float low_hz, float high_hz) {
    return scatter(seconds, per_second, [=] {
        const float size = chance();
        return drop(low_hz * std::pow(high_hz / low_hz, size), chance(0.1f, 0.9f), 0.02f + 0.06f * (1 - size)) *
               (0.2f + chance(0, 0.8f));
    });
}
