#include "character/dressing/handheld_term.h"
#include "character/looks/shared.h"
#include "character/poses/ids.h"
#include "core/manager.h"
#include "core/palette.h"
#include "render/effects/manager.h"

namespace {

constexpr auto& air = Character__State__Standard__Air;

void Fly(Actor& actor) { Character__Effect::State__New(actor._effects, air._fly.effect.interval); }
void Fly__Show(Actor& actor) { actor.Image_Foot(pose.fly.standard, actor._sprite.step - 1); }
void Fly__Frame(Actor& actor) { actor.Ripple({}, 0); }

Color Sparkle(int Handheld_Id) {
    using P = struct _Palette;
    static constexpr Color colors[] = {P::red,          P::_orange.a._3, P::_yellow._3,
                                       P::_green.light, P::_blue.light,  P::_purple.light,
                                       P::_pink.a._1,   P::_brown.a._3,  P::white};
    if (Held_Item::Broom__Hard(Handheld_Id) || Held_Item::Broom__Soft(Handheld_Id))
        return colors[random_int(0, std::size(colors))];
    return Held_Item::Broom__Color(Handheld_Id) ? colors[Handheld_Id - first_of(Held_Item::id.broom._color)] : P::white;
}

}  // namespace

State_Look Flying__Look() {
    return {.steps = air._fly.sprite.step,
            .period = Constants::time_Interval_Action,
            .enter = Fly,
            .show = Fly__Show,
            .frame = Fly__Frame};
}

void Air__Looks(Looks& on) {
    on(_id.fly, Flying__Look());
    for (const int S : {_id.jump.carry, _id.fly.carry}) on.of[S].carried = {carried_At.carry};
    for (const int S : {_id.jump.throw_Charge, _id.fly.throw_Charge})
        on.of[S].carried = {carried_At.throw_Charge_Standard, Actor::Depth::front};
}

void Character__State__Standard__Air::Broom_Fly_Effect(const Actor& Who) {
    constexpr auto& trail = air._broom_Fly.effect;
    const float along = Arithmetic::Random_Range_Offset(trail.position_Offset_Y, trail.position_Offset);
    // A flying broom is drawn lying, its bristles behind the rider.
    const Vec2 point{along - 5, Arithmetic::Random_Range_Offset(0.f, 2.f)};
    const Vec2 at = Who.phy.position.world + Who.image.handheld.pivot.in(Who.root, point);
    mag->effect->Set__Type__Color(Effect__Manager::_id.broom.star, at, random_int(0, 2), Sparkle(Who.Handheld__Id()),
                                  0);
}
