#include "character/looks/looks.h"
#include "character/poses/ids.h"
#include "character/states/rules_air.h"
#include "character/states/rules_ground.h"
#include "core/manager.h"
#include "render/effects/manager.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

namespace {

constexpr auto& speed = Character__Manager::speed;

template <const auto& Poses>
void Stroke(Actor& actor) {
    actor.Image__Worn(Poses, actor._sprite.step - 1);
}

// The faster it falls, the steeper.
void Plunge__Frame(Actor& actor) {
    constexpr auto& plunge = water._plunge;
    const bool liquid = Physics__Liquid::Term__Contact__Standard(actor.phy);
    const float limit = speed.y.fall_limit * (liquid ? plunge.y.fall_limit_Ratio.liquid : 1);
    const float lean = std::clamp(actor.phy.speed.y / limit, 0.f, 1.f);
    actor.Root__Position_Offset_1__X__Angle(plunge.offset.x * lean, plunge.offset.angle * lean);
}

// The body points where it goes.
void Pitch(Actor& actor) {
    constexpr auto& move = water._swim.move;
    constexpr float dash_Ratio = moving._dash.speed.x.ratio;
    const float top = speed.x.standard * (in(_id.swim.dash, actor.state) ? dash_Ratio : 1);
    const float angle = move.angle.max * (actor.phy.speed.y / top) * (1 - std::abs(actor.phy.speed.x) / top / 2);
    const auto [low, high] = move.offset.y;
    actor.image.body.middle.root.angle(angle);
    actor.Root__Position_Offset_1__Y(low + (high - low) * (1 - (angle + move.angle.max) / (2 * move.angle.max)));
}

template <const auto& Poses>
void Move__Show(Actor& actor) {
    Stroke<Poses>(actor);
    Pitch(actor);
}

void Dash(Actor& actor) { Character__Effect::State__New(actor._effects, air._fly.effect.interval); }
void Dash__Show(Actor& actor) {
    const auto& poses = actor.state == _id.swim.dash.side ? pose.swim.dash.side : pose.swim.dash.standard;
    actor.Image_Foot(poses.standard, actor._sprite.step - 1);
    Pitch(actor);
}
void Dash__Frame(Actor& actor) {
    Pitch(actor);
    const auto liquid = mag->tile->Term__Tile__Liquid(actor.phy.position.world);
    const bool moves = actor.phy.speed.y != 0 || moving.Term__Dash__Effect__Direction(actor.phy);
    if (!liquid || !moves || !actor.Term__Effect__Timer(0)) return;
    const Vec2 head = actor.phy.position.world + actor.image.head__Image__Pivot.in(actor.root);
    mag->effect->Set__Type(Effect__Manager::_id.liquid.ripple, head, *liquid, 0);
}

State_Look Strokes(const auto& animation, State_Look::Run show, State_Look::Run frame = nullptr) {
    return {.steps = animation.step, .period = animation.interval, .show = show, .frame = frame};
}

}  // namespace

void Swim__Looks(Looks& on) {
    constexpr auto& swim = water._swim;
    on(_id.plunge, {.steps = 4,
                    .period = Constants::time_Interval_Action,
                    .once = true,
                    .show = Stroke<pose.plunge.standard>,
                    .frame = Plunge__Frame});
    on(_id.swim.idle.side, Strokes(swim.idle, Stroke<pose.swim.idle.side.standard>));
    on(_id.swim.idle.standard, Strokes(swim.idle, Stroke<pose.swim.idle.standard.standard>));
    on(_id.swim.move.side, Strokes(swim.move, Move__Show<pose.swim.move.side.standard>, Pitch));
    on(_id.swim.move.standard, Strokes(swim.move, Move__Show<pose.swim.move.standard.standard>, Pitch));
    on(_id.swim.dash, {.steps = swim.dash.step,
                       .period = swim.dash.interval,
                       .enter = Dash,
                       .show = Dash__Show,
                       .frame = Dash__Frame});
    on(_id.tread_Water, Strokes(swim.idle, Stroke<pose.tread_Water.standard>));
}
