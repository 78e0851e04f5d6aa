#pragma once
#include "engine/vec.h"
// clang-format off

// How characters are moved on stairs and on what can be climbed. Rates are of Character__Manager::speed.
inline constexpr struct Character__State__Standard__Interact {
    struct {
        int step = 6;
        struct { float x_Rate = 0.75f, ratio = 2; } speed;      // ratio: who runs is so much faster, up and down
    } _stair;
    float sway_Angle = 10;                                      // of the arms of who rests there
} stairs;

inline constexpr struct Character__State__Standard__Interact__Climb {
    struct {
        struct { int up = 0, down = 1, left = 2, right = 3; } direction;       // of a double tap
        struct { float x_Rate = 0.5f, fast_Rate = 2; } speed;
        struct { float time = 0.1f, fast_Rate = 0.75f; } sprite;
        struct { struct { float standard = 0.3f, fast = 0.15f; } _time; } sound;
    } _common;
    struct { struct { float time = 0.35f, height = 3; } hop; } _front;
    struct {
        float distance = 7;                                     // of the body's middle from the wall that it holds
        struct { float summit = 0.2f; } _time;
        struct { struct { struct { float up = 5, down = -6; } x; } summit; } position_Offset;
    } _side;
} climbing;
