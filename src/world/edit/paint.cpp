#include "world/edit/paint.h"

#include "core/manager.h"
#include "objects/objects_manager.h"
#include "render/view/converter_position.h"
#include "world/edit/change.h"
#include "world/edit/edits.h"
#include "world/grid/manager.h"
#include "world/physics/across.h"

void Tile__Paint::_Start(int I, int S, Spot Pos) {
    Tile__Paint& paint = mag->edits->paint;
    paint.id = I;
    paint.state = S;
    paint.changed = paint.seen = Pos;
}

void Tile__Paint::Wait(Vec2 Pos_World) {
    Tile__Paint& paint = mag->edits->paint;
    paint.state = _states.waits;
    paint.from = Pos_World;
    paint.way = {};
}

static bool Term__Suits(Spot Pos) {
    const Tile__Paint& paint = mag->edits->paint;
    const int depth = _Tile.tiles[paint.id].depth;
    if (paint.state == paint._states.add)
        return Tile__Change::Check_Same(paint.id_Replace, depth, Pos) || Tile__Change::Check_Add(paint.id, Pos);
    return paint.state == paint._states.clear || Tile__Change::Check_Same(paint.id, depth, Pos);
}

static void Pass__Over(Vec2 Pos_World) {
    Tile__Paint& paint = mag->edits->paint;
    const Spot pos = Converter__Position::World__To__Tile_World(Pos_World);
    if (pos != paint.changed && pos != paint.seen) {
        paint.seen = pos;
        if (mag->tile->Inside__Y(pos.y) && Term__Suits(pos)) Tile__Change::Change(Pos_World, pos, true);
    }
    if (paint.state == paint._states.clear) mag->objects->Check_Clear(Pos_World);  // objects go, too
}

void Tile__Paint::_Update(Vec2 Pos_World, Vec2 Way) {
    Tile__Paint& paint = mag->edits->paint;
    if (paint.state == _states.waits) {
        paint.way += Way;  // the hand's own: the world goes by as he runs
        if (std::max(std::abs(paint.way.x), std::abs(paint.way.y)) < _Tile::pixel_Size) return;
        Way = Pos_World - Nearest(paint.from, Pos_World);
        Tile__Change::Input(paint.from);
    }
    if (paint.state == _states._null) return;
    // A quick hand crosses several cells in a frame, and must leave no holes.
    const float steps = std::max(std::ceil(std::max(std::abs(Way.x), std::abs(Way.y)) / _Tile::pixel_Size), 1.f);
    for (float back = steps - 1; back >= 0; --back) Pass__Over(Pos_World - Way * (back / steps));
}
