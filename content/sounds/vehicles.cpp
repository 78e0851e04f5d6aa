// What rolls, flies and bounces.
#include "kit/things.h"

// An engine fires `hz` times a second; on a ring each firing meets its like at the join.
static Wave engine(float seconds, const Curve& hz, float body, float rough) {
    Wave fire = tone(seconds, hz, saw) + tone(
                                             seconds, [=](float t) { return hz(t) * .5f; }, square) *
                                             .6f;
    Wave pipe = band(fire, body, 1.5f) + band(fire, body * 2.3f, 2) * .5f + low(fire, 160) * .8f;
    return warm(pipe + low(noise(seconds), 1800) * rough, 1.4f);
}

static Wave tick(float hz) { return click(hz, .004f) + metal(hz * .8f, .03f) * .3f; }

static Wave puff(float seconds, float hz, float fall) {
    return low(noise(seconds), {{0, hz}, {seconds, fall}}) * swell(.01f, .02f, seconds - .03f);
}

int main() {
    return family({
        {"Se_Ball", once, plain - 2, .8f,
         [] {
             return thud(130, .11f) + tone(.1f, {{0, 420}, {.1f, 330}}) * hit(.002f, .07f) * .5f +
                    click(1100, .006f) * .5f;
         }},
        {"Se_Gacha_Ball", once, soft + 2, .4f,
         [] { return wood(910, .05f) + later(.09f, wood(930, .04f)) * .5f + later(.15f, wood(950, .03f)) * .3f; }},
        {"Se_Shell_Impact", once, plain, .4f,
         [] { return wood(560, .09f) + thud(180, .07f) + click(2400, .01f) * .5f; }},

        {"Se_Bicycle_Pedal", once, soft, 1,
         [] {
             return tick(2400) + later(.07f, tick(2200)) + later(.14f, tick(2300)) * .7f +
                    low(noise(.22f), 900) * swell(.05f, .08f, .09f) * .5f;
         }},
        {"Se_Bicycle_Wheel", ring, faint + 2, .1f,
         [] {
             Wave wave = low(noise(1), 900) * .08f;
             for (int i = 0; i < 16; i++) add(wave, event([&] { return tick(2700 + i % 2 * 200); }), i / 16.f);
             return wave;
         }},
        {"Se_Bicycle_Brake", once, soft + 2, .2f,
         [] {
             return (tone(.4f, wobble(1850, 25, 31), saw) * .3f + band(noise(.4f), 2400, 1.5f)) *
                    swell(.05f, .15f, .2f);
         }},
        {"Se_Bicycle_Bell", once, plain, 1,
         [] {
             Wave ring = metal(2350, .8f) + metal(2790, .7f) * .5f;
             return ring + later(.07f, ring) * .8f + later(.19f, ring) + later(.26f, ring) * .8f;
         }},

        {"Se_Motorcycle_Start", once, plain, .6f,
         [] {
             return click(1400, .02f) +
                    engine(1.2f, {{0, 16}, {.3f, 20}, {.45f, 70}, {.7f, 95}, {1.2f, 42}}, 330, .2f) *
                        Curve{{0, .4f}, {.3f, .5f}, {.5f, 1}, {1, .7f}, {1.2f, 0}};
         }},
        {"Se_Motorcycle_End", once, plain - 2, .5f,
         [] {
             return engine(.7f, {{0, 42}, {.7f, 14}}, 300, .2f) * Curve{{0, 1}, {.3f, .7f}, {.7f, 0}} +
                    later(.6f, click(1500, .015f) * .5f);
         }},
        {"Se_Motorcycle_Idle", ring, soft - 2, .5f, [] { return engine(2, wobble(42, 1.5f, 1.5f), 300, .2f); }},
        {"Se_Motorcycle_Drive", ring, soft, .3f, [] { return engine(2, wobble(92, 2, 1), 430, .3f); }},
        {"Se_Car_Start", once, plain, .7f,
         [] {
             Wave wave, crank = engine(.12f, {{0, 22}, {.12f, 28}}, 420, .5f) * swell(.02f, .06f, .04f) * .6f;
             for (int i = 0; i < 4; i++) wave = wave + later(i * .13f, crank);
             return wave + later(.52f, engine(.9f, {{0, 35}, {.15f, 75}, {.9f, 34}}, 210, .15f) *
                                           Curve{{0, .3f}, {.12f, 1}, {.6f, .7f}, {.9f, 0}});
         }},
        {"Se_Car_End", once, plain - 2, .8f,
         [] {
             return engine(.6f, {{0, 34}, {.6f, 12}}, 200, .15f) * Curve{{0, 1}, {.25f, .7f}, {.6f, 0}} +
                    later(.5f, thud(90, .08f) * .5f);
         }},
        {"Se_Car_Idle", ring, soft - 4, 1, [] { return engine(2, wobble(34, .8f, 1), 190, .15f); }},
        {"Se_Car_Drive", ring, soft - 2, .7f,
         [] { return engine(2, wobble(68, 1, 1), 260, .3f) + low(noise(2), 500) * .3f; }},
        {"Se_Car_Horn", ring, clear, .8f, [] { return low(tone(1, 392, saw) + tone(1, 494, saw), 2200); }},

        {"Se_Brake", once, soft, .15f,
         [] {  // soles that skid
             return band(tone(
                             .32f, [](float t) { return 1150 + 60 * chance(-1, 1) - 300 * t; }, saw),
                         1300, 4) *
                        swell(.03f, .12f, .15f) +
                    band(noise(.35f), {{0, 2600}, {.35f, 1500}}, 1) * swell(.02f, .1f, .22f);
         }},
        {"Se_Tourist_Train", once, plain, .4f,
         [] {  // two calls of a small steam whistle, and a puff
             auto call = [](float seconds) {
                 Wave pipes;
                 for (float hz : {622, 784, 932}) pipes = pipes + tone(seconds, wobble(hz, 4, 6), triangle);
                 return (pipes + band(noise(seconds), 1600, 1) * .5f) * swell(.05f, seconds - .2f, .15f);
             };
             return room(call(.35f) + later(.42f, call(.75f)) + later(1.2f, puff(.18f, 1600, 500)) +
                             later(1.5f, puff(.18f, 1400, 500)) * .8f,
                         1, .15f);
         }},
    });
}
