/*
 * Turns finished waves into checked files. `family` makes each clip, one wave for each ear it
 * needs, and passes it to `keep`, which filters, trims, levels and limits it, writes it and then
 * reads the file back for `listen` to judge. The order matters: the level is measured on the
 * trimmed sound, and the peaks are limited after the gain. `ring_shaped` is shared with the code
 * that makes the waves, so it has to be set before a recipe runs and is cleared when `keep` is
 * done. A file that fails is removed, and the program ends with 1.
 */
#include "keep.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <sndfile.h>

// The floor keeps silence at -120 dB, where the logarithm of zero would give minus infinity.
static float decibel(double power) { return static_cast<float>(10 * std::log10(std::max(power, 1e-12))); }

// As an ear weighs it: the loudest tenth of a second of a single sound, the whole of one that repeats.
static float loudness(const Sound& sound, bool repeats) {
    const std::size_t length = sound[0].size(), window = repeats ? length : rate / 10;
    std::vector<double> power(length);
    for (const Wave& wave : sound) {
        const Wave heard = high(wave, 60, 0.5f);
        const Wave bright = high(wave, 1500, 0.5f);
        // What lies above 1500 Hz counts 1.6 times in all, about 4 dB more, and the power is
        // averaged over the ears.
        for (std::size_t i = 0; i < length; ++i) power[i] += std::pow(heard[i] + 0.6 * bright[i], 2) / sound.size();
    }
    double sum = 0, most = 0;
    for (std::size_t i = 0; i < length; ++i) {
        sum += power[i];
        // A sliding sum over the last `window` samples. For a repeating sound the window is the
        // whole length, so nothing is ever taken out. A sound shorter than the window is still
        // divided by all of it: 0.05 s of steady noise measures 3 dB less than a long one.
        if (i >= window) sum -= power[i - window];
        most = std::max(most, sum);
    }
    return decibel(most / window);
}

// Turns single peaks down for some milliseconds, so that the rest may be louder.
static void limit(Sound& sound, float ceiling) {
    constexpr std::size_t block = 256;
    const std::size_t length = sound[0].size(), count = (length + block - 1) / block;
    // Starting at the ceiling means that quiet blocks get a gain of 1 and are never raised. The
    // ears share the list, so a peak in one turns down both and the sound stays in its place.
    std::vector<float> most(count, ceiling);
    for (const Wave& wave : sound)
        for (std::size_t i = 0; i < length; ++i) most[i / block] = std::max(most[i / block], std::abs(wave[i]));
    // The gain at the border between two blocks obeys the louder of them. Both borders of a block
    // with a peak of 1.78 thus get at most 0.5, and so does everything between them. The remainder
    // joins the last block to the first, which keeps a ring whole.
    const auto edge = [&](std::size_t b) { return ceiling / std::max(most[(b + count - 1) % count], most[b % count]); };
    for (Wave& wave : sound)
        for (std::size_t i = 0; i < length; ++i) {
            const float a = edge(i / block), b = edge(i / block + 1);
            wave[i] *= a + (b - a) * (i % block) / block;
        }
}

static void write(const std::string& path, const Sound& sound, float volume) {
    const int ears = static_cast<int>(sound.size());
    SF_INFO info{.frames = 0, .samplerate = rate, .channels = ears, .format = SF_FORMAT_OGG | SF_FORMAT_VORBIS};
    SNDFILE* file = sf_open(path.c_str(), SFM_WRITE, &info);
    if (!file) throw std::runtime_error(sf_strerror(nullptr));
    double quality = ears > 1 ? 0.35 : 0.3;
    sf_command(file, SFC_SET_VBR_ENCODING_QUALITY, &quality, sizeof quality);
    // The volume travels inside the file as its comment, as text such as 0.500000. It is set
    // before any sound is written.
    sf_set_string(file, SF_STR_COMMENT, std::to_string(volume).c_str());
    std::vector<float> part;
    for (std::size_t i = 0, length = sound[0].size(); i < length;) {
        part.clear();
        // This inner loop is what moves `i` on, by up to 4096 frames at a time, with the ears side
        // by side in each frame.
        for (std::size_t end = std::min(length, i + 4096); i < end; ++i)
            for (const Wave& wave : sound) part.push_back(wave[i]);
        sf_writef_float(file, part.data(), part.size() / ears);
    }
    sf_close(file);
}

static Sound read(const std::string& path) {
    SF_INFO info{};
    SNDFILE* file = sf_open(path.c_str(), SFM_READ, &info);
    if (!file) throw std::runtime_error(sf_strerror(nullptr));
    std::vector<float> mixed(static_cast<std::size_t>(info.frames) * info.channels);
    std::size_t frames = static_cast<std::size_t>(sf_readf_float(file, mixed.data(), info.frames));
    sf_close(file);
    Sound sound(info.channels, Wave(frames));
    // Takes the ears apart again: with two channels, value 5 is frame 2 of the second ear.
    for (std::size_t i = 0; i < frames * info.channels; ++i) sound[i % info.channels][i / info.channels] = mixed[i];
    return sound;
}

static void listen(const Sound& sound, std::size_t length, float wanted, bool repeats) {
    const auto demand = [](bool good, const std::string& fault) {
        if (!good) throw std::runtime_error(fault);
    };
    demand(sound[0].size() == length, "its length changed: " + std::to_string(sound[0].size()));
    const float level = loudness(sound, repeats);
    demand(std::abs(level - wanted) < 3, "it has " + std::to_string(level) + " dB, not " + std::to_string(wanted));
    for (const Wave& wave : sound) {
        double sum = 0;
        float most = 0, step = 0;
        const std::size_t near = std::min(length - 1, static_cast<std::size_t>(rate / 20));
        for (std::size_t i = 0; i < length; ++i) {
            sum += wave[i];
            most = std::max(most, std::abs(wave[i]));
            // The largest step between neighbours near either end shows how rough the sound is
            // there. The jump at the seam may be a little larger than that, so noise may jump
            // where a pure tone may not.
            if (i && (i < near || i > length - near)) step = std::max(step, std::abs(wave[i] - wave[i - 1]));
        }
        demand(most <= 1, "it is cut off at the top");
        demand(std::abs(sum / length) < 0.003, "its middle is not at rest");
        const float first = std::abs(wave[0]), last = std::abs(wave[length - 1]),
                    jump = std::abs(wave[0] - wave[length - 1]);
        if (repeats) demand(jump < 1.3f * step + 0.003f, "it clicks where it starts over");
        else demand(first < 0.1f && last < 0.02f, "it clicks at an end");
    }
}

void keep(const std::string& name, Sound sound, float heard, float volume, bool repeats) {
    // A file that is played at half volume has to be 6 dB louder to be heard the same. The volume
    // must be above zero.
    const float wanted = heard - 20 * std::log10(volume);
    // Set here too, because the instruments call `keep` without going through `family`.
    ring_shaped = repeats;
    for (Wave& wave : sound) wave = high(std::move(wave), 25);
    if (!repeats) {
        std::size_t length = 0;
        // `length` carries over from ear to ear, so the ear that sounds longest decides and both
        // stay equally long. A ring is neither trimmed nor faded in, as that would break its seam.
        for (const Wave& wave : sound)
            for (std::size_t i = length; i < wave.size(); ++i)
                if (std::abs(wave[i]) > 0.0003f) length = i + 1;
        for (Wave& wave : sound) {
            wave = cut(std::move(wave), seconds_at(length));
            for (std::size_t i = 0; i < 24 && i < length; ++i) wave[i] *= i / 24.f;
        }
    }
    const float gain = std::pow(10.f, (wanted - loudness(sound, repeats)) / 20);
    for (Wave& wave : sound)
        for (float& s : wave) s *= gain;
    // About 1 dB stays free below full scale, since the compression can push peaks up a little and
    // `listen` refuses any above 1.
    limit(sound, 0.89f);
    std::filesystem::create_directories("Sound");
    const std::string path = "Sound/audio_" + name + ".ogg";
    try {
        write(path, sound, volume);
        listen(read(path), sound[0].size(), wanted, repeats);
    } catch (const std::exception& fault) {
        std::filesystem::remove(path);
        std::fprintf(stderr, "%s: %s\n", name.c_str(), fault.what());
        std::exit(1);
    }
    ring_shaped = false;
}

int family(const std::vector<Clip>& clips) {
    for (const Clip& clip : clips) {
        unsigned seed = 7;
        // The seed comes from the name alone, so a clip keeps its chance when others are added or
        // moved. The second ear of a `wide` clip gets the next seed and so differs from the first.
        for (const char* c = clip.name; *c; ++c) seed = seed * 31 + *c;
        Sound sound;
        for (int ear = 0; ear < (clip.kind == wide ? 2 : 1); ++ear) {
            luck(seed + ear);
            ring_shaped = clip.kind != once;
            sound.push_back(clip.make());
        }
        keep(clip.name, std::move(sound), clip.heard, clip.volume, clip.kind != once);
    }
    return 0;
}
