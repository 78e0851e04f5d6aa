#include "ui/kit/slider.h"

#include <cmath>

Slider_Bar Slider_Bar::Build(Obj row) {
    const Obj bar = object(row, {.x = sided(middle)});
    collider(bar, {width + 18, 21});
    // Each part is held at its own end of the bar.
    const auto line = [&](const char* name, float end) {
        const Pivot pivot = sided(end) < 0 ? Pivot::left : Pivot::right;
        return sprite(bar, name, {.x = sided(end), .width = width, .height = 5, .depth = 5, .pivot = pivot}).obj;
    };
    return {bar, sprite(bar, "UI_Menu_Slider_Knob", {.depth = 6}).obj, line("UI_Menu_Slider_Left", -width / 2),
            line("UI_Menu_Slider_Right", width / 2)};
}

void Slider_Bar::Show(float V) const {
    const float share = V / steps;
    Setters::PosSetX(knob, sided(share * width - width / 2));
    Setters::ScaleSetX(filled, share);
    Setters::ScaleSetX(rest, 1 - share);
}

// The nearest to the finger, so that a knob stays where it is when it is touched.
int Slider_Bar::Step(float X) {
    const float start = sided(middle) - width / 2;
    const int step = std::clamp(static_cast<int>(std::nearbyint((X - start) / (1.f * width / steps))), 0, steps);
    return Global.layout.direction > 0 ? step : steps - step;
}

void Slider_Drag::Move(const Slider_Bar& moved, float X) {
    held = true;
    value = Slider_Bar::Step(X);
    moved.Show(value);
}

int Slider_Drag::Let_Go() { return std::exchange(held, false) ? -1 : std::exchange(bar, -1); }

void UI__Menu__Slider__Object::Init() {
    Rows({.icon = -57, .text = -44, .row = 150, .text_Width = 31}, 3, 23);
    for (const Obj row : roots) bars.push_back(Slider_Bar::Build(row));
}
