#pragma once
#include <string_view>

// A line of text on a bar across the screen. It unfolds, stands and fades, and nothing waits for it. There is one at a
// time.
struct UI__Note {
    static constexpr struct { float appear, disappear, standard, _short; } _time{0.2f, 0.5f, 2, 1};

    static void _Start(std::string_view Text, float Time_ = _time.standard);
    static void _Update();
    static bool Check__Saved(bool Saved);  // says so, if a setting could not be stored

    // Does a text hold a word that hurts? Self: in the player's language. Other: in those around the server.
    struct Check {
        bool name = false;  // the text is a name
    };
    static bool Term__Sensitive_Word(std::string_view Text, Check);
    static bool Term__Sensitive_Word__Self(std::string_view Text, Check);
    static bool Term__Sensitive_Word__Other(std::string_view Text, Check);
    static void Sensitive_Word();  // tells the player that it does
};
