#include "audio/sound_manager.h"
#include "character/poses/ids.h"
#include "player/effect.h"
#include "player/names.h"
#include "player/sprite.h"
#include "progress/explore_manager.h"
#include "progress/tutorial.h"
#include "render/effects/manager.h"
#include "ui/hud/gameplay_parts.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

using Self = Player__State__Standard__Ground__Dynamic;

void Self::Handlers(Player__Handlers& on) {
    on(_id.run.throw_Charge, Run__Throw_Charge__Update);
    on(_id.run.blow_Bubble.action, Run__Blow_Bubble__Action__Update);
    on(_id.run, Run__Update);
    on(_id.dash.slash, Dash__Slash__Update);
    on(_id.dash.gun_Shoot.action, Dash__Gun_Shoot__Action__Update);
    on(_id.dash.gun_Shoot.end, Dash__Gun_Shoot__End__Update);
    on(_id.dash, Dash__Update);
    on(_id.dash_Slide, Dash_Slide__Update);
    on(_id.brake.slash, Brake__Slash__Update);
    on(_id.brake.gun_Shoot, Brake__Gun_Shoot__Update);
    on(_id.brake, Brake__Update);
    on(_id.slide, Slide__Update);
}

// ---- run: always at the same speed, from the first frame

void Self::Run_(int S) {
    State::Set__Direction__Speed_Zero(S, moving._run.sprite.step, time_Interval_Action);
    Footstep_Start(false);
    Tutorial::Did(phy().direction == right ? tutorial_Id.control.move.stay_Right : tutorial_Id.control.move.stay_Left);
}
void Self::Run__Throw_Charge() {
    Run_(_id.run.throw_Charge);
    Run__Image();
}

void Self::Run__Image() {
    const int S = ply().state, step = ply()._sprite.step - 1;
    Player__Sprite::Image__Set(moving.Run__Images(S, ply().Handheld__Id()), step);
    if (S == _id.run.standard) moving.Run__Handheld(ply().image, ply().dressing_Id, step + 1);
    const bool high = step == 0 || step == 4;
    if (S == _id.run.carry) Player__Sprite::Objects_Position(high ? carried.run_Carry : carried.carry);
    if (S == _id.run.throw_Charge)
        Player__Sprite::Objects_Position(high ? carried.throw_Charge_Up : carried.throw_Charge_Standard);
}

void Self::Run__Update() {
    phy().speed.add.x += speed.x.standard * frame_time() * phy().direction;
    auto& feet = now()._run;
    moving.Run__Sound__Footstep(phy(), ply().dressing_Id, ply().state, feet.step, feet.timer,
                                moving._run.sound.footstep.time, false);
    UI__Gameplay__Toolbar::Slot__Disable__Update();
    if (moving.Run__Sprite(ply()._sprite.step, ply()._sprite.timer)) Run__Image();
}
void Self::Run__Throw_Charge__Update() {
    Run__Update();
    Throw::Throw__Charge__Run();
}

void Self::Footstep_Start(bool Check_Contact_Bottom) {
    now()._run = {1, 0};
    moving.Run__Sound__Footstep__Play(phy(), ply().dressing_Id, ply().state, 1, Check_Contact_Bottom);
}

// The run goes on while the wand comes up and down again.
void Self::Run__Blow_Bubble(int S, bool Continue_Run) {
    const auto before = ply()._sprite;
    State::_Set(S, moving._run.sprite.step, time_Interval_Action);
    if (Continue_Run) {
        ply()._sprite.step = std::max(before.step, 1);
        ply()._sprite.timer = before.timer;
    } else Footstep_Start(false);
}
void Self::Run__Blow_Bubble__Action(bool Continue_Run, bool Continue_Blow_Bubble) {
    Run__Blow_Bubble(_id.run.blow_Bubble.action, Continue_Run);
    ply().Speed_Zero();
    if (!Continue_Blow_Bubble) Shared::Blow_Bubble__Check_Is_Continue(false);
    Character__State__Standard__Action__Handheld::Blow_Bubble_Handheld_Sprite(ply().image, now()._blow_Bubble.step);
}
void Self::Run__Blow_Bubble__End(bool Continue_Run) {
    Run__Blow_Bubble(_id.run.blow_Bubble.end, Continue_Run);
    Character__State__Standard__Action__Handheld::Blow_Bubble_Handheld_Sprite(ply().image, 1);
}
void Self::Run__Blow_Bubble__Action__Update() {
    Run__Update();
    Shared::Blow_Bubble__Effect({19.5f, 9.5f});
    if (Term_Timer(now()._blow_Bubble.timer.state, 5, false)) Run__Blow_Bubble__End(true);
}

// ---- dash: twice as fast, for as long as the direction is held

static Vec2 front() { return Self::hand._action.position.toggle.standard; }

void Self::Dash__Image() {
    const int S = ply().state, step = ply()._sprite.step - 1;
    Player__Sprite::Image__Set(moving.Dash__Images(S, now()._gun_Shoot.step, ply().Handheld__Id()), step);
    if (S == _id.dash.carry || S == _id.dash_Slide.carry)
        Player__Sprite::Objects_Position(carried.dash_Carry - Vec2{0, step ? 1.f : 0.f});
}

// Keep: it was only interrupted, and goes on in step.
void Self::Dash_(int S, bool Keep) {
    const auto before = ply()._sprite;
    const bool armed = S == _id.dash.slash || in(_id.dash.gun_Shoot, S);
    State::_Set(S, moving._dash.step, time_Interval_Action);
    if (!armed) ply().Speed_Zero();
    if (!Keep) return;
    ply()._sprite.step = std::clamp(before.step, 1, moving._dash.step);
    ply()._sprite.timer = before.timer;
    Dash__Image();
}

static void dash_Effects() {
    Character__Effect::State__New(ply()._effects, Self::moving._dash.effect.ground.interval,
                                  Self::air._fly.effect.interval);
    Effect__Type__Movement::Speed_Line__Instantiate__Start();
}
static void dash_Start() {
    now()._dash.fall = !phy().contact.bottom;
    Self::Footstep_Start(true);
    mag->sound->Fly();
}

void Self::Dash(bool Keep) {
    Dash_(_id.dash.standard, Keep);
    dash_Effects();
    if (!Keep) dash_Start();
}
void Self::Dash__Carry() {
    Dash_(_id.dash.carry, false);
    Player__Sprite::Objects_Position_Depth(carried.dash_Carry, Depth::middle);
    dash_Effects();
    dash_Start();
}

// Up: by the jump key, or off the upper end of a slope. Then it falls like a jump, but stays a dash. Over a gap of one
// cell it flies level.
bool Self::Dash__Fly() {
    Physics_Body& body = phy();
    bool& fall = now()._dash.fall;
    if (keys().jump.start && !body.contact.top) {
        fall = true;
        body.speed.y = air._jump.speed.jump;
        if (body.contact.bottom) mag->sound->Jump();
        Jump::Tutorial(from.jump);
        return true;
    }
    if (body.slope.up_End) {
        fall = true;
        body.speed.y = moving._dash.speed.y.slope_Up_End;
        return true;
    }
    if (body.contact.bottom) {
        fall = false;
        body.speed.y = 0;
        return false;
    }
    if (!fall) {
        const int x = mag->tile->Loop(static_cast<int>(body.position.tile.x) + body.direction),
                  y = static_cast<int>(body.position.tile.y) - 1;
        fall = (mag->tile->Inside__Y(y) && !Collider_Terms::Term__Collider__Border__Top(mag->tile->colliders(x, y))) ||
               body.position.world.x == body.position._world.prev.x;
        if (!fall) return false;
    }
    Physics__Manager::Gravity__Update(body, speed.y.gravity, speed.y.fall_limit);
    return true;
}
void Self::Dash__Update__Movement() {
    phy().speed.x = speed.x.standard * moving._dash.speed.x.ratio * phy().direction;
    ply().Speed_Add_X();
    if (Dash__Fly()) ply().Speed_Add_Y();
}

void Self::Dash__Update__Effect() {
    const Physics_Body& body = phy();
    if (!moving.Term__Dash__Effect__Direction(body)) return;
    if (moving.Term__Dash__Effect__Ground(body) && Character__Effect::Term__State__Timer(ply()._effects, 0))
        mag->effect->_Set(Effect__Manager::_id.brake_Smoke, body.position.world, body.direction);
    Player__Effect::Ripple(Physics__Manager::Position_Offset(body, moving._dash.effect.liquid.position_Offset), 1);
    Player__Effect::Speed_Line__Horizontal(Effect__Type__Movement::_speed_Line.type.horizontal.dash);
}

static void dash_Feet(bool Check_Contact_Bottom) {
    auto& feet = now()._run;
    Self::moving.Run__Sound__Footstep(phy(), ply().dressing_Id, ply().state, feet.step, feet.timer,
                                      Self::moving._dash.sound.footstep.time, Check_Contact_Bottom);
    UI__Gameplay__Toolbar::Slot__Disable__Update();
}

void Self::Dash__Update() {
    Dash__Update__Movement();
    if (moving.Dash__Sprite(ply()._sprite.step, ply()._sprite.timer)) Dash__Image();
    Dash__Update__Effect();
    dash_Feet(true);
}

void Self::Dash__Slash() {
    Dash_(_id.dash.slash, true);
    now()._slash.timer = 0;
    now().combo = false;
    mag->sound->Play(Character__State__Standard__Action__Handheld::Slash_Sound_Swing(ply().Handheld__Id()));
}
void Self::Dash__Slash__Update() {
    Dash__Update();
    float& timer = now()._slash.timer;
    const float before = timer, half = moving._dash.slash.time / 2;
    if (Term_Timer(timer, moving._dash.slash.time, false)) return now().combo ? Dash__Slash() : Dash(true);
    if (before < half && timer >= half) Weapon::Slash__Action__Interact(front(), 1);
    Player__Sprite::Arm_Right_Root_Angle(moving._dash.slash.arm_Angle_Anim(timer));
}

// A shot leaves where the gun will be.
void Self::Dash__Gun_Shoot__Action() {
    Dash_(_id.dash.gun_Shoot.action, true);
    const float ahead =
        moving.Term__Dash__Effect__Direction(phy()) ? speed.x.standard * moving._dash.speed.x.ratio * frame_time() : 0;
    Shared::Gun_Shoot__Action({12 + ahead, 8});
    Dash__Image();
}
void Self::Dash__Gun_Shoot__Action__Update() {
    Dash__Update();
    auto& shot = now()._gun_Shoot;
    if (shot.step == hand._action.step.start) {
        if (Term_Timer_Step(shot.step, shot.timer, time_Interval_Action, true)) Dash__Image();
    } else if (Term_Timer(shot.timer, 0.1f, true)) {
        now().combo ? Dash__Gun_Shoot__Action() : Dash__Gun_Shoot__End();
    }
}
void Self::Dash__Gun_Shoot__End() { Dash_(_id.dash.gun_Shoot.end, true); }
void Self::Dash__Gun_Shoot__End__Update() {
    Dash__Update();
    if (Shared::Term__Timer__Input_Action_Keep_False(now()._gun_Shoot.timer, 0.4f)) Dash(true);
}

// ---- around a corner: the physics moves the body

void Self::Dash_Slide__Start(int S, int Collider, int X, int Y) {
    Dash_(S, true);
    phy().speed.x = speed.x.standard * moving._dash.speed.x.ratio;
    Player__Physics__Slide::Start(Collider, X, Y);
    Character__Effect::State__New__and__Time(ply()._effects, moving._dash.effect.ground.interval);
    Footstep_Start(false);
    mag->explore->Slide__Dash();
}
void Self::Dash_Slide__Carry(int Collider, int X, int Y) {
    Dash_Slide__Start(_id.dash_Slide.carry, Collider, X, Y);
    Player__Sprite::Objects_Position_Depth(carried.dash_Carry, Depth::middle);
}
void Self::Dash_Slide__Update() {
    if (moving.Dash__Sprite(ply()._sprite.step, ply()._sprite.timer)) Dash__Image();
    if (!Physics__Liquid::Term__Contact__Middle__Upper(phy()) &&
        Character__Effect::Term__State__Timer(ply()._effects, 0))
        mag->effect->_Set(Effect__Manager::_id.brake_Smoke, phy().position.world, phy().direction);
    dash_Feet(false);
}
void Self::Dash_Slide__End__Jump(int Jump_State) {
    const bool carries = ply().state == _id.dash_Slide.carry;
    Player__Physics__Slide::End__Input();
    carries ? Jump::Carry(Jump_State, true) : Jump::Standard(Jump_State, true, false);
}
void Self::Dash_Slide__End__Action() {
    const bool carries = ply().state == _id.dash_Slide.carry;
    Player__Physics__Slide::End__Input();
    carries ? Throw::Throw__Charge(false) : Act::Action__Standard(false, true);
}

// ---- brake: step 0 skids, step 1 stands

void Self::Brake__Standard__Carry__Slash_(int S, float Spd_X_Ratio) {
    State::_Set(S);
    phy().speed.x = speed.x.standard * Spd_X_Ratio * phy().direction;
    now().step = 0;
    now().timer = 0;
    Character__Effect::State__New__and__Time(ply()._effects, moving._brake.effect.time_Interval);
}
void Self::Brake__Standard__Carry_(int S) {
    Brake__Standard__Carry__Slash_(S, moving._dash.speed.x.ratio);
    mag->sound->Brake();
}
void Self::Brake__Carry() {
    Brake__Standard__Carry_(_id.brake.carry);
    Player__Sprite::Objects_Position_Depth(carried.brake_Carry, Depth::back);
}
void Self::Brake__Slash() {
    Brake__Standard__Carry__Slash_(_id.brake.slash, moving._brake.slash.speed_Ratio);
    now()._slash.timer = 0;
    Weapon::Slash__Action__Interact(front(), 1);
    mag->sound->Play(Character__State__Standard__Action__Handheld::Slash_Sound_Swing(ply().Handheld__Id()));
}
void Self::Brake__Gun_Shoot() {
    State::_Set(_id.brake.gun_Shoot);
    Shared::Gun_Shoot__Action({12, 8});
}

void Self::Brake__Update__Movement() {
    Physics_Body& body = phy();
    ply().Speed_Add_X();
    const float left = std::abs(body.speed.x) -
                       speed.x.standard * moving._dash.speed.x.ratio * moving._brake.decelerate_Ratio * frame_time();
    body.speed.x = left > 0 ? left * body.direction : 0;
    if (left <= 0) now().step = 1;
    if (left < moving._brake.effect.speed_Limit || !Character__Effect::Term__State__Timer(ply()._effects, 0)) return;
    const float up = Physics__Manager::Term_Contact_Slope_Up(body)
                         ? body.collider._size.width * moving._brake.effect.slope_Position_X_Ratio
                         : 0;
    Player__Effect::Set__Direction(Effect__Manager::_id.brake_Smoke,
                                   moving._brake.effect.position_Offset + Vec2{up, 0});
}
void Self::Brake__Update() {
    if (now().step == 0) return Brake__Update__Movement();
    if (!Term_Timer(now().timer, moving._brake.time_Stop_Delay, true)) return;
    ply().state == _id.brake.carry ? Stand::Idle__Carry(false, 0) : Stand::Idle__Standard(false, 0);
}
// With a weapon he strikes for as long as he skids, and stands when the key is let go, too.
bool Self::Term__Brake__Skids() {
    if (now().step == 0) {
        Brake__Update__Movement();
        return true;
    }
    if (Shared::Term__Timer__Input_Action_Keep_False(now().timer, moving._brake.time_Stop_Delay))
        Stand::Idle__Standard(false, 0);
    return false;
}
void Self::Brake__Slash__Update() {
    if (Term__Brake__Skids() && Term_Timer(now()._slash.timer, moving._brake.slash.interact_Time_Interval, true))
        Weapon::Slash__Action__Interact(front(), 1);
}
void Self::Brake__Gun_Shoot__Update() {
    if (Term__Brake__Skids() && Shared::Term__Gun_Shoot__Action__Update__End(pose.brake.gun_Shoot.end) && now().combo)
        Brake__Gun_Shoot();
}
