/*
 * Puts the player into the states in which he keeps his place (idle, looking up, stunned, down,
 * squatting) and runs the updates that lead out of some of them. An entry method sets a state id
 * and then prepares what goes with it, such as an animation, the load's position or the dash
 * combo. Stun and Stun__Update share now().number: the first counts hits, the second reads the
 * count when the timer is over and picks idling or falling down.
 */
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "player/names.h"
#include "player/sprite.h"
#include "progress/tutorial.h"
#include "render/view/camera_manager.h"

using Self = Player__State__Standard__Ground__Static;

void Self::Handlers(Player__Handlers& on) {
    on(_id.idle.standard, Idle__Standard__Animation__Update);
    on(_id.idle.carry, Idle__Carry__Update);
    on(_id.look_Up.standard, Idle__Standard__Animation__Update);
    on(_id.look_Up.carry, Idle__Carry__Update);
    on(_id.stun, Stun__Update);
    on(_id.look_Up.throw_Charge, Throw::Throw__Charge__Update);
}

void Self::Idle__Standard(bool Move_Combo, int Dir) {
    Idle__Standard_(_id.idle.standard.standard);
    Idle__Move_Combo(Move_Combo, Dir);
}
// Leaves the dash combo alone, so that Idle__Animation__Refresh can start the animation again
// without cancelling a dash that Idle__Standard has armed.
void Self::Idle__Standard_(int S) {
    State::Set__Speed_Zero(S);
    Idle__Standard__Animation__Setup();
}
void Self::Idle__Standard__Shy() {
    State::_Set(_id.idle.standard.shy);
    Idle__Standard__Animation__Setup();
}
void Self::Idle__Standard__Helpless() {
    State::_Set(_id.idle.standard.helpless);
    Idle__Standard__Animation__Setup();
}

void Self::Idle__Carry(bool Move_Combo, int Dir) {
    State::Set__Speed_Zero(_id.idle.carry.standard);
    phy().refresh = true;
    Player__Sprite::Objects_Position_Depth(carried.carry, Depth::back);
    Idle__Move_Combo(Move_Combo, Dir);
    Idle__Carry__Animation__Setup();
}
void Self::Idle__Carry__Shy() {
    State::_Set(_id.idle.carry.shy);
    Idle__Carry__Animation__Setup();
}
void Self::Idle__Carry__Helpless() {
    State::_Set(_id.idle.carry.helpless);
    Idle__Carry__Animation__Setup();
}

void Self::Idle__Move_Combo(bool Move_Combo, int Dir) {
    auto& run = Keys::move_Combo.run;
    // A plain idle sets the timer to 0, which also drops a combo armed earlier. The direction is
    // written only when a new one is armed.
    run.timer = Move_Combo ? Keys::move_Combo._time.run : 0;
    if (Move_Combo) run.direction = Dir;
}

// The carry branch repeats two steps of Idle__Carry instead of calling it, as that would reset the
// combo timer and the load's depth. In a state not listed here, nothing happens.
void Self::Idle__Animation__Refresh() {
    const int S = ply().state;
    if (S == _id.idle.standard.standard) Idle__Standard_(S);
    else if (S == _id.idle.standard.shy) Idle__Standard__Shy();
    else if (S == _id.idle.carry.standard) {
        State::Set__Speed_Zero(S);
        Idle__Carry__Animation__Setup();
    } else if (S == _id.idle.carry.shy) Idle__Carry__Shy();
}

void Self::Look_Up__Carry() {
    State::Set__Speed_Zero(_id.look_Up.carry.standard);
    Idle__Carry__Animation__Setup();
}
void Self::Look_Up__Carry__Shy() {
    State::_Set(_id.look_Up.carry.shy);
    Idle__Carry__Animation__Setup();
}
void Self::Look_Up__Carry__Helpless() {
    State::_Set(_id.look_Up.carry.helpless);
    Idle__Carry__Animation__Setup();
}

void Self::Stun() {
    int& number = now().number;
    // Must run before Stun_ changes the state, as the old state decides: a hit from idle gives 1,
    // another during that stun gives 2. The count is kept even if To_Stun then answers with a
    // negative number and no stun follows.
    number = term.standard.ground._static.Stun(ply().state) ? number + 1 : 1;
    if (const int to = still.To_Stun(ply().state); to >= 0) Stun_(to);
}
void Self::Stun_(int S) {
    State::_Set(S, 0, still._stun.time);
    if (S == _id.stun.carry._1) Player__Sprite::Objects_Position(carried._stun._1);
    if (S == _id.stun.carry._2) Player__Sprite::Objects_Position(carried._stun._2);
    mag->camera->Shake(Camera__Manager::_shake.common);
}
// Whoever is hit again and again falls down, but not with something in the arms.
void Self::Stun__Update() {
    if (!State::Term__Sprite__Timer()) return;
    // Tested before the count, so a loaded player goes back to carrying however often he was hit.
    // For the others a count equal to number_To_Down is already enough to fall.
    if (in(_id.stun.carry, ply().state)) Idle__Carry(false, 0);
    else if (now().number < still._stun.number_To_Down) Idle__Standard(false, 0);
    else Down(false);
}

void Self::Down(bool Lock) {
    Player__State__Special::End();
    State::Set__Speed_Zero(_id.down);
    // Written at each fall, so the lock of an earlier one can't linger.
    now()._down.lock = Lock;
    mag->sound->Ball();
}

void Squat::Handlers(Player__Handlers& on) { on(_id.squat.action, Action__Update); }

void Squat::Action(bool Is_Interact) {
    State::Set__Action(_id.squat.action);
    if (Is_Interact) Shared::Action__Interact(hand._action.position.toggle.squat);
    Tutorial::Did(tutorial_Id.control.action.stay);
}
void Squat::Action__Update() {
    if (!Shared::Term__Action__Hand__Update__End()) return;
    // The key is read only once the hand is done: whoever holds down at that moment stays
    // squatting, whatever he pressed in between.
    keys()._down.keep ? Idle() : Self::Idle__Standard(false, 0);
}
