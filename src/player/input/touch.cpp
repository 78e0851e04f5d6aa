/*
 * Decides what a touch on the world does for a player on the ground, with free hands or carrying
 * an object. The two entry methods give Keys::First_Touch a lambda that tries the possible answers
 * in a fixed order, and a later one is reached only if those before it returned false. Offsets are
 * worked out for the side on which the touch lies, so that an action can be tested before the
 * player is turned towards it.
 */
#include "character/states/rules_hand.h"
#include "objects/objects_manager.h"
#include "player/hands/pick.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "player/tiles/tools.h"
#include "render/view/converter_position.h"
#include "world/edit/door.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

// Taps on the world: the player turns to where he is told, and does what can be done there.
using Self = Player__Input__Standard__Ground;
using World = Physics__Manager;

// The cell in which the player stands, not the one under his feet.
Spot Self::Term__Touch__Player_Position() {
    Spot at = Converter__Position::World__To__Tile_World(phy().position.world);
    // With nothing remaining at the bottom, the position lies on a cell border, so one is added: y
    // 4 becomes 5, unless row 5 is outside the map.
    if (phy().margin[World::_timeing.prev].remain.bottom == 0 && mag->tile->Inside__Y(at.y + 1)) at.y += 1;
    return at;
}
int Self::Front_Id(Vec2 Offset) {
    return mag->tile->Origin_Id(World::Position_Offset_Tile(phy(), Offset), _Tile::depth.front);
}

bool Self::Term__Door(const Touched& Touch, Vec2 Offset) {
    const int id = mag->tile->Origin_Id(Touch.tile_World, _Tile::depth.front);
    // Ids are compared, not cells, so a touch on another cell with the same id as the door ahead
    // counts too.
    return id == Front_Id(Offset) && Tile_Door::Term(id);
}
bool Self::Term__Touch__Tool(const Touched& Touch) {
    return Player__State__Special__Tile::Term__Tool__Near(Term__Touch__Player_Position(), Touch.tile_World);
}

bool Self::Try_Touch__Common() {
    return Keys::First_Touch([](const Touched& touch) {
        return Try_Touch__Tile__State__Special(mag->tile->Origin(touch.tile_World, _Tile::depth.front).position) ||
               Try_Touch__Objects__Ride_Up(touch.world) || Try_Touch__Action__Standard(touch) ||
               Try_Touch__Action__Up(touch) ||
               Keys::Try_Touch__UI_Gameplay__Look(Term__Touch__Player_Position(), touch.tile_World);
    });
}
bool Self::Try_Touch__Carry() {
    return Keys::First_Touch([](const Touched& touch) {
        const int face = Keys::Touch__Direction__Face(touch.world);
        const bool door = Term__Door(touch, Keys::Touch__Offset(face, hand._action.position.toggle.standard));
        // A refused touch returns before the turn below, and without a door it must lie to the
        // side.
        if (!door && !Keys::Term__Touch__Side(touch)) return false;
        Keys::Touch__Direction__Negative(face);
        if (door) Act::Action__Carry();
        else Throw::Throw__Charge();
        return true;
    });
}

// The seat, bed or bath in which he already stands.
bool Self::Try_Touch__Tile__State__Special(Spot Touch_Origin) {
    Player__Physics::Contact__Interact__Tile();
    // The special action is tried only if the touched origin is the locked position, and End()
    // follows only on success.
    if (Touch_Origin != ply()._physics._lock.position ||
        !Player__Physics__Renew__Interact::Try_To_Special__(phy().position._world.end, {.touch = true}))
        return false;
    Player__Physics::End();
    return true;
}
bool Self::Try_Touch__Objects__Ride_Up(Vec2 Pos_World) {
    // The reach is measured from the middle of the collider, not from the feet.
    const auto ride = mag->objects->Term__Ride__Touch(phy().position.world + phy().collider.middle, Pos_World);
    if (ride) Ride::_Start(ride->kind, ride->object);
    return ride.has_value();
}
bool Self::Try_Touch__Pick__Handheld__Up(Vec2 Pos_World) {
    return Keys::Term__Touch__Player(Pos_World) && Held::Try_Handheld__Up();
}

bool Self::Try_Touch__Action__Up(const Touched& Touch) {
    const int face = Keys::Touch__Direction__Face(Touch.world);
    const Vec2 above = Keys::Touch__Offset(face, hand._action.position.toggle.up);
    const Spot cell = World::Position_Offset_Tile(phy(), above);
    if (Touch.tile_World == cell && Act::Try_Action__Up__Interact(cell)) return true;
    if (!Shared::Try_Handheld__Exchange(above)) {
        // Near a tool the touch is refused here, before anything is interacted with or picked up.
        if (Term__Touch__Tool(Touch)) return false;
        const bool acted = Shared::Try_Interact(above);
        // The pick-up is tried even if the interaction succeeded; one of the two is enough.
        if (!Held::Try_Action__Up__Pick_Handheld_Up(cell) && !acted) return false;
    }
    Keys::Touch__Direction__Negative(face);
    // Interacting has been dealt with above, so the action is told not to do it again.
    Act::Action__Up({.interact = false});
    return true;
}
