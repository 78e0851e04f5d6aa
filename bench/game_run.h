/*
 * Brings the whole game to a known state for a benchmark and clears up after it. The constructor
 * opens it with a fixed step and seed, asks for a world, and plays frames until the view is at its
 * widest.
 */
#pragma once
#include <filesystem>

#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "engine/engine.h"
#include "player/manager.h"
#include "render/view/camera_manager.h"
#include "world/files/new.h"

// The game, played until the player stands in a new world.
struct Game_Run {
    // The process number keeps programs that run at the same time out of each other's files.
    const std::string data =
        (std::filesystem::temp_directory_path() / ("pimo-bench-" + std::to_string(::getpid()))).string();
    Game_Run() {
        ability().data = data;
        open({.window = false, .step = 1.f / 60, .seed = 1});
        while (!Global.is_Inited) frame();
        Global.tutorial.is_Finished = true;
        Global.world.terrain = Data__New::terrain.nature;
        Global.world.size = {true, 600, 300};
        Data__New::is_Wanted = true;
        Global::Application_Load_Level(Global._application_Level.main);
        do frame();
        while (!mag || Main.state != _State.gameplay.active);
        wait(3);  // it comes down first
        while (mag->camera->zoom.step != mag->camera->zoom.step_Max) {
            mag->camera->Zoom__Input();
            do frame();
            while (mag->camera->zoom.active);
        }
        wait(1);
    }
    // Seconds of game time: at a step of 1/60, wait(3) is 180 frames, however long they really
    // take.
    static void wait(int seconds) {
        for (int i = 0; i < 60 * seconds; ++i) frame();
    }
    ~Game_Run() {
        close();
        std::filesystem::remove_all(data);
        ability().data.clear();
    }
};
