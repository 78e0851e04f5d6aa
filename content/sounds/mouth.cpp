// What mouths do: they bite, chew, drink, kiss, sneeze, breathe in and blow a whistle.
#include "kit/score.h"
#include "kit/things.h"

// Crumbs break between the teeth, and the mouth rings with them.
static Wave bite(float seconds, float crumb_hz, float mouth_hz) {
    Wave food = grind(seconds, mouth_hz, 4, 45) * .4f +
                crumbs(seconds, 120, crumb_hz, crumb_hz * 4) * swell(seconds * .3f, 0, seconds * .7f) * 5;
    return food + band(food, mouth_hz, 5) + low(noise(.08f), 250) * hit(.006f, .06f) * .2f;
}

static Wave chew(float crumb_hz, float mouth_hz, float top) {
    return low(bite(.2f, crumb_hz, mouth_hz) + later(.24f, bite(.2f, crumb_hz * .92f, mouth_hz * .92f)) * .4f, top);
}

static Wave nibble(float crumb_hz) { return bite(.1f, crumb_hz, 1050); }

int main() {
    std::vector<Clip> clips{
        {"Se_Eat", once, plain - 2, 1, [] { return chew(2100, 1100, 4000); }},
        {"Se_Kiss", once, plain - 2, 1,
         [] {  // a little air squeaks in, then the lips part
             Wave in = tone(.05f, {{0, 1250}, {.05f, 3000}}, triangle) * .7f + grind(.05f, 1250, .7f, 50);
             Wave part = band(noise(.12f), {{0, 1800}, {.1f, 2700}}, 1.8f) * hit(.001f, .1f);
             return low(room(in * swell(.035f, 0, .015f) + later(.045f, part), .2f, .12f), 4500);
         }},
        {"Se_Eat_Bread", once, soft, .2f, [] { return chew(1800, 1200, 3500); }},
        {"Se_Eat_Cookie", once, soft - 2, .1f, [] { return chew(2800, 1100, 5500); }},
        {"Se_Drink", once, plain - 2, 1,
         [] {  // water runs, and the throat lets it through three times
             constexpr float gulp = .225f;
             Wave water = one_note({122, 5, 0, 0}, 70, .765f + 3 * gulp);
             water.erase(water.begin(), water.end() - int(3 * gulp * rate));
             water = band(water, 600, 3) * [](float t) { return std::abs(std::sin(turn / 2 * t / gulp)); };
             for (int i = 0; i < 3; i++) water = water + later(i * gulp, drop(315 + 20 * i, .3f, .12f)) * .05f;
             return water;
         }},
        {"Se_Sneeze", once, plain, .5f,
         [] {  // ah ... choo!
             std::vector<Mouth> ah{{{{0, 780}, {.28f, 970}}, 5, 1}, {1650, 7, .6f}, {2900, 8, .3f}};
             std::vector<Mouth> oo{
                 {{{0, 500}, {.21f, 350}}, 5, 1}, {{{0, 1350}, {.21f, 1150}}, 7, .6f}, {3000, 7, .2f}};
             Wave in = voice(.28f, {{0, 330}, {.28f, 460}}, ah, .8f) + band(noise(.28f), {{0, 970}, {.28f, 1450}}, 3);
             Wave out = band(noise(.17f), {{0, 4500}, {.12f, 2500}}, .7f) * hit(.004f, .12f) * .5f +
                        later(.055f, voice(.25f, {{0, 435}, {.21f, 230}}, oo, .23f) * hit(.01f, .21f) * .63f);
             return low(room(in * swell(.2f, .03f, .05f) * .25f + later(.34f, out), .3f, .1f), 7000);
         }},
        {"Se_Inhale", once, soft + 2, 1,
         [] {
             Wave air = noise(.4f);
             return (band(air, {{0, 1320}, {.4f, 740}}, 7) + band(air, {{0, 1820}, {.4f, 1580}}, 6) * .13f +
                     band(air, {{0, 2700}, {.4f, 3900}}, 7) * .24f + low(air, 6000) * .0075f) *
                    swell(.21f, .05f, .14f);
         }},
        {"Se_Whistle", ring, plain, 1,
         [] {  // a pea runs round in it
             auto pea = [](float t) { return .5f + .5f * std::sin(turn * 50 * t); };
             auto hz = [=](float middle) { return Curve([=](float t) { return middle * (1 + .02f * pea(t)); }); };
             return (tone(1, hz(2180)) + tone(1, hz(2270)) * .5f + tone(1, hz(4360)) * .03f +
                     band(noise(1), 2300, 3.6f) * .5f) *
                    Curve([=](float t) { return 1 - .63f * std::pow(pea(t), 2.5f); });
         }},
    };
    static const char* const rabbits[] = {"Se_Rabbit_Eat_1", "Se_Rabbit_Eat_2", "Se_Rabbit_Eat_3", "Se_Rabbit_Eat_4"};
    for (int take = 0; take < 4; take++)
        clips.push_back({rabbits[take], once, soft, .75f, [take] {
                             float hz = 2400 + 100 * take;
                             return low(nibble(hz) + later(.12f, nibble(hz)) * .4f + later(.24f, nibble(hz)) * .15f,
                                        4500);
                         }});
    return family(clips);
}
