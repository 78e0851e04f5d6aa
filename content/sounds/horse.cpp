// The horse: its voice, its breath and its hooves.
#include "kit/things.h"

// Up at once, then a long fall to `end` of the pitch that trembles more and more.
static Wave neigh(float seconds, float hz, float end) {
    constexpr float top = 0.1f, shakes = 9;
    const auto shake = [=](float t) { return std::clamp((t / seconds - 0.07f) * 3, 0.f, 1.f); };
    const Curve song = [=](float t) {
        const float x = t / seconds;
        const float height =
            x < top ? 0.55f + 0.45f * std::sin(turn / 4 * x / top) : std::pow(end, (x - top) / (1 - top));
        return hz * height * (1 + 0.11f * shake(t) * std::sin(turn * shakes * t));
    };
    const Curve strength = [=](float t) { return 1 - 0.28f * shake(t) * (1 + std::sin(turn * (shakes * t + 0.87f))); };
    const Wave throat = warm(voice(seconds, song, {{510, 1, 0.15f}, {2040, 3, 1}, {3260, 6, 0.85f}}, 0.21f, 0.04f), 2);
    return fade(low(throat, 3000) * strength, 0.06f, seconds * 0.4f);
}

static Wave blow(float seconds) {  // breath through soft lips
    return low(band(noise(seconds), 700, 0.8f), 4000) * wobble(0.65f, 0.35f, 25) * swell(0.1f, 0.05f, seconds - 0.15f);
}

// The nostrils flap in a stream of air, slower and slower.
static Wave snort(float seconds, float flaps) {
    Wave air = hush(seconds);
    for (float t = 0; t < seconds; t += chance(0.7f, 1.3f) / (flaps * std::pow(0.5f, t / seconds)))
        add(air, (noise(0.06f) + tone(0.06f, 64)) * hit(0.006f, 0.03f), t, chance(0.6f, 1));
    const Wave nose = band(air, {{0, 265}, {seconds, 175}}, 6) * 0.57f + band(air, {{0, 1320}, {seconds, 790}}, 5.5f) +
                      band(air, 3700, 3.7f) * 0.52f;
    return fade(low(nose, 4000), 0.05f, seconds * 0.57f);
}

// On hard ground, hollow as half a coconut.
static Wave hoof(float hz) {
    const Wave ground = low(band(noise(0.1f), 1740, 0.8f), 5000) * hit(0.001f, 0.063f);
    const Wave horn = strike(0.05f, {{hz, 1, 0.034f}, {hz * 2.06f, 0.37f, 0.021f}});
    return room(horn + ground * 0.9f + thud(130, 0.1f) * 0.03f, 0.25f, 0.07f);
}

// The game plays one of these every half second.
static Wave trot(float first, float second) { return hoof(first) + later(0.21f, hoof(second)); }

static Wave gallop(float hz) {
    return hoof(hz * 1.1f) * 0.7f + later(0.1f, hoof(hz * 1.05f)) * 0.7f + later(0.2f, hoof(hz));
}

int main() {
    return family({
        {"Se_Horse_Roar", once, clear, 1, [] { return neigh(1.5f, 1100, 0.45f) + later(1.35f, blow(0.42f)) * 0.54f; }},
        {"Se_Horse_Sound_1", once, plain - 2, 0.3f, [] { return snort(0.85f, 44); }},
        {"Se_Horse_Sound_2", once, plain - 2, 0.3f,
         [] { return snort(0.3f, 52) * 0.6f + later(0.35f, snort(0.6f, 44)); }},
        {"Se_Horse_Sound_3", once, plain - 2, 0.5f,
         [] { return neigh(0.9f, 900, 0.6f) + later(0.78f, blow(0.35f)) * 0.5f; }},
        {"Se_Horse_Trot_1", once, soft + 2, 0.8f, [] { return trot(1050, 960); }},
        {"Se_Horse_Trot_2", once, soft + 2, 0.8f, [] { return trot(990, 1010); }},
        {"Se_Horse_Gallop_1", once, plain - 2, 0.5f, [] { return gallop(950); }},
        {"Se_Horse_Gallop_2", once, plain - 2, 0.5f, [] { return gallop(900); }},
    });
}
