// What the hand holds.
#include "kit/things.h"

// Makes the sounds of held things, from glasses and umbrellas to a light saber, by shaping noise
// and tones over time. cloth, paper and beam are the blocks that several clips share; each takes
// its length, and cloth and paper scale their swells to it. In main's table a movement is mostly a
// swell whose peak meets the brightest moment of the noise, and a contact is a click, wood or thud
// placed with later. family receives the whole table.
static Wave cloth(float seconds, float hz) {  // stretched all at once
    return low(band(noise(seconds), {{0, hz * 0.5f}, {seconds * 0.6f, hz}, {seconds, hz * 0.7f}}, 1.2f), 3500) *
           swell(seconds * 0.5f, 0, seconds * 0.5f);
}

static Wave paper(float seconds) {
    // The three shares add up to 1, so the rustle fades out exactly at the end.
    return crumbs(seconds, 500, 1800, 7000, 0.003f) * swell(seconds * 0.3f, seconds * 0.2f, seconds * 0.5f);
}

static Wave beam(float seconds, const Curve& hz, const Curve& bright, float edge) {
    // A second saw just beside the first makes the hum throb: at 156 the two are about 1.1 apart,
    // one slow beat a second.
    const auto beside = [=](float t) { return hz(t) * 1.007f; };
    return low(tone(seconds, hz, saw) + tone(seconds, beside, saw) + tone(seconds, hz), bright, edge);
}

int main() {
    return family({
        {"Se_Clink", once, plain, 1,
         [] {
             const auto glass = [](float hz) {
                 // The first two pairs of tones are slightly apart and shimmer: for 2220 the
                 // lowest two differ by about 20.
                 return strike(0.7f, {{hz, 1, 0.57f},
                                      {hz * 1.009f, 0.5f, 0.57f},
                                      {hz * 2.42f, 0.5f, 0.57f},
                                      {hz * 2.44f, 0.25f, 0.57f},
                                      {hz * 3.41f, 0.45f, 0.18f}});
             };
             return room(glass(2220) + later(0.005f, glass(2620)) * 0.5f + click(5000, 0.004f) * 1.3f, 0.6f, 0.15f);
         }},
        {"Se_Broom_Sweep", once, soft + 2, 0.7f,
         [] {
             // Peak at 0.13, where the bristles' noise starts to fall quickly from 3300 to 900.
             const Curve stroke = swell(0.13f, 0, 0.22f);
             return (low(band(noise(0.35f), {{0, 3500}, {0.13f, 3300}, {0.35f, 900}}, 1.4f), 7500) +
                     band(noise(0.35f), 330, 1) * 0.9f + crumbs(0.35f, 300, 850, 2200) * 0.3f) *
                    stroke;
         }},
        {"Se_Umberlla_Open", once, plain, 0.5f,
         [] {
             // The air rushes in until 0.075 seconds, and the cloth snaps taut at that moment
             // below. Move the peak and the snap together.
             const Wave rush = band(noise(0.1f), {{0, 320}, {0.075f, 800}}, 2.5f) * swell(0.075f, 0, 0.025f) * 0.7f;
             const Wave taut = band(noise(0.07f), 250, 0.7f) * hit(0.003f, 0.04f) * 1.3f + thud(150, 0.08f) * 0.6f;
             return room(click(2500, 0.01f) * 0.9f + rush + later(0.075f, taut + cloth(0.1f, 1500) * 0.3f), 0.25f,
                         0.2f);
         }},
        {"Se_Umberlla_Close", once, plain - 2, 0.7f,
         [] { return cloth(0.2f, 1700) + later(0.16f, click(2500, 0.012f) + wood(700, 0.04f) * 0.6f); }},
        {"Se_Umberlla_Air_Float", once, soft, 1,
         [] { return gust(0.55f, 350, 900, 420, 0.8f) + cloth(0.3f, 900) * 0.3f; }},
        {"Se_Umberlla_Swing", once, soft + 2, 0.3f,
         [] {
             const Wave air =
                 band(noise(0.27f), {{0, 430}, {0.2f, 3000}, {0.27f, 1000}}, 2) + band(noise(0.27f), 250, 1) * 0.6f;
             // Loudest at 0.2, just when the band reaches 3000, so the swing seems to pass the ear
             // there.
             return air * swell(0.2f, 0, 0.07f);
         }},
        {"Se_Umberlla_Hit", once, plain, 0.5f,
         [] { return wood(480, 0.07f) + thud(150, 0.07f) + click(1900, 0.01f) * 0.5f; }},
        {"Se_Umberlla_Paper_Open", once, plain - 2, 1,
         [] { return paper(0.24f) + later(0.14f, wood(620, 0.05f) + thud(160, 0.05f) * 0.6f); }},
        {"Se_Umberlla_Paper_Close", once, plain - 2, 1,
         [] { return paper(0.28f) * 0.8f + later(0.22f, wood(820, 0.05f)); }},
        {"Se_Shoe_Hit", once, plain, 1,
         [] {
             const Wave sole = band(noise(0.06f), 760, 0.9f) * hit(0.001f, 0.036f);
             // The same slap twice, 0.011 seconds apart, too close to be heard as two: heel and
             // toe of one blow.
             return room(sole + later(0.011f, sole) + thud(210, 0.06f) * 0.65f, 0.25f, 0.2f);
         }},
        {"Se_Light_Saber_Swing", once, plain - 2, 0.7f,
         [] {
             // Pitch, brightness and loudness all peak at 0.2, which makes the blade seem to pass
             // by.
             return beam(0.5f, {{0, 104}, {0.2f, 164}, {0.5f, 107}}, {{0, 1360}, {0.2f, 2250}, {0.5f, 1360}}, 4) *
                        swell(0.2f, 0, 0.3f) +
                    gust(0.42f, 500, 1200, 600) * 0.3f;
         }},
        {"Se_Light_Saber_Hit", once, plain, 0.2f,
         [] {
             // The pitch stays at 156, and only the brightness falls, so the blow dulls without
             // sinking.
             return beam(0.36f, 156, {{0, 2700}, {0.3f, 420}}, 1) * hit(0.002f, 0.27f) +
                    crumbs(0.34f, 100, 1500, 5500) * hit(0.002f, 0.27f) * 0.4f;
         }},
        {"Se_Laser", once, plain, 1,
         [] {
             // Falls fast at first and then levels out: from 2540 to about 807 after 0.1 seconds
             // and about 286 at the end. The 240 is the floor it sinks towards.
             return low(tone(
                            0.28f, [](float t) { return 240 + 2300 * std::exp(-14 * t); }, square),
                        3800) *
                    hit(0.002f, 0.24f);
         }},
        {"Se_Kendama", once, plain, 0.5f,
         [] {
             const Wave ball = strike(0.07f, {{507, 1, 0.048f}, {767, 0.45f, 0.038f}, {1360, 0.7f, 0.024f}});
             return room(ball + click(2900, 0.008f) * 2 + thud(200, 0.04f) * 0.8f, 0.25f, 0.18f);
         }},
    });
}
