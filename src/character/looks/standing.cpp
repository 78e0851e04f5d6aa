#include "audio/sound.h"
#include "character/looks/shared.h"
#include "character/states/rules_ground.h"

namespace {

void Sway(Actor& actor) {
    actor._sprite.sway.as_worn(actor.image, actor.dressing_Id, Arm_Sway::free_arms(actor.dressing_Id));
}
void Sway__Carry(Actor& actor) { actor._sprite.sway.as_worn(actor.image, actor.dressing_Id, Arm_Sway::right); }

}  // namespace

void Standing__Looks(Looks& on) {
    on(under(_id.idle.standard, _id.look_Up.standard), {.show = Sway, .frame = Sway__Frame});
    on(under(_id.idle.carry, _id.look_Up.carry),
       {.carried = {{carried_At.carry}}, .show = Sway__Carry, .frame = Sway__Frame});

    // In its second step it is over.
    State_Look stun{.steps = 2, .period = still._stun.time, .once = true};
    on(_id.stun.standard, stun);
    stun.carried = {carried_At._stun._1};
    on(_id.stun.carry._1, stun);
    stun.carried = {carried_At._stun._2};
    on(_id.stun.carry._2, stun);

    on(_id.down, {.sound = _Sound::_id.se.ball});
}
