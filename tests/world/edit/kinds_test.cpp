/*
 * Places tiles of the real catalogue, handles them and reads their state, or checks a property
 * over a whole family. Placing, handling and reading all use the one cell 5, 5, so a test that
 * tries several switches in turn empties the world between them. A state is read at the depth that
 * the tile's own kind names, so the tile asked for must be the one that was placed.
 */
#include <gtest/gtest.h>

#include "tests/world/grid/fixture.h"
#include "world/edit/change.h"
#include "world/edit/toggle.h"
#include "world/grid/term.h"

namespace {

constexpr auto& id = _Tile::id;
constexpr Spot cell{5, 5};

// Things of the game's own catalogue, built and handled as a player does.
struct Kinds : Small_World, testing::Test {
    Kinds() { use_own_kinds(); }
    void place(int tile) { Tile__Change::Change__Item(tile, "", cell.place(), cell, false); }
    void handle() { Tile__Toggle::Trigger_Origin(cell, Tile__Toggle::type.action.start, false); }
    int state(int tile) { return mag->tile->Toggle_State(5, 5, kind(tile).depth); }
};

// A bell is heard when it is handled and stays as it is.
TEST_F(Kinds, TheBellTakesTheHandAndKeepsNoState) {
    constexpr int bell = id.home.door.door_Bell;
    place(bell);
    handle();
    // The flags show that the bell does answer to a hand, so the state of 0 below is not just a
    // handling that was ignored.
    EXPECT_TRUE(kind(bell).toggle.editor && kind(bell).toggle.action.start);
    EXPECT_EQ(state(bell), 0);
}

TEST_F(Kinds, SeagrassIsNoSwitch) {
    constexpr int seagrass = id.nature._object.seagrass.green;
    place(seagrass);
    // Compared with the state before, not with 0, so it does not matter in which state seagrass is
    // placed.
    const int before = state(seagrass);
    handle();
    EXPECT_EQ(state(seagrass), before);
}

TEST_F(Kinds, AHangerHangsOnItsLine) {
    constexpr auto& coat = id.home.garden.coat_Hanger;
    place(coat.line.grey);
    place(coat.hanger.brown_B.empty);
    // Each is looked up at its own depth: the hanger, placed second, must not have pushed out the
    // line.
    for (const int tile : {coat.line.grey, coat.hanger.brown_B.empty})
        EXPECT_EQ(mag->tile->Id_(5, 5, kind(tile).depth), tile);
    EXPECT_EQ(kind(coat.pole.rope.grey).depth, kind(coat.line.grey).depth);
}

TEST_F(Kinds, SwitchesGoRoundAllTheirLooks) {
    for (const auto& [tile, looks] :
         {std::pair{first_of(id.halloween.skull), 6}, {first_of(id.other.barber_Roller), 3}}) {
        mag->tile->Init__Container();
        place(tile);
        for (int turn = 1; turn <= looks; ++turn) {
            handle();
            // The state wraps to 0 after the last look: six looks give 1, 2, 3, 4, 5, 0.
            EXPECT_EQ(state(tile), turn % looks) << kind(tile).data_Name;
        }
    }
}

TEST_F(Kinds, PottiesSeatAndPlantedFlowersGlow) {
    for (int potty = first_of(id.home.toilet.potty); potty <= last_of(id.home.toilet.potty); ++potty)
        EXPECT_TRUE(Tile__Term::Interact__Defecate(potty));
    // The light of a planted green flower is the measure; the families below are counted by how
    // many tiles have exactly this level.
    const int light = kind(id.nature._object.flower.single.green).light_Level;
    const auto glowing = [&](const auto& family) {
        // Takes a family as one unbroken stretch of the tile table. last_of is part of it, hence
        // the + 1 for the end.
        const auto first = _Tile.tiles.begin() + first_of(family), end = _Tile.tiles.begin() + last_of(family) + 1;
        return std::count_if(first, end, [&](const auto& tile) { return tile.light_Level == light; });
    };
    EXPECT_EQ(glowing(id.nature._object.hide.feces), 6);
    EXPECT_EQ(glowing(id.home.garden.hide.potting), 18);
}

}  // namespace
