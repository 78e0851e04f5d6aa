#pragma once
#include <string>

#include "engine/object.h"

// What goes on for a player who is signed in, on any screen: looking for news, and keeping the service from a flood.
struct Network__Account__Manager {
    Obj obj;
    void _Update();

    int Prompts();   // unread messages and requests to be friends
    int Requests();  // only the latter

    // Whose chat is open, if any: messages are looked for more often and come without a sound, and his are read.
    inline static struct {
        Obj page;
        std::string uid;
    } chat;
    static std::string_view Chat__With() { return chat.page ? std::string_view(chat.uid) : ""; }

    // After one of these was sent, the next must wait a few seconds.
    // clang-format off
    enum Security {
        sign_Up, login, forget__Password, basic, portrait, introduce, friend__Setting, user__Search, user__Submit,
        message__Send, change__Email, change__Password,
    };
    // clang-format on
    bool Term__Security(Security);  // it still must
    void Security__Common(Security);

    static constexpr struct {
        int length_Limit;
        const char* standard;
    } _name{20, "PIMO"};
    static void Name__Check(std::string& Name);  // makes what was typed fit to be stored
};
