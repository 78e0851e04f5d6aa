/*
 * Fits the logical screen to the window: one side keeps its standard and the other grows. `width`
 * and `height` hold the full size, the getters the capped one.
 */
#include "core/screen_fit.h"

#include <algorithm>

struct _Screen _Screen;

void _Screen::Init(Vec2 window) {
    auto& s = ::_Screen;
    s.ratio = window.x / window.y;
    s.width = s._width.standard;
    s.height = s._height.standard;
    float standard = s._ratio.standard;
    // A 4:3 window gives 214 / 1.333 = 160.5, cut to 160, and then `_height.ratio` is 0.
    if (s.ratio < standard) s.height = static_cast<int>(standard * s.height / s.ratio);
    else s.width = static_cast<int>(s.ratio * s.width / standard);
    s._height.ratio = 1.f * (s._height.max - s.height) / (s._height.max - s._height.standard);
    s._anchor.width_Half = Width_Get() / 2.f;
    s._anchor.height = Height_Get();
    s._anchor.height_Half = s._anchor.height / 2;
    measure({s.width, s.height});
}

int _Screen::Width_Get() { return std::min(::_Screen._width.max, ::_Screen.width); }
int _Screen::Height_Get() { return std::min(::_Screen._height.max, ::_Screen.height); }
