#pragma once
#include "objects/coat.h"
#include "objects/roster.h"
#include "objects/small/flier.h"

// Hen, chick, duck, duckling and sparrow are one machine (bird.cpp) and a row each (bird_kinds.cpp).
namespace birds {

// On the ground up to `eat`, and in the air from `fly` on.
enum State { idle, squat, walk, run, hop, eat, swim, water, fly, fall, thrown };

struct Next {
    State state = idle;
    Flier::Facing facing = Flier::Facing::same;
};

// How many frames, and for how long each is shown.
struct Beat {
    int frames = 1;
    float period = 0;
};

struct Row {
    Coat_Pictures* pictures;
    Body_Row body;
    float carried = -2;  // how much lower it lies in the arms
    Range walk_Speed{5, 20}, lift{10, 60}, rise{40, 60};
    Beat standing{2, 0.1f}, walking{6, 0.1f}, flying{3, Flier::wing_Time}, swimming = flying;
    bool shifts = false;  // each new rest shows the other frame of `standing`

    int voice = 0, voices = 0;  // the first of its sounds, and how many follow each other
    Range call_Pause{5, 20};
    bool greets = false;  // it calls when it is placed

    bool floats = false;
    bool drifts = true;     // falling, it changes its course now and then
    bool rebounds = false;  // flying, it turns at walls
    bool flusters = false;  // falling into water, it forgets which way it faced

    // What follows. A bird has the states that these lead to.
    Odds<Next> after_Idle, after_Squat, after_Walk, after_Run, after_Hop, after_Eat, after_Flight, at_Wall;
};

Species::Made New_Bird(const Row&);

}  // namespace birds
