/*
 * Holds the timings, speeds, ranges and offsets that throwing, empty hands and held items are
 * tuned by. The first two sets are constexpr objects with each default written beside its field,
 * so one edit here reaches every user. Held items use a struct with static constants instead, next
 * to the static functions that pick a sound or change an image.
 */
#pragma once
#include "engine/curve.h"
#include "engine/vec.h"
// clang-format off

// What characters do with their hands. Places are seen from the body, x to where it faces.
inline constexpr struct Character__State__Standard__Action {
    struct { float time = 1; struct { float time = 0.2f; } sprite; } charge;
    struct { struct { float _1 = 0.1f, _2 = 0.5f; } time; } action;
    struct {
        struct { float standard = 150, increase = 100, front_Offset_Rate = 1.2f, up_Offset_Rate = 0.25f; } x;
        struct { float standard = 20, increase = 20, up_Standard_Offset = 130, up_Increase_Offset = 40; } y;
    } speed;
} throwing;

inline constexpr struct Character__State__Standard__Action__Hand {
    struct {
        struct { int start = 1, end = 2; } step;
        struct { float time = 0.1f; } sprite;
        struct {
            struct { Vec2 standard{13, 6.5f}, squat{13, 3.5f}, up{3.5f, 22.5f}, sleep{1.5f, 18.5f}; } toggle;
        } position;
    } _action;
    struct { struct { float ready = 0.2f, action = 0.05f, end = 0.3f; } _time; } _eat;
    struct { struct { float time = 1, speed = 2; } animation; } _greet;
    struct {
        struct { float ready = 0.3f, action = 0.05f, end = 0.5f; } _time;
        struct { int width = 6; } size;
    } _kiss;
    struct {
        struct {
            struct { float action = 0.1f, combo = 0.2f, end = 1; } _time;
            struct { float range = 5; } interact;
        } exert;
        struct { float time = 0.15f; } bear;
    } _slap;
    struct { struct { struct { float _1 = 0.05f, _2 = 0.025f; } action; float end = 0.5f; } _time; } _clapping;
    struct { struct { float ready_Animation = 0.3f; } _time; } _rock_Paper_Scissors;
    struct {
        struct { float charge = 1, action = 0.5f; } _time;
        struct {
            float time_Max = 2;
            struct {
                struct { float standard = 40, addition = 200; } x;
                struct { float standard = 40, addition = 100; } y;
            } speed;
        } charge;
        struct { float time = 0.05f, position_Offset = 0.3f; } shake;
        // All three x values are negative, which puts the effect behind the body, since x counts
        // towards where it faces.
        struct { struct { Vec2 standard{-5, 2.5f}, charge{-4, 3.5f}, squat{-4, 5.5f}; } position; } effect;
        struct { struct { Vec2 standard{20, 10}, charge{40, 15}; } range; } interact;
    } _fart;

    // Static, so it is no part of the constexpr object and Curve need not be usable in constant
    // expressions. The curve starts and ends at 45, so it can repeat without a jump.
    inline static const Curve greet{{0, 45}, {0.5f, 15}, {1, 45}};         // the left arm while it waves
} hand;

// With an item in the hand.
struct Character__State__Standard__Action__Handheld {
    static constexpr struct {
        float ready, hold, end;                            // hold: after the swing
        // The braces below fill these fields by position: ready 0.05, hold 0.05, end 0.4, reach
        // position {14, 10}, radius {10, 10}. Swapping two floats here still compiles but swaps
        // their values.
        struct { Vec2 position, radius; } reach;
    } _slash{0.05f, 0.05f, 0.4f, {{14, 10}, {10, 10}}};
    static constexpr struct { float shoot, end; } _gun_Shoot{0.1f, 0.4f};

    static int Slash_Sound_Swing(int Handheld_Id);         // the sound of this weapon
    // Writing struct in the parameter declares Player__Image right here, so this header needs no
    // include for it. Code that looks inside the image does need the full type.
    static void Sneeze_Handheld_Sprite(struct Player__Image& Image, int Step);             // 2: the tissue is crumpled
    static void Blow_Bubble_Handheld_Sprite(struct Player__Image& Image, int Step);        // where the wand is
};
