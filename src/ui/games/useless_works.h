#pragma once
#include "ui/games/routine.h"

// The works of the useless box: switch, lid, arm and light. What they do is answered with the cues to be heard.
struct Useless_Works : Routine {
    static constexpr int routine_Number = 13;
    static constexpr float arm_Raised = 0.3f, arm_Touch = 0.9f;  // out of the box; on the switch
    static constexpr float fade_Time = 0.1f;

    enum { idle = 1, pattern, open, close };  // as peers number them
    int state = idle;
    bool switched = false, bulb = false;
    bool fading = false;  // the glow
    float fade_Timer = 0;

    // Peers are not told these.
    float glow = 0;       // as large as this opening of the lid makes it
    float shown_Arm = 0;  // a lid that flies open or shut pushes the arm in

    Cues Flip(Routine_Pool&);
    Cues _Update(float Seconds);
    bool Term__Valid() const;

private:
    Cues Rest();
    Cues Open();
    Cues Close();
    Cues Flicker(float Seconds);
    Cues Obey(Cues);
    Script Steps() const;  // useless_routines.cpp
};
