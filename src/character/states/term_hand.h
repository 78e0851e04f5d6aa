#pragma once
#include "character/states/states.h"
#include "character/states/term_shapes.h"
// clang-format off

#define LEFT_RIGHT(Name, of) \
    States Name = under(of), Name##__Left = under(of.left), Name##__Right = under(of.right), \
           Name##__Side = under(of.left, of.right)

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
    States Front = under(at.front), Front__Front = under(at.front._front),
           Front__Back = under(at.front.back) - at.front.back.shake;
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
           Stair__Down = under(Stair__Down__Idle, Stair__Down__Walk), Stair = under(Stair__Up, Stair__Down),
           Stair__Walk = under(Stair__Up__Walk, Stair__Down__Walk);

    States Jump = under(Front__Jump__Standard, Middle__Jump, Back__Jump),
           Fly = under(Front__Fly, Middle__Fly, Back__Fly), Air = under(Jump, Front__Jump__Action, Fly);

    States Edge = under(Front, Back), Passive = under(Middle, Back), Passive__Jump = under(Middle__Jump, Back__Jump),
           Passive__Fly = under(Middle__Fly, Back__Fly), Passive__Ground = Passive - Passive__Jump - Passive__Fly,
           Passive__Stair__Down = under(Middle__Stair__Down, Back__Stair__Down);

    // The arm that holds on to the neighbour. No state has both.
    States Stair__Chain_Arm__Right = under(Front__Front__Stair__Down, Back__Stair__Up),
           Stair__Chain_Arm__Left  = under(Front__Front__Stair__Up, Back__Stair__Down);
    States Chain_Arm__Right = under(Front__Front__Idle, Front__Front__Run, Front__Front__Action__Standard,
                                    Stair__Chain_Arm__Right, Front__Front__Jump, Front__Front__Jump__Action,
                                    Front__Front__Fly);
    States Chain_Arm__Left = under(Shake, Front__Back, Front__Front__Action__Up, Back__Idle, Back__Run,
                                   Stair__Chain_Arm__Left, Back__Jump, Back__Fly);
};

// Empty hands.
struct Character__State__Term__Standard__Action__Hand {
    Character__State__Term__Standard__Action__Hand__Hand_In_Hand hand_In_Hand;

    States Action__Standard = under(_id.action.standard), Action__Carry = under(_id.action.carry),
           Action__Up = under(_id.action.up), Action = under(Action__Standard, Action__Up);     // not while carrying
    READY_ACTION(Eat, _id.eat__Tile);
    States Greet = under(_id.greet), Greet__Standard = under(_id.greet.standard), Greet__Front = under(_id.greet.front),
           Greet__Standard__Normal = under(_id.greet.standard.normal),
           Greet__Front__Normal = under(_id.greet.front.normal),
           Greet__Normal = under(Greet__Standard__Normal, Greet__Front__Normal),
           Greet__Standard__Fast = under(_id.greet.standard.fast), Greet__Front__Fast = under(_id.greet.front.fast),
           Greet__Fast = under(Greet__Standard__Fast, Greet__Front__Fast);
    States Hand_In_Hand = under(_id.hand_In_Hand);

    READY_ACTION_END_COMBO(Kiss, _id.kiss);
    READY_ACTION_END_COMBO(Air_Kiss__Side, _id.air_Kiss.side);
    READY_ACTION_END_COMBO(Air_Kiss__Front, _id.air_Kiss.front);
    States Air_Kiss = under(_id.air_Kiss), Air_Kiss__End = under(Air_Kiss__Side__End, Air_Kiss__Front__End),
           Air_Kiss__Side__Image__Action = under(Air_Kiss__Side__Action, Air_Kiss__Side__End),
           Air_Kiss__Front__Image__Action = under(Air_Kiss__Front__Action, Air_Kiss__Front__End);
    SLAP(Slap, _id.slap);
    States To__Slap__Bear__1 = under(_id.idle.standard, _id.stun.standard, _id.slap.bear, _id.look_Up.standard,
                                     _id.down, _id.kiss, _id.hand_In_Hand.greet);
    ACTION_END(Clapping, _id.clapping);
    ROCK_PAPER_SCISSORS(_id.rock_Paper_Scissors);

#define GESTURE(Name, of) \
    LEFT_RIGHT(Name, of); \
    States Name##__Front = under(of.front), Name##__Up = under(of.up), Name##__Down = under(of.down)
    States Gesture = under(_id.gesture);
    GESTURE(Gesture__Victory, _id.gesture.victory);
    GESTURE(Gesture__Like, _id.gesture.like);
    GESTURE(Gesture__Dislike, _id.gesture.dislike);
    GESTURE(Gesture__Ok, _id.gesture.ok);
    GESTURE(Gesture__Heart, _id.gesture.heart);
    GESTURE(Gesture__Fist, _id.gesture.fist);
    GESTURE(Gesture__Horns, _id.gesture.horns);
    GESTURE(Gesture__I_Love_You, _id.gesture.i_Love_You);
    GESTURE(Gesture__Revolution, _id.gesture.revolution);
    GESTURE(Gesture__Vulcan_Salute, _id.gesture.vulcan_Salute);
    GESTURE(Gesture__Five_Demands_Not_One_Less, _id.gesture.five_Demands_Not_One_Less);
#undef GESTURE

    States Posture = under(_id.posture);
    LEFT_RIGHT(Posture__Tilt_Head, _id.posture.tilt_Head);
    States Together = under(_id.together);
    TOGETHER(Together__Fist, _id.together.fist);
    TOGETHER(Together__Palm, _id.together.palm);
    States Together__Palm__Left = under(_id.together.palm.left), Together__Palm__Right = under(_id.together.palm.right),
           Together__Palm__Side = under(Together__Palm__Left, Together__Palm__Right);
    States Cover = under(_id.cover), Cover__Mouth__Front = under(_id.cover.mouth.front),
           Cover__Ears__Standard = under(_id.cover.ears.standard), Cover__Eyes__Front = under(_id.cover.eyes.front),
           Cover__Right_Eye__Front = under(_id.cover.right_Eye.front);
    LEFT_RIGHT(Cover__Mouth, _id.cover.mouth);
    LEFT_RIGHT(Cover__Ears, _id.cover.ears);
    LEFT_RIGHT(Cover__Eyes, _id.cover.eyes);
    LEFT_RIGHT(Cover__Right_Eye, _id.cover.right_Eye);
    READY_ACTION(Fart, _id.fart);
};

#undef LEFT_RIGHT
