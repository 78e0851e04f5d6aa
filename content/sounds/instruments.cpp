// The instruments that players play: 37 notes each, from C2 to C5 as their keys are named.
#include <algorithm>
#include <cmath>
#include <cstdio>

#include "kit/score.h"
#include "kit/things.h"

// Renders one instrument for each run, the one that the first argument names, into a file for each
// of its 37 notes. `main` finds its row in `players` and takes every note either from the row's
// own `make` or from a note of the sound fonts, mixed down to one wave. A repeating note then goes
// through `steady`, which cuts a loop out of it, and `keep` levels, checks and writes the result.
// The keys run from 48 to 84 before a row's `shift` moves them.
constexpr int notes = 37, lowest = 48;  // the middle row of keys begins at the middle c

// c_2, c_2_Sharp ...
static std::string note_name(int note) {
    static const char* const letters[] = {"c", "c#", "d", "d#", "e", "f", "f#", "g", "g#", "a", "a#", "b"};
    const char* letter = letters[note % 12];
    // Counts from the lowest key, not from the real octave: note 0 is c_2, note 13 is c_3_Sharp
    // and note 36 is c_5. A shift of the instrument leaves these names alone.
    return std::string(1, letter[0]) + "_" + std::to_string(2 + note / 12) + (letter[1] ? "_Sharp" : "");
}

// A few whole turns out of the middle of a long note, its end blended into its start.
static Wave steady(const Wave& wave, float hz) {
    // Whole turns, so that the wave is at the same point of its swing at both ends. At 440 Hz that
    // makes 660 turns in 1.5 s.
    const std::size_t turns = static_cast<std::size_t>(hz * 1.5f),
                      length = static_cast<std::size_t>(std::lround(turns * rate / hz)), blend = rate / 4;
    // Skips 0.8 s, past the attack, and goes on to the next rise through zero. The note has to
    // last for that, for the loop of up to 1.5 s and for the search between them, which the 4 s of
    // the trumpet allow.
    std::size_t start = rate * 4 / 5;
    while (!(wave[start - 1] <= 0 && wave[start] > 0)) ++start;
    Wave part(wave.begin() + start, wave.begin() + start + length);
    for (std::size_t i = 0; i < blend; ++i) {
        const float share = static_cast<float>(i) / blend;
        // The end fades over to the quarter second that lies before `start`. The last sample is
        // then almost `wave[start - 1]`, which `part[0]` follows by nature. Both stretches are
        // whole turns apart, so they swing together and don't cancel out.
        float& s = part[length - blend + i];
        s += share * (wave[start - blend + i] - s);
    }
    return part;
}

static Wave glass(int key) {
    // Low notes ring longer: 2.6 s at 440 Hz, but 5.2 s at 110 Hz, of which the strike keeps 3 s.
    const float hz = pitch(key), ring = 2.6f * std::sqrt(440 / hz);
    return room(strike(3, {{hz, 1, ring},
                           {hz * 1.003f, 0.4f, ring},
                           {hz * 2.76f, 0.22f, ring * 0.35f},
                           {hz * 5.4f, 0.12f, ring * 0.12f},
                           {hz * 8.9f, 0.05f, 0.05f}}),
                1, 0.1f);
}

static Wave wood(int key) {
    const float hz = pitch(key);
    Wave knock =
        strike(0.5f, {{hz, 1, 0.22f}, {hz * 1.51f, 0.35f, 0.1f}, {hz * 2.74f, 0.25f, 0.05f}, {hz * 4.1f, 0.1f, 0.03f}});
    return room(knock + low(noise(0.01f), 3000) * hit(0.0005f, 0.008f) * 0.5f, 0.4f, 0.08f);
}

// The pitch of the fonts' drums hardly follows the keys. So one blow, of 168 Hz or 67 Hz, is played as a faster or
// slower tape.
static Wave tom(int key) {
    static const Wave blow = one_note({117, 0, 0, 0}, 60, 3);
    return room(faster(blow, pitch(key) / 168), 0.7f, 0.08f);
}
static Wave taiko(int key) {
    static const Wave blow = one_note({116, 8, 0, 0}, 72, 3);
    const float hz = pitch(key);
    // The skin starts a fifth too high in frequency and settles fast: after 0.02 s it is about 7
    // percent above `hz`, after 0.1 s hardly at all.
    const Wave skin = tone(1, [=](float t) { return hz * (1 + 0.2f * std::exp(-50 * t)); }) * hit(0.002f, 0.7f);
    return room(faster(blow, hz / 67) * 6 + skin * 0.6f, 0.7f, 0.08f);
}

// `shift` counts in keys and changes what sounds, not what the file is called. `held` and `tail`
// are seconds. Rows with a `make` need neither them nor a program.
struct Player {
    const char* name;
    float volume;  // of the file, as in a Clip
    int program, bank = 0, shift = 0;
    double held = 2, tail = 1;
    Wave (*make)(int key) = nullptr;  // where a note of the fonts won't do
};

static const Player players[] = {
    {"Accordion", 0.3f, 23, 0, 0, 2.2, 0.2},  {"Agogo", 0.2f, 113, 0, 0, 0.6, 0.5},
    {"Bass", 0.8f, 33, 0, -24, 1.6, 0.4},     {"Bell", 0.4f, 14, 0, 0, 2.6, 0.8},
    {"Drum_Kit", 1, 0, 0, -12, 0, 0, tom},    {"Flute", 0.7f, 73, 0, 12, 2.2, 0.2},
    {"Guitar", 1, 24, 0, 0, 2, 0.5},          {"Harp", 1, 46, 0, 0, 2, 0.8},
    {"Hawaii", 0.8f, 24, 8, 0, 1.5, 0.5},     {"Horn", 0.7f, 60, 0, -12, 2.2, 0.2},
    {"India", 0.5f, 104, 0, 0, 1, 0.6},       {"Koto", 0.3f, 107, 0, 0, 2, 0.8},
    {"Music_Box", 0.5f, 10, 0, 12, 2, 0.8},   {"Organ", 0.4f, 19, 0, 0, 2, 0.8},
    {"Piano", 0.6f, 0, 0, 0, 2.6, 0.6},       {"Piano_Glass", 1, 0, 0, 0, 0, 0, glass},
    {"Saxophone", 0.4f, 65, 0, 0, 2.2, 0.2},  {"Shamisen", 0.5f, 106, 0, 0, 1.2, 0.5},
    {"Taiko", 0.8f, 0, 0, -12, 0, 0, taiko},  {"Temple_Block", 0.5f, 0, 0, 0, 0, 0, wood},
    {"Thailand", 0.3f, 15, 0, 0, 1.6, 0.6},   {"Trumpet_Play", 0.8f, 56, 0, 0, 4, 0.5},
    {"Vibraphone", 0.7f, 11, 0, 0, 2.6, 0.8},
};

int main(int, char** args) {
    for (const Player& player : players) {
        if (std::string(args[1]) != player.name) continue;
        const bool repeats = player.program == 56;
        for (int note = 0; note < notes; ++note) {
            const int key = lowest + note + player.shift;
            // Seeded anew for each note, so that its chance doesn't depend on the notes made
            // before it.
            luck(key);
            Wave wave;
            if (player.make) wave = player.make(key);
            else {
                const Sound both = play({player.program, player.bank, 0, repeats ? 0 : 0.08f},
                                        {{0, player.held, key, 0.8f}}, player.held, player.tail);
                wave = (both[0] + both[1]) * 0.5f;
                wave = repeats ? steady(wave, pitch(key))
                               : cut(std::move(wave), static_cast<float>(player.held + player.tail));
            }
            // The heard level is -25 dB throughout, so a smaller volume makes a louder file: 0.5
            // raises it by 6 dB.
            keep("Se_" + std::string(player.name) + "_" + note_name(note), {std::move(wave)}, -25, player.volume,
                 repeats);
        }
        return 0;
    }
    std::fprintf(stderr, "no instrument is called %s\n", args[1]);
    return 1;
}
