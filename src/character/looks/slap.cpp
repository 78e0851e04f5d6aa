#include "character/looks/shared.h"
#include "character/posture.h"
#include "character/states/rules_hand.h"

namespace {

constexpr auto& slap = hand._slap;

void Swing(Actor& actor) {
    Character__Manager::Action__Effect(actor.phy, posture_of(actor.state).slap.point, actor.own);
}

// The swing, then a while in which the other hand may follow.
void Swing__Show(Actor& actor) {
    if (actor._sprite.step > 1) actor._sprite.time = slap.exert._time.combo;
    Second_Pose(actor);
}

}  // namespace

void Slap__Looks(Looks& on) {
    on(all(&Posture::slap, phase.action),
       {.steps = 3, .period = slap.exert._time.action, .once = true, .enter = Swing, .show = Swing__Show});
    on(all(&Posture::slap, phase.end), Lasting(slap.exert._time.end));

    // By either hand, the head of who is slapped flies round and comes back.
    for (const auto& [round, back] :
         {_id.squat.slap.bear, _id.climb.front.slap.bear, _id.climb.side.slap.bear, _id.slap.bear,
          _id.sit.side.slap.bear, _id.sit.front.slap.bear, _id.kneel.slap.bear, _id.sleep.front.slap.bear,
          _id.bathtub.down.slap.bear, _id.bathtub.stand.slap.bear, _id.shower.standard.slap.bear,
          _id.shower.back.slap.bear}) {
        on(round._1, Lasting(slap.bear.time, {.next = back._1}));
        on(round._2, Lasting(slap.bear.time, {.next = back._2}));
    }
}
