#include "world/edit/paint.h"

#include "core/base_timers.h"
#include "core/manager.h"
#include "net/multiplayer.h"
#include "objects/objects_manager.h"
#include "render/view/converter_position.h"
#include "ui/hud/toolbar.h"
#include "world/edit/change.h"
#include "world/edit/edits.h"
#include "world/grid/manager.h"

void Tile__Paint::_Start(int I, int S, Spot Pos) {
    Tile__Paint& paint = mag->edits->paint;
    paint.id = I;
    paint.state = S;
    paint._position = {Pos, Pos};
    paint._current.is_Checked = false;
}

void Tile__Paint::Update__Input__Start() { mag->edits->paint._input.active = false; }

void Tile__Paint::Update__Input__End() {
    if (!mag->edits->paint._input.active) mag->edits->paint._input.clear = {};
}

// With an empty hand objects go, too.
static void Objects__Remove(Vec2 Pos_World) {
    const int select = UI__Gameplay__Toolbar::slot.id.select;
    const auto& slots = UI__Gameplay__Toolbar::slots;
    if (select == UI__Gameplay__Toolbar::slot.id._null || (select >= 0 && !slots[select].tile_id))
        mag->objects->Check_Clear(Pos_World);
}

static void Look__At(Spot Pos) {
    mag->edits->paint._position.current = Pos;
    mag->edits->paint._current.is_Checked = true;
}

static bool Term__Suits(Spot Pos) {
    const Tile__Paint& paint = mag->edits->paint;
    const int depth = _Tile.tiles[paint.id].depth;
    if (paint.state == paint._states.add)
        return Tile__Change::Check_Same(paint.id_Replace, depth, Pos) || Tile__Change::Check_Add(paint.id, Pos);
    return paint.state == paint._states.clear || Tile__Change::Check_Same(paint.id, depth, Pos);
}

static void Pass__Over(Vec2 Pos_World) {
    const Tile__Paint& paint = mag->edits->paint;
    const Spot pos = Converter__Position::World__To__Tile_World(Pos_World);
    if (pos != paint._position.changed && (pos != paint._position.current || !paint._current.is_Checked)) {
        Look__At(pos);
        if (mag->tile->Inside__Y(pos.y) && Term__Suits(pos)) Tile__Change::Change(Pos_World, pos, true);
    }
    Objects__Remove(Pos_World);
}

void Tile__Paint::_Update(Vec2 Pos_World, Vec2 Way) {
    constexpr float hold = 0.4f;
    Tile__Paint& paint = mag->edits->paint;
    if (paint.state == _states._null) return;
    paint._input.active = true;
    auto& clear = paint._input.clear;
    if (mag->multi->Term() && paint.state == _states.clear && !clear.active) {
        if (!Timers::Term_Timer(clear.timer, hold, true)) return;
        clear.active = true;
        const Spot pos = Converter__Position::World__To__Tile_World(Pos_World);
        Look__At(pos);
        Tile__Change::Change(Pos_World, pos, true);
        return Objects__Remove(Pos_World);
    }
    // A quick hand crosses several cells in a frame, and must leave no holes.
    const float steps = std::max(std::ceil(std::max(std::abs(Way.x), std::abs(Way.y)) / _Tile::pixel_Size), 1.f);
    for (float back = steps - 1; back >= 0; --back) Pass__Over(Pos_World - Way * (back / steps));
}
