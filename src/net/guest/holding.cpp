#include "character/manager.h"
#include "character/mount.h"
#include "core/manager.h"
#include "net/guest/guest.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "objects/thing.h"

// What a guest carries or rides. His states come by themselves.
using Self = Guest__Main;

// Two may reach for the same at once: the later one gets another of its kind.
static int free_one(int Kd, int Od) {
    const Thing* const meant = mag->objects->Main(Kd, Od);
    if (!meant || meant->Term__Free()) return Od;
    for (const auto& other : mag->objects->kinds[Kd])
        if (other->Term__Free()) return other->object_Id;
    return -1;
}

void Self::Pick_Up(int Kd, int Od, int Parent_Id) {
    if (!Term_Objects(Kd, Od) || !_Objects::objects[Kd].state.pick) return;
    Let_Go();
    if (!Objects_Bind(Kd, Od, Parent_Id)) return;
    mag->objects->Pick_Up(Kd, Od);
    Objects_Bind_Position(Character__Manager::carried_At.pick);
}

void Self::Ride(int Kd, int Od, int Parent_Id) {
    if (!Term_Objects(Kd, Od) || !_Objects::objects[Kd].state.ride.up) return;
    Let_Go();
    mounted = mount::Take(*this, Kd, free_one(Kd, Od), Parent_Id);
}

void Self::Ride__End(Vec2 Pos, int Dir, std::optional<Vec2> Spd) {
    mounted = false;
    mount::Leave(*this, Pos, Dir, Spd);
}

void Self::Let_Go() {
    const Objects held = objects;
    if (mounted) return Ride__End(phy.position.world + (held.c ? mount::row(held.kind_Id).out : Vec2{}), phy.direction);
    if (!held.c) return;
    const Vec2 beside = Physics__Manager::Position_Offset(phy, {phy.collider.size.x / 2 - held.c->Radius().x, 0});
    mag->objects->Pick_Down(held.kind_Id, held.parent_Name, held.parent_Id, beside, phy.direction);
}
