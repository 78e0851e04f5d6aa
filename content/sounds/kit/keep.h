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

struct Clip {
    const char* name;
    Kind kind;
    float heard;   // how loud the player shall hear it, in dB
    float volume;  // the volume at which the game plays it
    std::function<Wave()> make;
};

// Makes every clip of a family. Ends the program with a message if one is not fit to be heard.
int family(const std::vector<Clip>&);

// Writes Sound/audio_NAME.ogg, which the game finds by the id's name, at this loudness and listens to what came out.
void keep(const std::string& name, Sound, float loudness, bool repeats);
