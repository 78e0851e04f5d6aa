#include "world/edit/door.h"

#include "character/states/term.h"
#include "core/manager.h"
#include "player/manager.h"
#include "player/physics/physics.h"
#include "render/view/graphic_manager.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

bool Tile_Door::Term(int I) {
    constexpr auto& door = _Tile::id.home.door;
    return first_of(door.standard) <= I && I <= last_of(door.small);
}

int Tile_Door::Direction(int S) { return S ? mag->player->phy.direction : 0; }

void Tile_Door::Push_Out(int X) {
    auto& player = *mag->player;
    auto& body = player.phy;
    if (term.standard.interact.climb.Side(player.state)) return;
    const float half = body.collider.size.x / 2, left = X * _Tile::pixel_Size, right = left + _Tile::pixel_Size,
                x = body.position.world.x;
    if (x + half <= left || right <= x - half) return;
    Player__Physics::Position__Set__X(body.direction > 0 ? left - half - body.speed.add.x - 1
                                                         : right + half - body.speed.add.x + 1);
    if (body.position.tile.x == mag->tile->_world_Size.width - 1) mag->graphic->Reset__Now();
}
