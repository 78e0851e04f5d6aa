/*
 * Checks the table behind appearance(S) at chosen and at all state numbers. A head that can be
 * seen must have a place for a lamp, sampled states must be paired with the pose expected of them,
 * and one kneeling state must hold a tissue. Poses are compared by name, so a failure prints the
 * pose that a state has slipped to.
 */
#include <gtest/gtest.h>

#include "character/figure/appearances/shape.h"
#include "character_state_names.h"
#include "pose_names.h"

using namespace appearances;

// A state that was forgotten has no way to turn its head, and so no place for a lamp.
TEST(Appearance, every_state_that_is_seen_has_one) {
    for (int S = 0; S < _id.number; ++S) {
        // A head counts as out of view when the pose is the hidden one or the state is in the
        // shower's switch group; only such states may leave the lamp disabled.
        const bool headless = appearance(S).image_State == pose.hide || in(_id.shower.standard.switch_, S);
        EXPECT_TRUE(headless || appearance(S).hat_Trilinear.enable) << character_state_names[S];
    }
}

// Where states and poses are paired in order, one that slipped would move all behind it.
TEST(Appearance, states_have_their_poses) {
    // The names on the right are of poses and need not follow the path of the state:
    // coffin.vertical.close has the pose hide, and deer and horse both draw on animal._2.
    const std::pair<int, std::string_view> cases[] = {
        {_id.squat.pull.radish.large.action[3], "squat.pull.radish.large.action.2"},
        {_id.squat.sneeze.end.down, "squat.sneeze.end.down"},
        {_id.slap.exert._2.end, "slap.exert._2.action.1"},
        {_id.kiss.combo, "kiss.end"},
        {_id.clapping.end, "clapping.standard.4"},
        {_id.rock_Paper_Scissors.scissors, "rock_Paper_Scissors.standard.scissors"},
        {_id.hand_In_Hand.front._front.jump.action, "hand_In_Hand.front.jump.action.0"},
        {_id.kneel.together.palm.up, "kneel.together.palm.up"},
        {_id.tent.middle.head.left.idle.middle.standard, "tent.head.left.right"},
        {_id.shower.back.slap.bear._2._2, "shower.back.slap.bear.standard._2._1"},
        {_id.coffin.vertical.close, "hide"},
        {_id.drum_Kit.floor, "drum_Kit.floor.0"},
        {_id.taiko.ka._2, "taiko.ka.1"},
        {_id.cow.side.walk, "animal._1.side.hold"},
        {_id.deer.standard.look, "animal._2.standard.idle"},
        {_id.horse.jump.down, "animal._2.jump.down.0"},
        {_id.car.side.operate.backward.turbo, "car.side.backward.turbo"},
    };
    for (const auto& [S, name] : cases) EXPECT_EQ(pose_names[appearance(S).image_State], name);
}

TEST(Appearance, who_kneels_sneezes_into_the_tissue) {
    EXPECT_EQ(appearance(_id.kneel.sneeze.action.ready).handheld.state.id, plus.tissue.sneeze.standard.ready);
}
