#include <cmath>

#include "core/manager.h"
#include "objects/insects/insect.h"
#include "world/grid/manager.h"

Spot cell_at(Vec2 Pos) {
    const auto cell = [](float at) { return static_cast<int>(std::floor(at / _Tile::pixel_Size)); };
    return Spot(mag->tile->Loop(cell(Pos.x)), cell(Pos.y));
}

Colliders colliders_at(Vec2 Pos) {
    const Spot at = cell_at(Pos);
    return mag->tile->Inside__Y(at.y) ? mag->tile->colliders(at.x, at.y) : Collider_Terms::_collider.solid;
}

namespace insects {

using enum Action;
static constexpr auto& when = Physics_Ids::_timeing;
static constexpr auto& row = Physics_Ids::tile;

static bool pool(const Physics_Cell& cell) { return cell.traits & (Physics__Detect::water | Physics__Detect::lava); }

void Insect::Physics__Renew() {
    if (action() == Action::hang) return Hang__Renew();
    if (Try_Physics__Water() || Try_Physics__Climb() || Try_Physics__To__Rotate() || Try_Physics__To__Fall()) return;

    if (action() == fly) {
        Fly__Renew();
    } else if (action() == Action::fall && Term__Physics__Grounded() && phy.speed.y <= 0) {
        Fall__Grounded();
    } else if (action() == Action::fall && Term__Blocked()) {
        phy.direction = phy.contact.left ? Constants::right : Constants::left;
        Speed_X_Direction(std::abs(phy.speed.x) / 2);
    } else if (Term__Moves() && Term__Stopped()) {
        if (random_int(0, 3) == 0) Corner(Bend::inner);
        else Begin(kind.at_Obstacle.draw());
    }
}

bool Insect::Term__Stopped() const {
    return surface.wall() ? Physics__Manager::Term_Movement_Border_Vertical(phy) : Term__Blocked();
}

bool Insect::Try_Physics__Water() {
    Effect_Liquid_In();
    if (Term__Water__Landed()) {
        Position__Water__In(0);
        Begin({swim});
        return true;
    }
    const Physics_Cell& below = Cells(row.middle.bottom.lower)[0];
    const auto& wet = phy.interact.liquid[Physics_Ids::_interact.liquid.type.all].contacts[when.new_];
    if (action() == underwater && !phy.contact.top && !wet.top && pool(below)) {
        Position__Set({Position().x, Arithmetic::TPS(below.y + 1.f)});
        Effect_Liquid_Across(Position().y, Physics__Liquid::Type(phy, when.new_));
        Physics__Detect::_Set(phy, when.new_, Position());
        if (!Try_End__To__Climb(Constants::up)) Begin({swim});
        return true;
    }
    Effect_Liquid_Out();

    if (Term__Liquid__Standard()) {
        const bool leaping = action() == Action::fall && phy.speed.y > 0;
        if (action() != underwater && !leaping) Begin({underwater, Facing::random});
        return !leaping;
    }
    if (action() == underwater) Physics__To__Fall__Reverse();
    else if (action() != swim) return false;
    else if (!pool(below)) Begin({walk});
    else if (Term__Blocked()) Swim__Wall();
    return true;
}

// Where its tail has just passed the end of the surface, it goes round the corner, or back.
bool Insect::Try_Physics__To__Rotate() {
    if (!Term__Moves()) return false;
    const Vec2 way = Ahead();
    const bool rising = way.x + way.y > 0;
    const auto tail = [&](int Timing) -> const Physics_Cell& {
        const auto cells = Cells(surface.row(), Timing);
        return rising ? cells[0] : cells.back();
    };
    const Physics_Cell &last = tail(when.prev), &open = tail(when.new_);
    if (!surface.holds(last.colliders) || surface.bears(open.colliders)) return false;

    // A floor may go on as a slope. Where its edge is barred, it walks off.
    const bool passable = surface.outer(phy.direction).bears(last.colliders);
    if (surface.id == Surface::floor && (phy.contact.bottom || !passable || pool(open))) return false;

    Vec2 at = Position();
    if (surface.wall()) at.y = Arithmetic::TPS(last.y + rising) - (rising ? 0 : kind.size);
    else at.x = Arithmetic::TPS(last.x + rising) + way.x * kind.size / 2;
    Position__Set(passable ? at : at - way * hair);
    if (passable) Corner(Bend::outer);
    else Walk_On(Facing::reverse);
    return true;
}

bool Insect::Try_Physics__To__Fall() {
    if (Term__Climbs()) {
        if (Term__Climbable(row.middle.top.lower) || Term__Climbable(row.middle.bottom.upper)) return false;
        Physics__To__Fall__Reverse();
        return true;
    }
    if (!Term__Clings()) return false;

    if (surface.id == Surface::floor) {
        if (phy.contact.bottom) return false;
        if (action() == turn) view = View::front;
        Fall(Term__On_Back());
        return true;
    }
    const auto cells = Cells(surface.row());
    const bool held = surface.id == Surface::left_Wall ? phy.contact.left
                      : surface.id == Surface::right_Wall
                          ? phy.contact.right
                          : surface.holds(cells[0].colliders) || surface.holds(cells.back().colliders);
    if (!held) Physics__To__Fall__Reverse();
    return !held;
}

// ---- corners. The tiles don't move it meanwhile.

void Insect::Corner(Bend How) {
    Set(Action::corner);
    Timer_Set(corner_Time);
    view = View::side;
    const bool outer = How == Bend::outer;
    const Surface to = outer ? surface.outer(phy.direction) : surface.inner(phy.direction);
    const float drop = outer && surface.id == Surface::floor ? kind.size : 0, reach = kind.size / 2 + 1;

    Stance last = Stance_On(to, Position() - Vec2{0, drop});
    last.feet.y -= drop;
    const Stance first = Stance_On(surface, Position());
    last.angle = first.angle + std::remainder(last.angle - first.angle, 360.f);
    const Vec2 grip = Middle() - (surface.normal() + (outer ? to.normal() : Vec2{})) * reach;
    corner = {.to = to, .bend = How, .top = Position().y, .drop = drop, .grip = grip, .first = first, .last = last};
}

void Insect::Corner__Update() {
    const Surface held = corner.bend == Bend::outer ? corner.to : surface;
    if (!held.bears(colliders_at(corner.grip))) return Physics__To__Fall__Reverse();
    const bool over = Term__Timer();
    phy.position.world.y = corner.top - corner.drop * (over ? 1 : timer / corner_Time);
    if (!over) return;
    surface = corner.to;
    Position__Set(Position() + Ahead() * (corner.bend == Bend::outer ? hair : 0));
    Walk_On();
}

}  // namespace insects
