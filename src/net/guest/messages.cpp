// What a guest does with things, and what a leader does with those who hold his hand.
#include "audio/sound.h"
#include "character/driving.h"
#include "character/looks/items.h"
#include "net/guest/guest.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/message.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "player/chain/chain.h"

namespace {

using namespace field;
using Guest = Guest__Main;
constexpr auto& common = code.common;

using Kind = field::Range<0, _Objects::id.number - 1>;
using Hold = Any;  // each player counts what he picks up, and what he mounts
using Character_State = field::Range<0, _id.number - 1>;
using Swing_Speed = Real<0, 100>;

constexpr Message<Sender, Kind, Any, Hold> pick_Up{common.objects.pick_Up}, mount_Up{common.objects.ride};
constexpr Message<Sender, Kind, Hold, World_Place, Facing> pick_Down{common.objects.pick_Down};
constexpr Message<Sender, Kind, Hold, World_Place, Facing, Whole_Speed, Whole_Speed, field::Range<0, 3>> throw_{
    common.objects.throw_};
constexpr Message<Sender, Kind, Hold, Whole_Place, Facing> ride_Out_Idle{common.objects.ride_Out_Idle};
constexpr Message<Sender, Kind, Hold, Whole_Place, Facing, Whole_Speed, Whole_Speed> ride_Out_Move{
    common.objects.ride_Out_Move};

constexpr Message<User, Facing> direction{common.direction};
constexpr Message<User, World_Place> position{common.position};
constexpr Message<User, Speed> speed_X{common.speed.x}, speed_Y{common.speed.y};
constexpr Message<User, Character_State> state_To{common.state__To};

constexpr Message<Swing_Speed> swing_Speed{common.swing_Speed}, rocking_Horse_Speed{common.rocking_Horse_Speed};
constexpr Message<> kendama_Spring{common.kendama__Spring}, bell{common.bicycle_Bell},
    motorcycle_Horn{common.motorcycle_Horn_Play}, motorcycle_Hush{common.motorcycle_Horn_Stop},
    car_Horn{common.car_Horn_Play}, car_Hush{common.car_Horn_Stop};

// It is about who sent it.
void of_Guest(auto message, auto receiver) {
    on(message, [=](Peer from, const auto&... values) {
        if (Guest* const guest = mag->guest->Find(from)) receiver(*guest, values...);
    });
}

// It is about somebody who is led by the hand; nobody else lets himself be moved.
void of_Led(auto message, auto receiver) {
    on(message, [=](Peer from, std::string_view user, const auto& value) {
        Actor* const who = actor(user);
        if (!who || user == from || !chain.Passive(who->state) || Term__Led(*who)) return;
        receiver(*who, mag->guest->Find(user), value);
        if (who->own) mag->multi->Update__State__Reset();
    });
}

void Holding() {
    of_Guest(pick_Up, [](Guest& guest, int kind, int object, int hold) { guest.Pick_Up(kind, object, hold); });
    of_Guest(pick_Down, [](Guest& guest, int kind, int hold, Vec2 at, int facing) {
        if (!guest.Term__Rides()) mag->objects->Pick_Down(kind, guest.name, hold, at, facing);
    });
    of_Guest(throw_, [](Guest& guest, int kind, int hold, Vec2 at, int facing, int x, int y, int how) {
        if (!guest.Term__Rides()) mag->objects->Throw(kind, guest.name, hold, at, facing, {1.f * x, 1.f * y}, how);
    });

    of_Guest(mount_Up, [](Guest& guest, int kind, int object, int hold) {
        guest.Ride(kind, object, hold);
        if (guest.Term__Rides(kind, hold) && !Objects__Term::Vehicle(kind)) guest.Sound(_Sound::_id.se.sit);
    });
    of_Guest(ride_Out_Idle, [](Guest& guest, int kind, int hold, Vec2 at, int facing) {
        if (guest.Term__Rides(kind, hold)) guest.Ride__End(at, facing);
    });
    of_Guest(ride_Out_Move, [](Guest& guest, int kind, int hold, Vec2 at, int facing, int x, int y) {
        if (guest.Term__Rides(kind, hold)) guest.Ride__End(at, facing, Vec2{1.f * x, 1.f * y});
    });
}

void Leading() {
    of_Led(direction, [](Actor& who, Guest*, int facing) { who.Direction(facing); });
    of_Led(speed_X, [](Actor& who, Guest*, float x) { who.phy.speed.x = x; });
    of_Led(speed_Y, [](Actor& who, Guest*, float y) { who.phy.speed.y = y; });
    of_Led(position, [](Actor&, Guest* guest, Vec2 at) {
        if (guest) guest->Pull(at);
        else Player__Physics::Position__Set(at);
    });
    of_Led(state_To, [](Actor&, Guest* guest, int S) {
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
    of_Guest(bell, driving::Bell);
    for (const auto message : {motorcycle_Horn, car_Horn}) of_Guest(message, driving::Horn__Play);
    for (const auto message : {motorcycle_Hush, car_Hush}) of_Guest(message, driving::Horn__Stop);
}

}  // namespace

void Guest__Messages() {
    Holding();
    Leading();
    Signals();
}

using Self = Network__Multiplayer__Passage;

void Self::Objects_Pick_Up(int Kd, int Od, int Parent_Id) { send(pick_Up, Kd, Od, Parent_Id); }
void Self::Objects_Pick_Down(int Kd, int Parent_Id, Vec2 Pos, int Dir) { send(pick_Down, Kd, Parent_Id, Pos, Dir); }
void Self::Objects_Throw(int Kd, int Parent_Id, Vec2 Pos, int Dir, int Spd_X, int Spd_Y, int Throw_State) {
    send(throw_, Kd, Parent_Id, Pos, Dir, Spd_X, Spd_Y, Throw_State);
}
void Self::Objects_Ride(int Kd, int Od, int Parent_Id) { send(mount_Up, Kd, Od, Parent_Id); }
void Self::Objects_Ride_Out_Idle(int Kd, int Parent_Id, Vec2 Pos, int Dir) {
    send(ride_Out_Idle, Kd, Parent_Id, Pos, Dir);
}
void Self::Objects_Ride_Out_Move(int Kd, int Parent_Id, Vec2 Pos, int Dir, float Spd_X, float Spd_Y) {
    send(ride_Out_Move, Kd, Parent_Id, Pos, Dir, Spd_X, Spd_Y);
}

void Self::Kendama__Spring() { send(kendama_Spring); }
void Self::Swing__Speed(float Spd) { send(swing_Speed, Spd); }
void Self::Rocking_Horse__Speed(float Spd) { send(rocking_Horse_Speed, Spd); }
void Self::Bicycle_Bell() { send(bell); }
void Self::Motorcycle_Horn_Play() { send(motorcycle_Horn); }
void Self::Motorcycle_Horn_Stop() { send(motorcycle_Hush); }
void Self::Car_Horn_Play() { send(car_Horn); }
void Self::Car_Horn_Stop() { send(car_Hush); }

void Self::Direction(std::string_view User, int Dir) { send(direction, User, Dir); }
void Self::Position(std::string_view User, Vec2 Pos) { send(position, User, Pos); }
void Self::Speed_Y(std::string_view User, float Spd) { send(speed_Y, User, Spd); }
void Self::State__To(std::string_view User, int S) { send(state_To, User, S); }
