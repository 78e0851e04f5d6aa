#pragma once
#include <functional>
#include <string>

#include "engine/object.h"

// Asks for a line of text, over whatever is open. Enter or the button ends it; Escape, a touch beside it or the cross
// leave it, and then nothing has changed. Either way the state is the one before again. Only the cross throws the text
// away: who left by accident finds it when the same is asked next.
struct Text_Entry {
    enum Kind { plain, digits, letter };  // the last is one, even if it is two units long
    struct Question {
        std::string title, text;  // the text that stands there at first
        int limit = 40;           // in UTF-16 units
        Kind kind = plain;
        // Without the marks that part fields in files and messages; it may be empty.
        std::function<void(const std::string& Text)> done;
        std::function<void(const std::string& Text)> left;  // the page keeps an unfinished text itself
        Obj button;                                         // on the page behind it, and does what Enter does
        void (*meanwhile)() = nullptr;                      // in each frame, for a page that goes on behind it
    };
    static void Open(int S, Question);  // S: the asker's state for typing, which needs no screen of its own
};
