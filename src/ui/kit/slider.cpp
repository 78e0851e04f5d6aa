#include "ui/kit/slider.h"

#include <cmath>

#include "core/base_setters.h"
#include "engine/sprite.h"
#include "ui/kit/side.h"

Slider_Bar Slider_Bar::Build(Obj row) {
    const Obj bar = object(row, {.x = sided(middle)});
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

// The knob reaches over both ends.
bool Slider_Bar::Term__Under(float X) { return std::abs(X - sided(middle)) <= width / 2 + 9; }

// The nearest to the finger, so that a knob stays where it is when it is touched.
int Slider_Bar::Step(float X) {
    const float start = sided(middle) - width / 2;
    const int step = std::clamp(static_cast<int>(std::nearbyint((X - start) / (1.f * width / steps))), 0, steps);
    return Global.layout.direction > 0 ? step : steps - step;
}
