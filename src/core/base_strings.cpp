#include "core/base_strings.h"

#include "core/base_constants.h"
#include "core/global.h"

bool Strings::Try_String_Get_Length(std::string_view& Get, std::string_view& D, int Length) {
    std::string_view field = cut16(D, Length);
    if (length16(field) < Length) return false;
    Get = field;
    D.remove_prefix(field.size());
    return true;
}

bool Strings::Try_Int_Parse_Length(int& Get, std::string_view& D, int Length) {
    std::string_view field, rest = D;
    if (!Try_String_Get_Length(field, rest, Length) || !Try_Int_Parse(Get, field)) return false;
    D = rest;
    return true;
}

void Strings::String_Replace(std::string& Str, std::string_view Text_1, std::string_view Text_2) {
    if (Text_1.empty()) return;
    for (std::size_t at = 0; (at = Str.find(Text_1, at)) != Str.npos; at += Text_2.size())
        Str.replace(at, Text_1.size(), Text_2);
}

std::string Strings::String_Special_Character_Remove(std::string Str, bool is_Spacebar) {
    for (std::string_view mark :
         {Constants::str_Star, Constants::str_Partition, Constants::str_Key, Constants::str_Newline})
        String_Replace(Str, mark, "");
    if (is_Spacebar) String_Replace(Str, " ", "");
    return Str;
}

std::string Strings::String_Title(std::string_view Str, int Limit) {
    std::string title;
    for (const std::string_view word : split(Str, " "))
        if (!word.empty()) title.append(title.empty() ? "" : " ").append(word);
    title.resize(cut16(title, Limit).size());
    if (title.ends_with(' ')) title.pop_back();
    return title;
}

std::string Strings::String_Combine_Layout_Direction(std::string_view A, std::string_view B, std::string_view C) {
    if (Global.layout.direction != Constants::right) std::swap(A, C);
    return std::string(A).append(B).append(C);
}
