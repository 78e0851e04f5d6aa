// Doors, bells, switches and fire: what a house does when it is touched.
#include "kit/score.h"
#include "kit/things.h"

// Builds the sounds as recipes, functions without arguments that layer clicks, struck modes and
// filtered noise into one Wave. The helpers before `main` make the parts that recipes use at
// several pitches, speeds or lengths, and `later` sets one layer behind another. `family` runs the
// recipes in the order of the list, seeds the luck of each from its name, and hands the result to
// `keep` for level, checks and file. So only the balance within a recipe matters here, not its
// absolute loudness, and a new name also brings new random details.
static Wave latch(float hz) { return click(hz, 0.008f) + wood(hz * 0.35f, 0.04f) * 0.5f; }

// A door falls shut. A higher `speed` makes it smaller.
static Wave slam(float speed, float seconds) {
    // The blow is rendered at the first call and then shared, so each recipe in the run bends a
    // copy of the same door by its own speed.
    static const Wave door = one_note({124, 3, 0, 0}, 60, 1.2f) * 5.7f;
    return cut(faster(door, speed), seconds);
}

// The three parts of the swell add up to `seconds`: for 0.4 they are 0.05, 0.04 and 0.31. Below
// about 0.056 s the last one would turn negative.
static Wave slide(float seconds, float hz) {  // something runs in its groove
    return (band(noise(seconds), hz, 2.6f) * 1.4f + low(noise(seconds), 250) * 0.8f) * wobble(0.78f, 0.22f, 41) *
           swell(0.05f, seconds * 0.1f, seconds * 0.9f - 0.05f);
}

static Wave pane(float pitch) {
    return strike(0.3f, scaled({{640, 1, 0.18f}, {1480, 0.7f, 0.2f}, {2900, 0.5f, 0.15f}}, pitch));
}

static Wave knuckle(float pitch) {  // on a door
    // A mode is a frequency, a strength and a time to ring. The higher ones here are weaker and
    // die sooner, as in a wooden panel.
    const Modes panel{{213, 1, 0.093f},    {324, 0.56f, 0.08f},  {481, 0.33f, 0.07f},  {654, 0.21f, 0.063f},
                      {852, 0.15f, 0.06f}, {1190, 0.09f, 0.05f}, {1700, 0.06f, 0.045f}};
    // The burst of noise lasts 0.0016 + 0.0005 + 0.0031 = 0.0052 s, and the silence added to it
    // leaves the panel time to ring. A slam at twice the speed puts a small body under it.
    return excite(noise(0.0052f) * swell(0.0016f, 0.0005f, 0.0031f) + hush(0.14f), scaled(panel, pitch)) * 20 +
           click(4000 * pitch, 0.004f) * 0.27f + low(slam(2 * pitch, 0.2f) * hit(0.001f, 0.095f), 1000) * 0.5f;
}

static Wave plate(float hz) {  // of a door bell
    // The second mode lies 0.2 percent above the first, so the two beat: at 675 Hz they are 1.35
    // Hz apart, a slow shimmer while the plate rings.
    return strike(1.8f,
                  {{hz, 1, 1.6f}, {hz * 1.002f, 0.5f, 1.6f}, {hz * 5.4f, 0.4f, 0.48f}, {hz * 7.3f, 0.26f, 0.32f}}) +
           click(4100, 0.008f) * 0.27f;
}

int main() {
    return family({
        {"Se_Fire_Ignite", once, plain, 1,
         [] {
             const Wave flame =
                 band(noise(0.6f), {{0, 500}, {0.22f, 1600}, {0.6f, 250}}, 1.5f) + low(noise(0.6f), 250) * 1.2f;
             // The swell reaches its top at 0.22 s, just where the band is at its highest, 1600
             // Hz. The crackling starts at that moment too, so the three must move together.
             return flame * swell(0.22f, 0, 0.38f) +
                    later(0.22f, crumbs(0.65f, 36, 900, 4500) * Curve{{0, 1}, {0.65f, 0.5f}}) * 0.7f;
         }},
        {"Se_Fire_Burn", ring, soft - 2, 0.4f,
         [] {
             // Handed over as a function, not as a finished wave, so that every call draws its own
             // pitch, length and force.
             const auto snap = [] { return click(chance(900, 3200), chance(0.004f, 0.014f)) * chance(0.4f, 1.8f); };
             return low(noise(6), drift(260, 120, 6, 16)) * 1.3f * drift(0.8f, 0.3f, 6, 12) +
                    crumbs(6, 26, 1400, 6000) * 0.5f + scatter(6, 5, snap);
         }},
        {"Se_Tent", once, plain - 2, 0.8f,
         [] {  // a zip
             constexpr float time = 0.56f;
             Wave teeth = hush(time);
             // The step shrinks as the zip speeds up: 63 teeth a second at the start, about 100 at
             // 0.56 s. Their pitch climbs along with it, from 2350 to about 5200 Hz.
             for (float at = 0; at < time; at += 1 / (63 + 66 * at))
                 add(teeth, band(noise(0.007f), 2350 + 5100 * at, 3) * hit(0.0003f, 0.0033f), at);
             return low(teeth + band(noise(time), 2450, 0.8f) * 0.06f, 5100) * swell(0.05f, 0.3f, 0.21f);
         }},

        {"Se_Door_Bell", once, clear, 1, [] { return room(plate(675) + later(0.53f, plate(543)), 0.8f, 0.25f); }},
        {"Se_Door_Wood", once, plain, 1,
         [] {
             // The creak fills the first 0.15 s and the door falls shut just as it ends. The
             // second latch catches 0.05 s after the blow.
             return latch(1650) * 0.35f +
                    creak(0.15f, {{0, 55}, {0.15f, 90}}, 540) * swell(0.05f, 0.05f, 0.05f) * 0.17f +
                    later(0.15f, slam(1.05f, 0.36f)) + later(0.2f, latch(2000) * 0.33f);
         }},
        {"Se_Door_Glass", once, plain, 0.4f,
         [] { return slide(0.4f, 1570) + later(0.4f, high(low(slam(1.14f, 0.45f), 5200), 300) + pane(1) * 0.27f); }},
        {"Se_Door_Iron", once, plain, 1,
         [] {
             const Modes gate{{160, 0.8f, 0.7f}, {205, 0.8f, 0.6f},  {335, 0.6f, 0.5f}, {425, 0.6f, 0.45f},
                              {490, 0.6f, 0.4f}, {650, 0.5f, 0.35f}, {820, 0.5f, 0.3f}, {1050, 0.4f, 0.28f}};
             // The latch comes first and the blow at 0.17 s. A speed below 1 makes this door
             // bigger than the rendered one, and the modes of the gate ring over it.
             return (click(2400, 0.008f) + metal(835, 0.07f) * 0.5f) * 0.6f +
                    later(0.17f, low(slam(0.88f, 0.75f), 3700) * 1.1f + strike(0.7f, gate) * 0.3f);
         }},
        {"Se_Window", once, plain, 0.6f,
         [] {
             // The blow starts at 0.22 s, when the sliding ends. Change one of these times and the
             // other has to follow. The pane rattles 0.02 s after the blow.
             return slide(0.22f, 1100) + later(0.22f, low(slam(1.5f, 0.25f), 3500) + wood(390, 0.07f) * 0.3f) +
                    later(0.24f, pane(1.2f) * 0.1f);
         }},
        {"Se_Knock_Wood", once, plain, 1,
         [] {
             return room(knuckle(1) + later(0.17f, knuckle(1.03f)) * 0.85f + later(0.34f, knuckle(0.98f)), 0.19f, 0.4f);
         }},
        {"Se_Clock_Pendulum", ring, faint - 7, 0.1f,
         [] {
             const auto tick = [](float pitch) {
                 const Modes works{{360, 0.36f, 0.14f}, {950, 1, 0.09f}, {1340, 0.6f, 0.06f}, {2670, 0.5f, 0.04f}};
                 return strike(0.18f, scaled(works, pitch)) + click(4700 * pitch, 0.01f) * 1.3f;
             };
             Wave wave = hush(2);
             // The ticks are one second apart over the seam as well: from 1.1 s it is 0.9 s to the
             // end and 0.1 s more to the first tick of the next round.
             add(wave, event([&] { return tick(1); }), 0.1f);
             add(wave, event([&] { return tick(0.8f); }), 1.1f);
             return wave;
         }},
        {"Se_Tv_Test_Card", ring, soft - 4, 0.3f, [] { return tone(1, 1000); }},
        {"Se_Tissue_Get", once, soft, 1,
         [] {
             return (crumbs(0.3f, 75, 2200, 5000, 0.006f) + low(noise(0.3f), 3500) * 0.04f) * swell(0.22f, 0, 0.08f);
         }},
        {"Se_Tissue_Brush", once, soft, 1,
         [] {
             // Each call draws new noise, so the second wipe is not a mere echo. It starts 0.03 s
             // after the first has ended.
             const auto wipe = [] { return low(band(noise(0.16f), 2300, 0.8f), 4500) * swell(0.05f, 0.03f, 0.08f); };
             return wipe() + later(0.19f, wipe()) * 0.8f;
         }},
        {"Se_Button_Switch", once, soft, 1,
         [] {
             return click(2400, 0.006f) + wood(480, 0.025f) * 0.4f +
                    later(0.06f, click(1900, 0.006f) + wood(380, 0.03f) * 0.4f);
         }},
        {"Se_Switch_Electronic", once, soft, 1,
         [] { return low(tone(0.07f, 1568, square), 5000) * swell(0.003f, 0.045f, 0.02f); }},

        {"Se_Cooker_Switch", once, plain - 2, 1,
         [] {  // sparks, and the gas catches fire
             // `sparks` starts out empty and grows with each sum. The sparks fall at 0, 0.093,
             // 0.186 and 0.279 s, so the flame at 0.3 s follows right on the last.
             Wave sparks, flame = low(noise(0.6f), 300) * 0.5f + band(noise(0.6f), 3600, 0.7f);
             for (int i = 0; i < 4; ++i) sparks = sparks + later(i * 0.093f, click(2850, 0.0045f));
             return sparks + later(0.3f, low(flame, 4500) * drift(0.4f, 0.6f, 0.6f, 15) * hit(0.17f, 0.43f) * 0.8f);
         }},
        {"Se_Microwave_Ding", once, plain, 1, [] { return room(metal(2093, 1.4f), 0.7f, 0.1f); }},

        {"Se_Inertia_Ball", once, faint + 3, 0.1f, [] { return metal(3100, 0.12f) + click(4200); }},
        {"Se_Swing", once, soft, 0.2f,
         [] {
             // The squeak sinks to 420 Hz at 0.41 s and then rises, while the swell is loudest
             // from 0.36 to 0.39 s, close to that lowest point.
             const Curve squeak{{0, 1060}, {0.2f, 720}, {0.41f, 420}, {0.69f, 1140}};
             return voice(0.69f, squeak, {{2800, 1.5f, 1}}, 0.15f, 0.03f) * wobble(0.7f, 0.3f, 21) *
                    swell(0.36f, 0.03f, 0.3f);
         }},
        {"Se_Gacha", once, plain, 1,
         [] {  // the handle clicks round, and a capsule rolls out
             Wave turns;
             for (int i = 0; i < 9; ++i)
                 turns = turns + later(i * 0.061f, click(3000, 0.01f) + later(0.029f, click(3900, 0.01f)) * 0.8f);
             // The last turn begins at 0.488 s, so the capsule drops after a short wait. Its
             // knocks come 0.12 and then 0.08 s apart, each weaker, like something that bounces to
             // rest.
             return turns + later(0.62f, wood(340, 0.07f) + wood(820, 0.05f)) + later(0.74f, wood(840, 0.04f) * 0.6f) +
                    later(0.82f, wood(860, 0.04f) * 0.4f);
         }},
        {"Se_Trigger", once, plain, 1,
         [] {
             return room(click(2000, 0.008f) + later(0.05f, click(1600, 0.01f) + thud(180, 0.04f) * 0.4f), 0.2f, 0.15f);
         }},
        {"Se_Explosion", once, loud, 0.5f,
         [] {
             return thud(48, 0.6f) * 1.4f +
                    warm(low(noise(1.8f), {{0, 3200}, {0.25f, 900}, {1.8f, 120}}) * hit(0.003f, 1.1f) * 2, 1.5f) +
                    later(0.12f, crumbs(1, 90, 300, 2400, 0.012f) * hit(0.02f, 0.7f) * 0.6f);
         }},
        {"Se_Flappy_Disk", once, plain, 1,
         [] {  // its cover slides aside and snaps back
             return band(noise(0.1f), {{0, 1500}, {0.1f, 2600}}, 1.5f) * swell(0.03f, 0.05f, 0.02f) * 0.4f +
                    later(0.1f, click(2500, 0.006f)) + later(0.19f, click(2100, 0.01f) + wood(620, 0.03f) * 0.4f);
         }},
        {"Se_Treasure_Box", once, plain, 1,
         [] {
             // The lid falls at 0.3 s, while the creak still runs until 0.36 s, and the chimes set
             // in with the blow.
             return latch(1700) +
                    later(0.06f, creak(0.3f, {{0, 90}, {0.3f, 160}}, 700) * swell(0.1f, 0.1f, 0.1f) * 0.35f) +
                    later(0.3f, slam(1.3f, 0.3f) * 0.5f + chimes({79, 83, 86, 91, 95}, 0.07f, 0.8f));
         }},
    });
}
