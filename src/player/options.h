#pragma once

// The ways in which a state can be entered. A call names only what is unusual: Go::Dash(), Go::Dash({.goes_On = true}).

struct Resume {
    bool goes_On = false;  // from its last step, as it was only interrupted or is done once more
};
struct Momentum {
    bool keep_Speed_X = false;
};

struct Idle_Start {
    bool move_Combo = false;  // pressing the way he faces again at once makes a dash
};
struct Down_Start {
    bool lock = false;  // a direction that is still held doesn't get up
};
struct Slide_Start {
    bool speed_Reset = true;
};
struct Swim_Dash_Start {
    bool push_Off = false;  // level, and at full speed at once
};

struct Jump_Start {
    bool can_Speed_X_Stop = true;  // who lets go of the direction stops
    bool skip_Climb_Side = false;  // it passes one wall
};
struct Tumble_Start {
    bool can_Speed_X_Stop = true;
    bool can_Idle = true;  // who lands as high as he fell from stays on his feet
};

struct Reach_Start {
    bool interact = true;  // false: the hand only shows what a touch has done already
};
struct Action_Start {
    bool from_Dash = false;  // the dash goes on afterwards
    bool interact = true;
};
struct Carry_Action_Start {
    bool from_Dash = false;
};
struct Charge_Start {
    bool is_Charge_Start = false;  // else the charge is kept
};
struct Ride_Start {
    bool jump = false;  // from above
};

// The ways in which a rule can be asked.
struct Asked_By {
    bool touch = false;  // else by a key
};
inline constexpr Asked_By by_Touch{.touch = true};
