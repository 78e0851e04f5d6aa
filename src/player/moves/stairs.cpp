#include "character/manager.h"
#include "character/states/rules_climb.h"
#include "player/moves/climb.h"
#include "player/names.h"
#include "ui/hud/toolbar.h"

namespace {

constexpr auto& stair = term.standard.interact;
constexpr auto& rate = stairs._stair.speed;

const auto& states(int Way) { return Way == Constants::up ? _id.stair.up : _id.stair.down; }
float& combo(int Way) { return (Way == Constants::up ? Keys::move_Combo.stair.up : Keys::move_Combo.stair.down).timer; }
int way() { return stair.Stair__Up(ply().state) ? Constants::up : Constants::down; }

void Move__Update() {
    Stairs::Stair__Update__Physics(rate.x_Rate * (stair.Stair__Run(ply().state) ? rate.ratio : 1) * way());
    UI__Gameplay__Toolbar::Slot__Disable__Update();
}

// While up or down is held, no other key counts.
bool Keys__On_Stairs() {
    if (!Keys::Term__Vertical__Null()) return false;
    if (Keys::Term__Direction__Keep()) {
        Go::Run__Standard();
        return true;
    }
    if (In_Air::Term__Input__Jump()) {
        Jump::Standard(Stairs::from.jump);
        return true;
    }
    if (By_Hand::Try_To__Action__Ground() || On_Ground::Try_Touch__Common()) return true;
    if (stair.Stair__Static(ply().state)) return false;
    combo(way()) = stair.Stair__Run(ply().state) ? 0 : Keys::move_Combo._time.common;
    State::Set__Speed_Zero(states(way()).idle);
    return true;
}

}  // namespace

void Stairs::Handlers(Player__Handlers& on) {
    on(stair.Stair - stair.Stair__Static, Move__Update);
    on.input(_id.stair, Keys__On_Stairs);
}

void Stairs::Stair__Move(int Way) { State::Set__Speed_Zero(combo(Way) > 0 ? states(Way).run : states(Way).walk); }

void Stairs::Stair__Update__Physics(float Spd_Y_Offset) {
    phy().speed.add += Vec2{rate.x_Rate * hor(), Spd_Y_Offset} * (Character__Manager::speed.x.standard * frame_time());
}
