// What is always in the air: weather, and the places in the morning and at night.
#include "kit/score.h"
#include "kit/speech.h"
#include "kit/things.h"

// Makes rain, thunder and the long ambience of field, city and desert. Most of it lies on a bed of
// noise with a drifting filter, over which small events are strewn: drops, birds, crickets, cars,
// voices. What both ears must hear at the same moment is made inside shared, which reseeds the
// random numbers and afterwards gives each ear its own again; around builds on that and adds a
// nearness for each event. Hence the order in which chance is called matters, and moving a draw
// into or out of shared changes what the ears have in common.
constexpr float long_ = 24;  // ambience repeats so late that no one waits for it

static Wave rain(float seconds, float per_second, float hz) {
    const auto tap = [=] {
        // Squaring makes soft drops more common than loud ones: the range 0.2 to 1 becomes 0.04 to
        // 1.
        return click(hz * chance(0.5f, 2.2f), chance(0.002f, 0.006f)) * std::pow(chance(0.2f, 1), 2.f);
    };
    return low(scatter(seconds, per_second, tap), 5500) +
           low(band(noise(seconds), drift(hz * 0.8f, hz * 0.1f, seconds, 6), 0.4f), hz * 1.7f) * 0.22f;
}

// A breeze: air whose strength and colour wander.
static Wave wind(float seconds, float hz, float depth) {
    const Curve strength = drift(0.6f, 0.4f, seconds, 6);
    // The floor of 0.08 keeps the breeze from dying altogether when the strength wanders low.
    return band(noise(seconds), drift(hz, hz * depth, seconds, 7), 1.1f) *
           [=](float t) { return std::max(0.08f, strength(t)); };
}

static Wave song(float hz, int notes) {  // a bird somewhere in the trees
    Wave wave;
    float at = 0;
    for (int i = 0; i < notes; ++i) {
        const float from = hz * chance(0.85f, 1.2f), to = hz * chance(0.85f, 1.25f), time = chance(0.06f, 0.16f);
        // The swell takes 0.2, 0.2 and 0.6 of the note's time, so it fits a note of any length.
        wave = wave + later(at, tone(time, {{0, from}, {time, to}}) * swell(time * 0.2f, time * 0.2f, time * 0.6f));
        at += time + chance(0.03f, 0.12f);
    }
    return room(low(wave, 6000), 1, 0.4f) * chance(0.25f, 1);
}

static Wave cricket(float hz, int chirps) {  // it keeps its own time, and leaves some out
    const auto chirp = [=] {
        Wave wave;
        for (int i = 0; i < 3; ++i)
            wave =
                wave + later(i * 0.046f, tone(0.032f, {{0, hz}, {0.032f, hz * 0.95f}}) * swell(0.01f, 0.006f, 0.016f));
        return wave;
    };
    Wave song = hush(long_);
    // Each chirp has its own slot: 40 chirps in 24 seconds stand 0.6 apart, and chance delays one
    // by no more than 7% of that. About a fifth of the slots stay empty.
    for (int i = 0; i < chirps; ++i)
        if (chance() < 0.8f) add(song, event(chirp), (i + chance(0, 0.07f)) * long_ / chirps, chance(0.7f, 1));
    return song;
}

// Both ears hear the same gusts, birds and cars, each through air of its own. Make that air first: it takes so much
// luck that the ears, which start alike, have parted.
static Wave shared(unsigned seed, const std::function<Wave()>& make) {
    // Drawn before the common seed is set. Drawn after it, the number would be the same for both
    // ears, and whatever follows would be alike too.
    const unsigned own = static_cast<unsigned>(chance(0, 2e9f));
    luck(seed);
    Wave made = make();
    luck(own);
    return made;
}

// Such things happen here and there, mostly nearer to one ear.
static Wave around(float per_second, const std::function<Wave()>& thing) {
    // The half rounds to the nearest whole number: 0.4 a second gives 9.6 and so 10 events, 0.06
    // gives 1.44 and so a single one.
    std::vector<float> near(static_cast<std::size_t>(long_ * per_second + 0.5f));
    // Drawn outside shared, so the ears agree on when a thing happens but not on how near it is.
    for (float& one : near) one = chance(0.15f, 1);
    // The count is also the seed. Two things with equal counts in one ambience would start from
    // the same luck, so their rates should round to different counts.
    return shared(static_cast<unsigned>(near.size()), [&] {
        Wave wave = hush(long_);
        for (float strength : near) add(wave, event(thing), chance(0, long_), strength);
        return wave;
    });
}

static Wave passing(float hz) {  // a car, some streets away
    // The car is made at the first call and kept; later ones only change its speed, tone and
    // loudness. The swell's 1.5, 0.5 and 2 fill its 4 seconds.
    static const Wave near = event([] { return one_note({125, 3}, 55, 4) * swell(1.5f, 0.5f, 2); });
    return low(faster(near, chance(0.55f, 1)), hz) * chance(8, 20);
}

// Somebody talks, in a language that nobody knows.
static Wave chat() {
    static const char *syllables[] = {"pi", "mo", "la", "ne", "sho", "ra", "ti", "mu", "ke", "da", "wi", "so"},
                      *voices[] = {"f2", "m3", "f4", "m1", "m7", "f5"};
    std::string words;
    for (int i = 0; i < 14; ++i) {
        // Cutting off the fraction leaves 0 to 11, one for each of the twelve syllables. A longer
        // list needs a higher limit here, as the voices do below.
        words += syllables[static_cast<int>(chance(0, 11.9f))];
        // Only the fifth and tenth syllables can be followed by a comma; other breaks are spaces.
        if (chance() < 0.4f) words += i % 5 == 4 ? ", " : " ";
    }
    const std::string voice = voices[static_cast<int>(chance(0, 5.9f))],
                      pitch = std::to_string(static_cast<int>(chance(30, 65)));
    return room(low(speech("-v it+" + voice + " -s 170 -p " + pitch, words), 1800), 0.8f, 0.3f);
}

static Wave bicycle_bell() {
    Wave ring;
    // The whole division puts a pause after six strokes: the sixth falls at 0.175, the seventh at
    // 0.21 + 0.25 = 0.46.
    for (int i = 0; i < 12; ++i)
        ring = ring + later(i * 0.035f + i / 6 * 0.25f,
                            strike(0.7f, {{2350, 1, 0.5f}, {2372, 0.6f, 0.5f}, {5900, 0.3f, 0.2f}}) * chance(0.6f, 1));
    return room(low(ring, 5000), 1, 0.5f);
}

int main() {
    return family({
        {"Se_Rain_Small", wide, soft - 4, 0.6f, [] { return rain(12, 260, 2600); }},
        {"Se_Rain_Large", wide, soft, 0.3f, [] { return rain(12, 700, 1900) + low(noise(12), 350) * 0.35f; }},
        {"Se_Thunder", once, loud, 1,
         [] {
             const auto spark = [] {
                 return band(noise(0.06f), 2600 * chance(0.5f, 1.5f), 0.7f) * hit(0.002f, 0.05f) * chance();
             };
             Wave peals = hush(5.5f);
             for (float at : {0.f, 0.5f, 0.7f, 1.5f, 2.4f, 2.7f, 3.6f, 4.3f}) {
                 const float time = chance(0.3f, 0.7f);
                 // Not a sound but a curve of loudness: a constant level shaped by a hit, by which
                 // the roll is multiplied below. The latest peal ends by 4.3 + 0.1 + 0.7 = 5.1,
                 // within the 5.5 of the wave.
                 add(peals, Wave(static_cast<std::size_t>(time * rate), chance(0.3f, 1)) * hit(0.3f * time, time),
                     at + chance(0, 0.1f));
             }
             const auto strength = [&](float t) {
                 // The 0.07 lets the thunder rumble on between peals, and the whole sinks to about
                 // 37% after 3 seconds.
                 return (0.07f + peals[static_cast<std::size_t>(t * rate)]) * std::exp(-t / 3);
             };
             const Wave crack = scatter(0.34f, 80, spark) * swell(0.13f, 0, 0.2f);
             const Wave roll = low(noise(5.5f), 256, 0.8f) * 3 + low(noise(5.5f), {{0, 800}, {3, 400}}, 0.5f) * 2;
             return room(crack * 0.15f + cut(roll * strength, 5.5f), 2.5f, 0.13f);
         }},

        {"Noise_Field_Morning", wide, faint - 2, 0.09f,
         [] {
             // The cast leaves two to six notes for a song.
             const auto bird = [] { return song(chance() < 0.5f ? 3100 : 4200, static_cast<int>(chance(2, 7))); };
             // Made before the birds on purpose: its draws set the ears apart before around picks
             // their strengths.
             const Wave air = wind(long_, 500, 0.3f) * 0.35f;
             return air + around(0.4f, bird) * 0.45f;
         }},
        {"Noise_Field_Night", wide, faint - 4, 0.06f,
         [] {
             const Wave air = wind(long_, 320, 0.3f) * 0.05f;
             Wave all;
             for (int who = 0; who < 3; ++who) {
                 const float near = chance();
                 // `who` is the seed and also sets pitch and pace: 4500, 4320 and 4140, with 40,
                 // 36 and 32 chirps. So the three drift against each other.
                 all = all + shared(who, [=] { return cricket(4500 - 180 * who, 40 - 4 * who); }) * near;
             }
             return air + room(all, 1, 0.1f);
         }},
        {"Noise_City_Morning", wide, faint + 1, 0.2f,
         [] {
             const Wave hum = low(noise(long_), drift(240, 60, long_, 9)) * 0.5f;
             const auto car = [] { return passing(2500); };
             return hum + around(0.7f, car) + around(0.5f, chat) * 0.25f + around(0.06f, bicycle_bell) * 0.03f;
         }},
        {"Noise_City_Night", wide, faint - 1, 0.25f,
         [] {
             const Wave hum = low(noise(long_), drift(170, 40, long_, 9)) * 0.3f;
             return hum + around(1, [] { return passing(600); }) * 0.5f +
                    around(0.2f, [] { return passing(1600); }) * 0.7f;
         }},
        {"Noise_Desert", wide, faint - 2, 1,
         [] {
             const Wave gust = shared(1, [] {
                 return scatter(long_, 1.8f, [] {
                     const float time = chance(0.4f, 2);
                     return Wave(static_cast<std::size_t>(time * rate), chance(0.1f, 1)) *
                            swell(time * 0.35f, 0, time * 0.65f);
                 });
             });
             const Wave flutter = low(noise(long_), 4);
             const auto strength = [&](float t) {
                 const std::size_t i = static_cast<std::size_t>(t * rate) % gust.size();
                 // Neither factor reaches zero: between gusts at least 0.15 × 0.3 = 0.045 of the
                 // wind remains.
                 return (0.15f + 0.85f * gust[i]) * std::max(0.3f, 1 + 27 * flutter[i]);
             };
             // The howl's pitch follows the strength that also sets its loudness, so it rises as
             // the gust swells: a strength of 1 gives 850.
             const auto howl = [&](float t) { return 700 + 150 * strength(t); };
             return (low(noise(long_), 300, 0.6f) + band(noise(long_), howl, 2.5f) * 0.6f) * strength;
         }},
    });
}
