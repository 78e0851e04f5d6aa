#include "objects/animal.h"

#include "core/base_arithmetic.h"
#include "core/manager.h"
#include "world/grid/manager.h"

using Self = Animal;
using Solid = Collider_Terms;
static constexpr auto& when = Physics_Ids::_timeing;
static constexpr auto& row = Physics_Ids::tile;
static constexpr auto& liquid = Physics_Ids::_interact.liquid.type;

static Physics_Around::List cells(const Physics_Body& phy, int Row) { return phy.tiles[when.new_][Row].list; }
static float top_of(const Physics_Cell& cell) { return Arithmetic::TPS(cell.y + 1); }

void Self::State__Move(int S, Range Spd, Range Time_) {
    State__Speed_Zero(S);
    Speed_X_Direction(Spd.draw());
    Timer_Set(Time_.draw());
}

bool Self::Term__State__Eat() const {
    for (const Physics_Cell& cell : cells(phy, row.bottom.lower))
        if (!Solid::Term__Collider__Border__Top(cell.colliders)) return false;
    return true;
}

// ---- walls

void Self::State__Move__Wall() {
    wall.front = true;
    wall.back = Term__Physics__Wall__Back();
    wall.top = Term__Physics__Wall__Top();
}

bool Self::Term__Physics__Wall__Back() const {
    const bool right = phy.direction == Constants::right;
    const auto behind = cells(phy, right ? row.left : row.right);
    const auto faces = right ? Solid::Term__Collider__Border__Right__Solid : Solid::Term__Collider__Border__Left__Solid;
    for (int i = 1; i < behind.size(); ++i)  // the first is the floor
        if (faces(behind[i].colliders)) return true;
    return false;
}

bool Self::Term__Physics__Wall__Top() const {
    for (const Physics_Cell& cell : cells(phy, row.top))
        if (Solid::Term__Collider__Border__Bottom__Solid(cell.colliders)) return true;
    return false;
}

// ---- jumps

static Self::Jump_Step step_at(float Spd_Y) {
    using enum Self::Jump_Step;
    return Spd_Y > 20 ? up : Spd_Y > -20 ? middle : down;
}

void Self::State__Jump__Start(Jump How, const Jump_Speed& Spd) {
    wall = {};
    if (How == Jump::fall) phy.speed.y = 0;
    if (How == Jump::up) {
        Speed_X_Direction(Spd.x.draw());
        phy.speed.y = Spd.y.draw();
    }
    jump_Step = How == Jump::fall ? Jump_Step::down : step_at(phy.speed.y);
}

void Self::State__Jump__Update__Step() { jump_Step = std::max(jump_Step, step_at(phy.speed.y)); }

// ---- water

void Self::Position__Water__In(float Offset) {
    phy.position.world.y = top_of(cells(phy, row.bottom.lower)[0]) + Offset;
}

void Self::Position__Water__Out() { phy.position.world.y = top_of(phy.tiles[when.prev][row.bottom.lower].list[0]); }

bool Self::Try_Physics__To__Swim(float Offset) {
    const auto into = Term_Effect_Liquid_In();
    if (!into) return false;
    Effect_Liquid_Across(top_of(cells(phy, row.bottom.lower)[0]), *into);
    if (into == liquid.waterfall) return false;
    Position__Water__In(Offset);
    return true;
}

bool Self::Term__Physics__To__Underwater(float Offset) const {
    const auto inside = [&](int Type) { return phy.interact.liquid[Type].contacts[when.new_].middle_Upper; };
    return inside(liquid.all) && !inside(liquid.waterfall) &&
           Position().y < top_of(cells(phy, row.bottom.upper)[0]) + Offset;
}

bool Self::Try_Physics__Underwater__Liquid__Out(float Offset) {
    const auto& wet = phy.interact.liquid[liquid.all].contacts[when.new_];
    if (phy.speed.add.y < 0 || wet.top || !wet.bottom) return false;
    const float line = Arithmetic::TPS(cells(phy, row.top)[0].y) + Offset;
    if (Position().y < line) return false;
    phy.position.world.y = line;
    return true;
}

bool Self::Try_State__Underwater__End() const {
    if (coin()) return false;
    const bool lava = Physics__Liquid::Type(phy, when.new_) == liquid.lava;
    Effect_Liquid_Across(top_of(cells(phy, row.middle.bottom.lower)[0]), lava ? liquid.lava : liquid.water);
    return true;
}

void Self::State__Underwater(int S, float Spd_X, Range Spd_Y) {
    state = S;
    wall = {};
    Speed_X_Direction(random_float(0, Spd_X));
    phy.speed.y = Spd_Y.draw();
}

void Self::State__Underwater__Wall(float Spd_X) {
    Direction__Change();
    Speed_X_Direction(random_float(0, Spd_X));
}

void Self::Bank__Turn() {
    Position__Swim__Wall();
    Direction__Change();
}

bool Self::Term__Water__Landed() const {
    return Term_Effect_Liquid_In().value_or(liquid.waterfall) != liquid.waterfall;
}

void Self::Speed_Y_Dive_Set(float& Target, float Spd, float Offset) {
    const auto& wet = phy.interact.liquid[liquid.all].contacts[when.new_];
    const bool above = wet.top && !phy.contact.top, below = wet.bottom && !phy.contact.bottom;
    if (!above || !below) phy.speed.y = 0;
    if (above && below) Target = random_float(-Spd, Spd);
    else Target = random_float(0, Spd * Offset) * (above ? Constants::up : Constants::down);
}

void Self::Speed_Accelerate(float& Spd, float Target, float Acc) {
    if (Spd == Target || Acc == 0) return;
    const float next = Spd + Acc * frame_time();
    Spd = Acc > 0 ? std::min(next, Target) : std::max(next, Target);
}

// ---- ceilings

const Physics_Cell& Self::Cell__Overhead(int Timing) const { return phy.tiles[Timing][row.middle.top.upper].list[0]; }

bool Self::Try_Ceiling__Catch() {
    if (Term__Liquid() || phy.speed.add.y <= 0) return false;
    const Physics_Cell& above = Cell__Overhead();
    if (above.y == Cell__Overhead(when.prev).y) return false;
    if (!mag->tile->Inside__Y(above.y) || !Term__Ceiling(above.colliders)) return false;
    const Physics_Cell& own = cells(phy, row.middle.bottom.upper)[0];
    if (Solid::Term__Collider__Border__Solid(own.colliders)) return false;
    phy.position.world.y = Arithmetic::TPS(above.y) - phy.collider.size.y;
    return true;
}

// ---- grazing

static constexpr Count bites{1, 5};
static constexpr Range chewing{2, 6}, resting{1, 3};
static constexpr float nod = 0.1f, chew = 0.2f;  // the times of their frames

void Grazing::Start(int Nods) {
    nods = Nods;
    mouthfuls = bites.draw();
    Begin(Step::start, nods * nod);
}

void Grazing::Begin(Step Next, float Time_) {
    step = Next;
    time = Time_;
    frame = 0;
    timer = frame_Timer = 0;
}

bool Grazing::Run() {
    if (!Timers::Term_Timer(timer, time, false)) {
        if (step == Step::eating) Timers::Term_Timer_Step_Loop(frame, 0, 1, frame_Timer, chew, true);
        else if (step != Step::rest) frame = std::min(static_cast<int>(timer / nod), nods - 1);
        return false;
    }
    if (step == Step::end) return true;
    if (step == Step::eating) Begin(Step::rest, resting.draw());
    else if (step == Step::start || --mouthfuls > 0) Begin(Step::eating, chewing.draw());
    else Begin(Step::end, nods * nod);
    return false;
}
