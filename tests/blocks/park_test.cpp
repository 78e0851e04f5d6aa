#include <gtest/gtest.h>

#include "tests/blocks/fixture.h"

namespace {

constexpr auto& id = _Tile::id;
constexpr auto& kit = id.park.playground.blue_A;
constexpr auto& other_Kit = id.park.playground.white;

struct Park : testing::Test {
    Shown_World world;
    int layer = 0;

    struct Placed {
        int kind, right = 0, up = 0;
    };
    // The first one is the one looked at. It stands in the last column, so that its neighbours lie across the seam.
    static constexpr int x = 19, y = 6;
    std::vector<std::string> build(const std::vector<Placed>& all, int state = 0) {
        mag->tile->Init__Container();
        for (const Placed& one : all) mag->tile->_Set(mag->tile->Loop(x + one.right), y + one.up, one.kind);
        mag->tile->Load__End();
        layer = _Tile.tiles[all[0].kind].depth;
        mag->tile->tiles(x, y, layer).state = static_cast<std::int8_t>(state);
        return world.draw(x, y, layer);
    }
    Sprite sprite(int number) { return world.shown(x, y).sprites(_Tile::Sprite__Depth(layer))[number]; }
    bool holds(int right = 0, int up = 0) {
        return mag->tile->colliders(mag->tile->Loop(x + right), y + up, layer) == Tile__Manager::_collider.platform;
    }
};

TEST_F(Park, PiecesJoinAndAreTurnedOnce) {
    constexpr auto& hollow = kit.slide._1.inside;
    constexpr auto& cake = id.candy_Land.cake;
    constexpr int bread = cake.bread.red, column = id.park.column.horizontal.white;
    const struct {
        std::vector<Placed> tiles;
        const char* name;
        float angle = 0;
        Vec2 scale{1, 1};
    } cases[] = {
        {{{kit.slope.left}, {kit.slope.left, -1, -1}}, "Tile_Playground_Slope_Back_Joint", 0, {-1, 1}},
        {{{kit.frame}, {other_Kit.frame, 0, -1}, {kit.railing, 1}}, "Tile_Playground_Frame_Back_Bottom_Base_Right"},
        {{{kit.link}, {kit.slide._1.outside.top.left, -1}, {kit.link, 1}},
         "Tile_Playground_Link_Back_Joint",
         0,
         {1, -1}},
        {{{kit.link}, {kit.slope.right, 0, 1}, {kit.link, 0, -1}}, "Tile_Playground_Link_Back_Joint", 90},
        {{{kit.link}, {other_Kit.link, 0, 1}}, "Tile_Playground_Link_Back_Standard"},
        {{{hollow.bottom.left}, {kit.block, 1, 1}}, "Tile_Playground_Slide_1_Inside_Back_Joint_Half", 0, {-1, 1}},
        {{{hollow.bottom.left}, {kit.link, -1, -1}}, "Tile_Playground_Slide_1_Inside_Back_Joint_Half", 90},
        {{{hollow.top.left}, {kit.block, 1, -1}, {kit.block, 1}},
         "Tile_Playground_Slide_1_Inside_Back_Single",
         0,
         {-1, -1}},
        {{{column}, {column, -1}}, "Tile_Column_Back_Top", 90, {1, -1}},
        {{{bread}, {cake.bread.pink_A, -1}, {bread, 0, -1}, {bread, -1, -1}, {cake.cream.white, 0, 1}},
         "Tile_Cake_Bread_Back_Space_Top_Right_Cream_1"},
        {{{id.beach.hide.sand_Castle.left.small.stick.skin.flag.red._1}}, "Tile_Sand_Castle_Small_Stick", 0, {-1, 1}},
        {{{id.beach.hide.sand_Toy.bucket_Shovel.left.red}}, "Tile_Sand_Bucket_Shovel_Right_Sand", 0, {-1, 1}},
        {{{id.beach.umbrella.cover.color_}, {id.beach.umbrella.pole.white, 0, -1}},
         "Tile_Beach_Umbrella_Pole_Bottom",
         0,
         {2, 2}},
    };
    for (const auto& one : cases) {
        SCOPED_TRACE(one.name);
        EXPECT_EQ(build(one.tiles)[0], one.name);
        EXPECT_EQ(sprite(0).obj.angle(), one.angle);
        EXPECT_EQ(sprite(0).obj.scale().x, one.scale.x);
        EXPECT_EQ(sprite(0).obj.scale().y, one.scale.y);
    }
}

TEST_F(Park, AFrameHoldsUnlessItIsABarePost) {
    const struct {
        std::vector<Placed> tiles;
        bool holds;
    } cases[] = {
        {{{kit.frame}}, true},
        {{{kit.frame}, {kit.frame, 0, 1}}, false},
        {{{kit.frame}, {other_Kit.block, 0, 1}}, false},
        {{{kit.frame}, {other_Kit.frame, 0, 1}}, true},
        {{{kit.frame}, {kit.frame, 0, 1}, {kit.railing, 1}}, true},
        {{{kit.frame}, {kit.frame, 0, 1}, {other_Kit.block, -1}}, true},
        {{{kit.frame}, {kit.frame, 0, 1}, {other_Kit.frame, 1}}, false},
    };
    for (const auto& one : cases) {
        build(one.tiles);
        EXPECT_EQ(holds(), one.holds) << &one - cases;
    }
}

TEST_F(Park, OnlyThePoleOfABannerHoldsAlsoAcrossTheSeam) {
    constexpr auto& flag = id.fantasy.flag.size_2.standard;
    EXPECT_EQ(build({{flag.shield._1.white.red}, {flag.arrow_Convex._2.white.red, 0, -2}}).size(), 3u);
    EXPECT_TRUE(holds(0) && holds(1));
    EXPECT_FALSE(holds(0, -1) || holds(0, -2) || holds(1, -2));
    build({{flag.shield._1.white.red}, {flag.shield._1.black.red, 0, 2}});
    EXPECT_TRUE(holds());
    build({{flag.shield._1.white.red}, {flag.shield._1.white.red, 1, 2}});
    EXPECT_TRUE(holds(0) && holds(1));
}

TEST_F(Park, AStateBeyondTheLastShowsTheBoxOpen) {
    EXPECT_EQ(build({{id.fantasy.treasure_Box.golden.orange_B}}, 127)[2], "Tile_Treasure_Box_Front_Orange_B_2");
}

}  // namespace
