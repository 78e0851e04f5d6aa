#include "audio/sound_manager.h"
#include "character/manager.h"
#include "character/motion.h"
#include "character/states/rules_air.h"
#include "character/states/rules_ground.h"
#include "character/states/rules_hand.h"
#include "player/effect.h"
#include "player/hands/activities.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "progress/explore_manager.h"
#include "render/effects/manager.h"
#include "ui/hud/toolbar.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

using Self = Player__State__Standard__Ground__Dynamic;
static constexpr auto& speed = Character__Manager::speed;

void Self::Handlers(Player__Handlers& on) {
    on(_id.run, Run__Update);
    on(_id.run.throw_Charge, Run__Throw_Charge__Update);
    on(_id.run.blow_Bubble.action, Run__Blow_Bubble__Action__Update);
    on(_id.dash, Dash__Update);
    on(_id.dash.slash, Dash__Slash__Update);
    on(_id.dash.gun_Shoot.action, Dash__Gun_Shoot__Action__Update);
    on(_id.dash.gun_Shoot.end, Dash__Gun_Shoot__End__Update);
    on(_id.dash_Slide, UI__Gameplay__Toolbar::Slot__Disable__Update);
    on.leave(_id.dash_Slide, Player__Physics__Slide::Leave);
    on(_id.brake, Brake__Update);
    on(_id.brake.slash, Brake__Slash__Update);
    on(_id.brake.gun_Shoot, Brake__Gun_Shoot__Update);
    on(_id.slide, Slide__Update);
}

// ---- run: always at the same speed, from the first frame

void Self::Run__Update() {
    Motion::Run(ply());
    UI__Gameplay__Toolbar::Slot__Disable__Update();
}
void Self::Run__Throw_Charge__Update() {
    Run__Update();
    Throw::Throw__Charge__Run();
}

// The run goes on while the wand comes up and down again.
void Self::Run__Blow_Bubble(int S, Resume Run) {
    const Actor::Clock before = ply()._sprite;
    State::_Set(S);
    if (Run.goes_On) ply().Step__Resume(before);
}
void Self::Run__Blow_Bubble__Action(Resume Run) {
    Run__Blow_Bubble(_id.run.blow_Bubble.action, Run);
    ply().Speed_Zero();
}
void Self::Run__Blow_Bubble__End(Resume Run) { Run__Blow_Bubble(_id.run.blow_Bubble.end, Run); }
void Self::Run__Blow_Bubble__Action__Update() {
    Run__Update();
    if (Breath::Term__Bubbles__Spent()) Run__Blow_Bubble__End({.goes_On = true});
}

// ---- dash: twice as fast, for as long as the direction is held

static Vec2 front() { return hand._action.position.toggle.standard; }

void Self::Dash_(int S, Resume How) {
    const Actor::Clock before = ply()._sprite;
    const bool armed = S == _id.dash.slash || in(_id.dash.gun_Shoot, S);
    State::_Set(S);
    if (!armed) ply().Speed_Zero();
    if (How.goes_On) ply().Step__Resume(before);
}

static void Dash_Start() {
    now()._dash.fall = !phy().contact.bottom;
    mag->sound->Fly();
}

void Self::Dash(Resume How) {
    Dash_(_id.dash.standard, How);
    Effect__Type__Movement::Speed_Line__Instantiate__Start();
    if (!How.goes_On) Dash_Start();
}
void Self::Dash__Carry() {
    Dash_(_id.dash.carry);
    Effect__Type__Movement::Speed_Line__Instantiate__Start();
    Dash_Start();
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
        const int x = mag->tile->Loop(body.position.tile.x + body.direction), y = body.position.tile.y - 1;
        fall = (mag->tile->Inside__Y(y) && !Collider_Terms::Term__Collider__Border__Top(mag->tile->colliders(x, y))) ||
               body.position.world.x == body.position._world.prev.x;
        if (!fall) return false;
    }
    Physics__Manager::Gravity__Update(body, speed.y.gravity, speed.y.fall_limit);
    return true;
}

void Self::Dash__Update() {
    Motion::Dash(ply());
    if (Dash__Fly()) ply().Speed_Add_Y();
    Player__Effect::Speed_Line__Horizontal(Effect__Type__Movement::_speed_Line.type.horizontal.dash);
    UI__Gameplay__Toolbar::Slot__Disable__Update();
}

void Self::Dash__Slash() {
    Dash_(_id.dash.slash, {.goes_On = true});
    now().combo = now()._slash.is_Struck = false;
}
// The blade strikes half way round.
void Self::Dash__Slash__Update() {
    Dash__Update();
    auto& slash = now()._slash;
    const bool over = slash.timer >= moving._dash.slash.time;
    if (over && now().combo) Dash__Slash();
    else if (over) Dash({.goes_On = true});
    else if (slash.timer >= moving._dash.slash.time / 2 && !std::exchange(slash.is_Struck, true))
        Weapon::Slash__Action__Interact(front(), 1);
}

void Self::Dash__Gun_Shoot__Action() {
    Dash_(_id.dash.gun_Shoot.action, {.goes_On = true});
    Weapon::Gun_Shoot__Action(phy().direction);
}
void Self::Dash__Gun_Shoot__Action__Update() {
    Dash__Update();
    if (!Weapon::Term__Shoot__Again()) return;
    if (now().combo) Dash__Gun_Shoot__Action();
    else Dash__Gun_Shoot__End();
}
void Self::Dash__Gun_Shoot__End() {
    Dash_(_id.dash.gun_Shoot.end, {.goes_On = true});
    now().timer = 0;
}
void Self::Dash__Gun_Shoot__End__Update() {
    Dash__Update();
    if (Weapon::Term__Timer__Shoot__Over()) Dash({.goes_On = true});
}

// ---- around a corner: the physics moves the body

void Self::Dash_Slide__Start(int S, int Collider, int X, int Y) {
    Dash_(S, {.goes_On = true});
    phy().speed.x = speed.x.standard * moving._dash.speed.x.ratio;
    Player__Physics__Slide::Start(Collider, X, Y);
    mag->explore->Slide__Dash();
}
void Self::Dash_Slide__End__Jump(int Jump_State) {
    const bool carries = ply().state == _id.dash_Slide.carry;
    Player__Physics__Slide::End__Input();
    if (carries) Jump::Carry(Jump_State);
    else Jump::Standard(Jump_State);
}
void Self::Dash_Slide__End__Action() {
    const bool carries = ply().state == _id.dash_Slide.carry;
    Player__Physics__Slide::End__Input();
    if (carries) Throw::Throw__Charge();
    else Act::Action__Standard();
}

// ---- brake: he skids, then stands a while

static bool skids = false;

void Self::Brake_(int S, float Spd_X_Ratio) {
    State::_Set(S);
    phy().speed.x = speed.x.standard * Spd_X_Ratio * phy().direction;
    skids = true;
    now().timer = 0;
}
void Self::Brake__Standard() { Brake_(_id.brake.standard, moving._dash.speed.x.ratio); }
void Self::Brake__Carry() { Brake_(_id.brake.carry, moving._dash.speed.x.ratio); }
void Self::Brake__Slash() {
    Brake_(_id.brake.slash, moving._brake.slash.speed_Ratio);
    Weapon::Slash__Action__Interact(front(), 1);
}
void Self::Brake__Gun_Shoot() {
    State::_Set(_id.brake.gun_Shoot);
    Weapon::Gun_Shoot__Action(phy().direction);
}

static void Skid() { skids = Motion::Brake(ply()); }
void Self::Brake__Update() {
    if (skids) return Skid();
    if (!Term_Timer(now().timer, moving._brake.time_Stop_Delay, true)) return;
    if (ply().state == _id.brake.carry) Stand::Idle__Carry();
    else Stand::Idle__Standard();
}
// With a weapon he strikes for as long as he skids, and stands only when the key is let go, too.
void Self::Brake__Rest() {
    if (Shared::Term__Timer__Input_Action_Keep_False(now().timer, moving._brake.time_Stop_Delay))
        Stand::Idle__Standard();
}
void Self::Brake__Slash__Update() {
    if (!skids) return Brake__Rest();
    Skid();
    if (Term_Timer(now()._slash.timer, moving._brake.slash.interact_Time_Interval, true))
        Weapon::Slash__Action__Interact(front(), 1);
}
void Self::Brake__Gun_Shoot__Update() {
    if (!skids) return Brake__Rest();
    Skid();
    if (Weapon::Term__Shoot__Again() && now().combo) Brake__Gun_Shoot();
}
