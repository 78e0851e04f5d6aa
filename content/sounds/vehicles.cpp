// What rolls, flies and bounces.
#include "kit/engine.h"

// Builds the sounds of balls, bicycles, motorcycles, cars and a small train from engines, struck
// metal, tones and noise. Each entry in main holds a function that makes its wave, and family
// receives them all. The helpers above main serve several entries: ratchet for pedal and wheel,
// rubber for both kinds of brake, puff for the train. An engine is described once and then driven
// by curves of pace, so that start, idle, drive and end belong to the same machine.
static const Engine car{{1, 0.95f}, 0.004f, 0.21f, {{198, 0.75f, 5}, {464, 0.5f, 2.6f}, {1025, 0.56f, 3}},
                        0.21f,      0.19f};
static const Engine motorcycle{{1, 0.47f}, 0.0034f, 0.35f, {{195, 0.7f, 2.7f}, {275, 0.7f, 5}, {1190, 0.8f, 4}},
                               0.02f,      0.13f};
// Start, idle and end share these. The car's start settles to 27 and its end passes through 27
// before it dies, so the sounds fit when played one after another.
constexpr float car_idle = 27, motorcycle_idle = 19;  // explosions a second

// A freewheel: two pawls that drop behind the teeth of a ratchet, one a little after the other.
static Wave ratchet(float seconds, const Curve& pace) {
    Wave wave = hush(seconds);
    auto pawl = [] { return strike(0.03f, {{2700, 1, 0.0054f}, {4040, 1, 0.0043f}}) + click(5400, 0.004f) * 1.1f; };
    for (float at : beats(seconds, pace)) {
        // Drawn once for a tooth, so that both pawls grow louder or softer together.
        const float strength = chance(0.6f, 1);
        // The shift of up to 5 thousandths of a second makes the teeth uneven. It only delays, so
        // no click lands before the wave begins.
        at += chance(0, 0.005f);
        add(wave, event(pawl), at, strength);
        add(wave, event(pawl), at + 0.0026f, strength * 0.75f);
    }
    return low(wave, 5400);
}

// Rubbed, it sticks and slips, and so its squeal shakes.
static Wave rubber(const Curve& hz, float pitch = 1, float phase = 0) {
    // The shake swings by 3% around `pitch`, which therefore also transposes the squeal: 1.15
    // turns 895 into about 1029.
    const Curve shake = wobble(pitch, 0.03f * pitch, 27, phase);
    return tone(
        0.5f, [=](float t) { return hz(t) * shake(t); }, saw);
}

// The swell's parts add up to `seconds`, so a puff must last longer than 0.03: one of 0.18 fades
// for 0.15. Meanwhile the filter slides from `hz` to `fall`.
static Wave puff(float seconds, float hz, float fall) {
    return low(noise(seconds), {{0, hz}, {seconds, fall}}) * swell(0.01f, 0.02f, seconds - 0.03f);
}

int main() {
    return family({
        {"Se_Ball", once, plain - 2, 0.8f,
         [] {  // the skin slaps the ground, the air in it booms
             const Wave ball = thud(106, 0.07f) + strike(0.15f, {{426, 0.3f, 0.08f}, {890, 0.5f, 0.064f}}) +
                               band(noise(0.05f), 1700, 0.5f) * hit(0.0005f, 0.011f) * 0.31f;
             return cut(room(ball, 0.43f, 0.37f), 0.45f);
         }},
        {"Se_Gacha_Ball", once, soft + 2, 0.4f,
         [] {  // a hollow capsule bounces
             Wave wave;
             const auto knock = [] {
                 return strike(0.07f, {{930, 1, 0.05f}, {2480, 0.2f, 0.03f}}) + thud(230, 0.06f) * 0.4f +
                        click(4000) * 0.8f;
             };
             // The bounces follow each other faster, after 0.14, 0.09 and 0.05 seconds, and weaken
             // with time: 1, 0.65, 0.425 and 0.3. A bounce later than 0.4 would get a negative
             // factor and grow again.
             for (float at : {0.f, 0.14f, 0.23f, 0.28f}) wave = wave + later(at, knock()) * (1 - 2.5f * at);
             return wave;
         }},
        {"Se_Shell_Impact", once, plain, 0.4f,
         [] {
             const Wave shell = strike(0.07f, {{357, 1, 0.048f}, {625, 0.64f, 0.033f}, {1000, 0.3f, 0.02f}}) +
                                thud(172, 0.07f) * 0.55f + click(2700, 0.008f) * 0.56f;
             return cut(room(shell, 0.25f, 0.2f), 0.25f);
         }},

        {"Se_Bicycle_Pedal", once, soft, 1,
         [] {
             return ratchet(0.5f, {{0, 30}, {0.5f, 10}}) * Curve{{0, 1}, {0.5f, 0.4f}};
         }},
        {"Se_Bicycle_Wheel", ring, faint, 0.1f,
         [] { return ratchet(1, 22) + low(band(noise(1), 2500, 0.7f), 5400) * 0.16f; }},
        {"Se_Bicycle_Brake", once, soft + 2, 0.2f,
         [] {
             const Wave shoe = rubber({{0, 1350}, {0.15f, 1260}, {0.36f, 905}, {0.5f, 950}});
             return low(band(shoe, 1700, 1.2f) + band(shoe, 4800, 0.7f) * 0.4f, 5000) * swell(0.03f, 0.26f, 0.2f);
         }},
        {"Se_Bicycle_Bell", once, plain, 1,
         [] {  // clappers spin in a steel cup, twice
             const auto stroke = [] {
                 // 2507 and 2523 lie 16 apart, so the cup beats 16 times a second while it rings.
                 return strike(1.4f, {{2507, 1, 1.4f}, {2523, 0.57f, 1.4f}, {6440, 0.35f, 1}, {6514, 0.6f, 0.05f}}) +
                        click(3200, 0.005f);
             };
             Wave bell = hush(1.7f);
             for (float push : {0.f, 0.5f})
                 for (int i = 0; i < 4; ++i) add(bell, stroke(), push + i * 0.0525f, chance(0.66f, 1) - i * 0.12f);
             // A stroke rings for 1.4 seconds and the last begins at about 0.66, so it would
             // outlast the 1.7 of the bell. The fade brings it to nothing by then.
             return bell * Curve{{1.2f, 1}, {1.7f, 0}};
         }},

        {"Se_Motorcycle_Start", once, plain, 0.6f,
         [] {
             return engine(motorcycle, 1.45f, {{0, 12}, {0.19f, 50}, {0.4f, 48}, {1, motorcycle_idle}}) *
                    Curve{{0, 0.4f}, {0.11f, 1}, {0.76f, 1}, {1.45f, 0}};
         }},
        {"Se_Motorcycle_End", once, plain - 2, 0.5f,
         [] {
             return engine(motorcycle, 0.87f, {{0, 24}, {0.5f, motorcycle_idle}, {0.87f, 14}}) *
                        Curve{{0, 1}, {0.5f, 1}, {0.87f, 0}} +
                    later(0.73f, click(2300, 0.02f)) * 0.2f;
         }},
        {"Se_Motorcycle_Idle", ring, soft - 3, 0.5f,
         [] { return engine(motorcycle, 2, wobble(motorcycle_idle, 1, 1)); }},
        {"Se_Motorcycle_Drive", ring, soft, 0.3f, [] { return engine(motorcycle, 2, wobble(77, 4, 1)); }},

        {"Se_Car_Start", once, plain, 0.7f,
         [] {  // the starter turns the engine over until it catches, races and settles
             // The starter's pitch and, further down, its loudness wobble with the same 7.2 and
             // 0.75, so that it labours in one rhythm. The engine enters at 0.46, before the
             // starter ends at 0.57, and covers its fading.
             const Wave starter = tone(0.57f, wobble(337, 7, 7.2f, 0.75f), saw) * 0.26f +
                                  band(noise(0.57f), 1110, 0.6f) * 0.9f + band(noise(0.57f), 184, 1);
             const Wave run = engine(car, 1.37f, {{0, 25}, {0.24f, 75}, {1.04f, car_idle}});
             return low(starter, 3100) * wobble(0.77f, 0.23f, 7.2f, 0.75f) * swell(0.02f, 0.45f, 0.1f) * 0.63f +
                    later(0.46f,
                          (run + band(run, 250, 0.75f) * 2) * Curve{{0, 0.2f}, {0.14f, 1}, {1.04f, 0.75f}, {1.37f, 0}});
         }},
        {"Se_Car_End", once, plain - 2, 0.8f,
         [] {
             return engine(car, 1.2f, {{0, 34}, {0.7f, car_idle}, {1.2f, 20}}) *
                    Curve{{0, 0}, {0.1f, 1}, {0.7f, 1}, {1.2f, 0}};
         }},
        {"Se_Car_Idle", ring, soft - 4, 1, [] { return engine(car, 2, car_idle); }},
        {"Se_Car_Drive", ring, soft, 0.7f,
         [] {  // more of the road than of the engine's parts
             // The pace wobbles once a second and the sound lasts two, so the engine ends at the
             // pace it began with and can repeat.
             return band(engine(car, 2, wobble(76, 6.5f, 1)), 250, 0.75f) + low(noise(2), 1170) * 0.15f;
         }},
        {"Se_Car_Horn", ring, clear, 0.8f,
         [] {  // one of the two is upside down, so that together they begin at rest
             // Both pitches are whole numbers and the tone lasts one second, so each ends on a
             // full period and meets its own beginning.
             return low(tone(1, 392, saw) + tone(1, 494, saw) * -1, 2200);
         }},

        {"Se_Brake", once, soft, 0.15f,
         [] {  // soles that skid
             const Curve fall{{0, 895}, {0.35f, 734}, {0.5f, 585}};
             // Three squeals at different pitches, each with another phase, so that their shakes
             // don't fall together and sound like one.
             const Wave soles = rubber(fall) + rubber(fall, 1.15f, 0.05f) * 0.92f + rubber(fall, 1.28f, 0.1f) * 0.41f;
             return low(band(soles, 1550, 0.5f) + band(noise(0.5f), 1575, 0.9f) * 1.1f, 5800) *
                    wobble(0.78f, 0.22f, 27) * Curve{{0, 0}, {0.03f, 1}, {0.27f, 0.73f}, {0.5f, 0}};
         }},
        {"Se_Tourist_Train", once, plain, 0.4f,
         [] {  // two calls of a small steam whistle, and a puff
             const auto call = [](float seconds) {
                 Wave pipes;
                 for (float hz : {622, 784, 932}) pipes = pipes + tone(seconds, wobble(hz, 4, 6), triangle);
                 // Rise, hold and fall add up to the length of the call, so that must be at least
                 // 0.2. The short call holds for 0.15, the long one for 0.55.
                 return (pipes + band(noise(seconds), 1600, 1) * 0.5f) * swell(0.05f, seconds - 0.2f, 0.15f);
             };
             // The second call starts 0.07 after the first ends and is over at 1.17, just before
             // the puff at 1.2.
             return room(call(0.35f) + later(0.42f, call(0.75f)) + later(1.2f, puff(0.18f, 1600, 500)) +
                             later(1.5f, puff(0.18f, 1400, 500)) * 0.8f,
                         1, 0.15f);
         }},
    });
}
