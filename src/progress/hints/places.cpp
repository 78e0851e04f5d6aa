#include "character/posture.h"
#include "character/states/rules_hand.h"
#include "player/tiles/occupant.h"
#include "progress/hints/hint.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

// The cells around the player at which hints look.

namespace {

using World = Physics__Manager;
constexpr auto& row = World::tile;
constexpr auto& reach = hand._action.position.toggle;
constexpr Spot outside{0, -1};

// Before the body has first moved it has no cells.
Spot Touched(int Row) {
    const auto cells = phy().tiles[World::_timeing.new_][Row].list;
    return cells.size() ? Spot{cells[0].x_Loop, cells[0].y} : outside;
}

Spot Ledge() {
    constexpr auto& side = _Tile::interact.climb.side;
    for (const Physics_Cell& cell : phy().tiles[World::_timeing.new_][row.bottom.lower].list)
        if (Tile__Term::Any<side.left, side.right>(cell.id[_Tile::depth.front])) return {cell.x_Loop, cell.y};
    return outside;
}

}  // namespace

Spot Hints::Cell_At(Place At) {
    switch (At) {
        case Place::feet: return Touched(row.middle.bottom.upper);
        case Place::ground: return Touched(row.middle.bottom.lower);
        case Place::ledge: return Ledge();
        case Place::slope: return World::Term_Contact_Slope_Smooth(phy()) ? Touched(phy().slope.smooth_Row) : outside;
        case Place::hand:
        case Place::in_Reach: return World::Position_Offset_Tile(phy(), reach.standard);
        case Place::overhead: return World::Position_Offset_Tile(phy(), reach.up);
        case Place::lips: return World::Position_Offset_Tile(phy(), postures[Posture::stand].kiss.reach);
        case Place::seat: return Special::Cell();
        case Place::switched: return now()._action.position.start;
        default: return outside;
    }
}

int Hints::Id_At(Place At, int Layer) { return mag->tile->Origin_Id(Cell_At(At), Layer); }

int Player__Guide::Slope_Id(int D) { return mag->tile->Origin_Id(Touched(phy().slope.smooth_Row), D); }
