#include <gtest/gtest.h>

#include "blocks/christmas/tree.h"
#include "blocks/drawing/state.h"
#include "content/pictures/pictures.h"
#include "core/sprite_depth.h"
#include "render/view/view_mask.h"
#include "tests/blocks/fixture.h"

struct Feasts : testing::Test {
    Shown_World world;
    static constexpr auto& christmas = _Tile::id.christmas;
    static constexpr auto& halloween = _Tile::id.halloween;
    using Names = std::vector<std::string>;

    void put(int x, int y, int kind) {
        mag->tile->_Set(x, y, kind);
        mag->tile->Load__End();
    }
    int depth(int x, int y, int kind, int state = 0) {
        const int d = _Tile.tiles[kind].depth;
        mag->tile->Clear(x, y, d);
        put(x, y, kind);
        mag->tile->tiles(x, y, d).state = static_cast<std::int8_t>(state);
        return d;
    }
    Names names(int kind, int state = 0) { return world.draw(4, 6, depth(4, 6, kind, state)); }
    std::span<const Sprite> sprites(int x, int y, int kind, int state = 0) {
        const int d = depth(x, y, kind, state);
        world.draw(x, y, d);
        return world.shown(x, y).sprites(_Tile::Sprite__Depth(d));
    }
};

TEST_F(Feasts, AGarlandTurnsBothCornersOfAFireplaceAcrossTheSeam) {
    pictures();
    const auto& garland = christmas.fireplace_Decoration.grnB3;
    put(19, 1, _Tile::id.home.furniture.large.fireplace.surround.white.standard);
    const struct {
        int x, y;
        std::string layout;
    } pieces[] = {{19, 2, "_Hor_Left_Joint_Left"},          {0, 2, "_Hor_Right_Joint_Right"},
                  {18, 1, "_Ver_Left_Top_Joint_Top"},       {1, 1, "_Ver_Right_Top_Joint_Top"},
                  {18, 0, "_Ver_Left_Bottom_Joint_Bottom"}, {1, 0, "_Ver_Right_Bottom_Joint_Bottom"}};
    for (const auto& piece : pieces) put(piece.x, piece.y, piece.x > 9 ? garland.standard : garland.red.flower);
    for (const auto& [x, y, layout] : pieces) {
        const Names drawn = world.draw(x, y, _Tile::depth.front);
        EXPECT_EQ(drawn[0], "Tile_Christmas_Fireplace_Decoration_Grass_GrnB_3" + layout);
        for (const auto& name : drawn) EXPECT_TRUE(picture(picture_id(name))) << name;
    }
}

TEST_F(Feasts, ATreeShowsItsLightsAndItsGifts) {
    const int kind = christmas.hide.christmas_Tree.m.green_B._4.ribbon.light.ball_Color__Dot_Yew.gift._3;
    EXPECT_EQ(Fir::of(kind).gifts, 3);
    const std::string root = "Tile_Christmas_Tree_M";
    EXPECT_EQ(names(kind), (Names{root + "_GrnB_4_Ribbon_Ball_Color", root + "_Dot_Ribbon",
                                  root + "_Ribbon_Light_Grn_Off", root + "_Gift_3"}));
    EXPECT_EQ(names(kind, 1)[2], root + "_Ribbon_Light_Grn_On");
    EXPECT_EQ(names(kind, 127)[2], names(kind, 3)[2]);
}

TEST_F(Feasts, AGarlandLightsTheNightOnlyWhenItIsOnButATreeAlways) {
    const auto shines = [&](int kind, int state) {
        return Camera__View_Mask::Term__Tile__Light(kind, 4, 6, depth(4, 6, kind, state));
    };
    const int garland = christmas.fireplace_Decoration.grnA.red._dot.light.yew;
    EXPECT_FALSE(shines(garland, 0));
    EXPECT_TRUE(shines(garland, 2));
    EXPECT_TRUE(shines(christmas.christmas_Tree.s.ice.light.ball_Red, 0));
}

TEST_F(Feasts, OrnamentsHangByTheirCellAndFacing) {
    const auto& hang = christmas.hang;
    const struct {
        int kind, y;
        Vec2 first, second;
        int mirrored;
    } pairs[] = {
        {hang.ball._2.right.red.wht.up, 7, {-3.5f, -1}, {3.5f, -3}, 0},
        {christmas.hide._hang.ball._2.left.red.wht.up, 6, {-3.5f, -4}, {3.5f, -2}, 1},
        {hang.stick._2.right.red.grn.down, 6, {-4, -5}, {4, -7}, 1},
        {hang.snow._2.right.s_l.up, 6, {-4.5f, -2}, {3.5f, -1}, -1},
        {hang.heart._2.right.l_s.up, 7, {-3.5f, -1}, {4.5f, -2}, -1},
    };
    for (const auto& [kind, y, first, second, mirrored] : pairs) {
        const auto shown = sprites(4, y, kind);
        for (int i = 0; i < 2; ++i) {
            EXPECT_EQ(shown[i].obj.at(), (i ? second : first) + (Vec2{8, -8})) << kind;
            EXPECT_EQ(shown[i].obj.scale().x < 0, i == mirrored) << kind;
        }
    }
}

TEST_F(Feasts, AnEggsColoursNeverFallOnItsChick) {
    const auto shown = sprites(4, 6, _Tile::id.easter.egg._color.red, 5);
    EXPECT_EQ(shown[0].color(), _Palette::white);
    EXPECT_EQ(shown[2].name(), "Tile_Easter_Egg_Front_Origin_2");
    EXPECT_EQ(shown[2].color(), _Palette::_red._2_25);
}

TEST_F(Feasts, ACoffinShakesWhenClosedAndHoldsASleeperWhenOpen) {
    const int kind = halloween.coffin.horizontal.right.rect.red.yellow, d = _Tile::depth.front;
    const auto open = sprites(4, 6, kind, 1);
    EXPECT_EQ(open[1].depth(), _Sprite.depth.tiles__Front__Back[1]);
    EXPECT_EQ(open[2].depth(), _Sprite.depth.tiles[d][2]);

    const auto closed = sprites(4, 6, kind);
    EXPECT_EQ(closed[0].depth(), _Sprite.depth.tiles[d][0]);
    EXPECT_EQ(closed[1].color(), _Palette::_red._3);
    EXPECT_EQ(closed[3].name(), "Tile_Coffin_Western_Horizontal_Close_Cross_Yellow");
    const Vec2 rest = closed[3].obj.at();
    mag->tile->State__Edit(4, 6, d) = {.id = Block__State::_id.coffin, .step = Block__State::coffin_Step.left};
    world.draw(4, 6, d);
    EXPECT_EQ(closed[3].obj.at(), rest + (Vec2{-0.5f, 0}));
}

TEST_F(Feasts, AWebHoldsOnToTheCeilingAndTheWallItFaces) {
    put(4, 7, _Tile::id.home.frame.brown_B._1.square);
    put(5, 6, _Tile::id.home.frame.brown_B._1.square);
    EXPECT_EQ(names(halloween.spider_Web.right), Names{"Tile_Spider_Web_Corner_Top_Side"});
    EXPECT_EQ(names(halloween.hide.spider_Web.left), Names{"Tile_Spider_Web_Corner_Top"});
}
