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
    States Clink__Action__Standard = under(_id.drink.clink.action.standard),
           Clink__Action__Combo = under(_id.drink.clink.action.combo);
    SNEEZE(_id.sneeze);

    States Umberlla__Close__Up = under(_id.umberlla.close.up), Umberlla__Open__Up = under(_id.umberlla.open.up),
           Umberlla__Up = under(Umberlla__Close__Up, Umberlla__Open__Up),
           Umberlla__Close__To__Open = under(_id.umberlla.close.open),
           Umberlla__Open__To__Close = under(_id.umberlla.open.close),
           Umberlla__Change = under(Umberlla__Close__To__Open, Umberlla__Open__To__Close),
           Umberlla__Up__Image = under(Umberlla__Up, Umberlla__Change),
           Umberlla__Shelter = under(_id.umberlla.open.shelter), Umberlla__Ground = under(_id.umberlla);
    // Under one umbrella. The short names are the standing moods.
    States Umberlla__Together = under(_id.umberlla.together),
           Umberlla__Together__Standard__Static = under(_id.umberlla.together.standard),
           Umberlla__Together__Standard = under(_id.umberlla.together.standard.standard),
           Umberlla__Together__Shy = under(_id.umberlla.together.standard.shy),
           Umberlla__Together__Helpless = under(_id.umberlla.together.standard.helpless),
           Umberlla__Together__Down__Static = under(_id.umberlla.together.down),
           Umberlla__Together__Down__Standard = under(_id.umberlla.together.down.standard),
           Umberlla__Together__Down__Shy = under(_id.umberlla.together.down.shy),
           Umberlla__Together__Down__Helpless = under(_id.umberlla.together.down.helpless);
    ACTION_END(Umberlla__Together__Kiss, _id.umberlla.together.kiss);

    States Shoe = under(_id.shoe), Shoe__Raise = under(_id.shoe.raise);
    States Shoe__Hit__Back = under(_id.shoe.hit.back), Shoe__Hit__Side = under(_id.shoe.hit.side);
    READY_ACTION_END_COMBO(Shoe__Hit__Ground, _id.shoe.hit.ground);
    READY_ACTION_END_COMBO(Shoe__Hit__Back__Up, _id.shoe.hit.back.up);
    READY_ACTION_END_COMBO(Shoe__Hit__Back__Down, _id.shoe.hit.back.down);
    READY_ACTION_END_COMBO(Shoe__Hit__Side__Up, _id.shoe.hit.side.up);
    READY_ACTION_END_COMBO(Shoe__Hit__Side__Down, _id.shoe.hit.side.down);
#define SHOE(Phase) \
    States Shoe__Hit__##Phase = under(Shoe__Hit__Ground__##Phase, Shoe__Hit__Back__Up__##Phase, \
                                      Shoe__Hit__Back__Down__##Phase, Shoe__Hit__Side__Up__##Phase, \
                                      Shoe__Hit__Side__Down__##Phase)
    SHOE(Ready);
    SHOE(Action);
    SHOE(End);
#undef SHOE
    States Shoe__Hit__Side__Ready__Combo = under(Shoe__Hit__Side__Up__Ready, Shoe__Hit__Side__Up__Combo,
                                                 Shoe__Hit__Side__Down__Ready, Shoe__Hit__Side__Down__Combo),
           Shoe__Hit__Side__Action__End = Shoe__Hit__Side - Shoe__Hit__Side__Ready__Combo;

    States Broom_Sweep = under(_id.broom_Sweep), Broom_Sweep__Action = under(_id.broom_Sweep.action),
           Broom_Sweep__Combo = under(_id.broom_Sweep.combo), Broom_Sweep__Idle = under(_id.broom_Sweep.idle);
    States Watering = under(_id.watering);
    States Plunger = under(_id.plunger), Plunger__Standard = under(_id.plunger) - _id.plunger.closestool,
           Plunger__Hold = under(_id.plunger.hold), Plunger__Back = under(_id.plunger.back);
    TWO(Plunger__Up, _id.plunger.up);
    TWO(Plunger__Down, _id.plunger.down);
    TWO(Plunger__Front, _id.plunger.front);
    READY_ACTION(Plunger__Closestool, _id.plunger.closestool);
    READY_ACTION_END(Blow_Bubble, _id.blow_Bubble);
    READY_ACTION_END(Whistle, _id.whistle);
    States Blow_Bubble__Action_And_End = under(Blow_Bubble__Action, Blow_Bubble__End),
           Whistle__Action_And_End = under(Whistle__Action, Whistle__End);
    States Lamp = under(_id.lamp);

#define SLASH(Name, of) \
    States Name = under(of), Name##__Ready = under(of.ready), Name##__Action__Standard = under(of.action.standard), \
           Name##__Action__Forward = under(of.action.forward), Name##__End = under(of.end)
    SLASH(Slash__Down, _id.slash.down);
    SLASH(Slash__Up, _id.slash.up);
#undef SLASH
    States Slash = under(_id.slash), Slash__Ready = under(Slash__Down__Ready, Slash__Up__Ready),
           Slash__Action__Down = under(_id.slash.down.action), Slash__Action__Up = under(_id.slash.up.action),
           Slash__Action = under(Slash__Action__Down, Slash__Action__Up),
           Slash__End = under(Slash__Down__End, Slash__Up__End);
    ACTION_END(Gun_Shoot, _id.gun_Shoot);

#define KENDAMA(Name, of) \
    States Name##__Idle = under(of.idle), Name##__Up = under(of.up), Name##__End = under(of.end)
    KENDAMA(Kendama__Up, _id.kendama.up);
    KENDAMA(Kendama__Front, _id.kendama.front);
    KENDAMA(Kendama__Down, _id.kendama.down);
#undef KENDAMA
    States Kendama = under(_id.kendama),
           Kendama__Idle = under(Kendama__Up__Idle, Kendama__Front__Idle, Kendama__Down__Idle),
           Kendama__Up__To__Front = under(_id.kendama.up.to.front),
           Kendama__Front__To__Up = under(_id.kendama.front.to.up),
           Kendama__Front__To__Down = under(_id.kendama.front.to.down),
           Kendama__Down__To__Up = under(_id.kendama.down.to.up),
           Kendama__Down__To__Front = under(_id.kendama.down.to.front);
    TWO(Kendama__Up__To__Down, _id.kendama.up.to.down);
    TWO(Kendama__Front__To__Front, _id.kendama.front.to.front);

    JAPANESE_REIGN_TITLE(_id.japanese_Reign_Title);
    States Japanese_Reign_Title__Positive__Squat = under(_id.japanese_Reign_Title.positive.squat),
           Japanese_Reign_Title__Opposite__Squat = under(_id.japanese_Reign_Title.opposite.squat),
           Japanese_Reign_Title__Squat = under(Japanese_Reign_Title__Positive__Squat,
                                               Japanese_Reign_Title__Opposite__Squat),
           Japanese_Reign_Title__Stand = under(Japanese_Reign_Title__Up, Japanese_Reign_Title__Down);
};

// A carried object.
struct Character__State__Term__Standard__Action__Objects {
    States Throw = under(_id._throw), Throw__Charge = under(_id._throw.charge),
           Throw__Action__Standard = under(_id._throw.action.standard), Throw__Action__Up = under(_id._throw.action.up);
};
