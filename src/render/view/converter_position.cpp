#include "render/view/converter_position.h"

#include "core/manager.h"
#include "player/manager.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "world/grid/manager.h"

Vec2 Converter__Position::Center() { return mag->player->phy.position.world + mag->camera->position_Obj.at(); }

// A cell has its left and its upper edge, not the other two.
Vec2 Converter__Position::World__To__Tile_World(Vec2 Pos_World) {
    constexpr float side = _Tile::pixel_Size;
    return {static_cast<float>(mag->tile->Loop(static_cast<int>(std::floor(Pos_World.x / side)))),
            std::ceil(Pos_World.y / side) - 1};
}

Vec2 Converter__Position::Tile_World__To__Tile_Display(int X, int Y) {
    const auto& [display, world] = mag->graphic->tiles;
    return {static_cast<float>(display.bottom_Left.x + mag->tile->Loop(X - world.bottom_Left.x)),
            static_cast<float>(display.bottom_Left.y + Y - world.bottom_Left.y)};
}

Vec2 Converter__Position::World__To__UI(Vec2 Pos_World) {
    return (Pos_World - Center()) * (1 / Camera__Manager::Size());
}
Vec2 Converter__Position::UI__To__World(Vec2 Pos_UI) { return Pos_UI * Camera__Manager::Size() + Center(); }
