#include "progress/tutorial/pointer.h"

#include "core/sprite_depth.h"
#include "engine/frame.h"

static int depth() { return _Sprite.depth.tutorial.text.texts[1] + 1; }

void Tutorial_Pointer::Border(Vec2 At, int W, int H) {
    border.obj.destroy();
    const std::string name = "Tutorial_Border_" + std::to_string(W) + "_" + std::to_string(H);
    border = sprite(obj, name, {.x = At.x, .y = At.y, .depth = depth(), .alpha = 0});
    leaving = false;
}

void Tutorial_Pointer::Hand(Vec2 Tip, Pointing_Hand::Side side, Pointing_Hand::How how) {
    how.depth = depth() + 1;
    hand.Point(obj, Tip + Pointing_Hand::From_Tip(side), side, how);
}

void Tutorial_Pointer::Stop() {
    border.obj.destroy();
    hand.Disable();
}

void Tutorial_Pointer::_Update() {
    hand._Update();
    if (!border) return;
    const float alpha = std::min(border.alpha() + (leaving ? -1 : 1) * frame_time() / Pointing_Hand::time_Fade, 1.f);
    if (alpha < 0) return border.obj.destroy();
    border.alpha(alpha);
    if (const float scale = std::lerp(1.5f, 1.f, alpha); !leaving) border.obj.scale({scale, scale});
}
