/*
 * Plays climbing moves on small drawn maps and checks the player's state, position and speed. The
 * fixture gives each map letter its borders and holds; a test then draws a map, works the keys and
 * steps through frames. A pressed key stays down through later waits until it is released, so the
 * order of these calls shapes the move. Tiles are 16 units and the lowest string is row 0, so
 * standing in row 1 means y = 16.
 */
#include "player/physics/physics.h"
#include "player/state.h"
#include "tests/player/played.h"

namespace {

constexpr auto& front = _id.climb.front;
constexpr auto& wall = _id.climb.side;

// S stairs, H ladder, T trunk (all three are platforms at their top), | rope, v vine, ] holds on the wall to the right.
struct Climbed : Played {
    Climbed() {
        constexpr auto& top = _Tile::collider.border.top;
        constexpr auto& use = _Tile::interact;
        make('S', {top.enable, top.through, top.chain}).interacts.set(use.stair);
        make('H', {top.enable, top.through, top.chain}).interacts.set(use.climb.front.vertical);
        make('T', {top.enable, top.through, top.chain}).interacts.set(use.climb.front.free);
        make('|', {}).interacts.set(use.climb.front.vertical);
        make('v', {}).interacts.set(use.climb.front.free);
        make(']', {}).interacts.set(use.climb.side.right);
    }
    void tap(Key& key) {
        press(key, 2);
        release(key, 2);
    }
};

TEST_F(Climbed, EachWayUpEndsOnTheTopAndLeadsDownFromAnyHeight) {
    draw({"SHT ", "SHT ", "SHT ", "####"}, 0, 1);
    const struct {
        int column, state;
        float speed;
    } ways[] = {
        {0, _id.stair.up.walk, 75}, {1, front.vertical.move.up.standard, 50}, {2, front.free.move.standard, 50}};
    for (const auto& [column, moving, speed] : ways) {
        put(column, 1);
        press(keys->_up);
        wait(0.4f);
        EXPECT_EQ(player.state, moving);
        // Stairs give 16 + 0.4 * 75 = 46, ladder and trunk 16 + 0.4 * 50 = 36.
        EXPECT_NEAR(y(), 16 + 0.4f * speed, 0.1f);
        wait(1);
        release(keys->_up);
        EXPECT_EQ(player.state, _id.idle.standard.standard);
        EXPECT_EQ(y(), 64);

        press(keys->_down, 20);
        release(keys->_down);
        const float rest = y();
        wait(0.5f);
        EXPECT_EQ(y(), rest) << "nothing pulls him down";
        press(keys->_down, 60);
        release(keys->_down);
        EXPECT_EQ(y(), 16) << column;
        EXPECT_EQ(player.state, _id.idle.standard.standard);
    }
}

TEST_F(Climbed, TwoTapsHurry) {
    draw({"SHT]#", "SHT]#", "SHT]#", "SHT]#", "#####"}, 0, 1);
    for (const int column : {0, 1, 2, 3}) {
        put(column, 1);
        tap(keys->_up);
        press(keys->_up);
        // Taken after both presses, so height gained during them does not count. Twice the usual
        // speed then gives 0.2 * 150 = 30 on stairs and 0.2 * 100 = 20 on the rest.
        const float start = y();
        wait(0.2f);
        EXPECT_NEAR(y() - start, column == 0 ? 30 : 20, 0.1f) << column;
        release(keys->_up, 20);
    }
}

TEST_F(Climbed, AVineGoesOnAsARopeAndHoldsAtItsEnd) {
    draw({"v   ", "|   ", "v   ", "####"}, 0, 1);
    press(keys->_up, 30);
    EXPECT_EQ(player.state, front.vertical.move.up.standard);
    wait(1.5f);
    EXPECT_EQ(player.state, front.free.move.standard);
    // The upper vine ends at 4 * 16 = 64. With up still held he keeps the moving state but rises
    // no further.
    EXPECT_EQ(y(), 64);
    release(keys->_up);
    press(keys->_down, 70);
    EXPECT_EQ(y(), 16);
}

TEST_F(Climbed, AHigherNeighbourDoesNotLiftHim) {
    draw({" T  ", "TT  ", "####"}, 0, 1);
    press(keys->_up);
    press(keys->_right, 6);
    release(keys->_right);
    for (int frame = 0; frame < 30; ++frame) {
        const float before = y();
        step();
        // A climb of 50 units a second stays below 1 a frame at 60 frames a second, while a lift
        // onto the taller trunk would show as a larger step.
        EXPECT_LT(y() - before, 1);
    }
}

TEST_F(Climbed, HopsToTheNextRopeOverTheSeamButNotIntoAWall) {
    draw({"|#  |", "|#  |", "#####"}, 19, 1);
    press(keys->_up, 10);
    release(keys->_up);
    const float height = y();
    press(keys->_right, 2);
    tap(keys->action);
    // Column 19 is centred on 312 and column 0 on 8, so the short way right crosses the seam. Were
    // there no hop, the loop would not run and the check for x = 8 would fail.
    for (; player.state == front.jump; step()) EXPECT_TRUE(x() >= 312 || x() <= 8) << x();
    EXPECT_EQ(player.state, front.vertical.idle.side);
    EXPECT_EQ(x(), 8);
    EXPECT_EQ(y(), height);
    // Right is still held, and on that side column 1 is solid.
    press(keys->action);
    EXPECT_NE(player.state, front.jump);
}

TEST_F(Climbed, AslantFromATrunkHeHopsToTheRopeBesideIt) {
    draw({"T|  ", "T|  ", "T|  ", "####"}, 0, 1);
    press(keys->_up, 5);
    // Up stays down as well, so he climbs at a slant. The limit on x in the loop ends it if he
    // drifts past the trunk without hopping.
    press(keys->_right);
    while (player.state == front.free.move.standard && x() < 20) step();
    EXPECT_EQ(player.state, front.jump);
    wait(0.5f);
    EXPECT_EQ(player.state, front.vertical.move.up.standard);
    EXPECT_EQ(x(), 24);
}

TEST_F(Climbed, OverAWallsEdgeAndBackAtTheSeam) {
    draw({"#   ]", "#   ]", "#####"}, 19, 1);
    press(keys->_up, 70);
    release(keys->_up);
    EXPECT_EQ(x(), 4);
    EXPECT_EQ(y(), 48);
    player.Direction(-1);
    Player__Physics::Position__Set__X(1);
    press(keys->_down, 20);
    EXPECT_EQ(player.state, wall.move.down.standard);
    // Holding on keeps him 7 units from the wall's face: 320 - 7 here, and 64 - 7 = 57 in the jump
    // test below.
    EXPECT_EQ(x(), 313);
    wait(1);
    EXPECT_EQ(y(), 16);
}

TEST_F(Climbed, AJumpGrabsTheWallAndEveryHoldCanBeLeft) {
    draw({"   ]#", "   ]#", "   ]#", "   ]#", "   ]#", "#####"}, 2, 1);
    const auto grab = [&] {
        put(2, 1);
        press(keys->jump);
        press(keys->_right, 20);
        release(keys->jump);
        release(keys->_right);
        ASSERT_EQ(player.state, wall.idle.standard);
        EXPECT_EQ(x(), 57);
    };
    grab();
    tap(keys->_left);
    press(keys->_left);
    EXPECT_EQ(player.state, _id.dash.standard);
    release(keys->_left, 90);

    grab();
    // Sets the state directly, so the jump is tried from this hold without playing the keys that
    // lead to it.
    Player__State::_Set(wall.idle.shy);
    press(keys->jump);
    EXPECT_EQ(player.state, _id.jump.standard);
    release(keys->jump, 90);

    grab();
    // Rows 1 to 5 are the whole column of holds, so none is left whatever height he grabbed at.
    for (int row = 1; row < 6; ++row) dig(3, row);
    step();
    EXPECT_EQ(player.state, _id.tumble);
}

}  // namespace
