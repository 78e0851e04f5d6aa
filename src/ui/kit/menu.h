#pragma once
#include <string>

#include "core/screen.h"

// The menu: one frame over the veiled world, and in it one page at a time. Opening a page ends the one before, so a
// page builds its objects when it opens and never takes them away.
//
//     auto& view = page<Shop>(UI__Menu::Open(_State.option.shop, {.title = wording(…), .candy = true}));
struct UI__Menu {
    struct Opening {
        std::string title;       // none: the page has slots up there, on the frame's top__Slot__Root
        bool back = false;       // the button in the corner leads to a page before, not to the game
        bool candy = false;      // the counter is shown
        bool silent = false;     // no tap is heard
        bool frameless = false;  // the page has the whole screen
    };
    static Obj Open(int S, const Opening& How);  // the page's root, in the middle of the screen
    static void Message__Disable(int S);         // from a dialog back to the page under it
    static void Close();                         // back to the game, from any state
    static void Close__Silent();
    static bool Term__Open();

    static constexpr int double_Toggle = 5;  // pages that a double arrow turns
};

constexpr auto closes = UI__Menu::Close;  // as the `outside` of a screen

// A page's screen: the button in the corner does what the back key does, which closes the menu if it has no page
// before.
Screen menu_screen(Screen own);
