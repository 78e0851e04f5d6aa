// What runs by itself once it is switched on.
#include "kit/things.h"

static Wave motor(float seconds, float hz, float air) {  // a hum that turns, and the air that it moves
    Wave hum = tone(seconds, hz) + tone(seconds, hz * 2) * .5f + tone(seconds, hz * 3) * .2f;
    return hum * wobble(.85f, .15f, 2) * .5f + low(noise(seconds), air);
}

int main() {
    return family({
        {"Se_Fan", ring, soft - 4, .6f, [] { return motor(4, 100, 700) * wobble(.8f, .2f, 9); }},
        {"Se_Microwave", ring, soft, 1,
         [] { return motor(4, 120, 500) * wobble(.92f, .08f, .5f) + tone(4, 480) * .05f; }},
        {"Se_Exhaust_Fan", ring, soft - 4, .3f,
         [] { return motor(4, 75, 1100) * wobble(.85f, .15f, 14) + tone(4, 300) * .06f; }},
        {"Se_Washer", ring, soft - 2, .5f,
         [] {  // the drum turns to and fro, the washing falls
             Wave wave = motor(4, 60, 300) + low(band(noise(4), 800, .6f), 2500) * wobble(.25f, .25f, 1) +
                         low(drops(4, 30, 180, 700), 1500) * .5f;
             auto fall = [] { return thud(70, .2f) * .9f + low(noise(.2f), 700) * hit(.02f, .15f) * .6f; };
             for (int i = 0; i < 4; i++) add(wave, event(fall), i + .3f);
             return wave;
         }},
        {"Se_Gear", ring, faint, .1f,
         [] {
             Wave wave = low(noise(2), 400) * .1f;
             for (int i = 0; i < 16; i++) {
                 auto tooth = [i] { return wood(i % 4 ? 430 : 350, .05f) + metal(900, .06f) * .25f + click(1800); };
                 add(wave, event(tooth), i * .125f, i % 2 ? .6f : 1);
             }
             return wave;
         }},
    });
}
