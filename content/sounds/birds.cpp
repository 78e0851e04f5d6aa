// What has wings, from the hen to the bat.
#include "kit/things.h"

// Two notes whistled by a small throat.
static Wave tweet(float seconds, const Curve& hz) {
    // The faint second tone reads the same curve doubled, so it stays an octave above however the
    // pitch moves.
    return fade(tone(seconds, hz) + tone(seconds, [=](float t) { return hz(t) * 2; }) * 0.12f, 0.012f, seconds * 0.5f);
}

// cheep(3000) leaps to 4050 in 0.03 seconds and drops to 2550 by the end.
static Wave cheep(float hz) { return tweet(0.11f, {{0, hz}, {0.03f, hz * 1.35f}, {0.11f, hz * 0.85f}}); }

// The beak opens and closes once.
static Wave quack(float seconds, float hz, float wide) {
    const Curve song{{0, hz * 0.9f}, {seconds * 0.3f, hz}, {seconds, hz * 1.05f}};
    // `wide` scales the resonances but not the pitch, so it makes the duck's throat smaller or
    // larger. At two fifths of the time the moving resonance meets the fixed one at 1850 * wide,
    // and the quack is most open.
    const Curve beak{{0, 1090 * wide}, {seconds * 0.4f, 1850 * wide}, {seconds, 1090 * wide}};
    const Wave throat =
        voice(seconds, song, {{beak, 3.5f, 1}, {1850 * wide, 3.5f, 1}, {3200 * wide, 3.5f, 0.4f}}, 0.01f, 0.05f);
    return fade(low(warm(throat, 3), 4500), 0.013f, seconds * 0.7f);
}

static Wave cluck(float seconds, float hz) {
    const Curve song{{0, hz * 0.9f}, {seconds * 0.4f, hz}, {seconds, hz * 1.05f}};
    const Curve beak{{0, 800}, {seconds / 2, 1140}, {seconds, 800}};
    return fade(voice(seconds, song, {{beak, 8, 2}, {700, 3, 1}, {3500, 8, 0.3f}}, 0.33f, 0.1f), 0.01f,
                seconds * 0.85f);
}

// Skin that gathers air and lets it go.
static Wave flap() {
    // One noise feeds all three filters, so their bands belong to the same gust.
    const Wave air = noise(0.15f);
    // The swell's 0.09, 0.01 and 0.05 add up to the 0.15 seconds of noise; change them together.
    return low(low(air, 280) * 1.5f + band(air, 750, 1.2f) + band(air, 3500, 2.4f) * 0.3f, 2000) *
           swell(0.09f, 0.01f, 0.05f);
}

int main() {
    return family({
        {"Se_Hen", once, plain, 0.2f,
         [] {  // buk buk buk buk gawk
             // The gawk waits for four slots of 0.17 seconds. The last buk starts by 0.53 and is
             // over before 0.6, so the two stay apart.
             Wave talk = later(0.68f, cluck(0.3f, 520));
             for (int i = 0; i < 4; ++i) {
                 // Fresh chances for each buk keep the four from sounding like one repeated
                 // sample; the pitch lands between about 307 and 353.
                 const Wave buk = cluck(0.061f * chance(0.9f, 1.1f), 330 * chance(0.93f, 1.07f));
                 // The last factor scales this buk alone, not the talk gathered so far.
                 talk = talk + later(0.17f * i + chance(0, 0.02f), buk) * chance(0.6f, 0.9f);
             }
             return talk;
         }},
        {"Se_Chickren", once, plain - 2, 0.1f,
         [] { return cheep(3000) + later(0.17f, cheep(3150)) + later(0.36f, cheep(2950)) * 0.8f; }},
        {"Se_Duck_A", once, plain, 0.6f, [] { return quack(0.27f, 210, 1); }},
        {"Se_Duck_B", once, plain, 0.6f,
         [] { return quack(0.2f, 230, 1.05f) + later(0.25f, quack(0.24f, 220, 1)) * 0.85f; }},
        {"Se_Duck_C", once, plain, 0.6f, [] { return quack(0.31f, 200, 0.96f); }},
        {"Se_Bird_A", once, soft, 0.2f,
         [] {
             return tweet(0.14f, {{0, 3400}, {0.14f, 4300}}) + later(0.19f, tweet(0.2f, {{0, 3900}, {0.2f, 3000}}));
         }},
        {"Se_Bird_B", once, soft, 0.2f,
         [] { return tweet(0.42f, [](float t) { return 3700 + 500 * std::sin(turn * 17 * t); }); }},
        {"Se_Bird_C", once, soft, 0.2f,
         [] {
             // A cheep lasts 0.11 seconds, so steps of 0.13 leave a short gap between them.
             return cheep(3300) + later(0.13f, cheep(3500)) + later(0.26f, cheep(3700)) + later(0.39f, cheep(3300));
         }},
        {"Se_Bird_D", once, soft, 0.2f,
         [] {
             return tweet(0.3f, {{0, 2700}, {0.1f, 2750}, {0.3f, 2650}}) +
                    later(0.36f, tweet(0.34f, {{0, 2150}, {0.34f, 2080}}));
         }},
        {"Se_Bat_Fly", once, soft, 0.3f,
         [] {
             // Two calls, so that each beat has its own noise. The second starts at 0.125, while
             // the first, 0.15 long, is still dying away.
             const Wave down = flap(), up = flap();
             return down + later(0.125f, up) * 0.4f;
         }},
    });
}
