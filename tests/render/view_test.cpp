/*
 * Checks what is shown to the player: the window of tiles that follows the body, the camera, the
 * light of day and lamps, the weather and the order of depths. The View fixture sets up a round
 * world with the managers that draw it. Nothing runs by itself there: a test moves the player or
 * sets a state, calls the updates, often through frames, and then looks at the result. After the
 * player has moved, the window of tiles is right again only when Refresh__Update has run.
 */
#include <gtest/gtest.h>

#include "blocks/drawing/manager.h"
#include "content/pictures/pictures.h"
#include "core/global.h"
#include "core/main.h"
#include "core/screen.h"
#include "core/sprite_depth.h"
#include "core/state_ids.h"
#include "engine/drawing.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "player/manager.h"
#include "render/sky/background_manager.h"
#include "render/view/camera_manager.h"
#include "render/view/converter_position.h"
#include "render/view/graphic_manager.h"
#include "tests/world/grid/fixture.h"
#include "ui/kit/dialog.h"
#include "ui/manager.h"

namespace {

// A round world of 100 × 60 cells, half of it below the ground, and the player's body in it.
struct View : testing::Test, Small_World {
    View() {
        parts(mag->guest, mag->ui);
        mag->tile->_world_Size.width = 100;
        mag->tile->_world_Size.height = 60;
        mag->tile->_world_Size.horizon = 30;
        mag->tile->Init__Container();
        mag->tile->root = object(manager.obj);
        // Size(2) gives the cells for camera size 2, the widest that the zoom test reaches, so
        // there are tile objects enough for the smaller sizes too.
        const auto size = Graphic__Manager::Size(2);
        for (int i = 0; i < size.width * size.height; ++i)
            mag->tile->clss.push_back(Tile__Instantiate(mag->tile->root, Layer::world, 0));
        mag->block->Init();
        mag->camera->Init__1();
        mag->bg->Init__First();
        mag->camera->Init__2();
        Global.setting.period = {true, 5};
        // Comes before graphic->Init, so that the first window already lies round this cell.
        put({50, 40});
        mag->graphic->Init();
        mag->bg->period.Init__Second();
    }
    // The world layer's camera is not the fixture's own and would carry its state into the next
    // test.
    ~View() override { ::camera(Layer::world) = {}; }

    // The middle of the cell, 1 above its lower edge: {50, 40} becomes {808, 641}.
    static void put(Vec2 cell) { mag->player->phy.position.world = cell * 16 + Vec2{8, 1}; }
    static void frames(float seconds, auto update) {
        // The time is rounded to whole updates, so it may be off by half a frame.
        for (int i = static_cast<int>(std::lround(seconds / frame_time())); i > 0; --i) update();
    }
};

TEST_F(View, TheWindowFollowsThePlayerAroundTheWorld) {
    auto& graphic = *mag->graphic;
    const auto check = [&](int line) {
        SCOPED_TRACE(line);
        const auto& [display, world] = graphic.tiles;
        const Spot tile = mag->player->phy.position.tile;
        // The world is round only from side to side, so columns go through Loop and rows do not.
        EXPECT_EQ(mag->tile->Loop(world.bottom_Left.x + display.width / 2), tile.x);
        EXPECT_EQ(world.bottom_Left.y + display.height / 2, tile.y);
        std::set<int> shown;
        for (int i = 0; i < display.width; ++i)
            for (int j = 0; j < display.height; ++j) {
                const int o =
                    graphic.Position__To__Object(mag->tile->Loop(world.bottom_Left.x + i), world.bottom_Left.y + j);
                ASSERT_GE(o, 0);
                shown.insert(o);
                const Obj cell = mag->tile->clss[o].obj;
                ASSERT_TRUE(cell.active());
                ASSERT_EQ(cell.at(), (Vec2{static_cast<float>(display.bottom_Left.x + i),
                                           static_cast<float>(display.bottom_Left.y + j)} *
                                      16));
            }
        // A smaller number would mean that two cells share one object.
        EXPECT_EQ(shown.size(), static_cast<std::size_t>(display.width * display.height));
    };
    EXPECT_EQ(graphic.tiles.display.width, 22);
    EXPECT_EQ(graphic.tiles.display.height, 14);
    check(__LINE__);
    for (int i = 0; i < 230; ++i) {  // to the left, twice around, up and down
        // i % 7 / 3 gives 0, 0, 0, 1, 1, 1, 2, so the height changes while x goes one cell to the
        // left.
        put({static_cast<float>((250 - i) % 100), static_cast<float>(40 + i % 7 / 3)});
        graphic.Refresh__Update();
        if (i % 23 == 0) check(i);
    }
    put({99, -3});  // and with one leap below the world
    graphic.Refresh__Update();
    check(__LINE__);
    // The window is 22 wide and begins at 99 - 11 = 88, so it ends at 109, which is column 9, and
    // column 10 has no object. Its rows go from -10 to 3 and take in row 0.
    EXPECT_GE(graphic.Position__To__Object(99, 0), 0);
    EXPECT_GE(graphic.Position__To__Object(9, 0), 0);
    EXPECT_EQ(graphic.Position__To__Object(10, 0), -1);
}

TEST_F(View, WhatCannotStandThereShowsForAMoment) {
    const auto alpha = [](float seconds) {
        frames(seconds, [] {
            Block__Cant_Add::_Update();
            mag->graphic->Refresh__Update();
        });
        // The object is looked up after the updates, since another one may show the cell once the
        // view has moved.
        return mag->tile->clss[mag->graphic->Position__To__Object(52, 41)].sprites(0)[0].alpha();
    };
    Block__Cant_Add::Add(_Tile::id.block._block.solid.red, 52, 41, 0);
    EXPECT_FLOAT_EQ(alpha(0.5f), 0.5f);
    put({51, 40});  // also when the view moves on
    EXPECT_FLOAT_EQ(alpha(0.4f), 0.5f);
    EXPECT_EQ(alpha(1.5f), 0);
}

TEST_F(View, PlacesAreConverted) {
    using To = Converter__Position;
    // A height on a boundary belongs to the row below, an x on one to the column on the right: y =
    // 16 is row 0, but x = 16 is column 1. Across the seam, -0.1 becomes column 99 and 1600 column
    // 0.
    struct {
        Vec2 world;
        Spot tile;
    } cases[] = {
        {{0, 0}, {0, -1}}, {{15.9f, 16}, {0, 0}}, {{16, 16.01f}, {1, 1}}, {{-0.1f, 8}, {99, 0}}, {{1600, 8}, {0, 0}}};
    for (const auto& one : cases) EXPECT_EQ(To::World__To__Tile_World(one.world), one.tile);
    mag->camera->Size__Set(3);
    EXPECT_EQ(To::Input__To__World({}), (mag->player->phy.position.world + Vec2{0, 6}));
}

TEST_F(View, TheCameraZoomsAndShakes) {
    auto& view = *mag->camera;
    const auto update = [&] { view._Update(); };
    // One full round of the zoom, from 1 back to 1, with each step done within 0.25 seconds.
    for (const float size : {1.5f, 2.f, 0.75f, 1.f}) {
        view.Zoom__Input();
        frames(0.25f, update);
        mag->graphic->Refresh__Update();
        EXPECT_FLOAT_EQ(view.Size(), size);
        EXPECT_EQ(mag->graphic->tiles.display.width, Graphic__Manager::Size(size).width);
    }
    view.Shake();
    EXPECT_EQ(view.shake_Obj.at(), (Vec2{-0.5f, 0}));
    frames(0.45f, update);
    EXPECT_NE(view.shake_Obj.at(), Vec2{});
    frames(0.2f, update);
    // Exactly zero 0.65 seconds after the start, or the view would stay shifted.
    EXPECT_EQ(view.shake_Obj.at(), Vec2{});
}

TEST_F(View, WhatLiesBeyondTheSeamMayBeOnTheScreen) {
    mag->player->phy.position.world = {10, 640};
    mag->player->root.at({500, 100});
    // By way of the seam 1550 lies 60 to the left of 10, so it shows at 500 - 60. The height is 10
    // above the player's, hence 100 + 10.
    EXPECT_EQ(Camera__Display::At({1550, 650}, 0), (Vec2{440, 110}));
    EXPECT_FALSE(Camera__Display::Term({117, 640}, 0));  // exactly on the edge
    EXPECT_TRUE(Camera__Display::Term({117, 640}, 1));
}

TEST_F(View, TheDayPasses) {
    auto& period = mag->bg->period;
    // The sprite's parts go from 0 to 1, the expected ones from 0 to 255.
    const auto color = [&](Color expected) {
        const Color now = period.color_Sprite.color();
        EXPECT_NEAR(now.r * 255, expected.r, 0.5f);
        EXPECT_NEAR(now.g * 255, expected.g, 0.5f);
        EXPECT_NEAR(now.b * 255, expected.b, 0.5f);
    };
    const auto update = [&] { period._Update(); };
    color({102, 254, 255});
    frames(179, update);
    color({102, 254, 255});
    frames(91, update);
    // After 270 seconds the colour is on its way from morning to twilight, which has come by 361.
    color({169.5f, 181.5f, 137});
    frames(91, update);
    EXPECT_TRUE(period.Term__Twilight());
    frames(180, update);
    EXPECT_TRUE(period.Term__Night());

    period.Elapse__Receive(period._id.twilight, 0.25f, -1);  // nonsense from outside
    update();
    EXPECT_TRUE(period.Term__Twilight());
    // The length of -1 has become 0.
    EXPECT_EQ(period._elapse.length, 0);
    period.Elapse__Receive(7, 9, 1e30f);
    frames(1, update);
    EXPECT_TRUE(period.Term__Morning());

    // Of a host whose day stands still.
    mag->multi->state = Network__Multiplayer::client;
    period._Set(period._id.twilight);
    // Longer than the 361 seconds that brought twilight above, yet a client's period does not move
    // on by itself.
    frames(400, update);
    EXPECT_TRUE(period.Term__Twilight());
}

TEST_F(View, WeatherComesAndGoes) {
    auto& weather = mag->bg->weather;
    pictures();
    const auto seen = [&](int id) {
        weather.Change__Input(id);
        frames(1, [&] { weather._Update(); });
        nodes_refresh();
        return drawings_visible().size();
    };
    const auto clear = seen(weather._id.sunshine);
    // Counts on the ids from rain to glow following one another. Each of these weathers has to
    // draw more than sunshine does.
    for (int id = weather._id.rain; id <= weather._id.glow; ++id) {
        EXPECT_GT(seen(id), clear) << id;
        EXPECT_EQ(weather.Term__Rain(), id == weather._id.rain || id == weather._id.thunderstorm);
    }
    EXPECT_EQ(seen(weather._id.sunshine), clear);  // nothing is left of them
}

TEST_F(View, LampsOpenTheNight) {
    auto& mask = mag->camera->view_Mask;
    const auto settled = [&](float opening, float dark) {
        // Three seconds are enough for the opening and the darkness to reach their final values.
        frames(3, [&] { mask._Update(); });
        EXPECT_FLOAT_EQ(mask.current, opening);
        EXPECT_FLOAT_EQ(mag->camera->dark.current, dark);
    };
    const int lamp = _Tile::id.nature.element.sun, switched = _Tile::id.park.lamp.black.white;
    kind(lamp).light_Level = kind(switched).light_Level = 3;
    kind(lamp).depth = kind(switched).depth = _Tile::depth.front;
    kind(switched).toggle.state.max = 1;
    mag->tile->Load(99, 35, lamp);
    mag->tile->Load(51, 40, switched);
    mag->tile->Load__End();

    mag->player->dressing_Id[_Dressing::_type.hat] = 0;  // the first outfit's helmet is a lamp too
    mag->bg->period.id = Background__Period::_id.night;
    // The switched lamp next to the player is still in state 0, so the night stays dark.
    settled(5, 0.35f);
    mag->tile->tiles(51, 40, _Tile::depth.front).state = 1;
    settled(6.2f, 0);
    put({0, 35});  // the sun is beside it, across the seam
    mag->graphic->Refresh__Update();
    settled(6.2f, 0);
    mag->bg->period.id = Background__Period::_id.morning;
    settled(7, 0);
    // Row 10 is below the horizon at 30, where it is dark in the morning too.
    put({20, 10});
    mag->graphic->Refresh__Update();
    settled(4, 0.35f);
}

TEST_F(View, TheDevicesCameraIsAskedFor) {
    // Main is global and the taps change its state, so it is put back at the end. The word struct
    // is needed because the variable hides the type of the same name.
    const struct Main before = Main;
    const auto& dialog = UI__Message__Prefab::Build(::camera(Layer::ui).obj);
    constexpr auto& state = _State.gameplay.camera.permissions;
    // Offers the touched object to the screen's taps in their order until one takes it, and
    // returns the state that this led to.
    const auto tap = [](int in, Obj touched) {
        Main.state = in;
        for (const Tap& one : screen_of(in)->taps)
            if (one(touched)) break;
        return Main.state;
    };
    EXPECT_EQ(tap(state.confirm, dialog.button->ok__Root), state.check);
    EXPECT_EQ(tap(state.confirm, dialog.button__Close__Root), _State.gameplay.active);
    EXPECT_EQ(tap(state.deny, dialog.button__Close__Root), _State.gameplay.active);
    dialog.obj.destroy();
    Main = before;
}

TEST(Depths, AreInOrder) {
    // The expected depths are sums over the layers beneath, so a layer put in lower down shifts
    // the numbers after it. Those that hold number.hats follow a new hat by themselves; the plain
    // ones have to be changed by hand.
    const auto& depth = _Sprite.depth;
    EXPECT_EQ(depth.weather_Middle._5, 19);
    EXPECT_EQ(depth.tiles[0][0], 20);
    EXPECT_EQ(depth.player.front.back.images[21].foot_Tile_Backs[0], 20 + 4 + 4 + 4 + 4);
    EXPECT_EQ(depth.guide, 42255 + 528 * _Sprite::number.hats + 4 + 2 * 4 + 4 * 4 + 1 + 1);
    EXPECT_GT(depth.player.standard.images[0].neck, depth.player.standard.images[1].arm_Objects.back());
    EXPECT_EQ(depth.message.button_Close, 517);
    EXPECT_EQ(depth.menu.player_Images.arm_Objects.back(), 497 + 8 * _Sprite::number.hats);
}

}  // namespace
