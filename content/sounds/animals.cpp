// The herd, as a child would play it: pigs, sheep, cows, deer and alpacas. The coin boxes have voices, too.
#include "kit/things.h"

static Wave fade(const Wave& wave, float in = .03f, float out = .08f) {
    return wave * swell(in, std::max(0.f, wave.seconds() - in - out), out);
}

// hz: the voice; rasp: how much of it is snoring breath.
static Wave oink(float seconds, float hz, float rasp) {
    Curve grunt = [=](float t) { return hz * (1 - .25f * t / seconds) * chance(.8f, 1.2f); };
    Wave snort = voice(seconds, grunt, {{430, 4, 1}, {1050, 5, .6f}, {2300, 6, .25f}}, .5f * rasp, .04f);
    return fade(snort * wobble(.7f, .3f * rasp, 27), .02f, seconds * .4f);
}

static Wave bleat(float seconds, float hz, float shake, float open) {
    Wave throat =
        voice(seconds, wobble(hz, hz * .05f, 8.5f), {{open, 5, 1}, {open * 2.1f, 7, .6f}, {2800, 8, .3f}}, .06f, .012f);
    return fade(throat * wobble(1 - shake / 2, shake / 2, 8.5f), .06f, .18f);
}

static Wave blow(float seconds, float hz) {  // breath through soft lips
    return low(band(noise(seconds), hz, .8f), 3000) * wobble(.6f, .4f, 24) * swell(.03f, seconds * .3f, seconds * .6f);
}

int main() {
    std::vector<Clip> clips{

        {"Se_Sheep", once, plain, .5f, [] { return bleat(.85f, 290, .5f, 780); }},
        {"Se_Cow", once, plain + 1, 1,
         [] {
             std::vector<Mouth> moo{{{{0, 260}, {.5f, 520}, {1.5f, 330}}, 4, 1},
                                    {{{0, 700}, {.5f, 1050}, {1.5f, 760}}, 6, .5f}};
             return fade(voice(1.5f, {{0, 125}, {.3f, 152}, {1.1f, 145}, {1.5f, 112}}, moo, .04f, .008f), .15f, .4f);
         }},
        {"Se_Deer_1", once, plain - 2, .2f,
         [] {
             return fade(voice(.35f, {{0, 620}, {.1f, 760}, {.35f, 560}}, {{900, 4, 1}, {1900, 6, .5f}}, .08f), .03f,
                         .18f);
         }},
        {"Se_Deer_2", once, plain - 2, .2f,
         [] {
             return fade(voice(.5f, {{0, 540}, {.2f, 830}, {.5f, 600}}, {{1000, 4, 1}, {2100, 6, .5f}}, .08f), .05f,
                         .25f);
         }},
        {"Se_Alpaca_1", once, plain - 2, .8f,
         [] {
             return fade(voice(.7f, wobble(370, 14, 4), {{420, 5, 1}, {1100, 7, .3f}}, .05f), .1f, .3f);
         }},
        {"Se_Alpaca_2", once, plain - 2, 1,
         [] {
             return fade(voice(.5f, {{0, 330}, {.25f, 470}, {.5f, 400}}, {{450, 5, 1}, {1250, 7, .35f}}, .05f), .08f,
                         .2f);
         }},
        {"Se_Alpaca_3", once, plain - 2, .5f,
         [] {
             return fade(voice(.3f, {{0, 430}, {.3f, 350}}, {{500, 5, 1}, {1150, 7, .3f}}, .06f), .04f, .16f) +
                    later(.3f, blow(.25f, 900) * .4f);
         }},

        {"Se_Animal_Coin_Box_Cat", once, plain, 1,
         [] {
             std::vector<Mouth> me_ow{{{{0, 420}, {.2f, 950}, {.45f, 1050}, {.7f, 520}}, 5, 1},
                                      {{{0, 2400}, {.25f, 1900}, {.7f, 1100}}, 7, .6f},
                                      {3400, 8, .2f}};
             return voice(.7f, {{0, 480}, {.18f, 690}, {.4f, 640}, {.7f, 430}}, me_ow, .04f, .006f) *
                    swell(.08f, .32f, .3f);
         }},
        {"Se_Animal_Coin_Box_Panda", once, plain, 1,
         [] {  // a small bleat, twice
             auto call = [](float seconds, float hz) {
                 return voice(seconds, wobble(hz, hz * .06f, 11), {{650, 5, 1}, {1500, 7, .5f}, {2700, 8, .2f}}, .06f) *
                        swell(.03f, seconds - .13f, .1f);
             };
             return call(.2f, 430) + later(.27f, call(.34f, 400));
         }},
    };
    struct Pig {
        const char* name;
        float seconds, hz, rasp;
        int times;
    };
    static constexpr Pig pigs[] = {
        {"Se_Pig_1", .2f, 105, 1, 1},  {"Se_Pig_2", .28f, 120, .8f, 1}, {"Se_Pig_3", .14f, 115, 1, 2},
        {"Se_Pig_4", .34f, 95, 1, 1},  {"Se_Pig_5", .13f, 135, .9f, 3}, {"Se_Pig_6", .3f, 210, .4f, 1},
        {"Se_Pig_7", .16f, 100, 1, 2}, {"Se_Pig_8", .42f, 330, .2f, 1},
    };
    for (const Pig& pig : pigs)
        clips.push_back({pig.name, once, plain - 1, 1, [&pig] {
                             Wave wave;
                             for (int i = 0; i < pig.times; i++)
                                 wave = wave + later(i * pig.seconds * 1.35f,
                                                     oink(pig.seconds, pig.hz * (1 + .08f * i), pig.rasp));
                             return wave;
                         }});
    return family(clips);
}
