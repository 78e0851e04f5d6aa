#pragma once
#include "blocks/drawing/drawing.h"

// Something that burns: a candle, an oil lamp, a stone light.
struct Flame {
    int flame = 0;   // its colour, a row of colors::flame
    int step = 1;    // 1 or 2; 0: it is out, and only the body shows
    int bodies = 2;  // the sprites of the body, which come first and are the caller's to tint
};

// The sprites are called `Root` + "_Standard" or "_Fire" + "_Back" or "_Front".
void Flame_On_Body(Block__Drawing& b, Name Root, Flame);
