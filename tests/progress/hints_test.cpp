/*
 * Checks that each hint on tiles can find some of its tiles, and how the counters go down with the
 * player's deeds and are kept in files. Player__Guide::Count reports a deed, and
 * Hint_Counters::Remaining tells how many are left.
 */
#include "core/base_files.h"
#include "guide_names.h"
#include "progress/hints/counters.h"
#include "progress/hints/hint.h"
#include "tests/ui/fixture.h"
#include "world/tiles/ids.h"

namespace {

constexpr int flower = _Guide.id.tile.nature._object.flower.squat.pick.up;
constexpr int rose = _Tile::id.nature._object.rose.red;

struct Hinted : In_World {
    static int read_again(int id) {
        // Without this Remaining would answer from memory and not look at the changed file.
        Hint_Counters::guides[id].checked_ = false;
        return Hint_Counters::Remaining(id);
    }
};

}  // namespace

// A tile that moves to another layer of the tables would lose its hint without a word.
TEST_F(Hinted, RowsLookInTheLayerOfTheirTiles) {
    for (const Hints::Hint& hint : Hints::of_Tiles) {
        if (!hint.of.count) continue;
        int found = 0;
        const auto looks_In = [&](int layer) { return hint.layer == layer || hint.layer == Hints::any_Layer; };
        // One tile of the set in the hint's layer is enough, and any_Layer accepts every depth.
        for (int id = 1; id < _Tile::id.number; ++id) found += hint.of(id) && looks_In(_Tile.tiles[id].depth);
        EXPECT_GT(found, 0) << guide_names[hint.id];
    }
}

TEST_F(Hinted, OnlyAChangedCountHasAFile) {
    const std::string path = Hint_Counters::Path(flower);
    EXPECT_TRUE(path.ends_with("/Guide/Tile/Tile__nature___object__flower__squat__pick__up.txt")) << path;
    EXPECT_EQ(Hint_Counters::Remaining(flower), 3);
    EXPECT_FALSE(file_exists(path));

    // Five roses against a counter of 3: it stops at 0.
    for (int i = 0; i < 5; ++i) Player__Guide::Count(Deed::pick_Up, rose);
    EXPECT_EQ(Files::File_Read_Text(path), "0");

    // Text without a number reads as 0, not as the 3 that holds while there is no file.
    for (const auto& [text, count] : {std::pair{" 7\n", 7}, {"many", 0}, {"", 0}}) {
        Files::File_Write_Text(path, text);
        EXPECT_EQ(read_again(flower), count) << text;
    }
    EXPECT_TRUE(Player__Guide::Counter__Reset(flower));
    EXPECT_EQ(Hint_Counters::Remaining(flower), 3);
}

TEST_F(Hinted, ADeedCountsTheFirstThatIsNotLearnt) {
    constexpr auto& garden = _Guide.id.tile.home.garden;
    // The first three use up the mailbox's 3, and the fourth goes to the postbox, which is left
    // with 2.
    for (int i = 0; i < 4; ++i) Player__Guide::Count(Deed::open_Post);
    EXPECT_EQ(Hint_Counters::Remaining(garden.mailbox.up), 0);
    EXPECT_EQ(Hint_Counters::Remaining(_Guide.id.tile.street.postbox.up), 2);

    constexpr auto& kendama = _Guide.id.handheld.kendama;
    // As long as up has some left, this deed does not touch front's counter.
    Player__Guide::Count(kendama.front);
    EXPECT_EQ(Hint_Counters::Remaining(kendama.front), 3);
    Hint_Counters::Set(kendama.up, 0);
    Player__Guide::Count(kendama.front);
    EXPECT_EQ(Hint_Counters::Remaining(kendama.front), 2);
}
