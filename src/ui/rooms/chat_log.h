#pragma once
#include <vector>

#include "net/room/voice.h"
#include "ui/chat/line.h"

// All that was said since the player came into the room. The open page follows it by itself.
struct Chat_Log {
    static inline std::vector<Chat_Line> messages;  // the oldest first
    static inline struct {
        std::string text;
        std::optional<Recording> voice;
    } unsent;

    static void Text__Send(std::string_view Text);
    static std::string Voice__Text(int Seconds);  // "Voice message  00:03"

    static void Message__Voice__Input__Began(int I);  // plays it, or stops it
    static void Message__Voice__Input__Update();
    static void Message__Voice__Stop();  // whatever is heard
};
