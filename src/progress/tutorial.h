#pragma once
#include "engine/object.h"
#include "progress/tutorial_ids.h"

struct Tutorial {
    Obj obj;
    int state = 0;  // one of tutorial_Id
    void Init();
    void _Start();
    void _Update();
    static void Did(int Step);  // the player did what this step waits for; nothing, unless the tutorial is at it
    // The player pressed what the step asked for; each goes on to the next one.
    void Input__Save__Menu();
    void Input__Dressing__Menu();
    void Input__Build__Menu();
    void Input__Build__Remove__Eraser();
    void Input__Build__Select();
    void Input__Dressing__Back_Game();
    void Input__Save__Tap_World();
    void Input__Save__Back_Game();
    void Input__Save__Tap_Save();
    void Input__Save__Select_Slot();
    void Input__Save__Tap_Ok();
    void Input__Save__Tap_Yes();
    void Save__Success();
    void Input__Dressing__Select();
    void Dressing__Menu__Expand();  // a group of the wardrobe has opened
    void Quit_Game__Confirm();      // the question covers it,
    void Quit_Game__Confirm__No();  // and is gone again
};
