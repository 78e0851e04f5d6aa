#include "player/names.h"

// What the keys do alike in several states.
using Self = Player__Input__Standard;

static constexpr Key_Use leaving_By_Press[] = {
    {pressed::down, Squat::Idle},
    {pressed::up, Stand::Look_Up},
    {Keys::Term__Direction__Start, Go::Run__Standard},
    {Self::Try_Jump__Standard},
};
static constexpr Key_Use leaving[] = {
    {[] { return keys()._down.keep; }, Squat::Idle},
    {On_Spot::Term__Look_Up_, Stand::Look_Up},
    {Keys::Term__Direction__Keep, Go::Run__Standard},
    {Self::Try_Jump__Standard},
};
bool Self::Term__Stand__Common_Action__Start() { return use_First(leaving_By_Press); }
bool Self::Term__Stand__Common_Action__Keep() { return use_First(leaving); }

bool Self::Try_Jump__Standard() {
    return Try_Jump([](int why) { Jump::Standard(why); });
}
bool Self::Try_Jump__Carry() {
    return Try_Jump([](int why) { Jump::Carry(why); });
}
bool Self::Try_Jump__Throw_Charge() {
    return Try_Jump([](int why) { Jump::Throw_Charge(why); });
}

bool Self::Try_Throw() {
    if (!now()._throw.charge.active || keys().action.keep) return false;
    With_Load::Throw__Action();
    return true;
}
