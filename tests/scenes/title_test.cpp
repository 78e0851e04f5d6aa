/*
 * Plays the title from outside: the fixture builds the scene, turns touches and keys into SDL
 * events, steps frames by hand and then compares state names, widgets, Global and stored settings.
 * Time passes only through frame, so a test decides how far an animation has come by the seconds
 * it waits. Settings go to a database in a temporary folder, and Global is copied before a test
 * and put back after it, which lets tests change both freely. A change to Global that shapes the
 * whole scene needs another call of open to be seen.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "content/pictures/pictures.h"
#include "core/global.h"
#include "core/screen_fit.h"
#include "engine/camera.h"
#include "engine/events.h"
#include "engine/store.h"
#include "engine/tree.h"
#include "scenes/title/parts.h"
#include "scenes/title/title.h"
#include "text/language.h"
#include "ui/kit/dialog.h"
#include "ui/kit/effect.h"
#include "ui/kit/list_view.h"
#include "ui/loading/loading.h"

namespace {

constexpr auto& state = Title::__state;

// The title as a player has it, but that nobody sees it. Touches are in units of the UI.
struct Title_Scene : testing::Test {
    // Copied before the constructor's body changes anything. The word struct is needed because the
    // variable Global hides the type of the same name.
    struct Global before = Global;
    // With the process id in it, test runs side by side neither share a database nor delete each
    // other's.
    const std::string folder = testing::TempDir() + "pimo-title-" + std::to_string(::getpid());

    Title_Scene() {
        // A static local is initialised once per process, so only the first test pays for the
        // pictures.
        [[maybe_unused]] static const bool drawn = (pictures(), true);
        // The dummy driver lets audio start on a machine without a sound device.
        SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
        std::filesystem::create_directories(folder);
        store_open(folder + "/settings.db");
        // A finished tutorial is the usual case here; HasNothingToRepairAtFirst clears it and
        // opens the title again.
        Global.is_Inited = Global.tutorial.is_Finished = true;
        Global.setting.language = language_Id.english;
        open();
    }
    // The scene goes first, while store and settings are still there, and the store is closed
    // before its file is removed.
    ~Title_Scene() override {
        scene_clear();
        store_close();
        std::filesystem::remove_all(folder);
        Global = before;
    }

    // Can be called again within a test, since it clears the old scene itself. Language, UI layer
    // and both cameras are in place before Build runs.
    static void open() {
        _Language::Set(Global.setting.language);
        scene_clear();
        camera(Layer::world) = {root()};
        const Obj ui = object(root());
        layer(ui, Layer::ui);
        camera(Layer::ui) = {ui};
        Title::Build();
    }
    // Input is taken up before Update, so an event acts in the same frame; nodes are swept when
    // Update is done with them.
    static void frame() {
        input_frame();
        Title::Update();
        nodes_sweep();
    }
    // Runs whole frames until their sum reaches the given time, so it may last up to one frame
    // longer than asked.
    static void wait(float seconds) {
        for (float time = 0; time < seconds; time += frame_time()) frame();
    }
    // SDL gives finger positions as fractions of the window, so UI units are turned into pixels
    // and then divided by the window's size.
    static void finger(Uint32 type, int id, float x, float y) {
        SDL_Event event{};
        event.type = event.tfinger.type = type;
        event.tfinger.fingerId = id;
        const Vec2 at = to_pixel(Layer::ui, {x, y}), size = window_size();
        event.tfinger.x = at.x / size.x;
        event.tfinger.y = at.y / size.y;
        input_event(event);
    }
    // Down and up get a frame each, so that the title sees a press and then a release; its
    // reaction is there when this returns.
    static void tap(float x, float y) {
        finger(SDL_FINGERDOWN, 1, x, y);
        frame();
        finger(SDL_FINGERUP, 1, x, y);
        frame();
    }
    static void tap(Obj obj) { tap(obj.in({}).x, obj.in({}).y); }
    static void key(SDL_Scancode code) {
        SDL_Event event{};
        event.key.keysym.scancode = code;
        for (const Uint32 type : {SDL_KEYDOWN, SDL_KEYUP}) {
            event.type = type;
            input_event(event);
            frame();
        }
    }
};

TEST_F(Title_Scene, ListensOnceTheLogoStands) {
    wait(1.7f);
    // A tap that comes too early is dropped, not kept: the state reached 0.2 seconds later is
    // title.main and not title.start.
    tap(0, -10);
    EXPECT_EQ(Title::State__Name(), "startup.title");
    wait(0.2f);
    EXPECT_EQ(Title::State__Name(), "title.main");
    tap(0, -10);
    EXPECT_EQ(Title::State__Name(), "title.start");
    // The curtain is still on its way after 0.6 seconds and exactly closed by about 0.75.
    wait(0.6f);
    EXPECT_GT(live<UI__Loading>->top.at().y, 0);
    wait(0.15f);
    EXPECT_EQ(live<UI__Loading>->top.at().y, 0);
}

TEST_F(Title_Scene, ClosesFromTheEdgesOfAHighScreen) {
    _Screen.height = 160;
    UI__Loading::In(UI__Loading::traverse);
    frame();
    // Half of 160 is 80, less 17 is 63. The tolerance of 5 allows for what the first frame has
    // already moved.
    EXPECT_NEAR(live<UI__Loading>->top.at().y, 63, 5);  // 17 units of it are there when it is closed
}

TEST_F(Title_Scene, ShowsItsButtonsAgainBeforeItStarts) {
    wait(2);
    tap(live<Title__Common>->hide__Root);
    EXPECT_FALSE(live<Title__Common>->button__Roots[1].active());
    // While the buttons are hidden, the first key only brings them back, and it takes a second one
    // to start.
    key(SDL_SCANCODE_SPACE);
    EXPECT_TRUE(live<Title__Common>->button__Roots[1].active());
    EXPECT_EQ(Title::State__Name(), "title.main");
    key(SDL_SCANCODE_SPACE);
    EXPECT_EQ(Title::State__Name(), "title.start");
}

TEST_F(Title_Scene, HasNothingToRepairAtFirst) {
    Global.tutorial.is_Finished = false;
    // The constructor has already built the title with a finished tutorial, so it is built anew.
    open();
    wait(2);
    EXPECT_FALSE(live<Title__Common>->button__Roots[0].active());
    EXPECT_FALSE(live<Title__Common>->hide__Root.active());
    EXPECT_EQ(live<Title__Common>->button__Roots[1].at().y, 0);
    // Going into a menu and out again must not bring back the button that was left out.
    tap(live<Title__Common>->button__Roots[1]);
    key(SDL_SCANCODE_ESCAPE);
    EXPECT_FALSE(live<Title__Common>->button__Roots[0].active());
}

TEST_F(Title_Scene, RepairsOnlyWhenAskedTwice) {
    wait(2);
    tap(live<Title__Common>->button__Roots[0]);
    tap(live<UI__Menu__Common__Object>->button__Bottom__Root);
    EXPECT_EQ(Title::state, state.menu.repair.confirm);
    // Escape goes back one step, from the question to the repair menu, whereas the tap beside both
    // leaves them together.
    key(SDL_SCANCODE_ESCAPE);
    EXPECT_EQ(Title::state, state.menu.repair.main);
    tap(live<UI__Menu__Common__Object>->button__Bottom__Root);
    tap(0, 59);  // beside both
    EXPECT_EQ(Title::State__Name(), "title.main");
    EXPECT_FALSE(Global.world.is_Repair);
    tap(live<Title__Common>->button__Roots[0]);
    tap(live<UI__Menu__Common__Object>->button__Bottom__Root);
    tap(live<UI__Message__Button__Prefab>->yes__Root);
    EXPECT_EQ(Title::State__Name(), "title.start");
    EXPECT_TRUE(Global.world.is_Repair);
}

TEST_F(Title_Scene, SpeaksAnotherLanguageAtOnce) {
    wait(2);
    // Kept from before the change, as a language written from right to left puts the anchor at the
    // same distance on the other side.
    const float right = live<Title__Common>->anchor__Right.at().x;
    tap(live<Title__Common>->button__Roots[1]);
    auto& page = live<Title__Menu>->language;
    EXPECT_EQ(page._page.current, 4);
    // Pages count from 1: three steps lead from 4 over 3 and 2 to 1, where the button for going
    // back disappears.
    for (int i = 0; i < 3; ++i) tap(page.c->page__Button__Roots[0]);
    EXPECT_FALSE(page.c->page__Button__Roots[0].active());
    tap(page.c->button__Roots[0]);
    // The choice is stored and the open menu mirrored at once; the title behind it is compared
    // after the menu is closed.
    EXPECT_EQ(store_text("Setting_Language_Name"), "Arabic");
    EXPECT_LT(live<UI__Menu__Common__Object>->close__Root.at().x, 0);
    EXPECT_EQ(live<UI__Menu__Common__Object>->title__Label.text(), MyBehaviour::String_Language_Fix("اللغة"));
    tap(live<UI__Menu__Common__Object>->close__Root);
    EXPECT_EQ(Title::State__Name(), "title.main");
    EXPECT_EQ(live<Title__Common>->anchor__Right.at().x, -right);
    EXPECT_EQ(live<Title__Main>->logo__Sprite.name(), "Game_Logo__Arabic");
    EXPECT_EQ(live<Title__Main>->cloud__Root.scale().x, -1);
}

TEST_F(Title_Scene, KeepsAVolumeWhenTheFingerIsLifted) {
    Global.setting.sound.volume.sound = 3;
    wait(2);
    tap(live<Title__Common>->button__Roots[2]);
    const Obj bar = live<List_View>->lines[1].slider.obj;
    const float y = bar.in({}).y;
    finger(SDL_FINGERDOWN, 1, 20, y);
    frame();
    // The finger rests at 41 for a tenth of a second, yet the setting stays at 3. Lifting it there
    // sets 7 and writes it to the store.
    finger(SDL_FINGERMOTION, 1, 41, y);
    wait(0.1f);
    EXPECT_EQ(Global.setting.sound.volume.sound, 3);
    finger(SDL_FINGERUP, 1, 41, y);
    wait(0.05f);
    EXPECT_EQ(Global.setting.sound.volume.sound, 7);
    EXPECT_EQ(store_float("Setting__Volume__Sound"), 7);
}

TEST_F(Title_Scene, HasAPictureForEachLanguage) {
    for (int language = 0; language < language_Id.number; ++language) {
        Global.setting.language = language;
        // Changing Global alone does not touch the sprites, so both are refreshed by hand for each
        // language.
        live<Title__Main>->Logo__Refresh();
        live<Title__Main>->Text__Refresh();
        for (const Sprite one : {live<Title__Main>->logo__Sprite, live<Title__Main>->text__Sprite})
            EXPECT_GT(picture(one.picture()).width, 0) << one.name();
    }
}

TEST_F(Title_Scene, PutsAKnobUnderTheFinger) {
    // Steps lie 7.2 apart with 0 at -9: 27 is 36 from there and gives 5, while -5 is 4 from there,
    // 0.56 of a step, and rounds to 1. Positions beyond either end are held at 0 and 10.
    const struct {
        float x;
        int step;
    } cases[] = {{-12.6f, 0}, {-9, 0}, {-5, 1}, {27, 5}, {63, 10}, {200, 10}};
    for (const auto& [x, step] : cases) EXPECT_EQ(Slider_Bar::Step(x), step) << x;
    // In a mirrored layout the same places with the opposite sign give the same steps.
    Global.layout.direction = -1;
    for (const auto& [x, step] : cases) EXPECT_EQ(Slider_Bar::Step(-x), step) << -x;
}

TEST_F(Title_Scene, ListsEachLanguageOnce) {
    char last = 'A';  // by their English names
    for (int i = 0; i < UI__Menu__Language::number; ++i) {
        const int language = UI__Menu__Language::Language__Setting__To__Global(i);
        Global.setting.language = language;
        // The way back must give the same index, which it could not do for two entries with one
        // language.
        EXPECT_EQ(UI__Menu__Language::Language__Global__To__Setting(), i);
        const char first = _Language::Type::data_Names[language][0];
        // The exchange hands out the previous letter and keeps the new one. Equal letters pass, so
        // the order within a letter is not checked.
        EXPECT_GE(first, std::exchange(last, first));
    }
}

TEST_F(Title_Scene, ReusesItsEffects) {
    auto& effects = UI__Effect::Build(camera(Layer::ui).obj);
    // All three start before any update, so none is free to be used again and the list grows to
    // three.
    for (const int kind : {UI__Effect::_ring.temple_Block, UI__Effect::_ring.drum_Kit, UI__Effect::_ring.taiko.dong})
        effects._Set(UI__Effect::_id.ring, {}, kind);
    EXPECT_EQ(effects.effects.size(), 3u);
    // Steps the effects alone; the title's own Update does not run meanwhile.
    const auto run = [&](float seconds) {
        for (float time = 0; time < seconds; time += frame_time()) effects._Update();
    };
    run(0.4f);
    // Finished entries are dropped while one still runs. When that one ends as well, its entry
    // stays, inactive.
    EXPECT_EQ(effects.effects.size(), 1u);
    EXPECT_TRUE(effects.effects[0].active);
    run(0.1f);
    EXPECT_FALSE(effects.effects[0].active);
}

}  // namespace
