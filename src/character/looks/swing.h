#pragma once
#include "blocks/drawing/state.h"
#include "character/actor.h"
#include "world/grid/manager.h"

// Somebody is on a swing or a rocking horse. The look moves rider and tile at the speed in __state._swing, which the
// player pumps and a guest is told.
namespace Swinging {

const Block__State::Swinging& Kind(const Actor&);
Tile__Manager::_Coord Tile(const Actor&);
bool Term__Tile(const Actor&);  // it is still there
void Stop(Actor&);              // at once, even if it still swung by itself

// One frame of slowing down, by Rate times the usual.
void Slow(Actor&, float Target, float Rate = 1);

}  // namespace Swinging
