/*
 * Answers questions about moves with a held item, using sets of state ids. Many moves come in an
 * up and a down form, and the sets join both so that a caller asks about the phase and not the
 * direction. Moves made while running, braking or climbing have ids in those branches and are not
 * found here.
 */
#pragma once
#include "character/states/states.h"

// An item in the hand.
struct Character__State__Term__Standard__Action__Handheld {
    // Standing only; Smell_Flower in term.common adds sitting and kneeling.
    States Smell_Flower = under(_id.smell_Flower);
    States Radish__Feed__Down = under(_id.radish.feed.down);
    States Radish__Feed = under(_id.radish.feed);
    States Radish__Feed__Idle = under(_id.radish.feed.down.idle, _id.radish.feed.up.idle);
    States Radish__Feed__Move = under(_id.radish.feed.down.forward, _id.radish.feed.up.forward,
                                      _id.radish.feed.down.backward, _id.radish.feed.up.backward);
    States Umberlla__Up = under(_id.umberlla.close.up, _id.umberlla.open.up);
    States Umberlla__Change = under(_id.umberlla.close.open, _id.umberlla.open.close);
    States Umberlla__Together = under(_id.umberlla.together);
    States Shoe__Hit__Side = under(_id.shoe.hit.side);
    States Shoe__Hit__Ground__Ready = under(_id.shoe.hit.ground.ready);
    States Shoe__Hit__Ground__Combo = under(_id.shoe.hit.ground.combo);
    // Ready and combo of both side hits. Hitting the ground has its own two sets above.
    States Shoe__Hit__Side__Ready__Combo = under(_id.shoe.hit.side.up.ready, _id.shoe.hit.side.up.combo,
                                                 _id.shoe.hit.side.down.ready, _id.shoe.hit.side.down.combo);
    States Broom_Sweep = under(_id.broom_Sweep);
    States Broom_Sweep__Action = under(_id.broom_Sweep.action);
    // Shares no id with Plunger__Closestool, and the two together make up the whole plunger group.
    States Plunger__Standard = under(_id.plunger) - _id.plunger.closestool;
    States Plunger__Down__2 = under(_id.plunger.down._2);
    States Plunger__Closestool = under(_id.plunger.closestool);
    // Climbing and running have bubble actions of their own, which this does not cover.
    States Blow_Bubble__Action_And_End = under(_id.blow_Bubble.action, _id.blow_Bubble.end);
    States Whistle__Action_And_End = under(_id.whistle.action, _id.whistle.end);
    States Slash__Ready = under(_id.slash.down.ready, _id.slash.up.ready);
    // A slash during a brake is brake.slash, asked with Brake__Slash of the ground sets, and gets
    // no yes here.
    States Slash__Action = under(_id.slash.down.action, _id.slash.up.action);
    States Slash__End = under(_id.slash.down.end, _id.slash.up.end);
    States Kendama = under(_id.kendama);
    States Japanese_Reign_Title = under(_id.japanese_Reign_Title);
};
