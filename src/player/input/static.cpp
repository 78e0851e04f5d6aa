/*
 * Decides which state the keys or touches lead to while the player stands, looks up, lies on the
 * floor or squats. Term picks the code by the current state; there the tests are asked one after
 * the other, and the first that fits enters the next state and returns true. The order of the
 * tests is therefore the priority between keys pressed together. Squatting works the same way,
 * with one path for the action key and one for touches.
 */
#include "objects/objects_manager.h"
#include "player/hands/activities.h"
#include "player/hands/pick.h"
#include "player/items/items.h"
#include "player/names.h"
#include "progress/player_guide.h"
#include "world/physics/manager.h"

// Standing and squatting.
using Self = Player__Input__Standard__Ground__Static;

bool Self::Term() {
    const int S = ply().state;
    if (!term.Standard__Ground__Static(S)) return false;
    if (stand.Idle__Static(S) || stand.Stun__Standard(S)) return On_Ground::Term__Common__Standard();
    if (stand.Idle__Carry(S) || stand.Stun__Carry(S)) return On_Ground::Term__Common__Carry();
    // These can be asked in a row because each checks the state itself and returns false when it
    // isn't its own.
    return Squatting::Term() || Term__Look_Up() || Term__Down();
}

bool Self::Term__Look_Up() {
    const int S = ply().state;
    if (stand.Look_Up__Static(S)) {
        // Asked first, so if up is let go in the frame in which action is pressed, the look ends
        // and the press isn't used here.
        if (Keys::Term__Vertical__Null()) {
            Stand::Idle__Standard();
            return true;
        }
        if (keys()._down.start) {
            Squat::Idle();
            return true;
        }
        // Only a press towards the side he faces runs. A press of the other side doesn't fit and
        // goes on to the tests below.
        if (Keys::Term__Direction__Same__Start()) {
            Go::Run__Standard();
            return true;
        }
        if (Rules::Term__Jump__Standard()) return true;
        if (keys().action.start) {
            if (offers(hands.slash)) Weapon::Slash(Posture::stand_Up);
            else Act::Action__Up();
            return true;
        }
        return On_Ground::Term__Touch__Common();
    }
    if (stand.Look_Up__Carry(S)) {
        if (Keys::Term__Vertical__Null()) {
            Stand::Idle__Carry();
            return true;
        }
        // Has to come before the plain action key below, which would fit the same press and charge
        // a throw instead of putting the load down.
        if (Rules::Term__Down__Action()) {
            Pick::Objects__Down();
            return true;
        }
        if (Keys::Term__Direction__Same__Start()) {
            Go::Run__Carry();
            return true;
        }
        if (Rules::Term__Jump__Carry()) return true;
        if (keys().action.start) {
            Throw::Throw__Charge();
            return true;
        }
        return On_Ground::Term__Touch__Carry();
    }
    if (S != _id.look_Up.throw_Charge) return false;
    // A held direction is enough here, and either side will do, so he is turned to it before the
    // run begins.
    if (phy().contact.bottom && hor()) {
        ply().Direction(hor());
        Go::Run__Throw_Charge();
        return true;
    }
    if (Rules::Term__Jump__Throw_Charge()) return true;
    if (Keys::Term__Vertical__Null()) {
        Throw::Throw__Charge__Sprite();
        return true;
    }
    return Rules::Term__Throw();
}

bool Self::Term__Down() {
    if (ply().state != _id.down) return false;
    if (Term__Look_Up__Start()) {
        Stand::Look_Up();
        return true;
    }
    // While the lock is on, a direction held since before doesn't get him up; it takes a new
    // press.
    if (now()._down.lock ? Keys::Term__Direction__Start() : Keys::Term__Direction__Keep()) {
        Go::Run__Standard();
        return true;
    }
    return Rules::Term__Jump__Standard() || By_Hand::Term__To__Action__Ground() || On_Ground::Term__Touch__Common();
}

bool Self::Term__Ride__Up() {
    int kind = 0, object = 0;
    // Looks from the middle of his collider, not from position.world itself. If nothing is found,
    // no state is entered and the caller can try its next rule.
    if (!mag->objects->Term__Ride__Up(phy().position.world + phy().collider.middle, kind, object)) return false;
    Ride::_Start(kind, object);
    return true;
}

// ---- squatting

bool Squatting::Term() {
    if (!stand.squat.Idle(ply().state)) return false;
    // Touches are asked only if he neither rises nor has pressed action with down, because
    // Term__Idle__Action uses up the press in any case.
    return Term__Rise() || (Rules::Term__Down__Action() ? Term__Idle__Action() : Term__Touch());
}

bool Squatting::Term__Rise() {
    if (Keys::Term__Vertical__Null()) {
        Stand::Idle__Standard();
        return true;
    }
    if (Self::Term__Look_Up__Start()) {
        Stand::Look_Up();
        return true;
    }
    // Compares with the side he faced before this frame's keys. If that was right, a press of
    // right runs, while a press of left doesn't, even if he has already been turned by it.
    if (Keys::Term__Direction__Same__Start(Keys::direction_Prev)) {
        Go::Run__Standard();
        return true;
    }
    return Rules::Term__Jump__Standard();
}

// Somebody there takes what is held out on one knee.
static bool Term__Give(int Face) {
    // Face picks the side on which the guest is looked for: the action key passes 1, a tap the
    // side it fell on, with -1 for behind him.
    return With_Item::Term__Handheld__Give__Guest(Physics__Manager::Position_Offset(phy(), Item_Use::gift_Kneel, Face));
}

// What the hands find at the feet; else what they have in them.
bool Squatting::Term__Idle__Action() {
    // Picking up and pulling need empty hands; with something held, all three are skipped.
    const bool empty = ply().Term__Handheld__Empty();
    if (empty) {
        if (Held::Term__Handheld__Up()) return true;
        if (By_Hand::Term__Pick__Objects__Up()) {
            Pick::Objects__Up();
            return true;
        }
        if (Squat::Term__Pull__Radish()) {
            Player__Guide::Count(_Guide.id.tile.village.radish.pull.ready);
            return true;
        }
    }
    // With a door in reach of the squatting hand, none of the held item's own uses is tried, and
    // the press goes straight to the last step.
    if (!By_Hand::Term__Tile__Door(hand._action.position.toggle.squat)) {
        if (offers(hands.give.squat) && Term__Give(1)) {
            Squat::Kneel_Give__Ready();
            constexpr auto& guide = _Guide.id.handheld;
            const bool flower = Held_Item::Flower__Give(ply().Handheld__Id());
            Player__Guide::Count(flower ? guide.flower.give.squat : guide.gift_Box.give.action);
            return true;
        }
        if (offers(hands.tissue)) {
            Breath::Sneeze(Posture::squat);
            return true;
        }
        if (offers(hands.slap)) {
            Slap::Exert__Ready(Posture::squat);
            return true;
        }
        if (offers(hands.rock_Paper_Scissors)) {
            Gesture::Rock_Paper_Scissors(Posture::squat);
            return true;
        }
        if (offers(hands.fart)) {
            Gesture::Fart(Posture::squat);
            return true;
        }
    }
    // Squat::Action is what remains when nothing could be put down. The answer is true either way,
    // so the press counts as used.
    if (!Held::Term__Handheld__Down()) Squat::Action();
    return true;
}

// A tap beside the player turns him there.
bool Squatting::Term__Touch() {
    return Keys::Term__Touchs([](const Keys::Touched& touch) {
        const int face = Keys::Touch__Direction__Face(touch.world);
        // The reach is mirrored to the side of the tap: with face -1 an x of 10 becomes -10, and y
        // stays.
        const Vec2 at = Keys::Touch__Offset(face, hand._action.position.toggle.squat);
        const bool empty = ply().Term__Handheld__Empty(), on_Player = Keys::Term__Touch__Player(touch.world);
        // Turns him before the action starts, so that he acts towards the tap. It returns true so
        // that a rule can end with it.
        const auto act = [&](Reach_Start how) {
            Keys::Touch__Direction__Negative(face);
            Squat::Action(how);
            return true;
        };
        if (On_Ground::Term__Door(touch, at)) return act({});
        if (empty && On_Ground::Term__Touch__Pick__Handheld__Up(touch.world)) return true;
        if (offers(hands.give.squat) && Term__Give(face)) {
            // Term__Give has already looked on the touched side, so he turns only once somebody is
            // there; a failed test leaves him facing as he was.
            Keys::Touch__Direction__Negative(face);
            Squat::Kneel_Give__Ready();
            return true;
        }
        if (on_Player && offers(hands.tissue)) {
            Breath::Sneeze(Posture::squat, {.touch = true});
            return true;
        }
        // Stands between two uses that need the tap on himself: a tissue goes before lifting an
        // object, and lifting goes before the last of them.
        if (empty && By_Hand::Term__Pick__Objects__Up({.touch = true})) {
            Pick::Objects__Up();
            return true;
        }
        if (on_Player && offers(hands.fart)) {
            Gesture::Fart(Posture::squat);
            return true;
        }
        if (Shared::Term__Handheld__Exchange(at)) return act({.interact = false});
        if (Keys::Term__Touch__UI_Gameplay__Look(On_Ground::Term__Touch__Player_Position(), touch.tile_World))
            return true;
        // act runs only if the interaction was found. Otherwise this is false, he isn't turned,
        // and the next touch is tried.
        return On_Ground::Term__Touch__Action__Interact(at) && act({.interact = false});
    });
}
