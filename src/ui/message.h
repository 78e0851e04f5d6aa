#pragma once
#include <string_view>

struct UI__Message {
    static void OK(int S, std::string_view Title, std::string_view Content);               // with one button,
    static void Info(int S, std::string_view Title, std::string_view Content, bool Close); // or only one to close it; the state becomes S
    static void Disable(int S, bool Is_Menu);                                              // it goes, and so does the curtain
    static void Animation_Update();
};
