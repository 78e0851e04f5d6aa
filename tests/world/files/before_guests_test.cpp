/*
 * Simulates months of copy-taking in memory to see which copies `Data__Copy::Least_Missed` gives
 * up. The list runs from newest to oldest; `take` ages it, adds a copy in front and drops one
 * beyond ten, and `evenings` repeats that as a daily habit. Copies are named by a running number,
 * so a test can ask later whether a certain one still waits.
 */
#include <gtest/gtest.h>

#include "world/files/copy.h"

namespace {

// Which copies wait, after many have been taken.
struct Before_Guests : testing::Test {
    std::vector<Data__Copy::Kept> all;
    int number = 0;

    std::string take(int minutes_Later, bool much_Is_Gone = false) {
        for (auto& one : all) one.age += 60 * minutes_Later;
        // The mark goes to the copy taken before this one, so it must be set before the insertion
        // moves that copy to place 1. The list may not be empty here.
        if (much_Is_Gone) all[0].precious = true;
        all.insert(all.begin(), {.date = std::to_string(number++)});
        if (all.size() > 10) all.erase(all.begin() + Data__Copy::Least_Missed(all));
        return all[0].date;
    }
    void evenings(int count) {
        for (int i = 0; i < count; ++i) {
            // A pause of 22 hours and twelve steps of 10 minutes make a day of 24 hours with 13
            // copies.
            take(22 * 60);
            for (int minutes = 0; minutes < 120; minutes += 10) take(10);
        }
    }
    bool waits(const std::string& date) const { return std::ranges::count(all, date, &Data__Copy::Kept::date) > 0; }
    std::ptrdiff_t older_Than(int days) const {
        return std::ranges::count_if(all, [=](const auto& one) { return one.age > days * 24 * 60 * 60; });
    }
};

}  // namespace

TEST_F(Before_Guests, AreManyFromTonightAndFewerTheOlderTheyAre) {
    evenings(60);
    EXPECT_TRUE(waits("0"));
    EXPECT_GE(10 - older_Than(1), 4);
    // At least one copy must be between 1 and 4 days old, one between 4 and 16, and one between 16
    // and 64.
    for (const int days : {1, 4, 16}) EXPECT_GE(older_Than(days) - older_Than(4 * days), 1) << days;
}

TEST_F(Before_Guests, HoldWhatStoodBeforeEachClearing) {
    evenings(12);
    take(22 * 60);
    std::vector<std::string> sound;
    for (const int copies : {2, 1, 4, 3}) {
        for (int i = 0; i < copies; ++i) take(10);
        sound.push_back(all[0].date);
        take(5, true);  // who did it comes back at once
    }
    // The evenings add up: the four copies are looked for at once, after one more day and after
    // seven.
    for (const int later : {0, 1, 6}) {
        evenings(later);
        for (const std::string& date : sound) EXPECT_TRUE(waits(date)) << later;
    }
}

TEST_F(Before_Guests, AreNotPushedOutByWhoComesBackAHundredTimes) {
    evenings(12);
    const std::string sound = all[0].date;
    // Even turns mark the copy before them, beginning with `sound` itself, so it competes with 49
    // later ones that carry the same mark.
    for (int i = 0; i < 100; ++i) take(1, i % 2 == 0);  // he fills the world, and clears it again
    EXPECT_TRUE(waits(sound));
    EXPECT_GE(older_Than(1), 2);
}
