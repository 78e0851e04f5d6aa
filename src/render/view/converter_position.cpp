#include "render/view/converter_position.h"

#include "core/manager.h"
#include "player/manager.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "world/grid/manager.h"

Vec2 Converter__Position::Center() { return mag->player->phy.position.world + mag->camera->position_Obj.at(); }

// A cell has its left and its upper edge, not the other two.
Spot Converter__Position::World__To__Tile_World(Vec2 Pos_World) {
    constexpr float side = _Tile::pixel_Size;
    return {mag->tile->Loop(static_cast<int>(std::floor(Pos_World.x / side))),
            static_cast<int>(std::ceil(Pos_World.y / side)) - 1};
}
