#pragma once
#include <string_view>

struct Recording;

// The last few messages, over the world (hud/chat_lines.cpp).
struct UI__Chat {
    static void Add(std::string_view Name, int Gender, std::string_view Content);
    static void Clear();
    static void _Update();
    static bool Term__Shown();
};
// The talk button of the controls (hud/chat_lines.cpp).
struct UI__Voice {
    static void Input_Began();
    static void Input_Stationary();
    static void Clear();
    static void _Update();
};
// The page on which the room chats (chat_page.cpp), and what it says (chat_log.cpp).
struct Network__Multiplayer__Chat {
    static void _Start();
    static void Close();                 // back to the game, also from typing
    static void Clear();                 // a room begins or ends
    static void Input__Voice__Update();  // in every frame in a room
    static bool Term__Open();

    static void Voice__Send(const Recording&);          // into the own log, and to everybody
    static void Message__Add__Voice(const Recording&);  // only the first: for who sends it elsewhere
    static void Message__Receive__Voice(std::string_view User, const Recording&);
};
