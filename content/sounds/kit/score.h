#pragma once
#include "keep.h"

// Music as text, played by the instruments of a sound font.

struct Note {
    double at, length;  // in beats until it is played, then in seconds
    int key;
    float strength;  // 0 to 1
};
using Notes = std::vector<Note>;

// "c5:2 e5 r g4+b4:1 | ...": c4 is the middle c, `#` or `b` stand behind the letter. `:` gives the length in eighths,
// which holds on until changed. `r` rests, `-` holds the note before, `+` joins a chord, `!` stresses a note. `|` ends
// a bar, which must be full.
Notes read(const std::string& text, float strength = 0.6f, int bar = 8);

struct Time {
    double beats_per_minute;
    double swing = 0.5;  // where the second eighth of a beat falls
    double seconds(double beat) const;
};

struct Instrument {
    int program, bank = 0;
    float pan = 0;       // -1 left, 1 right
    float room = 0.15f;  // how much of the room is heard
};

Notes moved(Notes, int keys, double beats = 0);
Notes operator+(Notes, const Notes&);

// Plays the notes and lets them ring on for `tail` seconds behind `seconds`.
Sound play(const Instrument&, const Notes&, double seconds, double tail);
// A drum of the kit, or a noise that the second font has recorded: {125, 1} is an engine, {122, 4} a stream.
Wave one_note(const Instrument&, int key, float seconds, float strength = 0.85f);
Sound perform(const Instrument&, Notes, const Time&, double beats, double tail = 4);
void mix(Sound& to, const Sound&, float strength = 1);
// What rings on behind the end is laid over the start.
void wrap(Sound&, double seconds);
