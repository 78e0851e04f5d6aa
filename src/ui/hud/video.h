#pragma once

// The record button, at the edge of the strong hand. It films the world without the controls.
struct UI__Gameplay__Video {
    static void Init();
    static void Update_();

    static bool Term__Mode();
    static void Button__On();
    static void Button__Off();  // what was being recorded is kept
    static void Check__Record__Close();
    static void Button__Strong_Hand();

    static bool Term__Recording();
    static void Record__Input();
};
