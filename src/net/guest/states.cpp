// What a guest does between two messages, beyond the looks that he shares with the player.
#include "character/driving.h"
#include "character/links.h"
#include "character/looks/looks.h"
#include "character/motion.h"
#include "character/posture.h"
#include "character/states/rules_air.h"
#include "character/states/rules_climb.h"
#include "character/states/rules_ground.h"
#include "character/states/rules_hand.h"
#include "character/states/term.h"
#include "character/steed.h"
#include "net/guest/guest.h"
#include "objects/kinds.h"
#include "world/physics/manager.h"

namespace {

using namespace asked;
using World = Physics__Manager;
constexpr auto& speed = Character__Manager::speed;

// A state that has no row stands where it is put.
struct Way {
    void (*move)(Actor&) = nullptr;
    bool stops = true;  // as it begins, the speed that came with it is dropped
};

void Drift(Actor& guest) { guest.Speed_Add(); }
void Drift_X(Actor& guest) { guest.Speed_Add_X(); }

void Dash(Actor& guest) {
    Motion::Dash(guest);
    guest.Speed_Add_Y();
}

void Brake(Actor& guest) { Motion::Brake(guest); }

void Stairs(Actor& guest) {
    constexpr auto& pace = stairs._stair.speed;
    const bool runs = guest.state == _id.stair.up.run || guest.state == _id.stair.down.run;
    const float rate = pace.x_Rate * (runs ? pace.ratio : 1) * (in(_id.stair.up, guest.state) ? 1 : -1);
    guest.phy.speed.add.y += speed.x.standard * rate * frame_time();
}

void Parachute(Actor& guest) {
    constexpr auto& slow = air._umberlla__Float.speed;
    auto& [x, y, add] = guest.phy.speed;
    add += Vec2{x * slow.x.ratio, y} * frame_time();
    const float limit = -speed.y.fall_limit * slow.y.fall_Ratio;
    if (y != 0 && std::abs(y) < limit)
        y = Motion::Toward(y, std::copysign(limit, y), speed.y.gravity * slow.y.fall_Ratio * frame_time());
}

void Plunge(Actor& guest) {
    Physics_Body& body = guest.phy;
    if (body.contact.left || body.contact.right) guest.Speed_Zero_X();
    body.speed.y = std::min(body.speed.y, 0.f);
    guest.Speed_Add();
    if (Physics__Liquid::Term__Contact__Standard(body))
        body.speed.y = std::max(body.speed.y, speed.y.fall_limit * water._plunge.y.fall_limit_Ratio.liquid);
    else World::Gravity__Update(body, speed.y.gravity * water._plunge.y.gravity_Ratio.air, speed.y.fall_limit);
}

void Swim__Dash(Actor& guest) {
    if (!Physics__Liquid::Term__Contact__Standard(guest.phy)) {
        if (guest.phy.contact.top || guest.phy.contact.bottom) guest.Speed_Zero_Y();
        Motion::Gravity(guest);
    }
    guest.Speed_Add();
}

void Roll(Actor& guest) {
    driving::Rebound(guest);
    guest.Speed_Add_X();
    if (!World::Term_Contact_Slope(guest.phy) || !guest.phy.contact.bottom) driving::Fall(guest);
    if (drive.bicycle.Brake(guest.state)) driving::Slow(guest, driving::bicycle.brake);
    if (!term.common.Jump(guest.state)) driving::Tilt__Update(guest);
}

// Hand in hand. He falls only when the one ahead of him doesn't jump, and turns the next one round.
void Linked(Actor& guest) {
    constexpr auto& in_Middle = _id.hand_In_Hand.middle;
    static constexpr States turns_Next = under(in_Middle.run, in_Middle.jump, in_Middle.fly);
    if (chain.Passive__Jump(guest.state)) {
        guest.Speed_Add();
        const Actor* const front = links::ahead(guest);
        if (front && !chain.Front__Jump(front->state) && !chain.Middle__Jump(front->state)) Motion::Gravity(guest);
    }
    Actor* const next = links::behind(guest);
    if (next && !next->own && turns_Next(guest.state)) links::Try_Turn__Follower(guest, *next);
}

const auto ways = [] {
    std::array<Way, _id.number> of{};
    const auto on = [&](const auto& states, Way way) {
        const States all = under(states);
        for (int S = 0; S < _id.number; ++S)
            if (all(S)) of[S] = way;
    };
    const auto keeps = [](void (*move)(Actor&)) { return Way{move, false}; };

    on(_id.run, {Motion::Run});
    on(_id.dash, keeps(Dash));
    on(_id.brake, keeps(Brake));
    on(under(_id.stair) - _id.stair.up.idle - _id.stair.down.idle, {Stairs});
    on(under(_id.slide, _id.jump, _id.fly, _id.tumble, _id.among_Us__Float, _id.broom_Fly, _id.swim.move),
       keeps(Drift));
    on(under(_id.press_Down) - _id.press_Down.end, keeps(Motion::Press_Down));
    on(_id.umberlla__Float, keeps(Parachute));
    on(_id.plunge, keeps(Plunge));
    on(_id.swim.idle, keeps(Motion::Float));
    on(_id.swim.dash, keeps(Swim__Dash));
    on(_id.tread_Water, {Motion::Tread_Water});
    on(held.Radish__Feed__Move, {Motion::Creep});
    on(_id.hand_In_Hand, keeps(Linked));

    for (int S = first_of(_id.pig); S <= last_of(_id.alpaca); ++S) {
        const steed::Pace pace = steed::pace_of(S);
        if (pace.gait == steed::Gait::walk || pace.gait == steed::Gait::run) of[S] = keeps(Drift_X);
        if (pace.jumps()) of[S] = keeps(Drift);
        if (pace.swims()) of[S] = {steed::Swim__Move};
    }
    on(from_to(_id.bicycle, _id.car), keeps(Roll));
    on(under(drive.bicycle.Idle, drive.motorcycle.Idle__Ground, drive.car.Idle__Ground), {driving::Tilt__Update});
    return of;
}();

// The leader of a chain looks at the next one, unless he has him at his back.
int Gaze(const Actor& guest) {
    static const States turns = under(chain.Front__Idle, chain.Front__Run, chain.Front__Action__Standard,
                                      chain.Front__Jump__Standard, chain.Front__Fly);
    const Actor* const next = links::behind(guest);
    if (!next || next->own || !turns(guest.state) || links::lead(guest, *next) == 0) return guest.state;
    links::Member who = links::member(guest);
    who.gaze = links::lead(guest, *next) > 0 ? links::Gaze::standard : links::Gaze::back;
    return who.id();
}

// The state that follows now, by itself; else -1. After some that the looks leave to the player's rules, a guest has to
// go on, too.
int Next(const Actor& guest) {
    const int S = guest.state;
    const float swung = guest.__state._slash.timer;
    const auto& slash = posture_of(S).slash;
    const bool slashes = S == slash.action || S == slash.forward;
    if (slashes && swung >= slash.time + Character__State__Standard__Action__Handheld::_slash.hold) return slash.end;
    if (S == _id.dash.slash && swung >= moving._dash.slash.time) return _id.dash.standard;
    if (S == _id.broom_Fly.start && guest._sprite.step > 1) return _id.broom_Fly.move.standard;
    if (const int gazing = Gaze(guest); gazing != S) return gazing;
    return guest.State__Due();
}

bool Term__Ride(int Kd, int S) {
    constexpr auto& animal = _Objects::id.animal;
    constexpr auto& vehicle = _Objects::id._object;
    const auto both = [&](const auto& kinds, const auto& states) { return in(kinds, Kd) && in(states, S); };
    return both(animal.pig, _id.pig) || both(animal.sheep, _id.sheep) || both(animal.horse, _id.horse) ||
           both(animal.cow, _id.cow) || both(animal.deer, _id.deer) || both(animal.alpaca, _id.alpaca) ||
           both(vehicle.bicycle, _id.bicycle) || both(vehicle.motorcycle, _id.motorcycle) || both(vehicle.car, _id.car);
}

}  // namespace

bool Term__Repeats(int S) {
    constexpr auto& tub = _id.bathtub;
    constexpr auto& shower = _id.shower;
    static constexpr States repeated =
        under(_id.clapping.action, _id.sit.side.clapping.action, _id.sit.front.clapping.action,
              _id.kneel.clapping.action, tub.down.splash_Water.standard, tub.down.splash_Water.side,
              tub.stand.splash_Water.standard, tub.stand.splash_Water.side, shower.standard.action,
              shower.standard.switch_, shower.back.action, shower.back.switch_);
    return repeated(S);
}

void Guest__Main::To(int S) {
    if (S == state && !Term__Repeats(S)) return;
    const bool rides = term.Special__Objects(S);
    if (rides && !(Term__Rides() && Term__Ride(objects.kind_Id, S))) return;
    if (!rides && mounted) Let_Go();  // a newcomer may have missed that he got off

    // Onto a seat or a saddle, and off it, nobody glides.
    if (term.Special__Tile(S) || term.Special__Tile(state) || rides != term.Special__Objects(state)) lag = {};
    Begin(S);
}

void Guest__Main::Begin(int S) {
    if (ways[S].stops) Speed_Zero();
    Enter(S);
}

void Guest__Main::State__Update() {
    if (term.Special__Objects(state) && !Term__Rides()) return;
    if (const auto move = ways[state].move) move(*this);
    Look__Update();
    if (const int next = Next(*this); next >= 0) Begin(next);
}
