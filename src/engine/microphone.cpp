/*
 * Records through SDL's capture queue, or pretends to with a sine tone. A start first stops what
 * ran before; the stop drains what was gathered and closes the device. While pretending, each call
 * of microphone_frame adds as many samples as the frame's time is worth, and the same stop hands
 * them out.
 */
#include "engine/microphone.h"

#include <SDL.h>

#include <cmath>
#include <numbers>
#include <utility>

#include "engine/frame.h"

namespace {

SDL_AudioDeviceID device;

struct {
    bool on = false;
    int per_second = 0;  // 0: not open
    std::vector<float> heard;
} pretended;

}  // namespace

bool microphone_present() {
    if (pretended.on) return true;
    const char* driver = SDL_getenv("SDL_AUDIODRIVER");
    if (driver && std::string_view(driver) == "dummy") return false;
    if (!SDL_WasInit(SDL_INIT_AUDIO) && SDL_InitSubSystem(SDL_INIT_AUDIO) != 0) return false;
    return SDL_GetNumAudioDevices(SDL_TRUE) != 0;  // -1: they can't be listed, but the default one may open
}

bool microphone_start(int per_second) {
    microphone_stop();
    if (pretended.on) {
        pretended.per_second = per_second;
        return true;
    }
    if (!microphone_present()) return false;
    SDL_AudioSpec form{};
    form.freq = per_second;
    form.format = AUDIO_F32SYS;
    form.channels = 1;
    form.samples = 256;
    // Without a callback SDL queues the samples itself, and with no changes allowed it converts to
    // exactly this form.
    device = SDL_OpenAudioDevice(nullptr, SDL_TRUE, &form, nullptr, 0);
    if (device) SDL_PauseAudioDevice(device, 0);
    return device != 0;
}

std::vector<float> microphone_stop() {
    pretended.per_second = 0;
    std::vector<float> samples = std::exchange(pretended.heard, {});
    if (!device) return samples;
    samples.resize(SDL_GetQueuedAudioSize(device) / sizeof(float));
    const auto bytes = static_cast<Uint32>(samples.size() * sizeof(float));
    // The queue counts in bytes, and the vector is cut to what really came.
    samples.resize(SDL_DequeueAudio(device, samples.data(), bytes) / sizeof(float));
    SDL_CloseAudioDevice(std::exchange(device, 0));
    return samples;
}

void microphone_pretend(bool on) {
    microphone_stop();
    pretended.on = on;
}

void microphone_frame() {
    const auto per_second = static_cast<float>(pretended.per_second);
    // A frame of 0.02 s at 16000 per second adds 320 samples; before a start the rate is 0, so
    // nothing is added or divided.
    for (long left = std::lround(frame_time() * per_second); left > 0; --left) {
        const float time = static_cast<float>(pretended.heard.size()) / per_second;
        pretended.heard.push_back(0.15f * std::sin(2 * std::numbers::pi_v<float> * 220 * time));
    }
}
