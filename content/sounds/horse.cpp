// The horse: its voice, its breath and its hooves.
#include "kit/things.h"

static Wave fade(const Wave& wave, float in = .03f, float out = .08f) {
    return wave * swell(in, std::max(0.f, wave.seconds() - in - out), out);
}

static Wave neigh(float seconds, float hz) {
    Curve shake = [=](float t) { return t / seconds * std::sin(turn * 13 * t); };  // more and more
    Curve song = [=](float t) {
        return hz * (.75f + .6f * std::sin(3 * std::sqrt(t / seconds))) * (1 + .09f * shake(t));
    };
    Wave throat = voice(seconds, song, {{900, 4, 1}, {1700, 5, .8f}, {2900, 6, .5f}}, .15f, .02f);
    return fade(
        throat * [=](float t) { return 1 - .35f * (t / seconds + shake(t)); }, .05f, .3f);
}

static Wave blow(float seconds, float hz) {  // breath through soft lips
    return low(band(noise(seconds), hz, .8f), 3000) * wobble(.6f, .4f, 24) * swell(.03f, seconds * .3f, seconds * .6f);
}

static Wave hoof(float hz) { return wood(hz, .07f) + thud(hz * .3f, .07f) * .8f; }

int main() {
    return family({
        {"Se_Horse_Roar", once, clear, 1, [] { return neigh(1.35f, 760) + later(1.3f, blow(.4f, 700) * .35f); }},
        {"Se_Horse_Sound_1", once, plain - 2, .3f, [] { return blow(.55f, 650); }},
        {"Se_Horse_Sound_2", once, plain - 2, .3f, [] { return blow(.35f, 850) + later(.4f, blow(.45f, 600)) * .8f; }},
        {"Se_Horse_Sound_3", once, plain - 2, .5f, [] { return neigh(.7f, 560); }},
        {"Se_Horse_Trot_1", once, soft + 2, .8f, [] { return hoof(410) + later(.11f, hoof(360)) * .8f; }},
        {"Se_Horse_Trot_2", once, soft + 2, .8f, [] { return hoof(380) + later(.11f, hoof(430)) * .8f; }},
        {"Se_Horse_Gallop_1", once, plain - 2, .5f,
         [] { return hoof(350) * .7f + later(.08f, hoof(390)) * .8f + later(.16f, hoof(330) + thud(80, .1f) * .5f); }},
        {"Se_Horse_Gallop_2", once, plain - 2, .5f,
         [] { return hoof(370) * .7f + later(.08f, hoof(340)) * .8f + later(.16f, hoof(310) + thud(75, .1f) * .5f); }},
    });
}
