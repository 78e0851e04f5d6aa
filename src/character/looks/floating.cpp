#include "audio/sound.h"
#include "character/dressing/handheld_term.h"
#include "character/looks/looks.h"
#include "character/poses/ids.h"
#include "character/states/rules_air.h"
#include "character/states/rules_hand.h"
#include "core/manager.h"
#include "core/palette.h"
#include "render/effects/manager.h"
#include "render/view/camera_manager.h"
#include "world/grid/manager.h"

// What is neither jump nor flight: the stamp, the two floats, the broom.
namespace {

constexpr auto& effect = Effect__Manager::_id;

// ---- press-down

void Dive(Actor& actor) { Character__Effect::State__New(actor._effects, air._press_Down.down.effect.interval); }
void Dive__Frame(Actor& actor) {
    constexpr auto& ripple = air._press_Down.down.effect;
    const Vec2 at = actor.phy.position.world;
    if (actor.phy.speed.y > ripple.speed_Limit) return;
    const auto liquid = mag->tile->Term__Tile__Liquid(at);
    if (!liquid || !actor.Term__Effect__Timer(0)) return;
    const auto [x, y] = ripple.position_Offset;
    for (const float side : {x, -x}) mag->effect->Set__Type(effect.liquid.ripple, at + Vec2{side, y}, *liquid, 0);
}

void Spring(Actor& actor) {
    const Vec2 at = actor.phy.position.world, side = air._press_Down.spring.effect.position_Offset;
    if (actor.own || Camera__Display::Term(at, 0)) mag->camera->Shake();
    mag->effect->_Set(effect.press_Down.hit, at, 0);
    mag->effect->_Set(effect.press_Down.smoke, at + side, Constants::right);
    mag->effect->_Set(effect.press_Down.smoke, at - side, Constants::left);
}

// ---- floats

// The suit turns about its middle.
void Spin(Actor& actor) {
    actor.Root__Position_Offset_1__Y(air._among_Us__Float.image__Position__Y);
    actor.Root__Position_Offset_2__Y(-air._among_Us__Float.image__Position__Y);
}
void Spin__Frame(Actor& actor) {
    actor.Root__Angle(std::fmod(actor.phy.root.angle + air._among_Us__Float.rotate__Speed * frame_time(), 360.f));
}

void Swing(Actor& actor) { actor.__state._umberlla_Float.timer = 0; }
// The cloth is heard as each swing begins.
void Swing__Frame(Actor& actor) {
    constexpr auto& anim = air._umberlla__Float.anim;
    constexpr float first = anim.time * (anim.time_Ratio.active / 2 + anim.time_Ratio.stop);
    float& timer = actor.__state._umberlla_Float.timer;
    const float before = timer;
    Timers::Term_Timer(timer, anim.time, true);
    actor.image.body.middle.root.angle(air.umbrella__Float__Body.at(timer));
    actor.image.handheld.angle.angle(air.umbrella__Float__Umbrella.at(timer));
    for (const float mark : {first, first + anim.time / 2})
        if (actor.own && before < mark && mark <= timer) actor.Sound(_Sound::_id.se.umberlla.air_Float);
}

// ---- broom

// The handle points up or down as fast as it goes there.
void Pitch(Actor& actor) {
    constexpr auto& broom = air._broom_Fly;
    constexpr float top =
        Character__Manager::speed.x.standard * broom.speed.max_Ratio.standard * broom.speed.max_Ratio.turbo;
    actor.image.body.middle.root.angle(actor.phy.speed.y / top * broom.angle.max);
}

void Mount(Actor& actor) { actor.__state._broom_Fly.effect.timer = 0; }
void Mount__Show(Actor& actor) {
    const bool seated = actor._sprite.step > 1;
    actor.image.handheld.angle.angle(seated ? 0 : air.broom_Fly__Handheld_Angle.at(actor._sprite.timer));
    Pitch(actor);
}

Color star_Color(int Handheld_Id) {
    using P = struct _Palette;
    static constexpr Color colors[] = {P::red,          P::_orange.a._3, P::_yellow._3,
                                       P::_green.light, P::_blue.light,  P::_purple.light,
                                       P::_pink.a._1,   P::_brown.a._3,  P::white};
    if (Held_Item::Broom__Hard(Handheld_Id) || Held_Item::Broom__Soft(Handheld_Id))
        return colors[random_int(0, std::size(colors))];
    return Held_Item::Broom__Color(Handheld_Id) ? colors[Handheld_Id - first_of(Held_Item::id.broom._color)] : P::white;
}

void Shed_Star(const Actor& Who) {
    constexpr auto& trail = air._broom_Fly.effect;
    const float along = Arithmetic::Random_Range_Offset(trail.position_Offset_Y, trail.position_Offset);
    // A flying broom is drawn lying, its bristles behind the rider.
    const Vec2 point{along - 5, Arithmetic::Random_Range_Offset(0.f, 2.f)};
    const Vec2 at = Who.phy.position.world + Who.image.handheld.pivot.in(Who.root, point);
    mag->effect->Set__Type__Color(Effect__Manager::_id.broom.star, at, random_int(0, 2), star_Color(Who.Handheld__Id()),
                                  0);
}

void Broom__Frame(Actor& actor) {
    Pitch(actor);
    if (Timers::Term_Timer(actor.__state._broom_Fly.effect.timer, air._broom_Fly.effect.interval, true))
        Shed_Star(actor);
}

void Reach__Show(Actor& actor) {
    actor.Image__Set(pose.broom_Fly.action, actor._sprite.step > 1);
    Pitch(actor);
}

}  // namespace

void Floating__Looks(Looks& on) {
    on(_id.press_Down.ready,
       {.steps = 2, .period = air._press_Down.ready.time, .once = true, .next = _id.press_Down.down});
    on(_id.press_Down.down, {.enter = Dive, .frame = Dive__Frame});
    on(_id.press_Down.spring, {.sound = _Sound::_id.se.heavy, .enter = Spring});

    on(_id.among_Us__Float, {.enter = Spin, .frame = Spin__Frame});
    on(_id.umberlla__Float, {.enter = Swing, .frame = Swing__Frame});

    on(_id.broom_Fly.start, {.steps = 2,
                             .period = air._broom_Fly.start.handheld_Angle.time,
                             .once = true,
                             .enter = Mount,
                             .show = Mount__Show,
                             .frame = Mount__Show});
    on(_id.broom_Fly.move, {.show = Pitch, .frame = Broom__Frame});
    on(_id.broom_Fly.action, {.steps = hand._action.step.end + 1,
                              .period = Constants::time_Interval_Action,
                              .once = true,
                              .show = Reach__Show,
                              .frame = Pitch});
}
