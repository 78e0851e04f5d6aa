#include "world/physics/step.h"

#include "world/physics/manager.h"

using World = Physics__Manager;
static constexpr int prev = World::_timeing.prev, check = World::_timeing.check, new_ = World::_timeing.new_;

void Body_Step::floor() { World::Border_Bottom(phy); }

// Borders, floors and slopes only write down where to stop; Position_New goes there, Position_End commits it and wraps
// it at the world's seam. Up to then x goes on beyond the seam, so that edges and cells of one frame can be compared.
bool Body_Step::take() {
    auto& at = phy.position._world;
    const auto& belt = phy.interact.conveyor;

    World::Clear_Prev(phy);
    Physics__Detect::_Set(phy, prev, at.prev);
    if (belts()) World::Conveyor_Prev_Horizontal(phy);
    if (lifts()) World::Conveyor_Prev_Vertical(phy);
    World::Conveyor_Prev_Speed_Add(phy);
    if (phy.speed.add == Vec2{} && !belt.is_End && !phy.refresh && !awake()) return false;

    Physics__Liquid::Check(phy, prev);
    Physics__Liquid::Contact(phy);
    if (slowed()) Physics__Liquid::Speed__Offset(phy);
    World::Speed_Limit(phy);
    leaves();

    if (slopes()) World::Slope(phy, downhill());
    if (!phy.slope.movement && !phy.slide.movement) {
        World::Clear_Check(phy);
        World::Position_Check(phy);
        Physics__Detect::_Set(phy, check, at.check);
        if (solid()) {
            World::Border_Left(phy);
            World::Border_Right(phy);
            World::Border_Top(phy);
            if (!belt.contacts[prev].down) floor();
            World::Conveyor_Check(phy);
            if (lifts()) World::Border_Conveyor(phy);
            World::Border_Conveyor_Offset(phy);
        }
    }

    World::Position_New(phy);
    Physics__Detect::_Set(phy, new_, at.new_);
    Physics__Liquid::Check(phy, new_);
    arrives();
    World::Position_End(phy);
    return true;
}
