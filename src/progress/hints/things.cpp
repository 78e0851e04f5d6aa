#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "objects/thing.h"
#include "player/could.h"
#include "player/part.h"
#include "progress/hints/hint.h"
#include "world/physics/manager.h"

// Hints for balls, animals and vehicles: beside them, with one in the arms, and on their backs.

namespace Hints {

namespace {

using enum Mark;
constexpr auto& hint = _Guide.id.objects;
constexpr auto& thing = _Objects::id._object;
constexpr auto& animal = _Objects::id.animal;

constexpr States laden = under(_id.idle.carry, _id.look_Up.carry, _id.run.carry),
                 throwing = under(laden, _id.jump.carry, _id.jump.throw_Charge, _id.fly.carry, _id.fly.throw_Charge,
                                  _id._throw.charge);

bool Term__Any(const Ids& Of, bool (*Test)(const Thing&)) {
    for (const auto [first, last] : Of.runs)
        for (int kind = first; kind <= last; ++kind)
            for (const auto& one : mag->objects->kinds[kind])
                if (one->shown && one->Term__Free() && one->Term__Present() && Test(*one)) return true;
    return false;
}

bool wades() { return Physics__Liquid::Term__Contact__Middle__Upper(phy()); }
bool in_Reach(const Hint& Row) { return Term__Any(Row.of, Could::Lift); }
bool sunk(const Hint& Row) { return wades() && in_Reach(Row); }
bool plain_Ball(const Hint&) { return Term__Any(thing.ball, Could::Lift); }
bool carried(const Hint& Row) { return Row.of(ply().objects.kind_Id); }
bool carried_On_Land(const Hint& Row) { return carried(Row) && !wades(); }
bool mountable(const Hint& Row) {
    return Term__Any(Row.of,
                     [](const Thing& one) { return one.Term__Inside(phy().position.world + phy().collider.middle); });
}
bool mountable_By_Jump(const Hint& Row) { return !phy().contact.top && mountable(Row); }

// ---- shapes

constexpr Hint beside(int Id, Marks Shown, const Ids& Of, Hint::Test Holds) {
    return {.id = Id, .marks = Shown, .states = on_Ground, .held = handheld_id.empty, .of = Of, .holds = Holds};
}
constexpr Hint lift(const Guide_Ids::Thrown& Id, const Ids& Of) {
    return beside(Id.action.pick.up, action, Of, in_Reach).by(Deed::lift);
}
constexpr Hint heave(const auto& Id, const Ids& Of) {
    return beside(Id.squat.pick.up, {down, action}, Of, in_Reach).by(Deed::lift);
}
constexpr Hint get_On(const auto& Id, const Ids& Of) { return beside(Id.ride__Up, up, Of, mountable); }
constexpr auto mount(const auto& Id, const Ids& Of) {
    return listed(get_On(Id, Of), beside(Id.ride__Jump, jump, Of, mountable_By_Jump),
                  heave(Id, Of).after(Id.ride__Up, Id.ride__Jump));
}

constexpr Hint throw_(const auto& Id, const Ids& Of) {
    return {.id = Id.throw_, .marks = action, .states = throwing, .of = Of, .deed = Deed::throw_, .holds = carried};
}
constexpr Hint set_Down(const auto& Id, const Ids& Of) {
    return {.id = Id.squat.pick.down,
            .marks = {down, action},
            .states = laden,
            .of = Of,
            .deed = Deed::set_Down,
            .holds = carried};
}
constexpr auto light(const auto& Id, const Ids& Of) { return listed(throw_(Id, Of), set_Down(Id, Of)); }
constexpr auto heavy(const auto& Id, const Ids& Of) {
    return listed(set_Down(Id, Of).when(carried_On_Land), throw_(Id, Of).when(carried_On_Land));
}

constexpr States resting(const auto& S) {
    if constexpr (requires { S.look; }) return under(S.side.idle, S.standard.idle, S.look);
    else return under(S.side.idle, S.standard.idle, S.side.look, S.standard.look);
}
constexpr auto rider(const Guide_Ids::Mount& Id, const auto& S) {
    return listed(in_State(Id.run, {ahead, action}, resting(S), S.side.walk, S.standard.walk),
                  in_State(Id.ride__Down, down, resting(S)));
}
constexpr auto horseman(const auto& Id, const auto& S) {
    const States still = under(resting(S), S.leg);
    return listed(in_State(Id.gallop, {ahead, action}, still, S.side.trot, S.standard.trot),
                  in_State(Id.roar, {up, action}, still), in_State(Id.ride__Down, down, still));
}
constexpr auto cyclist(const auto& Id, const auto& S) {
    const States still = under(S.side.idle, S.standard.idle);
    return listed(in_State(Id.move, ahead, still), in_State(Id.bell, up, still), in_State(Id.ride__Down, down, still));
}
constexpr auto driver(const auto& Id, const auto& S, const auto&... Driving) {
    const States still = under(S.side.idle.ground, S.standard.idle.ground);
    return listed(in_State(Id.move.normal, ahead, still), in_State(Id.move.turbo, {ahead, action}, Driving...),
                  in_State(Id.horn, up, still), in_State(Id.ride__Down, down, still));
}

// ---- rows

constexpr auto& toy = hint._object;
constexpr auto& beast = hint.animal;
constexpr auto& vehicle = hint.vehicle;
constexpr Ids balls = Ids::from_To(thing.ball, thing.beachball);  // the plain one's hints serve them all
constexpr Ids small = Ids::from_To(animal.hen, animal.rabbit).and_From_To(animal.sparrow, animal.crab);

// clang-format off
constexpr auto rows = listed(
    heave(vehicle.bicycle, thing.bicycle).when(sunk),
    heave(vehicle.motorcycle, thing.motorcycle).when(sunk),
    heave(vehicle.car, thing.car).when(sunk),
    lift(toy.basketball, thing.basketball),
    lift(toy.soccer, thing.soccer),
    lift(toy.gacha_Ball, thing.gacha_Ball),
    lift(toy.ball, balls).when(plain_Ball),
    lift(toy.square, thing.square),
    lift(toy.beachball, thing.beachball),
    lift(beast.small, small),
    mount(beast.pig, animal.pig),
    mount(beast.sheep, animal.sheep),
    mount(beast.horse, animal.horse),
    mount(beast.cow, animal.cow),
    mount(beast.deer, animal.deer),
    mount(beast.alpaca, animal.alpaca),
    get_On(vehicle.bicycle, thing.bicycle),
    get_On(vehicle.motorcycle, thing.motorcycle),
    get_On(vehicle.car, thing.car),

    light(toy.basketball, thing.basketball),
    light(toy.soccer, thing.soccer),
    light(toy.gacha_Ball, thing.gacha_Ball),
    light(toy.ball, balls),
    light(toy.square, thing.square),
    light(toy.beachball, thing.beachball),
    light(beast.small, small),
    heavy(beast.pig, animal.pig),
    heavy(beast.sheep, animal.sheep),
    heavy(beast.horse, animal.horse),
    heavy(beast.cow, animal.cow),
    heavy(beast.deer, animal.deer),
    heavy(beast.alpaca, animal.alpaca),
    heavy(vehicle.bicycle, thing.bicycle),
    heavy(vehicle.motorcycle, thing.motorcycle),
    heavy(vehicle.car, thing.car),

    rider(beast.pig, _id.pig),
    rider(beast.sheep, _id.sheep),
    horseman(beast.horse, _id.horse),
    rider(beast.cow, _id.cow),
    rider(beast.deer, _id.deer),
    rider(beast.alpaca, _id.alpaca),
    cyclist(vehicle.bicycle, _id.bicycle),
    driver(vehicle.motorcycle, _id.motorcycle, _id.motorcycle.side.operate.normal,
           _id.motorcycle.standard.operate.normal),
    driver(vehicle.car, _id.car, _id.car.side.operate.forward.normal, _id.car.side.operate.backward.normal,
           _id.car.standard.operate.normal));
// clang-format on
static_assert(complete(rows, hint));

}  // namespace

constinit const std::span<const Hint> of_Things = rows;

}  // namespace Hints
