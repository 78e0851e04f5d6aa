#include "net/account/fields.h"

#include "core/base_constants.h"
#include "core/base_strings.h"
#include "engine/letters.h"

Fields Fields__Read(std::string_view Record) {
    Fields fields;
    for (const std::string_view piece : split(Record, Constants::str_Partition))
        if (const auto parts = split(piece, Constants::str_Key); parts.size() > 1) fields.emplace(parts[0], parts[1]);
    return fields;
}

void Fields__Append(std::string& Record, std::string_view Key, std::string_view Value) {
    if (!Record.empty()) Record += Constants::str_Partition;
    Record.append(Key).append(Constants::str_Key).append(Value);
}

std::string Text__Clean(std::string_view Text, int Limit) {
    std::string clean(Text);
    std::erase_if(clean, [](unsigned char letter) { return letter < ' ' || letter == 127; });
    if (!well_formed(clean)) return "";
    for (const char* line_Break : {"\u0085", "\u2028", "\u2029"}) Strings::String_Replace(clean, line_Break, "");
    clean = Strings::String_Special_Character_Remove(std::move(clean), /*is_Spacebar=*/false);
    clean.resize(cut16(clean, Limit).size());
    return clean;
}

bool Term__Digits(std::string_view Text) { return Text.find_first_not_of("0123456789") == Text.npos; }
