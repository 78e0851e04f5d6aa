// Animals, as a child would play them: their throats, and now and then their feet.
#include "kit/things.h"

static Wave fade(const Wave& wave, float in = .03f, float out = .08f) {
    return wave * swell(in, std::max(0.f, wave.seconds() - in - out), out);
}

// Two notes whistled by a small throat.
static Wave tweet(float seconds, const Curve& hz) {
    return fade(tone(seconds, hz) + tone(seconds, [=](float t) { return hz(t) * 2; }) * .12f, .012f, seconds * .5f);
}

static Wave cheep(float hz) { return tweet(.11f, {{0, hz}, {.03f, hz * 1.35f}, {.11f, hz * .85f}}); }

static Wave quack(float seconds, float hz, float wide) {
    Curve beak{{0, 700}, {seconds * .3f, 1150 * wide}, {seconds, 800}};
    Curve song{{0, hz * 1.15f}, {seconds * .3f, hz}, {seconds, hz * .8f}};
    return fade(voice(seconds, song, {{beak, 6, 1}, {1900 * wide, 7, .8f}, {2900, 7, .4f}}, .12f, .03f), .015f,
                seconds * .4f);
}

// hz: the voice; rasp: how much of it is snoring breath.
static Wave oink(float seconds, float hz, float rasp) {
    Curve grunt = [=](float t) { return hz * (1 - .25f * t / seconds) * chance(.8f, 1.2f); };
    Wave snort = voice(seconds, grunt, {{430, 4, 1}, {1050, 5, .6f}, {2300, 6, .25f}}, .5f * rasp, .04f);
    return fade(snort * wobble(.7f, .3f * rasp, 27), .02f, seconds * .4f);
}

static Wave nibble(float hz) {
    return crumbs(.05f, 400, hz, hz * 3.5f, .004f) * hit(.002f, .04f) + click(hz, .008f) * .6f;
}

static Wave bleat(float seconds, float hz, float shake, float open) {
    Wave throat =
        voice(seconds, wobble(hz, hz * .05f, 8.5f), {{open, 5, 1}, {open * 2.1f, 7, .6f}, {2800, 8, .3f}}, .06f, .012f);
    return fade(throat * wobble(1 - shake / 2, shake / 2, 8.5f), .06f, .18f);
}

static Wave neigh(float seconds, float hz) {
    Curve shake = [=](float t) { return t / seconds * std::sin(turn * 13 * t); };  // more and more
    Curve song = [=](float t) {
        return hz * (.75f + .6f * std::sin(3 * std::sqrt(t / seconds))) * (1 + .09f * shake(t));
    };
    Wave throat = voice(seconds, song, {{900, 4, 1}, {1700, 5, .8f}, {2900, 6, .5f}}, .15f, .02f);
    return fade(
        throat * [=](float t) { return 1 - .35f * (t / seconds + shake(t)); }, .05f, .3f);
}

static Wave blow(float seconds, float hz) {  // breath through soft lips
    return low(band(noise(seconds), hz, .8f), 3000) * wobble(.6f, .4f, 24) * swell(.03f, seconds * .3f, seconds * .6f);
}

static Wave hoof(float hz) { return wood(hz, .07f) + thud(hz * .3f, .07f) * .8f; }

int main() {
    std::vector<Clip> clips{
        {"Se_Hen", once, plain, .2f,
         [] {  // buk buk bu-gawk
             auto buk = [](float hz, float seconds) { return quack(seconds, hz, .95f); };
             return buk(330, .09f) * .6f + later(.18f, buk(345, .09f)) * .6f + later(.38f, buk(360, .08f)) * .7f +
                    later(.48f, buk(560, .3f));
         }},
        {"Se_Chickren", once, plain - 2, .1f,
         [] { return cheep(3000) + later(.17f, cheep(3150)) + later(.36f, cheep(2950)) * .8f; }},
        {"Se_Duck_A", once, plain, .6f, [] { return quack(.22f, 235, 1); }},
        {"Se_Duck_B", once, plain, .6f,
         [] { return quack(.17f, 265, 1.08f) + later(.21f, quack(.2f, 250, 1)) * .85f; }},
        {"Se_Duck_C", once, plain, .6f, [] { return quack(.3f, 215, .92f); }},

        {"Se_Bird_A", once, soft + 2, .2f,
         [] {
             return tweet(.14f, {{0, 3400}, {.14f, 4300}}) + later(.19f, tweet(.2f, {{0, 3900}, {.2f, 3000}}));
         }},
        {"Se_Bird_B", once, soft + 2, .2f,
         [] { return tweet(.42f, [](float t) { return 3700 + 500 * std::sin(turn * 17 * t); }); }},
        {"Se_Bird_C", once, soft + 2, .2f,
         [] { return cheep(3300) + later(.13f, cheep(3500)) + later(.26f, cheep(3700)) + later(.39f, cheep(3300)); }},
        {"Se_Bird_D", once, soft + 2, .2f,
         [] {
             return tweet(.3f, {{0, 2700}, {.1f, 2750}, {.3f, 2650}}) +
                    later(.36f, tweet(.34f, {{0, 2150}, {.34f, 2080}}));
         }},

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

        {"Se_Horse_Roar", once, clear, 1, [] { return neigh(1.35f, 760) + later(1.3f, blow(.4f, 700) * .35f); }},
        {"Se_Horse_Sound_1", once, plain - 2, .3f, [] { return blow(.55f, 650); }},
        {"Se_Horse_Sound_2", once, plain - 2, .3f, [] { return blow(.35f, 850) + later(.4f, blow(.45f, 600)) * .8f; }},
        {"Se_Horse_Sound_3", once, plain - 2, .5f, [] { return neigh(.7f, 560); }},
        {"Se_Horse_Trot_1", once, soft + 2, .8f, [] { return hoof(410) + later(.11f, hoof(360)) * .8f; }},
        {"Se_Horse_Trot_2", once, soft + 2, .8f, [] { return hoof(380) + later(.11f, hoof(430)) * .8f; }},
        {"Se_Horse_Gallop_1", once, plain - 2, .5f,
         [] { return hoof(350) * .7f + later(.08f, hoof(390)) * .8f + later(.16f, hoof(330) + thud(80, .1f) * .5f); }},
        {"Se_Horse_Gallop_2", once, plain - 2, .5f,
         [] { return hoof(370) * .7f + later(.08f, hoof(340)) * .8f + later(.16f, hoof(310) + thud(75, .1f) * .5f); }},

        {"Se_Bat_Fly", once, soft, .3f,
         [] {
             return gust(.09f, 500, 1300, 800) + later(.1f, gust(.09f, 500, 1200, 700)) * .8f +
                    tweet(.07f, {{0, 6200}, {.07f, 5200}}) * .12f;
         }},
    };
    static const char* const rabbits[] = {"Se_Rabbit_Eat_1", "Se_Rabbit_Eat_2", "Se_Rabbit_Eat_3", "Se_Rabbit_Eat_4"};
    for (int take = 0; take < 4; take++)
        clips.push_back({rabbits[take], once, soft, .75f, [take] {
                             return nibble(1100 + 90 * take) + later(.1f, nibble(1250)) * .8f +
                                    later(.19f + take * .01f, nibble(1150)) * .7f;
                         }});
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
