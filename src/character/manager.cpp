#include "character/manager.h"

#include "blocks/drawing/state.h"
#include "core/manager.h"
#include "objects/objects_manager.h"
#include "render/effects/manager.h"
#include "world/physics/manager.h"

using Self = Character__Manager;
using World = Physics__Manager;

void Self::Action__Tile(const Physics_Body& Phy, Vec2 Pos, bool Player) {
    Block__State::Term__Action(World::Position_Offset(Phy, Pos), World::Position_Offset_Tile(Phy, Pos), Player);
}
void Self::Action__Objects(const Physics_Body& Phy, Vec2 Pos, bool Player) {
    mag->objects->Term_Action(World::Position_Offset(Phy, Pos), Player);
}
void Self::Action__Effect(const Physics_Body& Phy, Vec2 Pos, bool Player) {
    mag->effect->Term__Interact__Point(World::Position_Offset(Phy, Pos), Player);
}
