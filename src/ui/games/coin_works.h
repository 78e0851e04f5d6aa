#pragma once
#include "ui/games/routine.h"

// The works of the coin box: lid, paw and the coin on the plate. The paw reaches out, and then its `arm` runs from 0 to
// 1 once more, while it pulls the coin back.
struct Coin_Works : Routine {
    static constexpr int routine_Number = 5;
    static constexpr float arm_Raised = 0.3f;

    bool active = false, pulling = false;
    struct {
        bool there = false, sliding = false;  // into the box, with `timer`
        float pulled = 0;
    } coin;

    void Start(Routine_Pool&);
    Cues _Update(float Seconds);
    bool Term__Valid() const;
};
