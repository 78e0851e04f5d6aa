#include "core/base_arithmetic.h"
#include "core/manager.h"
#include "objects/insects/insect.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"

// Ladders, trunks and vines: straight up and down, with its back to us.
namespace insects {

using enum Action;
static constexpr auto& row = Physics_Ids::tile;

static bool climbable(const Physics_Cell& cell) {
    if (!mag->tile->Inside__Y(cell.y)) return false;
    for (int depth = 0; depth < _Tile::depth.collider; ++depth) {
        const int id = cell.id[depth];
        if (Tile__Term::Interact__Climb__Front__Free(id) || Tile__Term::Interact__Climb__Front__Vertical(id))
            return true;
    }
    return false;
}

bool Insect::Term__Climbable(int Row, int Timing) const {
    const auto cells = Cells(Row, Timing);
    return cells.size() > 0 && climbable(cells[0]) && climbable(cells.back());
}

bool Insect::Try_End__To__Climb() {
    return !surface.wall() && (Try_End__To__Climb(Constants::up) || Try_End__To__Climb(Constants::down));
}

bool Insect::Try_End__To__Climb(int Way_) {
    const bool through = Way_ != surface.normal().y;  // what it clings to
    const int cells = through ? surface.row() : Way_ > 0 ? row.bottom.upper : row.bottom.lower;
    if (random_int(0, 3) != 0 || !Term__Climbable(cells)) return false;
    if (through) {
        for (const Physics_Cell& cell : Cells(cells))
            if (surface.holds(cell.colliders) || cell.traits & Physics__Detect::liquid) return false;
        phy.position.world.y += hair * Way_;
    }
    heading = Way_;
    Begin({.action = kind.runs && coin() ? climb_Fast : climb, .way = kind.flies ? 0 : Way_});
    return true;
}

void Insect::Climb(Next What) {
    if (What.way) heading = What.way;
    if (Term__Climb__Moves()) Move({0, 1.f * heading}, What.action == climb_Fast);
    else Timer_Set(idle_Time.draw());
    if (What.action == climb_Perceive) frames.period = kind.twitch;
    else frames.count = 4;
    if (What.action == climb_Turn) half_Turn = coin() ? 180 : -180;
}

// Never the same twice in a row.
Next Insect::Climb__Next(bool Term_Up) const {
    Next next;
    do next = kind.on_Ladder.draw();
    while ((next.action == doing.action && next.way == doing.way) || (next.way > 0 && !Term_Up));
    return next;
}

void Insect::Climb__End() {
    const bool turned = action() == climb_Turn;
    if (turned) heading = -heading;
    const Next next = Climb__Next(true);
    if (next.action != fly) return Begin(next);
    Direction__Random();
    Fly(turned ? heading : Constants::up);
}

bool Insect::Try_Physics__Climb() {
    if (!Term__Climb__Moves()) return false;
    if (heading < 0) {
        if (!Term__Physics__Grounded()) return false;
    } else if (phy.contact.top) {
        const Next next = Climb__Next(false);
        Face(next.facing);
        if (next.action == fly) Fly(Constants::down);
        else Begin(next);
        return true;
    } else {
        constexpr int feet = row.middle.bottom.upper;
        if (!Term__Climbable(feet, Physics_Ids::_timeing.prev) || Term__Climbable(feet)) return false;
        Position__Set({Position().x, Arithmetic::TPS<float>(Cells(feet)[0].y)});
    }
    Begin(kind.off_Ladder.draw());
    return true;
}

}  // namespace insects
