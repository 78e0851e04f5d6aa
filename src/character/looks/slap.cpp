#include "character/looks/shared.h"
#include "character/posture.h"
#include "character/states/rules_hand.h"
#include "character/states/term.h"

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

    // Who is slapped has four states in a row: the head flies round, by either hand, and comes back.
    constexpr int hands = slap.exert.step_Max;
    for (int S = 0; S < _id.number; ++S) {
        if (!term.common.Slap__Bear(S)) continue;
        for (int hand = 0; hand < hands; ++hand) on(S + hand, Lasting(slap.bear.time, {.next = S + hand + hands}));
        S += 2 * hands - 1;
    }
}
