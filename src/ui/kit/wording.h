#pragma once
#include "core/base_strings.h"
#include "engine/label.h"
#include "text/language.h"

// A text in the player's language, looked up when it is shown: wording(text_Row.window.weather).
inline std::string wording(int row) { return Strings::String_Replace_Newline(_Language.texts[row]); }

// Somebody else's name, made fit for a label.
inline std::string shown_name(std::string_view foreign) { return plain(cut16(foreign, 24)); }
