// Eating what stands there, and drinking.
#include "audio/sound.h"
#include "character/looks/shared.h"
#include "character/poses/ids.h"
#include "character/posture.h"
#include "character/states/rules_hand.h"
#include "render/effects/manager.h"

namespace {

constexpr auto& eat = hand._eat._time;
constexpr auto& se = _Sound::_id.se;
constexpr float gulp = 0.75f;
constexpr struct { float ready, action, end; } clink{0.2f, 0.05f, 0.2f};

void Lean(Actor& actor) {
    const Vec2 lean = posture_of(actor.state).eat.lean;
    actor.Root__Position_Offset_1({lean.x * actor.phy.direction, lean.y});
}

// Who sits hops up at the table, and chews on his feet.
void Bite__Show(Actor& actor) {
    const bool chews = actor._sprite.step > 1;
    if (posture_of(actor.state).is(Posture::seat_Side)) actor.image_Pivot.at({0, chews ? 0.f : 3.f});
    if (!chews) return;
    actor._sprite.time = eat.end;
    actor.Image__Set(pose.eat__Tile.action[1]);
}

void Gulp(Actor& actor) { actor.Sound(se.drink); }

// Seen from the front, the glass stays where it is.
void Clink__Show(Actor& actor) {
    if (actor._sprite.step > 1) actor._sprite.time = clink.end;
    if (!posture_of(actor.state).is(Posture::seat_Front)) Second_Pose(actor);
}

}  // namespace

void Meal__Looks(Looks& on) {
    on(all(&Posture::eat, phase.ready), Lasting(eat.ready, {.enter = Lean}));
    for (const Posture& posture : postures)
        if (posture.eat.action >= 0)
            on(posture.eat.action, {.steps = 3,
                                    .period = eat.action,
                                    .once = true,
                                    .sound = se.eat,
                                    .effect = Effect__Manager::_id.eat,
                                    .point = posture.eat.crumbs,
                                    .enter = Lean,
                                    .show = Bite__Show});

    on(all(&Posture::drink, phase.action), {.steps = 2, .period = gulp, .enter = Gulp, .step = Gulp});
    on(all(&Posture::clink, phase.ready), Lasting(clink.ready));
    on(all(&Posture::clink, phase.action) | all(&Posture::clink, phase.combo),
       {.steps = 3, .period = clink.action, .once = true, .show = Clink__Show});
}
