#include "engine/recorder.h"

#include "engine/file.h"

Recorder::Recorder(std::string file, int width, int height)
    : path(std::move(file)), width(width), height(height),
      // clang-format off
      encoder({"ffmpeg", "-loglevel", "error", "-n",
               "-f", "rawvideo", "-pixel_format", "bgra", "-framerate", std::to_string(rate),
               "-video_size", std::to_string(width) + "x" + std::to_string(height), "-i", "pipe:0",
               "-preset", "veryfast", "-crf", "18", "-pix_fmt", "yuv420p", "file:" + path}) {
    // clang-format on
    if (encoder) feeder = std::thread(&Recorder::feed, this);
    else now = failed;
}

Recorder::~Recorder() {
    end();
    if (feeder.joinable()) feeder.join();
}

// Where the encoder falls behind, a picture stands longer: the video keeps its length, and memory its bounds.
void Recorder::add(Picture picture, int times) {
    constexpr std::size_t most = 30;
    const std::lock_guard held(lock);
    if (shots.size() < most) shots.push_back({std::move(picture), times});
    else shots.back().times += times;
    news.notify_one();
}

void Recorder::end() {
    const std::lock_guard held(lock);
    ending = true;
    news.notify_one();
}

Recorder::State Recorder::state() {
    const std::lock_guard held(lock);
    return now;
}

std::optional<Recorder::Shot> Recorder::next() {
    std::unique_lock held(lock);
    news.wait(held, [&] { return ending || !shots.empty(); });
    if (shots.empty()) return {};
    Shot first = std::move(shots.front());
    shots.pop_front();
    return first;
}

void Recorder::feed() {
    bool taken = false;
    while (const auto shot = next()) {
        const auto& pixels = shot->picture.pixels;
        const std::string_view bytes(reinterpret_cast<const char*>(pixels.data()), pixels.size() * sizeof pixels[0]);
        taken = !bytes.empty();
        for (int i = 0; taken && i < shot->times; ++i) taken = encoder.write(bytes);
        if (!taken) break;
    }
    const bool whole = encoder.finish() && taken && file_sync(path);
    if (!whole) file_remove(path);
    const std::lock_guard held(lock);
    now = whole ? saved : failed;
}
