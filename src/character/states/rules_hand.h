#pragma once
#include "engine/curve.h"
#include "engine/vec.h"
// clang-format off

// What characters do with their hands. Places are seen from the body, x to where it faces.
inline constexpr struct Character__State__Standard__Action {
    struct {
        struct { float time = 1; struct { float time = 0.2f; } sprite; } charge;
        struct { struct { float _1 = 0.1f, _2 = 0.5f; } time; } action;
        struct {
            struct { float standard = 150, increase = 100, front_Offset_Rate = 1.2f, up_Offset_Rate = 0.25f; } x;
            struct { float standard = 20, increase = 20, up_Standard_Offset = 130, up_Increase_Offset = 40; } y;
        } speed;
    } _throw;
} Character__State__Standard__Action;

inline constexpr struct Character__State__Standard__Action__Hand {
    struct {
        struct { int start = 1, end = 2; } step;
        struct { float time = 0.1f; } sprite;
        struct {
            struct { Vec2 standard{13, 6.5f}, squat{13, 3.5f}, up{3.5f, 22.5f}, sleep{1.5f, 18.5f}; } toggle;
        } position;
    } _action;
    struct {
        struct { Vec2 position{9, 6.5f}; } interact;
        struct { float ready = 0.2f, action = 0.05f, end = 0.3f; } _time;
        struct { Vec2 position{16, 6.5f}; } effect;
    } _eat;
    struct {
        struct {
            float time = 1, speed = 2;
            struct { struct { float start = 45, end = 15; } angle; } offset;
        } animation;
    } _greet;
    struct {
        struct { Vec2 position{12, 8}; } interact;
        struct { float ready = 0.3f, action = 0.05f, end = 0.5f; } _time;
        struct { int width = 6; } size;
        struct { Vec2 position{11.5f, 9.5f}; } effect;
    } _kiss;
    struct { struct { struct { Vec2 side{8.5f, 8.5f}, front{-0.5f, 7.5f}; } position; } effect; } _air_Kiss;
    struct {
        struct {
            int step_Max = 2;
            struct { float action = 0.1f, combo = 0.2f, end = 1; } _time;
            struct { Vec2 position{13, 10}, guest_Position_Offset{0, 10}; float range = 5; } interact;
            struct { struct { Vec2 _1{13.5f, 11.5f}, _2{11.5f, 10.5f}; } position; } effect;
        } exert;
        struct { float time = 0.15f; } bear;
    } _slap;
    struct {
        struct { struct { float _1 = 0.05f, _2 = 0.025f; } action; float end = 0.5f; } _time;
        struct {
            struct { Vec2 standard{0.5f, 5}, sit_Side{7.5f, 5}, sit_Front{0, 4}, kneel{7.5f, 4}; } position;
        } effect;
    } _clapping;
    struct {
        struct { float ready_Animation = 0.3f; } _time;
        struct {
            struct { Vec2 stand{16.5f, 10}, squat{16.5f, 8}, sit_Side{18.5f, 10}, kneel{17.5f, 9}; } position;
        } effect;
    } _rock_Paper_Scissors;
    struct { struct { int step = 2; } ready; } _together;
    struct {
        struct { int charge = 0, shake = 1; } _step;
        struct { float charge = 1, action = 0.5f; } _time;
        struct {
            float time_Max = 2;
            struct {
                struct { float standard = 40, addition = 200; } x;
                struct { float standard = 40, addition = 100; } y;
            } speed;
        } charge;
        struct { float time = 0.05f, position_Offset = 0.3f; } shake;
        struct { struct { Vec2 standard{-5, 2.5f}, charge{-4, 3.5f}; } position; } effect;
        struct { struct { Vec2 standard{20, 10}, charge{40, 15}; } range; } interact;
    } _fart;

    inline static const Curve greet{{0, 45}, {0.5f, 15}, {1, 45}};         // the left arm while it waves
    static void Rock_Paper_Scissors__Ready_Sprite(struct Actor& Who, int Step);      // standing, in its clothes
    // Lets it out behind a body, to be seen and heard here; says where.
    static Vec2 Fart__Action__Effect__Position(Vec2 Pos, int Dir);
} Character__State__Standard__Action__Hand;

// With an item in the hand.
struct Character__State__Standard__Action__Handheld {
    static int Slash_Sound_Swing(int Handheld_Id);         // the sound of this weapon
    static void Sneeze_Handheld_Sprite(struct Player__Image& Image, int Step);             // 2: the tissue is crumpled
    static void Blow_Bubble_Handheld_Sprite(struct Player__Image& Image, int Step);        // where the wand is
    static void Blow_Bubble__Effect(struct Actor& Who, Vec2 Pos);                          // every frame
};
