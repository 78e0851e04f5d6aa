#include "player/rides/vehicle.h"

#include "character/driving.h"
#include "character/states/rules_air.h"
#include "character/states/rules_hand.h"
#include "objects/kinds.h"
#include "player/effect.h"
#include "player/names.h"
#include "progress/player_guide.h"
#include "world/physics/manager.h"

using Self = Driver;
using World = Physics__Manager;

static constexpr float opposite_Ratio = 3, air_Ratio = 0.5f;  // of the acceleration
static constexpr float jump_Ratio = 0.75f, jump_Out_Ratio = 0.5f, x_To_Y_Rate = 0.4f;

static const driving::Handling& row() { return driving::handling(ply().state); }

void Vehicle__Start(int Kd, int Od) {
    if (!Ride::Try_Mount(Kd, Od)) return;
    if (in(_Objects::id._object.bicycle, Kd)) Bicycle__Start();
    else if (in(_Objects::id._object.car, Kd)) Car__Start();
    else Motorcycle__Start();
}

void Vehicle__Hush() {
    if (in(_id.bicycle, ply().state)) Bicycle__Hush();
    else if (term.special.objects.Vehicle(ply().state)) Motor__Hush();
}

// ---- off

static void Park(Self::Parting How, Dismount To = {}) {
    Player__Guide::Count(How.hint);
    Ride::End__Idle(To);
}

bool Self::Try_Get_Off(Parting How) {
    if (!phy().contact.bottom || !keys()._down.start || phy().speed.x != 0) return false;
    mag->input->_down.start = false;
    Park(How, {.lowers = true});
    Player__Sound::Play__Send(How.sound);
    Stand::Idle__Standard();
    return true;
}

bool Self::Try_Jump_Off(Parting How) {
    if (!Ride::Term__Jump__Out()) return false;
    if (phy().speed.x != 0) Ride::End__Moving();
    else Park(How);
    Player__Sound::Play__Send(How.sound);
    phy().speed.x *= jump_Out_Ratio;
    Jump::Standard(from.jump, {.can_Speed_X_Stop = false});
    return true;
}

void Self::Toggle__Door(int S) {
    State::_Set(S);
    Shared::Toogle__Start(hand._action.position.toggle.standard);
}

// ---- moving

void Self::Accelerate(float Limit) {
    Physics_Body& body = phy();
    const bool against = hor() == -body.direction;
    const float gain = row().accelerate * (against ? opposite_Ratio : 1) * (body.contact.bottom ? 1 : air_Ratio);
    body.speed.x = std::clamp(body.speed.x + gain * time_Delta * (against ? hor() : body.direction), -Limit, Limit);
}

// The speed that a vehicle gains uphill stays with it beyond the top: that is how a ramp throws it.
void Self::Speed_Y__Update() {
    Physics_Body& body = phy();
    const bool slope = World::Term_Contact_Slope(body), jumps = keys().jump.start;
    if (slope && ply().prev.position.physics.y < body.position.world.y)
        body.speed.y = std::abs(body.speed.x) * x_To_Y_Rate;
    else if (slope && !jumps) body.speed.y = air._jump.speed.fall;
    if (!slope || !body.contact.bottom) driving::Fall(ply());
    else if (jumps) ply().Speed_Add_Y();
}

void Self::Coast() {
    driving::Rebound(ply());
    ply().Speed_Add_X();
    Speed_Y__Update();
    driving::Slow(ply(), row().brake);
    driving::Tilt__Update(ply());
}

void Self::Jump__Start() {
    phy().speed.x *= jump_Ratio;
    phy().speed.y = air._jump.speed.jump;
}

void Self::Jump__Cut() {
    phy().speed.y = std::min<float>(phy().speed.y, air._jump.speed.input_Out);
    ply().Root__Angle(row().jump_Angle / 2);
}

// ---- steering

bool Self::Steer__Round() {
    if (hor() != -phy().direction) return false;
    if (Ride::Try_Change_Direction() && World::Term_Contact_Slope(phy())) ply().Root__Angle(-phy().root.angle);
    return std::abs(phy().speed.x) <= row().turn;
}

bool Self::Term__Steer__Ahead() { return hor() == phy().direction && phy().speed.x * hor() > row().turn; }
