#include "player/chain/chain.h"

#include "player/physics/physics.h"

// What the keys mean with a hand in another's. The first rule that holds is the only one of its frame.
using Self = Linked;

namespace {

using links::Gait;

bool Lead__If(bool Holds, Gait How) {
    if (Holds) Self::Lead(How);
    return Holds;
}
bool Jump__If(bool Holds, int Why) {
    if (Holds) Chain::Jump__Front(Why);
    return Holds;
}
bool Try_Jump() { return Rules::Try_Jump(Chain::Jump__Front); }
bool Try_Action__Up() { return Lead__If(On_Spot::Term__Look_Up__Keep() && keys().action.start, Gait::action_Up); }

bool Try_Stop__Greeting() {
    if (keys().action.keep) return false;
    Stand::Idle__Standard();
    return true;
}

// The leader needs down for stairs and platforms, so he lets go only with a second key.
bool Try_Relieve() {
    const bool lets_Go =
        !Self::me().leads()
            ? keys()._down.keep
            : (keys()._down.keep && keys().action.keep && (keys()._down.start || keys().action.start)) ||
                  (Rules::Term__Down__Jump() && !Player__Physics::Term__Platform__Down_());
    if (!lets_Go) return false;
    Self::Relieve();
    if (In_Air::Term__Input__Jump()) Jump::Standard(Self::from.jump);
    return true;
}

// ---- the leader

bool Keys__Idle() {
    return Keys::Try_Platform__Down__Down(Chain::Jump__Front) || Lead__If(Keys::Term__Direction__Keep(), Gait::run) ||
           Try_Jump() || Try_Action__Up() ||
           Lead__If(chain.Front__Front__Idle(ply().state) && keys().action.start, Gait::action);
}

bool Keys__Run() {
    return Lead__If(Keys::Term__Direction__Null(), Gait::idle) || Try_Jump() ||
           Lead__If(keys().action.start, Gait::action);
}

bool Keys__Stair() {
    if (!Keys::Term__Vertical__Null()) return Try_Action__Up();
    return Lead__If(Keys::Term__Direction__Keep(), Gait::run) ||
           Jump__If(In_Air::Term__Input__Jump(), Self::from.jump) || Lead__If(keys().action.start, Gait::action) ||
           Lead__If(Self::me().gait == Gait::up_Walk, Gait::up_Idle) ||
           Lead__If(Self::me().gait == Gait::down_Walk, Gait::down_Idle);
}

bool Keys__Air() {
    const bool flies = Self::me().gait == Gait::fly;
    return Lead__If(!flies && keys().jump.start, Gait::fly) || Jump__If(flies && !keys().jump.keep, Self::from.fly) ||
           Lead__If(keys().action.start, Gait::jump_Action);
}

// ---- neighbours

// The last one, looking back, offers his other hand instead.
bool Try_Shake() {
    if (!keys().action.start) return false;
    if (chain.Back__Idle__Back(ply().state)) Self::Follow(Gait::greet);
    else Self::Shake();
    return true;
}

bool Try_Lower_Hand() {
    if (keys().action.keep) return false;
    if (Self::me().gait == Gait::greet) Self::Follow(Gait::idle);
    else Self::Shake__End();
    return true;
}

bool Try_Look_Round() {
    if (Self::Gaze__Input() == Self::me().gaze) return false;
    Self::Follow(Self::me().gait);
    return true;
}

void Update() {
    if (Self::Relieve__If_Lost()) return;
    if (Self::me().leads()) Self::Lead__Update();
    else Self::Follow__Update();
}

// Whatever else takes him out of the chain, a blast or the world's edge, the others are not left holding on.
void Leave() {
    Self::Relieve__Guest();
    now()._hand_In_Hand = {};
}

}  // namespace

void Self::Handlers(Player__Handlers& on) {
    on(chain.Chain, Update);
    on.leave(chain.Chain, Leave);
    on.leave(under(chain.Front__Action, chain.Front__Jump__Action), Shared::Toogle__End);

    on.input(_id.hand_In_Hand.greet, Try_Stop__Greeting);
    on.input(chain.Chain, Try_Relieve);
    on.input(under(chain.Front__Idle, _id.hand_In_Hand.front.back.shake), Keys__Idle);
    on.input(under(chain.Idle, chain.Shake__Passive), Try_Shake);
    on.input(under(chain.Shake__Initiative, _id.hand_In_Hand.back.greet), Try_Lower_Hand);
    on.input(chain.Front__Run, Keys__Run);
    on.input(_id.hand_In_Hand.front._front.stair, Keys__Stair);
    on.input(under(chain.Front__Jump__Standard, chain.Front__Fly), Keys__Air);
    on.input(under(chain.Idle, chain.Run, chain.Jump, chain.Fly) - chain.Front, Try_Look_Round);
}
