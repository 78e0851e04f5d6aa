#pragma once
#include "ui/kit/rows.h"

// Rows with a bar and a knob, for values from 0 to 10.
struct UI__Menu__Slider__Object : UI__Menu__Rows {
    std::vector<Obj> bar__Roots, button__Objs, line__Left__Objs, line__Right__Objs;
    void Init();
};

struct UI__Menu__Slider : Page_Kind<UI__Menu__Slider__Object> {
    static constexpr float step = 10, width = 72, step_Width = width / step;
    void Refresh(int I, float V);
    static void Refresh_(Obj Btn, Obj Line_Left, Obj Line_Right, float V);
};
