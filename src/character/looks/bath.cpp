// In bed, in the bathtub and under the shower.
#include "character/looks/bath.h"

#include "audio/sound.h"
#include "character/dressing/face.h"
#include "character/figure/head.h"
#include "character/looks/shared.h"
#include "character/looks/sleep.h"
#include "character/poses/ids.h"
#include "character/states/rules_hand.h"
#include "core/manager.h"
#include "render/effects/manager.h"
#include "render/view/converter_position.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

namespace {

using Head = Character__Sprite__Head__Set;

constexpr auto& se = _Sound::_id.se;
constexpr auto& reach = hand._action.position.toggle;
constexpr auto& splash = Effect__Type__Action::_bath_Water_Splash.type;
constexpr auto& tub = _id.bathtub;
constexpr auto& shower = _id.shower;
constexpr float quick = Constants::time_Interval_Action;

// ---- beds

// The head goes round twice.
void Roll__Show(Actor& actor) {
    const bool in_Bed = actor.state == _id.sleep.front.roll;
    const int eyes = in_Bed ? _Dressing::_face.eyes.state.sleep : _Dressing::_face.eyes.state.standard;
    const int S = actor.state, facing = actor.phy.direction, step = actor._sprite.step;
    const auto front = in_Bed ? Head::Front__Down : Head::Front;
    if (step == 2) Head::Back(actor.image, actor.dressing_Id, S, actor.Depths(), facing);
    else if (step == 4) front(actor.image, actor.dressing_Id, S, actor.Depths(), facing, eyes);
    else Head::Side(actor.image, actor.dressing_Id, S, actor.Depths(), facing, step == 1 ? 1 : -1, eyes);
}
const State_Look rolling{.steps = 4, .period = time_Of_Roll / 8, .sound = se.jump, .show = Roll__Show};

// The bubble comes after a second of lying still.
void Lie__Down(Actor& actor) { actor.__state._sleep.step = 0; }
void Doze__Off(Actor& actor) {
    if (std::exchange(actor.__state._sleep.step, 1)) return sleeping_Side.step(actor);
    actor._sprite.step = 1;
    actor._sprite.time = 0.075f;
}
void Bed__Show(Actor& actor) {
    if (actor.__state._sleep.step) Sleep__Bubble(actor);
}

// ---- the bathtub

void Splashes(Actor& actor) { Bath__Splashes(actor, look_of(actor.state).point); }
void Splash__Ahead(Actor& actor) {
    mag->effect->Set__Type(Effect__Manager::_id.bath_Water_Splash,
                           Physics__Manager::Position_Offset(actor.phy, {11, 8}), splash.side, actor.phy.direction);
}

// The player's body is moved by his rules.
void Over_The_Rim(Actor& actor, int Dir) {
    if (!actor.own) actor.phy.position.world.y += Dir * Physics_Ids::_interact.y_Offset.bathtub.down;
}
void Climb__Step(Actor& actor) {
    const bool in = actor.state == tub.climb.in_;
    const int step = actor._sprite.step;
    actor._sprite.time = step == (in ? 2 : 3) ? 0.3f : 0.1f;
    if (step != step_Over_The_Rim) return;
    Over_The_Rim(actor, in ? 1 : -1);
    if (in) Bath__Splashes(actor, {8.5f, actor.own ? 9.5f : 5.5f});  // he is about to be raised
}
void Climb__In__Show(Actor& actor) {
    if (actor._sprite.step < step_Over_The_Rim) return Second_Pose(actor);
    actor.Image__Set(pose.bathtub.down.head_Up);
    Head::Standard(actor.image, actor.dressing_Id, actor.state, actor.Depths(), actor.phy.direction);
}
void Climb__Out__Show(Actor& actor) {
    if (actor._sprite.step == 1) return;
    actor.Image__Set(pose.bathtub.climb.out_[actor._sprite.step >= step_Over_The_Rim]);
    Head::Back__Up(actor.image, actor.dressing_Id, actor.state, actor.Depths(), actor.phy.direction);
}

void Soak__Step(Actor& actor) { actor._sprite.time = actor._sprite.step % 3 == 1 ? 1 : 0.15f; }
void Soak__Show(Actor& actor) {
    actor.Image__Set(pose.bathtub.down.lie[Sleep__Pose(actor)]);
    Sleep__Bubble(actor);
}

// Three poses; the last is held. Who stands begins with one that both kinds of splash share.
template <auto& Poses>
void Splash__Show(Actor& actor) {
    const int step = std::min(actor._sprite.step, 3);
    if (step == 3) actor._sprite.time = 0.1f;
    if (step > 1) actor.Image__Set(Poses[step - 4 + std::ssize(Poses)]);
}
State_Look Splashing(State_Look::Run Show, std::optional<Vec2> Around = {}) {
    return {.steps = 4,
            .period = quick,
            .once = true,
            .point = Around.value_or(Vec2{}),
            .enter = Around ? Splashes : Splash__Ahead,
            .show = Show};
}
void Splashed__Show(Actor& actor) {
    if (actor._sprite.step > 1) actor.Image__Worn(pose.bathtub.stand.splash_Water.bear.standard, 1);
}

void Sway__Both(Actor& actor) { actor._sprite.sway.as_worn(actor.image, actor.dressing_Id, Arm_Sway::both); }

// ---- the shower

// The eyes are shut while the water runs.
void Eyes__Refresh(Actor& actor) {
    const int water = Term__Showered(actor) ? Constants::on : Constants::off;
    if (std::exchange(actor.__state._shower.toggle_State, water) == water) return;
    const auto face =
        water ? Character__Sprite__Face::Set__Standard__Sleep : Character__Sprite__Face::Set__Standard__Standard;
    face(actor.image, actor.dressing_Id, actor.state, actor.Depths());
}
void Eyes__Frame(Actor& actor) {
    if (in(shower.standard, actor.state)) Eyes__Refresh(actor);
}
void Eyes__Start(Actor& actor) {
    actor.__state._shower.toggle_State = Constants::off;
    Eyes__Frame(actor);
}

const State_Look& standing() { return look_of(_id.idle.standard.standard); }
void Shower__Show(Actor& actor) {
    standing().show(actor);
    Eyes__Start(actor);
}
void Shower__Frame(Actor& actor) {
    standing().frame(actor);
    Eyes__Frame(actor);
}

void Wash(Actor& actor) {
    if (Term__Showered(actor)) Bath__Splashes(actor, {8.5f, 6.5f});
}
void Wash__Show(Actor& actor) {
    const auto& poses = actor.state == shower.back.action ? pose.shower.back.action : pose.shower.action;
    if (actor._sprite.step > 1) actor.Image__Worn(poses.standard, 1);
    Eyes__Start(actor);
}
void Tap__Show(Actor& actor) {
    const int S = actor.state;
    const auto& poses = in(shower.back, S) ? pose.shower.back.switch_.standard : pose.shower.switch_.standard;
    const bool opened = S == shower.standard.switch_.on || S == shower.back.switch_.on;
    if (actor._sprite.step > 1) actor.Image__Worn(poses, opened);
    Eyes__Start(actor);
}

void Bed__Looks(Looks& on) {
    State_Look switching = Reach__Look({});
    switching.enter = nullptr;
    on(_id.sleep.side.idle.standard,
       {.steps = sleeping_Side.steps, .period = 1, .enter = Lie__Down, .step = Doze__Off, .show = Bed__Show});
    on(_id.sleep.side.action, Reach__Look(reach.sleep));
    on(_id.sleep.front.side.action, switching);
    on(_id.sleep.front.roll, rolling);
}

void Bathtub__Looks(Looks& on) {
    constexpr auto& sitting = pose.bathtub.down.splash_Water;
    constexpr auto& upright = pose.bathtub.stand.splash_Water.action;
    const auto climbing = [](int Sound, State_Look::Run Show) {
        return State_Look{.steps = 4, .period = 0.1f, .once = true, .sound = Sound, .step = Climb__Step, .show = Show};
    };
    const auto rising = [](Vec2 Water) {
        return Lasting(quick, {.sound = se.water_Out, .point = Water, .enter = Splashes});
    };
    on(tub.climb.in_, climbing(se.sit, Climb__In__Show));
    on(tub.climb.out_, climbing(se.water_Out, Climb__Out__Show));
    on(tub.to.stand, rising(splashes_Of_Rising));
    on(tub.to.down, rising({8.5f, 4.5f}));

    on(tub.down.lie, Lasting(time_To_Sleep));
    on(tub.down.sleep, {.steps = sleeping_Side.steps, .period = 0.15f, .step = Soak__Step, .show = Soak__Show});
    on(tub.down.roll, rolling);
    on(tub.down.splash_Water.standard, Splashing(Splash__Show<sitting.standard>, Vec2{9.5f, 7.5f}));
    on(tub.down.splash_Water.side, Splashing(Splash__Show<sitting.side>));
    on(tub.down.splash_Water.bear.action, Lasting(quick, {.next = tub.down.splash_Water.bear.end}));

    on(under(tub.stand.idle, tub.stand.look_Up),
       {.show = Sway__Both, .frame = on.of[_id.idle.standard.standard].frame});
    on(tub.stand.action_Up, Reach__Look(reach.up));
    on(tub.stand.splash_Water.standard, Splashing(Splash__Show<upright.standard>, Vec2{9.5f, 6.5f}));
    on(tub.stand.splash_Water.side, Splashing(Splash__Show<upright.side>));
    on(tub.stand.splash_Water.bear.action,
       {.steps = 3, .period = quick, .once = true, .next = tub.stand.splash_Water.bear.end, .show = Splashed__Show});
}

void Shower__Looks(Looks& on) {
    on(shower.standard.idle, on.of[_id.idle.standard.standard]);
    on(under(shower.standard.idle.standard, shower.back.idle), {.show = Shower__Show, .frame = Shower__Frame});
    on(under(shower.standard.action, shower.back.action),
       {.steps = 3, .period = 0.1f, .once = true, .enter = Wash, .show = Wash__Show, .frame = Eyes__Frame});
    on(under(shower.standard.switch_, shower.back.switch_),
       {.steps = 3, .period = 0.15f, .once = true, .show = Tap__Show, .frame = Eyes__Frame});
}

}  // namespace

void Bath__Splashes(const Actor& actor, Vec2 Pos) {
    for (const int side : {Constants::right, Constants::left})
        mag->effect->Set__Type(Effect__Manager::_id.bath_Water_Splash,
                               actor.phy.position.world + Vec2{Pos.x * side, Pos.y}, splash.down, side);
}

Spot Bath__Cell(const Actor& actor) {
    return Converter__Position::World__To__Tile_World(actor.phy.position.world + Vec2{0, 1});
}

bool Term__Showered(const Actor& actor) {
    return mag->tile->Toggle_State(Bath__Cell(actor), _Tile::depth.front) == Constants::on;
}

void Bath__Looks(Looks& on) {
    Bed__Looks(on);
    Bathtub__Looks(on);
    Shower__Looks(on);
}
