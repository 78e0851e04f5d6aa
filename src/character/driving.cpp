#include "character/driving.h"

#include "audio/sound_manager.h"
#include "character/motion.h"
#include "character/mount.h"
#include "character/states/term.h"
#include "core/manager.h"
#include "objects/vehicle.h"

namespace driving {

namespace {

using World = Physics__Manager;
using Motion::Toward;
constexpr auto& se = _Sound::_id.se;

constexpr float bounce_Ratio = 0.5f;
constexpr float tilt_Rate = 5, tilt_Rate_Air = 0.5f;  // whole tilts a second

using Modes = std::array<int, Motor::action>;
constexpr Modes modes(const auto& S, const auto& Operate, const auto& Jump) {
    return {S.idle.ground, S.idle.air, S.brake, Operate.normal, Operate.turbo, S.jump.idle, Jump.normal, Jump.turbo};
}
constexpr Modes modes(const auto& S) { return modes(S, S.operate, S.jump); }

constexpr auto& aside = _id.car.side;
constexpr Modes motorcycles[] = {modes(_id.motorcycle.side), modes(_id.motorcycle.side),
                                 modes(_id.motorcycle.standard)};
constexpr Modes cars[] = {modes(aside, aside.operate.forward, aside.jump.forward),
                          modes(aside, aside.operate.backward, aside.jump.backward), modes(_id.car.standard)};

float slope_Tilt(const Physics_Body& body) {
    if (World::Term_Contact_Slope_Up(body)) return slope_Angle;
    return World::Term_Contact_Slope_Down(body) ? -slope_Angle : 0;
}

}  // namespace

const Handling& handling(int S) { return in(_id.car, S) ? car : in(_id.motorcycle, S) ? motorcycle : bicycle; }

Motor Motor::Of(int S) {
    const bool car = in(_id.car, S);
    for (const View view : {side, backward, standard}) {
        const Modes& row = (car ? cars : motorcycles)[view];
        if (const auto found = std::ranges::find(row, S); found != row.end())
            return {car, view, static_cast<Mode>(found - row.begin())};
    }
    return {car, side, action};
}

int Motor::State() const {
    if (mode == action) return car ? _id.car.action : _id.motorcycle.action;
    return (car ? cars : motorcycles)[view][mode];
}

// ---- moving

void Rebound(Actor& rider) {
    Physics_Body& body = rider.phy;
    if (!World::Term_Border_Bounce_Horizontal(body)) return;
    const bool level = body.contact.bottom && body.contact.bottom_Prev && !World::Term_Contact_Slope(body);
    body.speed.x = level ? -body.speed.x * bounce_Ratio : 0;
}

void Slow(Actor& rider, float Decelerate) {
    if (rider.phy.contact.bottom) rider.phy.speed.x = Toward(rider.phy.speed.x, 0, Decelerate * frame_time());
}

void Fall(Actor& rider) {
    constexpr auto& pull = Character__Manager::speed.y;
    float& y = rider.phy.speed.y;
    if (rider.phy.contact.bottom) y = std::max(y, 0.f);  // or it would leave a ledge straight downward
    const float rate = term.common.Jump(rider.state) && y >= 0 ? 1 : handling(rider.state).gravity_Rate;
    if (y > pull.fall_limit) y = std::max<float>(y - pull.gravity * rate * frame_time(), pull.fall_limit);
    rider.Speed_Add_Y();
}

// ---- tilting

void Tilt__Settle(Actor& rider) {
    const float sink = World::Term_Contact_Slope(rider.phy) ? handling(rider.state).sink : 0;
    rider.Root__Position_Offset_1__Y__Angle(sink, slope_Tilt(rider.phy));
}

void Tilt__Update(Actor& rider) {
    const Physics_Body& body = rider.phy;
    const float sink = handling(rider.state).sink, turn = slope_Angle * frame_time();
    float height = Toward(body.root.position_1.y, 0, -sink * tilt_Rate * frame_time()), angle = body.root.angle;
    if (body.contact.bottom) {
        if (World::Term_Contact_Slope(body)) height = sink;
        else if (!body.slope.up_End) height = 0;
        angle = Toward(angle, slope_Tilt(body), turn * tilt_Rate);
    } else if (angle > 0) {
        angle = Toward(angle, 0, turn * tilt_Rate_Air);
    }
    rider.Root__Position_Offset_1__Y__Angle(height, angle);
}

void Leap(Actor& rider) {
    rider.Root__Position_Offset_1__Y__Angle(0, handling(rider.state).jump_Angle);
    rider.Sound(se.jump);
}

// ---- horn and bell

void Horn__Play(Actor& rider) {
    if (Vehicle* vehicle = mount::ridden<Vehicle>(rider)) vehicle->Horn();
    if (rider.own) mag->sound->Car__Horn(se.car.horn.self);
    else mag->sound->Play(se.car.horn.other, rider.phy.position.world, Sound__Manager::display_Offset_Loud);
}

void Horn__Stop(Actor& rider) {
    if (Vehicle* vehicle = mount::ridden<Vehicle>(rider)) vehicle->Horn__End();
    mag->sound->Car__Horn.Stop(rider.own ? se.car.horn.self : se.car.horn.other);
}

void Bell(Actor& rider) {
    if (Vehicle* vehicle = mount::ridden<Vehicle>(rider)) vehicle->Horn();
    rider.Sound(se.bicycle.bell);
}

}  // namespace driving
