#include "audio/sound.h"
#include "character/looks/looks.h"
#include "character/states/rules_hand.h"

static constexpr auto& throw_Time = throwing.action.time;

// The arms fly forward and stay there a while. In the third step they are free.
static void Throw__Show(Actor& actor) {
    if (actor._sprite.step == 1) return;
    actor._sprite.time = throw_Time._2;
    actor.Image__Set(actor.image_State + 1);
}

void Carry__Looks(Looks& on) {
    on(_id.action.carry,
       {.steps = 2, .period = Constants::time_Interval_Action, .once = true, .carried = {{carried_At.action_Carry}}});
    on(_id._throw.charge, {.carried = {{carried_At._throw.charge, Actor::Depth::front}}});
    on(_id._throw.action,
       {.steps = 3, .period = throw_Time._1, .once = true, .sound = _Sound::_id.se._throw, .show = Throw__Show});
}
