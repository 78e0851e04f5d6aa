#pragma once
#include "ui/kit/rows.h"

// A bar and a knob, for a value from 0 to 10. It stands in the far half of a long row.
struct Slider_Bar {
    static constexpr int steps = 10, width = 72, middle = 27;
    Obj obj, knob, filled, rest;

    static Slider_Bar Build(Obj row);
    void Show(float V) const;
    static int Step(float X);  // the value under a finger
};

// One that a finger drags: the knob follows at once, and what it was moved to counts when the finger is lifted.
struct Slider_Drag {
    int bar = -1;  // none
    int value = 0;

    void Move(const Slider_Bar&, float X);  // in each frame in which the finger is down
    int Let_Go();                           // once in each frame: the bar that it has left, or -1

private:
    bool held = false;
};

// The title's page of them.
struct UI__Menu__Slider__Object : UI__Menu__Rows {
    std::vector<Slider_Bar> bars;
    void Init();
};
struct UI__Menu__Slider : Page_Kind<UI__Menu__Slider__Object> {
    void Refresh(int I, float V) { c->bars[I].Show(V); }
};
