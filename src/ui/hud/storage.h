#pragma once
#include "engine/label.h"

// The buttons that are needed less often: two pages of them, on a strip that opens along the top.
struct UI__Gameplay__Storage {
    inline static bool enable = false;  // it is open
    inline static Obj root, page_Objs[2], button_Toggle_Obj;
    inline static Sprite button_Sprite, button_Hide_Sprite, button_Weather_Sprite, button_Period_Sprite,
        button_Background_Sprite, button_Toggle_Mode_Sprite, button_Edit_Mode_Sprite, button__Camera__Sprite,
        button_Playback_Sprite, button_Take_Photo_Sprite, button_Video_Record_Sprite;

    static void Build(Obj Top_Right);
    static void Arrange(bool Toggling);  // what is on it; while toggling only the button that ends that
    static void Refresh();               // it was opened or turned over
    static void Enable(bool Enable_);
    static void _Switch();
    static void Toggle();        // its page
    static void Video_Record();  // brings the record button, or takes it away
    static bool Term__Shown();   // the widest view has buttons of its own in its place

    // Who may edit and play back; who may choose the sky.
    static bool Term_Button_Enable();
    static bool Term__Button__Enable__Host();

private:
    inline static int page = 0;
    inline static Label page_Label;
};

// The controls go, all that can be switched shines, and a touch switches it: toggle_mode.cpp.
struct UI__Gameplay__Toggle_Mode {
    static constexpr Color tile_Color{0, 1, 0, 0.5f};
    static void _Start();
    static void Close();
};
