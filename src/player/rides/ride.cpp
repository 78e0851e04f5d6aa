#include "player/rides/ride.h"

#include "character/mount.h"
#include "net/guest/messages.h"
#include "objects/kinds.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "world/physics/manager.h"

using Self = Ride;
using World = Physics__Manager;

namespace {

float height() { return -phy().collider.pivot.y; }  // at which he sits; 0: on no ride

// He is narrower than his ride, so on a slope the ground lies deeper under him. Let fall, he would drop through stairs,
// for down is still held.
void Stand__Beside(float Narrower) {
    Physics_Body& body = phy();
    const Vec2 at = body.position.world;
    body.position.world.y -= Narrower + 1;
    World::Position_Bottom_Offset(body);
    Player__Physics::Position__Set(body.contact.bottom ? body.position.world : at);
    now()._slide.wait = true;
}

enum class Parting { idle, moving, silent };

void Part(Parting How, Dismount To = {}) {
    const float before = height(), wide = phy().collider.right;
    if (before == 0) return;  // he has got off already
    const int kind = ply().objects.kind_Id, id = ply().objects.parent_Id, facing = phy().direction;
    const bool there = ply().objects.c;
    const Vec2 at = phy().position.world + (there ? mount::row(kind).out : Vec2{});
    const Vec2 speed{phy().speed.x, phy().speed.y}, told = messages::told(phy(), at, 1);
    mount::Leave(ply(), at, facing, How == Parting::moving ? std::optional(speed) : std::nullopt);
    if (there && How == Parting::idle) send(messages::ride_Out_Idle, kind, id, told, facing);
    if (there && How == Parting::moving) send(messages::ride_Out_Move, kind, id, told, facing, speed.x, speed.y);
    if (!To.lowers) return;
    ply().Position_Y_Offset(-before);
    if (How == Parting::idle) Stand__Beside(wide - phy().collider.right);
}

}  // namespace

// A blast, or the world's edge, parts them as well.
void Self::Handlers(Player__Handlers& on) {
    on.leave(term.Special__Objects, [] { Part(Parting::idle); });
}

void Self::_Start(int Kd, int Od, Ride_Start How) {
    if (Objects__Term::Vehicle(Kd)) Vehicle__Start(Kd, Od);
    else Animal_Ride__Start(Kd, Od, How);
}

static int mounted = 0;  // by it the room tells one ride from the next

bool Self::Try_Mount(int Kd, int Od) {
    if (!mount::Take(ply(), Kd, Od, mounted)) return false;
    send(messages::ride_Up, Kd, Od, mounted++);
    ply().Position_Y_Offset(height());
    World::State__Special__Objects__Start__Position__Offset(phy());
    Player__Physics::Position__Set(phy().position.world);
    return true;
}

void Self::End__Idle(Dismount To) { Part(Parting::idle, To); }
void Self::End__Moving(Dismount To) { Part(Parting::moving, To); }
void Self::End__Destory() { Part(Parting::silent); }  // the room hears that it is removed

bool Self::Term__Jump() {
    const Physics_Body& body = phy();
    if (body.contact.bottom && !World::Term_Contact_Slope(body)) return true;
    return !(World::Term_Contact_Slope_Right(body) && body.speed.x < 0) &&
           !(World::Term_Contact_Slope_Left(body) && body.speed.x > 0);
}

bool Self::Try_Change_Direction() {
    if (hor() != -phy().direction || phy().speed.x * hor() <= 0) return false;
    ply().Direction(hor());
    return true;
}

bool Self::Term__Input__Jump() { return phy().contact.bottom && In_Air::Term__Input__Jump(); }
bool Self::Term__Jump__Out() { return ver() == down && hor() == 0 && In_Air::Term__Input__Jump(); }
bool Self::Term__Jump__Liquid() { return In_Air::Term__Input__Jump() && Physics__Liquid::Term__Contact(phy()); }
bool Self::Term__Action() { return keys().action.start && By_Hand::Term__Tile__Door({13, 6.5f}); }
