#include "character/states/rules_hand.h"
#include "player/hands/pick.h"
#include "player/names.h"
#include "world/physics/manager.h"

// The plain reach of the hand, ahead or up: it opens, pushes, switches.
using Self = Player__State__Standard__Action__Hand;

void Self::Action__Standard(Action_Start How) {
    now()._dash.pause = How.from_Dash;
    Shared::Reach(_id.action.standard, hand._action.position.toggle.standard, {.interact = How.interact});
}
void Self::Action__Up(Reach_Start How) {
    const Vec2 above = hand._action.position.toggle.up;
    const Spot cell = Physics__Manager::Position_Offset_Tile(phy(), above);
    if (How.interact && Try_Action__Up__Interact(cell)) return Stand::Idle__Standard();
    Shared::Reach(_id.action.up, above, How);
    if (How.interact) Held::Action__Up__Check__Pick_Handheld(cell);
}

static void Update() {
    if (!Keys::Term__Direction__Same__Keep()) now()._dash.pause = false;
    if (!Shared::Try_Action__Hand__Update__End()) return;
    if (now()._dash.pause) Go::Dash();
    else Shared::Action__End__State();
}

// In the air the hand goes on as it would on the ground.
void Jump::Action(Reach_Start How) { Shared::Reach(_id.jump.action, hand._action.position.toggle.standard, How); }
void Jump::Action__To_Action() {
    State::_Set(_id.action.standard);
    now()._dash.pause = false;
    ply().Step__Resume({.step = hand._action.step.end + 1});
}
static void Air__Update() {
    Air::Transform__Update();
    if (!Shared::Try_Action__Hand__Update__End()) return;
    if (keys().jump.keep) Air::Fly();
    else Jump::Standard(Self::from.other);
}

void Self::Handlers(Player__Handlers& on) {
    on(_id.jump.action, Air__Update);
    on(_id.action.standard, Update);
    on(_id.action.up, Update);
    on.input(under(act.Action, _id.squat.action), Rules::Try_Jump__Standard);
    on.leave(under(act.Action, _id.squat.action, _id.jump.action), Shared::Toogle__End);
}
