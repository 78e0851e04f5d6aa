#pragma once
#include "core/base_arithmetic.h"
#include "objects/animal.h"

// What unlike animals do alike on water and under ceilings. Ask after `Physics_Step`.

// It has come down on a liquid that bears it, and lies on the surface now.
inline bool Term__Water__Landed(Animal& animal) {
    if (!animal.Term_Effect_Liquid_In()) return false;
    if (Constants::liquid__Type == Physics_Ids::_interact.liquid.type.waterfall) return false;
    animal.Position__Water__In(0);
    return true;
}

// Afloat, it has met a bank, and faces away from it now.
inline bool Term__Bank__Turned(Animal& animal) {
    if (!animal.Term__Blocked()) return false;
    animal.Position__Swim__Wall();
    animal.Direction__Change();
    return true;
}

inline bool Term__Ceiling(Colliders cell) { return cell[Collider_Terms::_collider.border.bottom.enable]; }

// The cell at the middle of its upper edge: the ceiling, if it touches one.
inline const Physics_Cell& cell_overhead(const Thing& thing, int Timeing = Physics_Ids::_timeing.new_) {
    return thing.phy.tiles[Timeing][Physics_Ids::tile.middle.top.upper].list[0];
}

bool Term__Ceiling__Caught(Animal&);  // it has flown up to one, and touches it now
