/*
 * Drives motorcycle and car with one set of functions. Motor::Of splits the player's state into
 * vehicle, view and mode; the functions choose a new view or mode, and Enter turns the result back
 * into a state with the engine sound that belongs to it. Keys__Driving answers the keys, Update
 * handles speed, steering and changes of mode, and Try_Land_Or_Fall answers the ground. What is
 * sounding is remembered in engine and honking, so that it starts and stops once.
 */
#include "audio/sound_manager.h"
#include "character/driving.h"
#include "net/guest/messages.h"
#include "player/effect.h"
#include "player/names.h"
#include "player/rides/vehicle.h"
#include "progress/explore_ids.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "render/effects/manager.h"
#include "world/physics/manager.h"

// Motorcycle and car are one machine: a view and a mode make a state.
namespace {

using driving::Motor;
using enum Motor::Mode;

constexpr auto& se = _Sound::_id.se;
constexpr auto& lines = Effect__Type__Movement::_speed_Line.type.horizontal;
constexpr float start_Speed = 50, turbo_Ratio = 2;

// What the two vehicles have of their own in sounds, messages and goals, so the functions below
// need not ask which one is driven.
struct Make {
    int start, end;                      // sounds
    Sound_Call Sound_Calls::*engine[3];  // idle, driving, turbo
    Message<> horn, hush;
    int speed_Line;
    decltype(_Guide.id.objects.vehicle.car) hint;
    decltype(_Explore._id.tile.vehicle.car) goal;
};
// clang-format off
constexpr Make motorcycle{
    se.motorcycle.start, se.motorcycle.end,
    {&Sound_Calls::Motorcycle__Idle, &Sound_Calls::Motorcycle__Normal, &Sound_Calls::Motorcycle__Turbo},
    messages::motorcycle_Horn, messages::motorcycle_Hush, lines.motorcycle,
    _Guide.id.objects.vehicle.motorcycle, _Explore._id.tile.vehicle.motorcycle};
constexpr Make car{
    se.car.start, se.car.end,
    {&Sound_Calls::Car__Idle, &Sound_Calls::Car__Normal, &Sound_Calls::Car__Turbo},
    messages::car_Horn, messages::car_Hush, lines.car,
    _Guide.id.objects.vehicle.car, _Explore._id.tile.vehicle.car};
// clang-format on

Motor motor() { return Motor::Of(ply().state); }
// Any state outside the car's counts as the motorcycle, so the answer means something only while
// the player is in one of the two.
const Make& make() { return in(_id.car, ply().state) ? car : motorcycle; }

// ---- what is heard

constexpr int silent = -1;
// An index into Make::engine, or silent, which lies outside it and must not be used as one.
int engine = silent;
bool honking = false;

void Engine(int Loop) {
    const int before = std::exchange(engine, Loop);
    // The same loop is left running. Otherwise the old one is stopped before the new one starts,
    // so two never overlap.
    if (before == Loop) return;
    if (before != silent) (mag->sound->*make().engine[before]).Stop();
    if (Loop != silent) (mag->sound->*make().engine[Loop])();
}

// What is neither turbo nor normal gets the idle loop.
void Engine__Run(Motor In) { Engine(In.Term__Turbo() ? 2 : In.Term__Normal() ? 1 : 0); }

void Horn() {
    honking = true;
    driving::Horn__Play(ply());
    send(make().horn);
    Player__Guide::Count(make().hint.horn);
    mag->explore->Reach(make().goal.horn);
}

void Horn__End() {
    // Update calls this in each frame in which up is not held. The exchange lets only the first
    // call after a honk stop the horn and send the message.
    if (!std::exchange(honking, false)) return;
    driving::Horn__Stop(ply());
    send(make().hush);
}

// ---- states

void Enter(Motor To) {
    // The state comes first, because Engine finds its sounds through make(), which reads the live
    // state.
    State::_Set(To.State());
    if (To.mode == idle_Ground) ply().Speed_Zero();
    Engine__Run(To);
}

void Look(Motor::View View) {
    const Motor to{motor().car, View, motor().mode};
    // An unchanged view is left alone, so steering does not enter the same state again each frame.
    if (to.State() != ply().state) Enter(to);
}

// The default view is worked out at each call, so leaving it out keeps the view of that moment.
void Shift(Motor::Mode Mode, Motor::View View = motor().view) {
    Enter({motor().car, View, Mode});
    // Turbo seen from behind earns nothing. The guide counts only the mode turbo itself, while the
    // goal is open to whatever Term__Turbo accepts.
    if (!motor().Term__Turbo() || View == Motor::backward) return;
    if (Mode == turbo) Player__Guide::Count(make().hint.move.turbo);
    mag->explore->Reach(make().goal.turbo);
}

void Switch_On(int S) {
    // The memory is cleared before Enter, or an idle loop remembered from an earlier ride would
    // keep Engine from starting it.
    engine = silent;
    honking = false;
    Enter(Motor::Of(S));
    Player__Sound::Play__Send(make().start);
    Player__Guide::Count(make().hint.ride__Up);
}

// The car's driver has no hand free for the turbo while he sounds the horn.
bool spurred() { return keys().action.keep && !(motor().car && keys()._up.keep); }

void Operate() {
    const Motor from = motor();
    const bool fast = keys().action.keep;
    // A slow start is lifted to 50 in the held direction: with hor() at -1 and a speed of -10 it
    // becomes -50. With the action key alone hor() is 0, and so is the speed.
    if (from.Term__Idle() && std::abs(phy().speed.x) < start_Speed) phy().speed.x = start_Speed * hor();
    if (from.mode == jump_Idle) Shift(fast ? jump_Turbo : jump_Normal);
    else Shift(fast ? turbo : normal);
    if (motor().mode == normal) Player__Guide::Count(make().hint.move.normal);
    mag->explore->Reach(make().goal.ride);
}

void Leap() {
    // The mode is kept before the jump starts, as it decides which jump follows. In idle_Air only
    // driving::Leap is called and the mode stays; a brake becomes jump_Normal.
    const Motor::Mode from = motor().mode;
    Driver::Jump__Start();
    if (from == idle_Air) driving::Leap(ply());
    else Shift(from == idle_Ground ? jump_Idle : from == turbo ? jump_Turbo : jump_Normal);
}

void Jump__Fall() {
    const Motor::Mode from = motor().mode;
    // This undoes the choice made in Leap, except that the vehicle is still in the air: jump_Idle
    // therefore becomes idle_Air and not idle_Ground.
    Shift(from == jump_Idle ? idle_Air : from == jump_Turbo ? turbo : normal);
    Driver::Jump__Cut();
}

// ---- a frame

void Steer() {
    const bool slow = Driver::Steer__Round();  // and he may have turned just now
    const bool against = hor() == -phy().direction, side = motor().view != Motor::standard;
    if (slow) Look(Motor::standard);
    else if (against && side) Look(Motor::backward);
    else if (!against && (side ? hor() != 0 : Driver::Term__Steer__Ahead())) Look(Motor::side);
}

void Update__State() {
    Steer();
    const Motor is = motor();
    // At most one change of mode is made in a frame. A jump keeps being a jump when turbo is
    // switched on or off.
    if (is.Term__Normal() && spurred()) {
        Shift(is.Term__Jump() ? jump_Turbo : turbo);
        // The brake comes by itself when no direction is held on the ground, but not in the frame
        // in which jump is pressed.
        Effect__Type__Movement::Speed_Line__Instantiate__Start();
    } else if (is.Term__Normal() && hor() == 0 && phy().contact.bottom && !keys().jump.start) {
        Shift(brake);
    } else if (is.Term__Turbo() && !keys().action.keep) {
        Shift(is.Term__Jump() ? jump_Normal : normal);
    } else if (is.mode == brake && phy().speed.x == 0) {
        Shift(idle_Ground);
    }
}

// Without the turbo it gains nothing beyond its top speed, but keeps what it has.
void Update__Speed_X() {
    const Motor is = motor();
    const auto& row = driving::handling(ply().state);
    const float most = row.top * turbo_Ratio;
    driving::Rebound(ply());
    // With a row.top of 100, turbo can reach 200. At 150 in normal mode, pressing ahead gains
    // nothing, while pressing the other way still acts on the speed.
    const bool may_Gain = hor() != phy().direction || std::abs(phy().speed.x) < row.top;
    if (is.Term__Turbo() || (is.Term__Normal() && hor() != 0 && may_Gain)) Driver::Accelerate(most);
    else if (is.mode == brake) driving::Slow(ply(), row.brake);
    ply().Speed_Add_X();
}

void Update() {
    const Motor was = motor();
    // After Motor__Hush nothing is sounding, so the loop is chosen again from the current mode.
    if (engine == silent) Engine__Run(was);
    if (!keys()._up.keep) Horn__End();
    if (was.mode == action) {
        // The vehicle coasts until the hand is done. Then normal is only a start: Update__State
        // can make it turbo or a brake in the same frame.
        if (!Shared::Try_Action__Hand__Update__End()) return Driver::Coast();
        Shift(normal);
        return Update__State();
    }
    if (was.mode != idle_Ground) {
        Update__Speed_X();
        Driver::Speed_Y__Update();
        Update__State();
        if (motor().Term__Turbo()) Player__Effect::Speed_Line__Horizontal(make().speed_Line);
    }
    // This goes by the mode at the start of the frame, so a jump that ended during it still leaves
    // the tilt alone.
    if (!was.Term__Jump()) driving::Tilt__Update(ply());
}

bool Keys__Driving() {
    const Motor is = motor();
    // Filled before anyone gets off, because make() goes by the state of the driver.
    const Driver::Parting parting{make().end, make().hint.ride__Down};
    // These are the modes from which a direction or the turbo key sets the vehicle going; in the
    // others Update deals with those keys.
    const bool waits = is.Term__Idle() || is.mode == brake || is.mode == jump_Idle;
    const bool rolls = is.mode == idle_Ground || is.mode == brake || is.mode == action || is.Term__Operate();
    if (Driver::Try_Get_Off(parting)) return true;
    if (is.mode != action && Ride::Term__Action()) {
        Driver::Toggle__Door(Motor{is.car, Motor::side, action}.State());
    } else if (waits && (hor() != 0 || spurred())) {
        Operate();
    } else if (Driver::Try_Jump_Off(parting)) {
        return true;
    } else if (rolls && Ride::Term__Input__Jump()) {
        if (Ride::Term__Jump()) Leap();
    } else if ((is.mode == idle_Air || is.Term__Operate()) && Ride::Term__Jump__Liquid()) {
        Leap();
    } else if (is.Term__Jump() && !keys().jump.keep) {
        Jump__Fall();
    } else if (keys()._up.start) {
        Horn();
    } else {
        return false;
    }
    return true;
}

void Land() {
    const Motor was = motor();
    if (Physics__Manager::Term_Contact_Slope(phy())) driving::Tilt__Settle(ply());
    else ply().Root__Position_Offset_1__Y__Angle(0, was.Term__Jump() ? driving::slope_Angle / 2 : phy().root.angle);
    // Turbo and normal go on after landing, and the rest come to a stand. The backward view is
    // given up for the side view.
    const Motor::Mode mode = was.Term__Turbo() ? turbo : was.Term__Normal() ? normal : idle_Ground;
    Shift(mode, was.view == Motor::backward ? Motor::side : was.view);
}

bool Try_Land_Or_Fall() {
    const Motor is = motor();
    const bool ground = phy().contact.bottom;
    // Without ground, only standing and braking need another mode. Normal and turbo drive on
    // through the air and return false.
    if (!ground && is.mode == idle_Ground) Shift(idle_Air);
    else if (!ground && is.mode == brake) Shift(normal);
    else if (ground && (is.mode == idle_Air || is.Term__Jump())) Land();
    else return false;
    return true;
}

}  // namespace

void Motorcycle__Start() { Switch_On(_id.motorcycle.side.idle.ground); }
void Car__Start() { Switch_On(_id.car.side.idle.ground); }

void Motor__Hush() {
    // If the player is still in a vehicle's state at the next Update, the engine is found silent
    // there and starts again.
    Engine(silent);
    Horn__End();
}

void Motor__Handlers(Player__Handlers& on) {
    for (const States& states : {under(_id.motorcycle), under(_id.car)}) {
        on(states, Update);
        on.input(states, Keys__Driving);
        on.renew(states, Try_Land_Or_Fall);
        on.leave(states, Motor__Hush);
    }
    on.leave(under(_id.motorcycle.action, _id.car.action), Shared::Toogle__End);
}
