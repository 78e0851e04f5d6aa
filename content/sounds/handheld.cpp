// What the hand holds.
#include "kit/things.h"

static Wave cloth(float seconds, float hz) {  // stretched all at once
    return low(band(noise(seconds), {{0, hz * .5f}, {seconds * .6f, hz}, {seconds, hz * .7f}}, .7f), 5000) *
           swell(seconds * .5f, 0, seconds * .5f);
}

static Wave paper(float seconds) {
    return crumbs(seconds, 500, 1800, 7000, .003f) * swell(seconds * .3f, seconds * .2f, seconds * .5f);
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
        {"Se_Clink", once, plain, 1,
         [] {
             auto cup = [](float hz) {
                 return strike(
                     1, {{hz, 1, .8f}, {hz * 1.009f, .5f, .8f}, {hz * 2.32f, .6f, .5f}, {hz * 4.25f, .3f, .25f}});
             };
             return room(cup(1870) + later(.004f, cup(2230)) + click(6000, .004f), .6f, .08f);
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
        {"Se_Umberlla_Paper_Open", once, plain - 2, 1,
         [] { return paper(.24f) + later(.14f, wood(620, .05f) + thud(160, .05f) * .6f); }},
        {"Se_Umberlla_Paper_Close", once, plain - 2, 1,
         [] { return paper(.28f) * .8f + later(.22f, wood(820, .05f)); }},
        {"Se_Shoe_Hit", once, plain, 1,
         [] { return band(noise(.05f), 700, 1.5f) * hit(.0008f, .035f) + thud(180, .06f) * .7f + click(1600, .008f); }},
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
        {"Se_Kendama", once, plain, .5f, [] { return wood(860, .08f) + wood(1130, .06f) * .4f; }},
    });
}
