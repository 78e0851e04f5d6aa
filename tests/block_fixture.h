/*
 * Builds a world around a Manager of its own, draws single cells of it and reads back the names of
 * their visible sprites. The constructor points the global mag to that manager and the destructor
 * puts the former one back, so worlds have to end in the reverse order of their making.
 */
#pragma once
#include <filesystem>

#include "data/tile_loader.h"
#include "engine/ability.h"
#include "tests/grid_fixture.h"

// A small world with the game's own kinds of tile, all of it on show.
struct Shown_World {
    Manager* const before = mag;
    Manager& manager = make<Manager>({});

    explicit Shown_World(int width = 20, int height = 12) {
        // Loaded once per process, in steps until Progress returns true. The content folder,
        // beside the program itself, has to be set before.
        if (static bool loaded; !std::exchange(loaded, true)) {
            ability().content = std::filesystem::canonical("/proc/self/exe").parent_path() / "content/";
            Init__Db__Tile::Init();
            while (!Init__Db__Tile::Progress());
        }
        mag = &manager;
        // Makes for each pointer a part of the type it points to, on the manager's object.
        const auto parts = [&](auto*&... each) { ((each = &make<std::remove_reference_t<decltype(*each)>>(manager.obj)), ...); };
        parts(mag->sound, mag->multi, mag->objects, mag->player, mag->explore, mag->bg, mag->block, mag->camera, mag->effect, mag->graphic, mag->tile);
        mag->tile->_world_Size.width = width, mag->tile->_world_Size.height = height;
        mag->tile->Init__Container();
        mag->tile->root = object(manager.obj);
        // One object per cell, because names() picks them by the index from Position__To__Object.
        for (int i = 0; i < width * height; ++i) mag->tile->clss.push_back(Tile__Instantiate(mag->tile->root, Layer::world, 0));
        mag->graphic->tiles.display.width = width, mag->graphic->tiles.display.height = height;
        mag->block->Init();
    }
    ~Shown_World() {
        manager.obj.destroy();
        mag = before;
    }

    // The names of a cell's sprites, as they were last drawn.
    std::vector<std::string> names(int x, int y, int d) const {
        std::vector<std::string> all;
        for (const Sprite sprite : mag->tile->clss[static_cast<std::size_t>(mag->graphic->Position__To__Object(x, y))].sprites(_Tile::Sprite__Depth(d)))
            if (sprite.alpha() > 0) all.emplace_back(sprite.name());
        return all;
    }
    std::vector<std::string> draw(int x, int y, int d) const {
        mag->block->_Set(d, x, y, mag->graphic->Position__To__Object(x, y));
        return names(x, y, d);
    }
};
