#pragma once
#include <optional>
#include <string>

#include "core/screen.h"

// A line of a list. It is a button, unless it names a switch, a choice or a slider.
struct Row {
    std::string icon, text;
    std::function<void()> tap;   // after a switch or slider has stored its setting
    bool dim = false;            // it can still be touched, and says why not
    int badge = 0;               // or Badge::mark
    bool* toggle = nullptr;      // a field of Global
    std::optional<bool> chosen;  // one of several
    float* slider = nullptr;     // a field of Global, from 0 to 10
    std::string action;          // on a small button at its end: what a touch does
    bool foreign = false;        // its text is somebody's name, in any script
};

// A page that is its rows, and its own screen.
//
//     const List_Page shop{{.state = _State.option.shop, .title = text_Row.menu._shop.title, .rows = shop_rows,
//                           .parent = [] { options.Open(); }}};
//
// The rows are asked for again after each touch that leaves the page open.
struct List_Page : Screen {
    enum Shape {
        three,  // long rows
        four,   // in two columns
        six,
        six_Wide,  // with room for switches, but none for arrows
        nine,      // an icon and a switch each
    };
    struct Plan {
        int state, title;  // a row of the texts
        std::vector<Row> (*rows)();
        Shape shape = three;
        void (*parent)() = nullptr;  // opens the page before; none: it was opened from the game
        bool (*leave)() = nullptr;   // asked before it is left, if the tutorial has a say
        bool (*free)() = nullptr;    // asked before a page is turned, and for a touch beside the frame
        void (*closed)() = nullptr;  // it has given way to the game
        bool candy = false;
        struct Extra {
            int text = -1;
            void (*tap)() = nullptr;
        };
        Extra help, bottom;  // a few words in the lower corner; the wide button
    } plan;

    explicit List_Page(const Plan&);
    void Open(int Page = 1) const;
    void Return() const { Open(last_Page); }
    static void Refresh();  // what its rows say has changed
    static int Page();      // to come back to

    mutable int last_Page = 1;
};
