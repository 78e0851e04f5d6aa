/*
 * Turns a figure, told as points for the waist, hands and feet, into bone lengths and angles for
 * its arms and legs. `solve` works on its own copy: `lunge` shifts it and fills in missing feet,
 * then the angle of the hips is fixed and the limbs are worked out side by side. `lunge` has to
 * come first, since the legs read the feet without checking for them. Arms and legs share `bend`,
 * which finds the elbow or knee, and a limb stretched too far adds to the fault text.
 */
#include "content/tables/poses/joints.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace poses {

namespace {

constexpr float degree = std::numbers::pi_v<float> / 180;
constexpr float least_stretch = 0.5f, most_stretch = 1.75f, torso_edge = 2.75f;
constexpr float shoulder_x[] = {2.5f, 2, 0.5f, 2.5f}, hip_x[] = {1.5f, 1.5f, 0.5f, 1.5f};  // by view

float length(Vec2 v) { return std::hypot(v.x, v.y); }
float heading(Vec2 v) { return std::atan2(v.y, v.x) / degree; }
Vec2 toward(float angle) { return {cosine(angle), sine(angle)}; }
Vec2 turned(Vec2 v, float angle) { return toward(angle) * v.x + toward(angle + 90) * v.y; }
// Right is -1 and left is 1, but from the back they swap.
float outward(const Figure& figure, int side) { return (side == 0) == (figure.view == back) ? 1 : -1; }

// The headings of two bones that span a gap, with the joint between them on the side that `bulge` points to.
std::pair<float, float> bend(Vec2 gap, float upper, float lower, Vec2 bulge) {
    // A span of zero would divide by zero below.
    const float span = std::max(length(gap), 0.01f);
    // Law of cosines, for the angle between the gap and the first bone. Two bones of 2 over a gap
    // of (2, 0) give (4 + 4 - 4) / 8 = 0.5, so 60 degrees; a bulge of (0, 1) then makes the
    // headings 60 and -60.
    const float spread = (upper * upper + span * span - lower * lower) / (2 * upper * span);
    const float way = gap.x * bulge.y - gap.y * bulge.x >= 0 ? 1 : -1;
    // The clamp lays the bones straight along a gap too long for them, where acos would give NaN.
    const float first = heading(gap) + way * std::acos(std::clamp(spread, -1.f, 1.f)) / degree;
    return {first, heading(gap - toward(first) * upper)};
}

Hand resting(const Figure& figure, float out) {
    const float shoulder = shoulder_x[figure.view];
    switch (figure.idle) {
        case Idle::droop: return {out * (shoulder + 1.4), -1.2};
        case Idle::pocket: return on_hip(out * (shoulder + 1) + 0.3, 0);
        case Idle::slim: return {out * (shoulder + 2.8), 0.6};
        case Idle::kimono:
            // Both hands lie toward +x, 1.6 apart, not one on each side.
            if (figure.view == standard || figure.view == side) return {shoulder + 0.7 + out * 0.8, 0};
            return {out * 3.2, -0.6};
        default: return {out * (shoulder + 2.4), -0.4};
    }
}

// Standing, the foot ahead steps out and the other heel comes up; seated, the body leans.
void lunge(Figure& figure) {
    // Read before the feet are filled in: only a figure without feet of its own gets a raised
    // heel.
    const bool stands = !figure.feet;
    if (stands) {
        const double apart = figure.view == side ? 1 : figure.close ? 1 : 1.5;
        figure.feet = Feet{{outward(figure, 0) * apart, 1}, {outward(figure, 1) * apart, 1}};
    }
    const float by = figure.lunge;
    if (figure.seen != whole) {
        figure.waist.x += by * 0.7f;  // the edge that hides the rest of the body is level
        return;
    }
    // Negative angles lean toward +x: a lunge of 2 leans a standing figure by -8 and lowers its
    // waist by 0.3.
    figure.lean -= by * (figure.seated ? 7 : 4);
    figure.waist += figure.seated ? Vec2{by * 0.3f, 0} : Vec2{by, -0.15f * std::abs(by)};
    for (Foot* foot : {&figure.feet->right, &figure.feet->left}) {
        // The foot on the side of the lunge leads: for a positive one the left, or the right from
        // the back.
        const bool leads = (foot == &figure.feet->left) == ((by > 0) != (figure.view == back));
        foot->at.x += by * (figure.seated ? 0.3f : leads ? 1.15f : 0.5f);
        // At a lunge of 2 this foot has moved 1 ahead, goes back 0.6 and tips onto its toe.
        if (!leads && stands && by >= 2) *foot = on_the_ground(foot->at.x - 0.3f * by, -25);
    }
}

void solve_arm(Joints& joints, int side) {
    const Figure& figure = joints.figure;
    Limb& arm = joints.arms[side];
    Hand& hand = joints.hands[side];
    arm.out = outward(figure, side);
    arm.far = side == 1 && (figure.view == standard || figure.view == poses::side);
    arm.root = {arm.out * shoulder_x[figure.view], 2};
    hand = side == 0 ? figure.right : figure.left;
    if (hand.reach == Reach::resting) hand = resting(figure, arm.out);
    // Comes after the root is set: the shoulder stays on its own side while the arm points toward
    // +x.
    if (hand.ahead) arm.out = 1;

    const float at_rest = arm.out > 0 ? 0 : 180;
    if (hand.reach != Reach::placed) {
        arm.upper = arm.lower = 2;
        // A swung hand holds the arm's angle in `turn` and its length in `at.x`; otherwise the arm
        // slopes 20 degrees down on either side.
        arm.upper_angle = hand.reach == Reach::swung ? hand.turn : -20 * arm.out;
        if (hand.reach == Reach::swung) {
            arm.upper = arm.lower = hand.at.x / 2;
            if (arm.out > 0) arm.root.x = std::min(arm.root.x + 1.5f, torso_edge);
        }
        arm.heading = at_rest + arm.upper_angle + figure.lean + figure.turn;
        hand.turn = 0;
        return;
    }
    // For a long reach the shoulder goes along: far across the body, a little out of it.
    Vec2 gap = turned(hand.at, -figure.lean) - arm.root;
    const float room = figure.view == poses::side || gap.x * arm.out < 0 ? 2.5f : 1.5f;
    const float natural = 2 * arm_bone + wrist_to_palm;
    // A gap of 5.5 is 2 over the natural 3.5, so the shoulder slides 1.1 and leaves 4.4.
    const Vec2 slide = toward(heading(gap)) * std::clamp((length(gap) - natural) * 0.55f, 0.f, room);
    arm.root += slide;
    gap -= slide;
    arm.sunk = std::max(std::abs(arm.root.x) - torso_edge, 0.f);
    // An arm this thick can't fold without a tangle of outlines: for a near point it bends a little and is
    // foreshortened.
    const float straight = (length(gap) - wrist_to_palm) / (2 * arm_bone);
    // That 4.4 gives (4.4 - 0.5) / 3 = 1.3, a straight arm with bones of 1.95. A gap of 2 gives
    // 0.5, raised to 0.54, which leaves a slight bend.
    const float stretch = std::max(straight, std::clamp(straight * (hand.akimbo ? 1.3f : 1.08f), least_stretch, 1.f));
    if (stretch > most_stretch) joints.fault += " an arm is stretched " + std::to_string(stretch) + " times;";
    arm.upper = arm.lower = arm_bone * stretch;
    const Vec2 elbow = hand.akimbo ? Vec2{arm.out, 0.3f} : Vec2{arm.far ? -0.3f : arm.out * 0.3f, -1};
    // The palm has to land on the point, not the wrist, so the lower bone counts as longer here.
    const auto [first, second] = bend(gap, arm.upper, arm.lower + wrist_to_palm, elbow);
    arm.upper_angle = first - at_rest;
    arm.lower_angle = second - first;
    arm.heading = second + figure.lean + figure.turn;
}

void solve_leg(Joints& joints, int side) {
    const Figure& figure = joints.figure;
    const Foot& foot = side == 0 ? figure.feet->right : figure.feet->left;
    const bool profile = figure.view == standard || figure.view == poses::side;
    Limb& leg = joints.legs[side];
    leg.out = outward(figure, side);
    leg.far = side == 1 && profile;
    leg.root = {leg.out * std::min(hip_x[figure.view], figure.close ? 1 : figure.hips), -0.5f};

    const Vec2 gap = turned(foot.at - figure.waist, -joints.hips) - leg.root;
    // Only these legs may be drawn short, down to a fifth; others keep their full length and bend.
    const bool shortens = figure.knees == Knees::foreshortened || (!profile && figure.knees == Knees::ahead);
    const float stretch = std::max(length(gap) / (figure.thigh + figure.shin), shortens ? 0.2f : 1);
    if (stretch > most_stretch && figure.seen == whole)
        joints.fault += " a leg is stretched " + std::to_string(stretch) + " times;";
    leg.upper = figure.thigh * stretch;
    leg.lower = figure.shin * stretch;
    if (figure.one_bone && side == 1) {
        // Not zero, since `bend` divides by it.
        leg.upper = 0.01f;
        leg.lower = std::min(length(gap), leg_bone * 2);
    }
    // A quarter turn from the gap: when the leg points down, the knee goes toward +x.
    const Vec2 knee = figure.knees == Knees::apart ? Vec2{leg.out, 0.5f} : turned(gap, 90);
    const auto [first, second] = bend(gap, leg.upper, leg.lower, knee);
    leg.upper_angle = first + 90;
    leg.lower_angle = second - first;
    leg.heading = second + joints.hips + figure.turn;
    joints.toes[side] = foot.toe * (profile ? 1 : leg.out) + figure.turn;
}

}  // namespace

float cosine(float degrees) { return std::cos(degrees * degree); }
float sine(float degrees) { return std::sin(degrees * degree); }
Foot on_the_ground(float x, float toe) { return {x, cosine(toe) + sine(toe) * (toe < 0 ? -2 : 1.2f), toe}; }
Cape wind(int step) { return static_cast<Cape>(wind_1 + step % 4); }

Joints solve(Figure figure) {
    const bool stands = !figure.feet;
    lunge(figure);
    // A head that is turned a little only looks frayed: it dips.
    if (std::abs(figure.nod) < 6) {
        // So -4 becomes a dip, while -2 and 4 vanish.
        if (figure.nod <= -3) figure.head.y -= 0.25f;
        figure.nod = 0;
    }
    const bool level_hips = figure.seated && figure.view == side;
    Joints joints{figure, figure.tilt + (level_hips ? 0 : figure.lean * 0.5f)};
    for (int side : {0, 1}) {
        solve_arm(joints, side);
        solve_leg(joints, side);
    }
    // Feet that the rules gave are exempt, as they may well be off the ground.
    if (stands && std::min(figure.feet->right.at.y, figure.feet->left.at.y) != 1) joints.fault += " it floats;";
    return joints;
}

}  // namespace poses
