#include "player/physics/holds.h"
#include "player/physics/physics.h"
#include "player/physics/slide.h"

// Which piece a slide begins with, and which follows. All is told for who faces right.
using holds::colliders;

namespace {

using Is = Collider_Terms;
using Piece = Slide_Piece;
using enum Slide_Piece::Shape;

// Both sizes of an arc, by the end at which the larger is entered.
struct Arc {
    Piece::Shape shape;
    int end;
};

// At the end of a piece the body goes one of four ways, with a surface under its feet. The tiles may go on with a
// hollow turn in the cell ahead; else, in the cell under that one, straight or with a turn away; and after a hollow
// arc also back over its sharp tip.
struct Heading {
    Spot ahead, under;
    Arc hollow;
    Piece::Shape straight;
    Arc away[2], tip[2];
};
// clang-format off
constexpr Heading
    forward{{1, 0}, {0, -1}, {inside_Bottom_Left, 1}, side_Bottom,
            {{inside_Bottom_Right, 3}, {outside_Bottom_Right, 3}}, {{inside_Top_Right, 1}, {outside_Top_Right, 1}}},
    upward{{0, 1}, {1, 0}, {inside_Top_Left, 3}, side_Left,
           {{inside_Bottom_Left, 1}, {outside_Bottom_Left, 1}}, {{inside_Bottom_Right, 3}, {outside_Bottom_Right, 3}}},
    backward{{-1, 0}, {0, 1}, {inside_Top_Right, 1}, side_Bottom,
             {{inside_Top_Left, 3}, {outside_Top_Left, 3}}, {{inside_Bottom_Left, 1}, {outside_Bottom_Left, 1}}},
    downward{{0, -1}, {-1, 0}, {inside_Bottom_Right, 3}, side_Right,
             {{inside_Top_Right, 1}, {outside_Top_Right, 1}}, {{inside_Top_Left, 3}, {outside_Top_Left, 3}}};

constexpr const Heading* headings[] = {         // after each shape
    &upward,  &forward,  &backward, &downward,  // inside
    &forward, &downward, &upward,   &backward,  // outside
    &upward,  &downward, &backward,             // sides
};
// clang-format on

Spot step(Spot From, Spot Way, int Times = 1) {
    return {From.x + Way.x * Times * phy().direction, From.y + Way.y * Times};
}
Colliders at(Spot Cell) { return colliders(Cell.x, Cell.y); }

// The collider with which this cell has that arc; -1: it doesn't.
int Find(Spot Cell, Arc Of) {
    for (const Piece piece : {Piece{Of.shape}, Piece{Of.shape, 2, Of.end}})
        if (const int collider = piece.seen(phy().direction).collider(); at(Cell)[collider]) return collider;
    return -1;
}
int Find(Spot Cell, const Arc (&Of)[2]) {
    const int first = Find(Cell, Of[0]);
    return first >= 0 ? first : Find(Cell, Of[1]);
}

bool Try_Start(Spot Cell, int Collider) {
    if (Collider < 0 || !at(Cell)[Collider]) return false;
    Player__Physics__Slide::Start(Collider, Cell.x, Cell.y);
    return true;
}

bool Term__Barred(Spot Cell, Spot Way) {
    if (Way.x) return holds::Term__Blocks(Cell.x, Cell.y, Way.x * phy().direction);
    return Way.y > 0 ? Is::Term__Collider__Block__Bottom(at(Cell)) : Is::Term__Collider__Block__Top__Solid(at(Cell));
}

// Into the corner of this cell between the surface and what is ahead.
void Stop(Spot Cell, const Heading& Way) {
    const auto& box = phy().collider;
    const Spot corner = step(step({}, Way.ahead), Way.under);
    phy().position._world.check = {MyExtension::TPS(Cell.x + (corner.x > 0)) - (corner.x > 0 ? box.right : box.left),
                                   corner.y > 0 ? MyExtension::TPS(Cell.y + 1) - box.top : MyExtension::TPS(Cell.y)};
    slide::End__Border();
}

// As if he had been here already: the line that he stands on is not crossed, and starts no new slide.
void Run_Out() {
    phy().position._world.prev = phy().position._world.check;
    slide::End__Plane();
}

bool Term__Floor(Spot Cell) { return Is::Term__Collider__Border__Top(at(Cell)); }

bool Term__Room__Up(Spot Foot, int Size) {
    const Spot above = step(Foot, {0, 1}), ahead = step(Foot, {1, 0}), beyond = step(Foot, {1, 1});
    const auto wall = phy().direction == Constants::right ? Is::Term__Collider__Border__Left__Solid
                                                          : Is::Term__Collider__Border__Right__Solid;
    const auto ceiling = Is::Term__Collider__Border__Bottom__Solid;
    if (!mag->tile->Inside__Y(above.y) || ceiling(at(above))) return false;
    return Size == 1 || !(wall(at(ahead)) || wall(at(beyond)) || ceiling(at(beyond)));
}
bool Term__Room__Down(Spot Lip) {
    return !Is::Term__Collider__Border__Top__Solid(at(Lip)) &&
           !Is::Term__Collider__Border__Top__Solid(at(step(Lip, {1, 0})));
}

}  // namespace

void slide::Next() {
    const int facing = phy().direction;
    const Piece piece = Piece::of(phy().slide.collider);
    const Heading& way = *headings[piece.seen(facing).shape];
    const Spot origin = phy().slide.position.origin, inner = piece.cell(piece.exit(facing));
    const Spot last{origin.x + inner.x, origin.y + inner.y};
    const Spot body = piece.inside() ? last : step(last, way.under, -1);
    const Spot ahead = step(body, way.ahead), under = step(ahead, way.under);
    const bool level = &way == &forward;

    if (Term__Barred(ahead, way.ahead)) return Stop(body, way);
    // At the bottom of a loop he passes the arc that he came in by, if it lets him.
    const int hollow = Find(ahead, way.hollow);
    const bool passes = level && piece.inside() && hollow >= 0 && !at(ahead).solid(Colliders::of(hollow));
    if (!passes && Try_Start(ahead, hollow)) return;
    if (level && (Term__Floor(under) || (passes && under.y < 0))) return Run_Out();
    if (!level && Try_Start(under, Piece{way.straight}.seen(facing).collider())) return;
    if (Try_Start(under, Find(under, way.away))) return;
    const Spot tip = step(under, way.ahead, -1);
    if (!piece.inside() || !Try_Start(tip, Find(tip, way.tip))) End__Border();
}

// In the frame in which the middle of a dash crosses into the cell of an arc: up a hollow one, or over a lip.
bool Player__Physics__Renew__Interact::Try_To__Dash_Slide() {
    const Physics_Body& body = phy();
    if (!go.Dash(ply().state) || body.margin[holds::after].remain.bottom != 0) return false;
    // A line between two columns belongs to the one ahead.
    const auto column = [&](Vec2 place) {
        const float x = place.x / _Tile::pixel_Size;
        return static_cast<int>(body.direction == Constants::right ? std::floor(x) : std::ceil(x) - 1);
    };
    const Spot foot{column(body.position._world.new_), holds::cell(holds::after, holds::row.middle.bottom.upper).y};
    if ((foot.x - column(body.position._world.prev)) * body.direction <= 0) return false;

    const Spot lip = step(foot, forward.under);
    const int rise = Find(foot, forward.hollow), drop = Find(lip, forward.away);
    if (!(rise >= 0 && Term__Room__Up(foot, Piece::of(rise).size)) && !(drop >= 0 && Term__Room__Down(lip)))
        return false;
    const auto begin = go.Dash__Not__Carry(ply().state) ? Go::Dash_Slide : Go::Dash_Slide__Carry;
    if (rise >= 0) begin(rise, foot.x, foot.y);
    else begin(drop, lip.x, lip.y);
    return true;
}
