#pragma once
#include "character/states/states.h"
#include "character/states/term_shapes.h"
// clang-format off

struct Character__State__Term__Standard__Interact__Climb__Front {
    static constexpr const auto& at = _id.climb.front;

    States Free = under(at.free), Free__Idle = under(at.free.idle);
    States Free__Move = under(at.free.move), Free__Move__Fast = under(at.free.move.fast);
    States Vertical = under(at.vertical), Vertical__Idle = under(at.vertical.idle),
           Vertical__Move = under(at.vertical.move);
    States Vertical__Move__Up__Fast = under(at.vertical.move.up.fast);
    States Vertical__Move__Down__Fast = under(at.vertical.move.down.fast);
    States Action = under(at.action);
    SLAP(Slap, at.slap);
    States Blow_Bubble = under(at.blow_Bubble), Blow_Bubble__Move = under(at.blow_Bubble.move),
           Blow_Bubble__Move__Vertical = under(at.blow_Bubble.move.up, at.blow_Bubble.move.down);
    States Blow_Bubble__Idle__Action = under(at.blow_Bubble.idle.action);
    States Blow_Bubble__Move__Free = under(at.blow_Bubble.move.free),
           Blow_Bubble__Move__Free__Action = under(at.blow_Bubble.move.free.action);
    States Blow_Bubble__Move__Up__Action = under(at.blow_Bubble.move.up.action);
    States Blow_Bubble__Move__Down__Action = under(at.blow_Bubble.move.down.action);

    States Idle = under(Free__Idle, Vertical__Idle), Static = under(Idle, Action),
           Move = under(Free__Move, Vertical__Move), Move__All = under(Move, Blow_Bubble__Move),
           Standard = under(Static, Move), Movable = under(Standard, Blow_Bubble),
           To__Slap__Bear__1 = under(Static, Slap__Bear);
    States Move__Fast = under(Free__Move__Fast, Vertical__Move__Up__Fast, Vertical__Move__Down__Fast);
    States Blow_Bubble__Move__Vertical__Action = under(Blow_Bubble__Move__Up__Action, Blow_Bubble__Move__Down__Action);
    States Blow_Bubble__Action = under(Blow_Bubble__Idle__Action, Blow_Bubble__Move__Free__Action,
                                       Blow_Bubble__Move__Vertical__Action);
};

struct Character__State__Term__Standard__Interact__Climb__Side {
    static constexpr const auto& at = _id.climb.side;

    States Idle = under(at.idle), Idle__Standard = under(at.idle.standard), Idle__Shy = under(at.idle.shy),
           Idle__Helpless = under(at.idle.helpless), Idle__Static = under(Idle__Standard, Idle__Shy, Idle__Helpless);
    States Move = under(at.move), Move__Fast = under(at.move.up.fast, at.move.down.fast);
    States Move__Up = under(at.move.up);
    States Move__Down = under(at.move.down);
    States Summit = under(at.summit);
    States Action = under(at.action);
    States Slap__Exert__Front__Ready = under(at.slap.exert.front._1.ready, at.slap.exert.front._2.ready),
           Slap__Exert__Front__End = under(at.slap.exert.front._1.end, at.slap.exert.front._2.end);
    States Slap__Exert__Back__Ready = under(at.slap.exert.back._1.ready, at.slap.exert.back._2.ready),
           Slap__Exert__Back__End = under(at.slap.exert.back._1.end, at.slap.exert.back._2.end);
    States Slap__Bear = under(at.slap.bear);
    States Slap__Exert__Ready = under(Slap__Exert__Front__Ready, Slap__Exert__Back__Ready),
           Slap__Exert__End = under(Slap__Exert__Front__End, Slap__Exert__Back__End);
    States Slash = under(at.slash);
    States Gun_Shoot = under(at.gun_Shoot);
    States To__Slap__Bear__1 = under(Idle, Slap__Bear);
};

struct Character__State__Term__Standard__Interact__Climb {
    Character__State__Term__Standard__Interact__Climb__Front front;
    Character__State__Term__Standard__Interact__Climb__Side side;

    States Front = under(_id.climb.front) - _id.climb.front.jump;       // a hop from hold to hold is no climb
    States Side = under(_id.climb.side), Move = under(front.Move__All, side.Move),
           Move__Fast = under(front.Move__Fast, side.Move__Fast);
};

struct Character__State__Term__Standard__Interact {
    Character__State__Term__Standard__Interact__Climb climb;

    States Climb = under(climb.Front, climb.Side);
#define STAIR(Name, of) \
    States Name = under(of), Name##__Idle = under(of.idle), Name##__Walk = under(of.walk), \
           Name##__Run = under(of.run), Name##__Move = under(of.walk, of.run)
    STAIR(Stair__Up, _id.stair.up);
    STAIR(Stair__Down, _id.stair.down);
#undef STAIR
    States Stair = under(_id.stair), Stair__Static = under(Stair__Up__Idle, Stair__Down__Idle),
           Stair__Run = under(Stair__Up__Run, Stair__Down__Run);
    // The character shows its back, and an open umbrella is drawn from behind.
    States Umberlla__Open__Back_Up = under(Stair__Up, climb.front.Free, climb.front.Vertical);
};
