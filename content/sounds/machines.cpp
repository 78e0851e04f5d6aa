// What runs by itself once it is switched on.
#include "kit/engine.h"
#include "kit/score.h"

int main() {
    return family({
        {"Se_Fan", ring, soft - 4, 0.6f,
         [] {
             const Wave air = noise(3);
             return low(air, 257, 0.47f) + band(air, 637, 1.35f) * 0.38f + high(air, 3000) * 0.027f +
                    tone(3, 240) * 0.03f + tone(3, 360) * 0.05f;
         }},
        {"Se_Exhaust_Fan", ring, soft - 4, 0.3f,
         [] {
             const Wave air = noise(3);
             // Sways between 0.82 and 1, with 102 whole turns in the 3 seconds, so the loop closes
             // without a jump.
             return (low(air, 250, 0.6f) + band(air, 620, 1.3f) * 0.22f + high(air, 3000) * 0.03f) *
                        wobble(0.91f, 0.09f, 34) +
                    tone(3, 50) * 0.12f + tone(3, 450) * 0.04f;
         }},
        {"Se_Microwave", ring, soft - 4, 1,
         [] {  // the mains in a tin box, and its fan
             Wave hum;
             // The overtones weaken with their number: 0.5, 0.25, 0.17 and on down to 0.08. The
             // first sum gives the empty wave its length.
             for (int i = 1; i <= 6; ++i) hum = hum + tone(3, 120 * i) * (0.5f / i);
             return hum + low(noise(3), 755) * 1.4f + band(noise(3), 1550, 0.5f) * 0.14f +
                    band(noise(3) * wobble(0.5f, 0.5f, 60), 216, 1);
         }},
        {"Se_Washer", ring, soft - 4, 0.5f,
         [] {  // the wash falls through the water, to and fro with the drum
             const Wave bubbles = one_note({122, 5, 0, 0}, 58, 4);
             Wave wave =
                 low(noise(4), 800) * 0.35f + (tone(4, 90) + tone(4, 180) * 0.3f + tone(4, 270) * 0.15f) * 0.075f;
             for (int i = 0; i < 8; ++i) {
                 // Overlapping pieces of 0.75 seconds, each a quarter second further on. The last
                 // ends at 2.75 seconds, well inside the 4 recorded.
                 const Wave part(bubbles.begin() + rate / 4 * (i + 1), bubbles.begin() + rate / 4 * (i + 4));
                 const auto fall = [&] { return high(low(part, 2650), 220) * swell(0.12f, 0.05f, 0.46f); };
                 // One every half second, the even ones 3.2 times as strong. The last starts at
                 // 3.6 seconds and rings for 0.63, so on a ring its end lands at the start.
                 // event() lets the filters begin from silence for each fall.
                 add(wave, event(fall), i * 0.5f + 0.1f, i % 2 ? 1 : 3.2f);
             }
             return wave;
         }},
        {"Se_Gear", ring, faint, 0.1f,
         [] {  // two wheels, a big one and a small one
             Wave wave = band(noise(2), 2400, 1.2f) * 0.12f;
             const auto mesh = [&](float pace, float pitch, float strength) {
                 auto tooth = [=] {
                     return strike(
                                0.06f,
                                {{1300 * pitch, 1, 0.0085f}, {2330 * pitch, 1, 0.006f}, {620 * pitch, 0.16f, 0.04f}}) +
                            click(3700 * pitch, 0.004f);
                 };
                 // Each tooth is made anew, so the noise in its click differs, and it comes up to
                 // 10 ms late.
                 for (float at : beats(2, pace)) add(wave, event(tooth), at + chance(0, 0.01f), strength);
             };
             mesh(6, 1, 1);
             // The second wheel has three times the pace and sounds half as high again, but
             // weaker.
             mesh(18, 1.5f, 0.8f);
             return low(wave, 5500);
         }},
    });
}
