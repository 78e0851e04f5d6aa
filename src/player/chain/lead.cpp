#include <algorithm>

#include "audio/sound_manager.h"
#include "character/motion.h"
#include "character/states/rules_air.h"
#include "character/states/rules_climb.h"
#include "character/states/rules_hand.h"
#include "net/guest/messages.h"
#include "net/guest/physics.h"
#include "player/chain/chain.h"
#include "player/moves/climb.h"
#include "render/effects/manager.h"
#include "world/physics/across.h"

// At the head of a chain: he moves as he would alone, and the others do as he does.
using Self = Linked;

namespace {

using links::Gait;
using links::Gaze;
using links::Member;
using links::member;
constexpr auto& reach = hand._action.position.toggle;

Gaze facing() {
    const Actor* const next = links::behind(ply());
    return !next || links::lead(ply(), *next) > 0 ? Gaze::standard : Gaze::back;
}

// Is it time for this follower to do the same? In the air he first has to land, and to jump he must be level.
bool Term__Follows(const Actor& Guest, Gait How) {
    const Member is = member(Guest);
    if (!is.led() || is.gait == How) return false;
    switch (How) {
        case Gait::idle:
            return is.gait != Gait::greet &&
                   (Guest.phy.contact.bottom || Guest__Physics::Term__Contact__Stair__Down(Guest));
        case Gait::run: return is.standing() || Guest__Physics::Term__Contact__Stair__Down(Guest);
        case Gait::up_Idle:
        case Gait::up_Walk: return Guest__Physics::Term__Contact__Stair__Up(Guest);
        case Gait::down_Idle:
        case Gait::down_Walk: return Guest__Physics::Term__Contact__Stair__Down(Guest);
        case Gait::jump: return phy().speed.y != 0 && links::way(Guest, ply()).y * phy().speed.y >= 0;
        default: return true;
    }
}

// Stopping goes down the chain only as far as the first who can't.
void Followers__To(Gait How) {
    for (Actor* guest : links::followers(ply())) {
        if (Term__Follows(*guest, How)) Self::Guest__To(*guest, member(*guest).id(How));
        else if (How == Gait::idle && member(*guest).gait != How) return;
    }
}

void All__Face(int Dir) {
    ply().Direction(Dir);
    for (Actor* guest : links::followers(ply())) {
        guest->Direction(Dir);
        send(messages::led_Direction, guest->name, Dir);
    }
}

void Face__Away(Gait How) {
    const Actor* const next = links::behind(ply());
    const float x = next ? links::way(*next, ply()).x : 0;
    if (How == Gait::action_Up) ply().Direction(x >= 0 ? Self::right : Self::left);
    else if (next) All__Face(x > 0 ? Self::right : Self::left);
}

// He has turned round, or has passed the next one, who then turns after him.
void Direction__Update() {
    const bool turned = phy().direction != ply().prev.direction;
    if (turned || (Self::me().gaze == Gaze::back && facing() == Gaze::standard))
        Self::Lead__Self(Self::me().gait, facing());
    if (!turned) Self::Guest__Direction();
}

void Stair__Direction__Update() {
    const Actor* const led = links::behind(ply());
    if (!led) return;
    const Vec2 next = led->phy.position.world;
    const float before = Nearest(ply().prev.position.physics, next).x - next.x;
    const float after = Nearest(phy().position.world, next).x - next.x;
    if (before < 0 && after >= 0) All__Face(Self::right);
    else if (before > 0 && after <= 0) All__Face(Self::left);
}

void Jump__Update() {
    Jump::_Update();
    // On a slope one may have stood higher. He is taken along as the leader passes him on his way up; and on his way
    // down, if he still flies.
    const auto flies = [](const Actor* Guest) { return member(*Guest).gait == Gait::fly; };
    if (phy().speed.y > 0 || std::ranges::any_of(links::followers(ply()), flies)) Followers__To(Gait::jump);
}

void Jump__Action__Update() {
    Jump__Update();
    Shared::Toogle__Update();
    const Gaze gaze = Self::me().gaze;
    if (!State::Term__Shown()) return;
    if (gaze != Gaze::back && keys().jump.keep) Self::Lead(Gait::fly);
    else Self::Lead__Self(Gait::jump, gaze);
}

void Action__Update() {
    Followers__To(Gait::idle);
    Shared::Toogle__Update();
    if (State::Term__Shown() && !keys().action.keep) Self::Lead__Self(Gait::idle, Self::me().gaze);
}

}  // namespace

void Self::Guest__To(Actor& Guest, int S) {
    Guest.Enter(S);
    send(messages::led_State, Guest.name, S);
}

void Self::Guest__Direction() {
    Actor* const next = links::behind(ply());
    if (next && links::Try_Turn__Follower(ply(), *next)) send(messages::led_Direction, next->name, next->phy.direction);
}

void Self::Lead__Self(Gait How, Gaze Facing) {
    State::_Set(Member{Place::front, How, Facing}.id());
    switch (How) {
        case Gait::jump: ply().Speed_Zero_X(); break;
        case Gait::jump_Action: break;
        case Gait::fly:
            phy().speed.y = air._fly.speed;
            mag->sound->Fly();
            break;
        default: ply().Speed_Zero();
    }
}

void Self::Lead(Gait How) {
    Lead__Self(How, facing());
    if (me().on_Stairs() || How == Gait::action_Up) Face__Away(How);
    // The other hand is taken, so nothing is picked up or handed over.
    if (How == Gait::action || How == Gait::jump_Action) Shared::Interact(reach.standard);
    else if (How == Gait::action_Up) Shared::Interact(reach.up);
    else Followers__To(How);
}

void Chain::Idle__Front() { Self::Lead(Gait::idle); }
void Chain::Stair__Walk__Front(int Way) { Self::Lead(Way == up ? Gait::up_Walk : Gait::down_Walk); }

void Chain::Jump__Front(int Jump_State) {
    constexpr auto& start = air._jump.speed;
    phy().speed.y = Jump_State == from.jump   ? start.jump
                    : Jump_State == from.fall ? start.fall
                    : Jump_State == from.fly  ? start.input_Out
                                              : start.level;
    if (Jump_State == from.jump) mag->sound->Jump();
    Effect__Type__Movement::Speed_Line__Instantiate__Start();
    Self::Lead(Gait::jump);
}

// The link has been checked: the next one is there.
void Self::Lead__Update() {
    constexpr float stair_Rate = stairs._stair.speed.x_Rate;
    switch (const Gait how = me().gait) {
        case Gait::idle: return Followers__To(how);
        case Gait::run:
            Motion::Run(ply());
            Direction__Update();
            return Followers__To(how);
        case Gait::up_Walk:
        case Gait::down_Walk:
            Followers__To(how);
            Stairs::Stair__Update__Physics(how == Gait::up_Walk ? stair_Rate : -stair_Rate);
            [[fallthrough]];
        case Gait::up_Idle:
        case Gait::down_Idle: return Stair__Direction__Update();
        case Gait::jump: Jump__Update(); return Direction__Update();
        case Gait::fly: Air::Transform__Movement(); return Direction__Update();
        case Gait::jump_Action: return Jump__Action__Update();
        case Gait::action:
        case Gait::action_Up: return Action__Update();
        default: return;
    }
}
