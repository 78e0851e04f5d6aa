#pragma once
#include "audio/ambient.h"
#include "audio/music.h"
#include "audio/sound_calls.h"
#include "core/base_constants.h"
#include "engine/object.h"

// The sounds of the main scene. Called by name, they are always heard: mag->sound->Jump().
struct Sound__Manager : Sound_Calls, Sound_Instruments, Sound_Calls_Here, Music, Ambient {
    static constexpr int display_Offset = Constants::display_Offset_Standard;
    static constexpr int display_Offset_Loud = 10;  // a door bell and a horn carry further

    Obj obj;

    // Called by id: not while the player covers the ears, and only instruments while one mutes the rest.
    void Play(int I) { Play_(I); }
    void Play_(int I);
    void Stop(int I);
    void Play(int I, Vec2 Pos_World, int Offset = display_Offset);        // if that is on this screen, or so near it
    void Play__Send(int I, Vec2 Pos_World, int Offset = display_Offset);  // and on those of the others in the room
};
