#pragma once
#include "engine/sprite.h"

// A hand that shows what to touch, for the tutorial and the first goals: it fades in, then presses again and again.
struct Pointing_Hand {
    enum Side { up, down, left, right };               // of the target, where it rests
    enum Pattern { tap, hold, tap_Hold, two_Places };  // the second place is the first one's mirror image
    struct How {
        Pattern pattern = tap;
        int depth = 450;
        Vec2 (*aside)(Vec2 Tip) = nullptr;  // how far it moves from a place at which a touch would do no good
    };
    static constexpr float time_Fade = 0.75f;

    static bool Term__Tutorial();  // may the goals show hands at all?
    static Vec2 From_Tip(Side);    // the way from its fingertip to its middle

    // At this place inside an object. One that is shown already moves there without fading in anew.
    void Point(Obj Target, Vec2 Pos, Side, const How&);
    void Point(Obj Target, Vec2 Pos, Side side) { Point(Target, Pos, side, {}); }
    void Out() { leaving = true; }  // it stands still and fades
    void Disable() { hand.obj.destroy(); }
    bool Term__Active() const { return static_cast<bool>(hand); }
    void _Update();

    Sprite hand;

private:
    Vec2 tip, from_Tip, lift;
    How how;
    int step = 0;
    float timer = 0;  // of the step; below 0 while it fades in
    bool leaving = false;

    void Put(float Pressed) const;
};
