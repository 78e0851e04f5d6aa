#pragma once
#include <span>

#include "character/dressing/catalogue.h"
#include "core/base_constants.h"
#include "world/physics/body.h"

// How characters stand and move on the ground. Whoever moves keeps steps and timers of his own.
inline constexpr struct Character__State__Standard__Ground__Static {
    struct {
        struct {
            float time = 2;
            struct {
                struct {
                    float standard = 5, slim = 10;
                } angle;
            } offset;
        } animation;
    } _idle;
    struct {
        float time = 1;
        int number_To_Down = 3;
    } _stun;
    struct {
        struct {
            float time = 0.2f;
        } sprite;
    } _pick;
    struct {
        struct {
            struct {
                struct {
                    int small = 0, large = 1;
                } type;
                int count = 3;
                struct {
                    Vec2 position{8.25f, 12.75f};
                } effect;
            } _radish;
        } _pull;
    } _squat;

    static bool Term__Idle__Droop(int Idle);  // in clothes of this kind the arms hang still

    // The pose in which a blow leaves who was in state S; -1: it doesn't stun him.
    static int To_Stun(int S);
    static void Pull__Radish__Hand__Depth(struct Player__Image& Image,
                                          int Depth_Id);        // the hands come out of the ground
    static void Pull__Radish__Effect(const Physics_Body& Phy);  // sweat, to both sides
} still;

inline constexpr struct Character__State__Standard__Ground__Dynamic {
    struct {
        struct {
            int step = 8;
        } sprite;
        struct {
            struct {
                float time = 0.3f;
            } footstep;
        } sound;
    } _run;
    struct {
        int step = 4;
        float sprite_Time = 0.04f;
        struct {
            struct {
                float ratio = 2;
            } x;
            struct {
                float slope_Up_End = 100;
            } y;
        } speed;
        struct {
            struct {
                float interval = 0.025f;
            } ground;
            struct {
                Vec2 position_Offset{0, 5.5f};
            } liquid;
        } effect;
        struct {
            struct {
                float time = 0.15f;
            } footstep;
        } sound;
        struct {
            float time = 0.2f;
            constexpr float arm_Angle_Anim(float timer) const { return timer < time ? 360 * (1 - timer / time) : 0; }
        } slash;
    } _dash;
    struct {
        float decelerate_Ratio = 1.5f, time_Stop_Delay = 0.2f;
        struct {
            float speed_Limit = 20;
            Vec2 position_Offset{-5, 0};
            float time_Interval = 0.025f, slope_Position_X_Ratio = 1;
        } effect;
        struct {
            float speed_Ratio = 2.5f, interact_Time_Interval = 0.1f;
        } slash;
    } _brake;
    struct {
        struct {
            struct {
                float start = 50, min = 50, max = 300, accelerate = 200, accelerate_Rate = 0.75f, decelerate = 75,
                      decelerate_Rate_Air = 0.5f;
            } x;
            struct {
                float decelerate_Rate = 0.75f;
            } y;
            float x_To_Y_Rate = 0.5f;
        } speed;
        struct {
            float speed_Limit = 20;
            Vec2 position_Offset{-3, 0};
        } effect;
    } _slide;

    // The poses of a run or a dash, by what is held or carried; Step: that of a shot. Empty: the figure stays as it is.
    static std::span<const int> Run__Images(int S, int Handheld_Id);
    static std::span<const int> Dash__Images(int S, int Step, int Handheld_Id);
    static void Run__Handheld(struct Player__Image& Image, const Outfit& Dressing_Id, int Step);  // it swings along

    // Feet are heard by what they wear and stand on, but not in liquids; with Check_Contact_Bottom not in the air.
    static void Run__Sound__Footstep(const Physics_Body& Phy, const Outfit& Dressing_Id, int S, int& Step, float& Timer,
                                     float Time_, bool Check_Contact_Bottom);
    static void Run__Sound__Footstep__Play(const Physics_Body& Phy, const Outfit& Dressing_Id, int S, int Step,
                                           bool Check_Contact_Bottom);

    static bool Term__Dash__Effect__Ground(const Physics_Body& Phy);
    static bool Term__Dash__Effect__Direction(const Physics_Body& Phy) {  // it doesn't run against a wall
        return Phy.direction == Constants::right ? !Phy.contact.right : !Phy.contact.left;
    }
} moving;
