// What mouths do: they bite, chew, drink, kiss, sneeze, breathe in and blow a whistle.
#include "kit/things.h"

static Wave chew(float crisp, float wet) {
    return band(noise(.11f), 500, 1.2f) * swell(.02f, .02f, .07f) * wet +
           crumbs(.1f, 160, 900, 3600, .006f) * swell(.02f, .02f, .06f) * crisp + thud(160, .05f) * .3f;
}

static Wave bite(float crisp, float hz) {
    return crumbs(.09f, 500, hz, hz * 4, .005f) * hit(.004f, .07f) * crisp + low(noise(.09f), 700) * hit(.01f, .06f);
}

static Wave nibble(float hz) {
    return crumbs(.05f, 400, hz, hz * 3.5f, .004f) * hit(.002f, .04f) + click(hz, .008f) * .6f;
}

int main() {
    std::vector<Clip> clips{
        {"Se_Eat", once, plain - 2, 1,
         [] { return chew(.7f, 1) + later(.17f, chew(.6f, .9f)) + later(.36f, chew(.4f, .8f)); }},
        {"Se_Kiss", once, plain - 2, 1,
         [] {
             return band(tone(.1f, {{0, 900}, {.06f, 1900}, {.1f, 2600}}, triangle) * .5f + noise(.1f) * .35f,
                         {{0, 1200}, {.1f, 3000}}, 3) *
                        swell(.05f, .01f, .035f) +
                    later(.1f, click(2600, .014f) * 1.4f + drop(1500, .8f, .03f));
         }},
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
        {"Se_Sneeze", once, plain, .5f,
         [] {  // ah ... choo!
             std::vector<Mouth> ah{{{{0, 700}, {.3f, 850}}, 5, 1}, {1300, 7, .6f}, {2800, 8, .25f}};
             std::vector<Mouth> oo{{{{0, 600}, {.2f, 380}}, 5, 1}, {{{0, 1600}, {.2f, 900}}, 7, .5f}};
             return voice(.32f, {{0, 380}, {.32f, 560}}, ah, .5f) * swell(.2f, .06f, .06f) * .45f +
                    later(.42f, band(noise(.16f), {{0, 4500}, {.16f, 2600}}, 1.2f) * hit(.004f, .12f) * 1.6f) +
                    later(.47f, voice(.26f, {{0, 640}, {.26f, 330}}, oo, .3f) * hit(.01f, .22f) * 1.5f);
         }},
        {"Se_Inhale", once, soft + 2, 1,
         [] {
             return band(noise(.5f), {{0, 700}, {.5f, 2600}}, 1.4f) * swell(.35f, .06f, .09f) +
                    tone(.5f, {{0, 220}, {.5f, 620}}) * swell(.4f, .02f, .08f) * .1f;
         }},
        {"Se_Whistle", ring, plain, 1,
         [] {  // a pea runs round in it
             return (tone(1, wobble(2650, 60, 28)) + tone(1, wobble(2790, 60, 28)) * .5f +
                     band(noise(1), 2700, 6) * .3f) *
                    wobble(.75f, .25f, 28);
         }},
    };
    static const char* const rabbits[] = {"Se_Rabbit_Eat_1", "Se_Rabbit_Eat_2", "Se_Rabbit_Eat_3", "Se_Rabbit_Eat_4"};
    for (int take = 0; take < 4; take++)
        clips.push_back({rabbits[take], once, soft, .75f, [take] {
                             return nibble(1100 + 90 * take) + later(.1f, nibble(1250)) * .8f +
                                    later(.19f + take * .01f, nibble(1150)) * .7f;
                         }});
    return family(clips);
}
