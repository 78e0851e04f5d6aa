/*
 * Answers questions about standing, squatting, running and braking with sets of state ids. The
 * squat struct sits inside the static one, and static and dynamic meet in the ground struct at the
 * end. Plain sets take a whole group, the others pick single ids or subtract one. Members are
 * filled in order of declaration, so a set that is read by another must come first.
 */
#pragma once
#include "character/states/states.h"

struct Character__State__Term__Standard__Ground__Static__Squat {
    States Idle = under(_id.squat.idle);
    States Action = under(_id.squat.action);
    States Pull__Radish__Ready = under(_id.squat.pull.radish.small.ready, _id.squat.pull.radish.large.ready);
    // The names count pulls from 1 but the ids count from 0: Action__1 is action[0] and Action__4
    // is action[3]. Small and large radishes are always paired.
    States Pull__Radish__Action__1 =
        under(_id.squat.pull.radish.small.action[0], _id.squat.pull.radish.large.action[0]);
    States Pull__Radish__Action__4 =
        under(_id.squat.pull.radish.small.action[3], _id.squat.pull.radish.large.action[3]);
    // The fourth pull takes the plant out of the tile.
    States Pull__Radish__Tile = under(Pull__Radish__Ready, Pull__Radish__Action__1,
                                      _id.squat.pull.radish.small.action[1], _id.squat.pull.radish.large.action[1],
                                      _id.squat.pull.radish.small.action[2], _id.squat.pull.radish.large.action[2]);
    States Slap__Exert__Ready = under(_id.squat.slap.exert._1.ready, _id.squat.slap.exert._2.ready);
    States Slap__Exert__End = under(_id.squat.slap.exert._1.end, _id.squat.slap.exert._2.end);
    States Kneel_Give__Action = under(_id.squat.kneel_Give.action);
    States To__Idle__Shy = under(Idle, _id.squat.slap.bear);
    // A copy made when the struct is built, so a change to the ids of To__Idle__Shy changes this
    // question as well.
    States To__Slap__Bear__1 = To__Idle__Shy;
};

struct Character__State__Term__Standard__Ground__Static {
    Character__State__Term__Standard__Ground__Static__Squat squat;

    States Idle = under(_id.idle);
    // Just the standard id, while Idle also answers yes when the character carries something.
    States Idle__Static = under(_id.idle.standard);
    States Idle__Carry = under(_id.idle.carry);
    States Stun = under(_id.stun);
    States Stun__Standard = under(_id.stun.standard);
    States Stun__Carry = under(_id.stun.carry);
    States Look_Up = under(_id.look_Up);
    States Look_Up__Static = under(_id.look_Up.standard);
    States Look_Up__Carry = under(_id.look_Up.carry);
    // For free hands only; idling or stunned with a load is asked of the carry set below.
    States To__Idle__Shy = under(Idle__Static, Stun__Standard, _id.slap.bear);
    States To__Idle__Carry__Shy = under(Idle__Carry, Stun__Carry);
};

struct Character__State__Term__Standard__Ground__Dynamic {
    States Run = under(_id.run);
    States Run__Standard = under(_id.run.standard);
    States Run__Blow_Bubble__Action = under(_id.run.blow_Bubble.action);
    States Dash = under(_id.dash);
    States Dash__Standard = under(_id.dash.standard);
    // Wider than Dash__Standard, as it keeps whatever the dash group holds apart from carry.
    States Dash__Not__Carry = under(_id.dash) - _id.dash.carry;
    // A group of its own: Dash does not answer yes for it.
    States Dash_Slide = under(_id.dash_Slide);
    States Brake__Standard = under(_id.brake.standard);
    States Brake__Slash = under(_id.brake.slash);
    // Braking with a slash stays in, since only carry is taken out. Ground__Standard__Static in
    // term.h is built on this set.
    States Brake__Common = under(_id.brake) - _id.brake.carry;
    States Slide = under(_id.slide);
};

struct Character__State__Term__Standard__Ground {
    Character__State__Term__Standard__Ground__Static _static;
    Character__State__Term__Standard__Ground__Dynamic dynamic;
};
