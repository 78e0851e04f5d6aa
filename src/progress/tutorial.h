#pragma once
#include "engine/object.h"

struct Tutorial {
    Obj obj;
    int state = 0;  // one of tutorial_Id
    void Init();
    void _Start();
    void _Update();
    void Input__Control__Move__Right();  // the player ran, jumped, flew, or used his hands
    void Input__Control__Move__Left();
    void Input__Control__Jump();
    void Input__Control__Fly();
    void Input__Control__Action();
    void Input__Build__Build();  // the player built, erased, or took a step back
    void Input__Build__Remove__Remove();
    void Input__Build__Backward();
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
};
