#pragma once
#include "blocks/drawing/manager.h"
#include "render/view/graphic_manager.h"
#include "tests/world/grid/fixture.h"

// A small world with the game's own kinds of tile, all of it on show.
struct Shown_World : Small_World {
    explicit Shown_World(int width = 20, int height = 12) {
        use_own_kinds();
        mag->tile->_world_Size.width = width;
        mag->tile->_world_Size.height = height;
        mag->tile->Init__Container();
        mag->tile->root = object(manager.obj);
        for (int i = 0; i < width * height; ++i)
            mag->tile->clss.push_back(Tile__Instantiate(mag->tile->root, Layer::world, 0));
        mag->graphic->tiles.display.width = width;
        mag->graphic->tiles.display.height = height;
        mag->block->Init();
    }

    static const Tile__Prefab& shown(int x, int y) { return mag->tile->clss[mag->graphic->Position__To__Object(x, y)]; }
    // The names of a cell's sprites, as they were last drawn.
    static std::vector<std::string> names(int x, int y, int d) {
        std::vector<std::string> all;
        for (const Sprite sprite : shown(x, y).sprites(_Tile::Sprite__Depth(d)))
            if (sprite.alpha() > 0) all.emplace_back(sprite.name());
        return all;
    }
    static std::vector<std::string> draw(int x, int y, int d) {
        mag->block->_Set(d, x, y, mag->graphic->Position__To__Object(x, y));
        return names(x, y, d);
    }
};
