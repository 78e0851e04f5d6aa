#pragma once
#include "engine/object.h"

// A bar and a knob, for a value from 0 to 10. It stands in the far half of a long row.
struct Slider_Bar {
    static constexpr int steps = 10, width = 72, middle = 27;
    Obj obj, knob, filled, rest;

    static Slider_Bar Build(Obj row);
    void Show(float V) const;
    static bool Term__Under(float X);  // is it there that the finger is?
    static int Step(float X);          // the value under a finger
};
