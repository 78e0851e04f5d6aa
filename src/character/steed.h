#pragma once
#include "character/actor.h"
#include "objects/herd/poses.h"

// The six animals under a rider: what each of their states is, and the numbers in which they differ.
namespace steed {

// clang-format off
enum class Gait {
    climb_Up, climb_Down,
    idle, look, paw_Start, paw, paw_End, hold,  // hold: ready to run
    action, rear_Start, rear, rear_End,
    walk, run,                                  // the horse's trot and gallop
    swim_Idle, swim, swim_Fast,
    jump_Up, jump_Middle, jump_Down,
};
// clang-format on

struct Pace {
    herd::Animal animal{};
    Gait gait{};
    bool front = false;  // it is turned to the viewer
    bool eyes = false;   // the alpaca's are wide

    bool swims() const { return gait >= Gait::swim_Idle && gait <= Gait::swim_Fast; }
    bool jumps() const { return gait >= Gait::jump_Up; }
    bool climbs() const { return gait <= Gait::climb_Down; }  // he does, onto it or off
    bool rests() const { return gait >= Gait::idle && gait <= Gait::paw_End; }
    bool busy() const { return climbs() || (gait >= Gait::action && gait <= Gait::rear_End); }  // the keys wait
    friend bool operator==(const Pace&, const Pace&) = default;
};
Pace pace_of(int S);  // of a state on an animal
int state_of(Pace);   // -1: that animal has none such

struct Row {
    float walk = 75, run = 200;  // its top speeds
    float turn = 30;             // slower than this, it turns through the front view
    float run_End = 0.75f;       // of its speed, what it takes from a run into a walk
    float swim_Line = 0;         // of its rider, from the surface
    float swim_Lift = 8;         // of who lands on it as it swims
    enum class Feet { hooves, soft, silent } running = Feet::hooves;
    enum class Calls { at_Rest, on_Foot, always } calls = Calls::at_Rest;
};
const Row& row(herd::Animal);

void Swim__Move(Actor& rider);  // as fast as his state says

}  // namespace steed
