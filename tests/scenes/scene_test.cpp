#include <gtest/gtest.h>

#include "engine/drawing.h"
#include "engine/engine.h"
#include "engine/window.h"

// What is seen, in which order, and what a finger finds there.
class Scene_Objects : public testing::Test {
protected:
    void SetUp() override {
        grid("Test_Dot", "0");
        camera(Layer::ui) = {page = object({})};
        layer(page, Layer::ui);
    }
    void TearDown() override { page.destroy(); }

    Obj button(float x, int depth) {
        const Sprite made = sprite(page, "Test_Dot", {.x = x, .width = 10, .height = 10, .depth = depth});
        collider(made.obj, {10, 10});
        return made.obj;
    }
    std::vector<Obj> under(float x) {
        const auto found = hits(Layer::ui, to_pixel(Layer::ui, {x, 0}));
        return {found.begin(), found.end()};
    }
    Obj page;
};

TEST_F(Scene_Objects, AreFoundInFrontFirst) {
    const Obj low = button(0, 1), high = button(2, 9), later = button(4, 1);
    EXPECT_EQ(under(1), (std::vector{high, later, low}));
    EXPECT_EQ(under(-4), std::vector{low});
    EXPECT_TRUE(under(30).empty());
    Sprite{low}.depth(20);
    high.active(false);
    EXPECT_EQ(under(1), (std::vector{low, later}));
    page.scale({-1, 1});  // mirrored, as pages are in Arabic
    EXPECT_EQ(under(-8), std::vector{later});
    page.active(false);
    EXPECT_TRUE(under(-1).empty());
}

TEST_F(Scene_Objects, AreDrawnByDepthAndThenByAge) {
    nodes_refresh();
    const auto before = drawings_visible().size();
    const Obj first = button(0, 5), second = button(0, 5), under_all = button(0, -3), none = button(0, 7);
    Sprite{none}.name("Nobody_Draws_This");
    nodes_refresh();
    std::vector<Obj> order;
    for (const auto index : drawings_visible())
        if (const Obj obj = handle_of(drawings[index].node); obj.parent() == page) order.push_back(obj);
    EXPECT_EQ(order, (std::vector{under_all, first, second}));
    Sprite{second}.alpha(0);
    under_all.destroy();
    nodes_refresh();
    EXPECT_EQ(drawings_visible().size(), before + 1);
}

// A view of the world of its own, in pictures of 640 by 360.
struct Seen : testing::Test {
    Obj scene = object({}), eye = object({});
    Camera before = std::exchange(camera(Layer::world), {.obj = eye});

    Seen() {
        SDL_setenv("SDL_VIDEODRIVER", "offscreen", 1);
        SDL_Init(SDL_INIT_VIDEO);
        window_open("", 1280, 720, false);
        grid("Test_White", "00\n00");
    }
    ~Seen() override {
        camera(Layer::world) = before;
        scene.destroy();
        eye.destroy();
        window_close();
    }
};

// White neighbours before black: not a pixel of it may show between them, however the view zooms and scrolls.
TEST_F(Seen, TilesHaveNoSeams) {
    for (int i = 0; i < 40 * 24; ++i)
        sprite(scene, "Test_White",
               {.x = 16.f * (i % 40) - 312, .y = 16.f * (i / 40) - 184, .width = 16, .height = 16});
    for (int step = 0; step < 60; ++step) {
        camera(Layer::world).size = 0.75f + 0.0211f * step;
        eye.at({0.37f * step, -0.13f * step});
        const Picture seen = photo(Layer::world, 640, 360);
        ASSERT_TRUE(seen);
        ASSERT_EQ(std::ranges::count(seen.pixels, 0xFFFFFFFFu), 640 * 360) << "size " << camera(Layer::world).size;
    }
}

// What one layer of a tile leaves free, another fills, mirrored or not: to the pixel, though a pixel of the picture is
// four and a half of the view.
TEST_F(Seen, LayersHaveNoGaps) {
    grid("Test_Checked", "0.0.0.0.\n.0.0.0.0\n0.0.0.0.\n.0.0.0.0");
    grid("Test_Unchecked", ".0.0.0.0\n0.0.0.0.\n.0.0.0.0\n0.0.0.0.");
    for (int i = 0; i < 30 * 32; ++i) {
        const Vec2 at{8.f * (i % 30) - 116, 4.f * (i / 30) - 62};
        sprite(scene, "Test_Checked", {.x = at.x, .y = at.y});
        if (i % 2) sprite(scene, "Test_Unchecked", {.x = at.x, .y = at.y});
        else sprite(scene, "Test_Checked", {.x = at.x, .y = at.y, .scale = {-1, 1}});
    }
    for (int step = 0; step < 20; ++step) {
        eye.at({0.37f * step, -0.13f * step});
        const Picture seen = photo(Layer::world, 960, 540);
        ASSERT_EQ(std::ranges::count(seen.pixels, 0xFFFFFFFFu), 960 * 540) << step;
    }
}

// Whoever the view follows stands still in it, to the pixel, though his pieces lie between two.
TEST_F(Seen, WhatIsSteadyDoesNotTremble) {
    steady(scene, scene);
    eye.parent(scene);
    for (const float x : {0.f, 10.2f, 20.4f, 30.6f}) sprite(scene, "Test_White", {.x = x, .y = x / 3});
    const Picture still = photo(Layer::world, 640, 360);
    ASSERT_GT(std::ranges::count(still.pixels, 0xFFFFFFFFu), 100);
    for (int step = 1; step < 20; ++step) {
        scene.at({0.13f * step, 0.07f * step});
        ASSERT_EQ(photo(Layer::world, 640, 360).pixels, still.pixels) << step;
    }
}
