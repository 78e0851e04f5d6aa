/*
 * Checks how the herd's animals are drawn. One test gathers the pixels of each coat's icon and
 * walking body in sets, so two equal pictures leave a set smaller than the number of coats. The
 * other runs a tail through a simulated minute and counts its swishes.
 */
#include <gtest/gtest.h>

#include <set>

#include "content/pictures/pictures.h"
#include "objects/coat.h"
#include "objects/herd/look.h"
#include "world/tiles/ids_animals.h"

using namespace herd;

// Fixes the order of the kinds as pig, sheep, horse, cow, deer, alpaca; a coat added on one side
// alone stops the build.
static_assert(coats[0] == count_of<Pig_> && coats[1] == count_of<Sheep_> && coats[2] == count_of<Horse_> &&
              coats[3] == count_of<Cow_> && coats[4] == count_of<Deer_> && coats[5] == count_of<Alpaca_>);

TEST(Herd_Look, No_Two_Coats_Look_Alike_Alive_Or_In_The_Catalogue) {
    pictures();
    for (int kind = 0; kind < animals; ++kind) {
        Coat_Pictures alive(names[kind]);
        std::set<std::vector<std::uint32_t>> bodies, icons;
        for (int coat = 0; coat < coats[kind]; ++coat) {
            // Slot names count from 1 and coats from 0, so coat 0 looks up the name ending in _1.
            const Picture& icon =
                picture(picture_id(std::string("Objects_Slot_") + names[kind] + '_' + std::to_string(coat + 1)));
            ASSERT_TRUE(icon) << names[kind] << coat;
            // Only the dark outline may touch the slot's edge: anything else has been cut.
            for (int i = 0; i < icon.width; ++i)
                for (const auto pixel : {icon.get(i, 0), icon.get(i, 31), icon.get(0, i), icon.get(31, i)})
                    ASSERT_LT(pixel >> 16 & 255, 0x70u) << names[kind] << coat << " at " << i;
            icons.insert(icon.pixels);
            bodies.insert(picture(alive(coat, Cel{.pose = Pose::walk}.number())).pixels);
        }
        EXPECT_EQ(std::ssize(bodies), coats[kind]) << names[kind];
        EXPECT_EQ(std::ssize(icons), coats[kind]) << names[kind];
    }
}

TEST(Herd_Look, A_Tail_Swishes_Over_The_Flank_And_Hangs_Again) {
    for (const Animal animal : {Animal::horse, Animal::cow}) {
        Swish swish;
        int swishes = 0, over = 0;
        for (int frame = 0; frame < 60 * 60; ++frame) {
            const bool hung = !swish.frame();
            swish.Update(animal, 1.f / 60);
            ASSERT_LT(swish.frame(), tail_Frames);
            // Counts only the step away from frame 0: frames 0, 1, 2, 0 make one swish.
            swishes += hung && swish.frame();
            over += over_flank(swish.frame());
        }
        // In 60 seconds, 10 to 32 swishes mean one every 6 to 1.9 seconds on average.
        EXPECT_GE(swishes, 10);
        EXPECT_LE(swishes, 32);
        EXPECT_GT(over, 0);
    }
}
