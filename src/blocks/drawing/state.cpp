#include "blocks/drawing/state.h"

#include "audio/sound_manager.h"
#include "blocks/drawing/manager.h"
#include "blocks/drawing/shown.h"
#include "blocks/home/bath.h"
#include "core/base_timers.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "world/grid/manager.h"

namespace {

constexpr auto& id = _Tile::id;
constexpr auto& ids = Block__State::_id;
constexpr auto& se = _Sound::_id.se;
using State = Tile__Manager::Tile__State_;

Shown_Cells<std::uint8_t> running;  // a bit for each layer

constexpr float closestool_Time = 0.075f, shake_Time = 0.1f;

// One frame of what a piece of furniture does.
struct Moved {
    bool changed = false;  // it looks different now
    bool over = false;     // and has come to rest
};

Moved flush(State& state) {
    const bool changed = Timers::Term_Timer_Step_Loop(state.step, 1, 3, state.timer, closestool_Time, true);
    state.number += changed && state.step == 1;
    return {changed, state.number == 25};
}

Moved plunge(State& state) {
    const bool changed = Timers::Term_Timer_Step(state.step, state.timer, closestool_Time, true);
    return {changed, state.step > 3};
}

Moved swing(State& state, const Block__State::Swinging& kind) {
    Timers::Add_Loop(state.timer, 0, kind.step_Max, 1, state.speed * Timers::time_Delta);
    const int position = std::min(static_cast<int>(state.timer), kind.step_Max - 1);
    const bool changed = std::exchange(state.step, position) != position;
    if (changed && (position == 6 || position == 16)) mag->sound->Play(se.swing);
    state.speed = std::max(state.speed - kind.decelerate * Timers::time_Delta, kind.min);
    return {changed, state.speed == kind.min && (position == 0 || position == 9)};
}

Moved hit(State& state) {
    const bool changed = Timers::Term_Timer_Step(state.step, state.timer, shake_Time, true);
    const bool drum = state.id == ids.drum_Kit.snare || state.id == ids.drum_Kit.floor;
    return {changed, state.step >= (drum ? 1 : 5)};
}

Moved update(State& state) {
    if (state.id == ids.closestool.action) return flush(state);
    if (state.id == ids.closestool.plunger) return plunge(state);
    if (state.id == ids.swing) return swing(state, Block__State::_swing);
    if (state.id == ids.rocking_Horse) return swing(state, Block__State::_rocking_Horse);
    if (state.id == ids.coffin) return {.over = Timers::Term_Timer(state.timer, shake_Time, true)};
    if (in(ids.drum_Kit, state.id)) return hit(state);
    return {.over = true};
}

template <class... Group>
bool among(int kind, const Group&... groups) {
    return (in(groups, kind) || ...);
}

void start(const Tile__Manager::_Origin& tile, int d, const State& state) {
    mag->tile->State__Edit(tile.x, tile.y, d) = state;
    mag->graphic->Change__Now(tile.x, tile.y);
}

void push(const Tile__Manager::_Origin& tile, int d, int what, const Block__State::Swinging& kind) {
    if (mag->tile->State__Id(tile.x, tile.y, d) != what)
        return start(tile, d, {.id = what, .timer = 1, .speed = kind.min + 1});
    float& speed = mag->tile->State__Edit(tile.x, tile.y, d).speed;
    speed = std::min(speed + kind.add, kind.max);
}

}

void Block__State::_Update() {
    running.Each([](int x, int y, int o, std::uint8_t& layers) {
        for (int d = 0; d < _Tile::depth.number; ++d) {
            if (!(layers >> d & 1)) continue;
            const auto [changed, over] =
                mag->tile->State__Id(x, y, d) ? update(mag->tile->State__Edit(x, y, d)) : Moved{.over = true};
            if (over) {
                Tile__Clear(x, y, d);
                layers = static_cast<std::uint8_t>(layers & ~(1 << d));
            }
            if (over || changed) mag->block->_Set(d, x, y, o, Block__Manager::Why::moves);
        }
    });
}

void Block__State::Check(int I, int X, int Y) {
    const int d = _Tile.tiles[I].depth;
    if (!mag->tile->State__Id(X, Y, d)) return;
    if (std::uint8_t* layers = running.At(X, Y)) *layers = static_cast<std::uint8_t>(*layers | 1 << d);
}

void Block__State::Remove(int X, int Y) { running.Remove(X, Y); }
void Block__State::Clear() { running.Clear(); }
void Block__State::Tile__Clear(int X, int Y, int D) { mag->tile->State__Clear(X, Y, D); }

bool Block__State::Try_Action(Vec2 Pos_World, Spot Pos_Tile, bool Player) {
    bool acted = false;
    if (!mag->tile->Inside(Pos_Tile.x, Pos_Tile.y)) return false;
    for (int d = 0; d < _Tile::depth.collider; ++d) {
        const auto tile = mag->tile->Origin(Pos_Tile, d);
        if (tile.id <= id.empty) continue;
        if (Bath_Fitting::is_Closestool(tile.id)) {
            start(tile, d, {.id = ids.closestool.action, .step = 1});
            mag->sound->Play(se.flush_Toilet, Pos_World);
            if (Player) Player__Guide::Count(_Guide.id.tile.home.toilet.closestool.flush);
        } else if (in(id.park.swing, tile.id)) {
            push(tile, d, ids.swing, _swing);
            if (Player) Player__Guide::Count(_Guide.id.tile.park.swing.action);
        } else if (among(tile.id, id.shop.toy.rocking_Horse, id.shop.toy.hide.rocking_Horse)) {
            push(tile, d, ids.rocking_Horse, _rocking_Horse);
            if (Player) Player__Guide::Count(_Guide.id.tile.shop.toy.rocking_Horse.action);
        } else if (Player && _Tile.tiles[tile.id].interacts[_Tile::interact.gacha]) {
            mag->objects->Add_Gacha_Ball_Player(Pos_Tile, mag->player->phy.direction);
            Player__Guide::Count(_Guide.id.tile.shop.toy.gacha.machine.action);
            mag->explore->Reach(_Explore._id.tile.shop.toy.gacha__Machine.action);
        } else continue;
        acted = true;
    }
    return acted;
}

// Not while it flushes.
void Block__State::Plunger__Closestool(int X, int Y, int D) {
    if (!mag->tile->Term__Id(X, Y, D)) return;
    const auto tile = mag->tile->Origin(X, Y, D);
    if (!Bath_Fitting::is_Closestool(tile.id) || mag->tile->State__Id(tile.x, tile.y, D) == ids.closestool.action)
        return;
    start(tile, D, {.id = ids.closestool.plunger, .step = 1});
}

void Block__State::Coffin(int X, int Y, int D, int Step, Vec2 Pos_World) {
    if (!mag->tile->Term__Id(X, Y, D)) return;
    const auto tile = mag->tile->Origin(X, Y, D);
    if (!among(tile.id, id.halloween.coffin, id.halloween.hide.coffin) || mag->tile->Toggle_State(tile.x, tile.y, D))
        return;
    start(tile, D, {.id = ids.coffin, .step = Step});
    mag->sound->Play(se.knock_Wood, Pos_World);
}
