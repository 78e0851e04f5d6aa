/*
 * Finds the direction of a typed text and cuts the text to a label's width. Typed__Show tries the
 * whole text first, then searches by halves for the most units that still fit beside "…".
 */
#include "ui/kit/typed.h"

#include "core/base_language.h"
#include "engine/text.h"

// The first letter decides. Only first bytes are looked at: D7 to DB begin Hebrew and Arabic letters, C2, E2 and F0
// mostly signs.
bool Term__Leftwards(std::string_view Typed) {
    for (const unsigned char byte : Typed) {
        if (0xD7 <= byte && byte <= 0xDB) return true;
        const bool latin = 'a' <= (byte | 0x20) && (byte | 0x20) <= 'z';
        // Digits, signs and the later bytes of a character are passed over, so "12" before a
        // Hebrew word still gives true.
        if (latin || (byte > 0xC2 && byte != 0xE2 && byte != 0xF0)) return false;
    }
    return false;
}

std::string isolated(std::string_view Words) { return "\u2068" + std::string(Words) + "\u2069"; }

void Typed__Show(Label label, std::string_view Typed, float Width, Shown_Part part, std::string_view Before) {
    if (Typed.empty()) return label.text(Before);
    const int length = length16(Typed);
    const bool reversed = !Before.empty() && Language_Layout::Term_Language_Align_Right();
    const auto fits = [&](int kept) {
        std::string words = plain(part == Shown_Part::head ? cut16(Typed, kept) : drop16(Typed, length - kept));
        if (kept < length) words.insert(part == Shown_Part::head ? words.size() : 0, "…");
        words = std::string(Before) + isolated(words);
        label.text(reversed ? "\u2067" + words + "\u2069" : words);
        return label.extent().x <= Width;
    };
    if (fits(length)) return;
    int least = 0, most = length - 1;
    while (least < most) {
        // Rounded up, or least = 4 and most = 5 would give 4 for ever.
        const int kept = (least + most + 1) / 2;
        if (fits(kept)) least = kept;
        else most = kept - 1;
    }
    // The last try may have been too wide; `fits` also writes the label, so the result is written
    // again.
    fits(least);
}
