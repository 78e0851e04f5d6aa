// The herd, as a child would play it: pigs, sheep, cows, deer and alpacas. The coin boxes have voices, too.
#include "kit/things.h"
#include "kit/throat.h"

// Gives the animals and two coin boxes their voices, as a table of recipes that main hands to
// family. Each recipe ends in cry, which makes a call from a pitch curve and a throat, dulls it
// and wraps it in a swell. Pigs get there through oink, one cry for each grunt, and pig lays the
// grunts out in time. Sheep, deer, alpacas and the panda go through bleat, which adds a quaver;
// the cow and the cat use cry directly. The swell's middle is what in and out leave over: the
// cow's 1.3 seconds less 0.2 and 0.4 hold for 0.7.
static Wave cry(float seconds, const Curve& hz, const Throat& throat, float in, float out) {
    return low(call(seconds, hz, throat), 4500) * swell(in, seconds - in - out, out);
}

// A grunt is drawn in through the nose and rattles; the less `rough` it is, the more it squeals.
struct Oink {
    // `at` counts from the start of the clip. An entry of four numbers keeps 0.2 for rough; the
    // squeals in Se_Pig_6 and Se_Pig_8 give 0.06.
    float at, seconds, from, to, rough = 0.2f;
};
static Wave oink(const Oink& oink) {
    // Breath follows rough, so one number sets both: a grunt's 0.2 gives 0.8 breath, a squeal's
    // 0.06 only 0.24.
    const Throat snout{.mouths = {{380, 5, 1}, {1350, 7, 0.9f}, {4300, 5, 0.3f}},
                       .breath = oink.rough * 4,
                       .rough = oink.rough,
                       .wide = {{0, 1}, {oink.seconds, 0.77f}}};
    return cry(oink.seconds, {{0, oink.from}, {oink.seconds, oink.to}}, snout, 0.03f, 0.08f);
}
static Clip pig(const char* name, const std::vector<Oink>& oinks) {
    // The recipe copies the list, because oinks only refers to a temporary that is gone once
    // main's statement ends.
    return {name, once, plain - 1, 1, [=] {
                Wave wave;
                for (const Oink& one : oinks) wave = wave + later(one.at, oink(one));
                return wave;
            }};
}

struct Bleater {
    Throat throat;
    float quavers, shake, bend = 0;  // how often a second the voice quavers, how far in loudness and in pitch
};
// The animal comes by value because its throat is changed below, and the constants that several
// clips share must stay as they are.
static Wave bleat(Bleater animal, float seconds, float from, float over, float to) {
    // The sheep starts at 260, reaches 315 after 0.255 of its 0.85 seconds and sinks to 290. The
    // quaver is a factor around 1, so bend is a share of the pitch, and 0 leaves the pitch steady.
    const Curve song{{0, from}, {seconds * 0.3f, over}, {seconds, to}}, quaver = wobble(1, animal.bend, animal.quavers);
    const auto hz = [&](float t) { return song(t) * quaver(t); };
    // Set for each call, since the times scale with seconds; a wide given in a Bleater would be
    // overwritten here. The mouth is fully open just when the pitch peaks.
    animal.throat.wide = {{0, 0.6f}, {seconds * 0.3f, 1}, {seconds * 0.7f, 1}, {seconds, 0.75f}};
    // Centre and depth add up to 1, so the quaver only takes loudness away: the sheep's 0.2 swings
    // between 0.6 and 1.
    return cry(seconds, hz, animal.throat, 0.05f, 0.15f) *
           wobble(1 - animal.shake, animal.shake, animal.quavers, 0.25f);
}

static const Bleater sheep{
    .throat = {.mouths = {{760, 5, 1}, {2200, 6, 0.3f}, {3300, 4, 0.3f}}, .limp = 0.5f}, .quavers = 11, .shake = 0.2f};
static const Bleater deer{
    .throat = {.mouths = {{820, 7, 1}, {1850, 5, 0.3f}, {3700, 6, 0.9f}}, .breath = 0.04f, .limp = 0.4f},
    .quavers = 11,
    .shake = 0.3f,
    .bend = 0.05f};
static const Bleater alpaca{.throat = {.mouths = {{440, 6, 1}, {1350, 6, 0.3f}, {3300, 4, 0.45f}}, .limp = 0.4f},
                            .quavers = 9.5f,
                            .shake = 0.26f,
                            .bend = 0.04f};
static const Bleater panda{
    .throat = {.mouths = {{860, 6, 1}, {1750, 5, 0.2f}, {3900, 4, 0.6f}}, .breath = 0.04f, .limp = 0.25f},
    .quavers = 13,
    .shake = 0.3f,
    .bend = 0.05f};

int main() {
    return family({
        pig("Se_Pig_1", {{0, 0.13f, 62, 68}, {0.31f, 0.15f, 66, 72}}),
        pig("Se_Pig_2", {{0, 0.1f, 64, 70}, {0.21f, 0.11f, 68, 74}, {0.42f, 0.14f, 72, 80}}),
        pig("Se_Pig_3", {{0, 0.32f, 55, 68}}),
        pig("Se_Pig_4", {{0, 0.17f, 80, 74}, {0.33f, 0.2f, 85, 72}}),
        pig("Se_Pig_5", {{0, 0.22f, 60, 110}}),
        pig("Se_Pig_6", {{0, 0.12f, 70, 80}, {0.2f, 0.2f, 400, 640, 0.06f}, {0.46f, 0.14f, 70, 76}}),
        pig("Se_Pig_7", {{0, 0.3f, 28, 34}, {0.4f, 0.14f, 66, 72}}),
        pig("Se_Pig_8", {{0, 0.12f, 66, 72}, {0.24f, 0.12f, 66, 76}, {0.46f, 0.24f, 450, 900, 0.06f}}),

        {"Se_Sheep", once, plain, 0.5f, [] { return bleat(sheep, 0.85f, 260, 315, 290); }},
        {"Se_Cow", once, plain + 1, 1,
         [] {
             const Throat throat{.mouths = {{420, 7, 1}, {1200, 5, 0.6f}},
                                 .rough = 0.01f,
                                 .limp = 0.12f,
                                 .wide = {{0, 0.75f}, {0.4f, 1}, {0.9f, 1}, {1.3f, 0.75f}}};
             // The swell starts to fade at 1.3 - 0.4 = 0.9, the moment when pitch and mouth begin
             // to fall too. Move one of these times and the others should follow.
             return cry(1.3f, {{0, 110}, {0.35f, 170}, {0.9f, 170}, {1.3f, 100}}, throat, 0.2f, 0.4f);
         }},
        {"Se_Deer_1", once, plain - 2, 0.2f, [] { return bleat(deer, 0.36f, 380, 430, 450); }},
        {"Se_Deer_2", once, plain - 2, 0.2f, [] { return bleat(deer, 0.5f, 345, 430, 380); }},
        {"Se_Alpaca_1", once, plain - 2, 0.8f, [] { return bleat(alpaca, 0.7f, 233, 247, 220); }},
        {"Se_Alpaca_2", once, plain - 2, 1, [] { return bleat(alpaca, 0.55f, 220, 233, 280); }},
        {"Se_Alpaca_3", once, plain - 2, 0.5f, [] { return bleat(alpaca, 0.45f, 310, 285, 305); }},

        {"Se_Animal_Coin_Box_Cat", once, plain, 1,
         [] {
             // Here the resonances themselves move, which makes the vowels: they start far apart
             // at 400 and 3000, and end close together at 600 and 1100.
             const std::vector<Mouth> me_ow{{{{0, 400}, {0.2f, 880}, {0.45f, 880}, {0.68f, 600}}, 7, 1},
                                            {{{0, 3000}, {0.2f, 2150}, {0.45f, 2150}, {0.68f, 1100}}, 7, 1.2f}};
             return cry(0.68f, {{0, 370}, {0.2f, 570}, {0.57f, 500}, {0.68f, 480}}, {me_ow}, 0.08f, 0.25f);
         }},
        {"Se_Animal_Coin_Box_Panda", once, plain, 1,
         [] { return bleat(panda, 0.24f, 430, 465, 400) + later(0.32f, bleat(panda, 0.4f, 410, 440, 380)); }},
    });
}
