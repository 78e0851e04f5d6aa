#include "net/protocol/objects.h"

#include "core/manager.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/handiwork.h"
#include "net/protocol/removals.h"
#include "objects/objects_manager.h"
#include "player/state.h"

using namespace messages;
using Passage = Network__Multiplayer__Passage;

namespace {

using Count = Range<0, 1'000'000'000>;

constexpr Message<Thing_Kind, Cell, Facing> add{code.server.client.objects.add},
    add_Request{code.client.objects.add.request};
constexpr Message<Thing_Kind, Thing_Place, Count> removal{code.server.client.objects.remove},
    removal_Request{code.client.objects.remove.request};

Removals removals;

void Add(Peer, int Kd, Spot At, int Dir) { mag->objects->Add(Kd, At, {.facing = Dir, .save = true, .effect = true}); }

void Light__Step(Peer, int Kd, std::string_view /*Rider*/, int Od, int Step) {
    mag->objects->Light__Step(Kd, Od, Step);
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

    on(gacha_Ball, [](Peer from, int kind, Spot at, int speed) {
        if (handiwork::Draws(at) && handiwork::Try_Reach(from, at))
            return mag->objects->Add_Gacha_Ball(kind, at, speed);
        // In his own game there is one more of them, the last.
        if (handiwork::Try_Correct(from))
            send_To(from, removal, kind, mag->objects->kinds[kind].size(), removals.count);
    });
    on(shot, [](Peer from, int kind, Vec2 at, int angle, int speed, int id) {
        if (handiwork::Try_Work(from, handiwork::hand.seconds))
            mag->objects->Add__Bullet(kind, at, angle, speed, from, id);
    });
    on(shot_Back, [](Peer from, int kind, auto shooter, int number, int id, Vec2 at, int angle, int speed) {
        mag->objects->Bounce(kind, shooter, number, from, id, at, angle, speed);
    });
    on(bicycle_Light, Light__Step);
    on(motorcycle_Light, Light__Step);
    on(rabbit_Eat, [](Peer from, int kind, int index, Vec2 at, int facing, int state, int target, float time) {
        if (handiwork::Near(from, at, handiwork::sight))
            mag->objects->Rabbit__Eat(kind, index, at, facing, state, target, time);
    });
    on(unseat, [](Peer) {
        if (term.Special__Objects(ply().state)) Player__State::Objects__Destory();
    });
}

// The count travels with each removal: this one removes nothing.
void Removals__Tell() { Passage::Objects_Remove(0, -1); }

void Passage::Objects_Add(int Kd, Spot Pos, int Dir) {
    send(add, Kd, Pos, Dir);
    send(add_Request, Kd, Pos, Dir);
}
void Passage::Objects_Remove(int Kd, int Od) {
    if (mag->multi->Term__Status__Server()) removals.Note(Kd, Od);
    send(removal, Kd, Od, removals.count);
    send(removal_Request, Kd, Od, removals.count);
}
