#pragma once
#include "ui/chat/talk_button.h"

// The two buttons with which one speaks from a table game: to the whole room, or to those at the same board.
struct UI__Gameplay__Table_Game__Voice {
    Obj obj;
    struct Button {
        Obj obj;
        Talk_Button talk;
    };
    std::array<Button, 2> buttons;

    static void _Start(Obj Game);  // in a room. It goes with the game
    static void Close();           // drops what is being said, and gives the music back
    void _Update();
    void Input__Began(int T) { buttons[T].talk.Input__Began(); }
    void Input__Stationary(int T) { buttons[T].talk.Input__Stationary(); }
};
