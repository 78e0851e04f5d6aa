// What the hand holds.
#include "kit/things.h"

static Wave cloth(float seconds, float hz) {  // stretched all at once
    return low(band(noise(seconds), {{0, hz * .5f}, {seconds * .6f, hz}, {seconds, hz * .7f}}, .7f), 5000) *
           swell(seconds * .5f, 0, seconds * .5f);
}

static Wave paper(float seconds) {
    return crumbs(seconds, 500, 1800, 7000, .003f) * swell(seconds * .3f, seconds * .2f, seconds * .5f);
}

static Wave bite(float crisp, float hz) {
    return crumbs(.09f, 500, hz, hz * 4, .005f) * hit(.004f, .07f) * crisp + low(noise(.09f), 700) * hit(.01f, .06f);
}

static Wave beam(float seconds, const Curve& hz) {
    return low(tone(seconds, hz, saw) +
                   tone(
                       seconds, [=](float t) { return hz(t) * 1.012f; }, saw) +
                   tone(
                       seconds, [=](float t) { return hz(t) * .5f; }, square) *
                       .5f,
               1400);
}

int main() {
    return family({
        {"Se_Eat_Bread", once, soft + 2, .2f,
         [] { return bite(.25f, 800) + later(.2f, bite(.2f, 700)) * .8f + later(.4f, bite(.15f, 600)) * .6f; }},
        {"Se_Eat_Cookie", once, soft - 6, .1f,
         [] { return bite(1.3f, 1500) + later(.15f, bite(1, 1300)) * .8f + later(.31f, bite(.8f, 1200)) * .6f; }},
        {"Se_Drink", once, plain - 2, 1,
         [] {
             Wave wave;
             for (int i = 0; i < 3; i++)
                 wave =
                     wave + later(i * .27f, drop(230 + 20 * i, 1.1f, .13f) + later(.05f, drop(330, .7f, .08f)) * .6f +
                                                low(noise(.12f), 800) * swell(.03f, 0, .09f) * .25f);
             return wave;
         }},
        {"Se_Clink", once, plain, 1,
         [] {
             auto cup = [](float hz) {
                 return strike(
                     1, {{hz, 1, .8f}, {hz * 1.009f, .5f, .8f}, {hz * 2.32f, .6f, .5f}, {hz * 4.25f, .3f, .25f}});
             };
             return room(cup(1870) + later(.004f, cup(2230)) + click(6000, .004f), .6f, .08f);
         }},
        {"Se_Sneeze", once, plain, .5f,
         [] {  // ah ... choo!
             std::vector<Mouth> ah{{{{0, 700}, {.3f, 850}}, 5, 1}, {1300, 7, .6f}, {2800, 8, .25f}};
             std::vector<Mouth> oo{{{{0, 600}, {.2f, 380}}, 5, 1}, {{{0, 1600}, {.2f, 900}}, 7, .5f}};
             return voice(.32f, {{0, 380}, {.32f, 560}}, ah, .5f) * swell(.2f, .06f, .06f) * .45f +
                    later(.42f, band(noise(.16f), {{0, 4500}, {.16f, 2600}}, 1.2f) * hit(.004f, .12f) * 1.6f) +
                    later(.47f, voice(.26f, {{0, 640}, {.26f, 330}}, oo, .3f) * hit(.01f, .22f) * 1.5f);
         }},
        {"Se_Broom_Sweep", once, soft + 2, .7f,
         [] {
             return low(band(noise(.34f), {{0, 2000}, {.15f, 3800}, {.34f, 2400}}, .9f), 6500) *
                        swell(.1f, .06f, .18f) +
                    crumbs(.3f, 120, 2500, 6000) * swell(.1f, .05f, .15f) * .4f;
         }},
        {"Se_Umberlla_Open", once, plain, .5f,
         [] {
             return click(2200, .01f) * .8f + gust(.12f, 600, 1500, 900) +
                    later(.08f, thud(125, .1f) + cloth(.12f, 1500));
         }},
        {"Se_Umberlla_Close", once, plain - 2, .7f,
         [] { return cloth(.2f, 1700) + later(.16f, click(2500, .012f) + wood(700, .04f) * .6f); }},
        {"Se_Umberlla_Air_Float", once, soft, 1, [] { return gust(.55f, 350, 900, 420, .8f) + cloth(.3f, 900) * .3f; }},
        {"Se_Umberlla_Swing", once, soft + 2, .3f, [] { return gust(.2f, 600, 2200, 1000, 1.6f); }},
        {"Se_Umberlla_Hit", once, plain, .5f,
         [] { return wood(480, .07f) + thud(150, .07f) + click(1900, .01f) * .5f; }},
        {"Se_Umberlla_Rain", ring, soft, .75f,
         [] {  // single drops on stretched cloth above one's head
             auto tap = [] {
                 return (thud(chance(220, 420), .03f) + click(chance(900, 2200), .005f) * .6f) * chance(.15f, 1);
             };
             return scatter(5, 60, tap) + low(noise(5), 1500) * .05f;
         }},
        {"Se_Umberlla_Paper_Open", once, plain - 2, 1,
         [] { return paper(.24f) + later(.14f, wood(620, .05f) + thud(160, .05f) * .6f); }},
        {"Se_Umberlla_Paper_Close", once, plain - 2, 1,
         [] { return paper(.28f) * .8f + later(.22f, wood(820, .05f)); }},
        {"Se_Shoe_Hit", once, plain, 1,
         [] { return band(noise(.05f), 700, 1.5f) * hit(.0008f, .035f) + thud(180, .06f) * .7f + click(1600, .008f); }},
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
        {"Se_Whistle", ring, plain, 1,
         [] {  // a pea runs round in it
             return (tone(1, wobble(2650, 60, 28)) + tone(1, wobble(2790, 60, 28)) * .5f +
                     band(noise(1), 2700, 6) * .3f) *
                    wobble(.75f, .25f, 28);
         }},
        {"Se_Light_Saber_Swing", once, plain - 2, .7f,
         [] {
             return beam(.42f, {{0, 92}, {.2f, 148}, {.42f, 96}}) * swell(.12f, .04f, .26f) +
                    gust(.36f, 400, 1000, 500) * .3f;
         }},
        {"Se_Light_Saber_Hit", once, plain, .2f,
         [] {
             return beam(.35f, {{0, 210}, {.35f, 105}}) * hit(.002f, .28f) * .7f +
                    crumbs(.3f, 300, 2000, 7000, .004f) * hit(.002f, .2f) +
                    band(noise(.2f), 3200, 1) * hit(.001f, .1f) * .7f;
         }},
        {"Se_Laser", once, plain, 1,
         [] {
             return low(tone(
                            .28f, [](float t) { return 240 + 2300 * std::exp(-14 * t); }, square),
                        3800) *
                    hit(.002f, .24f);
         }},
        {"Se_Inhale", once, soft + 2, 1,
         [] {
             return band(noise(.5f), {{0, 700}, {.5f, 2600}}, 1.4f) * swell(.35f, .06f, .09f) +
                    tone(.5f, {{0, 220}, {.5f, 620}}) * swell(.4f, .02f, .08f) * .1f;
         }},
        {"Se_Bubble", once, soft, 1,
         [] {
             return drop(420, .9f, .1f) + later(.09f, drop(560, .8f, .08f)) * .7f +
                    later(.15f, drop(720, .7f, .07f)) * .5f;
         }},
        {"Se_Bubble_Pop", once, soft, 1, [] { return click(3200, .006f) * .8f + drop(900, 1.5f, .035f); }},
        {"Se_Kendama", once, plain, .5f, [] { return wood(860, .08f) + wood(1130, .06f) * .4f; }},
    });
}
