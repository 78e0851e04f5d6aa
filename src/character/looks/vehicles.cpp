#include "audio/sound.h"
#include "character/driving.h"
#include "character/figure/composer.h"
#include "character/looks/shared.h"
#include "character/mount.h"
#include "character/poses/ids.h"
#include "character/states/rules_ground.h"
#include "character/states/rules_hand.h"
#include "character/states/term.h"
#include "objects/vehicle.h"
#include "render/effects/manager.h"

namespace {

using driving::Motor;
using World = Physics__Manager;
using vehicles::View;

const auto& wheeled = term.special.objects.vehicle;
const auto& cycling = wheeled.bicycle;
constexpr auto& dust = moving._brake.effect;

constexpr struct { float normal, turbo, height; } shake{0.075f, 0.05f, 0.3f};
constexpr struct { float brake, normal, turbo; } flutter{0.1f, 0.05f, 0.025f};
constexpr struct { float slow, fast; } tread{0.2f, 0.05f};  // seconds a step, at rest and at top speed
constexpr int pedal_Steps = 4;

// A change of view is no new beginning.
bool Begins(const Actor& rider, const States& Of) { return Of(rider.state) && !Of(rider.state_Prev); }

void Gear(const Actor& rider, auto change) {
    Vehicle* const vehicle = mount::ridden<Vehicle>(rider);
    if (!vehicle) return;
    change(vehicle->gear);
    vehicle->Show();
}

void Mounted(Actor& rider) {
    if (Begins(rider, term.special.objects.Vehicle)) {
        Character__Effect::State__New__and__Time(rider._effects, dust.time_Interval);
        rider.__state._vehicle.step = 1;
        rider.__state._vehicle.timer = 0;
        driving::Tilt__Settle(rider);
    }
    static const States jumps = under(cycling.Jump, wheeled.motorcycle.Jump, wheeled.car.Jump);
    if (Begins(rider, jumps)) driving::Leap(rider);
}

void Smoke(Actor& rider) {
    const Physics_Body& body = rider.phy;
    if (!body.contact.bottom || Physics__Liquid::Term__Contact(body) || std::abs(body.speed.x) < dust.speed_Limit ||
        !rider.Term__Effect__Timer(0))
        return;
    const auto& row = driving::handling(rider.state);
    const float ratio = World::Term_Contact_Slope_Up(body)     ? row.smoke_Up
                        : World::Term_Contact_Slope_Down(body) ? row.smoke_Down
                                                               : 0;
    rider.Effect__Direction(Effect__Manager::_id.brake_Smoke, row.smoke + Vec2{0, body.root.position_1.y * ratio});
}

// ---- motorcycle and car

void Motor__Enter(Actor& rider) {
    Mounted(rider);
    const Motor motor = Motor::Of(rider.state);
    Gear(rider, [&](Vehicle::Gear& gear) {
        gear.view = motor.view == Motor::standard ? View::standard : View::side;
        if (motor.mode == Motor::action) return;
        gear.rolls = !motor.Term__Idle() && motor.mode != Motor::jump_Idle;
        gear.fire = motor.Term__Turbo();
    });
}

void Cape(Actor& rider, const Motor& motor) {
    if (!Dressing__Manager::Term__Body__Back__Cape(rider.Body__Id())) return;
    const auto& poses = pose.motorcycle;
    const auto& running = motor.view == Motor::standard ? poses.standard.running : poses.side.running;
    const float period = motor.Term__Turbo() ? flutter.turbo : motor.Term__Normal() ? flutter.normal : flutter.brake;
    int& step = rider._sprite.step;
    if (Timers::Term_Timer_Step_Loop(step, 1, std::size(running), rider._sprite.timer, period, true))
        Character__Sprite::Set__Body__Back__Sprite(rider.image, running[step - 1], rider.dressing_Id, rider.Depths());
}

void Motor__Frame(Actor& rider) {
    const Motor motor = Motor::Of(rider.state);
    const bool brakes = motor.mode == Motor::brake;
    auto& clock = rider.__state._vehicle;
    const float period = motor.Term__Turbo() ? shake.turbo : shake.normal;
    if (Timers::Term_Timer_Step_Loop(clock.step, 1, 2, clock.timer, period, true)) {
        const float height = clock.step == 1 ? 0 : shake.height;
        rider.Root__Position_Offset_2__Y(height);
        Gear(rider, [&](Vehicle::Gear& gear) { gear.shake = height; });
    }
    if (!motor.car && (brakes || motor.Term__Normal() || motor.Term__Turbo())) Cape(rider, motor);
    if (brakes || motor.Term__Operate()) Smoke(rider);
}

// ---- bicycle

void Bicycle__Enter(Actor& rider) {
    Mounted(rider);
    const int S = rider.state;
    const bool level = cycling.Idle(S) || cycling.Jump(S);
    auto& pedals = rider.__state._bicycle;
    if (level || cycling.Brake(S) || cycling.Action(S) || Begins(rider, wheeled.Bicycle)) {
        pedals.step = level ? 1 : 2;
        pedals.timer = 0;
    }
    if (Begins(rider, cycling.Brake) && rider.phy.contact.bottom) rider.Sound(_Sound::_id.se.bicycle.brake);
    Gear(rider, [&](Vehicle::Gear& gear) {
        gear.view = cycling.Side(S) ? View::side : View::standard;
        gear.pedal = pedals.step;
    });
}

void Bicycle__Show(Actor& rider) {
    const auto& poses = cycling.Side(rider.state) ? pose.bicycle.side : pose.bicycle.standard;
    rider.Image__Set(cycling.Sprite__Lean(rider.state) ? poses.lean : poses.normal, rider.__state._bicycle.step - 1);
}

void Pedal(Actor& rider) {
    auto& pedals = rider.__state._bicycle;
    const float period = std::lerp(tread.slow, tread.fast, driving::Pace(rider.phy.speed.x));
    if (!Timers::Term_Timer_Step_Loop(pedals.step, 1, pedal_Steps, pedals.timer, period, true)) return;
    Bicycle__Show(rider);
    Gear(rider, [&](Vehicle::Gear& gear) { gear.pedal = pedals.step; });
}

// The hand reaches for a door, and the ride goes on.
template <State_Look::Run Enter>
State_Look Reaching(const State_Look& Ride) {
    State_Look look = Reach__Look(hand._action.position.toggle.standard);
    look.enter = [](Actor& rider) {
        Reach(rider);
        Enter(rider);
    };
    look.frame = Ride.frame;
    look.leave = Ride.leave;
    return look;
}

}  // namespace

void Vehicle__Looks(Looks& on) {
    const State_Look motor{.enter = Motor__Enter, .frame = Motor__Frame, .leave = driving::Horn__Stop};
    on(under(_id.motorcycle, _id.car), motor);
    on(under(_id.motorcycle.action, _id.car.action), Reaching<Motor__Enter>(motor));

    on(cycling.Idle, {.enter = Bicycle__Enter, .show = Bicycle__Show});
    on(under(cycling.Normal, cycling.Lean), {.enter = Bicycle__Enter, .show = Bicycle__Show, .frame = Pedal});
    on(cycling.Brake, {.enter = Bicycle__Enter, .show = Bicycle__Show, .frame = Smoke});
    on(cycling.Jump, {.enter = Bicycle__Enter});
    on(_id.bicycle.action, Reaching<Bicycle__Enter>({}));
}
