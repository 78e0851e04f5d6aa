/*
 * Holds the numbers that shape movement in the air and in liquids, as two constant objects, `air`
 * and `water`, grouped by state and then by speed, effect or angle. Nothing is calculated here;
 * whoever moves or draws a character reads the values by their path. The curves are static members
 * and const rather than constexpr, so unlike the plain numbers they can't be used in constant
 * expressions.
 */
#pragma once
#include "engine/curve.h"
#include "engine/vec.h"
// clang-format off

// How characters are moved in the air and in liquids. Ratios are of Character__Manager::speed.
inline constexpr struct Character__State__Standard__Air {
    // `jump` is the speed at the start, also of rides: 5 % more of it go a tenth higher. Gravity: character/manager.h.
    struct {
        // Positive is upwards. Height grows with the square of the starting speed: 178.5 instead
        // of 170 is 1.05 times the speed and about 1.1 times the height.
        struct { float jump = 170, level = 0, fall = -130, heading = -10, input_Out = 30, client_Start = 100; } speed;
    } _jump;
    struct { float speed = 150; struct { int step = 3; } sprite; struct { float interval = 0.05f; } effect; } _fly;
    struct {
        struct { float speed_Y = 80, time = 0.25f; } ready;
        struct {
            // The limit carries its downward sign, as does speed_Limit below, while accelerate is
            // a bare amount. Keep the signs when tuning.
            struct { float accelerate = 400, limit = -800; } speed;
            struct { float speed_Limit = -100, interval = 0.025f; Vec2 position_Offset{5, 7}; } effect;
        } down;
        struct {
            float speed_Y = 50;
            struct { Vec2 position_Offset{10, 0}; } effect;
            struct { Vec2 radius{11.5f, 2.5f}; } interact;
        } spring;
    } _press_Down;
    struct {
        struct {
            struct { float standard = 150, per_Step = 30; } x;
            struct { float standard = 150, per_Step = 30, offset_Ratio = 0.1f; } y;
        } explode;
    } _tumble;
    struct {
        float image__Position__Y = 9.5f;
        struct { float max__Ratio = 0.5f, accelerate__Ratio = 0.25f; } speed;
        float rotate__Speed = 90;
    } _among_Us__Float;
    struct {
        struct {
            struct { float ratio = 0.5f; } x;
            struct { float up_Ratio = 0.075f, down_Ratio = 0.1f, fall_Ratio = 0.05f; } y;
        } speed;
        // The curves below repeat these numbers as literals: a swing from one side to the other
        // takes 3 * 0.4 = 1.2 (0.9 to 2.1), a rest at the side 3 * 0.1 = 0.3 (0.6 to 0.9). Change
        // them together.
        struct { float time = 3; struct { float active = 0.4f, stop = 0.1f; } time_Ratio; } anim;
    } _umberlla__Float;
    struct {
        struct { struct { float time = 0.1f, start = 45; } handheld_Angle; } start;
        struct {
            float decelerate_Ratio = 2, opposite_Ratio = 2;
            struct { float standard = 2, turbo = 2; } max_Ratio;
            struct { float accelerate = 10, limit = 7.5f; } _float;
            float change_Direction = 15;
        } speed;
        struct { float max = 75; } angle;
        struct { float interval = 0.05f, position_Offset = 4, position_Offset_Y = -5; } effect;
    } _broom_Fly;

    // Under an open umbrella body and umbrella swing against each other; a broom is raised to start.
    inline static const Curve umbrella__Float__Body{{0, 0}, {0.6f, 5}, {0.9f, 5}, {2.1f, -5}, {2.4f, -5}, {3, 0}};
    // Same times as the body's curve, with half the angle and the opposite sign. Both begin and
    // end at 0, so a repeat joins without a jump.
    inline static const Curve umbrella__Float__Umbrella{{0, 0},       {0.6f, -2.5f}, {0.9f, -2.5f},
                                                        {2.1f, 2.5f}, {2.4f, 2.5f},  {3, 0}};
    // Repeats time and start of _broom_Fly.start.handheld_Angle, which must be changed along with
    // it.
    inline static const Curve broom_Fly__Handheld_Angle = Curve::line(0.1f, 45, 0);
} air;

inline constexpr struct Character__State__Standard__Swim {
    struct {
        struct {
            float max_Ratio = 0.5f;
            struct { float air = 2, liquid = 4; } accelerate_Ratio;
            float decelerate_Ratio = 1;
        } x;
        struct {
            struct { float air = 2; struct { float down = 0.5f; } liquid; } gravity_Ratio;
            struct { float liquid = 0.25f; } fall_limit_Ratio;
            float down_Impact = -150;
        } y;
        struct { float x = -5, angle = -40; } offset;
        struct { float to_Swim = 2.5f; } _time;
    } _plunge;
    struct {
        // Two steps of 0.4 last 0.8, as long as the eight steps of 0.1 in move; the dash runs
        // through its three in 0.15.
        struct { int step = 2; float interval = 0.4f; struct { float accelerate = 10, limit = 7.5f; } speed; } idle;
        struct {
            int step = 8;
            float interval = 0.1f;
            struct { float decelerate_Ratio = 2, opposite_Ratio = 2, change_Direction = 15; } speed;
            struct { struct { float min = -4, max = 5; } y; } offset;
            struct { float max = 75; } angle;
        } move;
        struct { int step = 3; float interval = 0.05f; struct { float decelerate_Ratio = 1; } speed; } dash;
    } _swim;
    struct { float position_Y_Offset = 6; struct { float accelerate = 5, limit = 2.5f; } speed; } _tread_Water;
} water;
