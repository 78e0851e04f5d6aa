/*
 * Answers questions about climbing and stairs with sets of state ids. Small sets are joined into
 * wider ones: the front and side structs feed the climb struct, which in turn feeds the interact
 * struct, where stairs come in. Each set is filled in the order of declaration, so a set or struct
 * must stand above whatever reads it.
 */
#pragma once
#include "character/states/states.h"

struct Character__State__Term__Standard__Interact__Climb__Front {
    // A short name for one branch of the ids. Being static, it takes no room in each object.
    static constexpr const auto& at = _id.climb.front;

    States Free = under(at.free);
    States Vertical = under(at.vertical);
    States Blow_Bubble = under(at.blow_Bubble);
    States Blow_Bubble__Move__Vertical = under(at.blow_Bubble.move.up, at.blow_Bubble.move.down);
    States Blow_Bubble__Move__Free = under(at.blow_Bubble.move.free);
    States Idle = under(at.free.idle, at.vertical.idle);
    States Static = under(Idle, at.action);
    States Move = under(at.free.move, at.vertical.move);
    // Move leaves out moving while blowing bubbles; this set adds it.
    States Move__All = under(Move, at.blow_Bubble.move);
    States Standard = under(Static, Move);
    // Idle, action, moving and the whole bubble group. The slap and jump states stay out.
    States Movable = under(Standard, Blow_Bubble);
    States Slap__Exert__Ready = under(at.slap.exert._1.ready, at.slap.exert._2.ready);
    States Slap__Exert__End = under(at.slap.exert._1.end, at.slap.exert._2.end);
    // Holds slap.bear itself, so the answer is also yes for a character already in that state.
    States To__Slap__Bear__1 = under(Static, at.slap.bear);
    States Blow_Bubble__Action = under(at.blow_Bubble.idle.action, at.blow_Bubble.move.free.action,
                                       at.blow_Bubble.move.up.action, at.blow_Bubble.move.down.action);
};

struct Character__State__Term__Standard__Interact__Climb__Side {
    static constexpr const auto& at = _id.climb.side;

    States Idle__Static = under(at.idle.standard, at.idle.shy, at.idle.helpless);
    States Move__Up = under(at.move.up);
    States Move__Down = under(at.move.down);
    // Four ids, because a side slap can go to the front or the back and each has a _1 and a _2.
    States Slap__Exert__Ready = under(at.slap.exert.front._1.ready, at.slap.exert.front._2.ready,
                                      at.slap.exert.back._1.ready, at.slap.exert.back._2.ready);
    States Slap__Exert__End = under(at.slap.exert.front._1.end, at.slap.exert.front._2.end, at.slap.exert.back._1.end,
                                    at.slap.exert.back._2.end);
    // Takes the whole idle group, where Idle__Static names just three of its ids.
    States To__Slap__Bear__1 = under(at.idle, at.slap.bear);
};

struct Character__State__Term__Standard__Interact__Climb {
    Character__State__Term__Standard__Interact__Climb__Front front;
    Character__State__Term__Standard__Interact__Climb__Side side;

    // Climb below is built from this set and lacks the jump too, while Standard__Interact__Climb
    // in term.h takes the whole climb group and still has it.
    States Front = under(_id.climb.front) - _id.climb.front.jump;  // a hop from hold to hold is no climb
    States Side = under(_id.climb.side);
    States Move = under(front.Move__All, _id.climb.side.move);
    States Move__Fast =
        under(_id.climb.front.free.move.fast, _id.climb.front.vertical.move.up.fast,
              _id.climb.front.vertical.move.down.fast, _id.climb.side.move.up.fast, _id.climb.side.move.down.fast);
};

struct Character__State__Term__Standard__Interact {
    Character__State__Term__Standard__Interact__Climb climb;

    States Climb = under(climb.Front, climb.Side);
    States Stair__Up = under(_id.stair.up);
    // Leaves out standing on the stairs, which Stair__Up includes.
    States Stair__Up__Move = under(_id.stair.up.walk, _id.stair.up.run);
    States Stair__Down__Move = under(_id.stair.down.walk, _id.stair.down.run);
    States Stair = under(_id.stair);
    States Stair__Static = under(_id.stair.up.idle, _id.stair.down.idle);
    States Stair__Run = under(_id.stair.up.run, _id.stair.down.run);
    // The character shows its back, and an open umbrella is drawn from behind.
    States Umberlla__Open__Back_Up = under(Stair__Up, climb.front.Free, climb.front.Vertical);
};
