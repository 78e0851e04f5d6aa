#include "core/manager.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/message.h"
#include "net/protocol/removals.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "player/state.h"

// Things are placed and removed by the host. Everything else is told by whoever does it; what guests carry and ride
// stands with the guests.
using namespace field;
using Passage = Network__Multiplayer__Passage;

namespace {

using Kind = Range<0, _Objects::id.number - 1>;
using Index = Range<-1, 100'000>;
using Count = Range<0, 1'000'000'000>;
using Light = Range<0, 2>;

constexpr auto& shared = code.common.objects;

constexpr Message<Kind, Cell, Facing> add{code.server.client.objects.add}, add_Request{code.client.objects.add.request};
constexpr Message<Kind, Index, Count> removal{code.server.client.objects.remove},
    removal_Request{code.client.objects.remove.request};
constexpr Message<Kind, Cell, Whole_Speed> gacha_Ball{shared.add.gacha_Ball};
constexpr Message<Kind, Whole_Place, Angle, Whole_Speed, Sender, Any> bullet{shared.add.bullet};
constexpr Message<Kind, User, Any, Sender, Any, Whole_Place, Angle, Whole_Speed> bounce{shared.bounce};
constexpr Message<Kind, User, Any, Light> bicycle_Light{shared.bicycle_Light_Step},
    motorcycle_Light{shared.motorcycle_Light_Step};
constexpr Message<Kind, Index, Whole_Place, Facing, Range<0, 99>, Range<0, 1>, Real<0, 600>> rabbit_Eat{
    shared.rabbit_Eat};
constexpr Message<Me> destroy{code.common.objects__Destory};

Removals removals;

void Add(Peer, int Kd, Spot At, int Dir) { mag->objects->Add(Kd, At, {.facing = Dir, .save = true, .effect = true}); }

void Light__Step(Peer, int Kd, std::string_view Parent_Name, int Parent_Id, int Step) {
    mag->objects->Light__Step(Kd, Parent_Name, Parent_Id, Step);
}

}  // namespace

void Object__Messages() {
    on(add, Add);
    on(add_Request, [](Peer from, int kind, Spot at, int facing) {
        if (!Network__Multiplayer__Setting::Term__Allow__Build()) return;
        Add(from, kind, at, facing);
        send(add, kind, at, facing);
    });
    on(removal, [](Peer, int kind, int index, int count) {
        removals.Note(kind, index, count);
        mag->objects->Remove(kind, index);
    });
    on(removal_Request, [](Peer, int kind, int index, int seen) {
        if (Network__Multiplayer__Setting::Term__Allow__Build())
            mag->objects->Remove_Mode(kind, removals.Follow(kind, index, seen));
    });

    on(gacha_Ball, [](Peer, int kind, Spot at, int speed) { mag->objects->Add_Gacha_Ball(kind, at, speed); });
    on(bullet, [](Peer from, int kind, Vec2 at, int angle, int speed, int id) {
        mag->objects->Add__Bullet(kind, at, angle, speed, from, id);
    });
    on(bounce, [](Peer from, int kind, auto shooter, int shot, int id, Vec2 at, int angle, int speed) {
        mag->objects->Bounce(kind, shooter, shot, from, id, at, angle, speed);
    });
    on(bicycle_Light, Light__Step);
    on(motorcycle_Light, Light__Step);
    on(rabbit_Eat, [](Peer, int kind, int index, Vec2 at, int facing, int state, int target, float time) {
        mag->objects->Rabbit__Eat(kind, index, at, facing, state, target, time);
    });
    on(destroy, [](Peer) {
        if (term.Special__Objects(ply().state)) Player__State::Objects__Destory();
    });
}

// The removal of nothing.
void Removals__Tell() { Passage::Objects_Remove(0, -1); }

void Passage::Objects_Add(int Kd, Vec2 Pos, int Dir) {
    send(add, Kd, Pos, Dir);
    send(add_Request, Kd, Pos, Dir);
}
void Passage::Objects_Remove(int Kd, int Od) {
    if (mag->multi->Term__Status__Server()) removals.Note(Kd, Od);
    send(removal, Kd, Od, removals.count);
    send(removal_Request, Kd, Od, removals.count);
}

void Passage::Objects_Add_Gacha_Ball(int Kd, Vec2 Pos, int Spd_X) { send(gacha_Ball, Kd, Pos, Spd_X); }
void Passage::Objects_Add_Bullet(int Kd, Vec2 Pos, int Agl, int Spd, int Bullet_Id) {
    send(bullet, Kd, Pos, Agl, Spd, Bullet_Id);
}
void Passage::Objects_Bounce(int Kd, std::string_view Prev_Parent, int Prev_Id, int New_Id, Vec2 Pos, int Agl,
                             int Spd) {
    send(bounce, Kd, Prev_Parent, Prev_Id, New_Id, Pos, Agl, Spd);
}
void Passage::Objects_Bicycle_Light_Step(int Kd, std::string_view Parent_Name, int Parent_Id, int Step) {
    send(bicycle_Light, Kd, Parent_Name, Parent_Id, Step);
}
void Passage::Objects_Motorcycle_Light_Step(int Kd, std::string_view Parent_Name, int Parent_Id, int Step) {
    send(motorcycle_Light, Kd, Parent_Name, Parent_Id, Step);
}
void Passage::Objects__Rabbit(int Kd, int Od, Vec2 Pos, int Dir, int S, int T, float Time_) {
    send(rabbit_Eat, Kd, Od, Pos, Dir, S, T, Time_);
}
void Passage::Objects__Destory(std::string_view User) { send(destroy, User); }
