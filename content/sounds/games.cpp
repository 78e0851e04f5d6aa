// Toys, table games, and the drums and temple things that are struck without a keyboard.
#include "kit/score.h"
#include "kit/things.h"

static Wave drum(int key, float seconds) { return one_note({0, 128, 0, .1f}, key, seconds); }

static Wave servo(float seconds, const Curve& hz) {
    auto teeth = [=](float t) { return hz(t) * 2.46f; };
    return low(band(tone(seconds, hz, saw), 2200, 2.5f) + band(tone(seconds, teeth, triangle), 3400, 1) * .8f +
                   band(noise(seconds), 1600, 1) * .65f,
               2000);
}

static Wave egg(float hz) {
    return strike(.09f, {{hz, 1, .06f}, {hz * 1.43f, .2f, .04f}, {hz * 2.4f, .12f, .03f}}) +
           band(noise(.03f), hz * 1.7f, 3) * hit(.0005f, .015f) * .7f + thud(150, .03f);
}

int main() {
    return family({
        {"Se_Drum_Kit_Crash", once, clear, .5f, [] { return drum(49, 2.6f); }},
        {"Se_Drum_Kit_Hi_Hats", once, plain, .7f, [] { return drum(42, .5f); }},
        {"Se_Drum_Kit_Kick", once, clear, 1, [] { return drum(36, .6f); }},
        {"Se_Drum_Kit_Ride", once, plain, 1, [] { return drum(51, 2); }},
        {"Se_Drum_Kit_Snare", once, clear, 1, [] { return drum(38, .7f); }},
        {"Se_Drum_Kit_Tom_Floor", once, clear, 1, [] { return drum(41, 1); }},
        {"Se_Drum_Kit_Tom_Medium", once, clear, 1, [] { return drum(47, .9f); }},
        {"Se_Drum_Kit_Tom_Small", once, clear, 1, [] { return drum(50, .8f); }},
        {"Se_Temple_Bell", once, clear, .5f,
         [] {  // two close tones that beat, for a long time
             return thud(110, .1f) * .5f + strike(5, {{196, .7f, 5},
                                                      {197.3f, .5f, 5},
                                                      {392, 1, 4},
                                                      {394.5f, .5f, 3.6f},
                                                      {572, .5f, 2.4f},
                                                      {930, .35f, 1.4f},
                                                      {1390, .2f, .8f},
                                                      {2050, .1f, .4f}});
         }},
        {"Se_Temple_Block_", once, plain, .5f, [] { return room(wood(430, .16f) + thud(210, .08f) * .5f, .5f, .1f); }},
        {"Se_Taiko_Dong", once, clear, .5f,
         [] {
             return room(thud(78, .8f) * .5f + one_note({116, 8, 0, 0}, 60, 1.2f) * 3, 1, .12f);
         }},
        {"Se_Taiko_Ka", once, plain, .5f,
         [] { return room(wood(820, .07f) + wood(1240, .05f) * .6f + click(3000), .6f, .1f); }},

        {"Se_Dice", once, plain, 1,
         [] {
             Wave wave;
             for (float start : {0.f, .03f}) {
                 float at = start, force = 1;
                 for (float gap = .095f; at < .65f; gap *= .94f, force *= .93f) {
                     float hz = chance(1400, 2600);
                     Wave edge = strike(.033f, {{hz, 1, .022f}, {hz * 1.42f, .6f, .018f}, {hz * 2.1f, .4f, .013f}});
                     wave = wave + later(at, (edge + click(hz * 1.5f, .005f) * 1.9f + wood(800, .036f) * .6f) *
                                                 (force * chance(.5f, 1)));
                     at += gap * chance(.6f, 1.3f);
                 }
             }
             return room(wave, .25f, .1f);
         }},
        {"Se_Pop_Up_Pirate_Sword_Insert", once, plain, .4f,
         [] {
             Wave slot = strike(.12f, {{376, 1, .08f}, {635, 1, .064f}, {1015, 1, .04f}}) + thud(153, .05f);
             return room(crumbs(.065f, 100, 1200, 3000) * .4f + later(.065f, slot + click(2100, .008f) * .7f), .25f,
                         .25f);
         }},
        {"Se_Pop_Up_Pirate_Character_Grounded", once, plain, .7f,
         [] {
             return wood(370, .06f) + thud(150, .06f) + later(.13f, wood(390, .05f)) * .5f +
                    later(.21f, wood(400, .04f)) * .25f;
         }},

        {"Se_Useless_Box_Running", ring, soft - 4, .1f, [] { return servo(1, wobble(150, 3, 8)); }},
        {"Se_Useless_Box_Arm_Ready", ring, soft, .4f, [] { return servo(1, wobble(230, 8, 12)); }},
        {"Se_Useless_Box_Arm_Action", once, plain, .5f,
         [] {
             return servo(.12f, {{0, 240}, {.12f, 420}}) * swell(.02f, .06f, .04f) * .5f +
                    later(.1f, click(2000, .01f) + wood(540, .05f));
         }},
        {"Se_Useless_Box_Cover_Open", once, plain - 2, 1,
         [] {
             return wood(360, .05f) * .5f + servo(.14f, {{0, 120}, {.14f, 190}}) * swell(.04f, .04f, .06f) * .4f;
         }},
        {"Se_Useless_Box_Cover_Close", once, plain, .5f, [] { return wood(300, .08f) + thud(140, .07f) * .7f; }},
        {"Se_Useless_Box_Cover_Collide", once, plain, .9f,
         [] { return wood(330, .07f) + later(.05f, wood(350, .05f)) * .6f + thud(150, .06f) * .5f; }},

        {"Se_Coin_Place", once, plain, .7f,
         [] {
             return room(penny(4300) + wood(500, .04f) + later(.07f, penny(4300)) * .5f +
                             later(.12f, penny(4300)) * .25f,
                         .3f, .15f);
         }},
        {"Se_Coin_Box", once, plain, .8f,
         [] {
             Wave wave = penny(4000) * .6f + later(.12f, wood(300, .05f) * .3f);
             float at = .12f, force = 1;
             for (float gap = .08f; gap > .025f; at += gap, gap *= .75f, force *= .7f)
                 wave = wave + later(at, penny(4300) * force);
             return room(wave, .3f, .2f);
         }},
        {"Se_Egg_Hit", once, plain, 1,
         [] { return room(egg(910) + crumbs(.08f, 80, 1200, 3000, .002f) * .3f, .25f, .25f); }},
        {"Se_Egg_Open", once, plain, 1,
         [] {
             return room(egg(1330) + later(.063f, egg(1130)) + shards(.36f, 140, 2000, 6000, .014f) * .6f, .25f, .2f);
         }},
        {"Se_Clap_Plural", once, plain, 1,
         [] {  // a small crowd is pleased
             return one_note({126, 0, 0, 0}, 60, 2.4f) * Curve{{0, .5f}, {.3f, 1}, {1.4f, .9f}, {2.4f, 0}};
         }},
    });
}
