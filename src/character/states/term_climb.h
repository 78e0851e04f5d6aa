#pragma once
#include "character/states/states.h"
#include "character/states/term_shapes.h"
// clang-format off

#define MOVE(Name, of) States Name = under(of), Name##__Standard = under(of.standard), Name##__Fast = under(of.fast)

struct Character__State__Term__Standard__Interact__Climb__Front {
    static constexpr const auto& at = _id.climb.front;

    States Free = under(at.free), Free__Idle = under(at.free.idle);
    MOVE(Free__Move, at.free.move);
    States Vertical = under(at.vertical), Vertical__Idle = under(at.vertical.idle),
           Vertical__Idle__Standard = under(at.vertical.idle.standard),
           Vertical__Idle__Side = under(at.vertical.idle.side), Vertical__Move = under(at.vertical.move);
    MOVE(Vertical__Move__Up, at.vertical.move.up);
    MOVE(Vertical__Move__Down, at.vertical.move.down);
    States Jump = under(at.jump), Action = under(at.action);
    SLAP(Slap, at.slap);
    States Blow_Bubble = under(at.blow_Bubble), Blow_Bubble__Ready = under(at.blow_Bubble.ready),
           Blow_Bubble__Move = under(at.blow_Bubble.move),
           Blow_Bubble__Move__Vertical = under(at.blow_Bubble.move.up, at.blow_Bubble.move.down);
    ACTION_END(Blow_Bubble__Idle, at.blow_Bubble.idle);
    ACTION_END(Blow_Bubble__Move__Free, at.blow_Bubble.move.free);
    ACTION_END(Blow_Bubble__Move__Up, at.blow_Bubble.move.up);
    ACTION_END(Blow_Bubble__Move__Down, at.blow_Bubble.move.down);
    ACTION_END(Slash, at.slash);
    ACTION_END(Gun_Shoot, at.gun_Shoot);

    States Idle = under(Free__Idle, Vertical__Idle), Static = under(Idle, Action),
           Move = under(Free__Move, Vertical__Move), Move__All = under(Move, Blow_Bubble__Move),
           Standard = under(Static, Move), Movable = under(Standard, Blow_Bubble),
           To__Slap__Bear__1 = under(Static, Slap__Bear);
    States Move__Fast = under(Free__Move__Fast, Vertical__Move__Up__Fast, Vertical__Move__Down__Fast);
    States Blow_Bubble__Move__Vertical__Action = under(Blow_Bubble__Move__Up__Action, Blow_Bubble__Move__Down__Action);
    States Blow_Bubble__Action = under(Blow_Bubble__Idle__Action, Blow_Bubble__Move__Free__Action,
                                       Blow_Bubble__Move__Vertical__Action);
    States Blow_Bubble__End = under(Blow_Bubble__Idle__End, Blow_Bubble__Move__Free__End, Blow_Bubble__Move__Up__End,
                                    Blow_Bubble__Move__Down__End);
};

struct Character__State__Term__Standard__Interact__Climb__Side {
    static constexpr const auto& at = _id.climb.side;

    States Idle = under(at.idle), Idle__Standard = under(at.idle.standard), Idle__Shy = under(at.idle.shy),
           Idle__Helpless = under(at.idle.helpless), Idle__Front = under(at.idle.front),
           Idle__Back = under(at.idle.back), Idle__Static = under(Idle__Standard, Idle__Shy, Idle__Helpless);
    States Move = under(at.move), Move__Fast = under(at.move.up.fast, at.move.down.fast);
    MOVE(Move__Up, at.move.up);
    MOVE(Move__Down, at.move.down);
    States Summit = under(at.summit), Summit__Keep = under(at.summit.keep), Summit__Idle = under(at.summit.idle);
    States Action = under(at.action), Action__Front = under(at.action.front), Action__Back = under(at.action.back);
    States Kiss = under(at.kiss);
    ACTION_END_COMBO(Kiss__Front, at.kiss.front);
    ACTION_END_COMBO(Kiss__Back, at.kiss.back);
    States Air_Kiss__Side = under(at.air_Kiss.side);
    READY_ACTION_END_COMBO(Air_Kiss__Side__Front, at.air_Kiss.side.front);
    READY_ACTION_END_COMBO(Air_Kiss__Side__Back, at.air_Kiss.side.back);
    States Air_Kiss__Side__End = under(Air_Kiss__Side__Front__End, Air_Kiss__Side__Back__End);
    SLAP__EXERT(Slap__Exert__Front, at.slap.exert.front);
    SLAP__EXERT(Slap__Exert__Back, at.slap.exert.back);
    SLAP__BEAR(Slap__Bear, at.slap.bear);
    States Slap = under(at.slap), Slap__Exert = under(at.slap.exert),
           Slap__Exert__Ready = under(Slap__Exert__Front__Ready, Slap__Exert__Back__Ready),
           Slap__Exert__Action = under(Slap__Exert__Front__Action, Slap__Exert__Back__Action),
           Slap__Exert__End = under(Slap__Exert__Front__End, Slap__Exert__Back__End);
    READY_ACTION_END(Slash__Front, at.slash.front);
    READY_ACTION_END(Slash__Back, at.slash.back);
    States Slash = under(at.slash), Slash__Action = under(Slash__Front__Action, Slash__Back__Action),
           Slash__End = under(Slash__Front__End, Slash__Back__End);
    ACTION_END(Gun_Shoot__Front, at.gun_Shoot.front);
    ACTION_END(Gun_Shoot__Back, at.gun_Shoot.back);
    States Gun_Shoot = under(at.gun_Shoot),
           Gun_Shoot__Action = under(Gun_Shoot__Front__Action, Gun_Shoot__Back__Action),
           Gun_Shoot__End = under(Gun_Shoot__Front__End, Gun_Shoot__Back__End);
    States To__Idle__Shy = under(Idle, Slap__Bear), To__Slap__Bear__1 = under(Idle, Slap__Bear);
};

#undef MOVE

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
