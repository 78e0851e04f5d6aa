/*
 * Moves a die from one roll to the next. Lift and Throw start it, Advance tumbles it frame by
 * frame until it returns true, and then the caller has to call Land with a landing, which Roll
 * draws. After Land, Advance only turns it to its last angle and lets it lie.
 */
#include "ui/games/die.h"

#include <cmath>

#include "engine/random.h"

namespace {

constexpr float gravity = -1100, tumble_Time = 0.075f, settle_Time = 0.1f, patience = 5;
constexpr float tilt = 15, spin = 30;

// clang-format off
constexpr Ludo_Die::Faces orientations[Ludo_Die::orientation_Number] = {
    {"1", "2_1", "3_1"},   {"1", "3_2", "5"},     {"1", "4", "2_2"},     {"1", "5", "4"},
    {"2_1", "3_1", "1"},   {"2_1", "4", "6_2"},   {"2_2", "1", "4"},     {"2_2", "6_2", "3_2"},
    {"3_1", "1", "2_1"},   {"3_1", "6_1", "5"},   {"3_2", "2_2", "6_1"}, {"3_2", "5", "1"},
    {"4", "1", "5"},       {"4", "2_2", "1"},     {"4", "5", "6_1"},     {"4", "6_1", "2_1"},
    {"5", "1", "3_2"},     {"5", "3_1", "6_2"},   {"5", "4", "1"},       {"5", "6_2", "4"},
    {"6_1", "2_1", "4"},   {"6_1", "5", "3_1"},   {"6_2", "3_2", "2_2"}, {"6_2", "4", "5"},
};
// clang-format on

}  // namespace

Ludo_Die::Faces Ludo_Die::Shown() const { return orientations[orientation]; }

Ludo_Die::Landing Ludo_Die::Roll() {
    const float to = random_float(-tilt, tilt);
    // It ends within 15 degrees and gets there by a turn of 30: to 10 it comes from 40 or from
    // -20.
    return {to + (random_int(0, 2) ? spin : -spin), to, random_int(4, 6), random_int(0, orientation_Number)};
}

void Ludo_Die::Lie(const Landing& how) {
    state = idle;
    landing = how;
    y = timer = 0;
    angle = how.to;
    pose = how.pose;
    orientation = how.orientation;
}

void Ludo_Die::Agree(const Ludo_Die& Other) {
    // Both sides compare, and the lower number stays: of 7 and 3, the one with 7 takes over 3 and
    // the other keeps it.
    if (state == idle && Other.state == idle && Other.orientation < orientation)
        Lie({.orientation = Other.orientation});
}

void Ludo_Die::Lift() {
    state = held;
    timer = 0;
    angle = random_float(-tilt, tilt);
    pose = random_int(2, 4);
}

void Ludo_Die::Throw(int State, float Speed) {
    state = State;
    speed = Speed;
    grounded = false;
    timer = tumble = 0;
}

void Ludo_Die::Land(const Landing& how) {
    // Goes first, as it sets the state to idle and the angle to the final one; both are then put
    // back for the last turn.
    Lie(how);
    state = settling;
    angle = how.from;
}

bool Ludo_Die::Advance(float Seconds) {
    if (state == idle || state == held) return false;
    timer += Seconds;
    if (state == settling) {
        // Held at 1, so that a long frame does not turn it too far.
        angle = std::lerp(landing.from, landing.to, std::fmin(timer / settle_Time, 1.f));
        if (timer >= settle_Time) state = idle;
        return false;
    }
    if (!grounded) {
        y += speed * Seconds;
        if (y > 0 || speed <= 0) speed += gravity * Seconds;  // from below it rises at an even pace
        // Both are needed: a die thrown from below is under 0 at first, but still rising.
        grounded = speed <= 0 && y <= 0;
    }
    if (grounded) y = 0;
    if ((tumble += Seconds) >= tumble_Time) {
        // The rest is kept, so the changes stay evenly timed.
        tumble -= tumble_Time;
        angle = random_float(-spin, spin);
        pose = random_int(1, pose_Number + 1);
        orientation = random_int(0, orientation_Number);
    }
    // A thrown die lands when it touches down. An awaited one tumbles on in place until its
    // landing is known, or for 5 seconds at most.
    return state == thrown ? grounded : timer >= patience;
}
