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
    static long long String__To__Long(std::string_view Str) {
        long long V;
        parse(Str, V);
        return V;
    }
    static float String__To__Float(std::string_view Str) {
        float V;
        parse(Str, V);
        return V;
    }
    static bool Term_Int_Parse(int& Get, std::string_view D) { return parse(D, Get); }

    // Takes a field of a fixed width from the front of a text. False: the text is too short, or the field is no number.
    static bool Term_String_Get_Length(std::string_view& Get, std::string_view& D, int Length);
    static bool Term_Int_Parse_Length(int& Get, std::string_view& D, int Length);
    // Writes such a field: filled up with Add in front, or cut behind.
    static void String_Add_Length(std::string& Str, int V, int Length_Max, std::string_view Add);

    static void String_Add(std::string& Str, std::string_view Add, int Step = 0);  // a step of 3 adds "_3", 0 nothing
    static void Strings_Add(auto& as, std::string_view Add) {
        for (std::string& A : as) A += Add;
    }
    static void String_Add_Key(std::string& Str, std::string_view Key, std::string_view Add);
    static void String_Replace(std::string& Str, std::string_view Text_1, std::string_view Text_2);
    static std::string String_Replace_Newline(std::string Str) {
        String_Replace(Str, "[n]", "\n");
        return Str;
    }
    static bool String_Crop_Tail(std::string& Str, int Length);                             // true if it was longer
    static std::string String_Special_Character_Remove(std::string Str, bool is_Spacebar);  // for all that is typed
    // In the order in which the language reads.
    static std::string String_Combine_Layout_Direction(std::string_view A, std::string_view B, std::string_view C);

    // The parts are views into the text.
    static std::vector<std::string_view> String_Resolve(std::string_view Str, std::string_view Partition) {
        return split(Str, Partition);
    }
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

    static constexpr Color ColorNew(int A, int B, int C) { return rgb(static_cast<unsigned>(A << 16 | B << 8 | C)); }
};
