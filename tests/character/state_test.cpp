#include "character/poses/ids.h"
#include "character/states/term.h"
#include "character_state_names.h"
#include "pose_names.h"
#include <gtest/gtest.h>

using std::string;

static int count(const States& set) {
    int n = 0;
    for (int S = 0; S < _id.number; ++S) n += set(S);
    return n;
}

TEST(States, AnswerFalseOutsideTheTree) {
    auto all = from_to(_id.idle, _id.trumpet);
    EXPECT_EQ(count(all), 1086);
    for (int S : {-1, -64, _id.number, 1 << 30}) {
        EXPECT_FALSE(all(S));
        EXPECT_FALSE(term.common.Term__Set__Root__Reset(S));
    }
}

// The names are read from the header's text, the numbers come from the compiler.
TEST(States, NamesFollowTheNumbers) {
    const auto& names = character_state_names;
    EXPECT_EQ(names[_id.squat.pull.radish.large.action[3]], string("squat.pull.radish.large.action.3"));
    EXPECT_EQ(names[_id.tent.middle.head.right.kiss.combo], string("tent.middle.head.right.kiss.combo"));
    EXPECT_EQ(names[_id.trumpet.blow.end], string("trumpet.blow.end"));
    EXPECT_EQ(pose_names[pose.swim.dash.side.standard[2]], string("swim.dash.side.standard.2"));
    EXPECT_EQ(pose_names[pose.hide], string("hide"));
}

// Peers and tables rely on these bounds.
TEST(Terms, BranchesKeepTheirRange) {
    const struct {
        const States& set;
        int first, last;
    } branches[] = {
        {term.Standard, 0, 519},
        {term.Standard__Ground, 0, 81},
        {term.Standard__Ground__Static, 0, 64},
        {term.Standard__Ground__Static__Squat, 15, 56},
        {term.Standard__Ground__Dynamic, 65, 81},
        {term.Standard__Air, 175, 204},
        {term.Standard__Swim, 205, 212},
        {term.Standard__Action__Hand, 213, 396},
        {term.Special, 520, 1085},
        {term.Special__Tile, 520, 909},
        {term.Special__Objects, 910, 1078},
        {term.standard.action.handheld.Kendama, 493, 510},
        {term.special.objects.vehicle.Car, 1058, 1078},
    };
    for (auto& [set, first, last] : branches) {
        EXPECT_EQ(count(set), last - first + 1) << first;
        EXPECT_TRUE(set(first) && set(last)) << first;
    }
}

TEST(Terms, GroupsHoldAsManyStatesAsTheyShould) {
    const auto& standard = term.standard;
    const auto& tile = term.special.tile;
    const struct {
        const States& set;
        int count;
    } groups[] = {
        {tile.kneel.Kneel, 56},
        {tile.bath.bathtub.Down, 28},
        {tile.other.Tent, 48},
        {tile.other.Tent__Middle__Head__Side__Idle, 12},
        {standard.Carry__Objects, 19},
        {standard.interact.climb.front.Movable, 19},
        {standard.interact.climb.Move, 16},
        {standard.interact.climb.Move__Fast, 5},
        {standard.interact.Umberlla__Open__Back_Up, 12},
        {standard.action.hand.hand_In_Hand.Passive, 45},
        {under(_id.umberlla), 13},
    };
    for (auto& group : groups) EXPECT_EQ(count(group.set), group.count) << &group - groups;
}

// Each of these looks like a whole group and lacks a state of it.
TEST(Terms, SomeStatesAreLeftOut) {
    const auto& standard = term.standard;
    const struct {
        const States& set;
        int out;
    } gaps[] = {
        {standard.interact.climb.Front, _id.climb.front.jump},
        {term.common.Jump, _id.deer.jump.up},
        {term.common.Ground__Carry, _id.stun.carry._1},
        {standard.Carry__Objects, _id.dash_Slide.carry},
        {standard.Carry__Objects, _id.look_Up.throw_Charge},
        {standard.action.hand.Action, _id.action.carry},
        {standard.ground._static.squat.Pull__Radish__Tile, _id.squat.pull.radish.small.action[3]},
        {term.common.Ground__Standard__Static, _id.brake.carry},
        {term.common.Ground__Standard__Static, _id.hand_In_Hand.middle.jump.up},
        {term.common.Ground__Standard__Static, _id.torch},
        {term.common.Ground__Standard__Static, _id._throw.charge},
        {term.special.tile.other.Tent__Middle__Head__Side__Idle, _id.tent.middle.head.left.idle.middle.helpless},
        {term.special.objects.animal.cow.Input, _id.cow.climb.up},
    };
    for (auto& gap : gaps) {
        EXPECT_FALSE(gap.set(gap.out)) << character_state_names[gap.out];
        EXPECT_GT(count(gap.set), 0);
    }
}
