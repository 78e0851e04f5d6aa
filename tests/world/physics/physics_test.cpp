#include <gtest/gtest.h>

#include <cmath>

#include "engine/frame.h"
#include "tests/world/grid/fixture.h"
#include "world/physics/manager.h"
#include "world/physics/step.h"

using Physics = Physics__Manager;

namespace {

constexpr auto& id = _Tile::id;
constexpr auto& face = _Tile::collider.border;
constexpr int prev = Physics::_timeing.prev, new_ = Physics::_timeing.new_;

// A world that is drawn: # block, - platform, / and \ slopes, ~ water, = waterfall, ! lava. Its last line is row 0, it
// repeats to the right.
struct Bodies : Small_World, testing::Test {
    Tile__Manager& tile = *mag->tile;
    Physics_Body phy;
    std::map<char, int> kinds;

    Bodies() {
        int next = first_of(id.color);
        const auto make = [&](char name, int depth, std::initializer_list<int> flags) {
            auto& made = kind(kinds[name] = next++);
            made.depth = static_cast<std::int8_t>(depth);
            made.collider.slope = name == '/' || name == '\\';
            for (int flag : flags) made.colliders.set(static_cast<std::size_t>(flag));
        };
        const auto& slope = _Tile::collider.slope;
        const int front = _Tile::depth.front, back = _Tile::depth.back;
        make('#', front, {face.top.enable, face.bottom.enable, face.left.enable, face.right.enable});
        make('-', front, {face.top.enable, face.top.through});
        make('/', front, {slope.left.enable, slope.left.smooth});
        make('\\', front, {slope.right.enable, slope.right.smooth});
        make('~', back, {});
        make('=', back, {});
        make('!', back, {});
        const auto& liquid = _Tile::interact.liquid;
        kind(kinds['~']).interacts.set(liquid.water);
        kind(kinds['=']).interacts.set(liquid.waterfall);
        kind(kinds['!']).interacts.set(liquid.lava);
        kind(id.nature.element.water.blue_A.waterfall.left).depth = _Tile::depth.middle;
        Physics::Init();
        Physics::_New(phy, {0, 0}, 8, 16);
    }

    void draw(const std::vector<std::string_view>& rows) {
        for (std::size_t i = 0; i < rows.size(); ++i)
            for (int x = 0; x < tile._world_Size.width; ++x) {
                const char name = rows[rows.size() - 1 - i][static_cast<std::size_t>(x) % rows.front().size()];
                if (name != ' ') tile.Load(x, static_cast<int>(i), kinds.at(name));
            }
        tile.Load__End();
    }

    // One frame of a thing that nobody steers.
    Vec2 step(Vec2 Add) {
        phy.speed.add = Add;
        phy.speed.x = Add.x * 60;
        phy.refresh = true;
        Body_Step(phy).take();
        return phy.position.world;
    }
    Vec2 from(Vec2 At, Vec2 Add) {
        phy.position.world = At;
        return step(Add);
    }
};

}

TEST_F(Bodies, StopAtWallsFloorsAndCeilings) {
    draw({"   ####   ", "   #  #   ", "   #  #   ", "##########"});
    const struct {
        Vec2 at, add, to;
        bool left, right, top, bottom, bounce;
    } cases[] = {
        {{72, 20}, {0, -10}, {72, 16}, false, false, false, true, true},
        {{72, 16}, {0, -10}, {72, 16}, false, false, false, true, false},
        {{72, 16}, {-7, 0}, {68, 16}, true, false, false, true, true},
        {{68, 16}, {-1, 0}, {68, 16}, true, false, false, true, false},
        {{90, 16}, {9, -9}, {92, 16}, false, true, false, true, true},
        {{72, 30}, {0, 9}, {72, 32}, false, false, true, false, true},
        {{72, 30}, {3, 9}, {72, 32}, false, false, true, false, true},      // the head holds it
        {{20, 70}, {0, -40}, {20, 55}, false, false, false, false, false},  // never more than 15
    };
    for (const auto& [at, add, to, left, right, top, bottom, bounce] : cases) {
        EXPECT_EQ(from(at, add), to) << at.x << ' ' << at.y;
        EXPECT_EQ(phy.contact.left, left);
        EXPECT_EQ(phy.contact.right, right);
        EXPECT_EQ(phy.contact.top, top) << at.x << ' ' << at.y << ' ' << add.x;
        EXPECT_EQ(phy.contact.bottom, bottom) << at.x << ' ' << at.y;
        EXPECT_EQ(Physics::Term_Border_Bounce(phy), bounce);
    }
}

TEST_F(Bodies, FallThroughPlatformsOnlyFromBelow) {
    draw({"--####----", "          ", "##########"});
    const auto stand = [&](float x) {
        from({x, 50}, {0, -5});
        return phy.contact.bottom && phy.contact.platform;
    };
    EXPECT_TRUE(stand(8));
    EXPECT_TRUE(stand(16));
    EXPECT_FALSE(stand(32));  // one foot on the block
    EXPECT_EQ(from({16, 20}, {0, 15}).y, 35);
    EXPECT_EQ(step({0, -5}).y, 30);
}

// On the ground all the way, through valleys, too, whatever the steps: it never floats over a slope, sinks into it or
// loses it.
TEST_F(Bodies, WalkAlongSlopesRoundTheWorld) {
    draw({"                    ", "  /#\\         /\\    ", "\\/###\\ /\\/\\  /##\\  /", "####################"});
    const auto ground = [](float left, float right) {  // the highest under its feet
        constexpr int heights[] = {32, 16, 32, 48, 48, 32, 16, 16, 32, 16, 32, 16, 16, 16, 32, 48, 32, 16, 16, 16};
        const auto line = [&](float i) { return static_cast<float>(heights[static_cast<int>(i + 20) % 20]); };
        const auto at = [&](float x) {
            return std::lerp(line(std::floor(x / 16)), line(std::floor(x / 16) + 1), x / 16 - std::floor(x / 16));
        };
        float high = std::max(at(left), at(right));
        for (float i = std::ceil(left / 16); i * 16 < right; ++i) high = std::max(high, line(i));
        return high;
    };
    const struct {
        Vec2 pivot, size;
    } boxes[] = {{{0, 0}, {8, 16}}, {{0, 0}, {7, 7}}, {{0, -8}, {16, 26}}, {{0, -3}, {24, 22}}};
    for (const auto& box : boxes)
        for (const float speed : {1.f, 100 / 60.f, 3.7f, 6.9f, 11.f, 15.f})
            for (const float way : {1.f, -1.f}) {
                if (speed > box.size.x) continue;  // it would leap over a peak
                Physics::_New(phy, box.pivot, box.size.x, box.size.y);
                Vec2 at = from({192, 16 - box.pivot.y}, {0, 0});
                for (int i = 0; i < 1000; ++i) {
                    const Vec2 before = at;
                    at = step({speed * way, 0});
                    const std::string where =
                        testing::PrintToString(std::tuple(box.size.x, i, before.x, before.y, at.x, speed * way));
                    ASSERT_TRUE(phy.contact.bottom) << where;
                    ASSERT_NEAR(at.y + box.pivot.y, ground(at.x - box.size.x / 2, at.x + box.size.x / 2), 0.02f)
                        << where;
                    ASSERT_NEAR(std::remainder(at.x - before.x - speed * way, 320), 0, 0.01f) << where;
                }
            }
}

// Up a slope until the head meets the ceiling or the body a wall, and back again.
TEST_F(Bodies, StopOnSlopesWithoutSinkingIn) {
    draw({"####################", "          #        #", "#   /###############", "#  /################",
          "####################"});
    const struct {
        Vec2 pivot, size, top;
    } boxes[] = {{{0, 0}, {8, 16}, {156, 48}},
                 {{0, 0}, {7, 7}, {156.5f, 48}},
                 {{0, -8}, {16, 26}, {62, 38}},
                 {{0, -4}, {20, 20}, {66, 44}}};
    for (const auto& box : boxes)
        for (const float speed : {1.f, 100 / 60.f, 3.7f, 6.9f}) {
            Physics::_New(phy, box.pivot, box.size.x, box.size.y);
            from({30, 16 - box.pivot.y}, {0, 0});
            for (const float way : {1.f, -1.f, 1.f, -1.f}) {
                for (int i = 0; i < 200; ++i) {
                    step({speed * way, 0});
                    ASSERT_TRUE(phy.contact.bottom) << box.size.x << " by " << speed << " at " << phy.position.world.x
                                                    << ' ' << phy.position.world.y;
                }
                const Vec2 end = way > 0 ? box.top : Vec2{16 + box.size.x / 2, 16};
                EXPECT_NEAR(phy.position.world.x, end.x, 0.01f) << box.size.x << " by " << speed;
                EXPECT_NEAR(phy.position.world.y + box.pivot.y, end.y, 0.01f) << box.size.x << " by " << speed;
            }
        }
}

TEST_F(Bodies, LandOnSlopesAlsoAcrossTheSeam) {
    draw({"/#       \\", "##########"});
    const struct {
        Vec2 at, add, to;
        bool left, right;
    } cases[] = {
        {{161, 30}, {0, -10}, {161, 21}, true, false},  // 5 units into it
        {{1, 30}, {0, -10}, {1, 21}, true, false},      // the other foot is beyond the seam
        {{318, 30}, {0, -9}, {318, 22}, false, true},  {{158, 40}, {0, -9}, {158, 31}, false, false},
        {{315, 25}, {0, -4}, {315, 25}, false, true},
    };
    for (const auto& [at, add, to, left, right] : cases) {
        EXPECT_EQ(from(at, add), to) << at.x << ' ' << at.y;
        EXPECT_EQ(phy.slope.left.contact, left) << at.x;
        EXPECT_EQ(phy.slope.right.contact, right) << at.x;
        EXPECT_EQ(Physics::Term_Contact_Slope_Smooth(phy), left || right);
    }
}

// A hole of three cells over stairs lets rides up and down, though their heads brush its edge.
TEST_F(Bodies, RideThroughAHoleOverStairs) {
    draw({"########  /#########", "         /          ", "        /           ", "       /            ",
          "####################"});
    const struct { Vec2 pivot, size; } boxes[] = {{{0, -5}, {16, 20}}, {{0, -4}, {20, 20}}, {{0, -8}, {16, 26}}};
    for (const auto& box : boxes)
        for (const int steps : {140, 35, 10}) {
            Physics::_New(phy, box.pivot, box.size.x, box.size.y);
            const float speed = 140.f / static_cast<float>(steps);
            from({70, 16 - box.pivot.y}, {0, 0});
            for (int i = 0; i < steps; ++i) step({speed, 0});
            EXPECT_EQ(phy.position.world, (Vec2{210, 80 - box.pivot.y})) << box.size.x << " by " << speed;
            for (int i = 0; i < steps; ++i) step({-speed, 0});
            EXPECT_EQ(phy.position.world, (Vec2{70, 16 - box.pivot.y})) << box.size.x << " by " << speed;
        }
}

TEST_F(Bodies, DontRideIntoATunnelThatIsTooLow) {
    draw({"######              ", "       /############", "####################"});
    Physics::_New(phy, {0, -5}, 16, 20);
    from({152, 37}, {0, 0});
    for (int i = 0; i < 60; ++i) step({-2, 0});
    EXPECT_EQ(phy.position.world.x, 104);
}

// Where a bump leaves too little room in a tunnel, it holds on its slope who comes in one quick step, too.
TEST_F(Bodies, DontRideThroughABumpInATunnel) {
    draw({"####################", "                    ", "        /\\          ", "####################"});
    Physics::_New(phy, {0, -8}, 16, 26);
    EXPECT_EQ(from({119, 24}, {7.5f, 0}), (Vec2{126, 30}));
    EXPECT_EQ(step({7.5f, 0}), (Vec2{126, 30}));
    EXPECT_EQ(from({169, 24}, {-7.5f, 0}), (Vec2{162, 30}));
    EXPECT_EQ(step({-7.5f, 0}), (Vec2{162, 30}));
}

// A ditch lies before a low passage, or leads under rock. Nobody rides up into the ground there, and everybody gets
// back.
TEST_F(Bodies, RideIntoADitchUnderRockAndBack) {
    for (const int chain : {face.top.chain, face.bottom.chain, face.left.chain, face.right.chain})
        kind(kinds['#']).colliders.set(static_cast<std::size_t>(chain));
    draw({"#######      #######", "                    ", "######\\/####\\/######", "####################",
          "#####          #####", "#####          #####", "#####          #####", "#####          #####",
          "#####          #####", "####\\  /####\\  /####", "#####\\/######\\/#####", "####################"});
    const struct {
        Vec2 pivot, size;
    } boxes[] = {{{0, 0}, {8, 16}}, {{0, -5}, {16, 20}}, {{0, -8}, {16, 26}}, {{0, -3}, {24, 22}}};
    for (const auto& box : boxes)
        for (const float floor : {48.f, 160.f})
            for (const float speed : {1.f, 2.5f, 20 / 3.f})
                for (const float way : {1.f, -1.f}) {
                    Physics::_New(phy, box.pivot, box.size.x, box.size.y);
                    Vec2 at = from({160, floor - box.pivot.y}, {0, 0});
                    const auto ride = [&](float far, float to) {
                        for (float gone = 0; gone < far; gone += speed) {
                            const float before = at.y;
                            at = step({speed * to, 0});
                            ASSERT_FALSE(Physics::Term__Buried(phy)) << box.size.x << " by " << speed << " at " << at.x;
                            ASSERT_LE(at.y, before + speed + 0.02f) << box.size.x << " by " << speed << " at " << at.x;
                        }
                    };
                    ride(80, way);
                    ride(100, -way);
                    EXPECT_LT((at.x - 160) * way, 0) << box.size.x << " by " << speed << " from " << floor;
                }
}

// A wide body that meets the wall at the upper end of a ramp stands on the ramp, and stays out of it, to both sides.
TEST_F(Bodies, RideOutOfADitch) {
    draw({"## /############\\ ##", "####################"});
    Physics::_New(phy, {0, -5}, 16, 20);
    EXPECT_EQ(from({53.5f, 36}, {3, -0.5f}), (Vec2{56, 37}));
    EXPECT_EQ(from({266.5f, 36}, {-3, -0.5f}), (Vec2{264, 37}));
}

// With few frames a second a body may fall to the ground below a slope. Pushed on, it isn't held there.
TEST_F(Bodies, GetOutFromUnderASlope) {
    draw({"#### /########\\ ####", "####################"});
    Physics::_New(phy, {0, 0}, 20, 20);
    EXPECT_EQ(from({86, 16}, {10, 0}), (Vec2{86, 32}));
    EXPECT_EQ(from({234, 16}, {-10, 0}), (Vec2{234, 32}));
}

// As wide as the notch before a wall, it rests on the slope's high end, and doesn't sink in.
TEST_F(Bodies, StandInANotch) {
    draw({"   ##          ##   ", "##\\##############/##", "####################"});
    Physics::_New(phy, {0, -5}, 16, 20);
    EXPECT_EQ(from({40, 37.25f}, {0.125f, -0.5f}), (Vec2{40, 37}));
    EXPECT_EQ(from({280, 37.25f}, {-0.125f, -0.5f}), (Vec2{280, 37}));
}

// Down a ramp to such a notch it rides over, and not into it.
TEST_F(Bodies, RideOverANotch) {
    draw({"#\\                /#", "##\\##############/##", "####################"});
    Physics::_New(phy, {0, 0}, 16, 16);
    EXPECT_EQ(from({39, 33}, {2, 0}), (Vec2{41, 32}));
    EXPECT_EQ(from({281, 33}, {-2, 0}), (Vec2{279, 32}));
    Physics::_New(phy, {0, 0}, 20, 20);  // it is over the far side already
    EXPECT_EQ(from({39, 35}, {5, 0}), (Vec2{44, 32}));
    EXPECT_EQ(from({281, 35}, {-5, 0}), (Vec2{276, 32}));
}

// Who has come down along a wall onto the ramp before it rests there. Pushed on, he isn't thrown up.
TEST_F(Bodies, RestBetweenARampAndAWall) {
    draw({"#\\ ############## /#", "####################"});
    Physics::_New(phy, {0, -5}, 20, 20);
    EXPECT_EQ(from({38, 26}, {1, -2}), (Vec2{38, 25}));
    EXPECT_EQ(step({1, -2}), (Vec2{38, 25}));
    EXPECT_EQ(from({282, 26}, {-1, -2}), (Vec2{282, 25}));
    EXPECT_EQ(step({-1, -2}), (Vec2{282, 25}));
}

// Down a ramp to a wall that is too high to ride over, it comes to stand at its foot, whatever is under that.
TEST_F(Bodies, StopAtAHighWall) {
    draw({"   ######  ######   ", "   ######  ######   ", "#\\ #####\\/\\/##### /#", "####################"});
    EXPECT_EQ(from({171, 25}, {7, 0}), (Vec2{172, 24}));
    EXPECT_EQ(from({149, 25}, {-7, 0}), (Vec2{148, 24}));
    EXPECT_EQ(from({172, 24}, {10, 0}), (Vec2{172, 24}));
    EXPECT_EQ(from({148, 24}, {-10, 0}), (Vec2{148, 24}));
    Physics::_New(phy, {0, -5}, 16, 20);
    EXPECT_EQ(from({38, 23}, {3, 0}), (Vec2{40, 21}));
    EXPECT_EQ(from({282, 23}, {-3, 0}), (Vec2{280, 21}));
}

// Whether the wall stands at the slope's foot or a cell beyond it, and however quick they come.
TEST_F(Bodies, StopAtAWallOfTwoCellsAndArentThrownUp) {
    draw({"##\\ ############ /##", "###\\############/###", "####################", "                    ",
          "   ##############   ", "#\\ ############## /#", "####################"});
    const struct { float top, wall; } slopes[] = {{112, 64}, {32, 48}};
    const struct {
        Vec2 pivot, size;
    } boxes[] = {{{0, -5}, {16, 20}}, {{0, -8}, {16, 26}}, {{0, -4}, {20, 20}}, {{0, -3}, {24, 22}}};
    for (const auto& slope : slopes)
        for (const auto& box : boxes)
            for (const float speed : {1.f, 2.5f, 20 / 3.f, 12.f})
                for (const float way : {1.f, -1.f}) {
                    Physics::_New(phy, box.pivot, box.size.x, box.size.y);
                    Vec2 at = from({0, slope.top - box.pivot.y}, {0, 0});
                    for (float gone = 0; gone < 80; gone += speed) {
                        const float before = at.y;
                        at = step({speed * way, 0});
                        ASSERT_LE(at.y, before) << box.size.x << " by " << speed * way << " at " << at.x;
                    }
                    EXPECT_NEAR(std::remainder(at.x - way * (slope.wall - box.size.x / 2), 320), 0, 0.01f)
                        << box.size.x << " by " << speed * way;
                }
}

// Over a wall of one cell a ride goes on, and so it does over the hole for stairs in an upper floor.
TEST_F(Bodies, RideOnOverALowWall) {
    draw({"##\\ ############ /##", "###\\            /###", "####################", "                    ",
          "                    ", "#\\ ############## /#", "####################"});
    Physics::_New(phy, {0, -4}, 20, 20);
    for (const float top : {112.f, 32.f})
        for (const float way : {1.f, -1.f}) {
            from({0, top + 4}, {0, 0});
            for (int i = 0; i < 30; ++i) step({3 * way, -2});
            EXPECT_EQ(phy.position.world.y, top + 4);
            EXPECT_GT(std::remainder(phy.position.world.x, 320) * way, 70) << top;
        }
}

TEST_F(Bodies, AreSlowedByLiquids) {
    draw({"~~==!!    ", "~~==!!    ", "~~==!!    ", "~~==!!    "});
    const struct {
        float x;
        Vec2 add, to;
        int type;
    } cases[] = {
        {16, {4, -10}, {2, -3}, Physics::_interact.liquid.type.water},
        {48, {4, -10}, {4, -15}, Physics::_interact.liquid.type.waterfall},
        {48, {4, 10}, {4, 3}, Physics::_interact.liquid.type.waterfall},
        {80, {4, -10}, {2, -3}, Physics::_interact.liquid.type.lava},
        {120, {4, -10}, {4, -10}, 0},
    };
    for (const auto& [x, add, to, type] : cases) {
        EXPECT_EQ(from({x, 40}, add) - Vec2(x, 40), to) << x;
        EXPECT_EQ(Physics__Liquid::Term__Contact(phy), type != 0);
        EXPECT_EQ(Physics__Liquid::Type(phy, prev), type ? type : Physics::_interact.liquid.type.water);
    }

    // It dives in once, and is out of it only when its feet are.
    phy.position.world = {16, 64};
    step({0, 0});
    EXPECT_FALSE(Physics__Liquid::Term__Contact(phy)) << "it stands on the water";
    step({0, -5});
    EXPECT_EQ(Physics__Liquid::Term__In(phy), Physics::_interact.liquid.type.water);
    step({0, -5});
    EXPECT_FALSE(Physics__Liquid::Term__In(phy));
    for (int i = 0; i < 9; ++i) {
        const float before = phy.position.world.y, after = step({0, 5}).y;
        EXPECT_EQ(Physics__Liquid::Term__Out(phy).has_value(), before < 64 && after >= 64) << before;
    }
}

TEST_F(Bodies, RideBeltsAndLifts) {
    constexpr auto& belts = id.factory.conveyor;
    const auto put = [&](int x, int y, int belt) {
        kind(belt).depth = _Tile::depth.front;
        kind(belt).toggle.state.init = 1;
        kind(belt).colliders.set(face.top.enable);
        kind(belt).colliders.set(face.top.through);
        ASSERT_TRUE(tile.Load(x, y, belt));
    };
    for (int x : {2, 3, 4}) put(x, 0, belts.a.right);
    put(5, 0, belts.b.right);
    for (int y : {0, 1, 2}) put(9, y, belts.a.up);
    for (int y : {0, 1, 2}) put(12, y, belts.b.down);
    draw({"######    ####  ####"});
    const float slow = 45 / 60.f, fast = 90 / 60.f;
    EXPECT_EQ(from({60, 16}, {0, 0}).x, 60 + slow);
    EXPECT_EQ(from({60, 16.5f}, {0, 0}).x, 60);
    EXPECT_EQ(from({86, 16}, {0, 0}).x, 86 + fast);
    EXPECT_EQ(from({152, 4}, {0, 0}).y, 4 + slow);
    for (int i = 0; i < 100; ++i) step({0, 0});
    EXPECT_EQ(phy.position.world, (Vec2{152, 48})) << "the lift ends here";
    EXPECT_EQ(from({200, 48}, {0, 0}).y, 48 - fast);
}

TEST_F(Bodies, ArePutWhereTheyFit) {
    draw({"          ", "    /#    ", "###/######", "##########"});
    const auto put = [&](Vec2 at) {
        phy.position.world = at;
        phy.speed.add = {};
        Physics::Position_Bottom_Offset(phy);
        return phy.position.world;
    };
    EXPECT_EQ(put({20, 25}), (Vec2{20, 32}));
    EXPECT_EQ(put({20, 40}), (Vec2{20, 40}));
    EXPECT_EQ(put({68, 33}), (Vec2{68, 40}));
    phy.position.world = {72, 33};
    Physics::State__Start__Position__Offset(phy, 1);
    EXPECT_EQ(phy.position.world, (Vec2{72, 49}));
    Physics::State__Start__Position__Offset(phy, 1);
    EXPECT_EQ(phy.position.world, (Vec2{72, 49}));
}

// On top of what covers it, or beside it if there is no top. Who is only caught at the side is drawn out there.
TEST_F(Bodies, DontStayInTheGround) {
    draw({"   #      ", "   #      ", "   #      ", "   #      ", "   #      ", "   #      ", "   #      ",
          "   #      ", "   #      ", "   #  /   ", "#  #  # # ", "##########"});
    const struct {
        Vec2 at, to;
    } cases[] = {
        {{8, 16}, {8, 32}},     {{8, 20}, {8, 32}},     {{8, 5}, {8, 32}},    {{3, 16}, {-4, 16}},
        {{14, 16}, {20, 16}},   {{318, 16}, {316, 16}}, {{56, 16}, {72, 16}}, {{50, 16}, {44, 16}},
        {{104, 16}, {104, 48}}, {{136, 16}, {136, 32}}, {{40, 16}, {40, 16}}, {{104, 33}, {104, 33}},
        {{56, 176}, {72, 176}},
    };
    for (const auto& [at, to] : cases) {
        phy.position.world = at;
        Physics::Position_Free(phy);
        EXPECT_EQ(phy.position.world, to) << at.x << ' ' << at.y;
    }
    phy.position.world = {136, 16};
    Physics::Position_Free(phy, Physics::Way_Out::beside);
    EXPECT_EQ(phy.position.world, (Vec2{152, 16}));
}

// Who sits in a den has his head in its ceiling, and must not get up through it; who leans on a wall isn't in it.
TEST_F(Bodies, RiseNoFurtherWithTheirHeadsInTheGround) {
    draw({"####      ", "####      ", "####      ", "   #      ", "##########"});
    const struct {
        Vec2 at, add, to;
        bool top;
    } cases[] = {
        {{24, 22}, {0, 3}, {24, 22}, true},
        {{24, 22}, {0, 14}, {24, 22}, true},
        {{24, 16 + 1 / 256.f}, {0, 3}, {24, 16}, true},  // as after a rounding
        {{24, 22}, {0, -3}, {24, 19}, false},
        {{68, 20}, {-1, 9}, {68, 29}, false},
    };
    for (const auto& [at, add, to, top] : cases) {
        EXPECT_EQ(from(at, add), to);
        EXPECT_EQ(phy.contact.top, top) << at.x << ' ' << add.y;
    }
}

TEST_F(Bodies, FallAndSlowDown) {
    phy.speed.y = 10;
    Physics::Gravity__Update(phy, 250, -300);
    EXPECT_FLOAT_EQ(phy.speed.y, 10 - 250 / 60.f);
    phy.speed.y = -299;
    Physics::Gravity__Update(phy, 250, -300);
    EXPECT_EQ(phy.speed.y, -300);
    phy.speed.y = -400;
    Physics::Gravity__Update(phy, 250, -300);
    EXPECT_EQ(phy.speed.y, -400);

    const auto slowed = [&](float speed) {
        phy.speed.x = speed;
        Physics::Friction__Update(phy, 60);
        return phy.speed.x;
    };
    EXPECT_EQ(slowed(0.5f), 0);
    EXPECT_FLOAT_EQ(slowed(-20), -19);
    phy.slope.left.contact = true;
    EXPECT_FLOAT_EQ(slowed(20), 12);  // uphill
    EXPECT_FLOAT_EQ(slowed(-20), -19.5f);
}

TEST_F(Bodies, OnlyThePlayerStaysWetAtRest) {
    constexpr auto& liquid = _Tile::interact.liquid;
    Physics_Body players{.own = true};
    for (Physics_Body* body : {&phy, &players}) {
        for (int flag : {liquid.water, liquid.waterfall, _Tile::interact.kneel})
            body->contact.interacts.set(static_cast<std::size_t>(flag));
        Physics::Clear_Prev(*body);
        EXPECT_EQ(body->contact.interacts[liquid.water], body != &phy);
        EXPECT_EQ(body->contact.interacts.count(), body != &phy);
    }
}
