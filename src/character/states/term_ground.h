#pragma once
#include "character/states/states.h"
#include "character/states/term_shapes.h"
// clang-format off

struct Character__State__Term__Standard__Ground__Static__Squat {
    States Idle = under(_id.squat.idle), Idle__Standard = under(_id.squat.idle.standard);
    States Action = under(_id.squat.action);

#define PULL(Name, of) \
    States Name = under(of), Name##__Ready = under(of.ready), Name##__Action__1 = under(of.action[0]), \
           Name##__Action__2 = under(of.action[1]), Name##__Action__3 = under(of.action[2]), \
           Name##__Action__4 = under(of.action[3])
    PULL(Pull__Radish__Small, _id.squat.pull.radish.small);
    PULL(Pull__Radish__Large, _id.squat.pull.radish.large);
#undef PULL
    States Pull__Radish__End = under(_id.squat.pull.radish.end);
    States Pull__Radish__Ready     = under(Pull__Radish__Small__Ready, Pull__Radish__Large__Ready);
    States Pull__Radish__Action__1 = under(Pull__Radish__Small__Action__1, Pull__Radish__Large__Action__1);
    States Pull__Radish__Action__2 = under(Pull__Radish__Small__Action__2, Pull__Radish__Large__Action__2);
    States Pull__Radish__Action__3 = under(Pull__Radish__Small__Action__3, Pull__Radish__Large__Action__3);
    States Pull__Radish__Action__4 = under(Pull__Radish__Small__Action__4, Pull__Radish__Large__Action__4);
    // The fourth pull takes the plant out of the tile.
    States Pull__Radish__Tile = under(Pull__Radish__Ready, Pull__Radish__Action__1, Pull__Radish__Action__2,
                                      Pull__Radish__Action__3);

    SLAP(Slap, _id.squat.slap);
    States Fart = under(_id.squat.fart);
    READY_ACTION(Kneel_Give, _id.squat.kneel_Give);
    States To__Idle__Shy = under(Idle, Slap__Bear), To__Slap__Bear__1 = under(Idle, Slap__Bear);
};

struct Character__State__Term__Standard__Ground__Static {
    Character__State__Term__Standard__Ground__Static__Squat squat;

    States Idle = under(_id.idle), Idle__Static = under(_id.idle.standard),
           Idle__Standard = under(_id.idle.standard.standard);
    States Idle__Carry = under(_id.idle.carry);
    States Stun = under(_id.stun);
    States Stun__Standard = under(_id.stun.standard);
    States Stun__Carry = under(_id.stun.carry);
    States Pick = under(_id.pick);
    States Look_Up = under(_id.look_Up), Look_Up__Static = under(_id.look_Up.standard),
           Look_Up__Standard = under(_id.look_Up.standard.standard);
    States Look_Up__Carry = under(_id.look_Up.carry);
    States Look_Up__Throw_Charge = under(_id.look_Up.throw_Charge), Down = under(_id.down);

    States To__Idle__Shy = under(Idle__Static, Stun__Standard, _id.slap.bear);
    States To__Idle__Carry__Shy = under(Idle__Carry, Stun__Carry);
};

struct Character__State__Term__Standard__Ground__Dynamic {
    States Run = under(_id.run), Run__Standard = under(_id.run.standard), Run__Carry = under(_id.run.carry),
           Run__Throw_Charge = under(_id.run.throw_Charge), Run__Carry__Objects = under(Run__Carry, Run__Throw_Charge);
    States Run__Blow_Bubble = under(_id.run.blow_Bubble), Run__Blow_Bubble__Action = under(_id.run.blow_Bubble.action);
    States Dash = under(_id.dash), Dash__Standard = under(_id.dash.standard),
           Dash__Not__Carry = under(_id.dash) - _id.dash.carry;
    States Dash_Slide = under(_id.dash_Slide), Dash_Slide__Standard = under(_id.dash_Slide.standard);
    States Brake = under(_id.brake), Brake__Standard = under(_id.brake.standard), Brake__Slash = under(_id.brake.slash),
           Brake__Common = under(_id.brake) - _id.brake.carry;
    States Slide = under(_id.slide);
};

struct Character__State__Term__Standard__Ground {
    Character__State__Term__Standard__Ground__Static _static;
    Character__State__Term__Standard__Ground__Dynamic dynamic;
};
