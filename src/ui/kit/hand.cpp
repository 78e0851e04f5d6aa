/*
 * Moves a hand through a looping list of timed beats. Point makes the sprite and chooses place,
 * side and pattern; _Update advances the beats and blends alpha and pressure between them; Put
 * turns the pressure into a position. A timer below 0 means the first fade-in, and `leaving`
 * overrides the beats until the hand is gone.
 */
#include "ui/kit/hand.h"

#include "core/global.h"
#include "core/manager.h"
#include "engine/frame.h"

namespace {

// Indexed by Side, in the order up, down, left, right. The lift is added in full when the hand is
// not pressed and drops to nothing at full pressure.
constexpr struct {
    Vec2 lift, from_Tip;
    float angle;
} sides[] = {{{0, 6}, {-1.5f, 8}, 180}, {{0, -6}, {1.5f, -8}, 0}, {{-6, 0}, {-8, -1.5f}, 270}, {{6, 0}, {8, 1.5f}, 90}};

// How the hand is when the step ends.
struct Beat {
    float time, pressed = 0, alpha = 1;
    bool crosses = false;  // to the other place
};
constexpr Beat rest{1}, press{0.1f, 1}, keep{2, 1}, release{0.3f}, flick{0.3f}, appear{Pointing_Hand::time_Fade},
    cross{.time = Pointing_Hand::time_Fade, .alpha = 0, .crosses = true};
// Indexed by Pattern. The lists loop, so the first beat blends from the values of the last one;
// each list ends unpressed and visible, which `rest` then holds.
const std::vector<Beat> patterns[] = {
    {rest, press, release},
    {rest, press, keep, release},
    {rest, press, flick, press, keep, release},
    {rest, press, release, rest, press, release, rest, cross, appear},
};

}  // namespace

bool Pointing_Hand::Term__Tutorial() { return !mag->Term__Tutorial() && Global.setting.explore.is_Explore; }

Vec2 Pointing_Hand::From_Tip(Side side) { return sides[side].from_Tip; }

void Pointing_Hand::Point(Obj Target, Vec2 Pos, Side side, const How& How_) {
    // Has to be read before Disable destroys the sprite. A hand that is shown and not leaving goes
    // on at full alpha; otherwise the timer starts at -0.75 to fade it in.
    const bool shown = Term__Active() && !leaving;
    Disable();
    from_Tip = From_Tip(side);
    tip = Pos - from_Tip;
    lift = sides[side].lift;
    how = How_;
    step = 0;
    timer = shown ? 0 : -time_Fade;
    leaving = false;
    hand =
        sprite(Target, "UI_Tutorial_Hand", {.angle = sides[side].angle, .depth = how.depth, .alpha = shown ? 1.f : 0});
    Put(0);
}

void Pointing_Hand::Put(float Pressed) const {
    const Vec2 aside = how.aside ? how.aside(tip) : Vec2{};
    hand.obj.at(tip + aside + from_Tip + lift * (1 - Pressed));
}

void Pointing_Hand::_Update() {
    if (!hand) return;
    if (leaving) {
        const float alpha = hand.alpha() - frame_time() / time_Fade;
        return alpha > 0 ? hand.alpha(alpha) : Disable();
    }
    timer += frame_time();
    if (timer < 0) return hand.alpha(1 + timer / time_Fade);
    const auto& beats = patterns[how.pattern];
    if (timer >= beats[step].time) {
        // The time left over counts towards the next beat, so the rhythm doesn't drift with the
        // frame rate. One call ends at most one beat.
        timer -= beats[step].time;
        // This happens as the alpha reaches 0, so the jump is not seen. The fingertip is mirrored,
        // not the hand's middle: with a tip at 20 and a from_Tip of 1.5, the middle goes from 21.5
        // to -18.5.
        if (beats[step].crosses) tip.x = -tip.x;
        step = (step + 1) % beats.size();
    }
    const Beat &from = step > 0 ? beats[step - 1] : beats.back(), &to = beats[step];
    const float share = std::min(timer / to.time, 1.f);
    hand.alpha(std::lerp(from.alpha, to.alpha, share));
    Put(std::lerp(from.pressed, to.pressed, share));
}
