// Blades and laser guns.
#include "audio/sound.h"
#include "character/dressing/handheld_ids.h"
#include "character/looks/shared.h"
#include "character/posture.h"
#include "character/sides.h"
#include "character/states/rules_hand.h"
#include "core/manager.h"
#include "render/effects/manager.h"
#include "world/physics/manager.h"

namespace {

using Held = Character__State__Standard__Action__Handheld;
constexpr auto& step = hand._action.step;

// Who climbs holds on with the left hand.
void Swing__Show(Actor& actor) {
    const Posture& posture = posture_of(actor.state);
    const int arm = posture.is(Posture::ladder, Posture::wall, Posture::wall_Back) ? side::right : side::left;
    const float left = std::max(0.f, 1 - actor.__state._slash.timer / posture.slash.time);
    actor.image.arms[arm].upper.root.angle(posture.slash.angle * left);
}
void Swing(Actor& actor) {
    const Posture& posture = posture_of(actor.state);
    Swing__Begin(actor);
    Swing__Show(actor);
    if (actor.state == posture.slash.forward)
        actor.phy.speed.x = Character__Manager::speed.x.standard * actor.phy.direction;
    if (actor.own) return;
    const auto& [at, radius] = Held::_slash.reach;
    mag->effect->Interact__Rect(Physics__Manager::Position_Offset(actor.phy, at, posture.side), radius);
}
void Swing__Frame(Actor& actor) {
    const auto& slash = posture_of(actor.state).slash;
    actor.__state._slash.timer += frame_time();
    if (actor.state == slash.forward) actor.Speed_Add_X();
    Swing__Show(actor);
}

// Over the shoulder the flash stands one unit to the world's right.
void Shoot(Actor& actor) {
    const int side = posture_of(actor.state).side;
    Shot(actor, {12.f * side + (side < 0 ? actor.phy.direction : 0), 8});
}
void Shoot__Frame(Actor& actor) {
    if (Shot__Frame(actor)) actor.Image__Set(actor.image_State + 1);
}

// In flight the feet go on beating, and their clock is the look's.
template <State_Look::Run Enter, State_Look::Run Frame>
State_Look Aloft() {
    static const State_Look flying = Flying__Look();
    State_Look look = flying;
    look.enter = [](Actor& actor) {
        flying.enter(actor);
        Enter(actor);
    };
    look.frame = [](Actor& actor) {
        flying.frame(actor);
        Frame(actor);
    };
    return look;
}

}  // namespace

void Swing__Begin(Actor& actor) {
    actor.__state._slash.timer = 0;
    actor.Sound(Held::Slash_Sound_Swing(actor.Handheld__Id()));
}

void Shot(Actor& actor, Vec2 Muzzle) {
    const int gun = actor.Handheld__Id();
    const int color = in(handheld_id.laser_Gun, gun) ? gun - first_of(handheld_id.laser_Gun) : 0;
    actor.__state._gun_Shoot.step = step.start;
    actor.__state._gun_Shoot.timer = 0;
    mag->effect->Set__Type(Effect__Manager::_id.gun_Shoot, Physics__Manager::Position_Offset(actor.phy, Muzzle), color,
                           Muzzle.x < 0 ? -actor.phy.direction : actor.phy.direction);
    actor.Sound(_Sound::_id.se.laser);
}

// The gun kicks for a moment; from then on the shot's timer tells how long ago that was.
bool Shot__Frame(Actor& actor) {
    auto& shot = actor.__state._gun_Shoot;
    if (shot.step == step.start)
        return Timers::Term_Timer_Step(shot.step, shot.timer, Constants::time_Interval_Action, true);
    shot.timer += frame_time();
    return false;
}

void Weapon__Looks(Looks& on) {
    on(all(&Posture::slash, phase.ready), Lasting(Held::_slash.ready));
    on(under(all(&Posture::slash, phase.action), _id.slash.down.action, _id.slash.up.action),
       {.enter = Swing, .frame = Swing__Frame});
    on(all(&Posture::gun, phase.action), {.enter = Shoot, .frame = Shoot__Frame});
    on(_id.fly.slash.action, Aloft<Swing, Swing__Frame>());
    on(_id.fly.gun_Shoot.action, Aloft<Shoot, Shoot__Frame>());
}
