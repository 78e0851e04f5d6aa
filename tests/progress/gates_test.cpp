#include <gtest/gtest.h>

#include "core/manager.h"
#include "progress/tutorial.h"
#include "progress/tutorial_ids.h"

// The tutorial lets through what it waits for, and everything is free without it.
TEST(Tutorial, LetsOnlyItsOwnButtonThrough) {
    Manager manager;
    Manager* before = std::exchange(mag, &manager);
    EXPECT_TRUE(manager.Term__Tutorial__Lock__Input__Button__Menu());
    EXPECT_TRUE(manager.Term__Tutorial__Lock__Input__Toolbar__Slot(2));
    EXPECT_FALSE(manager.Term__Tutorial__Lock__Input__Main_Menu__Buttons(3));

    Tutorial& tutorial = make<Tutorial>({});
    manager._tutorial = tutorial;
    tutorial.state = tutorial_Id.build.menu.text;
    EXPECT_FALSE(manager.Term__Tutorial__Lock__Input__Toolbar__Slot(0));
    EXPECT_FALSE(manager.Term__Tutorial__Lock__Input__Toolbar__Eraser());
    tutorial.state = tutorial_Id.save.menu.stay;
    EXPECT_TRUE(manager.Term__Tutorial__Lock__Input__Toolbar__Slot(0));
    EXPECT_FALSE(manager.Term__Tutorial__Lock__Input__Toolbar__Slot(1));
    EXPECT_TRUE(manager.Term__Tutorial__Lock__Input__Toolbar__Eraser());
    EXPECT_TRUE(manager.Term__Tutorial__Lock__Input__Toolbar__Hide());
    EXPECT_TRUE(manager.Term__Tutorial__Lock__Input__Button__Menu());
    EXPECT_FALSE(manager.Term__Tutorial__Lock__Input__Main_Menu__World());
    EXPECT_TRUE(manager.Term__Tutorial__Lock__Input__Main_Menu__Buttons(1));
    EXPECT_FALSE(manager.Term__Tutorial__Lock__Input__Main_Menu__Buttons(0));
    tutorial.obj.destroy();
    mag = before;
}
