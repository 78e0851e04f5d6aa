// What empty hands show: waving, clapping, signs and poses. And the fart.
#include "audio/sound.h"
#include "character/looks/shared.h"
#include "character/posture.h"
#include "character/sides.h"
#include "character/states/rules_hand.h"
#include "render/effects/manager.h"

namespace {

constexpr auto& se = _Sound::_id.se;
constexpr auto& effect = Effect__Manager::_id;

// ---- waving: a step is one wave

void Wave(Actor& actor) {
    // timer / time is the part of the step that has gone by, from 0 to 1. The fast waves therefore
    // run through the same curve, only in their shorter period.
    actor.image.arms[side::left].upper.root.angle(hand.greet.at(actor._sprite.timer / actor._sprite.time));
}

// ---- clapping: the hands hurry in the middle, and meet in the last step

constexpr int clap_Steps = 5;

// Steps 2 and 3 last time._2, the others time._1. Step 1 keeps the picture of the state; from then
// on the offset is the step itself, held at 4, so steps 1 to 5 show +0, +2, +3, +4, +4.
void Clap__Show(Actor& actor) {
    constexpr auto& time = hand._clapping._time.action;
    const int step = actor._sprite.step;
    actor._sprite.time = step == 2 || step == 3 ? time._2 : time._1;
    if (step > 1) actor.Image__Set(actor.image_State + std::min(step, clap_Steps - 1));
}
// Runs at a change of step, and does nothing before step 5: one sound and one effect for each run
// of the look.
void Clap(Actor& actor) {
    if (actor._sprite.step < clap_Steps) return;
    actor.Effect(effect.clapping, posture_of(actor.state).clap.point);
    actor.Sound(se.clappings[random_int(0, std::size(se.clappings))]);
}

// ---- rock, paper, scissors: the fist is shaken between two poses, and stops in either

bool Shaken(int S) {
    // Empty for a posture without the game, so it is tested before the id behind it is read.
    const auto& signs = posture_of(S).rock_Paper_Scissors;
    return signs && S == signs->id.ready.animation;
}
// The raised flag outlives the shaking state. It is cleared on entry from anywhere else, so that a
// fist that was just shaken stays in the pose it had.
void Fist(Actor& actor) {
    if (!Shaken(actor.state_Prev)) actor.__state._rock_Paper_Scissors.raised = false;
}
// Used for both enter and step: the pose flips once on entry and again at the change of step.
void Fist__Shake(Actor& actor) { actor.__state._rock_Paper_Scissors.raised ^= true; }
void Fist__Show(Actor& actor) {
    // Both flags count as 0 or 1. Shaken, the picture is image_State - 1 or image_State; held
    // still, it is image_State or image_State + 1.
    actor.Image__Set(actor.image_State - Shaken(actor.state) + actor.__state._rock_Paper_Scissors.raised);
}

// The whole group gets the sound and effect first, then the two ready states get looks of their
// own. Keep the broad call before the narrow ones.
void Signs(Looks& on, const Posture::Signs& Signs_) {
    const auto& [id, point] = Signs_;
    on(id, {.sound = se.rock_Paper_Scissors, .effect = effect.rock_Paper_Scissors, .point = point});
    on(id.ready._static, {.enter = Fist, .show = Fist__Show});
    on(id.ready.animation, {.steps = 2,
                            .period = hand._rock_Paper_Scissors._time.ready_Animation,
                            .enter = Fist__Shake,
                            .step = Fist__Shake,
                            .show = Fist__Show});
}

}  // namespace

// This goes on with the look's clock, which stands still in the last step.
void Strain(Actor& actor) {
    constexpr auto& shake = hand._fart.shake;
    if (actor._sprite.step == 1) return;
    // One shake there and back takes 2 * shake.time. At 2.5 shake times the remainder is 0.5, so
    // the body is back; at 3.5 it is 1.5, so it is forward.
    const bool back = std::fmod(actor._sprite.timer, 2 * shake.time) < shake.time;
    actor.image_Pivot.at({back ? -shake.position_Offset : shake.position_Offset, 0});
    actor._sprite.timer += frame_time();
}

void Gesture__Looks(Looks& on) {
    constexpr auto& wave = hand._greet.animation;
    on(_id.greet, {.steps = 2, .period = wave.time, .show = Wave, .frame = Wave});
    on(under(_id.greet.standard.fast, _id.greet.front.fast),
       {.steps = 2, .period = wave.time / wave.speed, .show = Wave, .frame = Wave});

    // The period is the length of the first step; Clap__Show then sets the time by the step.
    on(all(&Posture::clap, phase.action),
       {.steps = clap_Steps, .period = hand._clapping._time.action._1, .once = true, .step = Clap, .show = Clap__Show});
    on(all(&Posture::clap, phase.end), Lasting(hand._clapping._time.end));

    for (const Posture& posture : postures)
        if (posture.rock_Paper_Scissors) Signs(on, *posture.rock_Paper_Scissors);

    // A pose rustles as it leaves the middle.
    constexpr auto& palm = _id.together.palm;
    constexpr auto& kneeling = _id.kneel.together;
    on(under(_id.gesture, _id.posture, _id.together.fist.down, palm.down, palm.left, palm.right, kneeling.fist.down,
             kneeling.palm.down),
       {.sound = se.sit});
    // The stride is the size of one Gesture_, so S meets the first state of each gesture, its
    // middle. The empty look takes the rustle away again, so this loop has to follow the call
    // above.
    for (int S = first_of(_id.gesture); S <= last_of(_id.gesture); S += count_of<Character__State__Id::Gesture_>)
        on(S, {});
    on(under(_id.together.fist.ready, palm.ready), Lasting(Constants::time_Interval_Action));
    on(under(kneeling.fist.ready, kneeling.palm.ready), Lasting(0.1f));

    on(under(_id.fart.ready, _id.squat.fart.ready), Lasting(hand._fart._time.charge, {.frame = Strain}));
    on(under(_id.fart.action, _id.squat.fart.action), Lasting(hand._fart._time.action, {.sound = se.fart}));

    on(boards, {.sound = se.pick});
}
