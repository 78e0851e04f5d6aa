#pragma once
#include <bit>

// One of the thirteen keys from C to the next C, in one of three octaves.
struct Note {
    enum Key { c, c_Sharp, d, d_Sharp, e, f, f_Sharp, g, g_Sharp, a, a_Sharp, b, c_High, keys };
    enum Tone { lower, middle, upper };
    int key = c, tone = middle;
    friend bool operator==(Note, Note) = default;

    constexpr int Pitch() const { return 12 * tone + key; }  // 0 to 36: the high C is the next octave's first

    static constexpr unsigned white = 0b1'1010'1011'0101;  // a bit for each key
    static constexpr bool Term__White(int Key) { return white >> Key & 1; }
    static constexpr int White_Index(int Key) { return std::popcount(white & ((1u << Key) - 1)); }
    // From the middle of the keyboard, in widths of a white key. A black one lies on the gap between two.
    static constexpr float Lane(int Key) { return White_Index(Key) - (Term__White(Key) ? 3.5f : 4); }
};
