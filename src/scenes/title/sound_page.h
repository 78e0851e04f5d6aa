#pragma once
#include "ui/kit/menu_frame.h"
#include "ui/kit/slider.h"

// The page with the three volumes. Its owner reports the finger in every frame in which it is down, and updates the
// page after that.
struct UI__Menu__Sound {
    static constexpr struct { int music, sound, noise; } _id{0, 1, 2};
    UI__Menu__Slider c;
    struct : UI__Menu__Common__Object::_Text::Title {
        std::string music, sound, noise;
    } _text;  // filled by the owner
    Slider_Drag drag;

    void Setup();
    void Refresh();
    void Input__Began(int T, float X);
    void Input__Stationary(float X);
    bool _Update();  // true: the sounds were just made louder or softer, so let one be heard
};
