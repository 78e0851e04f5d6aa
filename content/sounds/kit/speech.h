#pragma once
#include <cstdint>
#include <cstdio>
#include <cstdlib>
#include <string>

#include "wave.h"

// Words, spoken by eSpeak NG. `how` are the program's own options: "-v en+f3 -s 135 -p 60" is a woman's voice, slow and
// a little high.
inline Wave speech(const std::string& how, const std::string& words) {
    constexpr int header = 44, its_rate = 22050;
    const std::string command = "espeak-ng --stdout -b 1 " + how + " \"" + words + '"';
    std::FILE* heard = popen(command.c_str(), "r");
    Wave wave;
    char skipped[header];
    if (heard && std::fread(skipped, header, 1, heard))
        for (std::int16_t sample; std::fread(&sample, sizeof sample, 1, heard);) wave.push_back(sample / 32768.f);
    if (!heard || pclose(heard) != 0 || wave.empty()) {
        std::fprintf(stderr, "espeak-ng did not say \"%s\"\n", words.c_str());
        std::exit(1);
    }
    return faster(wave, static_cast<float>(its_rate) / rate);
}
