#pragma once
#include "engine/sprite.h"

// A hand that shows what to touch while a goal asks for it: it fades in, then presses again and again.
struct Pointing_Hand {
    enum Side { up, down, left, right };  // of the target, where it rests

    static bool Term__Tutorial();  // may hands be shown at all?

    // At this place inside an object. One that is shown already moves there without fading in anew.
    void Point(Obj Target, Vec2 Pos, Side);
    void Disable() { hand.obj.destroy(); }
    bool Term__Active() const { return static_cast<bool>(hand); }
    void _Update();

    Sprite hand;

private:
    Vec2 pressed, resting;
    float timer = 0;  // below 0 while it fades in
};
