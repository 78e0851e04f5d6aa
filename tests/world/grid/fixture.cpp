/*
 * Builds and takes down a small world for tests, with the managers that the grid and its changes
 * use. The constructor makes the global manager point to its own before it fills in the parts,
 * sets the size and only then creates the cells. The destructor destroys the nodes while that
 * manager is still current, then puts back the former manager and catalogue.
 */
#include "tests/world/grid/fixture.h"

#include <filesystem>

#include "audio/sound_manager.h"
#include "blocks/drawing/manager.h"
#include "data/tile_loader.h"
#include "engine/ability.h"
#include "engine/tree.h"
#include "net/multiplayer.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "progress/explore_manager.h"
#include "render/effects/manager.h"
#include "render/sky/background_manager.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "world/edit/edits.h"

Small_World::Small_World() {
    mag = &manager;
    parts(mag->sound, mag->multi, mag->objects, mag->player, mag->explore, mag->bg, mag->block, mag->camera,
          mag->effect, mag->graphic, mag->tile, mag->edits);
    mag->tile->_world_Size.width = 20;
    mag->tile->_world_Size.height = 12;
    mag->tile->Init__Container();
}

Small_World::~Small_World() {
    manager.obj.destroy();
    nodes_sweep();
    mag = before;
    _Tile.tiles = catalogue;
}

void Small_World::use_own_kinds() {
    // Loading the game's catalogue is slow work in steps, so it is done once per process; each
    // caller gets a copy that it can change without touching the next test.
    static const auto own = [] {
        ability().content = std::filesystem::canonical("/proc/self/exe").parent_path() / "content/";
        Init__Db__Tile::Init();
        while (!Init__Db__Tile::Progress()) {}
        return _Tile.tiles;
    }();
    _Tile.tiles = own;
}
