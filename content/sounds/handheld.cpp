// What the hand holds.
#include "kit/things.h"

static Wave cloth(float seconds, float hz) {  // stretched all at once
    return low(band(noise(seconds), {{0, hz * .5f}, {seconds * .6f, hz}, {seconds, hz * .7f}}, 1.2f), 3500) *
           swell(seconds * .5f, 0, seconds * .5f);
}

static Wave paper(float seconds) {
    return crumbs(seconds, 500, 1800, 7000, .003f) * swell(seconds * .3f, seconds * .2f, seconds * .5f);
}

static Wave beam(float seconds, const Curve& hz, const Curve& bright, float edge) {
    auto beside = [=](float t) { return hz(t) * 1.007f; };
    return low(tone(seconds, hz, saw) + tone(seconds, beside, saw) + tone(seconds, hz), bright, edge);
}

int main() {
    return family({
        {"Se_Clink", once, plain, 1,
         [] {
             auto glass = [](float hz) {
                 return strike(.7f, {{hz, 1, .57f},
                                     {hz * 1.009f, .5f, .57f},
                                     {hz * 2.42f, .5f, .57f},
                                     {hz * 2.44f, .25f, .57f},
                                     {hz * 3.41f, .45f, .18f}});
             };
             return room(glass(2220) + later(.005f, glass(2620)) * .5f + click(5000, .004f) * 1.3f, .6f, .15f);
         }},
        {"Se_Broom_Sweep", once, soft + 2, .7f,
         [] {
             Curve stroke = swell(.13f, 0, .22f);
             return (low(band(noise(.35f), {{0, 3500}, {.13f, 3300}, {.35f, 900}}, 1.4f), 7500) +
                     band(noise(.35f), 330, 1) * .9f + crumbs(.35f, 300, 850, 2200) * .3f) *
                    stroke;
         }},
        {"Se_Umberlla_Open", once, plain, .5f,
         [] {
             Wave rush = band(noise(.1f), {{0, 320}, {.075f, 800}}, 2.5f) * swell(.075f, 0, .025f) * .7f;
             Wave taut = band(noise(.07f), 250, .7f) * hit(.003f, .04f) * 1.3f + thud(150, .08f) * .6f;
             return room(click(2500, .01f) * .9f + rush + later(.075f, taut + cloth(.1f, 1500) * .3f), .25f, .2f);
         }},
        {"Se_Umberlla_Close", once, plain - 2, .7f,
         [] { return cloth(.2f, 1700) + later(.16f, click(2500, .012f) + wood(700, .04f) * .6f); }},
        {"Se_Umberlla_Air_Float", once, soft, 1, [] { return gust(.55f, 350, 900, 420, .8f) + cloth(.3f, 900) * .3f; }},
        {"Se_Umberlla_Swing", once, soft + 2, .3f,
         [] {
             Wave air = band(noise(.27f), {{0, 430}, {.2f, 3000}, {.27f, 1000}}, 2) + band(noise(.27f), 250, 1) * .6f;
             return air * swell(.2f, 0, .07f);
         }},
        {"Se_Umberlla_Hit", once, plain, .5f,
         [] { return wood(480, .07f) + thud(150, .07f) + click(1900, .01f) * .5f; }},
        {"Se_Umberlla_Paper_Open", once, plain - 2, 1,
         [] { return paper(.24f) + later(.14f, wood(620, .05f) + thud(160, .05f) * .6f); }},
        {"Se_Umberlla_Paper_Close", once, plain - 2, 1,
         [] { return paper(.28f) * .8f + later(.22f, wood(820, .05f)); }},
        {"Se_Shoe_Hit", once, plain, 1,
         [] {
             Wave sole = band(noise(.06f), 760, .9f) * hit(.001f, .036f);
             return room(sole + later(.011f, sole) + thud(210, .06f) * .65f, .25f, .2f);
         }},
        {"Se_Light_Saber_Swing", once, plain - 2, .7f,
         [] {
             return beam(.5f, {{0, 104}, {.2f, 164}, {.5f, 107}}, {{0, 1360}, {.2f, 2250}, {.5f, 1360}}, 4) *
                        swell(.2f, 0, .3f) +
                    gust(.42f, 500, 1200, 600) * .3f;
         }},
        {"Se_Light_Saber_Hit", once, plain, .2f,
         [] {
             return beam(.36f, 156, {{0, 2700}, {.3f, 420}}, 1) * hit(.002f, .27f) +
                    crumbs(.34f, 100, 1500, 5500) * hit(.002f, .27f) * .4f;
         }},
        {"Se_Laser", once, plain, 1,
         [] {
             return low(tone(
                            .28f, [](float t) { return 240 + 2300 * std::exp(-14 * t); }, square),
                        3800) *
                    hit(.002f, .24f);
         }},
        {"Se_Kendama", once, plain, .5f,
         [] {
             Wave ball = strike(.07f, {{507, 1, .048f}, {767, .45f, .038f}, {1360, .7f, .024f}});
             return room(ball + click(2900, .008f) * 2 + thud(200, .04f) * .8f, .25f, .18f);
         }},
    });
}
