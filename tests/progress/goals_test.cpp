/*
 * Checks which kept goals count as reached after a start, and that a change of goal does not give
 * the same one again.
 */
#include "progress/goals/goals.h"

#include "core/path.h"
#include "data/init_content.h"
#include "tests/ui/fixture.h"

namespace {

struct Goal_Start : In_World {
    // Init runs after the file is written, so each case goes the way of a new start.
    static void start_with(std::string_view kept) {
        MyBehaviour::File_Write_Text(_Path.local.creation + "/Explore/Reached.txt", kept);
        Init__Explore::Init();
    }
};

TEST_F(Goal_Start, OnlyWhatWasReachedAndNotYetPaidWaits) {
    Goals::Pay();
    // Only the door with a plain 1 waits; a 0, no number, 1x, an empty file and stray bytes do
    // not.
    const std::pair<std::string_view, bool> cases[] = {{"tile.home.door 1", true},   {"tile.home.door 0", false},
                                                       {"tile.home.gate 1", false},  {"tile.home.door", false},
                                                       {"tile.home.door 1x", false}, {"", false},
                                                       {"\xff\xfe \x01", false}};
    for (const auto& [kept, waits] : cases) {
        start_with(kept);
        EXPECT_EQ(Goals::current.reached, waits) << kept;
        EXPECT_EQ(Goals::current.id == _Explore._id.tile.home.door, waits) << kept;
    }
}

TEST_F(Goal_Start, ANewGoalIsAnotherOne) {
    for (int i = 0; i < 1000; ++i) {
        const int old = Goals::current.id;
        Goals::Change();
        ASSERT_NE(Goals::current.id, old);
    }
}

}  // namespace
