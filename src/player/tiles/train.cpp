#include "player/tiles/train.h"

#include <set>

#include "core/base_arithmetic.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "progress/player_guide.h"
#include "world/edit/toggle.h"
#include "world/grid/manager.h"
#include "world/physics/across.h"
#include "world/tiles/ids.h"

// The ride goes cell by cell: in through one side, out through another. The body's physics rest meanwhile.
using Self = Player__State__Special__Tile__Tourist_Train;

namespace {

constexpr auto& line = _Tile::id.tourist_Train;
constexpr int layer = _Tile::depth.front;
constexpr float gears[] = {0.2f, 0.1f, 0.05f};  // seconds for a cell

struct {
    Spot station;  // whose engine this is
    Spot cell;
    Spot in, out;  // its heading as it enters the cell, and as it leaves
    float progress = 0;
    int gear = -1;         // -1: it waits
    bool departs = false;  // from this cell
    bool turned = false;   // at its middle
} train;

Spot Back(Spot Way) { return {-Way.x, -Way.y}; }
Spot Left_Of(Spot Way) { return {-Way.y, Way.x}; }
Spot Next(Spot Way) { return {mag->tile->Loop(train.cell.x + Way.x), train.cell.y + Way.y}; }
int Kind(Spot At) { return mag->tile->Id_(At, layer); }
bool on_Track() { return Kind(train.cell) == line.track; }

// Stations and stops are only passed sideways.
bool Term__Joined(Spot Way) { return Way.x ? in(line, Kind(Next(Way))) : Kind(Next(Way)) == line.track; }
int Ways() { return std::ranges::count_if(std::array<Spot, 4>{{{1, 0}, {-1, 0}, {0, 1}, {0, -1}}}, Term__Joined); }
bool Term__Corner() { return (train.in.x == 0) != (train.out.x == 0) && Ways() == 2; }

// Straight on if it can, else to its left, else to its right, else back.
Spot Exit() {
    if (!on_Track()) return train.in;
    for (const Spot way : {train.in, Left_Of(train.in), Back(Left_Of(train.in))})
        if (Term__Joined(way)) return way;
    return Back(train.in);
}

// Where nothing follows, it comes back through the same cell: false.
bool Roll() {
    const bool joined = Term__Joined(train.out);
    if (joined) train.cell = Next(train.out);
    train.in = joined ? train.out : Back(train.out);
    train.out = Exit();
    train.departs = train.turned = false;
    return joined;
}

void Cell__Next() {
    const bool joined = Roll();
    train.progress -= 1;
    if (Term__Corner() || (!joined && train.in.x)) ply().Direction(train.in.x ? train.in.x : train.out.x);
}

// It cuts corners, and chuffs along all other track: from the edge to the middle, from the middle to the edge.
void Place() {
    const Vec2 from = train.in.place() * -0.5f, to = train.out.place() * 0.5f;
    const auto ease = [](float t) { return t * t * (3 - 2 * t); };
    const float t = train.progress;
    Vec2 at = from + (to - from) * t;
    if (on_Track() && !Term__Corner()) at = t < 0.5f ? from * (1 - ease(2 * t)) : to * ease(2 * t - 1);
    at = train.cell.place() + Vec2{_Tile::pixel_Size / 2.f, 0} + at;
    const float width = mag->tile->_world_Size.width * _Tile::pixel_Size;
    Player__Physics::Position__Set(Arithmetic::Set_Loop(at.x, width), at.y);
}

// Only this device sees that the engine is away.
void Station__Mark(int S) {
    if (Kind(train.station) == line.station) Tile__Toggle::_State(train.station.x, train.station.y, layer, S, 0, false);
}

void Halt() {
    train.gear = -1;
    train.progress = 0.5f;
    if (Kind(train.cell) == line.station) {
        Station__Mark(Constants::off);
        train.station = train.cell;
        Station__Mark(Constants::on);
    }
    State::Set__Speed_Zero(_id.tourist_Train.standard);
    ply().arrow_Pivot.active(true);
    Self::Arrow__Turn();
}

bool Term__Halts() { return !train.departs && (Kind(train.cell) == line.station || Kind(train.cell) == line.stop); }

// True: it halts there.
bool Middle__Pass() {
    train.turned = true;
    if (on_Track() && Ways() == 3 && train.out.x) ply().Direction(train.out.x);
    return Term__Halts();
}

void Update() {
    if (ply().state == _id.tourist_Train.action && State::Term__Shown()) State::_Set(_id.tourist_Train.standard);
    if (train.gear < 0) return;
    train.progress += frame_time() / gears[train.gear] * (Term__Corner() ? 2 : 1);
    for (;;) {
        if (train.progress >= 0.5f && !train.turned && Middle__Pass()) Halt();
        if (train.progress < 1) break;
        Cell__Next();
    }
    Place();
}

// It sets off the way he faces, or changes gear.
void Lever() {
    if (train.gear < 0) {
        train.in = train.out = {phy().direction, 0};
        train.departs = true;
        ply().arrow_Pivot.active(false);
    }
    train.gear = (train.gear + 1) % std::ssize(gears);
    State::_Set(_id.tourist_Train.action);
}

bool Term__Arrow(const Keys::Touched& Touch) {
    const Vec2 arrow = phy().position.world + ply().arrow_Sprite.obj.in(ply().root);
    return Self::Position_Inside_Range(Nearest(Touch.world, arrow), arrow, {8, 8});
}

bool Term__Underground() { return mag->tile->colliders(train.cell.x, train.cell.y)[Collider_Terms::_collider.filled]; }

// Will it come to the open air or to a stop? If not, it goes the same way again at some time.
bool Term__Leads_Out() {
    const auto now = train;
    const auto is_Out = [] { return !Term__Underground() || Term__Halts(); };
    std::set<std::array<int, 4>> gone;
    while (!is_Out() && gone.insert({train.cell.x, train.cell.y, train.in.x, train.in.y}).second) Roll();
    const bool out = is_Out();
    train = now;
    return out;
}

// A tunnel needs no room beside the track: nobody jumps off in it, unless it keeps him for good. Who gets up at a stop
// is put beside or on top, and so is he.
bool Term__Tunnel() { return train.gear >= 0 && Term__Underground() && Term__Leads_Out(); }

bool Keys__Aboard() {
    const bool leaves = keys().jump.start || keys()._down.start;
    if (leaves && !Term__Tunnel() && (Special::Try_Jump() || (Self::Term_Ready() && Special::Try_Leave(0))))
        return true;
    if (!keys().action.start && !(Self::Term_Ready() && Keys::First_Touch(Term__Arrow))) return false;
    Lever();
    if (keys().action.start) Player__Guide::Count(_Guide.id.tile.tourist_Train.action);
    return true;
}

void Leave() {
    ply().arrow_Pivot.active(false);
    Station__Mark(Constants::off);
}

}  // namespace

void Self::_Start() {
    train = {.station = Special::Cell(), .cell = Special::Cell()};
    Halt();
}

bool Self::Term_Ready() { return ply().state == _id.tourist_Train.standard && train.gear < 0; }

void Self::Arrow__Turn() {
    ScaleSetX(ply().arrow_Pivot, phy().direction);
    PosSetX(ply().arrow_Pivot, 24 * phy().direction);
}

void Self::Handlers(Player__Handlers& on) {
    on(_id.tourist_Train, Update);
    on.input(_id.tourist_Train, Keys__Aboard);
    on.leave(_id.tourist_Train, Leave);
}
