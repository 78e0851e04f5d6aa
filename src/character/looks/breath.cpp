// What is held to the nose or the mouth: a flower, a tissue, a bubble wand, a whistle.
#include "audio/sound.h"
#include "character/dressing/handheld_ids.h"
#include "character/figure/held/held.h"
#include "character/looks/shared.h"
#include "character/posture.h"
#include "character/states/rules_hand.h"
#include "character/states/term.h"
#include "render/effects/manager.h"

namespace {

using namespace asked;
using Held = Character__State__Standard__Action__Handheld;
constexpr auto& se = _Sound::_id.se;
constexpr auto& effect = Effect__Manager::_id;

// ---- a flower: the head rocks around where it was

void Smell(Actor& actor) { actor.__state._smell_Flower.angle = actor.image.head.head_Angle.angle(); }
void Smell__Frame(Actor& actor) {
    static const Curve nod{{0, 0}, {1, -5}, {3, 5}, {4, 0}};
    actor.image.head.head_Angle.angle(actor.__state._smell_Flower.angle + nod.at(actor._sprite.timer));
}

// ---- a tissue

constexpr struct { float ready, action, end; } sneeze{0.3f, 0.1f, 0.4f};

void Crumpled(Actor& actor) {
    if (Holds(actor, can_Do.tissue)) Held::Sneeze_Handheld_Sprite(actor.image, 2);
}
// The hand that only sinks after the sneeze doesn't rustle.
void Wipe(Actor& actor) {
    const auto& ids = posture_of(actor.state).sneeze;
    if (actor.state != ids.middle && actor.state_Prev != ids.end) actor.Sound(se.tissue_Brush);
}

void Sneeze(Looks& on, const Posture& Posture_) {
    const auto& ids = Posture_.sneeze;
    const int spray = Posture_.is(Posture::seat_Front) ? effect.sneeze.front : effect.sneeze.side;
    on(ids.ready, Lasting(sneeze.ready, {.sound = se.sneeze}));
    on(ids.action, Lasting(sneeze.action, {.effect = spray, .point = ids.point, .show = Crumpled}));
    on(ids.end, Lasting(sneeze.end, {.show = Crumpled}));
    for (const int S : {ids.up, ids.down, ids.middle, ids.left, ids.right})
        if (S >= 0) on(S, {.enter = Wipe, .show = Crumpled});
}

// ---- bubbles

constexpr struct {
    int rest, first, last;
    float time;
} wand{1, 2, 3, 0.05f};

bool Blows(int S) {
    static const States blowing =
        under(all(&Posture::bubbles, phase.action), _id.run.blow_Bubble.action, climb.front.Blow_Bubble__Action);
    return blowing(S);
}

// The mixed bottle has all colours but white. What is no bottle has yellow ones.
int Bubble(int Handheld_Id) {
    constexpr auto& bottle = handheld_id.bottle_Bubble;
    constexpr int colors = count_of<Effect_Ids::Size_>;
    const int color = Handheld_Id == bottle._color ? random_int(0, colors - 1)
                      : in(bottle, Handheld_Id)    ? Handheld_Id - bottle.yellow
                                                   : 0;
    return effect.bubble.size_1.yellow + colors * random_int(0, 3) + color;
}

void Bubbles__Frame(Actor& actor) { Blow_Bubble__Effect(actor, posture_of(actor.state).bubbles.point); }

// ---- a whistle: the pea jumps, and each time a note comes out

void Whistle__Show(Actor& actor) {
    const bool blown = actor.state == posture_of(actor.state).whistle.action && actor._sprite.step == 1;
    if (Holds(actor, can_Do.whistle))
        Character__Sprite__Handheld__Setup::Whistle(actor.image, actor.Handheld__Id(), actor.state, blown ? 2 : 1);
}
void Whistle__Step(Actor& actor) {
    if (actor._sprite.step != 1) return;
    const Posture& posture = posture_of(actor.state);
    if (posture.is(Posture::seat_Front)) actor.Effect(effect.whistle.front, posture.whistle.point);
    else actor.Effect__Direction(effect.whistle.side, posture.whistle.point);
}

}  // namespace

void Blow_Bubble__Begin(Actor& actor) {
    if (!Blows(actor.state_Prev)) actor.__state._blow_Bubble = {.step = wand.first};
}
void Blow_Bubble__Show(Actor& actor) {
    if (!Holds(actor, can_Do.blow_Bubble)) return;
    Held::Blow_Bubble_Handheld_Sprite(actor.image, Blows(actor.state) ? actor.__state._blow_Bubble.step : wand.rest);
}
void Blow_Bubble__Effect(Actor& actor, Vec2 Pos) {
    auto& [step, timer] = actor.__state._blow_Bubble;
    if (!Blows(actor.state)) return;
    timer.state += frame_time();
    if (!Timers::Term_Timer_Step_Loop(step, wand.first, wand.last, timer.sprite, wand.time, true)) return;
    Blow_Bubble__Show(actor);
    if (step != wand.last) return;
    for (int i = 0; i < 2; ++i) actor.Effect__Direction(Bubble(actor.Handheld__Id()), Pos);
    actor.Sound(se.bubble);
}

void Breath__Looks(Looks& on) {
    on(term.common.Smell_Flower, {.steps = 1, .period = 4, .enter = Smell, .frame = Smell__Frame});

    for (const Posture& posture : postures)
        if (posture.sneeze.action >= 0) Sneeze(on, posture);

    on(all(&Posture::bubbles, phase.ready), Lasting(0.3f, {.sound = se.inhale, .show = Blow_Bubble__Show}));
    on(all(&Posture::bubbles, phase.action),
       {.enter = Blow_Bubble__Begin, .show = Blow_Bubble__Show, .frame = Bubbles__Frame});
    on(all(&Posture::bubbles, phase.end), {.show = Blow_Bubble__Show});

    on(all(&Posture::whistle, phase.ready), Lasting(0.2f));
    on(all(&Posture::whistle, phase.action),
       {.steps = 2, .period = 0.05f, .step = Whistle__Step, .show = Whistle__Show});
    on(all(&Posture::whistle, phase.end), Lasting(1, {.show = Whistle__Show}));
}
