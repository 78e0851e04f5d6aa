#include <vector>

#include "audio/sound.h"
#include "character/motion.h"
#include "character/states/rules_air.h"
#include "objects/objects_manager.h"
#include "player/effect.h"
#include "player/names.h"
#include "render/effects/manager.h"
#include "ui/hud/toolbar.h"
#include "world/edit/change.h"
#include "world/edit/explode.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

// The stamp: a hop, a dive straight down, a bounce, and a crouch for as long as down is held.
namespace {

using World = Physics__Manager;
constexpr auto& id = _id.press_Down;
constexpr auto& stamp = air._press_Down;
constexpr int feet[] = {World::tile.left, World::tile.right};

// Of the cells along one side of the body, from the one under its corner up.
const Physics_Cell& cell(int Foot, int L) { return phy().tiles[World::_timeing.new_][Foot].list[L]; }

bool Try_Explode() {
    for (const int foot : feet) {
        const Physics_Cell& under = cell(foot, 0);
        if (!Tile__Term::Interact__Explode(mag->tile->Origin_Id(under.x_Loop, under.y, _Tile::depth.front))) continue;
        Tile__Explode::Add(mag->tile->Origin(under.x_Loop, under.y, _Tile::depth.front).position);
        return true;
    }
    return false;
}

// In a room a tile stays until the host answers: the list sees to it that each is asked for once.
void Break(const Physics_Cell& Cell, int D, int Break_Type, std::vector<Tile__Manager::_Coord>& Broken) {
    const auto& world = *mag->tile;
    if (!world.Inside__Y(Cell.y)) return;
    const auto origin = world.Origin(Cell.x_Loop, Cell.y, D);
    if (!world.Term__Break__Type(origin.id, Break_Type) || world.Term__Tile_In_List(Broken, origin.x, origin.y, D))
        return;
    Broken.push_back({origin.x, origin.y, D});
    Tile__Change::Change_Check_Remove(origin.position, D, Tile__Change::_remove.effect_Type._break);
}

// What he lands on, and what he stands in.
void Hit__Tile() {
    if (Try_Explode()) return;
    const int standing = phy().margin[World::_timeing.new_].remain.bottom == 0 ? 1 : 0;
    std::vector<Tile__Manager::_Coord> broken;
    for (int d = 0; d < _Tile::depth.collider; ++d) {
        for (const int foot : feet) Break(cell(foot, 0), d, _Tile::_break.press.down, broken);
        for (const int foot : feet) Break(cell(foot, standing), d, _Tile::_break.press.up, broken);
    }
    if (!broken.empty()) Player__Sound::Play__Send(_Sound::_id.se.tile_Break);
}

void Spring() {
    State::_Set(id.spring);
    phy().speed.y = stamp.spring.speed_Y;
    phy().contact.bottom = false;
    Hit__Tile();
    mag->objects->Hit__Press_Down(phy().position.world);
}

void Down__Update() {
    if (phy().contact.bottom) return Spring();
    Motion::Press_Down(ply());
    if (phy().speed.y <= stamp.down.effect.speed_Limit)
        Player__Effect::Speed_Line__Vertical(Effect__Type__Movement::_speed_Line.type.vertical.press_Down);
}

void Spring__Update() {
    Motion::Press_Down(ply());
    if (phy().speed.y <= 0 && phy().contact.bottom) State::Set__Speed_Zero(id.end);
}

void End__Update() {
    if (!keys()._down.keep) Stand::Idle__Standard();
}

}  // namespace

void Air::Press_Down__Handlers(Player__Handlers& on) {
    on(id.ready, [] { Motion::Press_Down(ply()); });
    on(id.down, Down__Update);
    on(id.spring, Spring__Update);
    on(id.end, End__Update);
}

void Air::Press_Down__Ready() {
    State::_Set(id.ready);
    phy().speed.y = stamp.ready.speed_Y;
    Effect__Type__Movement::Speed_Line__Instantiate__Start();
    UI__Gameplay__Toolbar::Slot__Disable__Check();
}
