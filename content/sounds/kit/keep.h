#pragma once
#include <string>

#include "wave.h"

// From a recipe to a file of the game: levels, checks, compression.

using Sound = std::vector<Wave>;  // one wave for each ear, or one for both

enum Kind {
    once,
    ring,  // repeats: its end flows into its start
    wide,  // a ring that differs from ear to ear
};

// How loud the player hears a sound is said by `heard` alone. Its file may be louder, so that a quiet sound stays fine
// in it, and then tells the game to play it at this volume.
struct Clip {
    const char* name;
    Kind kind;
    float heard;  // in dB
    float volume;
    std::function<Wave()> make;
};

// Makes every clip of a family. Ends the program with a message if one is not fit to be heard.
int family(const std::vector<Clip>&);

// Writes Sound/audio_NAME.ogg, which the game finds by the id's name, and listens to what came out.
void keep(const std::string& name, Sound, float heard, float volume, bool repeats);
