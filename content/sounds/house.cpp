// Doors, bells, switches and fire: what a house does when it is touched.
#include "kit/things.h"

static Wave latch(float hz) { return click(hz, .008f) + wood(hz * .35f, .04f) * .5f; }

static Wave creak(float seconds, const Curve& hz, float body) {  // wood or iron that rubs, a little jerk at a time
    Wave rub = tone(
        seconds, [=](float t) { return hz(t) * chance(.93f, 1.07f); }, saw);
    return band(rub, body, 5) + band(rub, body * 1.9f, 6) * .5f;
}

int main() {
    return family({
        {"Se_Fire_Ignite", once, plain, 1,
         [] {
             return band(noise(.5f), {{0, 300}, {.15f, 1100}, {.5f, 420}}, .7f) * swell(.07f, .04f, .39f) +
                    crumbs(.5f, 40, 1000, 4500) * .4f;
         }},
        {"Se_Fire_Burn", ring, soft, .4f,
         [] {
             auto snap = [] { return click(chance(900, 3200), chance(.004f, .014f)) * chance(.4f, 1.8f); };
             return low(noise(6), drift(260, 120, 6, 16)) * 1.3f * drift(.8f, .3f, 6, 12) +
                    crumbs(6, 26, 1400, 6000) * .5f + scatter(6, 5, snap);
         }},
        {"Se_Tent", once, plain - 2, .8f,
         [] {  // a zip
             Wave teeth;
             float at = 0;
             for (int i = 0; i < 60; i++) {
                 teeth = teeth + later(at, click(2400 + 40 * i, .004f) * (.6f + i % 3 * .2f));
                 at += .011f - .0001f * i;
             }
             return teeth + gust(.5f, 900, 1600, 1300) * .25f;
         }},

        {"Se_Door_Bell", once, clear, 1,
         [] { return room(chime(76, 1.1f) + later(.42f, chime(72, 1.5f)), 1.2f, .15f); }},
        {"Se_Door_Wood", once, plain, 1,
         [] {
             return latch(1500) +
                    later(.05f, creak(.18f, {{0, 55}, {.18f, 80}}, 520) * swell(.05f, .05f, .08f) * .25f) +
                    later(.2f, thud(92, .14f) + wood(210, .12f) * .7f);
         }},
        {"Se_Door_Glass", once, plain, .4f,
         [] {
             return gust(.25f, 500, 1100, 700) * .4f +
                    later(.17f, strike(.4f, {{640, .6f, .18f}, {1480, .4f, .2f}, {2900, .25f, .15f}}) +
                                    thud(130, .09f) + click(2600) * .6f);
         }},
        {"Se_Door_Iron", once, plain, 1,
         [] {
             return room(latch(2200) +
                             later(.07f, creak(.16f, {{0, 150}, {.16f, 210}}, 1300) * swell(.04f, .05f, .07f) * .2f) +
                             later(.2f, metal(176, .55f) + thud(70, .2f)),
                         1, .15f);
         }},
        {"Se_Window", once, plain, .6f,
         [] {
             return band(noise(.24f), {{0, 700}, {.24f, 1200}}, 1.4f) * swell(.04f, .14f, .06f) * .6f +
                    later(.22f, wood(390, .07f) + strike(.3f, {{1750, .3f, .15f}, {3300, .2f, .1f}}));
         }},
        {"Se_Knock_Wood", once, plain, 1,
         [] { return wood(255, .1f) + later(.17f, wood(265, .1f)) * .85f + later(.34f, wood(250, .1f)); }},
        {"Se_Clock_Pendulum", ring, -53, .05f,
         [] {
             Wave wave = hush(2);
             add(wave, event([] { return wood(880, .06f) + metal(2600, .08f) * .2f; }), .1f);
             add(wave, event([] { return wood(700, .07f) + metal(2100, .08f) * .2f; }), 1.1f);
             return wave;
         }},
        {"Se_Tv_Test_Card", ring, soft, .3f, [] { return tone(1, 1000); }},
        {"Se_Tissue_Get", once, soft, 1,
         [] {
             return crumbs(.2f, 350, 1500, 5000, .003f) * swell(.12f, .01f, .06f) * .6f +
                    low(noise(.2f), 3500) * swell(.13f, .01f, .05f) * .6f;
         }},
        {"Se_Tissue_Brush", once, soft, 1,
         [] {
             auto wipe = [] { return low(band(noise(.16f), 2300, .8f), 4500) * swell(.05f, .03f, .08f); };
             return wipe() + later(.19f, wipe()) * .8f;
         }},
        {"Se_Button_Switch", once, plain, 1,
         [] { return click(2100, .007f) + wood(520, .05f) * .8f + later(.06f, click(2700, .005f) * .5f); }},
        {"Se_Switch_Electronic", once, soft + 2, 1,
         [] { return low(tone(.07f, 1568, square), 5000) * swell(.003f, .045f, .02f); }},

        {"Se_Cooker_Switch", once, plain - 2, 1,
         [] {
             return click(2600, .006f) + later(.09f, click(2600, .006f)) +
                    later(.18f, click(2600, .006f) + gust(.35f, 300, 900, 400) * 1.2f);
         }},
        {"Se_Microwave_Ding", once, plain, 1, [] { return room(metal(2093, 1.4f), .7f, .1f); }},

        {"Se_Inertia_Ball", once, faint, .05f, [] { return metal(3100, .12f) + click(4200); }},
        {"Se_Swing", once, soft, .2f,
         [] {
             return creak(.5f, {{0, 210}, {.25f, 330}, {.5f, 190}}, 1500) * swell(.15f, .1f, .25f);
         }},
        {"Se_Gacha", once, plain, 1,
         [] {  // three clicks of the handle, and a capsule rolls out
             Wave turns;
             for (int i = 0; i < 9; i++)
                 turns = turns + later(i * .05f, click(1900 + i % 3 * 300, .008f) + wood(480, .03f) * .6f);
             return turns + later(.62f, wood(340, .07f) + wood(820, .05f)) + later(.74f, wood(840, .04f) * .6f) +
                    later(.82f, wood(860, .04f) * .4f);
         }},
        {"Se_Trigger", once, plain, 1,
         [] { return click(1700, .01f) + wood(640, .05f) * .8f + metal(1300, .08f) * .3f; }},
        {"Se_Explosion", once, loud, .5f,
         [] {
             return thud(48, .6f) * 1.4f +
                    warm(low(noise(1.8f), {{0, 3200}, {.25f, 900}, {1.8f, 120}}) * hit(.003f, 1.1f) * 2, 1.5f) +
                    later(.12f, crumbs(1, 90, 300, 2400, .012f) * hit(.02f, .7f) * .6f);
         }},
        {"Se_Flappy_Disk", once, plain, 1,
         [] {
             return tone(.3f, {{0, 480}, {.08f, 900}, {.3f, 620}}, triangle) * wobble(.6f, .4f, 26) *
                    swell(.02f, .12f, .16f);
         }},
        {"Se_Treasure_Box", once, plain, 1,
         [] {
             return latch(1700) + later(.06f, creak(.3f, {{0, 90}, {.3f, 160}}, 700) * swell(.1f, .1f, .1f) * .35f) +
                    later(.3f, chimes({79, 83, 86, 91, 95}, .07f, .8f));
         }},
    });
}
