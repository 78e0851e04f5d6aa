// What has wings, from the hen to the bat.
#include "kit/things.h"

// Two notes whistled by a small throat.
static Wave tweet(float seconds, const Curve& hz) {
    return fade(tone(seconds, hz) + tone(seconds, [=](float t) { return hz(t) * 2; }) * .12f, .012f, seconds * .5f);
}

static Wave cheep(float hz) { return tweet(.11f, {{0, hz}, {.03f, hz * 1.35f}, {.11f, hz * .85f}}); }

// The beak opens and closes once.
static Wave quack(float seconds, float hz, float wide) {
    Curve song{{0, hz * .9f}, {seconds * .3f, hz}, {seconds, hz * 1.05f}};
    Curve beak{{0, 1090 * wide}, {seconds * .4f, 1850 * wide}, {seconds, 1090 * wide}};
    Wave throat = voice(seconds, song, {{beak, 3.5f, 1}, {1850 * wide, 3.5f, 1}, {3200 * wide, 3.5f, .4f}}, .01f, .05f);
    return fade(low(warm(throat, 3), 4500), .013f, seconds * .7f);
}

static Wave cluck(float seconds, float hz) {
    Curve song{{0, hz * .9f}, {seconds * .4f, hz}, {seconds, hz * 1.05f}};
    Curve beak{{0, 800}, {seconds / 2, 1140}, {seconds, 800}};
    return fade(voice(seconds, song, {{beak, 8, 2}, {700, 3, 1}, {3500, 8, .3f}}, .33f, .1f), .01f, seconds * .85f);
}

// Skin that gathers air and lets it go.
static Wave flap() {
    Wave air = noise(.15f);
    return low(low(air, 280) * 1.5f + band(air, 750, 1.2f) + band(air, 3500, 2.4f) * .3f, 2000) *
           swell(.09f, .01f, .05f);
}

int main() {
    return family({
        {"Se_Hen", once, plain, .2f,
         [] {  // buk buk buk buk gawk
             Wave talk = later(.68f, cluck(.3f, 520));
             for (int i = 0; i < 4; i++) {
                 Wave buk = cluck(.061f * chance(.9f, 1.1f), 330 * chance(.93f, 1.07f));
                 talk = talk + later(.17f * i + chance(0, .02f), buk) * chance(.6f, .9f);
             }
             return talk;
         }},
        {"Se_Chickren", once, plain - 2, .1f,
         [] { return cheep(3000) + later(.17f, cheep(3150)) + later(.36f, cheep(2950)) * .8f; }},
        {"Se_Duck_A", once, plain, .6f, [] { return quack(.27f, 210, 1); }},
        {"Se_Duck_B", once, plain, .6f,
         [] { return quack(.2f, 230, 1.05f) + later(.25f, quack(.24f, 220, 1)) * .85f; }},
        {"Se_Duck_C", once, plain, .6f, [] { return quack(.31f, 200, .96f); }},
        {"Se_Bird_A", once, soft, .2f,
         [] {
             return tweet(.14f, {{0, 3400}, {.14f, 4300}}) + later(.19f, tweet(.2f, {{0, 3900}, {.2f, 3000}}));
         }},
        {"Se_Bird_B", once, soft, .2f,
         [] { return tweet(.42f, [](float t) { return 3700 + 500 * std::sin(turn * 17 * t); }); }},
        {"Se_Bird_C", once, soft, .2f,
         [] { return cheep(3300) + later(.13f, cheep(3500)) + later(.26f, cheep(3700)) + later(.39f, cheep(3300)); }},
        {"Se_Bird_D", once, soft, .2f,
         [] {
             return tweet(.3f, {{0, 2700}, {.1f, 2750}, {.3f, 2650}}) +
                    later(.36f, tweet(.34f, {{0, 2150}, {.34f, 2080}}));
         }},
        {"Se_Bat_Fly", once, soft, .3f,
         [] {
             Wave down = flap(), up = flap();
             return down + later(.125f, up) * .4f;
         }},
    });
}
