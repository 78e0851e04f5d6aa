#include "character/manager.h"

#include "blocks/drawing/state.h"
#include "core/manager.h"
#include "objects/objects_manager.h"
#include "render/effects/manager.h"
#include "world/physics/manager.h"

using Self = Character__Manager;
using World = Physics__Manager;

bool Self::Action__Tile(const Physics_Body& Phy, Vec2 Pos, bool Player) {
    return Block__State::Try_Action(World::Position_Offset(Phy, Pos), World::Position_Offset_Tile(Phy, Pos), Player);
}
bool Self::Action__Objects(const Physics_Body& Phy, Vec2 Pos) {
    return mag->objects->Try_Action(World::Position_Offset(Phy, Pos));
}
bool Self::Action__Effect(const Physics_Body& Phy, Vec2 Pos, bool Player) {
    return mag->effect->Try_Interact__Point(World::Position_Offset(Phy, Pos), Player);
}
