#pragma once
#include "character/states/states.h"
#include "character/states/term_shapes.h"
// clang-format off

struct Character__State__Term__Standard__Air {
    States Jump = under(_id.jump), Jump__Standard__Standard = under(_id.jump.standard),
           Jump__Carry = under(_id.jump.carry), Jump__Throw_Charge = under(_id.jump.throw_Charge),
           Jump__Action = under(_id.jump.action), Jump__Carry__Objects = under(Jump__Carry, Jump__Throw_Charge);
    States Jump__Gun_Shoot = under(_id.jump.gun_Shoot);
    States Fly = under(_id.fly), Fly__Standard__Standard = under(_id.fly.standard), Fly__Carry = under(_id.fly.carry),
           Fly__Throw_Charge = under(_id.fly.throw_Charge), Fly__Carry__Objects = under(Fly__Carry, Fly__Throw_Charge);
    States Press_Down = under(_id.press_Down), Press_Down__Ready = under(_id.press_Down.ready),
           Press_Down__Down = under(_id.press_Down.down), Press_Down__End = under(_id.press_Down.end);
    States Tumble = under(_id.tumble), Among_Us__Float = under(_id.among_Us__Float),
           Umberlla__Float = under(_id.umberlla__Float);

    States Broom_Fly = under(_id.broom_Fly), Broom_Fly__Start = under(_id.broom_Fly.start),
           Broom_Fly__Action = under(_id.broom_Fly.action), Broom_Fly__Move = under(_id.broom_Fly.move),
           Broom_Fly__Move__Standard = under(_id.broom_Fly.move.standard),
           Broom_Fly__Move__Side = under(_id.broom_Fly.move.side), Broom_Fly__Float = under(_id.broom_Fly._float),
           Broom_Fly__Float__Standard = under(_id.broom_Fly._float.standard),
           Broom_Fly__Float__Side = under(_id.broom_Fly._float.side);
    // Which of its two sprites the broom shows.
    States Broom_Fly__Sprite__Standard = under(Broom_Fly__Start, Broom_Fly__Move__Standard, Broom_Fly__Float__Standard),
           Broom_Fly__Sprite__Side = under(Broom_Fly__Move__Side, Broom_Fly__Float__Side);
};

struct Character__State__Term__Standard__Swim {
    States Tread_Water = under(_id.tread_Water);
};
