/*
 * Checks how a row of the tile table becomes a record, and then the catalogue made of all rows.
 * The tests of Tile_Row build a row in memory, have read_tile fill a record from it and compare
 * the bits that are set. Those of Catalogue share _Tile::tiles and _Tile::slot_Types, which are
 * loaded once before the first of them and only read afterwards.
 */
#include <gtest/gtest.h>

#include <map>
#include <set>

#include "core/palette.h"
#include "data/tile_loader.h"
#include "world/tiles/ids.h"

static constexpr auto& id = _Tile::id;
static constexpr auto& column = Init__Db__Tile::_column;
static constexpr auto& act = _Tile::interact;

// A row of nothing but what is given.
static struct _Tile::Tiles row(const std::map<int, std::string_view>& given, int* wrong = nullptr) {
    // An underscore is an empty cell. All columns have to be there, as read_tile goes through the
    // whole row.
    std::vector<std::string_view> cells(static_cast<std::size_t>(column.number), "_");
    for (auto& [at, text] : given) cells[at] = text;
    struct _Tile::Tiles tile;
    Table_Row row(0, cells);
    read_tile(row, tile);
    // Known only after read_tile has gone through the cells.
    if (wrong) *wrong = row.wrong;
    return tile;
}

// The places of the bits that are set. Comparing whole sets also notices a bit that should not be
// there.
template <std::size_t N>
static std::set<int> flags(const std::bitset<N>& set) {
    std::set<int> all;
    for (std::size_t i = 0; i < N; ++i)
        if (set[i]) all.insert(static_cast<int>(i));
    return all;
}

TEST(Tile_Row, TellsWhatOneCanDo) {
    // The second and third cells refine the first: "Pick" alone means squat, and "Up" adds a bit
    // to it. A conveyor without a third cell gets b. Case counts, so "sit" does nothing.
    const struct {
        std::string_view type, which, how;
        std::set<int> expected;
    } cases[] = {
        {"_", "_", "_", {}},
        {"Conveyor", "Left", "_", {act.conveyor.left, act.conveyor.b}},
        {"Conveyor", "Up", "A", {act.conveyor.up, act.conveyor.a}},
        {"Sit", "All", "Change_Direction", {act.sit.right, act.sit.left, act.sit.front, act.sit.change_Direction}},
        {"Pick", "_", "_", {act.pick.squat}},
        {"Pick", "Up", "_", {act.pick.squat, act.pick.up}},
        {"Climb", "Side", "Right", {act.climb.side.right}},
        {"Bathtub", "_", "_", {act.bathtub.enable}},
        {"Piano", "Front", "_", {act.piano.front}},
        {"sit", "Left", "_", {}},
    };
    for (auto& [type, which, how, expected] : cases)
        EXPECT_EQ(
            flags(row({{column.interact._1, type}, {column.interact._2, which}, {column.interact._3, how}}).interacts),
            expected)
            << type << ' ' << which;
}

TEST(Tile_Row, TellsItsShape) {
    const auto& other = column.collider.other;
    const auto& way = _Tile::collider;
    // The fourth border is the bottom one. Smooth is a bit beside that of the slope, not in place
    // of it.
    auto tile =
        row({{column.collider.borders[3], "#"}, {other.type._1, "Slope"}, {other.type._2, "R"}, {other.smooth, "#"}});
    EXPECT_TRUE(tile.collider.slope);
    EXPECT_EQ(flags(tile.colliders),
              (std::set<int>{way.border.bottom.enable, way.slope.right.enable, way.slope.right.smooth}));

    std::map<int, std::string_view> slide{{other.type._1, "Slide"},  {other.type._2, "2"}, {other.type._3, "Outside"},
                                          {other.type._4, "Bottom"}, {other.type._5, "R"}, {other.through, "#"}};
    const auto& piece = way.slide._2.outside.bottom.right;
    EXPECT_EQ(flags(row(slide).colliders), (std::set<int>{piece.enable, piece.through}));
    // There is no such piece for "3": the tile still counts as a slide, but no collider is set.
    slide[other.type._2] = "3";
    EXPECT_TRUE(row(slide).collider.slide);
    EXPECT_TRUE(row(slide).colliders.none());
}

TEST(Tile_Row, TakesWhatItDoesNotKnowAsNothing) {
    int wrong = -1;
    // A price has to be whole, so "0.5" becomes 0 and its column is reported.
    auto tile = row({{column.type, "tile"}, {column.depth, "back"}, {column.price, "0.5"}}, &wrong);
    EXPECT_EQ(wrong, column.price);  // the first of them
    EXPECT_EQ(tile.type, _Tile::type.tile);
    EXPECT_EQ(tile.depth, _Tile::depth.back);
    EXPECT_EQ(tile.size.width, 0);  // not the 1 of a new record
    EXPECT_EQ(tile.price, 0);

    const auto& color = column.debris._color;
    // The first colour is known, the second is left empty and the third is no colour. The list
    // gets two entries, both with the red of the first.
    tile = row({{color._1.type, "Red"}, {color._1.level, "3"}, {color._3.type, "Mauve"}});
    // Ends the test if it fails, since both entries are read below.
    ASSERT_EQ(tile.debris.colors.size(), 2u);  // nothing repeats the colour before it
    EXPECT_EQ(tile.debris.colors[0].r, _Palette::_red._3.r);
    EXPECT_EQ(tile.debris.colors[1].r, _Palette::_red._3.r);
}

struct Catalogue : testing::Test {
    static void SetUpTestSuite() {
        // Has to come before the first call of Progress, which loads one portion at a time and
        // returns true at the end. No portion checked here may move progress by more than 1000.
        Init__Db__Tile::Init();
        for (int before = 0; !Init__Db__Tile::Progress(); before = Init__Db__Tile::progress)
            ASSERT_LE(Init__Db__Tile::progress - before, 1000);
    }
    static const auto& of(int tile) { return _Tile::tiles[tile]; }
};

TEST_F(Catalogue, HoldsARowForEachId) {
    std::set<std::string_view> names;
    for (auto& tile : _Tile::tiles) names.insert(tile.data_Name);
    // Two tiles of the same name would leave the set too small.
    EXPECT_EQ(names.size(), static_cast<std::size_t>(id.number));
    // The name is the path of the id with two underscores for each dot, so a row in the wrong
    // place is noticed.
    EXPECT_EQ(of(id.park.bench.plank.brown_B_Light__Black).data_Name, "park__bench__plank__brown_B_Light__Black");
    EXPECT_EQ(of(id.number - 1).data_Name, "text__string___chinese__rotate__right__outline__black__white__size_4");
    EXPECT_EQ(of(id.vehicle.car.red).type, _Tile::type.objects);
    EXPECT_EQ(of(id.number - 1).depth, _Tile::depth.text);
    const auto& block = of(id.block._block.solid.red).colliders;
    EXPECT_TRUE(block[_Tile::collider.border.top.enable] && block[_Tile::collider.border.left.enable]);
    const auto& slope = of(id.nature.element.land.slope.stone.slope.left).colliders;  // closed at its high end
    EXPECT_TRUE(slope[_Tile::collider.border.right.enable] && !slope[_Tile::collider.border.left.enable]);
}

TEST_F(Catalogue, OffersEachTileOnceInTheMenu) {
    // The empty tile comes first and is not offered.
    int next = id.empty + 1;
    for (auto& page : _Tile::slot_Types) {
        for (const int entry : page.slot.id) {
            EXPECT_EQ(entry, next);
            const auto& group = of(entry).expand;
            next = group.enable ? group.end + 1 : entry + 1;
            EXPECT_TRUE(!group.enable || (entry <= group.icon && group.icon <= group.end));
        }
        EXPECT_EQ(next, page.slot.end + 1);
        // A page can own tiles behind the last one it offers. If it offers up to 40 and owns up to
        // 43, then 41 to 43 must be hidden, and the next page begins with 44.
        for (; next <= page.all; ++next) EXPECT_TRUE(of(next).slot.hide);
    }
    EXPECT_FALSE(of(id.number - 1).slot.hide);
}
