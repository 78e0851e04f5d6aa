// The horse: its voice, its breath and its hooves.
#include "kit/things.h"

// Up at once, then a long fall to `end` of the pitch that trembles more and more.
static Wave neigh(float seconds, float hz, float end) {
    constexpr float top = .1f, shakes = 9;
    auto shake = [=](float t) { return std::clamp((t / seconds - .07f) * 3, 0.f, 1.f); };
    Curve song = [=](float t) {
        float x = t / seconds;
        float height = x < top ? .55f + .45f * std::sin(turn / 4 * x / top) : std::pow(end, (x - top) / (1 - top));
        return hz * height * (1 + .11f * shake(t) * std::sin(turn * shakes * t));
    };
    Curve strength = [=](float t) { return 1 - .28f * shake(t) * (1 + std::sin(turn * (shakes * t + .87f))); };
    Wave throat = warm(voice(seconds, song, {{510, 1, .15f}, {2040, 3, 1}, {3260, 6, .85f}}, .21f, .04f), 2);
    return fade(low(throat, 3000) * strength, .06f, seconds * .4f);
}

static Wave blow(float seconds) {  // breath through soft lips
    return low(band(noise(seconds), 700, .8f), 4000) * wobble(.65f, .35f, 25) * swell(.1f, .05f, seconds - .15f);
}

// The nostrils flap in a stream of air, slower and slower.
static Wave snort(float seconds, float flaps) {
    Wave air = hush(seconds);
    for (float t = 0; t < seconds; t += chance(.7f, 1.3f) / (flaps * std::pow(.5f, t / seconds)))
        add(air, (noise(.06f) + tone(.06f, 64)) * hit(.006f, .03f), t, chance(.6f, 1));
    Wave nose = band(air, {{0, 265}, {seconds, 175}}, 6) * .57f + band(air, {{0, 1320}, {seconds, 790}}, 5.5f) +
                band(air, 3700, 3.7f) * .52f;
    return fade(low(nose, 4000), .05f, seconds * .57f);
}

// On hard ground, hollow as half a coconut.
static Wave hoof(float hz) {
    Wave ground = low(band(noise(.1f), 1740, .8f), 5000) * hit(.001f, .063f);
    Wave horn = strike(.05f, {{hz, 1, .034f}, {hz * 2.06f, .37f, .021f}});
    return room(horn + ground * .9f + thud(130, .1f) * .03f, .25f, .07f);
}

// The game plays one of these every half second.
static Wave trot(float first, float second) { return hoof(first) + later(.21f, hoof(second)); }

static Wave gallop(float hz) {
    return hoof(hz * 1.1f) * .7f + later(.1f, hoof(hz * 1.05f)) * .7f + later(.2f, hoof(hz));
}

int main() {
    return family({
        {"Se_Horse_Roar", once, clear, 1, [] { return neigh(1.5f, 1100, .45f) + later(1.35f, blow(.42f)) * .54f; }},
        {"Se_Horse_Sound_1", once, plain - 2, .3f, [] { return snort(.85f, 44); }},
        {"Se_Horse_Sound_2", once, plain - 2, .3f, [] { return snort(.3f, 52) * .6f + later(.35f, snort(.6f, 44)); }},
        {"Se_Horse_Sound_3", once, plain - 2, .5f, [] { return neigh(.9f, 900, .6f) + later(.78f, blow(.35f)) * .5f; }},
        {"Se_Horse_Trot_1", once, soft + 2, .8f, [] { return trot(1050, 960); }},
        {"Se_Horse_Trot_2", once, soft + 2, .8f, [] { return trot(990, 1010); }},
        {"Se_Horse_Gallop_1", once, plain - 2, .5f, [] { return gallop(950); }},
        {"Se_Horse_Gallop_2", once, plain - 2, .5f, [] { return gallop(900); }},
    });
}
