#include "character/mount.h"

#include "core/manager.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "objects/thing.h"

namespace mount {

namespace {

constexpr auto& box = Character__Manager::collider;
constexpr auto& animal = _Objects::id.animal;
constexpr auto& vehicle = _Objects::id._object;

constexpr struct Ride {
    Kind_Run kinds;
    Row row;
} rides[] = {
    {Kind_Run(animal.pig), {box.pig, {0, -8}, {0, -8}}},
    {Kind_Run(animal.sheep), {box.sheep, {0, -8}, {0, -8}}},
    {Kind_Run(animal.horse), {box.horse, {0, -8}, {0, -8}}},
    {Kind_Run(animal.cow), {box.cow, {0, -8}, {0, -8}}},
    {Kind_Run(animal.deer), {box.deer, {0, -8}, {0, -8}}},
    {Kind_Run(animal.alpaca), {box.alpaca, {0, -8}, {0, -8}}},
    {Kind_Run(vehicle.bicycle), {box.bicycle, {1, -5}, {0, -5}}},
    {Kind_Run(vehicle.motorcycle), {box.motorcycle, {0, -4}, {0, -4}}},
    {Kind_Run(vehicle.car), {box.car, {0.5f, -3}, {0.5f, -3}}},
};

const Ride* ride_of(int Kd) {
    const Ride* found = std::ranges::find_if(rides, [&](const Ride& ride) { return ride.kinds(Kd); });
    return found == std::end(rides) ? nullptr : found;
}

void resize(Actor& rider, const auto& Box) {
    Physics__Manager::Collider__Set(rider.phy, Box.pivot, Box.size.width, Box.size.height);
    rider.phy.refresh = true;
}

}  // namespace

const Row& row(int Kd) { return ride_of(Kd)->row; }

bool Take(Actor& rider, int Kd, int Od, int Parent_Id) {
    if (!ride_of(Kd) || !rider.Objects_Bind(Kd, Od, Parent_Id)) return false;
    mag->objects->Ride(Kd, Od);
    rider.Objects_Bind_Position(row(Kd).under);
    resize(rider, row(Kd).box);
    return true;
}

void Leave(Actor& rider, Vec2 Pos, int Dir, std::optional<Vec2> Spd) {
    const Actor::Objects held = rider.objects;
    if (Spd) mag->objects->Ride__Out__Jump(held.kind_Id, held.parent_Name, held.parent_Id, Pos, Dir, *Spd);
    else mag->objects->Ride__Out__Idle(held.kind_Id, held.parent_Name, held.parent_Id, Pos, Dir);
    rider.Objects_Clear();
    resize(rider, box.standard);
    rider.Root__Reset();
}

}  // namespace mount
