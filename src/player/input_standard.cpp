/*
 * Passes the input of a player in a standard state to the rules for ground, interaction, air,
 * water and action, in that order, until one of them returns true. It also holds what several of
 * those rules share, namely the ways out of a stand and the three kinds of jump, and the whole of
 * the rules for water, where jumping is tested before dashing and swimming.
 */
#include "player/input_standard.h"

#include "player/state_air.h"
#include "player/state_ground.h"
#include "player/state_swim.h"
#include "progress/player_guide.h"
#include "world/physics_manager.h"

using Self = Player__Input__Standard;
using Jump = Player__State__Standard__Air__Jump;
using Squat = Player__State__Standard__Ground__Static__Squat;
using Standing = Player__Input__Standard__Ground__Static;

bool Self::Term(int Dir_Prev) {
    return term.Standard(ply().state) &&
           (Player__Input__Standard__Ground::Term(Dir_Prev) || Player__Input__Standard__Interact::Term() ||
            Player__Input__Standard__Air::Term() || Player__Input__Standard__Swim::Term() ||
            Player__Input__Standard__Action::Term());
}

// The three answers are worked out by the caller before this runs, so looking up is asked about
// even when down wins. Such a question must not change anything by itself.
static bool leave(bool down, bool up, bool direction) {
    if (down) return Squat::Idle(), true;
    if (up) return Player__State__Standard__Ground__Static::Look_Up(), true;
    if (direction) return Player__State__Standard__Ground__Dynamic::Run__Standard(), true;
    return Self::Term__Jump__Standard();
}
bool Self::Term__Stand__Common_Action__Start() {
    return leave(keys()._down.start, Standing::Term__Look_Up__Start(), Player__Input::Term__Direction__Start());
}
// Unlike the variant above, this one also accepts keys that were already held, for instance when
// an action ends while the player is pressing a direction.
bool Self::Term__Stand__Common_Action__Keep() {
    return leave(keys()._down.keep, Standing::Term__Look_Up_(), Player__Input::Term__Direction__Keep());
}

// Term__Jump decides whether he jumps and for what reason; the lambda only says which jump it is.
bool Self::Term__Jump__Standard() { return Term__Jump([](int why) { Jump::Standard(why, true, false); }); }
bool Self::Term__Jump__Carry() { return Term__Jump([](int why) { Jump::Carry(why, true); }); }
bool Self::Term__Jump__Throw_Charge() { return Term__Jump([](int why) { Jump::Throw_Charge(why, false); }); }

// ---- in the water

using Water = Player__Input__Standard__Swim;
using Swim = Player__State__Standard__Swim;

// With down, in liquids that stand: the player lets himself fall. Elsewhere that is a press-down.
bool Water::Term__To__Jump() {
    // Goes before the plain jump, which would otherwise take the same press and send him up.
    if (keys()._down.keep && keys().jump.start)
        return Physics__Liquid::Term__Contact__Standard(phy()) ? Jump::Standard(from.fall, true, false)
                                                               : Player__State__Standard__Air::Press_Down__Ready(),
               true;
    if (!Player__Input__Standard__Air::Term__Input__Jump()) return false;
    // Out of a swimming dash the second argument is false, unlike in the other swimming states.
    return Jump::Standard(from.jump, !in(_id.swim.dash, ply().state), false), true;
}
bool Water::Term__To__Dash() {
    if (!Player__Input::Term__Direction__Start() || !Player__Input__Standard__Ground__Dynamic::Term__Dash_())
        return false;
    // Dash__Side is given no direction, so the player has to be turned first.
    ply().Direction(Player__Input::hor());
    return Swim::Dash__Side(true), true;
}

bool Water::Term() {
    const int S = ply().state, hor = Player__Input::hor(), ver = Player__Input::ver();
    if (S == _id.plunge) {
        if (Player__Input__Standard__Air::Term__To__Press_Down()) return true;
        if (Player__Input__Standard__Air::Term__Input__Jump()) return Jump::Standard(from.jump, true, false), true;
        return Term__To__Dash();
    }
    if (in(_id.swim.idle, S)) {
        if (Term__To__Jump() || Term__To__Dash()) return true;
        return (hor || ver) && (Swim::Move__Side(), true);
    }
    if (in(_id.swim.move, S)) return Term__To__Jump() || Term__To__Dash();
    if (in(_id.swim.dash, S)) {
        if (Term__To__Jump()) return true;
        return keys().action.start && Physics__Liquid::Term__Contact__Standard(phy()) && (Swim::Move__Side(), true);
    }
    if (S != _id.tread_Water) return false;
    if (Term__To__Jump()) return Player__Guide__Tile__Nature::Term__Water__Tread_Water__Jump__Unlock(), true;
    // Sideways together with up keeps him treading water; sideways alone, or down, lets him swim
    // off.
    return (ver == down || (hor && ver != up)) && (Swim::Tread_Water__To__Move(), true);
}
