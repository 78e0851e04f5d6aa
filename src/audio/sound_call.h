#pragma once
#include <cstdint>

#include "audio/sound.h"

struct Sound_Times {    // in seconds
    float turn = 0.5f;  // to rise, to fall, or from one start to the next
    float end = 0.5f;   // to silence, once it is stopped
};

// A sound as the game plays it. sound->Jump() starts it, sound->Fan.Stop() ends one that goes on. A sound with takes,
// notes or makers is called with the id of one: sound->Pig(_Sound::_id.se.pig._3),
// sound->Piano(_Sound::_id.se.piano.self[note]).
struct Sound_Call {
    // ---- sound_manager.cpp
    enum Way : std::uint8_t {
        once,   // beside its last one, if that still sounds
        again,  // cuts its last one short
        more,   // a loop; each call adds one
        loop,
        rise,  // a loop that comes out of silence
        beat,  // starts over and over
        fall,  // dies away
        fall_Loop,
        hold,  // a loop that a new call keeps alive
        blow,  // a loop that a new call starts again only if it was already going away
    };
    short first, last;
    float volume = 1;  // of the sound's own
    Way way = once;
    Sound_Times times;

    template <class Ids>
    constexpr Sound_Call(const Ids& ids, Way way = once, Sound_Times times = {})
        : first(static_cast<short>(first_of(ids))), last(static_cast<short>(last_of(ids))), way(way), times(times) {}

    // Borrows another's sound, once, at a volume of its own.
    constexpr Sound_Call(int lender, float volume) : first(static_cast<short>(lender)), last(first), volume(volume) {}

    void operator()() const { (*this)(first); }
    void operator()(int I) const;
    void Stop() const { Stop(first); }
    void Stop(int I) const;
};
