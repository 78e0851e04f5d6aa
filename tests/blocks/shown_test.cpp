#include <gtest/gtest.h>

#include "blocks/drawing/state.h"
#include "engine/frame.h"
#include "render/sky/background_manager.h"
#include "tests/blocks/fixture.h"

static constexpr auto& id = _Tile::id;
static int layer(int kind) { return _Tile.tiles[kind].depth; }

static void show(int x, int y, int d) {
    const int o = mag->graphic->Position__To__Object(x, y), kind = mag->tile->Id_(x, y, d);
    mag->block->_Set(d, x, y, o);
    Block__Animation::Check(kind, x, y);
    Block__Effect::Check(kind, x, y);
    Block__State::Check(kind, x, y);
}

TEST(Items, FirstRuleCounts) {
    EXPECT_EQ(Item_Of(id.village.campfire.red.small).light.size, 24);
    EXPECT_EQ(Item_Of(id.village.campfire.wood).light.when, Item::never);
    EXPECT_EQ(Item_Of(id.home.furniture.large.fireplace.wall.altar).light.at, (Vec2{16, -23}));
    EXPECT_EQ(Item_Of(id.home.furniture.large.fireplace.wall.black.arch).light.at, (Vec2{16, -22}));
    EXPECT_EQ(Item_Of(id.workshop.oil_Lamp.grey.l.blue).light.size, 32);
    EXPECT_EQ(Item_Of(id.workshop.oil_Lamp.grey.l.blue).light.color, _Palette::_blue.light);
    EXPECT_EQ(Item_Of(id.japanese._object.candle.pink.ll).light.when, Item::never);
    EXPECT_EQ(Item_Of(id.japanese._object.candle.pink.s.white).light.color, _Palette::white);
    EXPECT_EQ(Item_Of(id.factory.wheel.tank.small).moves[0].to, 2);
    EXPECT_EQ(Item_Of(id.factory.wheel.small).moves[0].to, 1);
    EXPECT_EQ(Item_Of(id.drink.hide.bottle.wine.yellow__Black.flowers.clover.four_Leaf).moves[0].type,
              Block__Animation::_id.flower);
    EXPECT_LT(Item_Of(id.drink.hide.bottle.wine.yellow__Black.flowers.rose.red).moves[0].type, 0);
    EXPECT_EQ(
        Item_Of(id.christmas.hide.christmas_Tree.s.green_B._4.ribbon.light.ball_Red__Dot_Yew.gift._3).moves[1].from, 3);

    EXPECT_EQ(Item_Of(id.nature.element.land.plane.stone).ground, Ground::grass);
    EXPECT_EQ(Item_Of(id.nature.element.land.slope.volcano.stair.left).ground, Ground::stone);
    EXPECT_EQ(Item_Of(id.home.other.platform.grey._3.standard).ground, Ground::pave);
    EXPECT_EQ(Item_Of(id.home.other.platform.black.standard).ground, Ground::plank);
    EXPECT_EQ(Item_Of(id.factory.vent).ground, Ground::iron);
}

// The steps of the flower take 8, 32, 8 and 32 ticks, and all begin anew together.
TEST(BlockAnimation, KeepsTime) {
    Shown_World world;
    std::vector<int> lengths;
    for (int tick = 0, last = 0; tick < 160; ++tick) {
        const int step = Block__Animation::Step(Block__Animation::_id.flower);
        if (step != last) {
            lengths.push_back(0);
            last = step;
        }
        ++lengths.back();
        Block__Animation::Advance();
    }
    EXPECT_EQ(lengths, (std::vector{8, 32, 8, 32, 8, 32, 8, 32}));
    for (int tick = 160; tick < 1440; ++tick) Block__Animation::Advance();
    for (int type = 0; type < Block__Animation::number; ++type) EXPECT_EQ(Block__Animation::Step(type), 1);
}

TEST(BlockAnimation, DrawsWhatMovesUntilItIsGone) {
    Shown_World world;
    constexpr int lava = id.nature.element.lava;
    mag->tile->_Set(3, 3, lava);
    show(3, 3, layer(lava));
    const int d = layer(lava);
    EXPECT_EQ(world.names(3, 3, d), std::vector<std::string>{"Tile_Lava_Single_1"});
    for (int tick = 0; tick < 4; ++tick) Block__Animation::Advance();
    EXPECT_EQ(world.names(3, 3, d), std::vector<std::string>{"Tile_Lava_Single_2"});
    mag->graphic->tiles.world.bottom_Left.x = 1;  // the view moves on: the object shows another cell
    for (int tick = 0; tick < 4; ++tick) Block__Animation::Advance();
    mag->graphic->tiles.world.bottom_Left.x = 0;
    EXPECT_EQ(world.names(3, 3, d), std::vector<std::string>{"Tile_Lava_Single_2"});
}

// What is touched is some cell of the tile; what it does is kept where the tile is drawn.
TEST(BlockState, WorksOnTheWholeTile) {
    Shown_World world;
    constexpr int kind = id.halloween.coffin.vertical.hexagon.black.white;
    const auto& size = _Tile.tiles[kind].size;
    ASSERT_GT(size.width * size.height, 1);
    mag->tile->_Set(19, 8, kind);
    const int x = mag->tile->Loop(19 + size.width - 1), y = 8 - size.height + 1, d = layer(kind);
    Block__State::Coffin(x, y, d, Block__State::coffin_Step.left, {});
    EXPECT_EQ(mag->tile->State__Id(19, 8, d), Block__State::_id.coffin);
}

TEST(BlockState, AFlushIsNotDisturbed) {
    Shown_World world;
    constexpr int kind = id.home.toilet.closestool.white.front;
    const int d = layer(kind);
    const auto state = [&] { return mag->tile->State__Id(3, 3, d); };
    mag->tile->_Set(3, 3, kind);
    Block__State::Plunger__Closestool(3, 3, d);
    EXPECT_EQ(state(), Block__State::_id.closestool.plunger);
    EXPECT_TRUE(Block__State::Try_Action({}, {3, 3}, false));
    EXPECT_EQ(state(), Block__State::_id.closestool.action);
    Block__State::Plunger__Closestool(3, 3, d);
    EXPECT_EQ(state(), Block__State::_id.closestool.action);
}

TEST(BlockEffect, GlowsByNightAndUnderground) {
    Shown_World world;
    constexpr int fire = id.nature.element.fire.red.small, sun = id.nature.element.sun;
    const auto glows = [&](int kind, int y) {
        mag->tile->Init__Container();
        Block__Effect::Clear();
        mag->tile->_Set(3, y, kind);
        show(3, y, layer(kind));
        Block__Effect::_Set();
        return Block__Effect::Shown();
    };
    EXPECT_EQ(glows(fire, 9), 0);
    EXPECT_EQ(glows(fire, 2), 1);
    EXPECT_EQ(glows(sun, 9), 1);
    mag->bg->period.id = Background__Period::_id.night;
    EXPECT_EQ(glows(fire, 9), 1);
}
