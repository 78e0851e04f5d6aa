// What is always in the air: weather, and the places in the morning and at night.
#include "kit/things.h"

static Wave rain(float seconds, float per_second, float hz) {
    auto tap = [=] { return click(hz * chance(.5f, 2.2f), chance(.002f, .006f)) * std::pow(chance(.2f, 1), 2.f); };
    return low(scatter(seconds, per_second, tap), 5500) +
           low(band(noise(seconds), drift(hz * .8f, hz * .1f, seconds, 6), .4f), hz * 1.7f) * .22f;
}

// A breeze: air whose strength and colour wander.
static Wave wind(float seconds, float hz, float depth) {
    Curve strength = drift(.6f, .4f, seconds, 6);
    return band(noise(seconds), drift(hz, hz * depth, seconds, 7), 1.1f) *
           [=](float t) { return std::max(.08f, strength(t)); };
}

static Wave song(float hz, int notes) {  // a bird somewhere in the trees
    Wave wave;
    float at = 0;
    for (int i = 0; i < notes; i++) {
        float from = hz * chance(.85f, 1.2f), to = hz * chance(.85f, 1.25f), time = chance(.06f, .16f);
        wave = wave + later(at, tone(time, {{0, from}, {time, to}}) * swell(time * .2f, time * .2f, time * .6f));
        at += time + chance(.03f, .12f);
    }
    return room(low(wave, 6000), 1, .4f) * chance(.25f, 1);
}

static Wave cricket(float hz) {  // three short rubs
    Wave wave;
    for (int i = 0; i < 3; i++) wave = wave + later(i * .045f, tone(.03f, hz) * swell(.008f, .008f, .014f));
    return wave;
}

static Wave passing(float hz) {  // a car, some streets away
    return low(noise(5), {{0, hz * .5f}, {2.4f, hz}, {5, hz * .4f}}) * swell(2.3f, .2f, 2.5f) * chance(.5f, 1);
}

int main() {
    constexpr float long_ = 24;  // ambience repeats so late that no one waits for it
    return family({
        {"Se_Rain_Small", wide, soft - 2, .6f, [] { return rain(12, 260, 2600); }},
        {"Se_Rain_Large", wide, soft + 2, .3f, [] { return rain(12, 700, 1900) + low(noise(12), 350) * .35f; }},
        {"Se_Thunder", once, loud, 1,
         [] {
             Wave crack = band(noise(.5f), {{0, 2200}, {.5f, 500}}, .6f) * hit(.004f, .22f);
             Wave roll;
             for (int i = 0; i < 9; i++) {
                 float at = .12f + i * chance(.25f, .38f), size = chance(.5f, 1) * std::pow(.82f, i);
                 Wave peal =
                     low(noise(1.8f), {{0, 420 * size}, {1.8f, 80}}) * hit(.08f, 1.3f) * Curve{{1.4f, 1}, {1.8f, 0}};
                 roll = roll + later(at, peal) * size * 7;
             }
             return room(crack + roll, 2.5f, .3f);
         }},

        {"Noise_Field_Morning", wide, faint, .09f,
         [] {
             auto bird = [] { return song(chance() < .5f ? 3100 : 4200, int(chance(2, 7))); };
             return wind(long_, 500, .3f) * .35f + scatter(long_, .4f, bird) * .35f;
         }},
        {"Noise_Field_Night", wide, faint - 2, .06f,
         [] {
             Wave near = hush(long_), far = hush(long_);
             for (int i = 0; i < 40; i++) {
                 if (i % 10 < 7) add(near, event([] { return cricket(4300); }), i * .6f, chance(.7f, 1));
                 if (i % 8 > 1) add(far, event([] { return cricket(3700); }), i * .6f + .27f, chance(.3f, .5f));
             }
             return near + far + wind(long_, 320, .3f) * .5f + band(noise(long_), 5200, 8) * .06f;
         }},
        {"Noise_City_Morning", wide, soft - 4, .2f,
         [] {
             auto car = [] { return passing(700); };
             auto bird = [] { return song(3000, 3); };
             auto horn = [] {
                 return room(low(tone(.22f, 415, saw) + tone(.22f, 523, saw), 900) * swell(.02f, .15f, .05f), 1.2f,
                             .5f);
             };
             return low(noise(long_), drift(240, 60, long_, 9)) * .8f + scatter(long_, .3f, car) * .8f +
                    scatter(long_, .2f, bird) * .06f + scatter(long_, .08f, horn) * .05f;
         }},
        {"Noise_City_Night", wide, soft - 6, .25f,
         [] {
             return low(noise(long_), drift(170, 40, long_, 9)) + scatter(long_, .12f, [] { return passing(480); }) +
                    tone(long_, 100) * .015f + band(noise(long_), 3900, 12) * .02f;
         }},
        {"Noise_Desert", wide, soft - 3, 1,
         [] {
             return wind(long_, 420, .45f) + wind(long_, 950, .3f) * .3f +
                    band(noise(long_), 4500, .8f) * drift(.03f, .025f, long_, 9);
         }},
    });
}
