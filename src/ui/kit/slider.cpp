#include "ui/kit/slider.h"

void UI__Menu__Slider__Object::Init() {
    const bool mirrored = side(1) < 0;
    Rows({.icon = -57, .text = -44, .row = 150, .text_Width = 31}, 3, 23);
    for (const Obj row : roots) {
        const Obj bar = object(row, {.x = side(27)});
        collider(bar, {UI__Menu__Slider::width + 18, 21});
        bar__Roots.push_back(bar);
        // Each part is held at its own end of the bar.
        const auto line = [&](const char* name, float x, Pivot pivot) {
            constexpr int width = static_cast<int>(UI__Menu__Slider::width);
            return sprite(bar, name, {.x = side(x), .width = width, .height = 5, .depth = 5, .pivot = pivot}).obj;
        };
        line__Left__Objs.push_back(line("UI_Menu_Slider_Left", -36, mirrored ? Pivot::right : Pivot::left));
        line__Right__Objs.push_back(line("UI_Menu_Slider_Right", 36, mirrored ? Pivot::left : Pivot::right));
        button__Objs.push_back(sprite(bar, "UI_Menu_Slider_Knob", {.depth = 6}).obj);
    }
}

void UI__Menu__Slider::Refresh(int I, float V) {
    Refresh_(c->button__Objs[I], c->line__Left__Objs[I], c->line__Right__Objs[I], V);
}

void UI__Menu__Slider::Refresh_(Obj Btn, Obj Line_Left, Obj Line_Right, float V) {
    const float share = V / step;
    Setters::PosSetX(Btn, side(share * width - width / 2));
    Setters::ScaleSetX(Line_Left, share);
    Setters::ScaleSetX(Line_Right, 1 - share);
}
