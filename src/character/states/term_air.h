/*
 * Answers questions about jumping, flying and swimming with sets of state ids. The sets are filled
 * from top to bottom as the struct is built, so one that reads another must stay below it.
 */
#pragma once
#include "character/states/states.h"

struct Character__State__Term__Standard__Air {
    States Jump = under(_id.jump);
    // Jump holds these ids as well, so ask this first where carrying matters.
    States Jump__Carry__Objects = under(_id.jump.carry, _id.jump.throw_Charge);
    States Jump__Gun_Shoot = under(_id.jump.gun_Shoot);
    States Fly = under(_id.fly);
    States Press_Down = under(_id.press_Down);
    States Press_Down__Ready = under(_id.press_Down.ready);
    States Press_Down__Down = under(_id.press_Down.down);
    States Tumble = under(_id.tumble);
    States Among_Us__Float = under(_id.among_Us__Float);
    States Umberlla__Float = under(_id.umberlla__Float);
    States Broom_Fly = under(_id.broom_Fly);
    States Broom_Fly__Action = under(_id.broom_Fly.action);
    States Broom_Fly__Move__Side = under(_id.broom_Fly.move.side);
    // Which of its two sprites the broom shows.
    States Broom_Fly__Sprite__Standard =
        under(_id.broom_Fly.start, _id.broom_Fly.move.standard, _id.broom_Fly._float.standard);
    // The id broom_Fly.action is in neither sprite set, so both questions answer no for it.
    States Broom_Fly__Sprite__Side = under(Broom_Fly__Move__Side, _id.broom_Fly._float.side);
};

struct Character__State__Term__Standard__Swim {
    States Tread_Water = under(_id.tread_Water);
};
