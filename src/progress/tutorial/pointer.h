#pragma once
#include "ui/kit/hand.h"

// The frame round a control and the hand at it. Both lie above dialogs, to point at their buttons too.
struct Tutorial_Pointer {
    Obj obj;

    void Border(Vec2 At, int W, int H);  // it closes in on its place
    void Hand(Vec2 Tip, Pointing_Hand::Side, Pointing_Hand::How);
    void Border__Out() { leaving = true; }
    void Hand__Out() { hand.Out(); }
    void Stop();  // both, at once
    void _Update();

private:
    Pointing_Hand hand;
    Sprite border;
    bool leaving = false;
};
