/*
 * Folds the case of UTF-8 text through GLib, then copies and frees GLib's buffer.
 */
#include "engine/letter_case.h"

#include <glib.h>

std::string case_folded(std::string_view text) {
    if (text.empty()) return {};
    char* const folded = g_utf8_casefold(text.data(), static_cast<gssize>(text.size()));
    std::string kept = folded;
    g_free(folded);
    return kept;
}
