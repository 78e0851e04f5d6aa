// What the game itself says: buttons, messages, tiles that come and go, the tutorial. All tuned to the music's key.
#include "kit/things.h"

// Makes the short signals of the game from a few struck and gliding tones, again as recipes that
// `family` runs and `keep` writes. `pop` glides to its second pitch within 60 percent of its time
// and fades to zero over the last fifth, so that it ends without a click. Recipes of the kind
// `once` may end where they like, since the silence behind them is cut off. Those of the kind
// `ring` have to fill their length evenly, because the end runs straight into the start.
static Wave pop(float from, float to, float fall) {
    return tone(fall, {{0, from}, {fall * 0.6f, to}}) * hit(0.002f, fall) * Curve{{fall * 0.8f, 1}, {fall, 0}};
}

// Two rings 0.045 s apart, the second about a fourth higher: 1900 Hz is followed by 2546 Hz.
static Wave coin(float hz) { return metal(hz, 0.35f) * 0.7f + later(0.045f, metal(hz * 1.34f, 0.5f)); }

int main() {
    return family({
        {"Se_Tap", once, soft, 0.2f, [] { return wood(740, 0.07f) + pop(500, 900, 0.05f) * 0.8f; }},
        {"Se_Save", once, plain, 1,
         [] {
             return chimes({67, 71, 74, 79}, 0.09f, 0.6f);
         }},
        {"Se_Shop", once, plain, 0.6f,
         [] {
             // The strokes follow closely: the click at 0, the two rings of the coin at 0.06 and
             // 0.105 s, the last bell at 0.16 s.
             return click(2500, 0.01f) + wood(420, 0.05f) + later(0.06f, coin(1900)) +
                    later(0.16f, room(metal(2637, 1), 1, 0.15f));
         }},
        {"Se_Coin_Drop", once, plain, 0.7f,
         [] {
             Wave wave;
             float at = 0, force = 1;
             for (float gap = 0.11f; at < 0.7f; gap *= 0.77f, force *= 0.85f) {
                 wave = wave + later(at, penny(4660) * force);
                 // The lower limit is what ends the loop. Gaps that shrink by 0.77 from 0.11 s add
                 // up to only about 0.48 s, so `at` would never get to 0.7. From the eighth bounce
                 // on the limit holds, and the coin whirrs evenly while it gets weaker.
                 at += std::max(gap, 0.022f) * chance(0.85f, 1.15f);
             }
             return room(wave, 0.3f, 0.2f);
         }},
        {"Se_Increase", once, plain - 4, 0.2f, [] { return coin(2093) * 0.5f + chime(91, 0.2f); }},
        {"Se_Invite", once, plain, 1,
         [] {
             return chimes({74, 79, 0, 74, 79, 83}, 0.11f, 0.7f);
         }},
        {"Se_Take_Photo", once, plain, 1,
         [] {
             // The mirror flaps up, the curtain runs, the mirror falls back.
             const auto flap = [](float hz) {
                 const Wave one = band(noise(0.07f), hz, 1.2f) * hit(0.0005f, 0.035f) +
                                  band(noise(0.035f), hz * 2.9f, 1.2f) * hit(0.0005f, 0.017f) * 0.7f;
                 // The same noise again at a third of its force, as the mirror bounces against its
                 // stop.
                 return one + later(0.029f, one * 0.35f);
             };
             const Wave curtain = band(noise(0.075f), 5000, 1) * swell(0.05f, 0.005f, 0.02f);
             // The curtain runs from 0.01 to 0.085 s, so the second flap at 0.075 s falls onto its
             // end.
             return room(low(flap(2300) + later(0.01f, curtain) * 0.27f + later(0.075f, flap(2000)) * 1.3f, 5000), 0.3f,
                         0.2f);
         }},
        {"Se_Film", once, plain, 1,
         [] {
             return chimes({79, 86}, 0.12f, 0.3f) + click(2600, 0.01f) * 0.4f;
         }},
        {"Se_Notification", once, plain, 1,
         [] {
             return chimes({83, 79, 86}, 0.1f, 0.8f);
         }},
        {"Se_Tile_Add", once, soft + 2, 0.6f,
         [] { return wood(392, 0.09f) + pop(300, 590, 0.07f) + thud(150, 0.06f) * 0.5f; }},
        {"Se_Tile_Remove", once, soft + 2, 1,
         [] { return pop(680, 290, 0.09f) + wood(294, 0.07f) * 0.6f + click(1800, 0.01f) * 0.3f; }},
        {"Se_Tile_Break", once, plain, 0.6f,
         [] {
             // The blow is over within a tenth of a second, while the shards and the dust go on
             // for 0.45 s.
             const Wave blow = thud(160, 0.09f) * 0.7f + low(noise(0.07f), 1700) * hit(0.001f, 0.035f) * 1.7f;
             const Wave dust = crumbs(0.45f, 400, 1000, 5000) * hit(0.002f, 0.45f);
             return room(blow + shards(0.45f, 100, 660, 5100, 0.04f) + dust, 0.3f, 0.2f);
         }},

        // Letters appearing, a caption that slides, one that shakes: each goes on for as long as it lasts.
        {"Se_Text", ring, soft, 0.2f,
         [] {
             // Eight letters at 0.12 s fill 0.96 s exactly, so the step from the last to the first
             // is as long as the others. A change to the number or the pace has to change this
             // length too.
             Wave wave = hush(0.96f);
             constexpr int keys[] = {79, 83, 79, 81, 86, 79, 83, 81};
             for (int i = 0; i < 8; ++i) {
                 const auto letter = [&] { return wood(pitch(keys[i]), 0.05f); };
                 // Letters 0, 3 and 6 are played at full force and the rest at 0.7, which keeps
                 // the row from sounding like a machine.
                 add(wave, event(letter), i * 0.12f, i % 3 ? 0.7f : 1);
             }
             return wave;
         }},
        {"Se_Success", once, plain, 0.2f,
         [] {
             return chimes({67, 71, 74, 79, 0, 74, 79}, 0.1f, 0.9f);
         }},
        {"Se_Guide_Move", ring, soft - 4, 0.4f,
         [] {
             // Both layers last the same second, and the slow wobbles have whole numbers for their
             // pace, 2 and 4, so that they come round at the seam.
             return band(noise(1), wobble(900, 450, 2), 2.5f) * wobble(0.7f, 0.3f, 2, 0.1f) +
                    tone(1, wobble(620, 90, 4)) * 0.05f;
         }},
        {"Se_Guide_Action", once, faint, 0.06f,
         [] {
             return chimes({79, 83, 86, 91}, 0.06f, 0.4f) + pop(400, 900, 0.08f);
         }},
        {"Se_Guide_Shake", ring, soft - 4, 0.1f,
         [] {
             Wave wave = hush(0.6f);
             for (int i = 0; i < 10; ++i) {
                 // Ten rattles at 0.06 s fill the 0.6 s. Their number is even, so the change
                 // between 640 and 520 Hz also holds from the last to the first.
                 const auto rattle = [i] { return wood(i % 2 ? 520 : 640, 0.04f) + crumbs(0.04f, 200, 2000, 5000); };
                 add(wave, event(rattle), i * 0.06f);
             }
             return wave;
         }},
    });
}
