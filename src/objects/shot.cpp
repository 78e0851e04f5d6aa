/*
 * Flies a laser shot and settles what it meets. Each update sweeps the step from the old position
 * to the new one, first against walls, then against floors and ceilings, and, if no tile has
 * stopped it, against things, guests and the player. Whatever it meets puts it into its last
 * state, in which it neither moves nor shows, until the timer runs out and it removes itself. The
 * tile tests read the cells that `Fly` has looked up before and after the step, so they must not
 * run earlier.
 */
#include "objects/shot.h"

#include "audio/sound_manager.h"
#include "character/states/rules_ground.h"
#include "core/palette.h"
#include "net/protocol/objects.h"
#include "objects/objects_manager.h"
#include "objects/roster.h"
#include "player/names.h"
#include "render/effects/manager.h"
#include "render/view/converter_position.h"
#include "world/edit/change.h"
#include "world/edit/explode.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/across.h"

namespace {

using World = Physics__Manager;
using P = struct _Palette;
using Solid = Collider_Terms;

// The order counts: when its timer ends, a shot goes on to `state + 1`, and `names` and `times`
// are indexed by these numbers. One that meets nothing flies for 10, fades for 0.5 and stays spent
// for 5.
enum { standard, disappear, remove_Countdown };
constexpr std::string_view names[] = {"standard", "disappear", "remove_Countdown"};
constexpr float times[] = {10, 0.5f, 5};

constexpr Vec2 size{8, 2};
constexpr struct { int speed, spread, rise; } bounce{250, 1, 60};  // the last two in degrees
// Indexed by `coat`, which therefore has to stay below 7.
constexpr Color tints[] = {P::red,          P::yellow, P::_green.light, P::_blue.light, P::_purple._light._1,
                           P::_pink.a._0_5, P::white};
constexpr auto& when = World::_timeing;
constexpr float cell = _Tile::pixel_Size;

// ---- tiles. A shot is a point to them, and meets them on lines across its way.

const Physics_Cell& cell_at(const Physics_Body& phy, int Timing) {
    return phy.tiles[Timing][World::tile.middle.bottom.upper].list[0];
}

bool passes(float From, float To, float Line) { return (Line - From) * (Line - To) <= 0; }
// A column's right edge or a row's upper one; or, if not `Far`, the other edge.
float edge(int Cell, bool Far) { return (Far ? Cell + 1 : Cell) * cell; }

// What explodes or breaks in the cell ahead. `line` says where a tile with this origin is met.
std::optional<float> strike(const Thing& shot, float From, float To, auto line) {
    // Looks in the cell where the step ends, layer by layer. The first tile that qualifies ends
    // the search, so one call sets off or breaks at most one. A cell outside the rows yields
    // nothing.
    const Physics_Cell& ahead = cell_at(shot.phy, when.check);
    for (int d = 0; d <= _Tile::depth.text && mag->tile->Inside__Y(ahead.y); ++d) {
        if (!ahead.id[d]) continue;
        const auto origin = mag->tile->Origin(ahead.x_Loop, ahead.y, d);
        const bool explodes = Tile__Term::Interact__Explode(origin.id);
        const float at = line(origin);
        if (!passes(From, To, at)) continue;
        if (!explodes && !Tile__Manager::Term__Break__Type(origin.id, _Tile::_break.hit.shoot)) continue;
        // A copy that is not the owner's still returns the line, so it stops at the same place
        // while leaving the tile alone.
        if (!shot.Term_Parent_Self()) return at;
        if (explodes) Tile__Explode::Add(origin.position);
        else Tile__Change::Change_Check_Remove(origin.position, d, Tile__Change::_remove.effect_Type._break);
        return at;
    }
    return {};
}

// TNT is solid, so a shot never gets to its middle: it goes off at its face.
float face(const Thing& shot, const Physics_Cell& of, float At) {
    // `At` comes back unchanged on each path; the call is made for its side effect on the tile
    // behind the face.
    if (!shot.Term_Parent_Self() || !mag->tile->Inside__Y(of.y)) return At;
    const auto origin = mag->tile->Origin(of.x_Loop, of.y, _Tile::depth.front);
    if (Tile__Term::Interact__Explode(origin.id)) Tile__Explode::Add(origin.position);
    return At;
}

// Tries the far side of the cell it leaves, the near side of the cell it enters, slopes, and last
// the tiles that explode or break. The first match gives the x at which the shot stops.
std::optional<float> hit_wall(const Thing& shot) {
    const Physics_Body& phy = shot.phy;
    if (phy.speed.add.x == 0) return {};
    const bool right = phy.speed.add.x > 0;
    const Vec2 from = phy.position._world.prev, to = phy.position._world.check;
    const Physics_Cell &here = cell_at(phy, when.prev), &ahead = cell_at(phy, when.check);
    const auto faces = [](const Physics_Cell& of, bool Right) {
        return Right ? Solid::Term__Collider__Border__Right__Solid(of.colliders)
                     : Solid::Term__Collider__Border__Left__Solid(of.colliders);
    };
    // Neighbouring cells share a line, and the solid side may belong to either. Flying right from
    // column 3 to 4, both edges are at 4 * `cell`: the right one of column 3 and the left one of
    // column 4.
    if (const float x = edge(here.x, right); faces(here, right) && passes(from.x, to.x, x)) return face(shot, here, x);
    if (const float x = edge(ahead.x, !right); faces(ahead, !right) && passes(from.x, to.x, x))
        return face(shot, ahead, x);

    // A slope stops the shot when its ground, under the middle of the body, is at or above the
    // lower end of the step. The cell before the step is tried first, so the nearer slope wins.
    const auto rises = right ? Solid::Term__Collider__Slope__Left__Solid : Solid::Term__Collider__Slope__Right__Solid;
    for (const int timing : {when.prev, when.check}) {
        const Physics_Cell& slope = cell_at(phy, timing);
        const auto& in = phy.margin[timing].remain;
        const float ground = slope.y * cell + (right ? in.middle_X : in.middle_X_Opposite);
        if (rises(slope.colliders) && ground >= std::min(from.y, to.y)) return phy.margin[timing].middle_X;
    }
    return strike(shot, from.x, to.x, [&](const Tile__Manager::_Origin& origin) {
        // `x_Loop` is wrapped around the world while `ahead.x` is not. In a world 100 columns
        // wide, a shot at column 100 has `x_Loop` 0; a tile with its origin at 99 gives -99,
        // wrapped to 1, and so column 99. Half the width then leads to the tile's middle.
        const int column = ahead.x - mag->tile->Loop(ahead.x_Loop - origin.x);  // on this side of the seam
        return (column + _Tile.tiles[origin.id].size.width / 2.f) * cell;
    });
}

std::optional<float> hit_floor_or_ceiling(const Thing& shot) {
    const Physics_Body& phy = shot.phy;
    if (phy.speed.add.y == 0) return {};
    const bool up = phy.speed.add.y > 0;
    const float from = phy.position._world.prev.y, to = phy.position._world.check.y;
    const Physics_Cell& ahead = cell_at(phy, when.check);
    const auto faces = up ? Solid::Term__Collider__Border__Bottom__Solid : Solid::Term__Collider__Border__Top__Solid;
    // Going up it meets the lower edge of the cell ahead, going down the upper one. `hit_wall` has
    // to come first, as `Fly` asks for this line only when there was no wall.
    if (const float y = edge(ahead.y, !up); faces(ahead.colliders) && passes(from, to, y)) return face(shot, ahead, y);
    return strike(shot, from, to, [&](const Tile__Manager::_Origin&) { return (ahead.y + 0.5f) * cell; });
}

bool in_rows(Vec2 Pos) { return mag->tile->Inside__Y(Converter__Position::World__To__Tile_World(Pos).y); }

}  // namespace

Species::Made New_Shot() { return std::make_unique<Shot>(); }

void Shot::Start() {
    Body({.size = size});
    restless = true;
    display_Offset = 1;
}

void Shot::Launch(std::string_view Parent, int Bullet_Id, Vec2 Pos, int Agl, int Spd) {
    _parent = {.name = std::string(Parent), .id = Bullet_Id};
    Position__Set(Pos);
    angle = Agl;
    speed = Spd;
    const float radians = angle * 3.14159265f / 180;
    phy.speed.x = std::cos(radians) * speed;
    // The sine of a rounded pi is not quite 0. Setting 0 at multiples of 180 keeps a level shot
    // exactly level, so that `hit_floor_or_ceiling` leaves at its first test.
    phy.speed.y = angle % 180 ? std::sin(radians) * speed : 0;
    Enter(standard);
}

std::span<const std::string_view> Shot::State_Names() const { return names; }

// `S` must be one of the three states, since it indexes `times`. Entering `standard` again also
// clears `spent`, which is how a shot sent back gets a full new flight.
void Shot::Enter(int S) {
    state = S;
    spent = S == remove_Countdown;
    Timer_Set(times[S]);
}

void Shot::Update() {
    if (Term__Timer()) {
        // Returns at once, for `state + 1` would be 3 here and beyond the end of `times`.
        if (spent) return mag->objects->Remove(kind_Id, object_Id);
        Enter(state + 1);
    }
    // A fading shot is not spent yet: it goes on flying and can still hit.
    if (spent) return;
    Speed_Add_Timer();
    World::Speed_Limit(phy);
    // Leaving the rows ends the shot without spark or sound, and before `Fly` looks up tiles
    // there.
    if (!in_rows(Position() + phy.speed.add)) return Enter(remove_Countdown);

    // If a tile stopped it, `Fly` has already moved it to the point of impact, so the position
    // serves as the end.
    const std::optional<Vec2> end = Fly() ? Hit() : Position();
    if (!end) return;
    Enter(remove_Countdown);
    Effect__Type__Handheld::Hit_Spark_(*end, Effect_Hit_Color());
    mag->sound->Play(_Sound::_id.se.light_Saber_Hit, *end);
}

bool Shot::Fly() {
    auto& at = phy.position._world;
    World::Clear_Prev(phy);
    Physics__Detect::_Set(phy, when.prev, Position());
    Physics__Liquid::Check(phy, when.prev);
    World::Position_Check(phy);
    Physics__Detect::_Set(phy, when.check, at.check);

    // A wall rules out the floor test. The axis that was hit takes the line's value and the other
    // keeps the full step, so after a wall at x the y is still that of `check`.
    const std::optional<float> x = hit_wall(*this), y = x ? std::nullopt : hit_floor_or_ceiling(*this);
    at.end = at.new_ = {x.value_or(at.check.x), y.value_or(at.check.y)};
    Physics__Detect::_Set(phy, when.new_, at.new_);
    Physics__Liquid::Check(phy, when.new_);
    World::Position_End(phy);
    Effect_Liquid_In();
    Effect_Liquid_Out();
    return !x && !y;
}

// Things come first, then the others in the room, then the player.
std::optional<Vec2> Shot::Hit() const {
    const Sweep path{phy.speed.add, phy.position._world.prev, phy.position._world.new_};
    if (const auto thing = mag->objects->Hit_Shoot(*this, path)) return thing;

    const auto meet = [&](const Actor& who) -> std::optional<Vec2> {
        // Whoever fired it or last sent it back is passed over, so a shot cannot hit its own
        // parent.
        if (who.name == _parent.name || seat.other.Armoire(who.state) || !path.Term__Across(who.phy)) return {};
        return who.phy.position.world + who.phy.collider.middle;
    };
    for (Actor* const guest : guests()) {
        const auto at = meet(*guest);
        if (!at) continue;
        // A negative number means that there is no stunned state to enter; the shot is used up all
        // the same.
        if (const int stunned = still.To_Stun(guest->state); stunned >= 0) guest->Enter(stunned);
        return at;
    }
    if (const auto at = meet(ply())) {
        if (term.Special__Objects(ply().state) && !drive.Car(ply().state)) State::Objects__Destory();
        else Stand::Stun();
        return at;
    }
    // Reached only when nothing was met on this step.
    mag->effect->Interact__Across(Position(), path.speed, path.prev, path.next);
    return {};
}

bool Shot::Term__State__Bounce() const {
    // With the player facing right (1) and the shot at speed -250, the product is negative and it
    // may be sent back. A vertical shot gives about 0 and hardly qualifies.
    return !spent && !Term_Parent_Self() && phy.speed.x * ply().phy.direction < 0;
}

// Level, or every other time upwards.
void Shot::State__Bounce__Send() {
    // `Launch` overwrites the parent, but the message has to name the shot by its old name and id
    // as well as by its new id. The position is rounded first, so this copy starts exactly where
    // the message says.
    const Parent_ before = _parent;
    const Vec2 at{std::round(Position().x), std::round(Position().y)};
    const int facing = ply().phy.direction, rise = Count{-bounce.spread, coin() ? bounce.rise : bounce.spread}.draw();
    // A rise of 30 gives 390 % 360 = 30 to the right and 180 - 30 = 150 to the left, both upwards.
    // Starting from 360 instead of 0 keeps the sum positive, as % would otherwise pass on a minus
    // sign.
    const int back = ((facing > 0 ? 360 : 180) + facing * rise) % 360;
    Launch(ply().name, now()._gun_Shoot.id++, at, back, bounce.speed);
    send(messages::shot_Back, kind_Id, before.name, before.id, _parent.id, at, angle, speed);
}

void Shot::State__Counteract() {
    Effect__Type__Handheld::Hit_Spark_(Position(), Effect_Hit_Color());
    Enter(remove_Countdown);
}

// ---- its look

Color Shot::Effect_Hit_Color() const {
    return kind_Id == _Objects::id.other.laser.yellow ? P::_yellow._3 : tints[coat];
}

void Shot::Dress() {
    beam = Part({.width = 8, .height = 2, .color = tints[coat]});
    beam.name("Objects_Bullet_Laser");
}

void Shot::Look() {
    beam.obj.angle(angle);
    // While it fades, a timer at 0.1 of 0.5 gives an alpha of 0.8.
    beam.alpha(spent ? 0 : state == disappear ? 1 - timer / time : 1);
}
