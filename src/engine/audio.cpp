#include "engine/audio.h"

#include <SDL.h>
#include <sndfile.h>

#include <algorithm>
#include <atomic>
#include <cmath>
#include <condition_variable>
#include <mutex>
#include <thread>
#include <unordered_map>
#include <vector>

#include "engine/events.h"
#include "engine/frame.h"
#include "engine/limiter.h"
#include "engine/samples.h"
#include "engine/text.h"

namespace {

constexpr int rate = 44100;
constexpr int block = 512;       // samples mixed at a time: what a start may be late
constexpr int ahead = 4 * rate;  // that much of a clip is read before it is needed
constexpr int keep = 10 * rate;  // a longer clip is let go when nobody plays it
constexpr float gain = 2;        // clips leave room for several at once; what is too much then, the limiter holds

// Read from its beginning to its end by one thread, while the others already play what is there.
struct Clip {
    std::string path;
    std::atomic<int> length{0}, ready{0};  // in samples; length 0: not looked at, -1: cannot be read
    int ears = 1;
    float volume = 1;  // at which it is played: a quiet clip is kept louder than it is heard
    std::unique_ptr<std::int16_t[]> samples;
    SNDFILE* file = nullptr;

    void look() {
        SF_INFO info{};
        file = sf_open(path.c_str(), SFM_READ, &info);
        const bool fits =
            file && info.frames > 0 && info.frames < INT32_MAX / 2 && info.channels <= 2 && info.samplerate == rate;
        ears = info.channels;
        const char* const named = file ? sf_get_string(file, SF_STR_COMMENT) : nullptr;
        if (!named || !parse(named, volume) || volume < 0 || volume > 1) volume = 1;
        length = fits ? static_cast<int>(info.frames) : -1;
        if (!fits) shut();
    }
    void read_on() {
        if (!file) look();
        if (length < 0) return;
        if (!samples)
            samples.reset(new std::int16_t[static_cast<std::size_t>(length) * static_cast<std::size_t>(ears)]);
        float part[8192];
        const int begin = ready, wish = std::min(length - begin, 8192 / ears);
        const int got = static_cast<int>(sf_readf_float(file, part, wish));
        for (int i = 0; i < wish * ears; ++i)  // a damaged end is silent
            samples[static_cast<std::size_t>(begin * ears + i)] =
                i < got * ears ? static_cast<std::int16_t>(std::lround(std::clamp(part[i], -1.f, 1.f) * 32767))
                               : std::int16_t{0};
        ready = begin + wish;
        if (ready == length) shut();
    }
    void shut() {
        if (file) sf_close(file);
        file = nullptr;
    }
    std::unique_ptr<std::int16_t[]> forget() {
        shut();
        length = ready = 0;
        return std::move(samples);
    }
    ~Clip() { shut(); }
};

}  // namespace

struct Voice {
    Clip* clip;
    bool loop;
    std::shared_ptr<Voice> with;  // stands where that one stands, as long as that one plays
    std::atomic<float> volume;
    std::atomic<int> at{0};
    std::atomic<bool> stopping{false}, over{false};
    float heard;                  // the volume at the end of the last block
    int before = 0;               // its place at the begin of this block
    std::unique_ptr<Clip> own{};  // a clip that is no file goes with its voice

    void go(int samples) {
        const int next = at + samples, length = clip->length;
        if (next >= length && !loop) over = true;
        at = next % length;
    }
};

namespace {

std::mutex guard;  // for the two lists
std::condition_variable_any wake;
std::vector<std::shared_ptr<Voice>> voices;
std::unordered_map<std::string, Clip> clips;
SDL_AudioDeviceID device;
bool silent;        // none has opened yet, or it has gone, and swallows the sounds until another opens
int silent_Frames;  // since one was last looked for
Limiter limit;
std::jthread reader;  // last, so that it ends before what it reads into

// False: there is nothing to play, or not yet.
bool put_in_place(Voice& voice) {
    if (voice.clip->length < 0) voice.over = true;
    if (voice.over || voice.clip->length == 0) return false;
    if (voice.with && !voice.with->over) voice.at = voice.with->before % voice.clip->length;
    voice.before = voice.at;
    return true;
}

void mix(Voice& voice, float* out, int count) {
    if (!put_in_place(voice)) return;
    const Clip& clip = *voice.clip;
    const bool ends = voice.stopping;  // asked once: it may be stopped meanwhile, and still has to fade
    const float goal = ends ? 0 : voice.volume.load();
    const int length = clip.length, ready = clip.ready, ears = clip.ears;
    if (goal == 0 && voice.heard == 0) {
        voice.go(count);
    } else {
        const float step = clip.volume * (goal - voice.heard) / static_cast<float>(count);
        float volume = clip.volume * voice.heard;
        int at = voice.at;
        for (int i = 0; i < count; ++i) {
            if (at == length) {
                if (!voice.loop) {
                    voice.over = true;
                    break;
                }
                at = 0;
            }
            if (at >= ready) break;  // not read yet: it waits
            volume += step;
            const std::int16_t* sample = &clip.samples[static_cast<std::size_t>(at++ * ears)];
            out[2 * i] += volume * sample[0];
            out[2 * i + 1] += volume * sample[ears - 1];
        }
        voice.at = at == length && voice.loop ? 0 : at;
        voice.heard = goal;
    }
    if (ends) voice.over = true;
}

void fill(void*, Uint8* bytes, int size) {
    const std::span out(reinterpret_cast<float*>(bytes), static_cast<std::size_t>(size) / sizeof(float));
    std::ranges::fill(out, 0.f);
    {
        const std::lock_guard lock(guard);
        for (const auto& voice : voices) mix(*voice, out.data(), static_cast<int>(out.size() / 2));
    }
    for (float& sample : out) sample *= gain / 32768;
    limit(out);
}

// What may be large is freed by the caller, when nobody waits for the lists.
std::vector<std::shared_ptr<Voice>> sweep() {
    const auto plays = [](const auto& voice) { return !voice->over; };
    const auto last = std::stable_partition(voices.begin(), voices.end(), plays);  // who follows stands behind
    std::vector gone(std::make_move_iterator(last), std::make_move_iterator(voices.end()));
    voices.erase(last, voices.end());
    for (const auto& voice : voices)
        if (voice->with && voice->with->over) gone.push_back(std::exchange(voice->with, nullptr));
    return gone;
}

std::vector<std::unique_ptr<std::int16_t[]>> sweep_clips() {
    std::vector<std::unique_ptr<std::int16_t[]>> gone;
    for (auto& [path, clip] : clips) {
        const auto plays = [&](const auto& voice) { return voice->clip == &clip; };
        if (clip.length > keep && std::none_of(voices.begin(), voices.end(), plays)) gone.push_back(clip.forget());
    }
    return gone;
}

// The clip that runs dry first.
Clip* next_clip() {
    Clip* next = nullptr;
    int least = ahead;
    for (const auto& voice : voices) {
        Clip& clip = *voice->clip;
        const int left = clip.ready - voice->at;
        if (clip.length < 0 || (clip.length > 0 && clip.ready == clip.length) || left >= least) continue;
        least = left;
        next = &clip;
    }
    return next;
}

void read_aside(const std::stop_token& stop) {
    std::unique_lock lock(guard);
    while (!stop.stop_requested()) {
        auto ended = sweep();
        Clip* const clip = next_clip();
        auto unheard = clip ? std::vector<std::unique_ptr<std::int16_t[]>>() : sweep_clips();
        if (clip || !ended.empty() || !unheard.empty()) {
            lock.unlock();
            ended.clear();
            unheard.clear();
            if (clip) clip->read_on();
            lock.lock();
            continue;
        }
        wake.wait_for(lock, stop, std::chrono::milliseconds(200), [] { return false; });
    }
}

}  // namespace

bool Source::playing() const { return voice && !voice->over && !voice->stopping; }
int Source::position() const { return playing() ? voice->at.load() : 0; }
void Source::volume(float volume) const {
    if (voice) voice->volume = volume;
}
void Source::stop() const {
    if (voice) voice->stopping = true;
}

Source play(const std::string& path, float volume, bool loop, const Source& with) {
    if (path.empty()) return {};
    const std::lock_guard lock(guard);
    Clip& clip = clips[path];
    clip.path = path;
    voices.push_back(std::make_shared<Voice>(&clip, loop, with.voice, volume));
    voices.back()->heard = with.voice ? 0 : volume;
    wake.notify_one();
    return {voices.back()};
}

Source play_samples(std::span<const float> samples, int per_second, float volume) {
    const std::size_t length = samples.size() * rate / static_cast<std::size_t>(per_second);
    if (length == 0) return {};
    auto clip = std::make_unique<Clip>();
    clip->samples.reset(new std::int16_t[length]);
    for (std::size_t i = 0; i < length; ++i) {
        const std::size_t place = i * static_cast<std::size_t>(per_second), left = place / rate;
        const float next = samples[std::min(left + 1, samples.size() - 1)];
        const float between = std::lerp(samples[left], next, static_cast<float>(place % rate) / rate);
        clip->samples[i] = static_cast<std::int16_t>(std::clamp(between, -1.f, 1.f) * 32767);
    }
    clip->length = clip->ready = static_cast<int>(length);
    const auto voice = std::make_shared<Voice>(clip.get(), false, nullptr, volume);
    voice->own = std::move(clip);
    const std::lock_guard lock(guard);
    voices.push_back(voice);
    return {voice};
}

static SDL_AudioDeviceID open_device() {
    SDL_AudioSpec form{};
    form.freq = rate;
    form.format = AUDIO_F32SYS;
    form.channels = 2;
    form.samples = block;
    form.callback = fill;
    return SDL_OpenAudioDevice(nullptr, 0, &form, nullptr, 0);
}

// A headset may be plugged in later, and a sound server that is starting anew takes a while.
static void find_device() {
    silent_Frames = 0;
    const SDL_AudioDeviceID found = open_device();
    silent = !found;
    if (silent) return;
    if (device) SDL_CloseAudioDevice(device);
    else reader = std::jthread(read_aside);
    device = found;
    SDL_PauseAudioDevice(device, 0);
}

void audio_open() {
    const char* driver = SDL_getenv("SDL_AUDIODRIVER");
    if (device || (driver && std::string_view(driver) == "dummy") || SDL_InitSubSystem(SDL_INIT_AUDIO) != 0) return;
    std::atexit(audio_close);
    find_device();
}

void audio_close() {
    if (device) SDL_CloseAudioDevice(std::exchange(device, 0));
    silent = false;
    limit = {};
    reader = {};
    voices.clear();
    clips.clear();
}

void audio_event(const SDL_Event& event) {
    if (event.type == SDL_AUDIODEVICEREMOVED && !event.adevice.iscapture) silent |= event.adevice.which == device;
}

void audio_frame() {
    // Where there is none at all, each attempt would complain on the terminal.
    if (silent && ++silent_Frames >= 120 && (device || SDL_GetNumAudioDevices(0) != 0)) find_device();
    if (device) return;
    for (const auto& voice : voices) {
        if (voice->clip->length == 0) {
            voice->clip->look();
            voice->clip->shut();
        }
        if (!put_in_place(*voice)) continue;
        voice->go(static_cast<int>(std::lround(frame_time() * rate)));
        if (voice->stopping) voice->over = true;
    }
    sweep();
}
