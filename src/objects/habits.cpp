#include "objects/habits.h"

#include "core/manager.h"
#include "world/grid/manager.h"

bool Term__Ceiling__Caught(Animal& animal) {
    constexpr auto& when = Physics_Ids::_timeing;
    Physics_Body& phy = animal.phy;
    if (animal.Term__Liquid() || phy.speed.add.y <= 0) return false;
    const Physics_Cell& above = cell_overhead(animal);
    if (above.y == cell_overhead(animal, when.prev).y) return false;
    if (!mag->tile->Inside__Y(above.y) || !Term__Ceiling(above.colliders)) return false;
    const Physics_Cell& own = phy.tiles[when.new_][Physics_Ids::tile.middle.bottom.upper].list[0];
    if (Collider_Terms::Term__Collider__Border__Solid(own.colliders)) return false;
    phy.position.world.y = Arithmetic::TPS(above.y) - phy.collider.size.y;
    return true;
}
