#pragma once
#include <string_view>
#include <type_traits>

// Words that all components share. Parts of picture names are simply written: "_Front".
struct Constants {
    static constexpr int middle = 0, right = 1, left = -1, up = 1, down = -1, positive = 1, negative = -1;
    static constexpr int forward = 1, backward = -1, on = 1, off = 0;
    static constexpr int page_Prev = 0, page_Next = 1;
    static constexpr int setting = -1, bitmap = 0,
                         dynamic = 1;  // fonts: as the language asks, the game's, the system's
    static constexpr int depth_All = 3, display_Offset_Standard = 3;
    static constexpr float time_Interval_Action = 0.05f;

    static constexpr std::string_view str_Key = "‖", str_Star = "¤", str_Partition = "¦", str_Newline = "\n";
    static constexpr std::string_view str_Key_Player_Name = "[Player_Name]";
};

// The type of a number by whose side others stand: Loop_(x, 128) works for whole and real ones.
template <class Number>
using Same = std::type_identity_t<Number>;
