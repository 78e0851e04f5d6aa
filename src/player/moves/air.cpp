#include "audio/sound_manager.h"
#include "character/manager.h"
#include "character/motion.h"
#include "character/states/rules_air.h"
#include "objects/objects_manager.h"
#include "player/effect.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "progress/tutorial.h"
#include "render/effects/manager.h"
#include "ui/hud/toolbar.h"
#include "world/edit/edits.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

using Self = Player__State__Standard__Air;
static constexpr auto& speed = Character__Manager::speed;

void Self::Handlers(Player__Handlers& on) {
    on(_id.fly.standard, Fly__Update);
    on(_id.fly.carry, Fly__Update);
    on(_id.fly.throw_Charge, Fly__Throw_Charge__Update);
    on(_id.tumble, Tumble__Update);
}

// A frame moves by the speed it began with; gravity changes that for the next one.
void Self::Transform__Update() {
    if (Physics__Manager::Term__Contact__Horizontal(phy())) phy().speed.x = 0;
    Transform__Movement();
    Motion::Gravity(ply());
}
void Self::Transform__Movement__X() {
    float& x = phy().speed.x;
    const float loss = speed.x.standard * speed.x.decelerate_Ratio * frame_time();
    if (hor()) x = speed.x.standard * hor();
    else x = Motion::Toward(x, 0, loss);
}

void Self::Fly__Set(int S) {
    State::Set__Direction(S);
    phy().speed.y = air._fly.speed;
    mag->sound->Fly();
    Fly__Tutorial();
}
void Self::Fly__Throw_Charge(Charge_Start How) {
    Fly__Set(_id.fly.throw_Charge);
    if (How.is_Charge_Start) now()._throw.charge = {};
}
void Self::Fly__Tutorial() { Tutorial::Did(tutorial_Id.control.fly.stay); }
void Self::Fly__Update() {
    Transform__Movement();
    UI__Gameplay__Toolbar::Slot__Disable__Update();
}
void Self::Fly__Throw_Charge__Update() {
    Fly__Update();
    Throw::Throw__Charge__Run();
}

void Self::Tumble(Tumble_Start How) {
    State::_Set(_id.tumble);
    now()._air.can_Speed_X_Stop = How.can_Speed_X_Stop;
    now()._tumble = {How.can_Idle, phy().position.world.y};
    phy().speed.y = 0;
    Player__Effect::End();
    Player__Sound::Stop();
}

// Away from the explosion, up, and onto the back. The world is round: the way there is the shorter one.
void Self::Tumble__Explode(Spot Pos_Tile, int Step) {
    const auto& steps = mag->edits->explode.superpositions;
    if (static_cast<std::size_t>(Step) >= std::size(steps)) return;
    const float width = TPS(mag->tile->_world_Size.width);
    Vec2 way = phy().position.world - Pos_Tile.middle();
    if (std::abs(way.x) > width / 2) way.x -= std::copysign(width, way.x);
    if (std::hypot(way.x, way.y) > TPS(steps[Step].radius + 1)) return;
    Tumble({.can_Speed_X_Stop = false, .can_Idle = false});
    const auto& [x, y] = air._tumble.explode;
    const float step = Step, up = y.standard + y.per_Step * step;
    phy().speed.x = Random__Range(x.per_Step * step, x.per_Step * step + x.standard) * (way.x < 0 ? -1.f : 1.f);
    phy().speed.y = Random_Range_Offset(up, up * y.offset_Ratio);
}

void Jump::Handlers(Player__Handlers& on) {
    on(_id.jump.standard, Standard__Update);
    on(_id.jump.carry, Carry__Update);
    on(_id.jump.throw_Charge, Throw_Charge__Update);
}

void Jump::Start_(int Jump_State, Jump_Start How) {
    constexpr auto& start = air._jump.speed;
    now()._air.can_Speed_X_Stop = How.can_Speed_X_Stop;
    now()._jump.skip_Climb_Side = How.skip_Climb_Side;
    ply().Direction(phy().direction);
    float& y = phy().speed.y;
    switch (Jump_State) {
        case from.jump:
            if (How.can_Speed_X_Stop) phy().speed.x = 0;
            y = start.jump;
            mag->sound->Jump();
            break;
        case from.level: y = start.level; break;
        case from.fall: y = start.fall; break;
        case from.fly: y = start.input_Out; break;
        case from.client_Start:
            y = start.client_Start;
            mag->sound->Jump();
            break;
        default: break;
    }
    Effect__Type__Movement::Speed_Line__Instantiate__Start();
}

void Jump::Standard(int Jump_State, Jump_Start How) {
    State::_Set(_id.jump.standard);
    Start_(Jump_State, How);
    Keys::move_Combo.run.timer = 0;
}
void Jump::Carry(int Jump_State, Jump_Start How) {
    State::_Set(_id.jump.carry);
    Start_(Jump_State, How);
    Keys::move_Combo.run.timer = 0;
}
void Jump::Throw_Charge(int Jump_State, Charge_Start How) {
    State::_Set(_id.jump.throw_Charge);
    Start_(Jump_State, {});
    if (How.is_Charge_Start) now()._throw.charge = {};
}

void Jump::_Update() {
    Self::Transform__Update();
    if (phy().speed.y <= speed.y.fall_limit && !Physics__Liquid::Term__Contact(phy()))
        Player__Effect::Speed_Line__Vertical(Effect__Type__Movement::_speed_Line.type.vertical.fall);
    UI__Gameplay__Toolbar::Slot__Disable__Update();
}
// While a direction is held; so the next press of it at once is a dash.
void Jump::Combo__Arm() {
    if (Keys::Term__Direction__Keep()) Keys::move_Combo.run = {Keys::move_Combo._time.run, phy().direction};
}
void Jump::Standard__Update() {
    if (!Try_Standard__Ride__Objects()) {
        _Update();
        Combo__Arm();
    }
}
void Jump::Carry__Update() {
    _Update();
    Combo__Arm();
}
void Jump::Throw_Charge__Update() {
    Self::Transform__Update();
    Throw::Throw__Charge__Run();
}

// Whoever comes down on an animal's back rides it, unless he holds down.
bool Jump::Try_Standard__Ride__Objects() {
    if (keys()._down.keep || phy().speed.y >= 0) return false;
    const auto ride = mag->objects->Term__Ride__Jump(phy().position._world.prev, phy().position.world);
    if (!ride) return false;
    Player__Physics::Position__Set__Y(ride->feet);
    Ride::_Start(ride->kind, ride->object, {.jump = true});
    return true;
}
