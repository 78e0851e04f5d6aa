#pragma once
#include <span>
#include <string>
#include <string_view>

#include "audio/sound_ids.h"

struct Source;

struct Sound_Id : Sound_Ids {
    Melody_Ids _melody;
};

// All sounds, by id. Each start has a channel of its own, which lives as long as it sounds. At volume 1 a sound is as
// loud as its recipe in content/sounds/ says. The player's setting for music, sounds or noise takes effect at once.
// Wrong ids are silent.
struct _Sound {
    static constexpr Sound_Id _id{numbered<Sound_Ids>(), numbered<Melody_Ids>()};
    static constexpr struct { int chinese, english, japanese, korean, number; } _voice{0, 1, 2, 3, 4};
    static constexpr float covered_Offset = 0.3f;  // music and noise behind something that covers the game

    static void Init();
    static void _Update();  // once a frame
    static void Clear();    // before another scene

    // Beside those of this id that still sound; or in the place of the first of them, and in step with another id.
    static void Play(int Sound_Id, float Vol = 1, bool Is_Loop = false);
    static void Restart(int Sound_Id, float Vol = 1, bool Is_Loop = false, int With = -1);
    static void Play_Loop(int Sound_Id, float Vol, float Loop_Time);  // starts anew every Loop_Time seconds
    // What has no id (engine/samples.h) is as loud as the player's setting for sounds says, too.
    static Source Say(std::span<const float> Samples, int Per_Second, float Vol);
    static void Fade(int Sound_Id, float Time, float Vol,
                     bool End_Stop = false);  // all of this id, from where they are
    static void Stop(int Sound_Id) { Fade(Sound_Id, 0.025f, 0, true); }

    static int Playing(int Sound_Id);   // in how many channels
    static float Volume(int Sound_Id);  // of the first, before the player's setting; 0 if there is none
    static int Position(int Sound_Id);  // of the first, in samples
    static bool Started_Over(int Sound_Id, int& Sample);  // has the loop begun again? Sample is the asker's memory

    // ---- clips.cpp
    static int Id(std::string_view name);              // "se.tap"; -1 if there is none
    static std::string Clip(int Sound_Id);             // its file; empty if it is missing
    static float Beside_Clip(int Sound_Id);            // how loud it is beside that, if it is borrowed; otherwise 1
    static std::string Report(std::string_view name);  // does it play, and where? empty if there is no such sound
};
extern struct _Sound _Sound;

static_assert(_Sound::_id.se.tap == 8 && _Sound::_id.se.eat == 63 && _Sound::_id.se.umberlla.open == 88);
static_assert(_Sound::_id.se.horse.roar == 186 && _Sound::_id.se.text == 220 &&
              _Sound::_id.se.vibraphone.other[36] == 2000);
static_assert(_Sound::_id.se.easter_Egg.chickren == 2041 && _Sound::_id.noise.desert == 2046 &&
              _Sound::_id.number == 2047);
static_assert(_Sound::_id._melody.c_5 == 15 && _Sound::_id._melody.number == 37);
