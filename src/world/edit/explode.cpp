#include "world/edit/explode.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "net/multiplayer.h"
#include "net/protocol/effects.h"
#include "net/protocol/scenery.h"
#include "objects/objects_manager.h"
#include "player/moves/air.h"
#include "progress/explore_manager.h"
#include "render/effects/manager.h"
#include "render/view/camera_manager.h"
#include "world/edit/change.h"
#include "world/edit/edits.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"

// The cells of a blast, row by row from the top, each from the left.
template <class Visit>
static void Each(Spot Pos, int Step, Visit visit) {
    const auto& tile = *mag->tile;
    const auto& shape = Tile__Explode::superpositions[Step];
    for (int up = shape.radius; up >= -shape.radius; --up) {
        const int y = Pos.y + up, half = shape.length[shape.radius - std::max(std::abs(up), 1)] / 2;
        if (!tile.Inside__Y(y)) continue;
        for (int right = -half; right <= half; ++right) visit(tile.Loop(Pos.x + right), y, !up && !right);
    }
}

void Tile__Explode::Add(Spot Pos) {
    constexpr std::size_t most = 4;  // in one frame
    auto& cores = mag->edits->explode.cores;
    if (cores.size() < most && std::find(cores.begin(), cores.end(), Pos) == cores.end()) cores.push_back(Pos);
}

// As many steps as there are other explosives close by.
int Tile__Explode::Single_Step(Spot Pos) {
    int found = 0;
    Each(Pos, step.standard, [&](int x, int y, bool) {
        const auto other = mag->tile->Origin(x, y, _Tile::depth.front);
        const bool own = y == other.y && other.position == Pos;
        found += !own && Tile__Term::Interact__Explode(other.id);
    });
    return std::min(found, step._4);
}

static void Blast(Spot Pos, int Step) {
    Each(Pos, Step, [&](int x, int y, bool core) { mag->edits->explode.ranges.push_back({x, y, core}); });
    mag->objects->Explode(Pos.middle(), (Tile__Explode::superpositions[Step].radius + 1) * _Tile::pixel_Size);
    Player__State__Standard__Air::Tumble__Explode(Pos, Step);
    send(messages::blast, Pos, Step);
}

void Tile__Explode::Receive__Range(Spot Pos, int Step) {
    if (0 <= Step && Step < step.number && mag->tile->Inside(Pos.x, Pos.y)) Blast(Pos, Step);
}

// One step of undo brings all of it back.
static void Clear__Cell(const Tile__Explode::Cell& cell) {
    auto& tile = *mag->tile;
    const Spot pos(cell.x, cell.y);
    for (int d = 0; d < _Tile::depth.number; ++d) {
        if (tile.Id_(cell.x, cell.y, d) <= _Tile::empty) continue;
        mag->explore->Explode__Tile(
            Tile__Change::Change_Check_Remove(pos, d, Tile__Change::_remove.effect_Type._break));
        mag->edits->record.together = true;
    }
    constexpr auto& type = Effect__Type__Tile::_explode.type;
    const int size = cell.core ? type.large : type.small;
    mag->effect->Set__Type(Effect__Manager::_id.explode, pos.middle(), size, 0);
    send(messages::effect, Effect__Manager::_id.explode, pos.middle(), 0, size);
}

void Tile__Explode::_Update() {
    auto& explode = mag->edits->explode;
    for (const Spot core : explode.cores) {
        const int step = explode.cores.size() == 1 ? Single_Step(core) : Tile__Explode::step.standard;
        if (mag->multi->Term__Status__Host()) Blast(core, step);
        else send(messages::blast_Request, core, step);
    }
    explode.cores.clear();
    if (explode.ranges.empty()) return;
    // where blasts meet, a cell goes once
    const auto place = [](const Cell& cell) { return std::pair(-cell.y, cell.x); };
    std::ranges::stable_sort(explode.ranges, {}, place);
    const auto again = std::ranges::unique(explode.ranges, {}, place);
    explode.ranges.erase(again.begin(), again.end());
    for (const Cell& cell : explode.ranges) Clear__Cell(cell);
    mag->edits->record.together = false;
    for (const Cell& cell : explode.ranges) {
        if (!cell.core) continue;
        const Vec2 pos = Spot(cell.x, cell.y).middle();
        Receive_Camera_Shake_(pos);
        send(messages::shake, pos);
    }
    mag->sound->Tile__Break();
    mag->sound->Explosion();
    send(messages::sound, _Sound::_id.se.tile_Break);
    send(messages::sound, _Sound::_id.se.explosion);
    explode.ranges.clear();
}

void Tile__Explode::Receive_Camera_Shake_(Vec2 Pos) {
    constexpr int near = 20;  // tiles beside the screen
    if (Camera__Display::Term(Pos, near)) mag->camera->Shake(8, 1);
}
