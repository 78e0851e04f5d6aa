/*
 * Checks that the tile ids, their menu pages and their names agree with one another. One test
 * walks the pages as a single gapless run of ids, another folds names, page borders and the tiles
 * of things into one 32-bit figure, and the last tries the range checks with ids inside and
 * outside a range.
 */
#include <gtest/gtest.h>

#include <cstring>

#include "core/version.h"
#include "objects/kinds.h"
#include "tile_names.h"
#include "world/edit/converter.h"
#include "world/tiles/ids.h"

static constexpr auto& id = _Tile::id;

TEST(Tile_Ids, MenuPagesHoldEveryTileOnce) {
    int next = id.empty + 1;
    for (const auto& page : _Tile::slot_Types) {
        SCOPED_TRACE(tile_names[page.slot.start]);
        // A gap, an overlap or a page out of order fails here, since each page has to begin right
        // after the last id of the page before.
        EXPECT_EQ(page.slot.start, next);
        EXPECT_TRUE(page.slot.start <= page.icon && page.icon <= page.all);
        for (int tile = page.slot.end + 1; tile <= page.all; ++tile)
            ASSERT_TRUE(std::strstr(tile_names[tile], ".hide.")) << tile_names[tile] << " is not offered";
        next = page.all + 1;
    }
    // Catches ids left over behind the last page, which the loop can't see.
    EXPECT_EQ(next, id.number);
}

// One figure for all paths in their order, for where the menu's pages end, and for each thing's tile.
TEST(Tile_Ids, StandWhereFilesAndPeersExpectThem) {
    std::uint32_t figure = 0;
    // Multiplying after each xor makes the order count, so swapping two tiles changes the figure
    // although the set of names stays the same.
    const auto add = [&](std::uint32_t value) { figure = (figure ^ value) * 16777619u; };
    for (int tile = 0; tile < id.number; ++tile)
        for (const char letter : std::string_view(tile_names[tile])) add(letter);
    for (const auto& page : _Tile::slot_Types)
        for (const int tile : {page.icon, page.slot.end, page.all}) add(tile);
    for (int kind = 0; kind < _Objects::id.number; ++kind) add(Converter__Objects::Kind_Id__To__Tile_Id(kind));
    EXPECT_EQ(figure, _version.numbers)
        << "Tiles or things have changed. Files know them by their paths: rename none. Peers know them by their "
           "numbers: raise the version in core/version.h, and write "
        << figure << " beside it.";
}

TEST(Tile_Ids, TellTheirFamily) {
    EXPECT_TRUE(in(id.park.bench, last_of(id.park.bench)));
    EXPECT_FALSE(in(id.park.bench, first_of(id.park.bin)));
    const int hidden = id.restaurant.hide.menu_Outdoor.brown_B_Middle._color.left;  // pictures its page from outside
    EXPECT_TRUE(_Tile::Term_Slot_Type_All(hidden, _Tile::slot_Type.restaurant));
    EXPECT_FALSE(_Tile::Term_Slot_Type_All(id.empty, _Tile::slot_Type._nature.element));
}
