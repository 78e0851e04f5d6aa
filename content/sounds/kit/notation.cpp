// The reader of score.h. It needs no sound font, so the songbook is written in the same notation.
#include <algorithm>
#include <cmath>
#include <stdexcept>
#include <string_view>

#include "score.h"

// Reads a line of notation into notes in one pass from left to right. `now` and `length` count in
// eighths, while the notes get quarters, hence the halves. A length stays in force until another
// is given, and `-` prolongs the newest chord instead of striking again. Text that doesn't fit
// ends in an exception that quotes the place.
Notes read(const std::string& text, float strength, int bar) {
    Notes notes;
    double now = 0, length = 1, start = 0;
    std::size_t chord = 0;  // where the newest chord begins among the notes
    const auto fail = [&](const char* fault, std::size_t i) {
        throw std::runtime_error(fault + (" at \"" + text.substr(i, 24) + "\""));
    };
    for (std::size_t i = 0; i < text.size();) {
        if (std::isspace(text[i])) {
            ++i;
            continue;
        }
        if (text[i] == '|') {
            // Only a `|` makes this check, so a last bar without one may have any length. The
            // tolerance takes up the rounding of broken lengths.
            if (std::abs(now - start - bar) > 1e-6) fail("a bar isn't full", i);
            start = now;
            ++i;
            continue;
        }
        const std::size_t first = i, fresh = notes.size();
        const bool on = text[i] == '-';
        if (text[i] == 'r' || on) ++i;
        else
            for (bool more = true; more;) {
                // The place in the string is the distance from c in semitones, and the blanks
                // stand for the black keys.
                constexpr std::string_view letters = "c d ef g a b";
                int key = static_cast<int>(letters.find(text[i]));
                if (!std::isalpha(text[i]) || key < 0) fail("no such note", i);
                ++i;
                if (text[i] == '#') {
                    ++key;
                    ++i;
                }
                if (text[i] == 'b') {
                    --key;
                    ++i;
                }
                if (!std::isdigit(text[i])) fail("a note without an octave", first);
                // f#4 gives 5 + 1 + 12 * 5 = 66. The length is still 0 here and is added below,
                // once it has been read.
                notes.push_back({now / 2, 0, key + 12 * (text[i++] - '0' + 1), strength});
                if (text[i] == '!') {
                    notes.back().strength = std::min(1.f, strength * 1.25f);
                    ++i;
                }
                more = text[i] == '+';
                i += more;
            }
        if (text[i] == ':') {
            std::size_t used = 0;
            length = std::stod(text.substr(++i, 8), &used);
            i += used;
        }
        if (notes.size() > fresh) chord = fresh;
        if (on || notes.size() > fresh)
            for (std::size_t n = chord; n < notes.size(); ++n) notes[n].length += length / 2;
        now += length;
    }
    return notes;
}
