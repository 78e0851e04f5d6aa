#pragma once
#include <span>

#include "engine/label.h"

// The piano's voice, and the marks on the keys of piano and vibraphone. All is about the instrument that is open.
struct UI__Menu__Instrument__Setting {
    static void _Start();
    static void Display_Mark(std::span<const Label> Labels);  // from C to C
};
