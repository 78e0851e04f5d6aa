// How the body is held in each family of poses. What the hands do there is told by the acts.
#include "content/tables/poses/rule.h"
// clang-format off

namespace poses {

// The extern declaration in the header gives these constants external linkage; a const at
// namespace scope would otherwise stay private to its file.
const Stance stand{};
const Stance from_behind{.view = back};
const Stance squat{.waist = {0, 2}, .feet = Feet{{-2.6, 1}, {2.3, 1}}, .right = {-4.5, 0.3}, .left = {4.5, 0.3},
                   .knees = Knees::apart, .thigh = 1.4, .skirt = pooled, .cape = gathered, .seated = true};
// Toes at -165 point backward with the sole turned up, as the shins lie behind the knees.
const Stance kneel{.view = side, .waist = {0, 2}, .feet = Feet{{-2, 1.25, -165}, {-1, 1.25, -165}},
                   .right = {2, 0.2}, .left = {3.2, 0.3}, .thigh = 1.75, .shin = 3.24, .skirt = pooled,
                   .cape = gathered,
                   .seated = true};
// A seat is 1.5 under the waist.
const Stance seat_side{.view = side, .waist = {0, 3}, .feet = Feet{{2.8, 0.6, 10}, {3.8, 1, 20}},
                       .right = {-2.4, -0.4}, .left = {3.6, 0.9}, .thigh = 2.75, .shin = 1.75, .skirt = lap,
                       .cape = gathered, .seated = true};
// Thigh and shin keep the short default of 1.25 because the legs point at the viewer; seat_side,
// which shows them at length, needs 2.75 and 1.75.
const Stance seat_front{.view = front, .waist = {0, 3}, .feet = Feet{{-2.1, 0.7, 18}, {2.1, 0.7, 18}},
                        .right = {-4.3, -0.5}, .left = {4.3, -0.5}, .skirt = lap, .cape = gathered, .seated = true};
const Stance in_the_air{.feet = Feet{{-2.8, 1.4, -45}, {3.2, 1.9, 20}}, .one_bone = true, .skirt = flare,
                        .cape = lifted};

namespace {

// Only a slight lean and no turn: the game itself turns the body for flying.
const Stance hovering{.lean = -5, .feet = Feet{{-2.4, 1, -45}, {1, 1, -30}}, .skirt = flare, .cape = wind_1};
// Opposite limbs are raised together: the right foot at 2.2 with the left hand at 4.4.
const Stance on_a_ladder{.view = back, .feet = Feet{{1.8, 2.2}, {-1.5, 0.8}}, .right = {5.4, 1.6}, .left = {-6, 4.4},
                         .seated = true};
const Stance on_a_pole{.view = side, .waist = {-0.5, 4}, .lean = 6, .feet = Feet{{2.4, 1.6, 45}, {3, 3, 55}},
                       .right = {4.2, 1}, .left = {4.8, 2.8}, .thigh = 2, .shin = 1.5, .skirt = lap, .seated = true};
// The blanket is the bed's own, at height 3; the rim of a bathtub is 5 above one who lies in it, 4 if he stands.
const Stance tucked_in{.view = front, .waist = {0, 0}, .seen = head_only, .seated = true};
// The chin is 3 over the waist, so at 2 + 3 = 5 it is level with the rim, and the head alone is
// seen. An arm shows once a rule places its hand.
const Stance in_the_bath{.waist = {0, 2}, .seen = head_only, .seated = true};
// Here the waist at 5 clears the rim at 4, so only the legs are hidden.
const Stance standing_in_the_bath{.waist = {0, 5}, .cape = gathered, .seen = to_the_waist, .seated = true};

}  // namespace

// Each stance starts the figure afresh, so where two of these rules name the same pose, the later
// one decides the whole stance. The rules hold addresses, which stay valid because the stances
// have static lifetime.
Rules stances() {
    return {
        {.of = "squat *Title.*.squat shoe.hit.ground.action", .stance = &squat},
        {.of = "jump hand_In_Hand.*.jump", .stance = &in_the_air},
        {.of = "fly hand_In_Hand.*.fly", .stance = &hovering},
        {.of = "climb.front special.climb bathtub.climb", .stance = &on_a_ladder},
        {.of = "climb.side", .stance = &on_a_pole},
        {.of = "sit.side defecate.side piano.side", .stance = &seat_side},
        {.of = "sit.{front,back} defecate.front swing armoire recline.front piano.front drum_Kit",
         .stance = &seat_front},
        {.of = "kneel kowtow temple_Block", .stance = &kneel},
        {.of = "sleep.front tent", .stance = &tucked_in},
        {.of = "bathtub.down", .stance = &in_the_bath},
        {.of = "bathtub.stand", .stance = &standing_in_the_bath},
        {.of = "{walk,shower,shoe.hit}.back hand_In_Hand.*.{walk.back,action.up} "
               "action.up vibraphone piano_Glass taiko",
         .stance = &from_behind},
    };
}

}  // namespace poses
