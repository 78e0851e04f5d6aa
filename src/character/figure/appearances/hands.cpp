/*
 * Matches character states in _id with a pose and a Shape for greeting, kissing, slapping,
 * gesturing, covering the face and going hand in hand. Hands() is the way in from outside: it puts
 * single states itself and passes repeated patterns to the helpers, which need a branch of _id and
 * a pose branch with the members they name. A broad state is put before the narrower ones inside
 * it, and that order has to stay.
 */
#include "character/figure/appearances/shape.h"

// What empty hands do.
namespace appearances {

namespace {

// Walking down takes P.front whole, while standing still on the way down takes just its element 2.
// The leader and the led both come through here, so their branches need the same up, down.idle and
// down.walk.
void Stairs(const auto& S, const auto& P) {
    put(S.up, P.back, back_Up.Off());
    put(S.down.idle, P.front[2], front.Off());
    put(S.down.walk, P.front, front.Off());
}

// Who is led chooses only where to look.
void Led(const auto& S, const auto& P) {
    // One pose serves three directions: way itself is put first, then up and front get their own
    // shapes. change receives no pose or shape, just the states and a member function, so it has
    // to run after the puts. For S.idle the upward look is thus up.Off() and then Idle; without a
    // third argument the function is Off once more.
    const auto looks = [](const auto& way, Ids Pose, Shape (Shape::*word)() const = &Shape::Off) {
        put(way, Pose, standard.Off());
        put(way.up, Pose, up.Off());
        put(way.front, Pose, side.Off());
        change(way, word);
    };
    looks(S.idle, P.idle, &Shape::Idle);
    put(S.shake, P.idle, standard.Idle().Off());
    looks(S.run, P.run);
    Stairs(S.stair, P.walk);
    looks(S.jump, P.jump);
    looks(S.fly, P.fly);
}

void Hand_In_Hand() {
    const auto& S = _id.hand_In_Hand;
    const auto& P = pose.hand_In_Hand;
    const Shape ahead = standard.Off();
    put(S.greet, P.greet, ahead);

    const auto& leader = S.front._front;
    put(leader.idle, P.front.idle, ahead.Idle());
    put(leader.run, P.front.run, ahead);
    Stairs(leader.stair, P.front.walk);
    pair(leader.jump, P.front.jump, ahead);
    put(leader.fly, P.front.fly, ahead);
    put(leader.action.standard, P.front.action.standard, ahead);
    put(leader.action.up, P.front.action.up, back_Up.Off());

    put(S.front.back, P.back.idle, ahead.Idle());
    put(S.front.back.run, P.back.run, ahead);
    put(S.front.back.jump, P.back.jump, ahead);
    put(S.front.back.fly, P.back.fly, ahead);

    Led(S.middle, P.middle);
    Led(S.back, P.back);
    // Led puts no greeting, so the one at the back gets it here.
    put(S.back.greet, P.back.greet, ahead);
}

// Off is added here, so callers pass their shapes without it. Blown serves both the action and the
// combo, Ready just the state before them.
void Air_Kiss(const auto& S, const auto& P, const Shape& Ready, const Shape& Blown) {
    put(S, P.action, Blown.Off());
    put(S.ready, P.ready, Ready.Off());
    put(S.combo, P.combo, Blown.Off());
}

// The puts for left and right follow the pair, so these two end with standard whatever the pair
// gave them.
void Gesture(const Character__State__Id::Gesture_& S, const Pose_Ids::Gesture_& P) {
    pair(S, P, front);
    put(S.left, P.left, standard);
    put(S.right, P.right, standard);
}

void Gestures() {
    const auto& S = _id.gesture;
    const auto& P = pose.gesture;
    Gesture(S.victory, P.victory.standard);
    Gesture(S.like, P.like.standard);
    Gesture(S.dislike, P.dislike.standard);
    Gesture(S.ok, P.ok.standard);
    Gesture(S.heart, P.heart.standard);
    Gesture(S.fist, P.fist.standard);
    Gesture(S.horns, P.horns.standard);
    Gesture(S.i_Love_You, P.i_Love_You.standard);
    Gesture(S.revolution, P.revolution.standard);
    Gesture(S.vulcan_Salute, P.vulcan_Salute.standard);
    Gesture(S.five_Demands_Not_One_Less, P.five_Demands_Not_One_Less.standard);
}

void Together(const auto& S, const auto& P) {
    put(S.ready, P.ready, standard);
    put(S.middle, P.middle, standard);
    // Up borrows the middle pose and differs from it in the shape alone.
    put(S.up, P.middle, up);
    put(S.down, P.down, standard);
}

void Cover(const Character__State__Id::Front__Left__Right_& S, const Pose_Ids::Front_Left_Right_& P) {
    pair(S, P, standard);
    put(S.front, P.front, front);
}

}  // namespace

void Hands() {
    put(_id.action.standard, pose.action.standard, standard.Common(common.action.large));
    put(_id.action.carry, pose.action.carry, standard);
    put(_id.action.up, pose.action.up, back_Up.Right().Common(common.action.large));
    Eat(_id.eat__Tile, pose.eat__Tile);
    put(_id.greet.standard, pose.greet.standard, standard);
    put(_id.greet.front, pose.greet.front, front);
    Hand_In_Hand();

    Kiss(_id.kiss);
    Air_Kiss(_id.air_Kiss.side, pose.air_Kiss.side.standard, side, kiss);
    Air_Kiss(_id.air_Kiss.front, pose.air_Kiss.front.standard, front, front.Asleep().Mouth(mouths.piss));
    Slap__Exert(_id.slap.exert, pose.slap.exert);
    Slap__Bear(_id.slap.bear, pose.slap.bear.standard, side.Idle(), standard.Idle());
    Clapping(_id.clapping, pose.clapping.standard, standard);
    pair(_id.rock_Paper_Scissors, pose.rock_Paper_Scissors.standard, standard.Off());
    Gestures();
    pair(_id.posture.tilt_Head, pose.posture.tilt_Head.standard, front);

    const auto& palm = pose.together.palm.standard;
    Together(_id.together.fist, pose.together.fist.standard);
    Together(_id.together.palm, palm);
    put(_id.together.palm.left, palm.left, standard);
    put(_id.together.palm.right, palm.right, standard);

    const auto& ears = pose.cover.ears.standard;
    Cover(_id.cover.mouth, pose.cover.mouth.standard);
    // Ears bypass Cover because their shapes differ: all three are Asleep, and the right one is
    // built on side instead of standard.
    put(_id.cover.ears.standard, ears.standard, standard.Asleep());
    put(_id.cover.ears.left, ears.left, standard.Asleep());
    put(_id.cover.ears.right, ears.right, side.Asleep());
    Cover(_id.cover.eyes, pose.cover.eyes.standard);
    Cover(_id.cover.right_Eye, pose.cover.right_Eye.standard);

    put(_id.fart.ready, pose.fart.standard.ready, standard.Strained().Off());
    put(_id.fart.action, pose.fart.standard.action, standard.Mouth(mouths.piss).Off());

    put(_id._throw.charge, pose._throw.charge, standard.Off());
    put(_id._throw.action.standard, pose._throw.action.standard, side.Off());
    put(_id._throw.action.up, pose._throw.action.up, side.Off());
}

}  // namespace appearances
