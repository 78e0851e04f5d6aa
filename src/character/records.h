#pragma once
#include <string>

#include "engine/curve.h"
#include "engine/ids.h"
#include "engine/vec.h"
#include "world/grid/spot.h"
// clang-format off

// What a character's states remember from one frame to the next, if a look needs it (guests have looks as well) or more
// than one file of the player's rules. What only one of these files needs is a variable there. A state sets its own part
// when it begins; others keep their last values. Times are seconds; directions 1 right or up, -1 left or down.
struct Player__State_Records {
    struct Steps { int step = 0; float timer = 0; };
    struct Path { Curve x, y; };

    float timer = 0, time = 0;                     // the age of the state and its length
    int number = 0;
    bool combo = false;                            // the same again, as soon as it can be

    // On the ground.
    Steps _run;                                    // of the feet that are heard
    struct { bool fall = false, pause = false; } _dash;
    struct { bool lock = false; } _down;           // only a fresh press gets up
    struct { float timer = 0; } _move_Fast;
    struct { bool wait = false; } _slide;          // he has just got off a ride, and down is still held

    // On walls, in the air, in the water.
    struct { struct { int type = 0; } front; } _climb;
    struct { bool can_Speed_X_Stop = true; } _air; // who lets go of the direction stops
    struct From { int other, jump, level, fall, fly, client_Start; };
    struct _Jump {
        bool is_Client_Start = false, skip_Climb_Side = false;
        static constexpr From from = numbered<From>();                     // why somebody is in the air
    } _jump;
    struct { bool can_Idle = false; float position_Y = 0; } _tumble;
    struct { float timer = 0; } _umberlla_Float;
    struct { struct { float timer = 0; } effect; } _broom_Fly;
    struct { struct { int direction = 0; } _float; } _swim;

    // With the hands.
    struct { struct { Vec2 toggle; Spot start, now; bool is_Same = false; } position; } _action;
    struct { std::string id_Name; } _kiss;
    struct { struct { std::string front, back; } user; struct { float front = 0, back = 0; } timer; } _hand_In_Hand;
    struct { bool raised = false; } _rock_Paper_Scissors;
    struct { float angle = 0; } _smell_Flower;
    struct { struct { float timer = 0; } effect; } _umberlla;
    struct { int step = 0; struct { float state = 0, sprite = 0; } timer; } _blow_Bubble;
    struct { float timer = 0; bool is_Struck = false; } _slash;
    struct { int id = 0, step = 0; float timer = 0; } _gun_Shoot;
    struct { struct { float y = 0, speed = 0; } ball; } _kendama;
    struct { struct { bool active = false; float timer = 0; } charge; } _throw;

    // In and on tiles.
    struct {
        struct {
            float timer = 0;
            struct { Path position; } animation;
        } jump;
    } sit;
    struct { int step = 0; } _sleep;
    struct { int toggle_State = 0; } _shower;
    struct { int step = 0; float speed = 0, position = 0; } _swing;     // and the rocking horse
    struct { struct { float timer = 0, time = 0; } effect; } _trumpet;

    // On a ride.
    Steps _vehicle, _bicycle;                      // engine and pedals
};
