#include "world/edit/paint.h"

#include "core/base_timers.h"
#include "core/manager.h"
#include "net/multiplayer.h"
#include "objects/objects_manager.h"
#include "render/view/converter_position.h"
#include "ui/hud/gameplay_parts.h"
#include "world/edit/change.h"
#include "world/grid/manager.h"

void Tile__Paint::_Start(int I, int S, Vec2 Pos) {
    Tile__Paint& paint = mag->tile->paint;
    paint.id = I;
    paint.state = S;
    paint._position = {Pos, Pos};
    paint._current.is_Checked = false;
}

void Tile__Paint::Update__Input__Start() { mag->tile->paint._input.active = false; }

void Tile__Paint::Update__Input__End() {
    if (!mag->tile->paint._input.active) mag->tile->paint._input.clear = {};
}

// With an empty hand objects go, too.
static void Objects__Remove(Vec2 Pos_World) {
    const int select = UI__Gameplay__Toolbar::slot.id.select;
    const auto& slots = UI__Gameplay__Toolbar::slots;
    if (select == UI__Gameplay__Toolbar::slot.id._null || (select >= 0 && !slots[select].tile_id))
        mag->objects->Check_Clear(Pos_World);
}

void Tile__Paint::_Update(Vec2 Pos_World) {
    constexpr float hold = 0.4f;
    Tile__Paint& paint = mag->tile->paint;
    if (paint.state == _states._null) return;
    paint._input.active = true;
    const Vec2 pos = Converter__Position::World__To__Tile_World(Pos_World);
    const auto look = [&] {
        paint._position.current = pos;
        paint._current.is_Checked = true;
    };
    auto& clear = paint._input.clear;
    if (mag->multi->Term() && paint.state == _states.clear && !clear.active) {
        if (!Timers::Term_Timer(clear.timer, hold, true)) return;
        clear.active = true;
        look();
        Tile__Change::Change(Pos_World, pos, true);
        return Objects__Remove(Pos_World);
    }
    if (pos != paint._position.changed && (pos != paint._position.current || !paint._current.is_Checked)) {
        look();
        const int depth = _Tile.tiles[paint.id].depth;
        const auto suits = [&] {
            if (paint.state == _states.add)
                return Tile__Change::Check_Same(paint.id_Replace, depth, pos) || Tile__Change::Check_Add(paint.id, pos);
            return paint.state == _states.clear || Tile__Change::Check_Same(paint.id, depth, pos);
        };
        if (mag->tile->Inside__Y(pos.y) && suits()) Tile__Change::Change(Pos_World, pos, true);
    }
    Objects__Remove(Pos_World);
}
