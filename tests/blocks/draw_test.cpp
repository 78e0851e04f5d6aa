/*
 * Checks which sprites are chosen for a tile from what lies around it. A test sets tiles through
 * mag->tile, calls Load__End where joints matter, then draws a cell through Shown_World and
 * compares the names, which spell out the shape, such as Top or Single. Two tests turn to the
 * pictures instead: one shows that wrong names find none, and the other relies on this when it
 * searches many kinds of tile for names without a picture.
 */
#include <gtest/gtest.h>

#include "content/pictures/pictures.h"
#include "core/global.h"
#include "tests/blocks/fixture.h"

static constexpr auto& id = _Tile::id;
static constexpr auto& element = id.nature.element;
static constexpr auto& object_ = id.nature._object;
static constexpr int back = _Tile::depth.back, middle = _Tile::depth.middle, front = _Tile::depth.front;
using Names = std::vector<std::string>;

// Reads the catalogue, so a Shown_World has to be made before the first call.
static int layer(int kind) { return _Tile.tiles[kind].depth; }

TEST(BlockDraw, LandFollowsWhatLiesAroundIt) {
    Shown_World world;
    constexpr auto& land = element.land;
    constexpr auto& stone = land.slide.stone;
    struct Case {
        int kind;
        std::initializer_list<std::array<int, 3>> others;
        const char* name;
    };  // others: to the right, up, kind
    const int plane = land.plane.stone;
    // Up is positive, so 0, -1 is the cell below. With its like there a plane is a Top, but with
    // desert there it stays Single, as the two do not join. Tiles extend to the right and down
    // from their origin, so one set two cells off, as with stone._2, can still touch.
    const Case cases[] = {
        {plane, {}, "Tile_Land_Stone_Plane_Single"},
        {plane, {{0, -1, plane}}, "Tile_Land_Stone_Plane_Top"},
        {plane, {{0, -1, land.plane.desert}}, "Tile_Land_Stone_Plane_Single"},
        {plane, {{0, -1, plane}, {0, 1, land.slope.stone.stair.left}}, "Tile_Land_Stone_Plane_Middle_Slope_Left"},
        {plane, {{0, 1, land.direction.stone.bottom}}, "Tile_Land_Stone_Plane_Bottom"},
        {plane, {{0, -1, plane}, {0, 1, stone._1.inside.bottom.left}}, "Tile_Land_Stone_Plane_Slide_1_Bottom_Left_Top"},
        {plane,
         {{-1, 0, stone._1.inside.bottom.left}, {0, 1, stone._1.outside.bottom.left}, {0, -1, plane}},
         "Tile_Land_Stone_Plane_Slide_1_Left_Top_Top"},
        {plane,
         {{0, 2, stone._2.inside.bottom.left}, {1, 0, plane}},
         "Tile_Land_Stone_Plane_Slide_2_Bottom_Left_1_Bottom"},
        {plane,
         {{-2, 0, stone._2.inside.bottom.left}, {0, -1, plane}, {0, 1, stone._1.outside.bottom.left}},
         "Tile_Land_Stone_Plane_Slide_2_Left_Top_1"},
        {plane,
         {{-1, 0, plane}, {0, -1, stone._1.outside.top.left}},
         "Tile_Land_Stone_Plane_Slide_Corner_Top_Left_Top"},
        {plane, {{0, -1, stone._1.outside.top.left}}, "Tile_Land_Stone_Plane_Single"},
        {land.slope.snow.stair.right, {{0, -1, land.plane.snow}}, "Tile_Land_Snow_Stair_Right_Top"},
        {land.slope.snow.slope.left, {{0, -1, plane}}, "Tile_Land_Snow_Slope_Left_Bottom"},
        {land.slope.stone.slope.left, {{-1, -1, stone._2.inside.top.right}}, "Tile_Land_Stone_Slope_Left_Top"},
        {land.direction.desert.bottom, {{0, 1, land.plane.desert}}, "Tile_Land_Desert_Direction_Bottom_Bottom"},
        {land.direction.desert.middle,
         {{0, 1, land.plane.desert}, {0, -1, land.plane.desert}},
         "Tile_Land_Desert_Middle_Middle"},
    };
    // Also where the world closes.
    for (const int x : {5, 0, 19})
        for (const Case& each : cases) {
            // Starts each case on a fresh grid. The world is 20 wide, so from x = 0 a neighbour
            // two to the left lands on 18, and from x = 19 one to the right lands on 0. Only x is
            // wrapped, heights are not.
            mag->tile->Init__Container();
            for (const auto& [right, up, kind] : each.others) mag->tile->_Set(mag->tile->Loop(x + right), 6 + up, kind);
            mag->tile->_Set(x, 6, each.kind);
            EXPECT_EQ(world.draw(x, 6, layer(each.kind)), Names{each.name}) << x;
        }
}

TEST(BlockDraw, GroundDarkensByRings) {
    Shown_World world(40, 40);
    for (int x = 0; x < 40; ++x)
        for (int y = 0; y < 20; ++y) mag->tile->_Set(x, y, element.land.plane.snow);
    // The shade is read from the block's own working state, so the cell has to be drawn right
    // before.
    const auto level = [&](int x, int y) {
        world.draw(x, y, back);
        return mag->block->t.sprites[0].color.r;
    };
    EXPECT_FLOAT_EQ(level(9, 19), 1);
    EXPECT_FLOAT_EQ(level(9, 18), 0.925f);
    // A ring takes 0.075 off the brightness, so this cell, ten below the open air, is three rings
    // down: 1 - 3 * 0.075.
    EXPECT_FLOAT_EQ(level(9, 10), 0.775f);
    mag->tile->Clear(11, 10, back);
    // The hole is two cells to the side, just as far as the open air is from height 18, and so
    // leaves the same single ring.
    EXPECT_FLOAT_EQ(level(9, 10), 0.925f);
    Global.setting.graphic.is_Shadow = false;
    EXPECT_FLOAT_EQ(level(9, 10), 1);
    // The setting is global and outlives this test, so it is put back for the next ones.
    Global.setting.graphic.is_Shadow = true;
}

TEST(BlockDraw, TreesAndVinesJoinUpwards) {
    Shown_World world;
    for (int y = 2; y < 5; ++y) mag->tile->_Set(4, y, element.tree.red);
    const int d = layer(element.tree.red);
    // The back sprite sets only the lowest cell apart and the other one only the highest, so the
    // cell between combines Back_Top with the plain Tile_Tree.
    EXPECT_EQ(world.draw(4, 2, d), (Names{"Tile_Tree_Back_Bottom", "Tile_Tree"}));
    EXPECT_EQ(world.draw(4, 3, d), (Names{"Tile_Tree_Back_Top", "Tile_Tree"}));
    EXPECT_EQ(world.draw(4, 4, d), (Names{"Tile_Tree_Back_Top", "Tile_Tree_Top"}));

    constexpr auto& vine = object_.vine.brown_B_2__Green_A_3;
    mag->tile->_Set(19, 5, element.land.plane.stone);  // across the seam
    mag->tile->_Set(0, 5, vine.left);
    // Comes after all tiles are set and before the drawing, as the joint depends on the neighbour.
    // The vine at 0 finds its hold at 19, the last column.
    mag->tile->Load__End();
    EXPECT_EQ(world.draw(0, 5, layer(vine.left))[0], "Tile_Vine_Left_Back_Single_Joint");
    mag->tile->_Set(7, 11, element.land.plane.stone);
    mag->tile->_Set(7, 10, vine.full);
    mag->tile->Load__End();
    EXPECT_EQ(world.draw(7, 10, layer(vine.full)),
              (Names{"Tile_Vine_Full_Back_Bottom", "Tile_Vine_Full_Middle_Bottom", "Tile_Vine_Full_Front_Bottom"}));
}

TEST(BlockDraw, LiquidsHaveASurfaceOnlyInTheOpen) {
    Shown_World world;
    constexpr auto& water = element.water.blue_A.standard;
    // Three columns alike, each two cells deep. The one at 3 stays open above, stone covers that
    // at 5 and a waterfall meets that at 7, so only the first shows a Top.
    for (const int x : {3, 5, 7}) {
        mag->tile->_Set(x, 5, water);
        mag->tile->_Set(x, 4, water);
    }
    mag->tile->_Set(5, 6, element.land.plane.stone);
    mag->tile->_Set(7, 6, element.water.blue_A.waterfall.front);
    mag->tile->Load__End();
    EXPECT_EQ(world.draw(3, 5, layer(water)), Names{"Tile_Water_Blue_A_Top_1"});
    for (const int x : {5, 7}) EXPECT_EQ(world.draw(x, 5, layer(water)), Names{"Tile_Water_Blue_A_Middle_1"});
}

TEST(BlockDraw, AMisspeltNameHasNoPicture) {
    pictures();
    // A lookup that settled for something similar would let the next test pass over gaps.
    for (const char* name :
         {"Tile_Land_Stone_Plane_Nonsense", "Tile_Vine_Ful_Back_Top", "Tile_Firee_Small_Back_1",
          "Tile_Nature_Object_Rose_Rde", "Tile_Waterfal_Blue_A_Front", "Tile_Sun_1", "Tile_Block_Solid_Bak",
          "Tile_Color_Circel_1", "Tile_Text_English_Capital_AB", "Tile_Text_Numbre_Roman_3"})
        EXPECT_FALSE(picture(picture_id(name))) << name;
}

// What a painter asks for, somebody has drawn: every kind of the natural world among random neighbours, and as an icon.
TEST(BlockDraw, EveryNameHasItsPicture) {
    pictures();
    Shown_World world;
    std::set<std::string> missing;
    const Tile__Prefab icon = Tile__Instantiate({}, Layer::ui, 0);
    // A fixed start gives the same neighbours in each run, so a failure can be repeated.
    unsigned random = 1;
    const auto next = [&](int number) {
        // The unsigned product may wrap. The shift drops the low bits, which vary least in such a
        // generator, and keeps the int from being negative, so the result lies from 0 to number -
        // 1.
        return static_cast<int>((random = random * 1664525 + 1013904223) >> 8) % number;
    };
    // Sprites that are not visible do not count, and the set keeps a name once however many cells
    // ask for it.
    const auto look = [&](const auto& sprites) {
        for (const Sprite sprite : sprites)
            if (sprite.alpha() > 0 && !picture(sprite.picture())) missing.emplace(sprite.name());
    };
    const int first = first_of(id.nature), last = first_of(id.nature.animal) - 1;
    for (int kind = first; kind <= last; ++kind) {
        mag->block->Slot(kind, icon);
        look(icon.sprites(_Tile::Sprite__Depth(layer(kind))));
        for (int time = 0; time < 12; ++time) {
            mag->tile->Init__Container();
            const int range = kind <= last_of(element.land) ? count_of<decltype(element.land)> : 1;
            for (int i = 0; i < 60; ++i) {  // like beside like, so that they join
                // For land this picks one of three kinds six ids apart: with kind at first + 14,
                // the remainder 2 gives first + 2, first + 8 or first + 14. Anything else is
                // placed only among its own kind.
                const int other = range > 1 ? (kind - first) % 6 + first + 6 * next(3) : kind;
                // These are the 25 cells, 8 to 12 across and 4 to 8 up, that are drawn below. With
                // 60 tries many are hit twice, and what does not fit is left out.
                const int x = 8 + next(5), y = 4 + next(5);
                if (mag->tile->Term__Fit(x, y, other)) mag->tile->_Set(x, y, other);
            }
            for (int x = 8; x < 13; ++x)
                for (int y = 4; y < 9; ++y)
                    for (int d = 0; d < 3; ++d)
                        if (mag->tile->Id_(x, y, d) > 0) {
                            mag->block->_Set(d, x, y, mag->graphic->Position__To__Object(x, y));
                            look(world.shown(x, y).sprites(d));
                        }
        }
    }
    for (int kind = last + 1; kind < id.number; kind += 3) {  // of the rest, which have many colours, every third
        const auto& tile = _Tile.tiles[kind];
        // Items and signs are passed over, and the others are checked as icons only, without
        // neighbours.
        if (tile.type != _Tile::type.tile) continue;
        mag->block->Slot(kind, icon);
        look(icon.sprites(_Tile::Sprite__Depth(tile.depth)));
    }
    // One failure for each name, so that a single run lists all the gaps it found.
    for (const std::string& name : missing) ADD_FAILURE() << name;
}
