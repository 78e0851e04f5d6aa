#include <gtest/gtest.h>

#include "world/tiles/tile.h"

// Worlds, rooms and unlock files rely on the ids: a tile that is added or moved must not shift the others.
static constexpr auto& id = _Tile::id;

TEST(Tile_Ids, MenuPagesKeepTheirPlaces) {
    // clang-format off
    const struct { int start, icon, end, all; } pages[] = {
        {1, 1, 218, 218}, {219, 219, 380, 486}, {487, 487, 864, 864}, {865, 874, 1025, 1036},
        {1037, 1067, 2440, 2440}, {2441, 2441, 3070, 3070}, {3071, 3072, 3127, 3127}, {3128, 3136, 3180, 3180},
        {3181, 3187, 3480, 3530}, {3531, 3761, 4366, 6466}, {6467, 6468, 6792, 6812}, {6813, 6814, 6926, 6933},
        {6934, 6934, 7004, 7018}, {7019, 7019, 7099, 7113}, {7114, 7184, 7323, 7538}, {7539, 7548, 7653, 7875},
        {7876, 7876, 8043, 8043}, {8044, 8047, 8221, 8221}, {8222, 8222, 8298, 8301}, {8302, 8302, 8325, 8325},
        {8326, 8328, 8372, 8377}, {8378, 8432, 8428, 8443}, {8444, 8452, 8477, 8506}, {8507, 8508, 8539, 9197},
        {9198, 9198, 9265, 9289}, {9290, 9290, 9300, 9300}, {9301, 9301, 9369, 9376}, {9377, 9377, 9686, 9750},
        {9751, 9751, 9859, 9861}, {9862, 9862, 9905, 9974}, {9975, 10031, 10437, 10702},
        {10703, 10712, 10762, 10769}, {10770, 10776, 10915, 10973}, {10974, 10989, 13418, 15941},
        {15942, 15966, 16091, 16094}, {16095, 16095, 16783, 16799}, {16800, 16801, 16835, 16835},
        {16836, 16837, 17665, 17665}, {17666, 17666, 17690, 17690}, {17691, 17691, 17701, 17702},
        {17703, 17703, 17705, 17705}, {17706, 17706, 17707, 17707}, {17708, 17708, 17937, 17937},
        {17938, 17940, 18021, 18021}, {18022, 18696, 19617, 19617}, {19618, 19620, 26001, 26001},
        {26002, 26004, 28017, 28017}, {28018, 28018, 28035, 28035}, {28036, 28038, 28049, 28049},
        {28050, 28050, 28469, 28469}, {28470, 28470, 29197, 29197}, {29198, 29198, 31241, 31241},
        {31242, 31580, 34641, 34641}, {34642, 34980, 38041, 38041},
    };
    // clang-format on
    ASSERT_EQ(std::size(pages), static_cast<std::size_t>(_Tile::slot_Type.number));
    int next = id.empty + 1;
    for (int i = 0; i < _Tile::slot_Type.number; ++i) {
        const auto& page = _Tile::slot_Types[i];
        EXPECT_EQ(page.slot.start, pages[i].start) << i;
        EXPECT_EQ(page.icon, pages[i].icon) << i;
        EXPECT_EQ(page.slot.end, pages[i].end) << i;
        EXPECT_EQ(page.all, pages[i].all) << i;
        EXPECT_EQ(page.slot.start, next) << i;  // no gap, no overlap
        next = page.all + 1;
    }
    EXPECT_EQ(next, id.number);
}

TEST(Tile_Ids, StandWhereWorldsExpectThem) {
    const int found[][2] = {
        {id.nature.element.land.slide.grass.light._1.inside.bottom.left, 31},
        {id.nature.animal.crab.black, 691},
        {id.village.hide.scarecrow.left, 1036},
        {id.restaurant.menu_Outdoor.brown_B_Middle._color.right, 8381},
        {id.drink.hide.cup.mug.white._right.flowers.step_2.yellow, 8547},
        {id.shop.toy.gacha.ball.black, 9265},
        {id.workshop._pole.chain.middle.purple_B._2, 9594},
        {id.stage.hide.trumpet.stand._column.trumpet.silver, 9925},
        {id.beach.umbrella.cover.color_, 10427},
        {id.beach.hide.sand_Toy.shovel.left.black, 10579},
        {id.christmas.gift_Box.right.s.red.white, 11459},
        {id.christmas.hang.ball._2.right.wht.wht.down, 13096},
        {id.christmas.hide.christmas_Tree.s.green_A.standard.ball_Red.dot_Wht.gift._1, 13473},
        {id.christmas.hide.gift_Box.left.l.black.black, 15024},
        {id.japanese._object.kendama._color.brnB, 16205},
        {id.japanese._object.candle.grey.dark.ll, 16731},
        {id.fantasy.flag.size_2.standard.shield._1.orange_B.red, 17256},
        {id.block.cube.size_1.black, 17787},
        {id.color.square._2.light.purple, 18609},
        {id.color.slope._1_2.bottom.left._2.red._1, 19954},
        {id.color.slope._1_2.bottom.left._1.red._1, 20038},
        {id.color.slope._4_1.top.right._4.red._1, 25666},
        {id.color.round._1.bottom_Left.red._1, 26338},
        {id.transparent.platform.slope.left.back, 28021},
    };
    for (auto& [is, expected] : found) EXPECT_EQ(is, expected);
}

TEST(Tile_Ids, TellTheirFamily) {
    EXPECT_TRUE(in(id.park.bench, last_of(id.park.bench)));
    EXPECT_FALSE(in(id.park.bench, first_of(id.park.bin)));
    const int hidden = id.restaurant.hide.menu_Outdoor.brown_B_Middle._color.left;  // pictures its page from outside
    EXPECT_FALSE(_Tile::Term_Slot_Type_Menu(hidden, _Tile::slot_Type.restaurant));
    EXPECT_TRUE(_Tile::Term_Slot_Type_All(hidden, _Tile::slot_Type.restaurant));
    EXPECT_FALSE(_Tile::Term_Slot_Type_All(id.empty, _Tile::slot_Type._nature.element));
    const int last[] = {864, 8043, 10702, 38041};  // the village has no genre
    for (int genre = 0; genre < _Tile::genre.number; ++genre) {
        EXPECT_TRUE(_Tile::Term__Genre(last[genre], genre));
        EXPECT_FALSE(_Tile::Term__Genre(last[genre] + 1, genre));
    }
}
