/*
 * Checks which steps Tutorial::Try_Pass lets through, first without a tutorial and then with one
 * that is put into two states in turn.
 */
#include <gtest/gtest.h>

#include "core/manager.h"
#include "progress/tutorial.h"
#include "progress/tutorial_ids.h"

// The tutorial lets through what it waits for, and everything is free without it.
TEST(Tutorial, LetsOnlyItsOwnButtonThrough) {
    constexpr auto& step = tutorial_Id;
    Manager manager;
    // The test's own manager stands in for the global one, which has to be back before the local
    // one goes out of scope.
    Manager* before = std::exchange(mag, &manager);
    EXPECT_TRUE(Tutorial::Try_Pass(step.save.menu.stay));
    EXPECT_TRUE(Tutorial::Try_Pass(step.build.menu.stay, 2));

    Tutorial& tutorial = make<Tutorial>({});
    manager._tutorial = tutorial;
    tutorial.state = step.build.menu.text;
    EXPECT_FALSE(Tutorial::Try_Pass(step.build.menu.stay));
    EXPECT_FALSE(Tutorial::Try_Pass(step.build.remove.stay_Eraser));
    tutorial.state = step.save.menu.stay;
    EXPECT_TRUE(Tutorial::Try_Pass(step.build.menu.stay));
    // The step that has just passed is refused when a 1 comes with it.
    EXPECT_FALSE(Tutorial::Try_Pass(step.build.menu.stay, 1));
    EXPECT_TRUE(Tutorial::Try_Pass(step.build.remove.stay_Eraser));
    EXPECT_FALSE(Tutorial::Try_Pass(step.dressing.menu.stay));
    EXPECT_TRUE(Tutorial::Try_Pass(step.save.menu.stay));
    EXPECT_FALSE(Tutorial::Try_Pass(step.save.tap_World.stay));
    tutorial.obj.destroy();
    mag = before;
}
