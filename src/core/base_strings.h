#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "engine/text.h"
#include "engine/vec.h"

// Texts as files, stored settings and peers have them. Lengths count UTF-16 units. A text that isn't a number reads as
// 0.
struct Strings {
    static std::string Bool__To__String(bool V) { return V ? "1" : "0"; }
    static bool String__To__Bool(std::string_view Str) { return Str == "1"; }
    static int String__To__Int(std::string_view Str) {
        int V;
        parse(Str, V);
        return V;
    }
    static bool Try_Int_Parse(int& Get, std::string_view D) { return parse(D, Get); }

    // Takes a field of a fixed width from the front of a text. False: the text is too short, or the field is no number.
    static bool Try_String_Get_Length(std::string_view& Get, std::string_view& D, int Length);
    static bool Try_Int_Parse_Length(int& Get, std::string_view& D, int Length);

    static void String_Replace(std::string& Str, std::string_view Text_1, std::string_view Text_2);
    static std::string String_Replace_Newline(std::string Str) {
        String_Replace(Str, "[n]", "\n");
        return Str;
    }
    static std::string String_Special_Character_Remove(std::string Str, bool is_Spacebar);  // for all that is typed
    static std::string String_Title(std::string_view Str, int Limit);  // words with one space between them
    // In the order in which the language reads.
    static std::string String_Combine_Layout_Direction(std::string_view A, std::string_view B, std::string_view C);

    template <class Texts>
    static std::string String_Merge(const Texts& Strs, std::string_view Partition) {
        std::string merged;
        bool first = true;
        for (const auto& Str : Strs) {
            if (!first) merged += Partition;
            merged += Str;
            first = false;
        }
        return merged;
    }
};
