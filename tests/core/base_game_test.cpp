#include <gtest/gtest.h>

#include <filesystem>

#include "audio/sound.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "engine/ability.h"
#include "engine/frame.h"
#include "player/manager.h"
#include "player/physics/physics.h"
#include "scenes/main/init_manager.h"
#include "ui/goals/page.h"
#include "ui/hud/gameplay.h"
#include "ui/kit/dialog.h"
#include "ui/kit/message.h"
#include "ui/loading/loading.h"
#include "world/files/new.h"

// The game itself, without a window, on an empty folder.
struct Whole_Game : testing::Test {
    struct Global before = Global;
    std::string folder = testing::TempDir() + "game-" + std::to_string(getpid());

    Whole_Game() {
        ability().data = folder;
        open({.window = false, .width = 214, .height = 120, .step = 1.f / 60, .seed = 1});
    }
    ~Whole_Game() override {
        _Sound::Clear();
        close();
        ability().data.clear();
        std::filesystem::remove_all(folder);
        Global = before;
    }
    static bool until(auto reached) {
        for (int frames = 0; frames < 3000; ++frames, frame())
            if (reached()) return true;
        return false;
    }
    static void enter() {
        Global.tutorial.is_Finished = true;
        Global.world.size = {true, 100, 100};
        Data__New::is_Wanted = true;
        Global::Application_Load_Level(Global._application_Level.main);
        frame();
    }
};

TEST_F(Whole_Game, StartsAndStandsStillBehindItsMenus) {
    load("Main");  // too early: the start-up comes first, and then the title
    frame();
    EXPECT_EQ(mag, nullptr);
    frame();
    EXPECT_EQ(scene(), "Init");
    ASSERT_TRUE(until([] { return scene() == "Title"; }));

    enter();
    ASSERT_EQ(scene(), "Main");
    ASSERT_TRUE(until([] { return Main.state != _State.init; }));
    EXPECT_EQ(Main.state, _State.gameplay.active);
    ASSERT_TRUE(until([] { return !mag->_startup; }));  // the view is open

    Player__Physics::Position__Set(800, 1500);
    const auto falls = [](int state) {
        Main.State__Set(state);
        const float height = mag->player->phy.position.world.y;
        frame();
        return mag->player->phy.position.world.y < height;
    };
    frame();
    EXPECT_TRUE(falls(_State.gameplay.active));
    UI__Gameplay::Tile_Edit__Start();
    UI__Menu__Explore::_Start();
    for (const int still :
         {_State.gameplay.tile_Edit, _State.gameplay.toggle, _State.gameplay.hide, _State.gameplay.clock,
          _State.menu.explore.main, _State.option.main, _State.network.single.menu})
        EXPECT_FALSE(falls(still)) << still;
    EXPECT_TRUE(falls(_State.gameplay.active));

    Global::Application_Load_Level(Global._application_Level.title);
    frame();
    EXPECT_EQ(mag, nullptr);
}

TEST_F(Whole_Game, AsksCountsAndGoesOn) {
    ASSERT_TRUE(until([] { return scene() == "Title"; }));
    enter();
    ASSERT_TRUE(until([] { return Main.state == _State.gameplay.active && !mag->_startup; }));

    UI__Message::Confirm(_State.gameplay.quit_Game__Confirm, "Leave?", "");
    EXPECT_EQ(Main.state, _State.gameplay.quit_Game__Confirm);
    const auto& dialog = *live<UI__Message__Prefab>;
    EXPECT_TRUE(dialog.button->yes__Root.shown() && dialog.button->no__Root.shown());
    EXPECT_FALSE(dialog.button->ok__Root.shown());

    UI__Message::Progress("Saving", false);
    const auto& counter = *live<UI__Loading>;
    EXPECT_FALSE(dialog.title__Label.obj.shown() || counter.top.shown());
    EXPECT_LT(counter.text.type().color.g, 0.5f);  // dark on paper
    UI__Loading::Progress__New(3);
    UI__Loading::Progress__Set(2);
    EXPECT_EQ(counter.percentage.text(), "66");
    for (int i = 0; i < 17; ++i) UI__Loading::Flower__Run();
    EXPECT_EQ(counter.flowers[0].name(), "Loading_Flower_4");
    EXPECT_FALSE(counter.flowers[1].obj.shown());

    UI__Message::Disable(_State.gameplay.active, false);
    EXPECT_FALSE(dialog.obj.shown() || counter.obj.shown());
    EXPECT_EQ(Main.state, _State.gameplay.active);
}

TEST_F(Whole_Game, CountsAGuestIn) {
    ASSERT_TRUE(until([] { return scene() == "Title"; }));
    Global.multiplayer.traverse.state = Global.multiplayer.traverse.__state.client.world;
    enter();
    ASSERT_TRUE(until([] { return mag->init->step == Init__Manager::traverse; }));
    const long begun = frame_count();
    ASSERT_TRUE(until([] { return Main.state == _State.gameplay.active; }));
    EXPECT_NEAR(static_cast<double>(frame_count() - begun) / 60, 3 + 5, 0.1);
}
