/*
 * Keeps each sound that is being heard as a Channel in one list and sets its loudness again every
 * frame. Play, Restart, Play_Loop and Say put channels in. Fade only notes where a volume is to
 * go, and _Update moves it there, so fades and stops need _Update to go on running. _Update also
 * drops a channel once its source has ended and it has no period left.
 */
#include "audio/sound.h"

#include <algorithm>
#include <vector>

#include "audio/spoken.h"
#include "core/global.h"
#include "engine/frame.h"
#include "engine/samples.h"

struct _Sound _Sound;

namespace {

constexpr int most = 16;  // channels of one id; whoever plays more takes the oldest

struct Channel {
    int id;
    float volume;
    Source source;
    float period = 0, since = 0;  // starts anew after so many seconds, if that is not 0
    struct {
        bool active = false, end_Stop = false;
        float from = 0, to = 0, time = 0, timer = 0;
    } fade;
    long frame = frame_count();  // of its start
    float beside = _Sound::Beside_Clip(id);
};
std::vector<Channel> channels;  // in the order of their start

// The id `number`, 2047, lies between the game's sounds and the spoken ones. It belongs to samples
// without an id, so Play and Restart refuse it.
bool known(int id) { return id >= 0 && id < Tool_Sounds::end && id != _Sound::_id.number; }

// The factor 0.1 makes a setting of 10 leave the volume as it is, and a setting of 5 halve it.
float heard(const Channel& channel) {
    const auto& setting = Global.setting.sound.volume;
    const bool music = in(_Sound::_id.bgm, channel.id), noise = in(_Sound::_id.noise, channel.id);
    return channel.volume * channel.beside * 0.1f * (music ? setting.music : noise ? setting.noise : setting.sound);
}

Channel* first(int id) {
    for (Channel& channel : channels)
        if (channel.id == id) return &channel;
    return nullptr;
}

void start(Channel& channel, bool loop, const Source& with = {}) {
    channel.source.stop();
    channel.source = play(_Sound::Clip(channel.id), heard(channel), loop, with);
}

// The tiles that a quick stroke lays in one frame are heard as one; together they would be a bang.
bool heard_already(int id) {
    const auto& se = _Sound::_id.se;
    if (id != se.tile_Add && id != se.tile_Remove && id != se.fire_Ignite) return false;
    return std::ranges::any_of(channels,
                               [id](const Channel& one) { return one.id == id && one.frame == frame_count(); });
}

}  // namespace

void _Sound::Init() { audio_open(); }

void _Sound::_Update() {
    audio_frame();
    for (Channel& channel : channels) {
        if (channel.period > 0 && (channel.since += frame_time()) >= channel.period) {
            // Keeps the remainder so that the beat doesn't drift: with a period of 0.15 s and 0.16
            // s gone by, 0.01 s already counts towards the next start.
            channel.since -= channel.period;
            start(channel, false);
        }
        if (auto& fade = channel.fade; fade.active) {
            fade.timer += frame_time();
            // A fade of 0 seconds ends here at once, so the division below never meets a time of
            // 0.
            fade.active = fade.timer < fade.time;
            channel.volume = fade.active ? fade.from + (fade.to - fade.from) * fade.timer / fade.time : fade.to;
            if (!fade.active && fade.end_Stop) {
                channel.source.stop();
                // Otherwise the period would keep the channel in the list and start it again.
                channel.period = 0;
            }
        }
        channel.source.volume(heard(channel));
    }
    std::erase_if(channels, [](const Channel& channel) { return channel.period == 0 && !channel.source.playing(); });
}

void _Sound::Clear() {
    for (const Channel& channel : channels) channel.source.stop();
    channels.clear();
}

void _Sound::Play(int Sound_Id, float Vol, bool Is_Loop) {
    if (!known(Sound_Id) || heard_already(Sound_Id)) return;
    // The 17th start of an id drops the first channel that has it, so 16 remain.
    if (Playing(Sound_Id) >= most) {
        first(Sound_Id)->source.stop();
        channels.erase(channels.begin() + (first(Sound_Id) - channels.data()));
    }
    start(channels.emplace_back(Channel{Sound_Id, Vol}), Is_Loop);
}

void _Sound::Restart(int Sound_Id, float Vol, bool Is_Loop, int With) {
    if (!known(Sound_Id)) return;
    Channel* channel = first(Sound_Id);
    if (!channel) channel = &channels.emplace_back();
    *channel = {Sound_Id, Vol, channel->source};
    // Looked up only now, because emplace_back may move the channels and leave an earlier pointer
    // dangling.
    const Channel* with = first(With);
    start(*channel, Is_Loop, with ? with->source : Source{});
}

void _Sound::Play_Loop(int Sound_Id, float Vol, float Loop_Time) {
    Restart(Sound_Id, Vol);
    // Restart has set `since` back to 0, so the first repeat comes a full Loop_Time later.
    if (Channel* channel = first(Sound_Id)) channel->period = Loop_Time;
}

Source _Sound::Say(std::span<const float> Samples, int Per_Second, float Vol) {
    // Under `number` these samples count as neither music nor noise. The limit of 16 channels
    // isn't applied to them.
    Channel& channel = channels.emplace_back(Channel{_id.number, Vol});
    channel.source = play_samples(Samples, Per_Second, heard(channel));
    return channel.source;
}

// Begins at the present volume, so a fade that replaces another makes no jump. End_Stop is
// replaced too: a new fade without it keeps a sound alive that was about to end.
void _Sound::Fade(int Sound_Id, float Time, float Vol, bool End_Stop) {
    for (Channel& channel : channels)
        if (channel.id == Sound_Id) channel.fade = {true, End_Stop, channel.volume, Vol, Time, 0};
}

int _Sound::Playing(int Sound_Id) {
    int count = 0;
    for (const Channel& channel : channels) count += channel.id == Sound_Id;
    return count;
}

float _Sound::Volume(int Sound_Id) {
    const Channel* channel = first(Sound_Id);
    return channel ? channel->volume : 0;
}

int _Sound::Position(int Sound_Id) {
    const Channel* channel = first(Sound_Id);
    return channel ? channel->source.position() : 0;
}

// A place that has fallen, say from 48000 to 200, means a new start. If the sound is gone, Sample
// becomes 0 and the answer is false.
bool _Sound::Started_Over(int Sound_Id, int& Sample) {
    const int before = std::exchange(Sample, Position(Sound_Id));
    return first(Sound_Id) && Sample < before;
}

std::string _Sound::Report(std::string_view name) {
    const int id = Id(name), playing = Playing(id);
    if (id < 0) return "";
    if (!playing) return std::string(name) + " silent";
    return std::string(name) + " playing " + std::to_string(playing) + " at " + std::to_string(Position(id));
}
