#include "blocks/drawing/state.h"
#include "character/states/rules_hand.h"
#include "objects/objects_manager.h"
#include "player/hands/activities.h"
#include "player/hands/pick.h"
#include "player/items/items.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "player/tiles/tools.h"
#include "render/effects/manager.h"
#include "render/view/converter_position.h"
#include "world/edit/door.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

// Taps on the world: the player turns to where he is told, and does what can be done there.
using Self = Player__Input__Standard__Ground;
using World = Physics__Manager;

static Vec2 to(int Face, Vec2 Offset) { return Keys::Touch__Offset(Face, Offset); }

static bool on_a_tool(const Keys::Touched& Touch) {
    return Player__State__Special__Tile::Term__Tool__Near(Self::Term__Touch__Player_Position(), Touch.tile_World);
}

// The cell in which the player stands, not the one under his feet.
Spot Self::Term__Touch__Player_Position() {
    Spot at = Converter__Position::World__To__Tile_World(phy().position.world);
    if (phy().margin[World::_timeing.prev].remain.bottom == 0 && mag->tile->Inside__Y(at.y + 1)) at.y += 1;
    return at;
}
int Self::Front_Id(Vec2 Offset) {
    return mag->tile->Origin_Id(World::Position_Offset_Tile(phy(), Offset), _Tile::depth.front);
}

bool Self::Term__Door(const Touched& Touch, Vec2 Offset) {
    const int id = mag->tile->Origin_Id(Touch.tile_World, _Tile::depth.front);
    return id == Front_Id(Offset) && Tile_Door::Term(id);
}

bool Self::Try_Touch__Action__Interact__Toogle(Vec2 Offset) {
    if (!By_Hand::Term__Tile__Toggle__Action__Start(Offset)) return false;
    Shared::Toogle__Start(Offset);
    return true;
}
bool Self::Try_Touch__Action__Interact(Vec2 Offset) {
    const Vec2 at = World::Position_Offset(phy(), Offset);
    const bool toggle = Try_Touch__Action__Interact__Toogle(Offset);
    const bool tile = Block__State::Term__Action(at, World::Position_Offset_Tile(phy(), Offset), true);
    const bool object = mag->objects->Term_Action(at, true);
    const bool effect = mag->effect->Term__Interact__Point(at, true);
    return toggle || tile || object || effect;
}

bool Self::Try_Touch__Common() {
    return Keys::Term__Touchs([](const Touched& touch) {
        return Try_Touch__Tile__State__Special(mag->tile->Origin(touch.tile_World, _Tile::depth.front).position) ||
               Try_Touch__Objects__Ride_Up(touch.world) || Try_Touch__Action__Standard(touch) ||
               Try_Touch__Action__Up(touch) ||
               Keys::Term__Touch__UI_Gameplay__Look(Term__Touch__Player_Position(), touch.tile_World);
    });
}
bool Self::Try_Touch__Carry() {
    return Keys::Term__Touchs([](const Touched& touch) {
        const int face = Keys::Touch__Direction__Face(touch.world);
        const bool door = Term__Door(touch, to(face, hand._action.position.toggle.standard));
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
    if (Touch_Origin != ply()._physics._lock.position ||
        !Player__Physics__Renew__Interact::Try_To_Special__(phy().position._world.end, {.touch = true}))
        return false;
    Player__Physics::End();
    return true;
}
bool Self::Try_Touch__Objects__Ride_Up(Vec2 Pos_World) {
    int kind = 0, object = 0;
    if (!mag->objects->Term__Ride__Touch(phy().position.world + phy().collider.middle, Pos_World, kind, object))
        return false;
    Ride::_Start(kind, object);
    return true;
}
bool Self::Try_Touch__Pick__Handheld__Up(Vec2 Pos_World) {
    return Keys::Term__Touch__Player(Pos_World) && Held::Try_Handheld__Up();
}

// What is held decides before what stands there.
bool Self::Try_Touch__Handheld(const Touched& Touch, int Face) {
    const auto turn = [&] { Keys::Touch__Direction__Negative(Face); };
    const bool on_Player = Keys::Term__Touch__Player(Touch.world);
    const Vec2 front = to(Face, hand._action.position.toggle.standard),
               bite = to(Face, postures[Posture::stand].eat.food);
    const bool at_Front = Touch.tile_World == World::Position_Offset_Tile(phy(), front);
    const auto toggle = [&] {
        if (!at_Front || on_a_tool(Touch) || !Try_Touch__Action__Interact__Toogle(front)) return false;
        turn();
        Act::Action__Standard({.interact = false});
        return true;
    };

    if (offers(hands.give.stand) && With_Item::Term__Handheld__Give(to(Face, Item_Use::gift))) {
        turn();
        Player__State__Standard__Action__Handheld::Give__Ready();
        return true;
    }
    if (on_Player && offers(hands.tissue)) {
        Breath::Sneeze(Posture::stand, by_Touch);
        return true;
    }
    if (on_Player && offers(hands.broom)) {
        Daily::Broom_Sweep__Action();
        return true;
    }
    if (offers(hands.umberlla.open) && With_Item::Term__Handheld__Umberlla__Shelter(to(Face, Item_Use::shelter))) {
        turn();
        Daily::Umberlla__Shelter();
        return true;
    }
    if (on_Player && offers(hands.trumpet)) {
        Tool::Trumpet__Start();
        return true;
    }
    if (Keys::Term__Slash__Near(Touch.world, Face)) {
        turn();
        Weapon::Slash(Posture::stand, by_Touch);
        return true;
    }
    if (Keys::Term__Gun_Shoot(Touch)) {
        if (toggle()) return true;
        turn();
        Weapon::Shoot(Posture::stand, by_Touch);
        return true;
    }
    if (Touch.tile_World == World::Position_Offset_Tile(phy(), bite) && Meal::Term__Food(Touch.tile_World)) {
        turn();
        Meal::Eat(Posture::stand);
        return true;
    }
    if (offers(hands.kiss) && toggle()) return true;
    if (Kiss::Term__Reach(Posture::stand, Face)) {
        turn();
        Kiss::Start(Posture::stand, by_Touch);
        return true;
    }
    if (!Keys::Term__Touch__Clapping(Touch.world)) return false;
    Gesture::Clap(Posture::stand, by_Touch);
    return true;
}

bool Self::Try_Touch__Action__Standard(const Touched& Touch) {
    const int face = Keys::Touch__Direction__Face(Touch.world);
    const bool empty = ply().Term__Handheld__Empty();
    const Vec2 front = to(face, hand._action.position.toggle.standard);
    const auto act = [&](Reach_Start how) {
        Keys::Touch__Direction__Negative(face);
        Act::Action__Standard({.interact = how.interact});
        return true;
    };
    if (empty) {
        if (With_Item::Try_Umberlla__Together__Join(to(face, Item_Use::join), face * phy().direction)) {
            Keys::Touch__Direction__Negative(face);
            Daily::Umberlla__Together__Interact();
            Daily::Umberlla__Together__Standard();
            return true;
        }
        if (By_Hand::Term__Pick__Objects__Up({.touch = true})) {
            Pick::Objects__Up();
            return true;
        }
        if (Try_Touch__Pick__Handheld__Up(Touch.world)) return true;
    }
    if (Term__Door(Touch, front)) return act({});
    if (Try_Touch__Handheld(Touch, face)) return true;
    if (Shared::Try_Handheld__Exchange(front)) return act({.interact = false});
    return !on_a_tool(Touch) && Try_Touch__Action__Interact(front) && act({.interact = false});
}

bool Self::Try_Touch__Action__Up(const Touched& Touch) {
    const int face = Keys::Touch__Direction__Face(Touch.world);
    const Vec2 above = to(face, hand._action.position.toggle.up);
    const Spot cell = World::Position_Offset_Tile(phy(), above);
    const auto act = [&] {
        Keys::Touch__Direction__Negative(face);
        Act::Action__Up({.interact = false});
        return true;
    };
    if (Touch.tile_World == cell && Act::Try_Action__Up__Interact(cell)) return true;
    if (Shared::Try_Handheld__Exchange(above)) return act();
    if (on_a_tool(Touch)) return false;
    const bool acted = Try_Touch__Action__Interact(above);
    const bool picked = Held::Try_Action__Up__Pick_Handheld_Up(cell);
    return (acted || picked) && act();
}
