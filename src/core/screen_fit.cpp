#include "core/screen_fit.h"

#include <algorithm>

struct _Screen _Screen;

void _Screen::Init(Vec2 window) {
    auto& s = ::_Screen;
    s.ratio = window.x / window.y;
    s.width = s._width.standard;
    s.height = s._height.standard;
    float standard = s._ratio.standard;
    if (s.ratio < standard) s.height = static_cast<int>(standard * static_cast<float>(s.height) / s.ratio);
    else s.width = static_cast<int>(s.ratio * static_cast<float>(s.width) / standard);
    s._height.ratio = static_cast<float>(s._height.max - s.height) / static_cast<float>(s._height.max - s._height.standard);
    s._anchor.width_Half = static_cast<float>(Width_Get()) / 2;
    s._anchor.width_Half_Actual = static_cast<float>(s.width) / 2;
    s._anchor.height = static_cast<float>(Height_Get());
    s._anchor.height_Half = s._anchor.height / 2;
    measure({s.width, s.height});
}

int _Screen::Width_Get() { return std::min(::_Screen._width.max, ::_Screen.width); }
int _Screen::Height_Get() { return std::min(::_Screen._height.max, ::_Screen.height); }
