/*
 * Hand-made SDL events go in through input_event, and the tests check what the game reads: touches
 * and keys from input(), text from typing(). Events for the hands wait until input_frame lets them
 * out, so the number of frames between two events decides what is seen. Text events reach the
 * field without a frame. The device state is shared by the tests here, so each must leave nothing
 * held down.
 */
#include "engine/input.h"

#include <gtest/gtest.h>

#include "engine/events.h"
#include "engine/typing_field.h"

namespace {

void mouse(Uint32 type) { input_event({.button = {.type = type, .button = SDL_BUTTON_LEFT}}); }
void finger(Uint32 type) { input_event({.tfinger = {.type = type, .fingerId = 7}}); }

void key(SDL_Keycode sign) { input_event({.key = {.type = SDL_KEYDOWN, .keysym = {.sym = sign}}}); }
void text(std::string_view words) {
    SDL_Event event{.text = {.type = SDL_TEXTINPUT}};
    // copy adds no closing zero; the last byte is left out because the initializer has zeroed it,
    // and longer words are cut.
    words.copy(event.text.text, sizeof event.text.text - 1);
    input_event(event);
}
void composed(std::string_view words) {
    SDL_Event event{.edit = {.type = SDL_TEXTEDITING}};
    words.copy(event.edit.text, sizeof event.edit.text - 1);
    input_event(event);
}

TEST(Device, AClickWithinOneFrameIsSeenInTwo) {
    mouse(SDL_MOUSEBUTTONDOWN);
    mouse(SDL_MOUSEBUTTONUP);
    for (const auto phase : {Touch::began, Touch::ended, Touch::none}) {
        input_frame();
        EXPECT_EQ(input().touches[0].phase, phase);
    }
}

// On a slow display the game takes several steps between two pictures.
TEST(Device, TheHandsAreHeardOnceForEachPicture) {
    const auto key = [](Uint32 type) { input_event({.key = {.type = type, .keysym = {SDL_SCANCODE_LEFT}}}); };
    const Touch& touch = input().touches[0];
    const Button& left = input()[Key::left];
    mouse(SDL_MOUSEBUTTONDOWN);
    mouse(SDL_MOUSEBUTTONUP);
    key(SDL_KEYDOWN);
    key(SDL_KEYUP);
    input_frame();
    EXPECT_TRUE(touch.phase == Touch::began && left.start);
    for (int step = 0; step < 2; ++step) {
        // The release is already waiting, but a further step of the same picture may not take it:
        // began only fades to held, and start to keep.
        input_still();
        EXPECT_EQ(touch.phase, Touch::held);
        EXPECT_TRUE(left.keep && !left.start && !left.end);
    }
    input_frame();
    EXPECT_TRUE(touch.phase == Touch::ended && left.end);
    input_still();
    EXPECT_TRUE(touch.phase == Touch::none && !left.end);
}

// v is a key that goes down, ^ one that comes up, and | a frame.
TEST(Device, AKeyLetGoBetweenTwoFramesWasLetGo) {
    constexpr struct {
        const char *pressed, *seen;
    } cases[] = {
        {"v|^v|", "v^v"},     // twice is a dash,
        {"v^v|", "v^v"},      // however quick
        {"v|^v^|", "v^v^"},   // or short,
        {"v^v^|", "v^"},      // but whoever taps on while nothing moves means it once
        {"v^v^v^v|", "v^v"},  // or holds it
    };
    for (const auto& [pressed, seen] : cases) {
        std::string found;
        const auto frame = [&found] {
            input_frame();
            const Button& left = input()[Key::left];
            found += left.start ? "v" : left.end ? "^" : "";
        };
        for (const char sign : std::string_view(pressed)) {
            if (sign == '|') frame();
            else input_event({.key = {.type = sign == 'v' ? SDL_KEYDOWN : SDL_KEYUP, .keysym = {SDL_SCANCODE_LEFT}}});
        }
        // A frame shows at most one change, so these let out what still waits. v^v^v^v| needs
        // three frames for v, ^ and v, though only one is in its script.
        for (int i = 0; i < 4; ++i) frame();
        EXPECT_EQ(found, seen) << pressed;
        // Scripts such as v^v| leave the key down; losing the focus lets it go, and the frame
        // takes up that release before the next case.
        input_event({.window = {.type = SDL_WINDOWEVENT, .event = SDL_WINDOWEVENT_FOCUS_LOST}});
        input_frame();
    }
}

TEST(Device, NoFingerStaysDownWhenTheNextHasItsNumber) {
    for (const Uint32 type : {SDL_FINGERDOWN, SDL_FINGERUP, SDL_FINGERDOWN, SDL_FINGERUP}) finger(type);
    for (int i = 0; i < 3; ++i) input_frame();
    for (const Touch& touch : input().touches) EXPECT_EQ(touch.phase, Touch::none);
}

// As Hangul methods do it: a key that ends a syllable arrives before it.
TEST(Typing, ASyllableStandsBeforeTheKeyThatEndsIt) {
    type_start("", 20);
    composed("하");
    composed("한");
    EXPECT_EQ(typing().text, "한");  // seen before it is done
    // Space and its text come while 한 is still composed, so the field must hold them back until
    // text brings the syllable; taken at once they would put the space before 한.
    key(SDLK_SPACE);
    text(" ");
    text("한");
    composed("");
    composed("글");
    key(SDLK_RETURN);
    text("글");
    EXPECT_EQ(typing().state, Typing::done);
    EXPECT_EQ(typing().text, "한 글");
    type_end();
}

TEST(Typing, WhatIsComposedStaysInItsField) {
    type_start_in_form("a", 20);
    composed("한");
    EXPECT_EQ(typing().text, "a한");
    type_start_in_form("b", 20);
    text("한");  // the method ends its work late
    composed("你");
    text("你好");
    EXPECT_EQ(typing().text, "b你好");
    key(SDLK_BACKSPACE);
    EXPECT_EQ(typing().text, "b你");
    type_end();
}

TEST(Typing, AFieldSelectsCutsAndPastesButKeepsASecret) {
    // SDL's clipboard needs the video subsystem, and the offscreen driver starts it without a
    // display.
    SDL_setenv("SDL_VIDEODRIVER", "offscreen", 1);
    ASSERT_EQ(SDL_InitSubSystem(SDL_INIT_VIDEO), 0);
    const auto ctrl = [](char letter) {
        input_event({.key = {.type = SDL_KEYDOWN, .keysym = {.sym = letter, .mod = KMOD_CTRL}}});
    };
    type_start("old", 20);
    ctrl('x');  // nothing is selected
    ctrl('a');
    ctrl('x');
    text("new ");
    ctrl('v');
    EXPECT_EQ(typing().text, "new old");
    ctrl('a');
    text("b");
    SDL_SetClipboardText("two\r\nlines\n");
    ctrl('v');
    EXPECT_EQ(typing().text, "btwo lines");

    type_start_in_form("tulip", 20, /*secret=*/true);
    ctrl('a');
    ctrl('c');
    ctrl('x');
    // The clipboard still has the two lines from above. Had copy or cut put the secret there, this
    // paste would bring back tulip.
    ctrl('v');
    EXPECT_EQ(typing().text, "two lines");
    type_end();
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

}  // namespace
