#pragma once
#include "core/base_constants.h"
#include "core/base_strings.h"
#include "engine/label.h"
#include "text/language.h"

// A text in the player's language, looked up when it is shown: wording(text_Row.window.weather).
inline std::string wording(int row) { return Strings::String_Replace_Newline(_Language.texts[row]); }

// Somebody else's name, made fit for a label.
inline std::string shown_name(std::string_view foreign) { return plain(cut16(foreign, 24)); }

// A text about them. Their names may be in any script, so it is shown as `Constants::dynamic`.
inline std::string wording(int row, std::string_view foreign) {
    std::string text = wording(row);
    Strings::String_Replace(text, Constants::str_Key_Player_Name, shown_name(foreign));
    return text;
}
