#pragma once
#include <optional>

#include "character/actor.h"
#include "character/manager.h"

// An actor on one of the nine rides, on every device alike. Nothing here changes his state or tells the room.
namespace mount {

struct Row {
    decltype(Character__Manager::collider.standard) box;  // of rider and ride together
    Vec2 under;                                           // where its picture hangs, seen from him
    Vec2 out;                                             // and where it stays when he gets off
};
const Row& row(int Kd);  // of a kind that can be ridden

// The ride hangs under the rider, whose body takes its size. False: there is no such ride, or somebody holds it.
bool Take(Actor& rider, int Kd, int Od, int Parent_Id);
// The ride, if it is still there, is free again at Pos, at rest or with a speed. The rider has his own size and stands
// upright.
void Leave(Actor& rider, Vec2 Pos, int Dir, std::optional<Vec2> Spd = {});

// What he rides, if it is one of these: a guest's state may outlast its ride.
template <class Ridden>
Ridden* ridden(const Actor& rider) {
    return dynamic_cast<Ridden*>(rider.objects.c);
}

}  // namespace mount
