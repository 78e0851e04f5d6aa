/*
 * Runs the ride on a bicycle, whose states are the same modes in two views, side and standard.
 * Keys__Riding answers the keys, Update moves and turns the bicycle, and Try_Land_Or_Fall answers
 * the ground. Shift changes the mode and keeps the view, while Update__State can also change the
 * view and keep the mode. The wheel's sound is started and stopped only through Whirr, which
 * remembers it in whirring.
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

namespace {

using Modes = std::remove_const_t<decltype(_id.bicycle.side)>;
constexpr auto& id = _id.bicycle;
constexpr auto& row = driving::bicycle;
constexpr auto& hint = _Guide.id.objects.vehicle.bicycle;
constexpr auto& goal = _Explore._id.tile.vehicle.bicycle;
constexpr auto& pedal = _Sound::_id.se.bicycle.pedal;
const auto& is = drive.bicycle;

constexpr float coasting = 100;                     // what it loses in a second
constexpr float whirr = 50, race = 0.9f * row.top;  // from these speeds on its wheels are heard, and lines are seen

bool whirring = false;

int state() { return ply().state; }
bool on_Slope() { return Physics__Manager::Term_Contact_Slope(phy()); }
bool stands() { return phy().contact.bottom && phy().speed.x == 0; }

void Shift(int Modes::*Mode) {
    // The member pointer names a mode without its view, so one call serves both. A state that is
    // not a side one counts as standard.
    State::_Set((is.Side(state()) ? id.side : id.standard).*Mode);
    if (Mode == &Modes::idle) ply().Speed_Zero();
}

void Whirr(bool On) {
    // Only a change reaches the sound, so Update can call this each frame without starting it
    // anew.
    if (std::exchange(whirring, On) == On) return;
    if (On) mag->sound->Bicycle__Wheel();
    else mag->sound->Bicycle__Wheel.Stop();
}

void Move__Start() {
    Shift(on_Slope() ? &Modes::lean : &Modes::normal);
    Whirr(true);
    Player__Guide::Count(hint.move);
    mag->explore->Reach(goal.ride);
}

// After a jump, and when the brake is let go.
void Ground() {
    // The angle is set before Shift, while the state still tells that this was a jump.
    if (is.Jump(state()) && (stands() || !on_Slope())) ply().Root__Angle(driving::slope_Angle / 2);
    Shift(stands() ? &Modes::idle : on_Slope() ? &Modes::lean : &Modes::normal);
}

void Leap() {
    Driver::Jump__Start();
    Shift(&Modes::jump);
}

void Bell() {
    driving::Bell(ply());
    send(messages::bicycle_Bell);
    Player__Guide::Count(hint.bell);
    mag->explore->Reach(goal.bell);
}

// ---- a frame

void Update__Speed_X() {
    driving::Rebound(ply());
    // While braking, neither the keys nor coasting change the speed here. Roll takes off the
    // brake's share later.
    if (!is.Brake(state())) {
        if (hor() == 0) driving::Slow(ply(), coasting);
        else Driver::Accelerate(row.top);
    }
    ply().Speed_Add_X();
}

void Update__State() {
    // This relies on both views listing their modes in the same order and spacing. If side.idle
    // were 40 and standard.idle 50, side state 43 would become 53, the same mode in the other
    // view.
    constexpr int to_Standard = id.standard.idle - id.side.idle;
    if (Driver::Steer__Round()) {
        if (is.Side(state())) State::_Set(state() + to_Standard);
    } else if (is.Standard(state()) && Driver::Term__Steer__Ahead()) {
        State::_Set(state() - to_Standard);
        Effect__Type__Movement::Speed_Line__Instantiate__Start();
    }
    if (is.Normal(state()) && on_Slope()) Shift(&Modes::lean);
    else if (is.Lean(state()) && !on_Slope() && phy().contact.bottom && phy().speed.y <= 0) Shift(&Modes::normal);
}

void Roll() {
    Update__Speed_X();
    Driver::Speed_Y__Update();
    Update__State();
    if (std::abs(phy().speed.x) >= race)
        Player__Effect::Speed_Line__Horizontal(Effect__Type__Movement::_speed_Line.type.horizontal.bicycle);
    // A braked bicycle that has come to rest does not go idle here. That waits until the brake is
    // let go, when Ground chooses the mode.
    if (is.Brake(state())) driving::Slow(ply(), row.brake);
    else if (!is.Jump(state()) && stands()) Shift(&Modes::idle);
}

void Action__Update() {
    if (!Shared::Try_Action__Hand__Update__End()) return Driver::Coast();
    Shift(&Modes::normal);
    // The mode after the hand's action is normal at first, and this turns it into a lean at once
    // if the ground slopes.
    Update__State();
}

void Update() {
    if (is.Action(state())) {
        Action__Update();
    } else {
        if (!is.Idle(state())) Roll();
        // The state is read again, because Roll may have changed it.
        if (!is.Jump(state())) driving::Tilt__Update(ply());
    }
    // Between rest and 50 the sound stays as it is while a direction is held without braking. So
    // the whirr that Move__Start turned on lasts through a slow start.
    if (std::abs(phy().speed.x) > whirr) Whirr(true);
    else if (hor() == 0 || is.Brake(state())) Whirr(false);
}

bool Term__Bell() { return keys()._up.start || Keys::Term__Touches__Player(); }

bool Keys__Riding() {
    constexpr Driver::Parting parting{pedal.end, hint.ride__Down};
    const int S = state();
    const bool footed = is.Ground(S), rolls = footed && !is.Action(S);
    // The branches are ranked and at most one acts in a call. Getting off comes first, and the
    // bell rings only when nothing above it fits.
    if (Driver::Try_Get_Off(parting)) return true;
    if (is.Idle(S) && hor() != 0) {
        Move__Start();
    } else if (Driver::Try_Jump_Off(parting)) {
        return true;
    } else if (footed && Ride::Term__Input__Jump()) {
        // A jump key that Term__Jump refuses is still used up: the branch is taken, and no later
        // one sees the key.
        if (Ride::Term__Jump()) Leap();
    } else if (rolls && Ride::Term__Jump__Liquid()) {
        Leap();
    } else if (rolls && Ride::Term__Action()) {
        Driver::Toggle__Door(id.action);
    } else if (is.Jump(S) && !keys().jump.keep) {
        Shift(keys().action.keep ? &Modes::brake : &Modes::normal);
        Driver::Jump__Cut();
    } else if (is.Brake(S) && !keys().action.keep) {
        Ground();
    } else if (!is.Brake(S) && keys().action.start) {
        Shift(&Modes::brake);
    } else if (Term__Bell()) {
        Bell();
    } else {
        return false;
    }
    return true;
}

bool Try_Land_Or_Fall() {
    // Idle is kept out of Roll, so a bicycle without ground has to leave it before its vertical
    // speed is updated.
    if (is.Idle(state()) && !phy().contact.bottom) Shift(&Modes::lean);
    else if (is.Jump(state()) && phy().contact.bottom) Ground();
    else return false;
    return true;
}

}  // namespace

void Bicycle__Start() {
    // Each ride starts from silence, so the first Whirr(true) is seen as a change.
    whirring = false;
    State::Set__Speed_Zero(id.side.idle);
    Player__Sound::Play__Send(pedal.start);
    Player__Guide::Count(hint.ride__Up);
}

void Bicycle__Hush() { Whirr(false); }

void Bicycle__Handlers(Player__Handlers& on) {
    on(id, Update);
    on.input(id, Keys__Riding);
    on.renew(id, Try_Land_Or_Fall);
    on.leave(id, Bicycle__Hush);
    on.leave(id.action, Shared::Toogle__End);
}
