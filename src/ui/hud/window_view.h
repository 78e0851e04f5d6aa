#pragma once
#include "core/my_behaviour.h"
#include "ui/hud/window.h"
#include "ui/kit/pager.h"

// The window while it is open on one tab: window.cpp.
struct Window_View : MyBehaviour {
    UI__Gameplay__Window::Tab tab{};
    Pager pager;
    Obj close, setting, arrows[2];
    Label page_Label;
    std::vector<Sprite> choices, directions;
    Sprite cursor, toggle;

    void Build();
    void Refresh() const;
    void Input__Setting() const;
    void Input__Page(int Arrow);
    void Input__Choice(int Slot) const;
};
