// What rolls, flies and bounces.
#include "kit/engine.h"

static const Engine car{{1, .95f}, .004f, .21f, {{198, .75f, 5}, {464, .5f, 2.6f}, {1025, .56f, 3}}, .21f, .19f};
static const Engine motorcycle{{1, .47f}, .0034f, .35f, {{195, .7f, 2.7f}, {275, .7f, 5}, {1190, .8f, 4}}, .02f, .13f};
constexpr float car_idle = 27, motorcycle_idle = 19;  // explosions a second

// A freewheel: two pawls that drop behind the teeth of a ratchet, one a little after the other.
static Wave ratchet(float seconds, const Curve& pace) {
    Wave wave = hush(seconds);
    auto pawl = [] { return strike(.03f, {{2700, 1, .0054f}, {4040, 1, .0043f}}) + click(5400, .004f) * 1.1f; };
    for (float at : beats(seconds, pace)) {
        const float strength = chance(.6f, 1);
        at += chance(0, .005f);
        add(wave, event(pawl), at, strength);
        add(wave, event(pawl), at + .0026f, strength * .75f);
    }
    return low(wave, 5400);
}

// Rubbed, it sticks and slips, and so its squeal shakes.
static Wave rubber(const Curve& hz, float pitch = 1, float phase = 0) {
    Curve shake = wobble(pitch, .03f * pitch, 27, phase);
    return tone(
        .5f, [=](float t) { return hz(t) * shake(t); }, saw);
}

static Wave puff(float seconds, float hz, float fall) {
    return low(noise(seconds), {{0, hz}, {seconds, fall}}) * swell(.01f, .02f, seconds - .03f);
}

int main() {
    return family({
        {"Se_Ball", once, plain - 2, .8f,
         [] {  // the skin slaps the ground, the air in it booms
             Wave ball = thud(106, .07f) + strike(.15f, {{426, .3f, .08f}, {890, .5f, .064f}}) +
                         band(noise(.05f), 1700, .5f) * hit(.0005f, .011f) * .31f;
             return cut(room(ball, .43f, .37f), .45f);
         }},
        {"Se_Gacha_Ball", once, soft + 2, .4f,
         [] {  // a hollow capsule bounces
             Wave wave;
             auto knock = [] {
                 return strike(.07f, {{930, 1, .05f}, {2480, .2f, .03f}}) + thud(230, .06f) * .4f + click(4000) * .8f;
             };
             for (float at : {0.f, .14f, .23f, .28f}) wave = wave + later(at, knock()) * (1 - 2.5f * at);
             return wave;
         }},
        {"Se_Shell_Impact", once, plain, .4f,
         [] {
             Wave shell = strike(.07f, {{357, 1, .048f}, {625, .64f, .033f}, {1000, .3f, .02f}}) +
                          thud(172, .07f) * .55f + click(2700, .008f) * .56f;
             return cut(room(shell, .25f, .2f), .25f);
         }},

        {"Se_Bicycle_Pedal", once, soft, 1,
         [] {
             return ratchet(.5f, {{0, 30}, {.5f, 10}}) * Curve{{0, 1}, {.5f, .4f}};
         }},
        {"Se_Bicycle_Wheel", ring, faint, .1f,
         [] { return ratchet(1, 22) + low(band(noise(1), 2500, .7f), 5400) * .16f; }},
        {"Se_Bicycle_Brake", once, soft + 2, .2f,
         [] {
             Wave shoe = rubber({{0, 1350}, {.15f, 1260}, {.36f, 905}, {.5f, 950}});
             return low(band(shoe, 1700, 1.2f) + band(shoe, 4800, .7f) * .4f, 5000) * swell(.03f, .26f, .2f);
         }},
        {"Se_Bicycle_Bell", once, plain, 1,
         [] {  // clappers spin in a steel cup, twice
             auto stroke = [] {
                 return strike(1.4f, {{2507, 1, 1.4f}, {2523, .57f, 1.4f}, {6440, .35f, 1}, {6514, .6f, .05f}}) +
                        click(3200, .005f);
             };
             Wave bell = hush(1.7f);
             for (float push : {0.f, .5f})
                 for (int i = 0; i < 4; i++) add(bell, stroke(), push + i * .0525f, chance(.66f, 1) - i * .12f);
             return bell * Curve{{1.2f, 1}, {1.7f, 0}};
         }},

        {"Se_Motorcycle_Start", once, plain, .6f,
         [] {
             return engine(motorcycle, 1.45f, {{0, 12}, {.19f, 50}, {.4f, 48}, {1, motorcycle_idle}}) *
                    Curve{{0, .4f}, {.11f, 1}, {.76f, 1}, {1.45f, 0}};
         }},
        {"Se_Motorcycle_End", once, plain - 2, .5f,
         [] {
             return engine(motorcycle, .87f, {{0, 24}, {.5f, motorcycle_idle}, {.87f, 14}}) *
                        Curve{{0, 1}, {.5f, 1}, {.87f, 0}} +
                    later(.73f, click(2300, .02f)) * .2f;
         }},
        {"Se_Motorcycle_Idle", ring, soft - 3, .5f,
         [] { return engine(motorcycle, 2, wobble(motorcycle_idle, 1, 1)); }},
        {"Se_Motorcycle_Drive", ring, soft, .3f, [] { return engine(motorcycle, 2, wobble(77, 4, 1)); }},

        {"Se_Car_Start", once, plain, .7f,
         [] {  // the starter turns the engine over until it catches, races and settles
             Wave starter = tone(.57f, wobble(337, 7, 7.2f, .75f), saw) * .26f + band(noise(.57f), 1110, .6f) * .9f +
                            band(noise(.57f), 184, 1);
             Wave run = engine(car, 1.37f, {{0, 25}, {.24f, 75}, {1.04f, car_idle}});
             return low(starter, 3100) * wobble(.77f, .23f, 7.2f, .75f) * swell(.02f, .45f, .1f) * .63f +
                    later(.46f,
                          (run + band(run, 250, .75f) * 2) * Curve{{0, .2f}, {.14f, 1}, {1.04f, .75f}, {1.37f, 0}});
         }},
        {"Se_Car_End", once, plain - 2, .8f,
         [] {
             return engine(car, 1.2f, {{0, 34}, {.7f, car_idle}, {1.2f, 20}}) *
                    Curve{{0, 0}, {.1f, 1}, {.7f, 1}, {1.2f, 0}};
         }},
        {"Se_Car_Idle", ring, soft - 4, 1, [] { return engine(car, 2, car_idle); }},
        {"Se_Car_Drive", ring, soft, .7f,
         [] {  // more of the road than of the engine's parts
             return band(engine(car, 2, wobble(76, 6.5f, 1)), 250, .75f) + low(noise(2), 1170) * .15f;
         }},
        {"Se_Car_Horn", ring, clear, .8f, [] { return low(tone(1, 392, saw) + tone(1, 494, saw), 2200); }},

        {"Se_Brake", once, soft, .15f,
         [] {  // soles that skid
             Curve fall{{0, 895}, {.35f, 734}, {.5f, 585}};
             Wave soles = rubber(fall) + rubber(fall, 1.15f, .05f) * .92f + rubber(fall, 1.28f, .1f) * .41f;
             return low(band(soles, 1550, .5f) + band(noise(.5f), 1575, .9f) * 1.1f, 5800) * wobble(.78f, .22f, 27) *
                    Curve{{0, 0}, {.03f, 1}, {.27f, .73f}, {.5f, 0}};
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
