// Water, and what is nearly as wet: streams, taps, showers, splashes, bubbles, lava and a pan that simmers.
#include "kit/things.h"

static Wave creak(float seconds, const Curve& hz, float body) {  // wood or iron that rubs, a little jerk at a time
    Wave rub = tone(
        seconds, [=](float t) { return hz(t) * chance(.93f, 1.07f); }, saw);
    return band(rub, body, 5) + band(rub, body * 1.9f, 6) * .5f;
}

static Wave running_water(float seconds, float thick, float bright) {
    return drops(seconds, 160 * thick, 350, 2200) * .7f +
           low(band(noise(seconds), drift(bright, bright * .2f, seconds, 7), .6f), bright * 2.2f) * .7f;
}

static Wave toot(float seconds, const Curve& hz) {  // air that escapes between soft things
    Wave flap = tone(
        seconds, [=](float t) { return hz(t) * chance(.86f, 1.14f); }, saw);
    return low(band(flap, 420, 1.2f) + band(flap, 900, 2) * .5f, 1500) * swell(.02f, seconds - .12f, .1f);
}

int main() {
    return family({
        {"Se_Waterfall", ring, soft, .1f,
         [] { return low(band(noise(6), drift(900, 200, 6, 8), .4f), 4000) + drops(6, 90, 250, 1100) * .35f; }},
        {"Se_Flush_Toilet", once, plain, 1,
         [] {
             Curve strength{{0, 0}, {.25f, 1}, {1.7f, .8f}, {2.6f, .25f}, {3.6f, 0}};
             Wave rush = low(band(noise(3.6f), {{0, 500}, {.4f, 1500}, {1.8f, 1000}, {3.6f, 420}}, .6f), 4000);
             Wave gurgle = low(drops(1.5f, 55, 110, 520), 1500) * swell(.4f, .5f, .6f);
             return click(1500, .012f) + wood(420, .06f) * .6f + later(1.7f, gurgle) +
                    later(.06f, (rush + drops(3.6f, 90, 300, 1400) * .5f) * strength);
         }},
        {"Se_Water_Hose_Close", once, soft, .4f,
         [] {
             return creak(.18f, {{0, 320}, {.18f, 460}}, 1900) * swell(.05f, .06f, .07f) * .4f +
                    running_water(.4f, 1, 1800) * Curve{{0, 1}, {.2f, .3f}, {.4f, 0}} +
                    later(.45f, drop(900, .8f, .04f));
         }},
        {"Se_Bathtub_Water", ring, soft - 2, .3f, [] { return running_water(5, 1.3f, 900); }},
        {"Se_Shower", ring, soft - 2, .3f, [] { return running_water(5, .8f, 2600); }},
        {"Se_Cooker", ring, soft - 2, .3f,
         [] {  // it simmers
             return low(drops(5, 45, 160, 620), 1400) + high(low(noise(5), drift(3800, 800, 5, 9)), 1500) * .25f;
         }},
        {"Se_River", wide, soft - 4, .1f,
         [] { return drops(12, 130, 260, 1500) + low(band(noise(12), drift(750, 200, 12, 12), .5f), 2600) * .5f; }},
        {"Se_River_Move", once, soft, .3f,
         [] { return splash(.3f) + later(.22f, gust(.35f, 500, 1200, 700) * .4f + drops(.35f, 40, 500, 1700) * .4f); }},
        {"Se_Watering", ring, soft, 1,
         [] { return drops(3, 190, 900, 3200) * .8f + low(band(noise(3), drift(3000, 500, 3, 5), .7f), 6000) * .3f; }},
        {"Se_Plunger_Closestool_1", once, plain, 1,
         [] {  // pressed down
             return low(noise(.2f), {{0, 300}, {.2f, 900}}) * swell(.08f, .02f, .1f) + drop(180, -.4f, .2f) +
                    later(.06f, drops(.2f, 50, 250, 800)) * .5f;
         }},
        {"Se_Plunger_Closestool_2", once, plain, 1,
         [] {  // and pulled up
             return drop(150, 1.8f, .16f) * 1.2f + later(.15f, click(900, .025f) + drop(380, 1.2f, .07f)) +
                    later(.17f, drops(.3f, 45, 400, 1300) * Curve{{0, 1}, {.3f, 0}}) * .5f;
         }},
        {"Se_Umberlla_Rain", ring, soft, .75f,
         [] {  // single drops on stretched cloth above one's head
             auto tap = [] {
                 return (thud(chance(220, 420), .03f) + click(chance(900, 2200), .005f) * .6f) * chance(.15f, 1);
             };
             return scatter(5, 60, tap) + low(noise(5), 1500) * .05f;
         }},
        {"Se_Bubble", once, soft, 1,
         [] {
             return drop(420, .9f, .1f) + later(.09f, drop(560, .8f, .08f)) * .7f +
                    later(.15f, drop(720, .7f, .07f)) * .5f;
         }},
        {"Se_Bubble_Pop", once, soft, 1, [] { return click(3200, .006f) * .8f + drop(900, 1.5f, .035f); }},
        {"Se_Piss", ring, soft, 1,
         [] { return drops(2, 260, 700, 2600) + band(noise(2), drift(2300, 500, 2, 5), 1) * .25f; }},
        {"Se_Splash_Water", once, plain, .5f, [] { return splash(.4f); }},
        {"Se_Water_In", once, clear, 1, [] { return splash(.9f); }},
        {"Se_Water_Out", once, plain, 1,
         [] {
             return band(noise(.35f), {{0, 500}, {.35f, 2200}}, .8f) * swell(.16f, .02f, .15f) +
                    later(.12f, drops(.6f, 70, 600, 2400) * Curve{{0, 1}, {.6f, 0}});
         }},
        {"Se_Water_Inside", ring, soft, .8f,
         [] {  // all is dull down there, but for the bubbles
             return low(noise(6), drift(260, 110, 6, 7)) * 1.5f + low(drops(6, 9, 140, 520), 900) +
                    tone(6, wobble(74, 3, .5f)) * .1f;
         }},
        {"Se_Water_Ripple_1", once, soft, .6f,
         [] {
             return drop(520, .7f, .09f) + later(.07f, drop(760, .5f, .06f)) * .6f + gust(.25f, 700, 1500, 900) * .25f;
         }},
        {"Se_Water_Ripple_2", once, soft, .6f,
         [] {
             return drop(440, .8f, .1f) + later(.09f, drop(640, .6f, .07f)) * .7f + gust(.28f, 600, 1300, 800) * .25f;
         }},
        {"Se_Lava_In", once, clear - 2, .2f,
         [] {  // a heavy plop, then a long hiss
             return thud(58, .3f) * 1.3f + low(drops(.5f, 40, 110, 380), 900) +
                    band(noise(1.2f), {{0, 4200}, {1.2f, 2400}}, .7f) * hit(.06f, .9f) * .5f;
         }},
        {"Se_Lava_Inside", ring, soft, 1,
         [] {
             auto blop = [] { return drop(chance(70, 170), chance(.4f, 1.2f), chance(.12f, .25f)) * chance(.4f, 1); };
             return low(noise(6), drift(180, 70, 6, 6)) * 1.4f + scatter(6, 4, blop) + crumbs(6, 10, 900, 3000) * .15f;
         }},
        {"Se_Defecate", once, plain, 1,
         [] {
             return toot(.28f, {{0, 70}, {.28f, 110}}) * .5f + later(.5f, drop(420, 1.4f, .09f) + splash(.15f) * .5f);
         }},
    });
}
