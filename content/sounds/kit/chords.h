#pragma once
#include <map>

#include "score.h"

// Accompaniment by rule: chord names, a voicing for each, and patterns that walk over its five notes.
struct Chords {
    std::map<std::string, Notes> voicings;  // five notes, the lowest first

    Chords(std::initializer_list<std::pair<const char*, const char*>> list) {
        for (auto& [name, notes] : list) voicings[name] = read(notes);
    }

    // "G Bm7 C": a chord for each bar. A pattern has a character for each eighth: 0 to 4 plays that note of the chord,
    // `x` the upper three together, `.` nothing. Each bar takes the next pattern of the list.
    Notes pick(const std::string& names, const std::vector<std::string>& patterns, float strength) const {
        Notes notes;
        int bar = 0;
        for (std::size_t at = 0; at < names.size(); ++bar) {
            const std::size_t end = std::min(names.find(' ', at), names.size());
            const Notes& chord = voicings.at(names.substr(at, end - at));
            const std::string& pattern = patterns[bar % patterns.size()];
            for (std::size_t i = 0; i < pattern.size(); ++i) {
                const double start = bar * 4 + i / 2.0, rest = 4 - i / 2.0;
                const float force = strength * (i % 4 ? i % 2 ? 0.82f : 0.9f : 1);
                if (pattern[i] == 'x')
                    for (int n = 2; n < 5; ++n)
                        notes.push_back({start + n * 0.012, std::min(1.5, rest), chord[n].key, force * 0.85f});
                else if (pattern[i] != '.')
                    notes.push_back({start, std::min(2.2, rest), chord[pattern[i] - '0'].key, force});
            }
            at = end + 1;
        }
        return notes;
    }
};
