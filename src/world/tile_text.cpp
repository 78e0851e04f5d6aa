/*
 * Converts a sign's letter to and from its stored form through one shared table, and cuts foreign
 * text down to one printable letter or nothing.
 */
#include "world/tile_text.h"

#include "engine/text.h"

static constexpr struct { std::string_view letter, stored; } marks[] = {{",", "%2C"}, {";", "%3B"}, {"%", "%25"}};

// Texts are one letter long, so that whole texts can be compared.
std::string Text__Store(std::string_view Text) {
    for (const auto& mark : marks)
        if (Text == mark.letter) return std::string(mark.stored);
    return std::string(Text);
}

std::string Text__Read(std::string_view Stored) {
    for (const auto& mark : marks)
        if (Stored == mark.stored) return std::string(mark.letter);
    return std::string(Stored);
}

std::string_view Text__Check(std::string_view Foreign) {
    const std::string_view letter = cut16(Foreign, 1);
    // The empty test must come before letter[0]. Without the cast, bytes from 128 up could be
    // negative where char is signed, and accented letters would be dropped as control characters.
    return letter.empty() || static_cast<unsigned char>(letter[0]) < ' ' || letter[0] == 127 ? std::string_view{} : letter;
}
