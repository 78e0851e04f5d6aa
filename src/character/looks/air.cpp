#include "character/looks/shared.h"
#include "character/poses/ids.h"
#include "character/states/rules_air.h"

namespace {

void Fly(Actor& actor) { Character__Effect::State__New(actor._effects, air._fly.effect.interval); }
void Fly__Show(Actor& actor) { actor.Image_Foot(pose.fly.standard, actor._sprite.step - 1); }
void Fly__Frame(Actor& actor) { actor.Ripple({}, 0); }

}  // namespace

State_Look Flying__Look() {
    return {.steps = air._fly.sprite.step,
            .period = Constants::time_Interval_Action,
            .enter = Fly,
            .show = Fly__Show,
            .frame = Fly__Frame};
}

void Air__Looks(Looks& on) {
    on(_id.fly, Flying__Look());
    for (const int S : {_id.jump.carry, _id.fly.carry}) on.of[S].carried = {carried_At.carry};
    for (const int S : {_id.jump.throw_Charge, _id.fly.throw_Charge})
        on.of[S].carried = {carried_At.throw_Charge_Standard, Actor::Depth::front};
}
