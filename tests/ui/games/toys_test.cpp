/*
 * Checks the rules of two table games, mostly on plain Ice_Tray and Barrel objects that need no
 * running game. The tray tests go from the neighbours of a cube to what falls and to the outcome
 * that is reported, while the last test runs the pirate game in the world.
 */
#include "engine/random.h"
#include "tests/ui/fixture.h"
#include "ui/games/ice.h"
#include "ui/games/pirate.h"
#include "ui/games/table_game.h"
#include "world/tiles/ids.h"

// The six slots go round the cube, so opposite sides are three apart: 18 has 10 in slot 0 and 26
// in slot 3. A side without a neighbour gives -1.
TEST(Ice_Tray, Neighbours_Follow_From_The_Places) {
    constexpr struct {
        int cube, sides[6];
    } cases[] = {
        {0, {-1, -1, 3, 6, 2, -1}},     {8, {-1, -1, -1, 15, 11, 4}},   {16, {-1, 12, 21, -1, -1, -1}},
        {18, {10, 14, 23, 26, 22, 13}}, {33, {26, 30, 36, -1, 35, 29}},
    };
    for (const auto& one : cases)
        for (int slot = 0; slot < 6; ++slot) EXPECT_EQ(Ice_Tray::Side(one.cube, slot), one.sides[slot]) << one.cube;
}

TEST(Ice_Tray, A_Cube_Falls_With_Its_Last_Support) {
    // Read these with the sides of 18 above. It holds between two opposite cubes, or on three that
    // alternate, such as 10, 23 and 22. It falls when only 13 and 26 are left, or 26, 22 and 13,
    // which all lie on one side.
    const struct {
        std::vector<int> gone;
        int last;
        bool falls;
    } cases[] = {
        {{14, 23, 22}, 13, false},  // between 10 and 26
        {{14, 23, 22}, 10, true},
        {{14, 26}, 13, false},  // from 10, 23 and 22
        {{10, 14}, 23, true},
    };
    for (const auto& one : cases) {
        Ice_Tray tray;
        for (const int cube : one.gone) tray.cubes[cube].exist = false;
        // Leaves so little that the weak blow below is sure to break this cube.
        tray.cubes[one.last].hp = 0.001f;
        const auto drops = tray.Hit(one.last, 0.01f).drops;
        EXPECT_EQ(drops.front(), one.last);
        EXPECT_EQ(std::ranges::count(drops, Ice_Tray::middle), one.falls) << one.last;
    }
}

// Peers are told only the outcome, so it must name every change once.
TEST(Ice_Tray, An_Outcome_Names_All_That_Changed) {
    random_seed(5);
    for (int round = 0; round < 20; ++round) {
        Ice_Tray tray;
        tray.Deal();
        ASSERT_NEAR(std::ranges::count(tray.cubes, Ice_Tray::Cube::blue, &Ice_Tray::Cube::type), 18.5, 0.6);
        for (int blow = 0; blow < 40; ++blow) {
            const auto before = tray.cubes;
            const auto [hits, drops] = tray.Hit(random_int(0, Ice_Tray::number), random_float(0.1f, 1));
            for (int i = 0; i < Ice_Tray::number; ++i) {
                // A cube that vanished counts once as a drop, and one that was damaged but stayed
                // counts once as a hit.
                ASSERT_EQ(std::ranges::count(drops, i), before[i].exist && !tray.cubes[i].exist);
                ASSERT_EQ(std::ranges::count(hits, i), tray.cubes[i].exist && tray.cubes[i].hp < before[i].hp);
            }
        }
    }
}

TEST(Barrel, A_Latecomer_Can_Always_Launch) {
    // One hole is still free, or with -1 none, so that nobody is left to set off the launch by
    // inserting.
    for (const int left : {0, 7, 12, -1}) {
        Barrel::Data data;
        data.fill({Barrel::Hole::inserting, 2});
        if (left >= 0) data[left] = {};
        Barrel barrel{.toggle = 3};
        barrel.Hole__Data__Receive(data);
        barrel.Draw_Toggle();
        if (left >= 0) barrel.Insert(barrel.Target(Barrel::places[left].at + Vec2{5.5f, -7}).value(), 0);
        // The launch comes between 0.69 and 0.71 seconds.
        EXPECT_FALSE(barrel._Update(0.69f).launches);
        EXPECT_TRUE(barrel._Update(0.02f).launches) << left;
    }
}

using Pirate_Game = In_World;

TEST_F(Pirate_Game, Launches_That_Cross_End_In_One_Place) {
    using Pirate = UI__Gameplay__Pop_Up_Pirate;
    UI__Gameplay__Table_Game::Pop_Up_Pirate__Start({50, 50}, _Tile::id.shop.table_Game.pop_Up_Pirate.zombie);
    // The launches start 0.8 seconds apart from alternating sides. The second one, at -66, decides
    // the resting place, even though 68 arrives after it.
    for (const float x : {70, -66, 68}) {
        live<Pirate>->Receive__Launch(x, -25, x < 0 ? -1 : 1);
        wait(0.8f);
    }
    wait(0.1f);
    EXPECT_EQ(live<Pirate>->Report(), "out ............. loose 0 at -66 -25 angle 75");
}
