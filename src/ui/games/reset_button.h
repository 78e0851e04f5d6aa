#pragma once
#include "ui/kit/tinted.h"

// Starts a game anew for all who play it, so it takes two taps: the first arms it for two seconds.
struct Reset_Button {
    Obj obj;

    static Reset_Button Build(Obj Parent, Color Standby, Color Confirm);
    bool Input();                // a tap. True: this was the second one
    void _Update(bool Playing);  // it stays armed while the game is not being played

    void Standby_Idle() { Enter(standby); }
    void Confirm_Idle() { Enter(confirm); }
    void Standby_To_Confirm() { Enter(to_Confirm); }
    void Confirm_Press() { Enter(confirm_Press); }
    bool Term__Armed() const { return state == standby_Press || state == confirm; }

private:
    enum State { standby, standby_Press, confirm, confirm_Press, to_Confirm, to_Standby } state = standby;
    float timer = 0;
    Color calm, armed, from;
    Tinted button;
    Obj icon;
    void Enter(State);
};
