/*
 * Turns keys and touches into the next state for players on the ground, whether they stand, run,
 * dash, brake or slide. Term admits the ground states and asks the standing rules first, then the
 * moving ones, where each function answers for its own states. True means that something new has
 * begun and ends the asking, so the order of the checks is their priority. Two shared lists serve
 * empty and carrying hands. Another blow or shot asked for too early is only noted as a combo,
 * with false as the answer.
 */
#include "objects/objects_manager.h"
#include "player/hands/activities.h"
#include "player/names.h"
#include "world/physics/manager.h"

// What standing players share, and moving ones.
using Self = Player__Input__Standard__Ground;

bool Self::Term() { return term.Standard__Ground(ply().state) && (On_Spot::Term() || Under_Way::Term()); }

bool Self::Term__Common__Standard() {
    // Has to come before the squat, which answers to the down key as well and would take the press
    // away from the drop through the platform.
    if (Keys::Term__Platform__Down__Down()) {
        Jump::Standard(from.fall);
        return true;
    }
    if (keys()._down.start) {
        Squat::Idle();
        return true;
    }
    if (On_Spot::Term__Look_Up__Start()) {
        const int held = ply().Handheld__Id();
        // An umbrella in the hand, closed or open, takes the up key. Without one a ride is tried,
        // which acts by itself when it succeeds, and only if there is none does he look up. The
        // key is used up in every case.
        if (Held_Item::Umberlla__Close(held)) Daily::Umberlla__Close__Up();
        else if (Held_Item::Umberlla__Open(held)) Daily::Umberlla__Open__Up();
        else if (!On_Spot::Term__Ride__Up()) Stand::Look_Up();
        return true;
    }
    if (Keys::Term__Direction__Keep()) {
        if (Under_Way::Term__Dash_()) Go::Dash();
        else Go::Run__Standard();
        return true;
    }
    // The first of the three that starts something keeps the later ones from being asked.
    return Rules::Term__Jump__Standard() || By_Hand::Term__To__Action__Ground() || Term__Touch__Common();
}

bool Self::Term__Common__Carry() {
    if (Keys::Term__Platform__Down__Down()) {
        Jump::Carry(from.fall);
        return true;
    }
    // Asked before the plain action key further down, so that action with down sets the load on
    // the ground instead of charging a throw.
    if (Rules::Term__Down__Action()) {
        Pick::Objects__Down();
        return true;
    }
    if (On_Spot::Term__Look_Up_()) {
        Stand::Look_Up__Carry();
        return true;
    }
    if (Keys::Term__Direction__Keep()) {
        if (Under_Way::Term__Dash_()) Go::Dash__Carry();
        else Go::Run__Carry();
        return true;
    }
    if (Rules::Term__Jump__Carry()) return true;
    if (keys().action.start) {
        // A door within reach takes the press; otherwise it begins to charge the throw. Either way
        // the touches aren't asked any more.
        if (By_Hand::Term__Tile__Door(hand._action.position.toggle.standard)) Act::Action__Carry();
        else Throw::Throw__Charge();
        return true;
    }
    return Term__Touch__Carry();
}

// ---- moving

// The timer starts when the first tap ends, so that nobody dashes who only stops and goes on.
bool Under_Way::Term__Dash_() {
    // Right, let go and right again while the timer still runs gives a dash; left as the second
    // tap gives a run. The timer is counted down in Player__Input::Move_Combo__Update.
    const auto& [timer, direction] = Keys::move_Combo.run;
    return timer > 0 && hor() == direction;
}

bool Under_Way::Term() {
    return term.Standard__Ground__Dynamic(ply().state) &&
           (Term__Run() || Term__Dash() || Term__Dash_Slide() || Term__Brake() || Term__Slide());
}

// Shared by running and braking with free hands. Down is asked first, so it wins if both keys are
// pressed in one frame.
static bool squat_Or_Up() {
    if (keys()._down.start) {
        Squat::Idle();
        return true;
    }
    if (!On_Spot::Term__Look_Up__Start()) return false;
    Stand::Look_Up();
    return true;
}

bool Under_Way::Term__Run() {
    const int S = ply().state;
    if (!in(_id.run, S)) return false;
    const bool stops = !hor();
    if (S == _id.run.standard) {
        if (stops) {
            // The end of a run is the end of a first tap, which move_Combo passes on to the idle
            // state. Stopping at the end of the bubble run below passes nothing.
            Stand::Idle__Standard({.move_Combo = true});
            return true;
        }
        if (squat_Or_Up() || Rules::Term__Jump__Standard()) return true;
        // Stands before the general use of the hands, so that the bubbles are blown while running
        // on.
        if (keys().action.start && offers(hands.blow_Bubble)) {
            Go::Run__Blow_Bubble__Action({.goes_On = true});
            return true;
        }
        return By_Hand::Term__To__Action__Ground() || Self::Term__Touch__Common();
    }
    if (S == _id.run.carry) {
        if (stops) {
            Stand::Idle__Carry({.move_Combo = true});
            return true;
        }
        if (Rules::Term__Jump__Carry()) return true;
        if (keys().action.start) {
            Throw::Throw__Charge();
            return true;
        }
        return Self::Term__Touch__Carry();
    }
    if (S == _id.run.throw_Charge) {
        if (Rules::Term__Jump__Throw_Charge()) return true;
        if (stops) {
            // A charge is already under way, so it goes on standing with another call than the one
            // that begins a charge in the states above.
            Throw::Throw__Charge__Sprite();
            return true;
        }
        return Rules::Term__Throw();
    }
    // Only the run states with something held to the action key are left here; letting go of the
    // key returns him to the plain run, whatever else is pressed.
    if (!keys().action.keep) {
        Go::Run__Standard();
        return true;
    }
    if (squat_Or_Up()) return true;
    if (In_Air::Term__Input__Jump()) {
        Jump::Standard(from.jump);
        return true;
    }
    if (!stops) return false;
    // Who stops while blowing goes on blowing on the spot, but in the other phases he simply
    // stands.
    if (S == _id.run.blow_Bubble.action) Breath::Bubbles(Posture::stand);
    else Stand::Idle__Standard();
    return true;
}

static bool weapon_Touched(void (*slash)(), void (*shoot)()) {
    // A finger is tried for the blade before the gun, and one that fits neither gives false, so
    // that it doesn't count as used.
    return Keys::Term__Touchs([&](const Keys::Touched& touch) {
        if (Keys::Term__Slash(touch)) slash();
        else if (Keys::Term__Gun_Shoot(touch)) shoot();
        else return false;
        return true;
    });
}

bool Under_Way::Term__Dash() {
    const int S = ply().state;
    const bool lets_Go = !hor() || Keys::Term__Direction__Change(), pressed = keys().action.start;
    const auto door = [] { return By_Hand::Term__Tile__Door(hand._action.position.toggle.standard); };
    if (S == _id.dash.standard) {
        if (lets_Go) {
            // Over an edge there is no ground to brake on, so he goes into a jump. With
            // can_Speed_X_Stop false, Player__Input::_Update doesn't set his speed to zero when no
            // direction is held, and he keeps flying forward until he turns.
            if (phy().contact.bottom) Go::Brake__Standard();
            else Jump::Standard(from.other, {.can_Speed_X_Stop = false});
            return true;
        }
        if (pressed) {
            // The door comes before whatever the hand holds, then broom, blade and gun, and the
            // water last. If none of them fits, the press is dropped and the touches are asked.
            if (door()) {
                Act::Action__Standard({.from_Dash = true});
                return true;
            }
            if (offers(hands.broom)) {
                Player__State__Standard__Air__Broom_Fly::_Start();
                return true;
            }
            if (offers(hands.slash)) {
                Go::Dash__Slash();
                return true;
            }
            if (offers(hands.gun_Shoot)) {
                Go::Dash__Gun_Shoot__Action();
                return true;
            }
            if (Physics__Liquid::Term__Contact__Standard(phy())) {
                Swim::Dash__Side();
                return true;
            }
        }
        return weapon_Touched(Go::Dash__Slash, Go::Dash__Gun_Shoot__Action);
    }
    if (S == _id.dash.carry) {
        if (lets_Go) {
            if (phy().contact.bottom) Go::Brake__Carry();
            else Jump::Carry(from.other, {.can_Speed_X_Stop = false});
            return true;
        }
        if (pressed) {
            if (door()) Act::Action__Carry({.from_Dash = true});
            else Throw::Throw__Charge();
            return true;
        }
        return Self::Term__Touch__Carry();
    }
    // The same weapon again: at once after a shot, else as soon as it can be.
    if (S == _id.dash.slash && (pressed || Keys::Term__Touchs(Keys::Term__Slash))) now().combo = true;
    if (in(_id.dash.gun_Shoot, S) && (pressed || Keys::Term__Touchs(Keys::Term__Gun_Shoot))) {
        // In the end phase the next shot can start right away; in the phases before it the request
        // is only noted.
        if (S == _id.dash.gun_Shoot.end) {
            Go::Dash__Gun_Shoot__Action();
            return true;
        }
        now().combo = true;
    }
    // Reached also after a combo was noted, since the running blow or shot goes on.
    return false;
}

bool Under_Way::Term__Dash_Slide() {
    if (!in(_id.dash_Slide, ply().state)) return false;
    // The slide needs the direction he faces: letting go gives 0 and the other key the opposite,
    // and both end it in a jump. The jump key ends it too, but as a real jump.
    if (hor() != phy().direction) {
        Go::Dash_Slide__End__Jump(from.other);
        return true;
    }
    if (keys().jump.start) {
        Go::Dash_Slide__End__Jump(from.jump);
        return true;
    }
    if (!keys().action.start) return false;
    Go::Dash_Slide__End__Action();
    return true;
}

bool Under_Way::Term__Brake() {
    const int S = ply().state;
    const bool runs = Keys::Term__Direction__Start() || Keys::Term__Direction__Change(), pressed = keys().action.start;
    if (S == _id.brake.standard) {
        // Squatting and looking up are asked before running on, so down pressed together with a
        // direction squats.
        if (squat_Or_Up()) return true;
        if (runs) {
            Go::Run__Standard();
            return true;
        }
        if (Rules::Term__Jump__Standard()) return true;
        // The weapons go before the general use of the hands because a brake has its own blow and
        // shot.
        if (pressed && offers(hands.slash)) {
            Go::Brake__Slash();
            return true;
        }
        if (pressed && offers(hands.gun_Shoot)) {
            Go::Brake__Gun_Shoot();
            return true;
        }
        if (By_Hand::Term__Action__Up()) {
            Act::Action__Up();
            return true;
        }
        if (By_Hand::Term__To__Action__Ground()) return true;
        return weapon_Touched(Go::Brake__Slash, Go::Brake__Gun_Shoot) || Self::Term__Touch__Common();
    }
    if (S == _id.brake.carry) {
        if (On_Spot::Term__Look_Up__Start()) {
            Stand::Look_Up__Carry();
            return true;
        }
        if (runs) {
            Go::Run__Carry();
            return true;
        }
        if (Rules::Term__Jump__Carry()) return true;
        if (pressed) {
            Throw::Throw__Charge();
            return true;
        }
        return Self::Term__Touch__Carry();
    }
    // Only noted: the brake goes on with its shot, and false lets the caller know that no new
    // state has begun.
    if (S == _id.brake.gun_Shoot && (pressed || Keys::Term__Touchs(Keys::Term__Gun_Shoot))) now().combo = true;
    return false;
}

// For as long as down (or up) is held.
bool Under_Way::Term__Slide() {
    if (ply().state != _id.slide) return false;
    if (phy().contact.bottom && Keys::Term__Vertical__Null()) {
        Stand::Idle__Standard();
        return true;
    }
    if (On_Spot::Term__Look_Up__Start()) {
        Stand::Look_Up();
        return true;
    }
    if (hor() && !keys()._down.keep) {
        Go::Run__Standard();
        return true;
    }
    if (Rules::Term__Jump__Standard()) return true;
    // On the ground, or in the air with down held, the slide goes on and only hands and touches
    // are asked. Off the ground without down he falls, and keeps his sideways speed as after a
    // dash over an edge.
    if (phy().contact.bottom || ver() == down)
        return By_Hand::Term__To__Action__Ground() || Self::Term__Touch__Common();
    Jump::Standard(from.other, {.can_Speed_X_Stop = false});
    return true;
}
