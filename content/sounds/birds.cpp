// What has wings, from the hen to the bat.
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

int main() {
    return family({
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
        {"Se_Bat_Fly", once, soft, .3f,
         [] {
             return gust(.09f, 500, 1300, 800) + later(.1f, gust(.09f, 500, 1200, 700)) * .8f +
                    tweet(.07f, {{0, 6200}, {.07f, 5200}}) * .12f;
         }},
    });
}
