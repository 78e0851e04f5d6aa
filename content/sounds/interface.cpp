// What the game itself says: buttons, messages, tiles that come and go, the tutorial. All tuned to the music's key.
#include "kit/things.h"

static Wave pop(float from, float to, float fall) {
    return tone(fall, {{0, from}, {fall * .6f, to}}) * hit(.002f, fall) * Curve{{fall * .8f, 1}, {fall, 0}};
}

static Wave coin(float hz) { return metal(hz, .35f) * .7f + later(.045f, metal(hz * 1.34f, .5f)); }

int main() {
    return family({
        {"Se_Tap", once, soft, .2f, [] { return wood(740, .07f) + pop(500, 900, .05f) * .8f; }},
        {"Se_Save", once, plain, 1,
         [] {
             return chimes({67, 71, 74, 79}, .09f, .6f);
         }},
        {"Se_Shop", once, plain, .6f,
         [] {
             return click(2500, .01f) + wood(420, .05f) + later(.06f, coin(1900)) +
                    later(.16f, room(metal(2637, 1), 1, .15f));
         }},
        {"Se_Coin_Drop", once, plain, .7f,
         [] {
             Wave wave;
             float at = 0, force = 1;
             for (float gap = .11f; at < .7f; gap *= .77f, force *= .85f) {
                 wave = wave + later(at, penny(4660) * force);
                 at += std::max(gap, .022f) * chance(.85f, 1.15f);
             }
             return room(wave, .3f, .2f);
         }},
        {"Se_Increase", once, plain - 4, .2f, [] { return coin(2093) * .5f + chime(91, .2f); }},
        {"Se_Invite", once, plain, 1,
         [] {
             return chimes({74, 79, 0, 74, 79, 83}, .11f, .7f);
         }},
        {"Se_Take_Photo", once, plain, 1,
         [] {
             // The mirror flaps up, the curtain runs, the mirror falls back.
             auto flap = [](float hz) {
                 Wave one = band(noise(.07f), hz, 1.2f) * hit(.0005f, .035f) +
                            band(noise(.035f), hz * 2.9f, 1.2f) * hit(.0005f, .017f) * .7f;
                 return one + later(.029f, one * .35f);
             };
             Wave curtain = band(noise(.075f), 5000, 1) * swell(.05f, .005f, .02f);
             return room(low(flap(2300) + later(.01f, curtain) * .27f + later(.075f, flap(2000)) * 1.3f, 5000), .3f,
                         .2f);
         }},
        {"Se_Film", once, plain, 1,
         [] {
             return chimes({79, 86}, .12f, .3f) + click(2600, .01f) * .4f;
         }},
        {"Se_Notification", once, plain, 1,
         [] {
             return chimes({83, 79, 86}, .1f, .8f);
         }},
        {"Se_Tile_Add", once, soft + 2, .6f,
         [] { return wood(392, .09f) + pop(300, 590, .07f) + thud(150, .06f) * .5f; }},
        {"Se_Tile_Remove", once, soft + 2, 1,
         [] { return pop(680, 290, .09f) + wood(294, .07f) * .6f + click(1800, .01f) * .3f; }},
        {"Se_Tile_Break", once, plain, .6f,
         [] {
             Wave blow = thud(160, .09f) * .7f + low(noise(.07f), 1700) * hit(.001f, .035f) * 1.7f;
             Wave dust = crumbs(.45f, 400, 1000, 5000) * hit(.002f, .45f);
             return room(blow + shards(.45f, 100, 660, 5100, .04f) + dust, .3f, .2f);
         }},

        // Letters appearing, a caption that slides, one that shakes: each goes on for as long as it lasts.
        {"Se_Text", ring, soft, .2f,
         [] {
             Wave wave = hush(.96f);
             constexpr int keys[] = {79, 83, 79, 81, 86, 79, 83, 81};
             for (int i = 0; i < 8; i++) {
                 auto letter = [&] { return wood(pitch(keys[i]), .05f); };
                 add(wave, event(letter), i * .12f, i % 3 ? .7f : 1);
             }
             return wave;
         }},
        {"Se_Success", once, plain, .2f,
         [] {
             return chimes({67, 71, 74, 79, 0, 74, 79}, .1f, .9f);
         }},
        {"Se_Guide_Move", ring, soft - 4, .4f,
         [] {
             return band(noise(1), wobble(900, 450, 2), 2.5f) * wobble(.7f, .3f, 2, .1f) +
                    tone(1, wobble(620, 90, 4)) * .05f;
         }},
        {"Se_Guide_Action", once, faint, .06f,
         [] {
             return chimes({79, 83, 86, 91}, .06f, .4f) + pop(400, 900, .08f);
         }},
        {"Se_Guide_Shake", ring, soft - 4, .1f,
         [] {
             Wave wave = hush(.6f);
             for (int i = 0; i < 10; i++) {
                 auto rattle = [i] { return wood(i % 2 ? 520 : 640, .04f) + crumbs(.04f, 200, 2000, 5000); };
                 add(wave, event(rattle), i * .06f);
             }
             return wave;
         }},
    });
}
