#pragma once
#include <array>

#include "text/text_ids.h"

// What the system's libraries call our languages.
inline constexpr std::array<const char*, language_Id.number> language_Tags{
    "en", "ar",  "bn", "bg", "my",     "ca",    "zh-cn", "zh-tw", "zh-hk", "hr", "cs", "da",    "nl",
    "et", "fil", "fi", "fr", "de",     "el",    "he",    "hi",    "hu",    "is", "id", "it",    "ja",
    "ja", "kk",  "ko", "lv", "lt",     "lb",    "ms",    "mt",    "mn",    "nb", "pl", "pt-br", "pt-pt",
    "ro", "ru",  "sk", "sl", "es-419", "es-es", "sv",    "th",    "tr",    "uk", "ur", "ug",    "vi"};
