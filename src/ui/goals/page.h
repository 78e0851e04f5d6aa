#pragma once
#include "engine/label.h"

// The page of the current goal: its pictures, what to do, and its reward.
struct UI__Menu__Explore {
    Obj obj;
    Obj reward, another;  // its two buttons; either may be missing

    static void _Start();
    void _Update();
    void Bottom__Button__Input();
    void Another__Input();

private:
    Obj pictures;
    Label text, value;
    Sprite mark, another_Fill, another_Sign;
    float change_Timer = -1;  // while one goal slides out and the next one in

    void Build();
    void Reward__Build();
    void Another__Build();
    void Goal__Show();
    void Change__Show(float Share);  // from 0 to 1; the goal changes in the middle
};
