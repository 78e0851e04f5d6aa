#include "net/room/voice.h"

#include <bit>
#include <cstring>

#include "audio/sound_manager.h"
#include "core/base_timers.h"
#include "core/manager.h"
#include "engine/ability.h"
#include "engine/microphone.h"
#include "engine/samples.h"

namespace {

constexpr float volume_Ratio = 10;
constexpr float time_Rest = 0.1f;  // what was said last is still on its way from the microphone

const Voice_Recorder* holder;
Source speaking;

float bounded(float sample) { return std::clamp(sample, -1.f, 1.f); }

// As loud as the game's own voices, whether the microphone was near or far. Only its loudest half second counts: nobody
// is louder for his pauses.
float volume(std::span<const float> samples) {
    constexpr std::size_t part = Recording::frequency / 2;
    constexpr float wanted = 0.06f;
    float power = 0, most = 0;
    for (std::size_t i = 0; i < samples.size(); ++i) {
        if (i % part == 0) power = 0;
        power += samples[i] * samples[i];
        most = std::max(most, power);
    }
    return wanted / std::max(std::sqrt(most / part), wanted);
}

}  // namespace

std::string Recording::Second__Text(int Seconds) { return (Seconds < 10 ? "0" : "") + std::to_string(Seconds); }
std::string Recording::Time__Text(int Seconds) { return "00:" + Second__Text(Seconds); }

// The scene may be going, and its music with it: only the microphone must not stay open.
Voice_Recorder::~Voice_Recorder() {
    if (!Term()) return;
    holder = nullptr;
    microphone_stop();
}

bool Voice_Recorder::Term() const { return holder == this; }

bool Voice_Recorder::Start() {
    if (holder) return false;
    ability().microphone = microphone_start(Recording::frequency);
    if (!ability().microphone) return false;
    holder = this;
    keep = true;
    timer = 0;
    mag->sound->Bgm__Gameplay__Fade__Voice__Start();
    return true;
}

std::optional<Recording> Voice_Recorder::_Update() {
    if (!Term()) return {};
    if (std::exchange(keep, false) && timer < Recording::time_Limit) {
        timer += frame_time() + std::exchange(rest, 0.f);  // who presses again at once goes on speaking
        return {};
    }
    if (!Timers::Term_Timer(rest, time_Rest, false)) return {};
    return Finish();
}

std::optional<Recording> Voice_Recorder::Finish() {
    if (!Term() || rest == 0) return {};
    Recording said{microphone_stop(), std::min(static_cast<int>(timer), Recording::time_Limit)};
    Cancel();
    if (said.samples.empty()) return {};
    said.samples.resize(std::min(said.samples.size(), Recording::sample_Limit));
    for (float& sample : said.samples) sample = std::isfinite(sample) ? bounded(sample * volume_Ratio) : 0;
    return said;
}

void Voice_Recorder::Cancel() {
    if (!Term()) return;
    holder = nullptr;
    rest = 0;
    microphone_stop();
    mag->sound->Bgm__Gameplay__Fade__Voice__End();
}

void Voice_Player::Play(const Recording& said) {
    Stop();
    speaking = _Sound::Say(said.samples, Recording::frequency, volume(said.samples));
}
void Voice_Player::Stop() { speaking.stop(); }
bool Voice_Player::Term() { return speaking.playing(); }

static_assert(std::endian::native == std::endian::little && sizeof(float) == 4);  // peers rely on it

void field::Voice::write(Payload_Writer& out, const Recording& said) {
    out.Put(Recording::Second__Text(said.seconds));
    out.Put(std::string_view(reinterpret_cast<const char*>(said.samples.data()), said.samples.size() * sizeof(float)));
}

bool field::Voice::read(Payload_Reader& in, Recording& said) {
    std::string_view second, bytes;
    if (!in.Take(second) || !Bytes<Recording::sample_Limit * sizeof(float)>::read(in, bytes)) return false;
    if (bytes.empty() || bytes.size() % sizeof(float) || second.size() != 2) return false;
    said.seconds = second[1] - '0';
    if (second[0] != '0' || said.seconds < 0 || said.seconds > Recording::time_Limit) return false;
    said.samples.resize(bytes.size() / sizeof(float));
    std::memcpy(said.samples.data(), bytes.data(), bytes.size());
    for (float& sample : said.samples) {
        if (!std::isfinite(sample)) return false;
        sample = bounded(sample);
    }
    return true;
}
