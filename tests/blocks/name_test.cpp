#include <gtest/gtest.h>

#include <set>

#include "blocks/drawing/name.h"

static Around around(unsigned bits) {
    const auto bit = [&](int i) { return (bits >> i & 1) != 0; };
    return {bit(0), bit(1), bit(2), bit(3), bit(4), bit(5), bit(6), bit(7)};
}

TEST(BlockName, JoinsWordsAndSteps) {
    const Name sofa("Tile_Sofa");
    for (int time = 0; time < 2; ++time) {
        EXPECT_EQ(picture_name((sofa + "_Back" + Direction_Horizontal(false, true) + 3).id), "Tile_Sofa_Back_Left_3");
        EXPECT_EQ((sofa + 0).id, sofa.id);
    }
    std::set<Picture_Id> all;
    for (int i = 1; i <= 5000; ++i) all.insert((sofa + i).id);  // more than there is room for at first
    EXPECT_EQ(all.size(), 5000u);
    EXPECT_EQ(picture_name((sofa + 4999).id), "Tile_Sofa_4999");
}

TEST(BlockName, NineboxHas47PiecesOr30) {
    std::set<std::string> all, mirrored;
    for (unsigned i = 0; i < 256; ++i) {
        all.insert(Ninebox(around(i)).text);
        mirrored.insert(Ninebox(around(i), Symmetry::mirror).text);
    }
    EXPECT_EQ(all.size(), 47u);
    EXPECT_EQ(mirrored.size(), 30u);
}

TEST(BlockName, NineboxFindsThePiece) {
    struct Case {
        Around to;
        const char *plain, *symmetric;
        bool mirrored;
    };
    const Case cases[] = {
        // upper, lower, left, right; upper left, upper right, lower left, lower right
        {{}, "_Single", "_Single", false},
        {{0, 0, 0, 0, 1, 1, 1, 1}, "_Single", "_Single", false},
        {{1, 1, 1, 1, 1, 1, 1, 1}, "_Middle_1", "_Middle_1", false},
        {{1, 1, 1, 1, 0, 0, 0, 0}, "_Middle_16", "_Middle_16", false},
        {{1, 1, 1, 1, 1, 0, 0, 1}, "_Middle_9", "_Middle_8", true},
        {{1, 1, 1, 1, 1, 0, 0, 0}, "_Middle_15", "_Middle_14", true},
        {{1, 1, 1, 1, 0, 0, 0, 1}, "_Middle_12", "_Middle_12", false},
        {{1, 1, 1, 1, 1, 1, 0, 0}, "_Middle_11", "_Middle_11", false},
        {{1, 1, 1, 0, 1, 0, 0, 0}, "_Space_Right_3", "_Space_Left_3", true},
        {{1, 1, 0, 1, 0, 0, 0, 1}, "_Space_Left_2", "_Space_Left_2", false},
        {{0, 1, 1, 1, 0, 0, 1, 0}, "_Space_Top_3", "_Space_Top_2", true},
        {{1, 0, 1, 0, 0, 1, 1, 1}, "_Space_Bottom_Right_2", "_Space_Bottom_Left_2", true},
        {{1, 1, 0, 0, 1, 1, 1, 1}, "_Space_Left_Right", "_Space_Left_Right", false},
        {{0, 0, 1, 0, 0, 0, 0, 0}, "_Space_Top_Bottom_Right", "_Space_Top_Bottom_Left", true},
    };
    for (const Case& each : cases) {
        EXPECT_STREQ(Ninebox(each.to).text, each.plain);
        EXPECT_STREQ(Ninebox(each.to, Symmetry::mirror).text, each.symmetric);
        EXPECT_EQ(Ninebox(each.to, Symmetry::mirror).mirrored, each.mirrored) << each.plain;
    }
    EXPECT_STREQ(Omni({.right = true}), "_Space_Top_Bottom_Left");
}
