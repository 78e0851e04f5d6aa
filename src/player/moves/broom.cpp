#include "audio/sound.h"
#include "character/manager.h"
#include "character/motion.h"
#include "character/states/rules_air.h"
#include "character/states/rules_hand.h"
#include "player/effect.h"
#include "player/names.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "ui/hud/toolbar.h"
#include "world/physics/manager.h"

// On a broom. Of each pair of states, `side` goes where the player faces; `standard` pushes back before he turns round.
using Self = Player__State__Standard__Air__Broom_Fly;

namespace {

using World = Physics__Manager;
constexpr auto& id = _id.broom_Fly;
constexpr auto& pace = air._broom_Fly.speed;
constexpr auto& hint = _Guide.id.handheld.broom.fly;
constexpr auto& from = Air::from;
constexpr float run = Character__Manager::speed.x.standard, cruise = run * pace.max_Ratio.standard,
                top = cruise * pace.max_Ratio.turbo;
constexpr Vec2 door = hand._action.position.toggle.standard;

bool hovers() { return in(id._float, ply().state); }
bool has_Broom() { return Held_Item::Broom(ply().Handheld__Id()); }

float glide(float Spd, float To = 0) { return Motion::Toward(Spd, To, run * pace.decelerate_Ratio * frame_time()); }

// Against the motion it pushes twice as hard, and twice again while the action key is held.
float steer(float Spd, int Way) {
    if (!Way) return hovers() ? Spd : glide(Spd);
    const float turbo = keys().action.keep ? pace.max_Ratio.turbo : 1, most = cruise * turbo;
    const float push = run * turbo * (Spd * Way < 0 ? pace.opposite_Ratio : 1) * frame_time();
    Spd = std::clamp(Spd + push * Way, -top, top);
    return std::abs(Spd) > most ? glide(Spd, std::copysign(most, Spd)) : Spd;
}

void Collide() {
    if (World::Term__Contact__Horizontal(phy())) phy().speed.x = 0;
    if (World::Term__Contact__Vertical(phy())) phy().speed.y = 0;
}

int bobs = 1;  // up or down

// Rise: the last speed upwards; the first bob goes the other way.
void Hover(float Rise) {
    bobs = Rise <= 0 ? 1 : -1;
    phy().speed.y = std::clamp(phy().speed.y, -pace._float.limit, pace._float.limit);
    State::_Set(ply().state == id.move.side ? id._float.side : id._float.standard);
}

void Turn() {
    if (hovers() && (hor() || ver())) State::_Set(ply().state == id._float.side ? id.move.side : id.move.standard);
    const int S = ply().state, facing = phy().direction;
    const float ahead = phy().speed.x * facing;
    if (hor() == facing && S != id.move.side && ahead >= pace.change_Direction) State::_Set(id.move.side);
    if (hor() != -facing) return;
    if (S != id.move.standard && ahead <= pace.change_Direction) State::_Set(id.move.standard);
    if (ahead <= 0) ply().Direction(-facing);
}

void Fly_On() {
    ply().Speed_Add();
    if (!hovers()) UI__Gameplay__Toolbar::Slot__Disable__Update();
    if (!has_Broom()) Jump::Standard(from.level);
}

void Update() {
    auto& [x, y, add] = phy().speed;
    if (ply().state == id.start && State::Term__Shown()) Hover(y);
    if (!hovers()) Collide();
    const float rise = y;
    x = steer(x, hor());
    y = steer(y, ver());
    if (!hovers() && !hor() && !ver() && x == 0 && y == 0) Hover(rise);
    if (hovers()) Motion::Bob(y, bobs, pace._float.accelerate, pace._float.limit);
    Turn();
    Fly_On();
    if (!Keys::Term__Direction__Start()) return;
    Player__Guide::Count(hint.move);
    mag->explore->Reach(_Explore._id.handheld.broom.fly);
}

// While the hand is at a door, the broom glides on.
void Action__Update() {
    if (Shared::Try_Action__Hand__Update__End()) {
        State::_Set(id.move.side);
        return Update();
    }
    Collide();
    phy().speed.x = glide(phy().speed.x);
    phy().speed.y = glide(phy().speed.y);
    Fly_On();
}

bool Keys__Flying() {
    if (!has_Broom()) {
        Jump::Standard(from.other);
    } else if (Rules::Term__Down__Jump()) {
        Jump::Standard(from.level, {.can_Speed_X_Stop = false});
        Player__Guide::Count(hint.jump);
    } else if (keys().jump.start) {
        Jump::Standard(from.jump);
    } else if (ply().state != id.action && keys().action.start && By_Hand::Term__Tile__Door(door)) {
        State::_Set(id.action);
        Shared::Toogle__Start(door);
    } else {
        return false;
    }
    return true;
}

}  // namespace

void Self::Handlers(Player__Handlers& on) {
    on(id, Update);
    on(id.action, Action__Update);
    on.input(id, Keys__Flying);
}

void Self::_Start() {
    State::_Set(id.start);
    Player__Sound::Play__Send(_Sound::_id.se.sit);
    Player__Guide::Count(hint.start);
}
