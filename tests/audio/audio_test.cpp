/*
 * Checks the mixer and the sounds built on it, mostly by stepping time frame by frame, so that
 * positions, volumes and counts can be compared after a known span. The fixture starts each test
 * with no sound playing and the device closed. Tests of the mixer use play() on tones written to a
 * folder of their own, and where the samples themselves matter a disk device records them. Others
 * ask a Sound__Manager for sounds and read the outcome back through _Sound, whose state outlives a
 * single test.
 */
#include <SDL.h>
#include <gtest/gtest.h>
#include <sndfile.h>

#include <cmath>
#include <filesystem>
#include <set>

#include "audio/sound_manager.h"
#include "character/states/ids.h"
#include "core/main.h"
#include "core/state_ids.h"
#include "engine/audio.h"
#include "engine/file.h"
#include "engine/frame.h"
#include "tests/comes.h"

namespace {

constexpr auto& id = _Sound::_id;

struct Sounds : testing::Test {
    // The process id keeps test processes that run side by side out of each other's files.
    std::string folder = testing::TempDir() + "pimo-audio-" + std::to_string(::getpid());
    Sounds() {
        // Replaces the driver that open_device may have set in an earlier test. SDL reads it when
        // audio is opened, so it has to be set before.
        SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
        folder_make(folder);
        _Sound::Clear();  // whatever another scene left playing
        audio_close();
    }
    ~Sounds() override {
        _Sound::Clear();
        // The device goes before the folder, since the disk driver writes into it.
        audio_close();
        folder_remove(folder);
    }
    // A tone whose end flows into its start. It is kept twice as loud as it is played.
    std::string tone(int length, int turns) const {
        // The length alone names the file, so two tones of one length within a test would share
        // it, whatever their turns.
        const std::string path = folder + "/" + std::to_string(length) + ".wav";
        SF_INFO info{.frames = 0, .samplerate = 44100, .channels = 1, .format = SF_FORMAT_WAV | SF_FORMAT_PCM_16};
        SNDFILE* file = sf_open(path.c_str(), SFM_WRITE, &info);
        sf_set_string(file, SF_STR_COMMENT, "0.5");
        for (int i = 0; i < length; ++i) {
            // A whole number of waves fits into the length, so the sample after the last would
            // equal the first. 4410 samples with 20 turns make 220.5 samples a wave, 200 Hz at
            // this rate.
            const float sample = std::sin(static_cast<float>(i * turns) / static_cast<float>(length) * 6.2831853f);
            sf_write_float(file, &sample, 1);
        }
        sf_close(file);
        return path;
    }
    // What a device would get is written to this file, faster than it would be heard.
    static void open_device(const std::string& heard) {
        SDL_setenv("SDL_AUDIODRIVER", "disk", 1);
        SDL_setenv("SDL_DISKAUDIOFILE", heard.c_str(), 1);
        SDL_setenv("SDL_DISKAUDIODELAY", "1", 1);
        audio_open();
    }
    // Until the device has got so many samples more.
    static void hear(const std::string& heard, std::uintmax_t samples) {
        // The file has to exist by now, as file_size throws without it.
        const auto size = [&] { return std::filesystem::file_size(heard); };
        // Counted from the size at the call, with two channels of floats: 4410 samples are 35280
        // bytes.
        const std::uintmax_t enough = size() + samples * 2 * sizeof(float);
        // A failed ASSERT leaves only this function, the calling test runs on.
        ASSERT_TRUE(comes([&] { return size() >= enough; }));
    }
    static void frames(float seconds) {
        // Adds up frame times instead of watching the clock.
        for (float time = 0; time < seconds; time += frame_time()) _Sound::_Update();
    }
};

TEST_F(Sounds, MoveWithTheFrameTimeWhereNothingIsHeard) {
    // The clip lasts one and a half steps, so the second frame passes its end. At 60 frames a
    // second a step is 735 samples and the clip 1102, which puts the loop at 1470 - 1102 = 368.
    const int step = static_cast<int>(std::lround(frame_time() * 44100));
    const std::string clip = tone(step + step / 2, 3);
    const Source loop = play(clip, 1, true), once = play(clip, 1), missing = play(folder + "/none.ogg", 1);
    audio_frame();
    EXPECT_EQ(loop.position(), step);
    EXPECT_FALSE(missing.playing());
    // With loop as its partner it takes over that position instead of starting at 0.
    const Source joined = play(clip, 0, true, loop);
    audio_frame();
    EXPECT_EQ(loop.position(), step * 2 - (step + step / 2));
    EXPECT_EQ(joined.position(), loop.position());
    EXPECT_FALSE(once.playing());
}

TEST_F(Sounds, LoopAndEndWithoutAClick) {
    const std::string heard = folder + "/heard";
    open_device(heard);
    const std::string clip = tone(4410, 20);
    const Source loop = play(clip, 0.4f, true), in_step = play(clip, 0, true, loop);
    ASSERT_TRUE(comes([&] { return loop.position() > 0; }));
    hear(heard, 3 * 4410);
    in_step.volume(0.2f);
    hear(heard, 4410);
    loop.stop();
    in_step.stop();
    // Another tenth of a second lets the stopped tones die away before the device closes, so the
    // last sample can be expected to be 0.
    hear(heard, 4410);
    audio_close();

    const std::string bytes = file_read(heard).value_or("");
    std::vector<float> out(bytes.size() / sizeof(float));
    std::memcpy(out.data(), bytes.data(), out.size() * sizeof(float));
    float top = 0, jump = 0;
    // The two channels alternate, so the sample before on the same side is two places back.
    for (std::size_t i = 2; i < out.size(); ++i) {
        top = std::max(top, std::abs(out[i]));
        jump = std::max(jump, std::abs(out[i] - out[i - 2]));
    }
    EXPECT_NEAR(top, 0.6f, 0.01f);  // both swing together
    // The steepest step of a wave 0.6 high and 220.5 samples long is 0.6 * 6.28 / 220.5, about
    // 0.017. A wave cut off near its top would leap far beyond 0.03.
    EXPECT_LT(jump, 0.03f);
    EXPECT_EQ(out.back(), 0);
}

TEST_F(Sounds, AreHeardFromADeviceThatComesLater) {
    const std::string place = folder + "/later", heard = place + "/heard";
    // The folder does not exist yet, so the disk driver cannot create its file.
    open_device(heard);
    const Source loop = play(tone(4410, 20), 0.4f, true);
    audio_frame();
    EXPECT_GT(loop.position(), 0);  // unheard it goes on
    folder_make(place);
    // The device is expected to be tried again within these frames, now that its folder is there.
    for (int i = 0; i < 200; ++i) audio_frame();
    EXPECT_TRUE(comes([&] {
        const std::string bytes = file_read(heard).value_or("");
        return std::ranges::any_of(bytes, [](char byte) { return byte != 0; });
    }));
}

TEST_F(Sounds, HaveAClipEach) {
    // Collected first, so that one failure lists all ids without a clip.
    std::vector<int> missing;
    for (int i = 0; i < id.number; ++i)
        if (_Sound::Clip(i).empty()) missing.push_back(i);
    EXPECT_EQ(missing, std::vector<int>{});
    EXPECT_EQ(_Sound::Id("se.tap"), id.se.tap);
}

TEST_F(Sounds, PlayInTheirOwnWay) {
    Sound__Manager sound;
    for (int i = 0; i < 40; ++i) sound.Play_(id.se.jump);
    EXPECT_EQ(_Sound::Playing(id.se.jump), 16);  // however many a peer asks for
    // Asking twice tells the kinds apart: fans add up, the test card and a piano key stay single,
    // and Piano turns down a flute.
    for (int i = 0; i < 2; ++i) {
        sound.Fan();
        sound.Tv__Test_Card();
        sound.Piano(id.se.piano.self[3]);
        sound.Piano(id.se.flute.self[3]);
    }
    EXPECT_EQ(_Sound::Playing(id.se.fan), 2);
    EXPECT_EQ(_Sound::Playing(id.se.tv_Test_Card), 1);
    EXPECT_EQ(_Sound::Playing(id.se.piano.self[3]), 1);
    EXPECT_EQ(_Sound::Playing(id.se.flute.self[3]), 0);
    sound.Fly();
    // Long enough for the jumps to run out, while fly goes on until it is stopped.
    frames(5);
    EXPECT_EQ(_Sound::Playing(id.se.jump), 0);
    EXPECT_EQ(_Sound::Playing(id.se.fly), 1);
    sound.Fly.Stop();
    sound.Stop(id.se.fan);
    frames(0.6f);
    EXPECT_EQ(_Sound::Playing(id.se.fly) + _Sound::Playing(id.se.fan), 0);

    // A whistle that fades is blown anew, one at full strength goes on.
    const int whistle = id.se.whistle.other;
    sound.Whistle(whistle);
    frames(0.1f);
    // The whistle has moved off 0 by now, otherwise going on and starting anew would look the
    // same.
    const int place = _Sound::Position(whistle);
    sound.Whistle(whistle);
    EXPECT_EQ(_Sound::Position(whistle), place);
    sound.Whistle.Stop(whistle);
    frames(0.1f);
    sound.Whistle(whistle);
    EXPECT_EQ(_Sound::Position(whistle), 0);
    EXPECT_EQ(_Sound::Volume(whistle), 1);
}

TEST_F(Sounds, ChosenByIdArePlayedIfTheyMayBe) {
    Sound__Manager sound;
    const auto plays = [&](int I) {
        // Cleared first, so that the 1 can only come from this call.
        _Sound::Clear();
        sound.Play_(I);
        return _Sound::Playing(I) == 1;
    };
    for (const int I : {id.se.tap, id.se._eat.bread, id.se.kendama, id.se.horse.stamp, id.se.pig._8, id.se.clappings[3],
                        id.se.thunder, id.se.vibraphone.other[36], id.se._drum_Kit.other.tom_Small, id.se._taiko.ka,
                        id.se.crocodile_Dentist.open})
        EXPECT_TRUE(plays(I)) << I;
    // Turned down are numbers outside the ids, such as -1 and id.number, but also real ids, such
    // as the music.
    for (const int I : {-1, id.bgm.theme, id.se.save, id.se.rain_Small, id.se.river, id.se.umberlla.rain,
                        id.se.inertia_Ball, id.se.text, id.se.dice, id.noise.desert, id.number, 1 << 30})
        EXPECT_FALSE(plays(I)) << I;
}

TEST_F(Sounds, MusicChangesAPartWithEachTurn) {
    Sound__Manager sound;
    const auto& parts = id.bgm.gameplay;
    // Exactly one of the five parts may accompany the piano. With none playing the result is 0.
    const auto part = [&] {
        int playing = 0, found = 0;
        for (const int I : {parts.bass, parts.cello, parts.glockenspiel, parts.synth, parts.violin})
            if (_Sound::Playing(I)) {
                ++playing;
                found = I;
            }
        EXPECT_EQ(playing, 1);
        return found;
    };
    const auto turn = [&] {
        int place = 0;
        int frame = 0;
        // The limit keeps a piano that never starts over from hanging the test.
        for (; frame < 20000 && !_Sound::Started_Over(parts.piano, place); ++frame) {
            sound.Bgm__Gameplay__Update();
            _Sound::_Update();
        }
        EXPECT_LT(frame, 20000) << "the music stands still";
        // The turn came with the last _Update, so the manager needs one more call of its own to
        // notice it and change the part.
        sound.Bgm__Gameplay__Update();
        frames(0.1f);
        EXPECT_EQ(_Sound::Position(part()), _Sound::Position(parts.piano));
    };
    sound.Bgm__Gameplay__Start();
    frames(1.1f);
    int last = 0;
    // Each cycle has to bring all five parts. Comparing with last also forbids the same part twice
    // in a row where one cycle meets the next.
    for (int cycle = 0; cycle < 2; ++cycle) {
        std::set<int> heard;
        for (int i = 0; i < 5; ++i) {
            EXPECT_NE(part(), last);
            heard.insert(last = part());
            turn();
        }
        EXPECT_EQ(heard.size(), 5u);
    }
    sound.Bgm__Gameplay__Fade(false);
    // A part that comes in while the music is faded out has to be silent too.
    turn();
    EXPECT_EQ(_Sound::Volume(part()), 0);  // still away
    sound.Bgm__Gameplay__Fade(true);
    frames(0.6f);
    EXPECT_EQ(_Sound::Volume(part()), 1);
    sound.Bgm__Gameplay__Stop();
    // The updates go on after the stop, to show that they bring in no further part.
    for (int i = 0; i < 60; ++i) {
        sound.Bgm__Gameplay__Update();
        _Sound::_Update();
    }
    for (int I = parts.bass; I <= parts.violin; ++I) EXPECT_EQ(_Sound::Playing(I), 0);
}

TEST_F(Sounds, OfTheWorldFollowIt) {
    using S = Surroundings;
    // One manager goes through the cases in order and they build on each other: the fifth keeps
    // the sounds that the fourth has started.
    Sound__Manager sound;
    Main.state = _State.gameplay.active;
    const int swims = _id.tread_Water, idle = first_of(_id.idle);
    // clang-format off
    const struct { S now; int state; float volume; std::vector<int> heard; } cases[] = {
        {{.place = S::field}, 0, 1, {id.noise.field_Morning}},
        {{.place = S::field, .night = true, .weather = S::rain}, 0, 1, {id.noise.field_Night, id.se.rain_Small}},
        {{.covered = true, .place = S::city, .weather = S::thunderstorm}, 0, 0.3f, {id.noise.city_Morning, id.se.rain_Large}},
        {{.umbrella = true, .place = S::city, .weather = S::thunderstorm, .open_Sky = true}, 0, 1,
         {id.noise.city_Morning, id.se.rain_Large, id.se.umberlla.rain}},
        {{.player = idle, .submerged = true, .place = S::desert}, 0, 1,        // nothing changes under water
         {id.noise.city_Morning, id.se.rain_Large, id.se.umberlla.rain}},
        {{.player = swims, .submerged = true, .place = S::desert}, 0, 1, {id.noise.desert, id.se.river}},
        {{.player = swims, .place = S::desert}, _State.option.main, 0.3f, {id.noise.desert, id.se.river}},
    };
    // clang-format on
    for (int i = 0; const auto& [now, state, volume, heard] : cases) {
        Main.state = state ? state : _State.gameplay.active;
        // The second pass shows that an unchanged world starts nothing twice. The 0.6 seconds let
        // sounds that no longer belong fade away.
        for (int again = 0; again < 2; ++again) {
            sound.Background__Refresh(now);
            sound.River__Check(now);
            frames(0.6f);
        }
        // Counting over all ids also catches a sound left from the case before, which heard would
        // not name.
        int playing = 0;
        for (int I = 0; I < id.number; ++I) playing += _Sound::Playing(I);
        EXPECT_EQ(playing, static_cast<int>(heard.size())) << i;
        for (const int I : heard) EXPECT_NEAR(_Sound::Volume(I), volume, 1e-5f) << i << ' ' << I;
        ++i;
    }
    sound.Background__Stop();
    frames(0.6f);
    EXPECT_EQ(_Sound::Playing(id.noise.desert), 0);
}

}  // namespace
