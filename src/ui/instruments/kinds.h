#pragma once
#include "audio/sound_ids.h"
#include "ui/instruments/body.h"

// What differs from one instrument to the next.
struct Instrument_Kind {
    Instrument_Body& (*build)(Obj Parent);
    bool (*played)(int State);        // the player is at it
    const Sound_Ids::Melody_* notes;  // none: those of the voice that is chosen
    int goal_Play;
    int goal_Melody = -1;  // only keyboards have one: melodies can be played along on them
    enum Arrows { none, held, stepping } arrows = none;
    bool fades = false;  // a note of a melody is not cut off at its end: it dies away by itself
    bool rings = false;  // nor is the last one when the melody is
    bool marks = false;  // its keys can show their names
    int lane = 16;       // the width of a white key
    bool sharps = true;  // it has lanes for them

    bool Term__Keyboard() const { return goal_Melody >= 0; }
    static const Instrument_Kind& Open();
    static bool Term__Played();        // it is open, and the player has not left it
    static bool Term__Melody_Asked();  // the current goal is a melody on the open one
};

// The open instrument's notes, here and in the room.
struct Instrument_Notes {
    static constexpr int offset = 20;  // tiles beyond their view from which others still hear them

    static const Sound_Ids::Melody_& Ids();
    static int Place(Note);  // in `self` and `other`
    static void Play(Note, const Sound_Ids::Melody_& = Ids());
    static void Stop(Note);
};

// What the piano can sound like, in the order of its menu.
struct Piano_Voice {
    std::string_view name;  // as it is stored
    int text;
    const Sound_Ids::Melody_* notes;

    static std::span<const Piano_Voice> All();
    static const Piano_Voice& Chosen();
};
