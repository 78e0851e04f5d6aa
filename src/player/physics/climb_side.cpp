#include "player/physics/holds.h"
#include "player/physics/physics.h"
#include "progress/player_guide.h"

// Onto a wall, over its edge, and off it.
using Self = Player__Physics__Renew__Interact;
using namespace holds;

namespace {

constexpr int right = Constants::right, left = Constants::left;

// Whether the feet touch what is climbed facing that way.
const Contact& touched(int Timing, int Dir) {
    const auto& side = ply()._physics.climb.contact[Timing].side;
    return Dir == right ? side.right : side.left;
}

// Puts the player so far before the wall on that side of a column.
void Put(const Physics_Cell& Column, int Dir, float Distance) {
    end().x = MyExtension::TPS(Column.x + (Dir == right)) - Distance * Dir;
    ply().Direction(Dir);
}

bool Try_Grab(int Dir) {
    constexpr auto& side = _Tile::interact.climb.side;
    if (!phy().contact.interacts[Dir == right ? side.right : side.left]) return false;
    Put(feet(before), Dir, Climb::numbers._side.distance);
    return true;
}

// From the top, with the holds below the edge ahead: he turns round to them.
bool Try_Grab__Below() {
    const int ahead = phy().direction;
    const Contact& touch = touched(before, -ahead);
    if (!keys()._down.start) return false;
    if (touch.middle.under_Feet) Put(ground(before), -ahead, 1);
    else if (ahead == right && touch.right.under_Feet) Put(cell(before, row.right), -ahead, 1);
    else if (ahead == left && touch.left.under_Feet) Put(cell(before, row.left), -ahead, 1);
    else return false;
    return true;
}

// At its upper end the player hangs, unless there is a block to step onto, and room above it.
void End__Up() {
    const int dir = phy().direction;
    const auto& margin = ply()._physics.climb.margin_Bottom.side;
    end().y = Top(touched(before, dir), dir == right ? margin.right : margin.left);
    const Physics_Cell& hold = ground(before);
    const int x = hold.x + dir, y = hold.y;
    if (!mag->tile->Inside__Y(y + 1) || !Term__Floor(x, y) || Term__Blocks(x, y + 1, dir)) return;
    Put(hold, dir, 1);
    Wall::Summit__Keep(up);
}

bool Try_Climb__Side__End() {
    if (!climb.Side(ply().state)) return false;
    const Contact& touch = touched(after, phy().direction);
    if (Term__Past__Top(touch)) {
        End__Up();
    } else if (Term__Past__Bottom(touch)) {
        if (Try_Land()) Stand::Idle__Standard();
        else Jump::Standard(Climb::from.fall);
    } else if (!Term__Held(touch) && !phy().contact.bottom) {
        if (keys()._down.keep) Jump::Standard(Climb::from.fall);
        else Air::Tumble();
    } else {
        return false;
    }
    return true;
}

}  // namespace

bool Self::Try_Climb__End() { return Try_Climb__Front__End() || Try_Climb__Side__End(); }

// On the ground he must face it, and up may have been held before he came there. In the air he turns to it at a press
// alone, or he would catch what he jumps off.
bool Self::Try_To__Climb__Side() {
    const int S = ply().state;
    if (ready(S) && keys()._up.keep && Try_Grab(phy().direction)) {
        Player__Guide::Count(Deed::climb_Side_Up);
        Wall::Move(up);
    } else if (ready(S) && Try_Grab__Below()) {
        Player__Guide::Count(Deed::climb_Side_Down);
        Wall::Summit__Keep(down);
    } else if ((S == _id.jump.standard || S == _id.fly.standard) && keys()._up.start &&
               (Try_Grab(right) || Try_Grab(left))) {
        Wall::Move(up);
    } else {
        return false;
    }
    return true;
}
