// Toys, table games, and the drums and temple things that are struck without a keyboard.
#include "kit/score.h"
#include "kit/things.h"

static Wave drum(int key, float seconds) { return one_note({0, 128, 0, .1f}, key, seconds); }

static Wave servo(float seconds, const Curve& hz) {
    return band(tone(seconds, hz, saw), 900, 1) + low(noise(seconds), 1500) * .15f;
}

static Wave egg(float hz) { return wood(hz, .035f) + crumbs(.05f, 160, 2500, 6000, .003f) * .6f; }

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
             return room(thud(68, .8f) * 1.3f + strike(.5f, {{108, .5f, .4f}, {146, .3f, .3f}, {188, .2f, .2f}}) +
                             low(noise(.06f), 1200) * hit(.001f, .04f),
                         1, .12f);
         }},
        {"Se_Taiko_Ka", once, plain, .5f,
         [] { return room(wood(820, .07f) + wood(1240, .05f) * .6f + click(3000), .6f, .1f); }},

        {"Se_Dice", once, plain, 1,
         [] {
             Wave wave;
             float at = 0, gap = .05f;
             for (int i = 0; i < 9; i++) {
                 wave = wave + later(at, wood(chance(950, 1500), .035f) * std::pow(.85f, i));
                 at += gap * chance(.6f, 1.4f);
                 gap *= 1.08f;
             }
             return wave;
         }},
        {"Se_Pop_Up_Pirate_Sword_Insert", once, plain, .4f,
         [] {
             return band(noise(.1f), {{0, 2500}, {.1f, 4500}}, 1.5f) * swell(.06f, .01f, .03f) * .5f +
                    later(.085f, wood(620, .06f) + click(2200));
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
             return wood(360, .05f) * .5f +
                    band(tone(.14f, {{0, 120}, {.14f, 190}}, saw), 900, 4) * swell(.04f, .04f, .06f) * .4f;
         }},
        {"Se_Useless_Box_Cover_Close", once, plain, .5f, [] { return wood(300, .08f) + thud(140, .07f) * .7f; }},
        {"Se_Useless_Box_Cover_Collide", once, plain, .9f,
         [] { return wood(330, .07f) + later(.05f, wood(350, .05f)) * .6f + thud(150, .06f) * .5f; }},

        {"Se_Coin_Place", once, plain, .7f,
         [] { return metal(2500, .18f) * .7f + wood(500, .04f) + later(.08f, metal(2560, .12f)) * .4f; }},
        {"Se_Coin_Box", once, plain, .8f,
         [] {
             return metal(1700, .12f) * .5f + later(.12f, wood(300, .07f) + metal(2300, .2f) * .6f) +
                    later(.22f, metal(2400, .14f)) * .4f + later(.29f, metal(2350, .1f)) * .25f;
         }},
        {"Se_Egg_Hit", once, plain, 1, [] { return egg(1250) + thud(260, .03f) * .4f; }},
        {"Se_Egg_Open", once, plain, 1,
         [] {
             return egg(1100) + later(.05f, crumbs(.25f, 220, 1800, 6000, .004f) * hit(.01f, .2f)) +
                    later(.12f, drop(620, .9f, .09f));
         }},
        {"Se_Clap_Plural", once, plain, 1,
         [] {  // a small crowd is pleased
             auto hands = [] { return band(noise(.05f), chance(850, 1500), 2) * hit(.001f, .03f) * chance(.3f, 1); };
             return scatter(2.4f, 42, hands) * Curve{{0, .5f}, {.3f, 1}, {1.4f, .9f}, {2.4f, 0}};
         }},
    });
}
