// Feet on every ground, and shoes that are heard on all of them. A step is a heel and, a moment later, a sole.
#include "kit/things.h"

static Wave twice(float pause, const Wave& heel, const Wave& sole) { return heel + later(pause, sole); }

static Wave rustle(float seconds, float hz, float q) {
    return low(band(noise(seconds), hz, q), hz * 1.6f) * swell(seconds * .25f, 0, seconds * .75f);
}

static Wave squeak(float hz) {  // the whistle in a small child's shoe
    return band(tone(.16f, {{0, hz}, {.05f, hz * 1.5f}, {.16f, hz * 1.1f}}, square) + noise(.16f) * .2f, hz * 1.4f,
                1.5f) *
           swell(.02f, .07f, .06f);
}

static Wave heel(float hz, float hard) {
    return wood(hz, .04f) * hard + thud(hz * .25f, .06f) * .6f + click(hz * 4, .004f) * hard;
}

int main() {
    struct Ground {
        const char* name;
        float volume[2];
        Wave (*step)(bool second);
    };
    static const Ground grounds[] = {
        {"Grass",
         {.1f, .1f},
         [](bool) {
             return thud(85, .06f) * .5f + rustle(.13f, 2600, .8f) * .6f + later(.05f, rustle(.1f, 3600, .8f)) * .4f;
         }},
        {"Leaf",
         {.15f, .15f},
         [](bool) {
             return thud(90, .05f) * .3f + crumbs(.2f, 240, 1500, 6500, .004f) * swell(.03f, .05f, .12f) +
                    rustle(.18f, 4200, .7f) * .25f;
         }},
        {"Stone",
         {.3f, .3f},
         [](bool second) {
             return twice(.055f, heel(second ? 900 : 1000, .8f),
                          click(2400, .008f) * .5f + crumbs(.05f, 100, 2000, 5000) * .4f);
         }},
        {"Beach",
         {.07f, .07f},
         [](bool) {
             return thud(75, .07f) * .5f + rustle(.2f, 1300, .6f) + crumbs(.18f, 150, 1500, 4500, .003f) * .3f;
         }},
        {"Sand",
         {1, 1},
         [](bool) {
             return thud(70, .07f) * .4f + rustle(.24f, 1900, .5f) * .9f + later(.08f, rustle(.16f, 2800, .7f)) * .4f;
         }},
        {"Snow",
         {.4f, .4f},
         [](bool second) {
             return thud(80, .06f) * .3f +
                    crumbs(.24f, 420, 700, 2600, .006f) *
                        Curve{{0, .2f}, {.08f, 1}, {.11f, .5f}, {.17f, .9f}, {.24f, 0}} +
                    band(tone(.2f, wobble(second ? 260 : 300, 40, 9), saw), 1300, 3) * swell(.06f, .04f, .1f) * .15f;
         }},
        {"Plank",
         {.5f, .5f},
         [](bool second) {
             float hz = second ? 205 : 230;
             return twice(.07f, wood(hz, .13f) + thud(95, .09f) * .7f, wood(hz * 1.2f, .08f) * .4f);
         }},
        {"Iron",
         {.4f, .4f},
         [](bool second) {
             float hz = second ? 385 : 430;
             return twice(.06f, metal(hz, .3f) * .6f + thud(110, .07f), metal(hz * 1.5f, .18f) * .25f + click(3000));
         }},
        {"Children", {.2f, .1f}, [](bool second) { return thud(110, .04f) * .3f + squeak(second ? 1050 : 1250); }},
        {"Leather_Linoleum",
         {.9f, .9f},
         [](bool second) { return twice(.07f, heel(second ? 620 : 680, 1), click(1500, .012f) * .5f); }},
        {"Leather_Pave",
         {.3f, .3f},
         [](bool second) {
             return twice(.07f, heel(second ? 820 : 890, 1),
                          crumbs(.06f, 160, 1200, 4000) * .5f + click(1800, .01f) * .4f);
         }},
        {"Leather_Underground",
         {.4f, .4f},
         [](bool second) {
             return room(twice(.075f, heel(second ? 700 : 770, 1), click(1700, .01f) * .4f), 1.3f, .35f);
         }},
        {"Slipper",
         {1, 1},
         [](bool second) {
             return twice(.08f, thud(100, .05f) * .5f + rustle(.07f, 900, .8f),
                          click(second ? 750 : 850, .02f) * .9f + rustle(.06f, 1500, .8f) * .5f);
         }},
        {"Geta",
         {.4f, .4f},
         [](bool second) {  // kara, koro
             float hz = second ? 560 : 760;
             return twice(.085f, wood(hz, .1f), wood(hz * 1.18f, .07f) * .55f);
         }},
    };
    std::vector<Clip> clips;
    std::vector<std::string> names;
    names.reserve(64);
    for (const Ground& ground : grounds)
        for (int take = 0; take < 2; take++) {
            names.push_back("Se_Footstep_" + std::string(ground.name) + "_" + std::to_string(take + 1));
            clips.push_back({names.back().c_str(), once, soft - 2, ground.volume[take],
                             [&ground, take] { return ground.step(take); }});
        }
    return family(clips);
}
