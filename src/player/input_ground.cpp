/*
 * Chooses the next state of a player on the ground from his keys and touches. Term asks the
 * standing rules first and the moving ones only if those decline. The moving rules are split by
 * family of states: each method returns false at once if the current state is not its own. True
 * means that the input has been used and the callers stop, so the order of the tests is the order
 * of priority.
 */
#include "player/input_standard.h"
#include "objects/objects_manager.h"
#include "player/state_action.h"
#include "player/state_air.h"
#include "player/state_ground.h"
#include "player/state_swim.h"
#include "world/physics_manager.h"

// What standing players share, and moving ones.
using Self = Player__Input__Standard__Ground;
using Rules = Player__Input__Standard;
using Keys = Player__Input;
using Still = Player__Input__Standard__Ground__Static;
using Dynamic = Player__Input__Standard__Ground__Dynamic;
using Standing = Player__State__Standard__Ground__Static;
using Squatting = Player__State__Standard__Ground__Static__Squat;
using Moving = Player__State__Standard__Ground__Dynamic;
using Jump = Player__State__Standard__Air__Jump;
using Hand = Player__Input__Standard__Action__Hand;
using Daily = Player__State__Standard__Action__Handheld__Daily;
using Throw = Player__State__Standard__Action__Objects;
using Held = Dressing__Term__Handheld;

bool Self::Term(int Dir_Prev) {
    return term.Standard__Ground(ply().state) && (Still::Term(Dir_Prev) || Dynamic::Term());
}

bool Self::Term__Common__Standard() {
    // Has to stay ahead of the squat, which would otherwise take the same press of down. The comma
    // runs the jump and then yields true, whatever the call itself returns.
    if (Keys::Term__Platform__Down__Down()) return Jump::Standard(from.fall, true, false), true;
    if (keys()._down.start) return Squatting::Idle(), true;
    if (Still::Term__Look_Up__Start()) {
        const int held = ply().Handheld__Id();
        // An umbrella in the hand takes the up key before a ride does, and looking up is what
        // remains if there is no ride either. The key counts as used in all these cases.
        if (Held::Umberlla__Close(held)) Daily::Umberlla__Close__Up();
        else if (Held::Umberlla__Open(held)) Daily::Umberlla__Open__Up();
        else if (!Still::Term__Ride__Up()) Standing::Look_Up();
        return true;
    }
    // A key that is already held is enough, so he runs on without a new press. The choice between
    // dash and run binds tighter than the comma, so both end in true.
    if (Keys::Term__Direction__Keep())
        return Dynamic::Term__Dash_() ? Moving::Dash(false) : Moving::Run__Standard(), true;
    return Rules::Term__Jump__Standard() || Hand::Term__To__Action__Ground() || Term__Touch__Common();
}

bool Self::Term__Common__Carry() {
    if (Keys::Term__Platform__Down__Down()) return Jump::Carry(from.fall, true), true;
    // With an object in his hands, down puts it on the ground instead of making him squat.
    if (Rules::Term__Down__Action()) return Player__State__Standard__Ground__Static__Pick::Objects__Down(), true;
    if (Still::Term__Look_Up_()) return Standing::Look_Up__Carry(), true;
    if (Keys::Term__Direction__Keep())
        return Dynamic::Term__Dash_() ? Moving::Dash__Carry() : Moving::Run__Carry(), true;
    if (Rules::Term__Jump__Carry()) return true;
    // A door ahead goes before the throw; otherwise the action key would charge a throw in front
    // of it.
    if (keys().action.start)
        return Hand::Term__Tile__Door(hand._action.position.toggle.standard)
                   ? Player__State__Standard__Action__Hand::Action__Carry(false)
                   : Throw::Throw__Charge(false),
               true;
    return Term__Touch__Carry();
}

// ---- moving

// The timer starts when the first tap ends, so that nobody dashes who only stops and goes on.
bool Dynamic::Term__Dash_() { return Keys::move_Combo.run.timer > 0 && Keys::hor() == Keys::move_Combo.run.direction; }

bool Dynamic::Term() {
    return term.Standard__Ground__Dynamic(ply().state) &&
           (Term__Run() || Term__Dash() || Term__Dash_Slide() || Term__Brake() || Term__Slide());
}

static bool squat_Or_Up() {
    if (Self::keys()._down.start) return Squatting::Idle(), true;
    return Still::Term__Look_Up__Start() && (Standing::Look_Up(), true);
}

bool Dynamic::Term__Run() {
    const int S = ply().state;
    if (!in(_id.run, S)) return false;
    // No sideways direction at present. Where this is tested first, letting go wins over a jump or
    // an action pressed at the same moment.
    const bool stops = !Keys::hor();
    if (S == _id.run.standard) {
        if (stops) return Standing::Idle__Standard(true, phy().direction), true;
        if (squat_Or_Up() || Rules::Term__Jump__Standard()) return true;
        // The bubbles must be asked about before the general hand actions, which are offered the
        // same key below.
        if (keys().action.start && ply().Term__Handheld__Action(hands.blow_Bubble))
            return Moving::Run__Blow_Bubble__Action(true, false), true;
        return Hand::Term__To__Action__Ground() || Self::Term__Touch__Common();
    }
    if (S == _id.run.carry) {
        if (stops) return Standing::Idle__Carry(true, phy().direction), true;
        if (Rules::Term__Jump__Carry()) return true;
        if (keys().action.start) return Throw::Throw__Charge(false), true;
        return Self::Term__Touch__Carry();
    }
    if (S == _id.run.throw_Charge) {
        // Here the jump goes before stopping, so that the charge is taken along into the air.
        if (Rules::Term__Jump__Throw_Charge()) return true;
        if (stops) return Throw::Throw__Charge__Sprite(), true;
        // The throw needs both an active charge and a released key. If the key is let go too
        // early, he runs on and this is asked again.
        return now()._throw.charge.active && !keys().action.keep &&
               (Player__Input__Standard__Action__Objects::Throw__Action(), true);
    }
    // The run states that are left last only while the action key is held.
    if (!keys().action.keep) return Moving::Run__Standard(), true;
    if (squat_Or_Up()) return true;
    if (Player__Input__Standard__Air::Term__Input__Jump()) return Jump::Standard(from.jump, true, false), true;
    // Stopping in the middle of the bubble action carries it on at a stand; the other states left
    // here end in plain idling.
    return stops &&
           (S == _id.run.blow_Bubble.action ? Daily::Blow_Bubble__Action(true) : Standing::Idle__Standard(false, 0),
            true);
}

bool Dynamic::Term__Dash() {
    const int S = ply().state;
    // Turning round counts as letting go, so a dash can't change its direction without a brake or
    // a fall.
    const bool lets_Go = !Keys::hor() || Keys::Term__Direction__Change(), pressed = keys().action.start;
    const auto offers = [](int action) { return ply().Term__Handheld__Action(action); };
    const auto door = [] { return Hand::Term__Tile__Door(hand._action.position.toggle.standard); };
    if (S == _id.dash.standard) {
        if (lets_Go)
            return phy().contact.bottom ? Moving::Brake__Standard() : Jump::Standard(from.other, false, false), true;
        // A door is asked about before the thing in the hand, so a broom or a weapon doesn't keep
        // him from opening it. If nothing here answers the press, the touches below are still
        // tried.
        if (pressed) {
            if (door()) return Player__State__Standard__Action__Hand::Action__Standard(true, true), true;
            if (offers(hands.broom)) return Player__State__Standard__Air__Broom_Fly::_Start(), true;
            if (offers(hands.slash)) return Moving::Dash__Slash(), true;
            if (offers(hands.gun_Shoot)) return Moving::Dash__Gun_Shoot__Action(), true;
            if (Physics__Liquid::Term__Contact__Standard(phy()))
                return Player__State__Standard__Swim::Dash__Side(false), true;
        }
        return Keys::Term__Touchs([](const Keys::Touched& touch) {
            if (Keys::Term__Slash(touch)) return Moving::Dash__Slash(), true;
            return Keys::Term__Gun_Shoot(touch) && (Moving::Dash__Gun_Shoot__Action(), true);
        });
    }
    if (S == _id.dash.carry) {
        if (lets_Go) return phy().contact.bottom ? Moving::Brake__Carry() : Jump::Carry(from.other, false), true;
        if (pressed)
            return door() ? Player__State__Standard__Action__Hand::Action__Carry(true) : Throw::Throw__Charge(false),
                   true;
        return Self::Term__Touch__Carry();
    }
    // The same weapon again: at once after a shot, else as soon as it can be.
    if (S == _id.dash.slash && (pressed || Keys::Term__Touchs(Keys::Term__Slash))) now().combo = true;
    if (in(_id.dash.gun_Shoot, S) && (pressed || Keys::Term__Touchs(Keys::Term__Gun_Shoot))) {
        // In the end state the shot is over and the next one can start directly; in the other
        // shooting states it is noted as a combo.
        if (S == _id.dash.gun_Shoot.end) return Moving::Dash__Gun_Shoot__Action(), true;
        now().combo = true;
    }
    return false;
}

bool Dynamic::Term__Dash_Slide() {
    if (!in(_id.dash_Slide, ply().state)) return false;
    // Compared with the facing direction, so letting go and turning both end the slide: facing 1,
    // a hor() of 0 or -1 will do.
    if (Keys::hor() != phy().direction) return Moving::Dash_Slide__End__Jump(from.other), true;
    if (keys().jump.start) return Moving::Dash_Slide__End__Jump(from.jump), true;
    return keys().action.start && (Moving::Dash_Slide__End__Action(), true);
}

bool Dynamic::Term__Brake() {
    const int S = ply().state;
    // A direction that is merely held doesn't count: it has to be newly pressed or changed to
    // break off the brake.
    const bool runs = Keys::Term__Direction__Start() || Keys::Term__Direction__Change(), pressed = keys().action.start;
    if (S == _id.brake.standard) {
        if (squat_Or_Up()) return true;
        if (runs) return Moving::Run__Standard(), true;
        if (Rules::Term__Jump__Standard()) return true;
        // The weapons go before the hand actions below, which would otherwise get the same press.
        if (pressed && ply().Term__Handheld__Action(hands.slash)) return Moving::Brake__Slash(), true;
        if (pressed && ply().Term__Handheld__Action(hands.gun_Shoot)) return Moving::Brake__Gun_Shoot(), true;
        if (Hand::Term__Action__Up()) return Player__State__Standard__Action__Hand::Action__Up(true), true;
        if (Hand::Term__To__Action__Ground()) return true;
        return Keys::Term__Touchs([](const Keys::Touched& touch) {
                   if (Keys::Term__Slash(touch)) return Moving::Brake__Slash(), true;
                   return Keys::Term__Gun_Shoot(touch) && (Moving::Brake__Gun_Shoot(), true);
               }) || Self::Term__Touch__Common();
    }
    if (S == _id.brake.carry) {
        if (Still::Term__Look_Up__Start()) return Standing::Look_Up__Carry(), true;
        if (runs) return Moving::Run__Carry(), true;
        if (Rules::Term__Jump__Carry()) return true;
        if (pressed) return Throw::Throw__Charge(false), true;
        return Self::Term__Touch__Carry();
    }
    // Of the two weapon brakes only the gun takes a follow-up here; during the slash no input is
    // used.
    if (S == _id.brake.gun_Shoot && (pressed || Keys::Term__Touchs(Keys::Term__Gun_Shoot))) now().combo = true;
    return false;
}

// For as long as down (or up) is held.
bool Dynamic::Term__Slide() {
    if (ply().state != _id.slide) return false;
    // On the ground, letting go of up and down ends the slide. In the air this is passed over, and
    // the last line decides.
    if (phy().contact.bottom && Keys::Term__Vertical__Null()) return Standing::Idle__Standard(false, 0), true;
    if (Still::Term__Look_Up__Start()) return Standing::Look_Up(), true;
    // While down is held, a sideways key doesn't turn the slide into a run.
    if (Keys::hor() && !keys()._down.keep) return Moving::Run__Standard(), true;
    if (Rules::Term__Jump__Standard()) return true;
    // He goes on sliding if he touches the ground or holds down; with neither, the slide becomes a
    // fall.
    if (phy().contact.bottom || Keys::ver() == down)
        return Hand::Term__To__Action__Ground() || Self::Term__Touch__Common();
    return Jump::Standard(from.other, false, false), true;
}
