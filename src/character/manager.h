#pragma once
#include "engine/vec.h"

// What is the same for every character: lengths in units, 16 to a cell; speeds in units a second. Places in front of
// one count to where it faces.
struct Character_Numbers {
    struct Box {
        Vec2 pivot;
        struct {
            int width, height;
        } size;
    };
    struct Colliders {
        Box standard, pig, sheep, horse, cow, deer, alpaca, bicycle, motorcycle, car;
    };
    struct Speed {
        struct {
            float standard, decelerate_Ratio, decelerate, decelerate_Slope_Offset_Rate;
        } x;
        struct {
            float fall_limit, gravity;
        } y;
    };
    struct Objects {  // where one carries an object
        struct {
            Vec2 _1, _2;
        } _stun;
        Vec2 pick, carry, run_Carry, dash_Carry, brake_Carry, action_Carry, throw_Charge_Standard, throw_Charge_Up;
        struct {
            Vec2 charge;
            struct {
                float y;
            } action;
        } _throw;
    };
};

struct Character__Manager {
    static constexpr struct { Vec2 start_Up_Offset; } position{{8, 0}};  // from a cell's corner to the feet in it
    // Of a body on its own feet, and of one that rides.
    static constexpr Character_Numbers::Colliders collider{
        .standard = {{0, 0}, {8, 16}},
        .pig = {{0, -8}, {16, 22}},
        .sheep = {{0, -8}, {14, 23}},
        .horse = {{0, -8}, {16, 26}},
        .cow = {{0, -8}, {16, 27}},
        .deer = {{0, -8}, {16, 25}},
        .alpaca = {{0, -8}, {16, 25}},
        .bicycle = {{0, -5}, {16, 20}},
        .motorcycle = {{0, -4}, {20, 20}},
        .car = {{0, -3}, {24, 22}},
    };
    static constexpr Character_Numbers::Speed speed{
        .x = {.standard = 100, .decelerate_Ratio = 1, .decelerate = 400, .decelerate_Slope_Offset_Rate = 0.5f},
        .y = {.fall_limit = -300, .gravity = 250},
    };
    static constexpr Character_Numbers::Objects carried_At{
        ._stun = {{7, 7}, {9, 5}},
        .pick = {7, 0},
        .carry = {8, 6},
        .run_Carry = {8, 7},
        .dash_Carry = {-4, 7},
        .brake_Carry = {7, 6},
        .action_Carry = {9, 6},
        .throw_Charge_Standard = {-9, 3},
        .throw_Charge_Up = {-9, 4},
        ._throw = {.charge = {-11, 2}, .action = {.y = 4}},
    };
    static constexpr struct { const char* arrow; } sprite_Names{"Player_Arrow"};

    // The hand reaches a place in front of a body: for the tile there, a thing, or what floats in the air. False: there
    // was none that minds.
    static bool Action__Tile(const struct Physics_Body& Phy, Vec2 Pos, bool Player);
    static bool Action__Objects(const Physics_Body& Phy, Vec2 Pos);
    static bool Action__Effect(const Physics_Body& Phy, Vec2 Pos, bool Player);
};
