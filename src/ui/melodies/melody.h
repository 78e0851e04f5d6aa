#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "ui/instruments/note.h"

// A melody as it is stored, and as play, lists and editor know it:
//
//     Lullaby¤
//     120,50¤
//     0:MC|75:ME,50|25:HCS
struct Melody {
    static constexpr float bpm_Standard = 120;
    static constexpr float time_End = 1;  // seconds of silence after the last key

    struct Key {
        int interval = 0;  // the rest before it, from the end of the last hold; in hundredths of a beat
        Note note;
        int length = 0;  // of its hold, likewise; 0: it is tapped
        friend bool operator==(const Key&, const Key&) = default;
    };
    std::string title;
    float tempo = bpm_Standard;  // beats in a minute
    int start = 50;              // hundredths of a second before the first key falls
    std::vector<Key> keys;
    friend bool operator==(const Melody&, const Melody&) = default;

    // Any text is a melody: what cannot be read is left out, and a text that is too short has no keys.
    static Melody Read(std::string_view Text, int Start_If_Missing = 0);
    std::string Text() const;  // the first interval is written as 0

    // In seconds, on the clock of its play.
    struct Timed {
        Note note;
        double time, hold;
    };
    std::vector<Timed> Sheet() const;
    float Fall_Time() const;  // of a key, down its whole lane
    double Length() const;

    static std::string Time__Text(double Time);  // "1:05"
};
