/*
 * Renders lists of notes through one FluidSynth synthesizer into two channels of float samples.
 * perform() turns beats into seconds and hands the notes to play(), while one_note() goes there
 * directly with its times already in seconds. play() sorts the strikes and releases by sample and
 * lets the synth write the stretches between them. The synth outlives the call, so each play()
 * resets it and chooses its instrument again. mix() and wrap() work on finished sounds.
 */
#include "score.h"

#include <algorithm>
#include <cmath>
#include <fluidsynth.h>
#include <stdexcept>

// Swing bends time within a beat only, so whole beats stay on the grid. At 120 beats a minute and
// a swing of 0.6, beat 1.25 gives 0.25 * 2 * 0.6 = 0.3, then 1.3 * 60 / 120 = 0.65 seconds.
double Time::seconds(double beat) const {
    double whole = std::floor(beat), part = beat - whole;
    part = part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing);
    return (whole + part) * 60 / beats_per_minute;
}

Notes moved(Notes notes, int keys, double beats) {
    for (Note& note : notes) {
        note.key += keys;
        note.at += beats;
    }
    return notes;
}

Notes operator+(Notes a, const Notes& b) {
    a.insert(a.end(), b.begin(), b.end());
    return a;
}

static fluid_synth_t* open_font() {
    fluid_settings_t* settings = new_fluid_settings();
    fluid_settings_setnum(settings, "synth.sample-rate", rate);
    fluid_settings_setnum(settings, "synth.gain", 0.5);
    fluid_settings_setint(settings, "synth.reverb.active", 0);
    fluid_settings_setint(settings, "synth.chorus.active", 0);
    fluid_settings_setint(settings, "synth.dynamic-sample-loading", 1);
    fluid_synth_t* synth = new_fluid_synth(settings);
    for (const char* font : {NOISES, INSTRUMENTS})  // the last one is asked first
        if (fluid_synth_sfload(synth, font, 0) < 0) throw std::runtime_error(std::string("cannot read ") + font);
    return synth;
}

Sound play(const Instrument& with, const Notes& notes, double seconds, double tail) {
    static fluid_synth_t* const synth = open_font();
    fluid_synth_system_reset(synth);
    const int channel = with.bank == 128 ? 9 : 0;
    fluid_synth_bank_select(synth, channel, with.bank);
    fluid_synth_program_change(synth, channel, with.program);
    // Controller 10 is the pan: -1 gives 1, 0 gives the middle 64 and 1 gives 127.
    fluid_synth_cc(synth, channel, 10, static_cast<int>(64 + 63 * with.pan));

    struct Event {
        std::size_t at;
        int key, force;  // no force: the key is let go
        // At the same sample releases sort before strikes, else the end of one note would silence
        // the next on the same key.
        bool operator<(const Event& b) const { return at != b.at ? at < b.at : force < b.force; }
    };
    std::vector<Event> events;
    for (const Note& note : notes) {
        const std::size_t at = static_cast<std::size_t>(std::max(0.0, note.at) * rate);
        // At least 1, since a force of 0 would mean a release.
        events.push_back({at, note.key, std::clamp(static_cast<int>(note.strength * 127), 1, 127)});
        events.push_back({at + static_cast<std::size_t>(note.length * rate), note.key, 0});
    }
    std::sort(events.begin(), events.end());

    std::size_t length = static_cast<std::size_t>((seconds + tail) * rate), now = 0;
    Sound sound(2, Wave(length));
    const auto go = [&](std::size_t to) {
        to = std::min(to, length);
        // Events at the same sample leave nothing to write, and at the end `now` would index past
        // the wave.
        if (to > now)
            fluid_synth_write_float(synth, static_cast<int>(to - now), &sound[0][now], 0, 1, &sound[1][now], 0, 1);
        now = std::max(now, to);
    };
    for (const Event& event : events) {
        go(event.at);
        if (event.force) fluid_synth_noteon(synth, channel, event.key, event.force);
        else fluid_synth_noteoff(synth, channel, event.key);
    }
    go(length);
    if (with.room > 0)
        for (int ear = 0; ear < 2; ++ear) {
            sound[ear] = room(std::move(sound[ear]), 1.8f, with.room, ear);
            // Off a ring room() appends its own echo time; this brings both ears back to the
            // promised length.
            sound[ear].resize(length);
        }
    return sound;
}

Wave one_note(const Instrument& with, int key, float seconds, float strength) {
    const Sound both = play(with, {{0, seconds * 0.9, key, strength}}, seconds, 0);
    return cut((both[0] + both[1]) * 0.5f, seconds);
}

Sound perform(const Instrument& with, Notes notes, const Time& time, double beats, double tail) {
    luck(with.program + 1);
    for (Note& note : notes) {
        // Taken before `at` is overwritten. With swing the length depends on the place: at 0.6 and
        // 60 beats a minute, the first half of a beat lasts 0.6 seconds, the second 0.4.
        const double end = time.seconds(note.at + note.length);
        note.at = time.seconds(note.at);
        note.length = end - note.at;
        note.at += chance(0, 0.012f);  // no player is a clock
        note.strength *= chance(0.92f, 1.05f);
    }
    return play(with, notes, time.seconds(beats), tail);
}

void mix(Sound& to, const Sound& sound, float strength) {
    // Lets an empty `to` serve as the start of a mix.
    to.resize(sound.size());
    for (std::size_t ear = 0; ear < sound.size(); ++ear)
        to[ear] = std::move(to[ear]) + Wave(sound[ear]) * Curve(strength);
}

void wrap(Sound& sound, double seconds) {
    const std::size_t length = static_cast<std::size_t>(std::lround(seconds * rate));
    for (Wave& wave : sound) {
        for (std::size_t i = length; i < wave.size(); ++i) wave[i - length] += wave[i];
        wave.resize(length);
    }
}
