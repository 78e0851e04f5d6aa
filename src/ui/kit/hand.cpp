#include "ui/kit/hand.h"

#include "core/global.h"
#include "core/manager.h"
#include "engine/frame.h"

static constexpr struct { float fade, waiting, action, up; } _time{0.75f, 1, 0.1f, 0.3f};
static constexpr struct {
    Vec2 offset;
    float angle;
} sides[] = {{{0, 6}, 180}, {{0, -6}, 0}, {{-6, 0}, 270}, {{6, 0}, 90}};

bool Pointing_Hand::Term__Tutorial() { return !mag->Term__Tutorial() && Global.setting.explore.is_Explore; }

void Pointing_Hand::Point(Obj Target, Vec2 Pos, Side side) {
    const bool shown = Term__Active();
    Disable();
    pressed = Pos;
    resting = Pos + sides[side].offset;
    timer = shown ? 0 : -_time.fade;
    hand = sprite(Target, "UI_Tutorial_Hand",
                  {.x = resting.x, .y = resting.y, .angle = sides[side].angle, .depth = 450, .alpha = shown ? 1.f : 0});
}

void Pointing_Hand::_Update() {
    if (!hand) return;
    constexpr float bottom = _time.waiting + _time.action, round = bottom + _time.up;
    timer += frame_time();
    if (timer >= round) timer -= round;
    hand.alpha(std::min(1 + timer / _time.fade, 1.f));
    const float share = timer < bottom ? (timer - _time.waiting) / _time.action : (round - timer) / _time.up;
    hand.obj.at(resting + (pressed - resting) * std::clamp(share, 0.f, 1.f));
}
