/*
 * Drives the input manager as a player would: finger and key events go to input_event, input_frame
 * takes them up, and the manager's _Update turns them into keys and a direction. down, slide, up,
 * key and lose_Window each run a frame; finger alone does not, so a test can put several events
 * into one frame. Main.state is global, so the fixture changes it for the test and puts it back
 * afterwards.
 */
#include "input/input_manager.h"

#include <gtest/gtest.h>

#include "core/main.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "engine/events.h"
#include "render/view/camera_manager.h"
#include "tests/world/grid/fixture.h"
#include "ui/hud/hud.h"
#include "ui/hud/storage.h"
#include "ui/manager.h"

namespace {

// The pad on the screen, with fingers, and a keyboard.
struct Pad_Test : Small_World, testing::Test {
    int const state = std::exchange(Main.state, _State.gameplay.active);
    Input__Manager* keys;

    Pad_Test() {
        parts(mag->input, mag->ui);
        keys = mag->input;
        const Obj ui = object(manager.obj);
        layer(ui, Layer::ui);
        camera(Layer::ui) = {ui};
        keys->Init__First();
        UI__Gameplay::Init__First();
        keys->is_Can_Input = true;
    }
    ~Pad_Test() {
        // Lets go of what a test still holds, so that the next one does not begin with a key down.
        lose_Window();
        Main.state = state;
    }

    void frame() {
        input_frame();
        keys->_Update();
    }
    void finger(Uint32 type, int id, unsigned pad = 0) {
        SDL_Event event{};
        event.type = event.tfinger.type = type;
        event.tfinger.fingerId = id;
        for (const auto& [obj, of] : live<HUD>->pad) {
            // Only an exact match counts: pad_Left does not find the corner that is also pad_Up.
            // SDL gives fingers as fractions of the window, hence the division; with no match, x
            // and y stay 0.
            if (of != pad) continue;
            const Vec2 at = to_pixel(Layer::ui, obj.in({})), size = window_size();
            event.tfinger.x = at.x / size.x;
            event.tfinger.y = at.y / size.y;
        }
        input_event(event);
    }
    void down(int id, unsigned pad) {
        finger(SDL_FINGERDOWN, id, pad);
        frame();
    }
    void slide(int id, unsigned pad) {
        finger(SDL_FINGERMOTION, id, pad);
        frame();
    }
    void up(int id) {
        finger(SDL_FINGERUP, id);
        frame();
    }
    void key(Uint32 type, SDL_Scancode code) {
        SDL_Event event{};
        event.type = type;
        event.key.keysym.scancode = code;
        input_event(event);
        frame();
    }
    void lose_Window() {
        SDL_Event event{};
        event.type = SDL_WINDOWEVENT;
        event.window.event = SDL_WINDOWEVENT_FOCUS_LOST;
        input_event(event);
        frame();
    }
};

TEST_F(Pad_Test, TheLastDirectionCounts) {
    down(1, pad_Left);
    down(2, pad_Right);
    EXPECT_EQ(keys->direction.hor, 1);
    up(2);
    EXPECT_EQ(keys->direction.hor, -1);
    EXPECT_TRUE(keys->_right.end);
    up(1);
    EXPECT_EQ(keys->direction.hor, 0);
    // Both fingers now land within one frame, and the later must still win.
    finger(SDL_FINGERDOWN, 1, pad_Left);
    finger(SDL_FINGERDOWN, 2, pad_Right);
    frame();
    EXPECT_EQ(keys->direction.hor, 1);
}

TEST_F(Pad_Test, ACornerHoldsTwoKeys) {
    down(1, pad_Up | pad_Left);
    EXPECT_TRUE(keys->_up.start && keys->_left.start);
    EXPECT_EQ(keys->direction.hor, -1);
    EXPECT_EQ(keys->direction.ver, 1);
    slide(1, pad_Left);
    EXPECT_EQ(keys->direction.ver, 0);
    // The finger has only slid off the corner, so left goes on and must not start a second time.
    EXPECT_FALSE(keys->_left.start);
    up(1);
    EXPECT_TRUE(keys->_up.end && keys->_left.end);
}

// Two fingers, or a finger and a key: it ends with the last of them, whichever that is.
TEST_F(Pad_Test, AKeyIsHeldByMany) {
    for (const int first : {1, 2}) {
        down(1, pad_Jump);
        down(2, pad_Jump);
        up(first);
        EXPECT_TRUE(keys->jump.keep && !keys->jump.end) << first;
        key(SDL_KEYDOWN, SDL_SCANCODE_SPACE);
        // 3 - first is the other finger: 2 after 1, and 1 after 2. Once it is up, the space key
        // alone holds the jump.
        up(3 - first);
        EXPECT_TRUE(keys->jump.keep && !keys->jump.end) << first;
        down(1, pad_Jump);
        key(SDL_KEYUP, SDL_SCANCODE_SPACE);
        EXPECT_TRUE(keys->jump.keep && !keys->jump.end) << first;
        up(1);
        EXPECT_TRUE(!keys->jump.keep && keys->jump.end) << first;
    }
}

TEST_F(Pad_Test, ALostWindowLetsGo) {
    down(1, pad_Action);
    key(SDL_KEYDOWN, SDL_SCANCODE_LEFT);
    lose_Window();
    EXPECT_TRUE(keys->action.end && keys->_left.end);
    EXPECT_EQ(keys->direction.hor, 0);
    frame();
    EXPECT_FALSE(keys->action.keep || keys->action.end);
}

TEST_F(Pad_Test, TheWideViewHasNone) {
    mag->camera->zoom.step = mag->camera->zoom.step_Max;
    UI__Gameplay::Arrange();
    key(SDL_KEYDOWN, SDL_SCANCODE_LEFT);
    EXPECT_FALSE(keys->_left.keep);
    mag->camera->zoom.step = 0;
    UI__Gameplay::Arrange();
    // The key was pressed while the view was wide and is still down, so it counts without a new
    // press.
    frame();
    EXPECT_TRUE(keys->_left.keep);
}

// It takes what is touched with it, but nobody stumbles who runs on.
TEST_F(Pad_Test, TheBackKeyIsSeenFirst) {
    UI__Gameplay__Storage::Enable(true);  // which it closes
    down(1, pad_Right);
    // No frame runs here, so the jump and the back key reach the manager together.
    finger(SDL_FINGERDOWN, 2, pad_Jump);
    key(SDL_KEYDOWN, SDL_SCANCODE_ESCAPE);
    EXPECT_TRUE(keys->_right.keep && !keys->jump.start);
    EXPECT_EQ(keys->_touch.number, 1);
    key(SDL_KEYUP, SDL_SCANCODE_ESCAPE);
    EXPECT_FALSE(keys->jump.start);
}

}  // namespace
