/*
 * Runs the whole game without a window for each test and gives it a player's hands. The
 * constructor starts the game in a folder of its own, creates a 100 by 100 world and returns once
 * play is active; the destructor closes it, deletes the folder and restores Global. Input is
 * pushed as SDL events, each followed by one frame, and time passes only through frames, so a test
 * advances the game itself.
 */
#pragma once
#include <SDL.h>
#include <gtest/gtest.h>

#include <filesystem>

#include "audio/sound.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "engine/ability.h"
#include "engine/camera.h"
#include "engine/drawing.h"
#include "engine/frame.h"
#include "input/input_manager.h"
#include "world/files/new.h"

// The game itself in a small flat world whose view has opened, and a mouse and keys to play it with.
struct In_World : testing::Test {
    // Copied before the constructor body changes anything.
    struct Global before = Global;
    // The process id keeps test programs that run side by side out of each other's files.
    std::string folder = testing::TempDir() + "ui-" + std::to_string(getpid());

    explicit In_World(int width = 428, int height = 240) {
        // Has to be set before open, so that the game starts with this folder.
        ability().data = folder;
        open({.window = false, .width = width, .height = height, .step = 1.f / 60, .seed = 1});
        pictures_renew();  // tests without a window may have placed some
        while (!Global.is_Inited) frame();
        Global::Save(Global.tutorial.is_Finished, true);
        Global.world.size = {true, 100, 100};
        Global.world.terrain = Data__New::terrain.plane;
        Data__New::is_Wanted = true;
        Global::Application_Load_Level(Global._application_Level.main);
        do frame();
        while (!mag || Main.state != _State.gameplay.active || mag->_startup);
        wait(2);  // the player lands
    }
    ~In_World() override {
        _Sound::Clear();
        close();
        ability().data.clear();
        std::filesystem::remove_all(folder);
        Global = before;
    }

    static void wait(float seconds) {
        // A frame is 1/60 of a second, so 0.5 gives 30 frames; a remainder costs one whole frame
        // more.
        for (int i = 0; i < seconds * 60; ++i) frame();
    }
    static void send(SDL_Event event) {
        SDL_PushEvent(&event);
        frame();
    }
    // Places are units of the UI.
    static void mouse(Uint32 type, Vec2 at) {
        const Vec2 pixel = to_pixel(Layer::ui, at);
        const int x = pixel.x, y = pixel.y;
        if (type == SDL_MOUSEMOTION) send({.motion = {.type = type, .x = x, .y = y}});
        else send({.button = {.type = type, .button = SDL_BUTTON_LEFT, .x = x, .y = y}});
    }
    static Vec2 place(Obj one) { return one.in(camera(Layer::ui).obj); }
    static void press(Vec2 at) { mouse(SDL_MOUSEBUTTONDOWN, at); }
    static void move(Vec2 to) { mouse(SDL_MOUSEMOTION, to); }
    // Let go at Vec2{} and not where the press was, so a press followed by a release also covers
    // some distance.
    static void release() { mouse(SDL_MOUSEBUTTONUP, {}); }
    static void tap(Vec2 at) {
        while (mag->input->second_Click.Term(at)) frame();  // as a player who sees the page before he touches it
        press(at);
        release();
    }
    static void tap(Obj one) {
        // A failed ASSERT leaves only this function; the test that called it goes on.
        ASSERT_TRUE(one.shown());
        tap(place(one));
    }
    static void key(SDL_Scancode code, SDL_Keycode sign) {
        for (const Uint32 type : {SDL_KEYDOWN, SDL_KEYUP}) send({.key = {.type = type, .keysym = {code, sign}}});
    }
    static void escape() { key(SDL_SCANCODE_ESCAPE, SDLK_ESCAPE); }
    static void enter() { key(SDL_SCANCODE_RETURN, SDLK_RETURN); }
    static void type(std::string_view text) {
        SDL_Event event{.text = {.type = SDL_TEXTINPUT}};
        // The last byte stays zero to end the text, so anything longer than the event's buffer is
        // cut off.
        text.copy(event.text.text, sizeof event.text.text - 1);
        send(event);
    }
    static void lose_Window() { send({.window = {.type = SDL_WINDOWEVENT, .event = SDL_WINDOWEVENT_FOCUS_LOST}}); }
};
