#pragma once
#include "character/states/states.h"
#include "character/states/term_shapes.h"
// clang-format off

// An item in the hand.
struct Character__State__Term__Standard__Action__Handheld {
    READY_ACTION(Give, _id.give);
    States Smell_Flower = under(_id.smell_Flower), Torch = under(_id.torch);

#define FEED(Name, of) \
    States Name = under(of), Name##__Idle = under(of.idle), Name##__Forward = under(of.forward), \
           Name##__Backward = under(of.backward)
    FEED(Radish__Feed__Down, _id.radish.feed.down);
    FEED(Radish__Feed__Up, _id.radish.feed.up);
#undef FEED
    States Radish__Feed = under(_id.radish.feed),
           Radish__Feed__Idle = under(Radish__Feed__Down__Idle, Radish__Feed__Up__Idle),
           Radish__Feed__Forward = under(Radish__Feed__Down__Forward, Radish__Feed__Up__Forward),
           Radish__Feed__Backward = under(Radish__Feed__Down__Backward, Radish__Feed__Up__Backward),
           Radish__Feed__Move = under(Radish__Feed__Forward, Radish__Feed__Backward);

#define EAT(Name, of) \
    READY_ACTION_END(Name, of); \
    States Name##__Idle = under(of.idle), Name##__Ready__Action = under(of.ready, of.action)
    States Eat = under(_id.eat__Handheld);
    EAT(Eat__Hot_Cross_Bun, _id.eat__Handheld.hot_Cross_Bun);
    EAT(Eat__Gingerbread_Man, _id.eat__Handheld.gingerbread_Man);
#undef EAT
    DRINK(_id.drink);
    States Sneeze = under(_id.sneeze);

    States Umberlla__Close__Up = under(_id.umberlla.close.up), Umberlla__Open__Up = under(_id.umberlla.open.up),
           Umberlla__Up = under(Umberlla__Close__Up, Umberlla__Open__Up),
           Umberlla__Close__To__Open = under(_id.umberlla.close.open),
           Umberlla__Open__To__Close = under(_id.umberlla.open.close),
           Umberlla__Change = under(Umberlla__Close__To__Open, Umberlla__Open__To__Close),
           Umberlla__Ground = under(_id.umberlla);
    States Umberlla__Together = under(_id.umberlla.together);

    States Shoe = under(_id.shoe);
    States Shoe__Hit__Side = under(_id.shoe.hit.side);
    READY_ACTION_END_COMBO(Shoe__Hit__Ground, _id.shoe.hit.ground);
    READY_ACTION_END_COMBO(Shoe__Hit__Back__Up, _id.shoe.hit.back.up);
    READY_ACTION_END_COMBO(Shoe__Hit__Back__Down, _id.shoe.hit.back.down);
    READY_ACTION_END_COMBO(Shoe__Hit__Side__Up, _id.shoe.hit.side.up);
    READY_ACTION_END_COMBO(Shoe__Hit__Side__Down, _id.shoe.hit.side.down);
    States Shoe__Hit__Side__Ready__Combo = under(Shoe__Hit__Side__Up__Ready, Shoe__Hit__Side__Up__Combo,
                                                 Shoe__Hit__Side__Down__Ready, Shoe__Hit__Side__Down__Combo);

    States Broom_Sweep = under(_id.broom_Sweep), Broom_Sweep__Action = under(_id.broom_Sweep.action),
           Broom_Sweep__Idle = under(_id.broom_Sweep.idle);
    States Watering = under(_id.watering);
    States Plunger__Standard = under(_id.plunger) - _id.plunger.closestool, Plunger__Back = under(_id.plunger.back);
    States Plunger__Up = under(_id.plunger.up);
    States Plunger__Down = under(_id.plunger.down), Plunger__Down__2 = under(_id.plunger.down._2);
    States Plunger__Front = under(_id.plunger.front);
    States Plunger__Closestool = under(_id.plunger.closestool);
    READY_ACTION_END(Blow_Bubble, _id.blow_Bubble);
    READY_ACTION_END(Whistle, _id.whistle);
    States Blow_Bubble__Action_And_End = under(Blow_Bubble__Action, Blow_Bubble__End),
           Whistle__Action_And_End = under(Whistle__Action, Whistle__End);
    States Lamp = under(_id.lamp);

    States Slash__Down__Ready = under(_id.slash.down.ready), Slash__Down__End = under(_id.slash.down.end);
    States Slash__Up__Ready = under(_id.slash.up.ready), Slash__Up__End = under(_id.slash.up.end);
    States Slash = under(_id.slash), Slash__Ready = under(Slash__Down__Ready, Slash__Up__Ready),
           Slash__Action__Down = under(_id.slash.down.action), Slash__Action__Up = under(_id.slash.up.action),
           Slash__Action = under(Slash__Action__Down, Slash__Action__Up),
           Slash__End = under(Slash__Down__End, Slash__Up__End);
    States Gun_Shoot = under(_id.gun_Shoot), Gun_Shoot__End = under(_id.gun_Shoot.end);

#define KENDAMA(Name, of) \
    States Name##__Idle = under(of.idle), Name##__Up = under(of.up), Name##__End = under(of.end)
    KENDAMA(Kendama__Up, _id.kendama.up);
    KENDAMA(Kendama__Down, _id.kendama.down);
#undef KENDAMA
    States Kendama = under(_id.kendama), Kendama__Front__To__Up = under(_id.kendama.front.to.up),
           Kendama__Front__To__Down = under(_id.kendama.front.to.down),
           Kendama__Down__To__Up = under(_id.kendama.down.to.up);
    States Kendama__Up__To__Down = under(_id.kendama.up.to.down);

    States Japanese_Reign_Title = under(_id.japanese_Reign_Title);
};
