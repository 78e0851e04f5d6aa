#include "character/actor.h"
#include "core/manager.h"
#include "objects/objects_manager.h"
#include "objects/thing.h"

// What an actor carries or rides.
using Self = Actor;

bool Self::Term_Objects(int Kd, int Od) { return mag->objects->Term__Kind_Object_Id(Kd, Od); }

bool Self::Objects_Bind(int Kd, int Od, int Parent_Id) {
    Objects__Main* c = mag->objects->Main(Kd, Od);
    if (!c || !c->Term__Free()) return false;
    objects = {Kd, Od, Parent_Id, name, c};
    constexpr auto& type = Objects__Manager::_parent.type;
    c->_parent = {own ? type.player : type.guest, name, Parent_Id};
    c->Show();
    return true;
}

// A thing that goes, or is let go, clears its holder's record.
static Obj bound(const Self::Objects& O) { return O.c ? O.c->root : Obj{}; }

void Self::Objects__Parent() {
    const Obj it = bound(objects);
    it.parent(image.angle);
    it.scale({1, 1});
    it.angle(0);
}

bool Self::Objects_Position(Vec2 Pos) {
    const Obj it = bound(objects);
    it.at(Pos);
    return static_cast<bool>(it);
}

void Self::Objects_Position_Depth(Vec2 Pos, Depth Ds) {
    if (!Objects_Position(Pos)) return;
    const auto& depths = _Sprite.depth.player.standard.images[_sprite.depth_Id];
    objects.c->_Sprites_Depth(Ds == Depth::back     ? depths.objects_Backs
                              : Ds == Depth::middle ? depths.objects_Middle_Fronts
                                                    : depths.objects_Fronts);
}
