#include "net/protocol/handiwork.h"

#include "core/manager.h"
#include "world/edit/in_place.h"
#include "world/edit/items.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"

namespace handiwork {

// This tile can be taken into the hand, whole.
static bool Loose(int I) {
    return (Tile__Term::Interact__Pick__Squat(I) || Tile__Term::Interact__Pick__Up(I)) &&
           !Tile__Term::Interact__Pick__Change(I) && !Tile__Term::Interact__Pick__Unchange(I);
}

bool Takes(Spot At, int D) {
    const int old = mag->tile->Origin_Id(At, D);
    return Loose(old) || _Tile.tiles[old].interacts[_Tile::interact.pull_Radish] ||
           Converter__Tile__Type::Watering__Change(old) == _Tile::id.empty;
}

bool Puts_Down(Spot At, int, int I) { return Loose(I) && mag->tile->Term__Fit(At.x, At.y, I); }

bool Changes(Spot At, int D, int I) {
    const int old = mag->tile->Id_(At, D);
    if (old == _Tile::id.empty) return false;
    const auto turned = [&](int way) { return Converter__Tile__Type::Sit__Change_Direction(old, way) == I; };
    return (Loose(old) && Loose(I)) || turned(-1) || turned(0) || turned(1) ||
           Converter__Tile__Type::Watering__Change(old) == I || becomes_by_hand(old, I);
}

}  // namespace handiwork
