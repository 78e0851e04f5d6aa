#include "character/figure/composer.h"
#include "character/links.h"
#include "character/looks/footsteps.h"
#include "character/looks/shared.h"
#include "character/motion.h"
#include "character/poses/ids.h"
#include "character/states/rules_climb.h"
#include "character/states/rules_ground.h"
#include "character/states/rules_hand.h"
#include "character/states/term.h"

// Hand in hand. Every gait is a look that others have, too; the chain adds the joined arms and the turned head.
namespace {

using namespace links;
using asked::chain;
constexpr auto& poses = pose.hand_In_Hand;
constexpr auto& reach = hand._action.position.toggle;
constexpr auto& run = moving._run;

void Sway(Actor& actor) { actor._sprite.sway.Setup(actor.image, actor.dressing_Id, Arm_Sway::both); }
void Sway__Frame(Actor& actor) { actor._sprite.sway.Update(); }

// In the middle he needs both arms, whatever he wears.
void Shake__Show(Actor& actor) {
    if (member(actor).place == links::Place::middle)
        actor.Image__Set(Character__Sprite::Image(member(actor).id(Gait::idle), actor.dressing_Id));
}

// A change of gaze is no new step.
void Walk(Actor& actor) {
    if (!chain.Run(actor.state_Prev) || !chain.Run(actor.state)) Footstep__Start(actor, anywhere);
}
void Walk__Frame(Actor& actor) { Footsteps(actor, run.sound.footstep.time, anywhere); }

void Run__Show(Actor& actor) {
    const int S = actor.state;
    const auto& steps = chain.Front__Front(S) ? poses.front.run : chain.Middle(S) ? poses.middle.run : poses.back.run;
    actor.Image__Set(steps, actor._sprite.step - 1);
}
void Stair__Show(Actor& actor) {
    const int S = actor.state;
    const auto& walk = chain.Front(S) ? poses.front.walk : chain.Middle(S) ? poses.middle.walk : poses.back.walk;
    actor.Image__Set(chain.Stair__Up(S) ? walk.back : walk.front, actor._sprite.step - 1);
}
void Stair__Sway(Actor& actor) { actor._sprite.sway.Setup(actor.image, -stairs.sway_Angle, stairs.sway_Angle); }

State_Look Gait__Look(Member who) {
    constexpr float period = Constants::time_Interval_Action;
    const bool turned = who.gaze == Gaze::back;
    State_Look look;
    switch (who.gait) {
        case Gait::idle: return {.show = Sway, .frame = Sway__Frame};
        case Gait::shakes:
        case Gait::shaken: return {.show = Shake__Show};
        case Gait::run:
            return {.steps = run.sprite.step, .period = period, .enter = Walk, .show = Run__Show, .frame = Walk__Frame};
        case Gait::up_Idle:
        case Gait::down_Idle: return {.enter = Walk, .show = Stair__Sway, .frame = Sway__Frame};
        case Gait::up_Walk:
        case Gait::down_Walk:
            return {.steps = stairs._stair.step,
                    .period = period,
                    .enter = Walk,
                    .show = Stair__Show,
                    .frame = Walk__Frame};
        case Gait::fly: return Flying__Look();
        case Gait::action_Up: return Reach__Look(reach.up);
        // Who faces his follower has no hand to reach out with.
        case Gait::action:
            look = Reach__Look(reach.standard);
            if (turned) return {.point = look.point, .enter = look.enter, .show = Sway, .frame = Sway__Frame};
            return look;
        case Gait::jump_Action:
            look = Reach__Look(reach.standard);
            return turned ? Lasting(0.1f, {.point = look.point, .enter = look.enter}) : look;
        default: return look;
    }
}

void Gait__Run(Actor& actor, State_Look::Run State_Look::*part) {
    if (const auto call = Gait__Look(member(actor)).*part) call(actor);
}

// ---- what a guest does between two messages

// Who is led falls only when the one ahead of him doesn't jump.
void Guest__Jump(Actor& actor) {
    actor.Speed_Add();
    const Actor* const front = ahead(actor);
    if (front && !chain.Front__Jump(front->state) && !chain.Middle__Jump(front->state)) Motion::Gravity(actor);
}

void Guest__Turns(Actor& actor) {
    static const States turns = under(chain.Front__Idle, chain.Front__Run, chain.Front__Action__Standard,
                                      chain.Front__Jump__Standard, chain.Front__Fly);
    static const States turns_Next =
        under(_id.hand_In_Hand.middle.run, _id.hand_In_Hand.middle.jump, _id.hand_In_Hand.middle.fly);
    Actor* const next = behind(actor);
    if (!next || next->own) return;
    if (turns_Next(actor.state)) Term__Follower__Turned(actor, *next);
    if (!turns(actor.state) || lead(actor, *next) == 0) return;
    Member who = member(actor);
    who.gaze = lead(actor, *next) > 0 ? Gaze::standard : Gaze::back;
    if (who.id() != actor.state) actor.Enter(who.id());
}

// ---- all gaits

void Enter(Actor& actor) {
    if (!actor.own && !chain.Front__Jump(actor.state)) actor.Speed_Zero();
    Gait__Run(actor, &State_Look::enter);
}
void Show(Actor& actor) {
    Gait__Run(actor, &State_Look::show);
    if (member(actor).led() && member(actor).gaze == Gaze::back) actor.image.head.head_Pivots.back().scale({-1, 1});
    Hold_Hands(actor);
}
void Frame(Actor& actor) {
    Gait__Run(actor, &State_Look::frame);
    if (actor.own) return;
    if (chain.Passive__Jump(actor.state)) Guest__Jump(actor);
    Guest__Turns(actor);
}

}  // namespace

void Chain__Looks(Looks& on) {
    for (int S = 0; S < _id.number; ++S) {
        if (!chain.Chain(S)) continue;
        State_Look& look = on.of[S] = Gait__Look(member(S));
        look.enter = Enter;
        look.show = Show;
        look.frame = Frame;
    }
}
