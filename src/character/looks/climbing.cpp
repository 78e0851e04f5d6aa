#include "audio/sound.h"
#include "character/dressing/handheld_term.h"
#include "character/looks/footsteps.h"
#include "character/looks/shared.h"
#include "character/poses/ids.h"
#include "character/posture.h"
#include "character/states/rules.h"
#include "character/states/rules_climb.h"
#include "character/states/rules_ground.h"
#include "character/states/term.h"

// On stairs, and holding on: in front of a ladder or a trunk, or beside a wall.
namespace {

using namespace asked;
using Common = Character__State__Common;
constexpr auto& pace = climbing._common;
constexpr float sway = stairs.sway_Angle;

// ---- stairs: up seen from behind, down from the front

bool goes_Up(const Actor& actor) { return in(_id.stair.up, actor.state); }

void Stair__Pose(Actor& actor, int Step) {
    const int held = actor.Handheld__Id();
    const auto& walk = goes_Up(actor) ? pose.walk.back : pose.walk.front;
    const bool raised = Held_Item::Umberlla__Open(held) || Held_Item::Pumpkin_Lantern(held);
    actor.Image__Set(raised ? walk.umberlla : Held_Item::Gift_Box(held) ? walk.gift_Box : walk.standard, Step - 1);
}

void Stair(Actor& actor) {
    actor.__state._move_Fast.timer = 0;
    Footstep__Start(actor, anywhere);
}
void Stair__Show(Actor& actor) { Stair__Pose(actor, actor._sprite.step); }
void Stair__Walk__Frame(Actor& actor) { Footsteps(actor, moving._run.sound.footstep.time, anywhere); }
void Stair__Run__Frame(Actor& actor) {
    Footsteps(actor, moving._dash.sound.footstep.time, anywhere);
    Common::Move_Fast_Effect_Run(actor.__state._move_Fast.timer, Common::_move_Fast.effect.time.stair, actor.phy);
}

void Stair__Idle(Actor& actor) {
    if (actor.own) Footstep__Start(actor, anywhere);
}
// An arm that holds an umbrella or a box keeps still.
void Stair__Idle__Show(Actor& actor) {
    const int held = actor.Handheld__Id();
    const float free = Held_Item::Gift_Box(held) ? 0 : sway, holding = Held_Item::Umberlla__Open(held) ? 0 : free;
    Stair__Pose(actor, goes_Up(actor) ? 1 : 3);
    if (goes_Up(actor)) actor._sprite.sway.by_degrees(actor.image, -holding, free);
    else actor._sprite.sway.by_degrees(actor.image, free, -holding);
}

State_Look On_Stairs(State_Look::Run frame) {
    return {.steps = stairs._stair.step,
            .period = Constants::time_Interval_Action,
            .enter = Stair,
            .show = Stair__Show,
            .frame = frame};
}

// ---- climbing

void Move(Actor& actor) {
    const auto [standard, fast] = pace.sound._time;
    Character__Effect::State__New(actor._effects, climb.Move__Fast(actor.state) ? fast : standard);
    actor.__state._move_Fast.timer = 0;
}
void Move__Frame(Actor& actor) {
    if (actor.Term__Effect__Timer(0)) actor.Sound(_Sound::_id.se.climb);
    if (!climb.Move__Fast(actor.state)) return;
    Common::Move_Fast_Effect_Run(actor.__state._move_Fast.timer, Common::_move_Fast.effect.time.climb, actor.phy);
}

void Front__Show(Actor& actor) { actor.Image__Set(pose.climb.front.move, actor._sprite.step - 1); }

// Hands and feet stay where the move left them.
void Front__Idle(Actor& actor) {
    if (!climb.front.Move(actor.state_Prev) && !climb.front.Idle(actor.state_Prev)) actor._sprite.step = 1;
}
void Front__Idle__Show(Actor& actor) {
    Front__Show(actor);
    actor._sprite.sway.by_degrees(actor.image, Held_Item::Umberlla__Open(actor.Handheld__Id()) ? 0 : -sway, sway);
}

void Bubbles(Actor& actor) {
    Move(actor);
    Blow_Bubble__Begin(actor);
}
void Bubbles__Show(Actor& actor) {
    actor.Image__Set(pose.climb.front.blow_Bubble.move, actor._sprite.step - 1);
    Blow_Bubble__Show(actor);
}
void Bubbles__Frame(Actor& actor) {
    Move__Frame(actor);
    Blow_Bubble__Effect(actor, postures[Posture::ladder].bubbles.point);
}

void Side__Show(Actor& actor) {
    const auto& [up, down] = pose.climb.side.move;
    actor.Image__Set(climb.side.Move__Up(actor.state) ? up : down, actor._sprite.step - 1);
}

State_Look Climbing(int steps, State_Look::Run show) {
    return {.steps = steps,
            .period = pace.sprite.time,
            .sound = _Sound::_id.se.climb,
            .enter = Move,
            .show = show,
            .frame = Move__Frame};
}

}  // namespace

void Climbing__Looks(Looks& on) {
    on(under(_id.stair.up.idle, _id.stair.down.idle),
       {.enter = Stair__Idle, .show = Stair__Idle__Show, .frame = Sway__Frame});
    on(under(_id.stair.up.walk, _id.stair.down.walk), On_Stairs(Stair__Walk__Frame));
    on(under(_id.stair.up.run, _id.stair.down.run), On_Stairs(Stair__Run__Frame));

    on(climb.front.Idle, {.enter = Front__Idle, .show = Front__Idle__Show, .frame = Sway__Frame});
    on(climb.front.Move, Climbing(std::size(pose.climb.front.move), Front__Show));
    State_Look blowing = Climbing(std::size(pose.climb.front.blow_Bubble.move), Bubbles__Show);
    blowing.enter = Bubbles;
    blowing.frame = Bubbles__Frame;
    on(_id.climb.front.blow_Bubble.move, blowing);
    on(_id.climb.side.move, Climbing(std::size(pose.climb.side.move.up), Side__Show));
    for (int S = first_of(_id.climb); S <= last_of(_id.climb); ++S)
        if (climb.Move__Fast(S)) on.of[S].period *= pace.sprite.fast_Rate;
    on(_id.climb.front.jump, {.sound = _Sound::_id.se.jump});
    // In its second step it is over.
    on(_id.climb.side.summit.keep, {.steps = 2, .period = climbing._side._time.summit, .once = true});
}
