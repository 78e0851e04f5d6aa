#include <gtest/gtest.h>

#include "blocks/drawing/animation.h"
#include "tests/blocks/fixture.h"

namespace {

constexpr auto& frame = _Tile::id.japanese.frame;
constexpr auto& things = _Tile::id.japanese._object;
constexpr auto& gate = frame.torii.standard.red;
constexpr auto& great = frame.torii.heian_Shrine;

struct Japanese : testing::Test {
    Shown_World world;
    int layer = 0;

    struct Placed {
        int kind, right = 0, up = 0;
    };
    // The first one stands at the world's seam, and is the one looked at.
    std::vector<std::string> build(const std::vector<Placed>& all, int state = 0) {
        mag->tile->Init__Container();
        for (const Placed& one : all) mag->tile->_Set(mag->tile->Loop(one.right), 6 + one.up, one.kind);
        mag->tile->Load__End();
        layer = _Tile.tiles[all[0].kind].depth;
        mag->tile->tiles(0, 6, layer).state = static_cast<std::int8_t>(state);
        return world.draw(0, 6, layer);
    }
    Sprite sprite(int number) { return world.shown(0, 6).sprites(_Tile::Sprite__Depth(layer))[number]; }
    bool mirrored(int number) { return sprite(number).obj.scale().x < 0; }
    bool holds(int right = 0) { return mag->tile->colliders(right, 6, layer) == Tile__Manager::_collider.platform; }
};

TEST_F(Japanese, PiecesJoinAndAreTurnedOnce) {
    constexpr auto& roof = frame.roof.tile.standard.red;
    constexpr auto& gable = frame.roof.tile.steeple.black.standard;
    constexpr auto& wall = frame.dojo.wall.brown_B.white.middle;
    constexpr auto& rail = frame.bridge.railing.grey;
    constexpr auto& ramp = frame.bridge.road.grey.slope;
    constexpr int carp = things.hide.flag_Carp.carp.red.left;
    const struct {
        std::vector<Placed> tiles;
        const char* name;
        bool mirrored = false;
        int sprite = 0;
    } cases[] = {
        {{{wall.left}}, "Tile_Dojo_Side_Brown_B_Left", false, 1},
        {{{wall.left}, {wall.standard, -1}}, "Tile_Dojo_Side_Brown_B_Middle", false, 1},
        {{{roof.slope_Right}}, "Tile_Roof_Tile_Slope_Left_Back_Bottom", true},
        {{{roof.plane}, {roof.slope_Left, -1}, {roof.slope_Left, 0, 1}},
         "Tile_Roof_Tile_Plane_Back_Bottom_Corner_Left"},
        {{{gable.slope_Left}, {gable.slope_Right, 1}}, "Tile_Roof_Tile_Steeple_Black_Slope_Right_Top", true},
        {{{gable.plane}, {gable.slope_Right, 0, 1}, {gable.slope_Left, -1, 1}},
         "Tile_Roof_Tile_Steeple_Black_Plane_Corner_Right_Single"},
        {{{rail.middle}, {rail.column, -1}, {rail.middle, 1}, {rail.column, 2}},
         "Tile_Japanese_Bridge_Railing_Middle_Grey_Left"},
        {{{ramp.left}, {ramp.left, -1, -1}}, "Tile_Japanese_Bridge_Road_Slope_Right_Back_Grey_Joint", true},
        {{{gate.column}, {gate.beam, -1, -1}, {gate.beam, 1, -1}}, "Tile_Torii_Standard_Red_Column_Top_Wedge"},
        {{{gate.top.black}, {gate.top.black, 1}}, "Tile_Torii_Standard_Red_Black_Top_Right", true},
        {{{great.column}, {great.top.bottom.mark._2_1, -2}, {great.beam, 2}},
         "Tile_Torii_Heian_Shrine_Column_Top_Beam_Lintel_Left"},
        {{{gate.column}, {gate.beam, 1}}, "Tile_Torii_Standard_Red_Column_Top_Beam_Right"},
        {{{frame.hide.jinja.hemp_Rope.paper.right}, {frame.jinja.hemp_Rope.standard, -1}},
         "Tile_Jinja_Hemp_Rope_Standard_Right"},
        {{{frame.hide.jinja.hemp_Rope.paper.right}, {frame.hide.jinja.paper.right, 0, -1}},
         "Tile_Jinja_Hemp_Rope_Paper_Single_Joint",
         true,
         1},
        {{{carp}, {carp, -1}, {carp, 1}}, "Tile_Flag_Carp_Carp_Red_Body_Start_3", true},
    };
    for (const auto& one : cases) {
        EXPECT_EQ(build(one.tiles).at(one.sprite), one.name);
        EXPECT_EQ(mirrored(one.sprite), one.mirrored) << one.name;
    }
}

TEST_F(Japanese, AGateHoldsWhereItsBeamCrosses) {
    build({{gate.column}, {gate.column, 0, 1}, {gate.beam, 1}});
    EXPECT_FALSE(holds());
    build({{gate.column}, {gate.column, 0, 1}, {gate.beam, 1}, {gate.beam, -1}});
    EXPECT_TRUE(holds());
}

TEST_F(Japanese, TheLargeCatHasAGapBetweenItsEars) {
    build({{things.maneki_Neko.tokonyann}});
    EXPECT_TRUE(holds(0));
    EXPECT_FALSE(holds(1));
}

TEST_F(Japanese, AnUnlitStoneLightHasNoFlame) {
    EXPECT_EQ(build({{frame.jinja.stone_Light.grey.blue}}, 1).size(), 4u);
    EXPECT_EQ(build({{frame.jinja.stone_Light.grey.blue}}, 0).size(), 2u);
}

TEST_F(Japanese, OnlyASingleLanternSwings) {
    constexpr int lantern = things.lantern.standard.red;
    while (Block__Animation::Step(Block__Animation::_id.step_20.time_0_1) != 5) Block__Animation::Advance();
    build({{lantern}}, 2);
    EXPECT_FLOAT_EQ(sprite(0).obj.angle(), 2.5f);
    build({{lantern}, {lantern, 0, 1}}, 2);
    EXPECT_FLOAT_EQ(sprite(0).obj.angle(), 0);
}

}  // namespace
