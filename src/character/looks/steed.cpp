#include "character/steed.h"

#include "audio/sound.h"
#include "character/looks/shared.h"
#include "character/mount.h"
#include "character/poses/ids.h"
#include "character/states/hooves.h"
#include "character/states/rules_hand.h"
#include "character/states/term.h"
#include "objects/herd/grazer.h"

// Rider and animal go through the same steps.
namespace {

using herd::Grazer;
using herd::Pose;
using steed::Gait;
using steed::Pace;
using steed::pace_of;
using Feet = steed::Row::Feet;
using Calls = steed::Row::Calls;

constexpr auto& se = _Sound::_id.se;
constexpr float climb_Time = 0.3f, hoof_Quick = 0.1f, hoof_Held = 0.4f;
constexpr Range call_Pause{2, 8};

bool horse(Pace pace) { return pace.animal == herd::Animal::horse; }

// ---- what is seen

herd::Seen posed(Pace pace, int step) {
    const auto seen = [&](Pose side, Pose front) { return pace.front ? front : side; };
    switch (pace.gait) {
        case Gait::look: return {seen(Pose::look, Pose::look_Front)};
        case Gait::paw_Start: return {Pose::paw, std::min(step, 2)};
        case Gait::paw: return {Pose::paw, step < 3 ? step + 2 : 2};
        case Gait::paw_End: return {Pose::paw};
        case Gait::rear_Start: return {Pose::rear_Start, std::min(step, 4)};
        case Gait::rear: return {Pose::rear, step};
        case Gait::rear_End: return {Pose::rear_End, std::min(step, 3)};
        case Gait::walk:
            return {horse(pace) ? seen(Pose::trot, Pose::trot_Front) : seen(Pose::walk, Pose::walk_Front), step};
        case Gait::run: return {seen(Pose::run, Pose::run_Front), step};
        case Gait::swim_Idle:
        case Gait::swim:
        case Gait::swim_Fast: return {Pose::swim, step};
        case Gait::jump_Up: return {Pose::jump_Up, step};
        case Gait::jump_Middle: return {Pose::jump_Middle, step};
        case Gait::jump_Down: return {Pose::jump_Down, step};
        default: return {seen(Pose::idle, Pose::idle_Front)};
    }
}

void Show(Actor& actor) {
    const Pace pace = pace_of(actor.state);
    const bool climbs = pace.climbs();
    herd::Seen look = posed(pace, actor._sprite.step);
    actor.Root__Position_Offset_2(climbs ? saddle_Climbing(pace.animal) : saddle(pace.animal, look.pose, look.frame));

    const bool rushes = pace.gait == Gait::run || pace.gait == Gait::jump_Down;
    if (rushes && Dressing__Manager::Term__Body__Back__Cape(actor.Body__Id()))
        actor.Image__Set(actor.image_State + look.frame - 1);
    if (pace.gait == Gait::rear_Start) actor.Image__Set(pose.horse.roar, look.frame - 1);
    if (pace.gait == Gait::rear_End) actor.Image__Set(pose.horse.roar, 3 - look.frame);

    Grazer* const animal = mount::ridden<Grazer>(actor);
    if (!animal) return;
    const auto& depths = _Sprite.depth.player.standard.images[actor._sprite.slot];
    animal->_Sprites_Depth(depths.objects_Backs);
    if (!climbs) look.rider = &depths;  // who climbs is before all of it
    if (pace.eyes) look.eyes = herd::Eyes::content;
    animal->Ride__Pose(look);
}

void Action__Show(Actor& actor) {
    Reach__Show(actor);
    Show(actor);
}

// ---- what is heard

bool soft(Pace pace) { return steed::row(pace.animal).running == Feet::soft; }

// Of its feet, or of the water; 0: none.
float beat_of(Pace pace) {
    if (pace.gait == Gait::walk) return horse(pace) ? 0.5f : 0.4f;
    if (pace.gait == Gait::run) return soft(pace) ? 0.2f : steed::row(pace.animal).running == Feet::hooves ? 0.5f : 0;
    return pace.gait == Gait::swim ? 1 : pace.gait == Gait::swim_Fast ? 0.5f : 0;
}

void Beat(Actor& actor, Pace pace) {
    const int step = actor.__state._run.step;
    if (pace.swims()) actor.Sound(se.river_Move);
    else if (pace.gait == Gait::run && !soft(pace)) actor.Sound(se.horse.gallop._1 + step - 1);
    else if (horse(pace)) actor.Sound(se.horse.trot._1 + step - 1);
    else Hoof__Sound__Footstep(actor.phy, step);
}

// Hooves keep their beat through a turn, and a voice its pause through a look.
void Begin(Actor& actor) {
    const Pace pace = pace_of(actor.state);
    const bool rode = term.special.objects.Animal(actor.state_Prev);
    const Pace before = rode ? pace_of(actor.state_Prev) : Pace{};
    if (beat_of(pace) > 0 && (before.gait != pace.gait || soft(pace))) {
        actor.__state._run = {1, 0};
        Beat(actor, pace);
    }
    const bool wades = pace.swims() && !before.swims() && steed::row(pace.animal).calls != Calls::always;
    Grazer* const animal = mount::ridden<Grazer>(actor);
    if (animal && (!rode || wades || (pace.gait == Gait::idle && !before.rests()))) animal->call.Init(call_Pause);
}

bool may_call(Pace pace) {
    const Calls calls = steed::row(pace.animal).calls;
    if (pace.gait == Gait::walk || pace.gait == Gait::run) return calls != Calls::at_Rest;
    if (pace.gait == Gait::action || pace.jumps()) return calls == Calls::always;
    return pace.gait == Gait::idle || pace.gait == Gait::look || pace.gait == Gait::hold || pace.swims();
}

void Sounds(Actor& actor) {
    const Pace pace = pace_of(actor.state);
    auto& [step, timer] = actor.__state._run;
    if (const float beat = beat_of(pace); beat > 0 && Timers::Term_Timer_Step_Loop(step, 1, 2, timer, beat, true))
        Beat(actor, pace);
    Grazer* const animal = mount::ridden<Grazer>(actor);
    if (animal && may_call(pace) && animal->call.Term__Due(call_Pause)) actor.Sound(animal->habits.calls.draw());
}

void Stride(Actor& actor) {
    if (actor._sprite.step == 2) actor.Sound(se.alpaca.run);
}

// ---- the horse's own

void Scrape(Actor& actor) {
    Horse__Sound__Leg(actor.phy, actor.__state.number);
    if (Grazer* const animal = mount::ridden<Grazer>(actor)) animal->swish.Flick();
}

// The horse counts its scrapes down, for the player's rule to end them.
void Paw__Step(Actor& actor) {
    actor._sprite.time = actor._sprite.step == 3 ? hoof_Held : hoof_Quick;
    if (actor._sprite.step == 1 && (--actor.__state.number != 0 || !actor.own)) Scrape(actor);
}

void Hoof__Lifted(Actor& actor) { actor._sprite.time = hoof_Held; }

void Rear__Step(Actor& actor) {
    if (actor._sprite.step == 4) actor._sprite.time = 0.1f;
}

State_Look clock_of(Pace pace) {
    const auto [frames, time] = cycle(pace.animal, posed(pace, 1).pose);
    switch (pace.gait) {
        case Gait::climb_Up: return Lasting(climb_Time);
        case Gait::climb_Down: return Lasting(climb_Time, {.sound = se.sit});
        case Gait::paw_Start:
            return {.steps = 3, .period = hoof_Quick, .once = true, .next = _id.horse.leg.loop, .step = Hoof__Lifted};
        case Gait::paw: return {.steps = 3, .period = hoof_Quick, .enter = Scrape, .step = Paw__Step};
        case Gait::paw_End: return Lasting(hoof_Quick);
        case Gait::action: return Reach__Look(hand._action.position.toggle.standard);
        case Gait::rear_Start: return {.steps = frames + 1, .period = time, .once = true, .step = Rear__Step};
        case Gait::rear: return {.steps = frames, .period = time, .sound = se.horse.roar};
        case Gait::rear_End: return {.steps = frames + 1, .period = time, .once = true};
        case Gait::walk: return {.steps = frames, .period = horse(pace) ? time : 0.1f};
        case Gait::swim_Idle: return {.steps = frames, .period = time * 2};
        case Gait::swim_Fast: return {.steps = frames, .period = time / 2};
        default: return {.steps = frames, .period = time};
    }
}

}  // namespace

void Steed__Looks(Looks& on) {
    for (int S = first_of(_id.pig); S <= last_of(_id.alpaca); ++S) {
        State_Look& look = on.of[S] = clock_of(pace_of(S));
        if (!look.enter) look.enter = Begin;
        look.show = pace_of(S).gait == Gait::action ? Action__Show : Show;
        look.frame = Sounds;
    }
    on.of[_id.alpaca.side.run].step = Stride;
}
