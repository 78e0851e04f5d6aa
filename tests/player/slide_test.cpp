/*
 * Sends a dashing player round rounded corners and checks that the slide goes all the way, can be
 * let go at many points and ends at an obstacle. The fixture first turns sixteen tile kinds into
 * corner pieces. each_Track then builds a room or a block in a world of 20 columns and hands it to
 * the test's check. There dash puts the player on the track and steps until the slide begins or 30
 * frames are over, so the checks start from a running slide.
 */
#include "player/physics/slide.h"
#include "tests/player/played.h"

namespace {

using enum Slide_Piece::Shape;

// A track of 8 × 6 cells with rounded corners: a room to run round in, or a block to run round.
struct Track {
    // inside chooses the room; otherwise the 8 × 6 cells are the block. left is the first column
    // before wrapping, and facing is 1 for right and -1 for left.
    bool inside;
    int size, left, facing;
};

struct Slid : Played {
    static constexpr int width = 8, height = 6, bottom = 3;

    Slid() {
        for (const int size : {1, 2})
            for (int shape = 0; shape < 8; ++shape) {
                constexpr auto& slide = _Tile::collider.slide;
                // Each shape takes an id two further on, so shape 3 of either size is the group's
                // first id + 6.
                auto& arc =
                    make(name(size, shape), {(size == 1 ? first_of(slide._1) : first_of(slide._2)) + 2 * shape});
                arc.collider.slide = true;
                arc.size.width = arc.size.height = size;
            }
    }
    static char name(int size, int shape) { return (size == 1 ? 'a' : 'A') + shape; }
    void set(int x, int y, char kind) { mag->tile->Load(mag->tile->Loop(x), y, kinds.at(kind)); }

    void build(const Track& track) {
        const auto [inside, size, left, facing] = track;
        mag->tile->Init__Container();
        for (int x = 0; x < 20; ++x)
            for (int y = 0; y < 12; ++y) mag->tile->Clear(x, y, _Tile::depth.front);
        // A corner of size 2 is set by its left column and upper row: with left 13 it goes to
        // column 19 and covers 19 and 0, and low is row 4, covering 4 and 3.
        const int right = left + width - size, low = bottom + size - 1, top = bottom + height - 1;
        set(right, low, name(size, inside ? inside_Bottom_Left : outside_Top_Right));
        set(left, low, name(size, inside ? inside_Bottom_Right : outside_Top_Left));
        set(right, top, name(size, inside ? inside_Top_Left : outside_Bottom_Right));
        set(left, top, name(size, inside ? inside_Top_Right : outside_Bottom_Left));
        // A room gets its blocks in the ring round the 8 × 6 cells, a block in those cells
        // themselves.
        for (int x = -1; x <= width; ++x)
            for (int y = -1; y <= height; ++y)
                if (inside == (x < 0 || y < 0 || x == width || y == height)) set(left + x, bottom + y, '#');
        mag->tile->Load__End();
    }
    Key& ahead(const Track& track) { return track.facing > 0 ? keys->_right : keys->_left; }
    // Tests dash again and again on one track, so the keys are cleared first; one still held from
    // the last run would steer this one. The start is row 3 in a room and row 9 on top of a block.
    void dash(const Track& track) {
        keys->_left.keep = keys->_right.keep = keys->jump.keep = false;
        put(mag->tile->Loop(track.left + 3), track.inside ? bottom : bottom + height);
        player.Direction(track.facing);
        Player__State__Standard__Ground__Dynamic::Dash();
        ahead(track).keep = true;
        for (int frame = 0; frame < 30 && !slides(); ++frame) step();
    }
    bool slides() const { return player.state == _id.dash_Slide.standard; }

    // Standing at y = 48 on row 2, the points lie at 48.1 and 63.9, both in row 3, so touching a
    // face does not count. floor is needed at the seam: x = 2 gives -1.9 / 16, which has to become
    // column -1 and wrap to 19, where a plain cast would give 0.
    bool in_Block() const {
        for (const float dx : {-3.9f, 3.9f})
            for (const float dy : {0.1f, 15.9f})
                if (mag->tile->Id_(mag->tile->Loop(static_cast<int>(std::floor((x() + dx) / 16))),
                                   static_cast<int>((y() + dy) / 16), _Tile::depth.front) == kinds.at('#'))
                    return true;
        return false;
    }

    // With the world's seam at its left corners, and at its right ones.
    void each_Track(auto&& check) {
        for (const bool inside : {true, false})
            for (const int size : {1, 2})
                for (const int left : {19, 13})
                    for (const int facing : {1, -1}) {
                        SCOPED_TRACE(testing::Message() << inside << ' ' << size << ' ' << left << ' ' << facing);
                        const Track track{inside, size, left, facing};
                        build(track);
                        check(track);
                    }
    }
};

TEST_F(Slid, ADashGoesAllTheWayRoundAndOn) {
    each_Track([&](const Track& track) {
        dash(track);
        const float level = y();
        float farthest = 0;
        for (int frame = 0; frame < 200 && slides(); ++frame) {
            const Vec2 before{x(), y()};
            step();
            // remainder takes the short way round the 320 units: from 319 to 1 is 2, not -318.
            EXPECT_LT(std::hypot(std::remainder(x() - before.x, 320.f), y() - before.y), 3.4f);
            farthest = std::max(farthest, std::abs(y() - level));
        }
        // The far side of the track is 6 cells or 96 units away, and a slide that ended early
        // would not get there.
        EXPECT_EQ(farthest, 16 * height);
        EXPECT_EQ(player.state, _id.dash.standard);
        EXPECT_EQ(y(), level);
        EXPECT_EQ(player.phy.root.angle, 0);
    });
}

TEST_F(Slid, WhoLetsGoAnywhereIsLeftNearbyAndInNoBlock) {
    each_Track([&](const Track& track) {
        // Lets go after 1, 10, 19 and so on frames of a new slide, until a slide is over before
        // its count is reached.
        for (int frames = 1;; frames += 9) {
            dash(track);
            for (int frame = 0; frame < frames && slides(); ++frame) step();
            if (!slides()) break;
            const Vec2 before{x(), y()};
            release(ahead(track));
            EXPECT_FALSE(slides());
            EXPECT_FALSE(in_Block()) << frames;
            EXPECT_LT(std::hypot(std::remainder(x() - before.x, 320.f), y() - before.y), 30) << frames;
        }
    });
}

TEST_F(Slid, ABlockInTheWayEndsItBeforeTheBlock) {
    each_Track([&](const Track& track) {
        // In a room the obstacles stand in its outermost cells, at a block one cell outside it.
        const int out = track.inside ? 0 : 1;
        const Spot blocks[] = {{-out, 2},
                               {width - 1 + out, 3},
                               {4, track.inside ? height - 1 : -1},
                               {1, -out},
                               {width - 2, height - 1 + out}};
        for (const Spot block : blocks) {
            const int column = mag->tile->Loop(track.left + block.x), row = bottom + block.y;
            // In a room, corners of size 2 already fill {1, 0} and {6, 5}, so these two are passed
            // over.
            if (mag->tile->Term__Exist(column, row, _Tile::depth.front)) continue;
            set(column, row, '#');
            mag->tile->Load__End();
            dash(track);
            for (int frame = 0; frame < 200 && slides(); ++frame) step();
            EXPECT_FALSE(slides());
            EXPECT_FALSE(in_Block()) << block.x << ' ' << block.y;
            EXPECT_TRUE(player.state == _id.jump.standard || player.phy.contact.left || player.phy.contact.right)
                << block.x << ' ' << block.y;
            // The next obstacle needs the bare track again.
            dig(column, row);
        }
    });
}

}  // namespace
