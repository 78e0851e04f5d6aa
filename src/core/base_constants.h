#pragma once
#include <cstddef>
#include <span>
#include <string_view>
#include <type_traits>

// Words that all components share. Parts of picture names are simply written: "_Front".
struct Constants {
    static constexpr int middle = 0, right = 1, left = -1, up = 1, down = -1, positive = 1, negative = -1;
    static constexpr int forward = 1, backward = -1, on = 1, off = 0;
    static constexpr int page_Prev = 0, page_Next = 1, prev_int = -1, next_int = 1, decrease_int = -1, increase_int = 1;
    static constexpr int width_int = 0, height_int = 1, color_R = 0, color_G = 1, color_B = 2, color_Number = 3;
    static constexpr int setting = -1, bitmap = 0,
                         dynamic = 1;  // fonts: as the language asks, the game's, the system's
    static constexpr int depth_All = 3, display_Offset_Standard = 3;
    static constexpr float time_Interval_Instant = 0.025f, time_Interval_Action = 0.05f;

    static constexpr std::string_view str_Key = "‖", str_Star = "¤", str_Interval = "|", str_Partition = "¦",
                                      str_Comma = ",", str_Colon = ":", str_Semicolon = ";", str_Underline = "_",
                                      str_Underline_Double = "__", str_Symbol_Slash = "/", str_Hash = "#",
                                      str_Spacebar = " ", str_Tab = "\t", str_Newline = "\n", str_Txt = ".txt";
    static constexpr std::string_view str_Key_Player_Name = "[Player_Name]", str_Key_Number = "[Number]",
                                      str_BBCode_End = "[-]";

    // The answers of the last test for a liquid and of the last search for a guest.
    inline static int liquid__Type = 0, user_Id = 0;
};

// The type of a number by whose side others stand: Loop_(x, 128) works for whole and real ones.
template <class Number>
using Same = std::type_identity_t<Number>;

// The elements from S to E, both included; an E of 0 means up to the last one.
template <class Array>
constexpr auto part(Array& all, int S, int E) {
    std::span elements(all);
    int size = elements.size(), end = E && E < size ? E + 1 : size, start = S < end ? S : end;
    return elements.subspan(start, end - start);
}
