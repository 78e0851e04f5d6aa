#include "character/states/rules_ground.h"
#include "character/states/rules_hand.h"
#include "core/manager.h"
#include "player/names.h"
#include "render/view/camera_manager.h"

using Self = Player__State__Standard__Ground__Static;

void Self::Handlers(Player__Handlers& on) {
    on(_id.stun, Stun__Update);
    on(_id.look_Up.throw_Charge, Throw::Throw__Charge__Run);
}

void Self::Idle__Standard(Idle_Start Start) {
    State::Set__Speed_Zero(_id.idle.standard.standard);
    Idle__Move_Combo(Start);
}
void Self::Idle__Carry(Idle_Start Start) {
    State::Set__Speed_Zero(_id.idle.carry.standard);
    phy().refresh = true;
    Idle__Move_Combo(Start);
}

void Self::Idle__Move_Combo(Idle_Start Start) {
    auto& run = Keys::move_Combo.run;
    run.timer = Start.move_Combo ? Keys::move_Combo._time.run : 0;
    if (Start.move_Combo) run.direction = phy().direction;
}

void Self::Stun() {
    int& number = now().number;
    number = term.standard.ground._static.Stun(ply().state) ? number + 1 : 1;
    const int to = still.To_Stun(ply().state);
    if (to < 0) return;
    State::_Set(to);
    mag->camera->Shake(Camera__Manager::_shake.common);
}
// Whoever is hit again and again falls down, but not with something in the arms.
void Self::Stun__Update() {
    if (!State::Term__Shown()) return;
    if (in(_id.stun.carry, ply().state)) Idle__Carry();
    else if (now().number < still._stun.number_To_Down) Idle__Standard();
    else Down();
}

void Self::Down(Down_Start How) {
    State::Set__Speed_Zero(_id.down);
    now()._down.lock = How.lock;
}

void Squat::Handlers(Player__Handlers& on) { on(_id.squat.action, Action__Update); }

void Squat::Action(Reach_Start How) {
    State::_Set(_id.squat.action);
    if (How.interact) Shared::Action__Interact(hand._action.position.toggle.squat);
}
void Squat::Action__Update() {
    if (!Shared::Try_Action__Hand__Update__End()) return;
    if (keys()._down.keep) Idle();
    else Self::Idle__Standard();
}
