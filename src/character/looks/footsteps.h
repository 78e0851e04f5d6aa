#pragma once
#include "character/actor.h"
#include "character/states/rules_ground.h"

// The feet are heard at once, and then in turn at intervals.
enum Feet { anywhere, on_Ground };

inline void Footstep__Start(Actor& actor, Feet heard) {
    actor.__state._run = {1, 0};
    moving.Run__Sound__Footstep__Play(actor.phy, actor.dressing_Id, actor.state, 1, heard == on_Ground);
}
inline void Footsteps(Actor& actor, float Time_, Feet heard) {
    auto& [step, timer] = actor.__state._run;
    moving.Run__Sound__Footstep(actor.phy, actor.dressing_Id, actor.state, step, timer, Time_, heard == on_Ground);
}
