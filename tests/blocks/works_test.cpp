/*
 * Checks the workshop and factory tiles: how wires and ropes pick their pictures, which way a
 * track moves things, and how far a wheel's collider reaches. Tiles are placed by put, which
 * refreshes the surroundings at once, so a test can add neighbours step by step and draw in
 * between. The same state of a cell feeds its picture, its interactions and its colliders.
 */
#include <gtest/gtest.h>

#include "tests/blocks/fixture.h"

namespace {

constexpr auto& id = _Tile::id;
constexpr auto& factory = id.factory;
using Names = std::vector<std::string>;

struct Works : testing::Test {
    Shown_World world;

    // The state is written after _Set and before Refresh, so that the refresh already works with
    // it.
    void put(int x, int y, int kind, int state = 0) {
        mag->tile->_Set(x, y, kind);
        mag->tile->tiles(x, y, _Tile.tiles[kind].depth).state = static_cast<std::int8_t>(state);
        mag->tile->Refresh(x, y, kind);
    }
    Names drawn(int x, int y, int kind) { return world.draw(x, y, _Tile.tiles[kind].depth); }
};

}  // namespace

TEST_F(Works, AWireNamesTheSidesThatItJoinsAlsoAcrossTheSeam) {
    put(0, 5, factory.wire.red);
    put(1, 5, factory.wire.blue);
    // The blue wire next door does not count, as only wires of one colour join.
    EXPECT_EQ(drawn(0, 5, factory.wire.red), Names{"Tile_Wire_Red_Single"});
    put(19, 5, factory.wire.red);
    put(0, 6, factory.wire.red);
    // Column 19 is the left neighbour of column 0. The blue wire is still at the right and still
    // missing from the name.
    EXPECT_EQ(drawn(0, 5, factory.wire.red), Names{"Tile_Wire_Red_Top_Left"});
}

TEST_F(Works, ARopeIsTiedToTheWallOnItsOwnSideUnlessItHangsFromAbove) {
    const int left = id.workshop.rope.left, right = id.workshop.hide.rope.right;
    // The vents serve as walls. The ropes at (6, 5) and (4, 5) have one on their own side and get
    // a Joint. The right rope at (6, 8) has its vent at the left, the wrong side, so it stays
    // without. The rope at (5, 7) hangs below a vent and becomes a Bottom.
    put(5, 5, factory.vent);
    put(5, 8, factory.vent);
    put(6, 5, left);
    put(4, 5, right);
    put(6, 8, right);
    put(5, 7, left);
    EXPECT_EQ(drawn(6, 5, left)[0], "Tile_Rope_Left_Back_Single_Joint");
    EXPECT_EQ(drawn(4, 5, right)[0], "Tile_Rope_Left_Back_Single_Joint");
    EXPECT_EQ(drawn(6, 8, right)[0], "Tile_Rope_Left_Back_Single");
    EXPECT_EQ(drawn(5, 7, left)[0], "Tile_Rope_Left_Back_Bottom");
}

TEST_F(Works, ATrackCarriesOneWayAtATimeInBothItsCells) {
    constexpr auto& to = _Tile::interact.conveyor;
    const int track = factory.wheel.tank.middle, d = _Tile.tiles[track].depth;
    put(19, 5, track);
    // State 1 runs right, 0 stands still, and 2 or more runs left, up to 127.
    for (const int state : {1, 2, 0, 127}) {
        mag->tile->tiles(19, 5, d).state = static_cast<std::int8_t>(state);
        // The state is written in column 19 only, yet column 0, the track's other cell, must give
        // the same answer.
        for (const int x : {19, 0}) {
            const auto flags = mag->tile->interacts(x, 5, d);
            EXPECT_EQ(flags[to.right], state == 1);
            EXPECT_EQ(flags[to.left], state >= 2);
        }
    }
}

TEST_F(Works, TheMiddleWheelLeavesOtherCellsAlone) {
    put(5, 5, factory.wheel.middle, 1);
    // Only the drawing itself is wanted, before the colliders are read: the wheel reaches column 6
    // but must not touch column 7.
    drawn(5, 5, factory.wheel.middle);
    EXPECT_TRUE(mag->tile->Term__Collider__Border__Top(mag->tile->colliders(6, 5)));
    EXPECT_FALSE(mag->tile->Term__Collider__Border__Top(mag->tile->colliders(7, 5)));
}
