#pragma once
#include "character/states/states.h"
#include "character/states/term_shapes.h"
// clang-format off

// Characters that walk in a chain, hand in hand. The first of them looks ahead (Front__Front) or back at the next one
// (Front__Back); the others follow.
struct Character__State__Term__Standard__Action__Hand__Hand_In_Hand {
    static constexpr const auto& at = _id.hand_In_Hand;

#define SHAKE(Name, of) \
    States Name = under(of), Name##__Initiative = under(of.initiative), Name##__Passive = under(of.passive)
#define DIRECTION(Name, of) \
    States Name = under(of), Name##__Standard = under(of.standard), Name##__Up = under(of.up), \
           Name##__Front = under(of.front), Name##__Back = under(of.back)
#define STAIR(Name, of) \
    States Name = under(of), Name##__Up = under(of.up), Name##__Up__Idle = under(of.up.idle), \
           Name##__Up__Walk = under(of.up.walk), Name##__Down = under(of.down), \
           Name##__Down__Idle = under(of.down.idle), Name##__Down__Walk = under(of.down.walk), \
           Name##__Idle = under(of.up.idle, of.down.idle), Name##__Walk = under(of.up.walk, of.down.walk)

    States Greet = under(at.greet), Chain = under(at.front, at.middle, at.back);
    States Front = under(at.front), Front__Front = under(at.front._front);
    States Front__Front__Idle = under(at.front._front.idle), Front__Back__Idle = under(at.front.back.idle),
           Front__Idle = under(Front__Front__Idle, Front__Back__Idle);
    SHAKE(Front__Shake, at.front.back.shake);
    States Front__Front__Run = under(at.front._front.run), Front__Back__Run = under(at.front.back.run),
           Front__Run = under(Front__Front__Run, Front__Back__Run);
    States Front__Front__Action__Standard = under(at.front._front.action.standard),
           Front__Front__Action__Up = under(at.front._front.action.up),
           Front__Back__Action = under(at.front.back.action),
           Front__Action__Standard = under(Front__Front__Action__Standard, Front__Back__Action),
           Front__Action = under(Front__Action__Standard, Front__Front__Action__Up);
    STAIR(Front__Front__Stair, at.front._front.stair);
    States Front__Front__Jump = under(at.front._front.jump.standard),
           Front__Back__Jump = under(at.front.back.jump.standard),
           Front__Jump__Standard = under(Front__Front__Jump, Front__Back__Jump),
           Front__Front__Jump__Action = under(at.front._front.jump.action),
           Front__Back__Jump__Action = under(at.front.back.jump.action),
           Front__Jump__Action = under(Front__Front__Jump__Action, Front__Back__Jump__Action),
           Front__Jump = under(Front__Jump__Standard, Front__Jump__Action);
    States Front__Front__Fly = under(at.front._front.fly), Front__Back__Fly = under(at.front.back.fly),
           Front__Fly = under(Front__Front__Fly, Front__Back__Fly);

#define FOLLOWER(Name, of) \
    States Name = under(of), \
           Name##__Standard = under(of.idle.standard, of.run.standard, of.jump.standard, of.fly.standard), \
           Name##__Up = under(of.idle.up, of.run.up, of.jump.up, of.fly.up), \
           Name##__Front = under(of.idle.front, of.run.front, of.jump.front, of.fly.front), \
           Name##__Back = under(of.idle.back, of.run.back, of.jump.back, of.fly.back); \
    DIRECTION(Name##__Idle, of.idle); \
    SHAKE(Name##__Shake, of.shake); \
    DIRECTION(Name##__Run, of.run); \
    STAIR(Name##__Stair, of.stair); \
    DIRECTION(Name##__Jump, of.jump); \
    DIRECTION(Name##__Fly, of.fly)
    FOLLOWER(Middle, at.middle);
    FOLLOWER(Back, at.back);
    States Back__Greet = under(at.back.greet);
#undef FOLLOWER
#undef STAIR
#undef DIRECTION
#undef SHAKE

    States Idle = under(Front__Idle, Middle__Idle, Back__Idle), Run = under(Front__Run, Middle__Run, Back__Run);
    States Shake = under(Front__Shake, Middle__Shake, Back__Shake),
           Shake__Initiative = under(Front__Shake__Initiative, Middle__Shake__Initiative, Back__Shake__Initiative),
           Shake__Passive = under(Front__Shake__Passive, Middle__Shake__Passive, Back__Shake__Passive);
    States Ground = under(Idle, Shake, Back__Greet, Run, Front__Action);

    States Stair__Up__Idle = under(Front__Front__Stair__Up__Idle, Middle__Stair__Up__Idle, Back__Stair__Up__Idle),
           Stair__Up__Walk = under(Front__Front__Stair__Up__Walk, Middle__Stair__Up__Walk, Back__Stair__Up__Walk),
           Stair__Up = under(Stair__Up__Idle, Stair__Up__Walk),
           Stair__Down__Idle = under(Front__Front__Stair__Down__Idle, Middle__Stair__Down__Idle,
                                     Back__Stair__Down__Idle),
           Stair__Down__Walk = under(Front__Front__Stair__Down__Walk, Middle__Stair__Down__Walk,
                                     Back__Stair__Down__Walk),
           Stair__Down = under(Stair__Down__Idle, Stair__Down__Walk),
           Stair = under(Stair__Up, Stair__Down);

    States Jump = under(Front__Jump__Standard, Middle__Jump, Back__Jump),
           Fly = under(Front__Fly, Middle__Fly, Back__Fly);

    States Passive = under(Middle, Back), Passive__Jump = under(Middle__Jump, Back__Jump),
           Passive__Fly = under(Middle__Fly, Back__Fly), Passive__Ground = Passive - Passive__Jump - Passive__Fly,
           Passive__Stair__Down = under(Middle__Stair__Down, Back__Stair__Down);
};

// Empty hands.
struct Character__State__Term__Standard__Action__Hand {
    Character__State__Term__Standard__Action__Hand__Hand_In_Hand hand_In_Hand;

    States Action__Standard = under(_id.action.standard), Action__Carry = under(_id.action.carry),
           Action__Up = under(_id.action.up), Action = under(Action__Standard, Action__Up);     // not while carrying
    READY_ACTION(Eat, _id.eat__Tile);
    States Greet = under(_id.greet);
    States Hand_In_Hand = under(_id.hand_In_Hand);

    States Kiss = under(_id.kiss);
    States Air_Kiss__Side__End = under(_id.air_Kiss.side.end);
    States Air_Kiss__Front__End = under(_id.air_Kiss.front.end);
    States Air_Kiss = under(_id.air_Kiss), Air_Kiss__End = under(Air_Kiss__Side__End, Air_Kiss__Front__End);
    SLAP(Slap, _id.slap);
    States To__Slap__Bear__1 = under(_id.idle.standard, _id.stun.standard, _id.slap.bear, _id.look_Up.standard,
                                     _id.down, _id.kiss, _id.hand_In_Hand.greet);
    States Clapping = under(_id.clapping);
    States Rock_Paper_Scissors = under(_id.rock_Paper_Scissors);

    States Gesture = under(_id.gesture);

    States Posture = under(_id.posture);
    States Together = under(_id.together);
    States Together__Fist__Action = under(_id.together.fist) - _id.together.fist.ready;
    States Cover = under(_id.cover);
    States Cover__Mouth = under(_id.cover.mouth);
    States Cover__Ears = under(_id.cover.ears);
    States Cover__Eyes = under(_id.cover.eyes);
    States Cover__Right_Eye = under(_id.cover.right_Eye);
    States Fart = under(_id.fart);
};

