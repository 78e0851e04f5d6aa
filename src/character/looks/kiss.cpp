/*
 * Gives the looks of kisses, on the lips and blown, for every posture that has them. Kiss__Looks
 * picks the states by phase from the posture table. On entry to action a heart is set where the
 * posture says, turned by its side and the way the actor faces.
 */
#include "audio/sound.h"
#include "character/looks/shared.h"
#include "character/posture.h"
#include "character/states/rules_hand.h"
#include "core/manager.h"
#include "render/effects/manager.h"
#include "world/physics/manager.h"

namespace {

constexpr auto& times = hand._kiss._time;
constexpr auto& effect = Effect__Manager::_id;

// The player's face goes behind the one that he kisses.
void Lean(Actor& actor) {
    // Done on entry to action, combo and end alike, so that the player's face stays behind
    // throughout the kiss.
    if (actor.own) actor.Depth__Set(0);
}

void Heart(Actor& actor) {
    const Posture& posture = posture_of(actor.state);
    Lean(actor);
    mag->effect->_Set(effect.heart, Physics__Manager::Position_Offset(actor.phy, posture.kiss.heart),
                      posture.side * actor.phy.direction);
}

void Blown_Heart(Actor& actor) {
    const Posture& posture = posture_of(actor.state);
    const Vec2 at = Physics__Manager::Position_Offset(actor.phy, posture.air_Kiss.point);
    // From the front the heart has no side to fly to, so its direction is 0. From the side it is
    // tied to the actor by name.
    if (posture.is(Posture::stand_Front)) mag->effect->_Set(effect.air_Kiss.heart.front, at, 0);
    else mag->effect->Set__Parent(effect.air_Kiss.heart.side, at, actor.name, posture.side * actor.phy.direction);
}

}  // namespace

void Kiss__Looks(Looks& on) {
    constexpr int smack = _Sound::_id.se.kiss;
    on(all(&Posture::kiss, phase.ready), Lasting(times.ready));
    on(all(&Posture::kiss, phase.action), Lasting(times.action, {.sound = smack, .enter = Heart}));
    // A further kiss in a combo lasts as long as the first, but without a new heart or sound.
    on(all(&Posture::kiss, phase.combo), Lasting(times.action, {.enter = Lean}));
    on(all(&Posture::kiss, phase.end), Lasting(times.end, {.enter = Lean}));

    on(all(&Posture::air_Kiss, phase.ready), Lasting(times.ready));
    on(all(&Posture::air_Kiss, phase.action), Lasting(times.action, {.sound = smack, .enter = Blown_Heart}));
    on(all(&Posture::air_Kiss, phase.combo), Lasting(times.action));
    on(all(&Posture::air_Kiss, phase.end), Lasting(times.end));
}
