/*
 * Answers questions about empty hands and about characters walking hand in hand, using sets of
 * state ids. The chain struct splits by place (front, middle, back) and then joins the same
 * activity across places, such as Idle, Run or Stair. It is the first member of the hand struct.
 * Several wide sets are sums or differences of earlier ones, so the order of declaration matters
 * and an edit to a small set spreads to those below.
 */
#pragma once
#include "character/states/states.h"

// Characters that walk in a chain, hand in hand. The first of them looks ahead (Front__Front) or back at the next one
// (Front__Back); the others follow.
struct Character__State__Term__Standard__Action__Hand__Hand_In_Hand {
    static constexpr const auto& at = _id.hand_In_Hand;

    // The three places only. The id hand_In_Hand.greet belongs to none of them, so Hand_In_Hand
    // answers yes for it and Chain does not.
    States Chain = under(at.front, at.middle, at.back);
    States Front = under(at.front);
    States Front__Front = under(at.front._front);
    States Front__Idle = under(at.front._front.idle, at.front.back.idle);
    States Front__Front__Idle = under(at.front._front.idle);
    States Front__Run = under(at.front._front.run, at.front.back.run);
    // Looking ahead splits action into standard and up; looking back has a single action, taken
    // here as standard.
    States Front__Action__Standard = under(at.front._front.action.standard, at.front.back.action);
    States Front__Action = under(Front__Action__Standard, at.front._front.action.up);
    // Stairs are listed for looking ahead only, so no id with the first character looking back
    // appears here.
    States Front__Front__Stair__Idle = under(at.front._front.stair.up.idle, at.front._front.stair.down.idle);
    States Front__Front__Stair__Walk = under(at.front._front.stair.up.walk, at.front._front.stair.down.walk);
    States Front__Jump__Standard = under(at.front._front.jump.standard, at.front.back.jump.standard);
    States Front__Jump__Action = under(at.front._front.jump.action, at.front.back.jump.action);
    States Front__Jump = under(Front__Jump__Standard, Front__Jump__Action);
    States Front__Fly = under(at.front._front.fly, at.front.back.fly);
    States Middle = under(at.middle);
    States Middle__Stair__Walk = under(at.middle.stair.up.walk, at.middle.stair.down.walk);
    States Middle__Jump = under(at.middle.jump);
    States Back__Idle__Back = under(at.back.idle.back);
    States Back__Stair__Walk = under(at.back.stair.up.walk, at.back.stair.down.walk);
    States Idle = under(Front__Idle, at.middle.idle, at.back.idle);
    // Of the two ways the first character can look, shaking exists here only for looking back.
    States Shake__Initiative =
        under(at.front.back.shake.initiative, at.middle.shake.initiative, at.back.shake.initiative);
    States Shake__Passive = under(at.front.back.shake.passive, at.middle.shake.passive, at.back.shake.passive);
    States Run = under(Front__Run, at.middle.run, at.back.run);
    // Level ground only: stairs, jumps and flying are left out.
    States Ground = under(Idle, Shake__Initiative, Shake__Passive, at.back.greet, Run, Front__Action);
    States Stair__Up__Walk = under(at.front._front.stair.up.walk, at.middle.stair.up.walk, at.back.stair.up.walk);
    States Stair__Up =
        under(at.front._front.stair.up.idle, at.middle.stair.up.idle, at.back.stair.up.idle, Stair__Up__Walk);
    States Stair__Down__Walk =
        under(at.front._front.stair.down.walk, at.middle.stair.down.walk, at.back.stair.down.walk);
    States Stair = under(Stair__Up, at.front._front.stair.down.idle, at.middle.stair.down.idle, at.back.stair.down.idle,
                         Stair__Down__Walk);
    // Takes Front__Jump__Standard and not the wider Front__Jump. For front._front.jump.action,
    // Front__Jump says yes and Jump says no.
    States Jump = under(Front__Jump__Standard, Middle__Jump, at.back.jump);
    States Fly = under(Front__Fly, at.middle.fly, at.back.fly);
    States Passive = under(Middle, at.back);
    States Passive__Jump = under(Middle__Jump, at.back.jump);
    // What remains of the followers without jumping and flying. Stairs remain, unlike in Ground:
    // middle.stair.up.walk is in this set but not in that one.
    States Passive__Ground = Passive - Passive__Jump - under(at.middle.fly, at.back.fly);
    // Takes the whole stair.down groups, idle as well as walk.
    States Passive__Stair__Down = under(at.middle.stair.down, at.back.stair.down);
};

// Empty hands.
struct Character__State__Term__Standard__Action__Hand {
    Character__State__Term__Standard__Action__Hand__Hand_In_Hand hand_In_Hand;

    States Action = under(_id.action.standard, _id.action.up);  // not while carrying
    States Hand_In_Hand = under(_id.hand_In_Hand);
    States Air_Kiss__End = under(_id.air_Kiss.side.end, _id.air_Kiss.front.end);
    // Only the standing state. The set of the same name in term.common also covers squatting,
    // climbing, sitting and more.
    States Slap__Bear = under(_id.slap.bear);
    States Slap__Exert__Ready = under(_id.slap.exert._1.ready, _id.slap.exert._2.ready);
    States Slap__Exert__End = under(_id.slap.exert._1.end, _id.slap.exert._2.end);
    // Includes greeting hand in hand, but no state of a chain that is walking.
    States To__Slap__Bear__1 = under(_id.idle.standard, _id.stun.standard, _id.slap.bear, _id.look_Up.standard,
                                     _id.down, _id.kiss, _id.hand_In_Hand.greet);
    // Everything in the fist group once the ready state is over.
    States Together__Fist__Action = under(_id.together.fist) - _id.together.fist.ready;
    States Cover__Ears = under(_id.cover.ears);
    States Cover__Eyes = under(_id.cover.eyes);
};
