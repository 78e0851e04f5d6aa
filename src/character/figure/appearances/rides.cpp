/*
 * Matches riding states with a pose and a Shape, and has Off applied to every shape used. Rides()
 * picks a helper by kind of mount: Jolting or Animal for animals, Bicycle, Motor and Car for
 * vehicles. The helpers put the whole branch first and then the exceptions.
 */
#include "character/figure/appearances/shape.h"

// On animals and vehicles. Both hands are needed there.
namespace appearances {

namespace {

constexpr Shape aside = side.Off(), ahead = standard.Off();
// The first set of poses serves pig, sheep and alpaca, the second cow, deer and horse.
constexpr auto& low = pose.animal._1;
constexpr auto& high = pose.animal._2;

// Whatever is not named here is done sitting still.
void Animal(const auto& S, const auto& P, Ids Side_Run, Ids Standard_Run) {
    put(S, P.side.idle, aside);
    pair(S.climb, pose.special.climb, back_Up.Off());
    put(S.side.hold, P.side.hold, aside);
    put(Side_Run, P.side.run, aside);
    put(S.standard, P.standard.idle, ahead);
    put(S.standard.hold, P.standard.hold, ahead);
    put(Standard_Run, P.standard.run, ahead);
    put(S.action, pose.animal.action, aside);
    pair(S.jump, P.jump, aside);
}

// On these one holds tight even at a walk.
void Jolting(const auto& S, const auto& P) {
    Animal(S, P, S.side.run, S.standard.run);
    // This has to follow Animal, whose first put covers all of S with the idle pose.
    for (const int state : {S.side.walk, S.swim.normal, S.swim.fast}) put(state, low.side.hold, aside);
}

void Bicycle(const auto& S, const auto& P, const Shape& shape) {
    put(S, P.normal, shape);
    put(S.lean, P.lean, shape);
    // Braking shares the leaning pose.
    put(S.brake, P.lean, shape);
    put(S.jump, P.jump, shape);
}

// Parked and Turbo are passed in since not each vehicle has both poses: the car seen in standard
// view parks in its normal pose, and the motorcycle there uses normal for turbo.
void Motor(const auto& S, const auto& P, int Parked, int Turbo, const Shape& shape) {
    put(S, P.normal, shape);
    put(S.idle.ground, Parked, shape);
    put(S.operate.turbo, Turbo, shape);
    put(S.jump, P.jump, shape);
}

void Car() {
    const auto& S = _id.car.side;
    const auto& P = pose.car.side;
    put(S, P.forward.normal, aside);
    put(S.idle.ground, P.idle, aside);
    put(S.operate.forward.turbo, P.forward.turbo, aside);
    // Going backward turns the shape to ahead even in the side view, and so does the backward jump
    // below.
    pair(S.operate.backward, P.backward, ahead);
    put(S.jump, P.forward.jump, aside);
    put(S.jump.backward, P.backward.jump, ahead);
    Motor(_id.car.standard, pose.car.standard, pose.car.standard.normal, pose.car.standard.turbo, ahead);
    put(_id.car.action, pose.car.action, aside);
}

}  // namespace

void Rides() {
    Jolting(_id.pig, low);
    Jolting(_id.sheep, low);
    Jolting(_id.cow, high);
    Jolting(_id.deer, high);
    Animal(_id.alpaca, low, _id.alpaca.side.run, _id.alpaca.standard.run);
    Animal(_id.horse, high, _id.horse.side.gallop, _id.horse.standard.gallop);
    put(_id.horse.roar.start, pose.horse.roar[0], aside);
    put(_id.horse.roar.loop, pose.horse.roar[3], aside);
    put(_id.horse.roar.end, pose.horse.roar[2], aside);

    Bicycle(_id.bicycle.side, pose.bicycle.side, aside);
    Bicycle(_id.bicycle.standard, pose.bicycle.standard, ahead);
    put(_id.bicycle.action, pose.bicycle.action, aside);

    const auto& bike = pose.motorcycle;
    Motor(_id.motorcycle.side, bike.side, bike.side.idle, bike.side.turbo, aside);
    Motor(_id.motorcycle.standard, bike.standard, bike.standard.idle, bike.standard.normal, ahead);
    put(_id.motorcycle.action, bike.action, aside);
    Car();
}

}  // namespace appearances
