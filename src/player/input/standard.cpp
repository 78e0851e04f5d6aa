/*
 * Holds the rules that several states share: leaving a standing action, jumping, dropping through
 * the floor and releasing a charged throw. The jumps differ only in the Leap that is handed on, so
 * Try_Jump decides when and the Leap decides which kind.
 */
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
bool Self::Keys__Stand__Common_Action__Start() { return Use_First(leaving_By_Press); }
bool Self::Keys__Stand__Common_Action__Keep() { return Use_First(leaving); }

bool Self::Try_Jump(Keys::Leap leap) {
    // Asked before the test for a ceiling, so something above his head stops the jump up but not
    // the way through the floor.
    if (Keys::Try_Platform__Down__Jump(leap)) return true;
    if (!keys().jump.start || phy().contact.top) return false;
    leap(from.jump);
    return true;
}

static constexpr Keys::Leap bare = [](int why) { Jump::Standard(why); }, laden = [](int why) { Jump::Carry(why); },
                            charged = [](int why) { Jump::Throw_Charge(why); };
bool Self::Try_Jump__Standard() { return Try_Jump(bare); }
bool Self::Try_Jump__Carry() { return Try_Jump(laden); }
bool Self::Try_Jump__Throw_Charge() { return Try_Jump(charged); }
bool Self::Try_Drop__Standard() { return Keys::Try_Platform__Down__Down(bare); }
bool Self::Try_Drop__Carry() { return Keys::Try_Platform__Down__Down(laden); }

bool Self::Try_Throw() {
    // Without an active charge, a key that isn't held means nothing here.
    if (!now()._throw.charge.active || keys().action.keep) return false;
    With_Load::Throw__Action();
    return true;
}
