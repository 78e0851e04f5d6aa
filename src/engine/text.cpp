/*
 * Cuts, measures and parses UTF-8 text. What is cut out is a view into the caller's text, which
 * must outlive it. length16(), cut16() and drop16() count in UTF-16 units, but move by whole
 * letters.
 */
#include "engine/text.h"

namespace {

// Bytes of the letter that begins here; a stray byte counts as one letter.
std::size_t letter(std::string_view text, std::size_t at) {
    const auto first = static_cast<unsigned char>(text[at]);
    const std::size_t length = first < 0xC0 ? 1 : first < 0xE0 ? 2 : first < 0xF0 ? 3 : 4;
    // A letter broken off at the end has only the bytes that are left.
    return std::min(length, text.size() - at);
}

template <class Number>
bool parse_number(std::string_view text, Number& value) {
    // A text that is no number leaves 0 behind, not the old value.
    value = 0;
    text = trimmed(text);
    // from_chars() takes no plus sign. "+5" is read as 5, while "+-5" keeps its plus and fails.
    if (text.size() > 1 && text[0] == '+' && text[1] != '-') text.remove_prefix(1);
    Number read{};
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), read);
    if (error != std::errc() || end != text.data() + text.size()) return false;
    // from_chars() also reads "inf" and "nan".
    if constexpr (std::is_floating_point_v<Number>)
        if (!std::isfinite(read)) return false;
    value = read;
    return true;
}

}  // namespace

std::string_view trimmed(std::string_view text) {
    const auto begin = text.find_first_not_of(" \t\r\n");
    if (begin == text.npos) return {};
    return text.substr(begin, text.find_last_not_of(" \t\r\n") - begin + 1);
}

int length16(std::string_view text) {
    int length = 0;
    // Four bytes in UTF-8 are a surrogate pair in UTF-16, so they count as 2.
    for (std::size_t at = 0; at < text.size(); at += letter(text, at)) length += letter(text, at) == 4 ? 2 : 1;
    return length;
}

// Never splits a pair: for "a" and a letter of four bytes, a length of 2 leaves 1 after the "a",
// then -1, and only "a" is returned.
std::string_view cut16(std::string_view text, int length) {
    std::size_t at = 0;
    while (at < text.size() && (length -= letter(text, at) == 4 ? 2 : 1) >= 0) at += letter(text, at);
    return text.substr(0, at);
}

std::string_view drop16(std::string_view text, int length) { return text.substr(cut16(text, length).size()); }

// Gives at least one part, so callers may use front(); "a\n" cut at "\n" gives "a" and an empty
// one. The separator must not be empty.
std::vector<std::string_view> split(std::string_view text, std::string_view separator) {
    std::vector<std::string_view> parts;
    for (;;) {
        const auto end = text.find(separator);
        parts.push_back(text.substr(0, end));
        if (end == text.npos) return parts;
        text.remove_prefix(end + separator.size());
    }
}

bool parse(std::string_view text, int& value) { return parse_number(text, value); }
bool parse(std::string_view text, float& value) { return parse_number(text, value); }

std::string number(float value) {
    char digits[64];
    // The shortest digits that read back as the same float, whatever the locale.
    return {digits, std::to_chars(digits, digits + sizeof digits, value).ptr};
}
