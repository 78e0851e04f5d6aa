// Doors, bells, switches and fire: what a house does when it is touched.
#include "kit/score.h"
#include "kit/things.h"

static Wave latch(float hz) { return click(hz, .008f) + wood(hz * .35f, .04f) * .5f; }

// A door falls shut. A higher `speed` makes it smaller.
static Wave slam(float speed, float seconds) {
    static const Wave door = one_note({124, 3, 0, 0}, 60, 1.2f) * 5.7f;
    return cut(faster(door, speed), seconds);
}

static Wave slide(float seconds, float hz) {  // something runs in its groove
    return (band(noise(seconds), hz, 2.6f) * 1.4f + low(noise(seconds), 250) * .8f) * wobble(.78f, .22f, 41) *
           swell(.05f, seconds * .1f, seconds * .9f - .05f);
}

static Wave pane(float pitch) {
    return strike(.3f, scaled({{640, 1, .18f}, {1480, .7f, .2f}, {2900, .5f, .15f}}, pitch));
}

static Wave knuckle(float pitch) {  // on a door
    const Modes panel{{213, 1, .093f},   {324, .56f, .08f},  {481, .33f, .07f},  {654, .21f, .063f},
                      {852, .15f, .06f}, {1190, .09f, .05f}, {1700, .06f, .045f}};
    return excite(noise(.0052f) * swell(.0016f, .0005f, .0031f) + hush(.14f), scaled(panel, pitch)) * 20 +
           click(4000 * pitch, .004f) * .27f + low(slam(2 * pitch, .2f) * hit(.001f, .095f), 1000) * .5f;
}

static Wave plate(float hz) {  // of a door bell
    return strike(1.8f, {{hz, 1, 1.6f}, {hz * 1.002f, .5f, 1.6f}, {hz * 5.4f, .4f, .48f}, {hz * 7.3f, .26f, .32f}}) +
           click(4100, .008f) * .27f;
}

int main() {
    return family({
        {"Se_Fire_Ignite", once, plain, 1,
         [] {
             Wave flame = band(noise(.6f), {{0, 500}, {.22f, 1600}, {.6f, 250}}, 1.5f) + low(noise(.6f), 250) * 1.2f;
             return flame * swell(.22f, 0, .38f) +
                    later(.22f, crumbs(.65f, 36, 900, 4500) * Curve{{0, 1}, {.65f, .5f}}) * .7f;
         }},
        {"Se_Fire_Burn", ring, soft - 2, .4f,
         [] {
             auto snap = [] { return click(chance(900, 3200), chance(.004f, .014f)) * chance(.4f, 1.8f); };
             return low(noise(6), drift(260, 120, 6, 16)) * 1.3f * drift(.8f, .3f, 6, 12) +
                    crumbs(6, 26, 1400, 6000) * .5f + scatter(6, 5, snap);
         }},
        {"Se_Tent", once, plain - 2, .8f,
         [] {  // a zip
             constexpr float time = .56f;
             Wave teeth = hush(time);
             for (float at = 0; at < time; at += 1 / (63 + 66 * at))
                 add(teeth, band(noise(.007f), 2350 + 5100 * at, 3) * hit(.0003f, .0033f), at);
             return low(teeth + band(noise(time), 2450, .8f) * .06f, 5100) * swell(.05f, .3f, .21f);
         }},

        {"Se_Door_Bell", once, clear, 1, [] { return room(plate(675) + later(.53f, plate(543)), .8f, .25f); }},
        {"Se_Door_Wood", once, plain, 1,
         [] {
             return latch(1650) * .35f + creak(.15f, {{0, 55}, {.15f, 90}}, 540) * swell(.05f, .05f, .05f) * .17f +
                    later(.15f, slam(1.05f, .36f)) + later(.2f, latch(2000) * .33f);
         }},
        {"Se_Door_Glass", once, plain, .4f,
         [] { return slide(.4f, 1570) + later(.4f, high(low(slam(1.14f, .45f), 5200), 300) + pane(1) * .27f); }},
        {"Se_Door_Iron", once, plain, 1,
         [] {
             const Modes gate{{160, .8f, .7f}, {205, .8f, .6f},  {335, .6f, .5f}, {425, .6f, .45f},
                              {490, .6f, .4f}, {650, .5f, .35f}, {820, .5f, .3f}, {1050, .4f, .28f}};
             return (click(2400, .008f) + metal(835, .07f) * .5f) * .6f +
                    later(.17f, low(slam(.88f, .75f), 3700) * 1.1f + strike(.7f, gate) * .3f);
         }},
        {"Se_Window", once, plain, .6f,
         [] {
             return slide(.22f, 1100) + later(.22f, low(slam(1.5f, .25f), 3500) + wood(390, .07f) * .3f) +
                    later(.24f, pane(1.2f) * .1f);
         }},
        {"Se_Knock_Wood", once, plain, 1,
         [] { return room(knuckle(1) + later(.17f, knuckle(1.03f)) * .85f + later(.34f, knuckle(.98f)), .19f, .4f); }},
        {"Se_Clock_Pendulum", ring, faint - 7, .1f,
         [] {
             auto tick = [](float pitch) {
                 const Modes works{{360, .36f, .14f}, {950, 1, .09f}, {1340, .6f, .06f}, {2670, .5f, .04f}};
                 return strike(.18f, scaled(works, pitch)) + click(4700 * pitch, .01f) * 1.3f;
             };
             Wave wave = hush(2);
             add(wave, event([&] { return tick(1); }), .1f);
             add(wave, event([&] { return tick(.8f); }), 1.1f);
             return wave;
         }},
        {"Se_Tv_Test_Card", ring, soft - 4, .3f, [] { return tone(1, 1000); }},
        {"Se_Tissue_Get", once, soft, 1,
         [] { return (crumbs(.3f, 75, 2200, 5000, .006f) + low(noise(.3f), 3500) * .04f) * swell(.22f, 0, .08f); }},
        {"Se_Tissue_Brush", once, soft, 1,
         [] {
             auto wipe = [] { return low(band(noise(.16f), 2300, .8f), 4500) * swell(.05f, .03f, .08f); };
             return wipe() + later(.19f, wipe()) * .8f;
         }},
        {"Se_Button_Switch", once, soft, 1,
         [] {
             return click(2400, .006f) + wood(480, .025f) * .4f +
                    later(.06f, click(1900, .006f) + wood(380, .03f) * .4f);
         }},
        {"Se_Switch_Electronic", once, soft, 1,
         [] { return low(tone(.07f, 1568, square), 5000) * swell(.003f, .045f, .02f); }},

        {"Se_Cooker_Switch", once, plain - 2, 1,
         [] {  // sparks, and the gas catches fire
             Wave sparks, flame = low(noise(.6f), 300) * .5f + band(noise(.6f), 3600, .7f);
             for (int i = 0; i < 4; i++) sparks = sparks + later(i * .093f, click(2850, .0045f));
             return sparks + later(.3f, low(flame, 4500) * drift(.4f, .6f, .6f, 15) * hit(.17f, .43f) * .8f);
         }},
        {"Se_Microwave_Ding", once, plain, 1, [] { return room(metal(2093, 1.4f), .7f, .1f); }},

        {"Se_Inertia_Ball", once, faint + 3, .1f, [] { return metal(3100, .12f) + click(4200); }},
        {"Se_Swing", once, soft, .2f,
         [] {
             Curve squeak{{0, 1060}, {.2f, 720}, {.41f, 420}, {.69f, 1140}};
             return voice(.69f, squeak, {{2800, 1.5f, 1}}, .15f, .03f) * wobble(.7f, .3f, 21) * swell(.36f, .03f, .3f);
         }},
        {"Se_Gacha", once, plain, 1,
         [] {  // the handle clicks round, and a capsule rolls out
             Wave turns;
             for (int i = 0; i < 9; i++)
                 turns = turns + later(i * .061f, click(3000, .01f) + later(.029f, click(3900, .01f)) * .8f);
             return turns + later(.62f, wood(340, .07f) + wood(820, .05f)) + later(.74f, wood(840, .04f) * .6f) +
                    later(.82f, wood(860, .04f) * .4f);
         }},
        {"Se_Trigger", once, plain, 1,
         [] { return room(click(2000, .008f) + later(.05f, click(1600, .01f) + thud(180, .04f) * .4f), .2f, .15f); }},
        {"Se_Explosion", once, loud, .5f,
         [] {
             return thud(48, .6f) * 1.4f +
                    warm(low(noise(1.8f), {{0, 3200}, {.25f, 900}, {1.8f, 120}}) * hit(.003f, 1.1f) * 2, 1.5f) +
                    later(.12f, crumbs(1, 90, 300, 2400, .012f) * hit(.02f, .7f) * .6f);
         }},
        {"Se_Flappy_Disk", once, plain, 1,
         [] {  // its cover slides aside and snaps back
             return band(noise(.1f), {{0, 1500}, {.1f, 2600}}, 1.5f) * swell(.03f, .05f, .02f) * .4f +
                    later(.1f, click(2500, .006f)) + later(.19f, click(2100, .01f) + wood(620, .03f) * .4f);
         }},
        {"Se_Treasure_Box", once, plain, 1,
         [] {
             return latch(1700) + later(.06f, creak(.3f, {{0, 90}, {.3f, 160}}, 700) * swell(.1f, .1f, .1f) * .35f) +
                    later(.3f, slam(1.3f, .3f) * .5f + chimes({79, 83, 86, 91, 95}, .07f, .8f));
         }},
    });
}
