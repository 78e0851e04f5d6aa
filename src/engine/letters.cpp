/*
 * Checks text with GLib and has Pango tell where a cursor may stand, which gives the byte offsets
 * between whole letters.
 */
#include "engine/letters.h"

#include <pango/pango.h>

bool well_formed(std::string_view text) { return g_utf8_validate_len(text.data(), text.size(), nullptr); }

std::vector<int> letter_ends(std::string_view text) {
    std::vector<int> ends{0};
    const int bytes = static_cast<int>(text.size());
    if (text.empty() || !well_formed(text)) return ends;
    // One place before each code point and one at the end: "e" with a combining acute has three,
    // but gives only 0 and 3.
    std::vector<PangoLogAttr> places(static_cast<std::size_t>(g_utf8_strlen(text.data(), bytes)) + 1);
    pango_get_log_attrs(text.data(), bytes, -1, nullptr, places.data(), static_cast<int>(places.size()));
    const char* at = text.data();
    for (std::size_t i = 1; i < places.size(); ++i) {
        at = g_utf8_next_char(at);
        if (places[i].is_cursor_position) ends.push_back(static_cast<int>(at - text.data()));
    }
    return ends;
}
