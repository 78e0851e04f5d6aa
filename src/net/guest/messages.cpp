#include "net/guest/messages.h"

#include <cmath>

#include "audio/sound.h"
#include "character/driving.h"
#include "character/looks/items.h"
#include "net/guest/guest.h"
#include "net/multiplayer.h"
#include "net/protocol/handiwork.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "player/chain/chain.h"
#include "player/physics/physics.h"

namespace {

using namespace messages;
using Guest = Guest__Main;

// For a message about its own sender.
void of_Guest(auto message, auto receiver) {
    on(message, [=](Peer from, const auto&... values) {
        if (Guest* const guest = mag->guest->Find(from)) receiver(*guest, values...);
    });
}

// For a message about somebody whom its sender leads by the hand; nobody else lets himself be moved.
void of_Led(auto message, auto receiver) {
    on(message, [=](Peer from, std::string_view user, const auto& value) {
        Actor *const who = actor(user), *const leader = actor(from);
        if (!who || !leader || !links::leads(*leader, *who) || Term__Led(*who)) return;
        receiver(*who, mag->guest->Find(user), value);
        if (who->own) mag->multi->Update__State__Reset();
    });
}

// Out of his reach nobody lets go of a thing: it stays where he is.
Vec2 Within_Reach(const Guest& guest, Vec2 at) {
    return handiwork::Near(guest.name, at) ? at : guest.phy.position.world;
}

void Holding() {
    of_Guest(pick_Up, [](Guest& guest, int kind, int object, int hold) {
        if (handiwork::Try_Lift(guest.name)) guest.Pick_Up(kind, object, hold);
    });
    of_Guest(pick_Down, [](Guest& guest, int kind, int hold, Vec2 at, int facing) {
        if (!guest.Term__Rides()) mag->objects->Pick_Down(kind, guest.name, hold, Within_Reach(guest, at), facing);
    });
    of_Guest(throw_, [](Guest& guest, int kind, int hold, Vec2 at, int facing, int x, int y, int how) {
        if (!guest.Term__Rides())
            mag->objects->Throw(kind, guest.name, hold, Within_Reach(guest, at), facing, {1.f * x, 1.f * y}, how);
    });

    of_Guest(ride_Up, [](Guest& guest, int kind, int object, int hold) {
        if (handiwork::Try_Lift(guest.name)) guest.Ride(kind, object, hold);
        if (guest.Term__Rides(kind, hold) && !Objects__Term::Vehicle(kind)) guest.Sound(_Sound::_id.se.sit);
    });
    of_Guest(ride_Out_Idle, [](Guest& guest, int kind, int hold, Vec2 at, int facing) {
        if (guest.Term__Rides(kind, hold)) guest.Ride__End(Within_Reach(guest, at), facing);
    });
    of_Guest(ride_Out_Move, [](Guest& guest, int kind, int hold, Vec2 at, int facing, int x, int y) {
        if (guest.Term__Rides(kind, hold)) guest.Ride__End(Within_Reach(guest, at), facing, Vec2{1.f * x, 1.f * y});
    });
}

void Leading() {
    of_Led(led_Direction, [](Actor& who, Guest*, int facing) { who.Direction(facing); });
    of_Led(led_Speed_X, [](Actor& who, Guest*, float x) { who.phy.speed.x = x; });
    of_Led(led_Speed_Y, [](Actor& who, Guest*, float y) { who.phy.speed.y = y; });
    of_Led(led_Position, [](Actor&, Guest* guest, Vec2 at) {
        if (guest) guest->Pull(at);
        else Player__Physics::Position__Set(at);
    });
    of_Led(led_State, [](Actor&, Guest* guest, int S) {
        if (!guest) Linked::To__Receive(S);
        else if (chain.Passive(S)) guest->To(S);
    });
}

void Signals() {
    of_Guest(kendama_Spring, [](Guest& guest) {
        if (in(_id.kendama, guest.state)) Kendama__Spring__Up(guest);
    });
    for (const auto message : {swing_Speed, rocking_Horse_Speed})
        of_Guest(message, [](Guest& guest, float speed) { guest.__state._swing.speed = speed; });
    of_Guest(bicycle_Bell, driving::Bell);
    for (const auto message : {motorcycle_Horn, car_Horn}) of_Guest(message, driving::Horn__Play);
    for (const auto message : {motorcycle_Hush, car_Hush}) of_Guest(message, driving::Horn__Stop);
}

}  // namespace

Vec2 messages::told(const Physics_Body& phy, Vec2 at, float step) {
    const auto whole = [=](float value) { return std::round(value / step) * step; };
    const float x = whole(at.x), aside = x - at.x;
    const float up = phy.slope.left.contact ? aside : phy.slope.right.contact ? -aside : 0;
    return {x, whole(at.y + up)};
}

void Guest__Messages() {
    Holding();
    Leading();
    Signals();
}
