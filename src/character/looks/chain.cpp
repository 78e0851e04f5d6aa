#include "character/figure/composer.h"
#include "character/links.h"
#include "character/looks/footsteps.h"
#include "character/looks/shared.h"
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

void Sway(Actor& actor) { actor._sprite.sway.as_worn(actor.image, actor.dressing_Id, Arm_Sway::both); }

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
void Stair__Sway(Actor& actor) {
    const float right = chain.Stair__Up(actor.state) ? -stairs.sway_Angle : stairs.sway_Angle;
    actor._sprite.sway.by_degrees(actor.image, right, -right);
}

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

// ---- all gaits

std::array<State_Look, _id.number> gaits;  // before the chain adds its own

void Enter(Actor& actor) {
    if (!actor.own && !chain.Front__Jump(actor.state)) actor.Speed_Zero();
    if (const auto enter = gaits[actor.state].enter) enter(actor);
}
void Show(Actor& actor) {
    if (const auto show = gaits[actor.state].show) show(actor);
    if (member(actor).led() && member(actor).gaze == Gaze::back) actor.image.head.head_Pivots.back().scale({-1, 1});
    Hold_Hands(actor);
}

}  // namespace

void Chain__Looks(Looks& on) {
    for (int S = 0; S < _id.number; ++S) {
        if (!chain.Chain(S)) continue;
        State_Look& look = on.of[S] = gaits[S] = Gait__Look(member(S));
        look.enter = Enter;
        look.show = Show;
    }
}
