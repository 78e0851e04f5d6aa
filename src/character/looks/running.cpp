#include "audio/sound.h"
#include "character/looks/footsteps.h"
#include "character/looks/shared.h"
#include "character/poses/ids.h"
#include "character/states/rules_air.h"
#include "character/states/rules_ground.h"
#include "core/manager.h"
#include "render/effects/manager.h"
#include "world/physics/manager.h"

// Run, dash, brake and slide.
namespace {

using World = Physics__Manager;
constexpr int smoke = Effect__Manager::_id.brake_Smoke;

// ---- run

void Run(Actor& actor) { Footstep__Start(actor, anywhere); }
void Run__Show(Actor& actor) {
    const int S = actor.state, step = actor._sprite.step;
    actor.Image__Set(moving.Run__Images(S, actor.Handheld__Id()), step - 1);
    if (S == _id.run.standard) moving.Run__Handheld(actor.image, actor.dressing_Id, step);
    const bool high = step == 1 || step == 5;
    if (S == _id.run.carry) actor.Objects_Position(high ? carried_At.run_Carry : carried_At.carry);
    if (S == _id.run.throw_Charge)
        actor.Objects_Position(high ? carried_At.throw_Charge_Up : carried_At.throw_Charge_Standard);
}
void Run__Frame(Actor& actor) { Footsteps(actor, moving._run.sound.footstep.time, anywhere); }

void Run__Blow_Bubble(Actor& actor) {
    if (!in(_id.run, actor.state_Prev)) Footstep__Start(actor, anywhere);
    Blow_Bubble__Begin(actor);
    Blow_Bubble__Show(actor);
}
void Run__Blow_Bubble__Frame(Actor& actor) {
    Run__Frame(actor);
    Blow_Bubble__Effect(actor, {19.5f, 9.5f});
}

// ---- dash

void Dash(Actor& actor) {
    if (in(_id.dash, actor.state_Prev)) return;
    Character__Effect::State__New(actor._effects, moving._dash.effect.ground.interval, air._fly.effect.interval);
    Footstep__Start(actor, on_Ground);
}
void Dash__Show(Actor& actor) {
    const int S = actor.state, step = actor._sprite.step - 1;
    actor.Image__Set(moving.Dash__Images(S, actor.__state._gun_Shoot.step, actor.Handheld__Id()), step);
    if (S == _id.dash.carry || S == _id.dash_Slide.carry)
        actor.Objects_Position(carried_At.dash_Carry - Vec2{0, step ? 1.f : 0.f});
}
void Dash__Frame(Actor& actor) {
    if (moving.Term__Dash__Effect__Ground(actor.phy) && actor.Term__Effect__Timer(0))
        actor.Effect__Direction(smoke, {});
    if (moving.Term__Dash__Effect__Direction(actor.phy)) actor.Ripple(moving._dash.effect.liquid.position_Offset, 1);
    Footsteps(actor, moving._dash.sound.footstep.time, on_Ground);
}

void Dash__Slash(Actor& actor) {
    Dash(actor);
    Swing__Begin(actor);
}
void Dash__Slash__Frame(Actor& actor) {
    Dash__Frame(actor);
    float& timer = actor.__state._slash.timer;
    timer += frame_time();
    actor.image.arms[side::right].upper.root.angle(moving._dash.slash.arm_Angle_Anim(timer));
}

// The flash is where the gun will be.
void Dash__Gun_Shoot(Actor& actor) {
    const float speed = Character__Manager::speed.x.standard * moving._dash.speed.x.ratio;
    Dash(actor);
    Shot(actor, {12 + (moving.Term__Dash__Effect__Direction(actor.phy) ? speed * frame_time() : 0), 8});
}
void Dash__Gun_Shoot__Frame(Actor& actor) {
    Dash__Frame(actor);
    if (Shot__Frame(actor)) Dash__Show(actor);
}

void Dash_Slide(Actor& actor) {
    Character__Effect::State__New(actor._effects, moving._dash.effect.ground.interval);
    Footstep__Start(actor, anywhere);
}
void Dash_Slide__Frame(Actor& actor) {
    if (!Physics__Liquid::Term__Contact__Middle__Upper(actor.phy) && actor.Term__Effect__Timer(0))
        actor.Effect__Direction(smoke, {});
    Footsteps(actor, moving._dash.sound.footstep.time, anywhere);
}

// ---- brake and slide

void Skid(Actor& actor) { Character__Effect::State__New(actor._effects, moving._brake.effect.time_Interval); }

void Brake__Frame(Actor& actor) {
    constexpr auto& dust = moving._brake.effect;
    const Physics_Body& body = actor.phy;
    if (std::abs(body.speed.x) < dust.speed_Limit || !actor.Term__Effect__Timer(0)) return;
    const float up = World::Term_Contact_Slope_Up(body) ? body.collider._size.width * dust.slope_Position_X_Ratio : 0;
    actor.Effect__Direction(smoke, dust.position_Offset + Vec2{up, 0});
}

void Brake__Slash(Actor& actor) {
    Skid(actor);
    Swing__Begin(actor);
}
void Brake__Gun_Shoot(Actor& actor) {
    Skid(actor);
    Shot(actor);
}
void Brake__Gun_Shoot__Frame(Actor& actor) {
    Brake__Frame(actor);
    if (Shot__Frame(actor)) actor.Image__Set(pose.brake.gun_Shoot.end);
}

void Slide__Frame(Actor& actor) {
    constexpr auto& dust = moving._slide.effect;
    const Physics_Body& body = actor.phy;
    const bool scrapes = body.contact.bottom && World::Term_Contact_Slope(body);
    if (!actor.own || !scrapes || std::abs(body.speed.x) < dust.speed_Limit || !actor.Term__Effect__Timer(0)) return;
    const bool down = body.direction == Constants::right ? body.slope.right.contact : body.slope.left.contact;
    mag->effect->_Set(smoke, World::Position_Offset(body, dust.position_Offset, down ? 1 : -1),
                      body.speed.x > 0 ? -1 : 1);
}

State_Look Running(State_Look::Run enter, State_Look::Run frame) {
    return {.steps = moving._run.sprite.step,
            .period = Constants::time_Interval_Action,
            .enter = enter,
            .show = Run__Show,
            .frame = frame};
}
State_Look Dashing(State_Look::Run enter, State_Look::Run frame) {
    return {.steps = moving._dash.step,
            .period = moving._dash.sprite_Time,
            .enter = enter,
            .show = Dash__Show,
            .frame = frame};
}

}  // namespace

void Running__Looks(Looks& on) {
    on(_id.run, Running(Run, Run__Frame));
    on(_id.run.blow_Bubble, Running(Run__Blow_Bubble, Run__Blow_Bubble__Frame));

    on(_id.dash, Dashing(Dash, Dash__Frame));
    on(_id.dash.slash, Dashing(Dash__Slash, Dash__Slash__Frame));
    on(_id.dash.gun_Shoot.action, Dashing(Dash__Gun_Shoot, Dash__Gun_Shoot__Frame));
    on(_id.dash_Slide, Dashing(Dash_Slide, Dash_Slide__Frame));
    for (const int S : {_id.dash.carry, _id.dash_Slide.carry})
        on.of[S].carried = {carried_At.dash_Carry, Actor::Depth::middle};

    constexpr int screech = _Sound::_id.se.brake;
    on(_id.brake.standard, {.sound = screech, .enter = Skid, .frame = Brake__Frame});
    on(_id.brake.carry,
       {.sound = screech, .carried = {{carried_At.brake_Carry}}, .enter = Skid, .frame = Brake__Frame});
    on(_id.brake.slash, {.enter = Brake__Slash, .frame = Brake__Frame});
    on(_id.brake.gun_Shoot, {.enter = Brake__Gun_Shoot, .frame = Brake__Gun_Shoot__Frame});
    on(_id.slide, {.sound = screech, .enter = Skid, .frame = Slide__Frame});
}
