/*
 * Gives a test a folder of worlds on the disk and takes it through the steps of opening one. The
 * constructor swaps the data path and builds what loading needs; the destructor closes the writer
 * before it deletes the folder and puts the global settings back. `enter` makes a world if there
 * is none to open and then loads it, and `enter_new` asks for a fresh one first.
 */
#pragma once
#include <unistd.h>

#include <filesystem>

#include "core/base_files.h"
#include "core/global.h"
#include "core/main.h"
#include "core/path.h"
#include "core/screen.h"
#include "engine/engine.h"
#include "tests/world/grid/fixture.h"
#include "ui/loading/loading.h"
#include "world/files/load.h"
#include "world/files/manager.h"
#include "world/files/new.h"
#include "world/files/write.h"

// Worlds on the disk, as the main scene opens them. Nobody looks at them.
struct World_Files : Small_World {
    const struct Global settings = Global;
    const struct Main main = Main;
    // Must stand before `folder`, which is built from the new path. The process number keeps tests
    // that run at the same time apart.
    const std::string data = std::exchange(ability().data, std::filesystem::temp_directory_path().string() +
                                                               "/pimo-files-" + std::to_string(::getpid()));
    const std::string folder = ability().data + "/Save/Creation/World/Auto_Save/";

    World_Files() {
        use_own_kinds();
        std::filesystem::remove_all(ability().data);
        Init__Path::Init();
        UI__Loading::Build();
        parts(mag->data);
    }
    ~World_Files() {
        Data__Write::Close();
        live<UI__Loading>->obj.destroy();
        std::filesystem::remove_all(ability().data);
        ability().data = data;
        Global = settings;
        Main = main;
    }

    // The main scene, once more.
    static void enter() {
        mag->data->Init();
        mag->tile->Init__Container();
        // False means that no world can be read, so one is made step by step; the loading below
        // then runs in either case.
        if (!mag->data->Init__Chart__Set())
            while (!Data__New::Run()) {}
        while (!Data__Load::_Update()) {}
    }
    static void enter_new(int terrain, int geology, int width = 100, int height = 100) {
        Global.world.terrain = terrain;
        Global.world.geology = geology;
        Global.world.size = {true, width, height};
        Data__New::is_Wanted = true;
        enter();
    }
    std::string file(const std::string& name) const { return Files::File_Read_Text(folder + name + ".txt"); }
    void write(const std::string& name, std::string_view text) const {
        Files::File_Write_Text(folder + name + ".txt", text);
    }
    static int tiles() {
        int count = 0;
        // A tile of several cells counts once, as `Id_` gives 0 for its cells other than the
        // origin.
        for (int x = 0; x < mag->tile->_world_Size.width; ++x)
            for (int y = 0; y < mag->tile->_world_Size.height; ++y)
                for (int d = 0; d < _Tile::depth.number; ++d) count += mag->tile->Id_(x, y, d) != 0;
        return count;
    }
};
