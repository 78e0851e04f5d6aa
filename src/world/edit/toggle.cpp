#include "world/edit/toggle.h"

#include "core/base_timers.h"
#include "core/manager.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/tiles.h"
#include "progress/explore_manager.h"
#include "world/edit/door.h"
#include "world/edit/edits.h"
#include "world/edit/show.h"
#include "world/files/write.h"
#include "world/grid/manager.h"
#include "world/grid/rules.h"
#include "world/grid/term.h"
#include "world/tiles/ids.h"

static constexpr auto& id = _Tile::id;
static constexpr auto& type = Tile__Toggle::type;

static const auto& toggle_of(int I) { return _Tile.tiles[I].toggle; }

namespace {

// One tile that is told to switch: at its origin, with the id that stands there.
struct Target {
    int x, y, d, id;
};

constexpr int no_Wire = -1;

// The layer of the wire that begins where it stands.
int Wire(const Target& from) {
    constexpr auto& layer = _Tile::depth.wire;
    const auto& tile = *mag->tile;
    if (toggle_of(from.id).send_Type == numbered<_Tile::Send_Type>()._null) return no_Wire;
    if (tile.Id_(from.x, from.y, layer._1) == id.factory.wire.red) return layer._1;
    return tile.Id_(from.x, from.y, layer._2) == id.factory.wire.blue ? layer._2 : no_Wire;
}

// To all of a wire that is at most 500 steps from where it begins. The sender hears nothing.
void Send(int X, int Y, int D, int T, int S, bool Receive) {
    constexpr int far = 500;
    const auto& tile = *mag->tile;
    const int wire = tile.Id_(X, Y, D), height = tile._world_Size.height;
    std::vector<Spot> reached{{X, Y}};
    std::vector<bool> seen(tile._world_Size.width * height);
    seen[X * height + Y] = true;
    const auto visit = [&](int x, int y) {
        if (!tile.Inside__Y(y) || tile.tiles(x, y, D).kind != wire || seen[x * height + y]) return;
        seen[x * height + y] = true;
        reached.push_back({x, y});
        Tile__Toggle::Trigger_Position(x, y, T, S, Receive);
    };
    std::size_t next = 0;
    for (int steps = 0; steps < far && next < reached.size(); ++steps)
        for (const std::size_t end = reached.size(); next < end; ++next) {
            const auto [x, y] = reached[next];
            visit(x, y + 1);
            visit(x, y - 1);
            visit(tile.Loop(x - 1), y);
            visit(tile.Loop(x + 1), y);
        }
}

void Send(const Target& from, int S, bool Receive) {
    constexpr auto send = numbered<_Tile::Send_Type>();
    const int kind = toggle_of(from.id).send_Type, wire = Wire(from);
    if (wire == no_Wire) return;
    static_assert(send._switch == 1 && send.subtract == 5 && type.subtract - type._switch == 4);
    const int signal = type._switch + kind - send._switch, state = kind == send._switch ? S : 0;
    Send(from.x, from.y, wire, signal, state, Receive);
}

bool Try_Press(const Target& at) {
    constexpr float time = 0.25f;
    if (!Tile__Toggle::Term__Button(at.id)) return false;
    Tile__Toggle::_State(at.x, at.y, at.d, 1, 0, true);
    auto& timers = mag->edits->toggle._timer;
    Tile__Toggle::Timer_Remove(at.x, at.y, at.d);
    timers.push_back({at.x, at.y, at.d, 0, 0, 0, time});
    return true;
}

void Explore(int T, int I, int S) {
    if (T == type.action.start) mag->explore->Tile__Toggle__Action(I, S);
}

int Next(int S, int I, int by) {
    const int number = toggle_of(I).state.max + 1;
    return (S + by + number) % number;
}

// A player switches it. Doors move at once, everywhere; all else waits for the host. True: others must hear of it.
bool Set__By_Player(const Target& at, int T, bool Receive) {
    const int next = Next(mag->tile->Toggle_State(at.x, at.y, at.d), at.id, 1);
    if (Tile_Door::Term(at.id)) {
        if (Receive) return false;  // meant for what shares its cell; the door has been told of already
        const int facing = Tile_Door::Direction(next);
        Tile__Toggle::_State(at.x, at.y, at.d, next, facing, true);
        if (!next && T == type.action.start) Tile_Door::Push_Out(at.x);
        send(messages::tile_Toggle, Spot(at.x, at.y), at.d, next, facing, true);
        Explore(T, at.id, next);
        return false;
    }
    if (!Receive) {
        Explore(T, at.id, next);
        if (Wire(at) != no_Wire) mag->explore->Tile__Toggle__Send(at.id);
        if (!mag->multi->Term__Status__Host()) return true;
    }
    if (!Try_Press(at))
        Tile__Toggle::_State(at.x, at.y, at.d, next, mag->tile->Toggle_Direction(at.x, at.y, at.d), true);
    Send(at, mag->tile->Toggle_State(at.x, at.y, at.d), Receive);
    return true;
}

// A signal switches it. It goes no further.
void Set__By_Wire(const Target& at, int T, int S) {
    const auto& receive = toggle_of(at.id).receive;
    const int old = mag->tile->Toggle_State(at.x, at.y, at.d);
    int state = old;
    if (T == type._switch && receive._switch && (S == 0 || S == 1)) state = S;
    else if (T == type.on && receive.on) state = 1;
    else if (T == type.off && receive.off) state = 0;
    else if (T == type.add && receive.add) state = Next(old, at.id, 1);
    else if (T == type.subtract && receive.subtract) state = Next(old, at.id, -1);
    if (state == old) return;
    const int direction =
        Tile_Door::Term(at.id) ? Tile_Door::Direction(state) : mag->tile->Toggle_Direction(at.x, at.y, at.d);
    Tile__Toggle::_State(at.x, at.y, at.d, state, direction, false);
}

bool Set(const Target& at, int T, bool Receive) {
    const auto& kind = toggle_of(at.id);
    if (!kind.editor) return false;
    if (T == type.action.end) {
        if (!kind.action.end || !in(id.digital.flappy_Disk.inch_35, at.id) ||
            mag->tile->Toggle_State(at.x, at.y, at.d) != 1)
            return false;
        Tile__Toggle::_State(at.x, at.y, at.d, 0, 0, true);
        return true;
    }
    const bool takes =
        T == type.editor || (T == type.action.start && kind.action.start) || (T == type.hit.slash && kind.hit.slash);
    return takes && Set__By_Player(at, T, Receive);
}

}

bool Tile__Toggle::Term__Button(int I) { return in(id.factory.button.standard, I) || I == id.factory.tnt.trigger; }

void Tile__Toggle::Trigger_Origin(Spot Pos, int T, bool Receive) {
    const auto& tile = *mag->tile;
    if (!tile.Inside__Y(Pos.y)) return;
    bool told = false;
    for (int d = 0; d < _Tile::depth.collider; ++d) {
        const auto at = tile.Origin(Pos, d);
        told |= Set({at.x, at.y, d, at.id}, T, Receive);
    }
    if (told && !Receive) Network__Multiplayer__Passage::Tile_Trigger_Origin(Pos.x, Pos.y, T);
}

// Explosives don't switch, they go off: for the host alone, and for a guest where the room allows it.
void Tile__Toggle::Trigger_Position(int X, int Y, int T, int S, bool Receive) {
    for (int d = 0; d < _Tile::depth.collider; ++d) {
        const int kind = mag->tile->Id_(X, Y, d);
        if (kind <= id.empty) continue;
        if (Tile__Term::Interact__Explode(kind) && mag->multi->Term__Status__Host() &&
            (!Receive || Network__Multiplayer__Setting::Term__Allow__Explosives()))
            Tile__Explode::Add(Spot(X, Y));
        else if (toggle_of(kind).editor) Set__By_Wire({X, Y, d, kind}, T, S);
    }
}

void Tile__Toggle::_State(int X, int Y, int D, int S, int Dir, bool Sound, bool Data_Load) {
    auto& tile = *mag->tile;
    const auto at = tile.Origin(X, Y, D);
    auto& cell = tile.tiles(at.x, at.y, D);
    const bool changed = cell.state != S || cell.direction != Dir;
    cell.state = static_cast<std::int8_t>(S);
    cell.direction = static_cast<std::int8_t>(Dir);
    const Tile_Rule& rule = Tile_Rule__Of(at.id);  // nothing that is kept follows from the state of others
    if (changed && (rule.colliders || rule.state)) tile.Refresh(at.x, at.y, at.id);
    if (changed && !Data_Load) {
        tile.Change__Range(at.x, at.y);
        if (toggle_of(at.id).save) Data__Write::Tile_State__Save(at.id, at.x, at.y, S, Dir);
        mag->explore->Tile__Toggle__State(at.id);
    }
    if (Sound && toggle_of(at.id).editor) Tile_Show::Switched(at.position, at.id, S, changed);
}

void Tile__Toggle::_Update() {
    auto& toggle = mag->edits->toggle;
    std::vector<_Timer> due;
    std::erase_if(toggle._timer, [&](_Timer& timer) {
        const bool fires = Timers::Term_Timer(timer.timer, timer.time, false);
        if (fires) due.push_back(timer);
        return fires;
    });
    for (const _Timer& timer : due) _State(timer.x, timer.y, timer.depth, timer.state, timer.direction, true);
}

void Tile__Toggle::Timer_Remove(int X, int Y, int D) {
    std::erase_if(mag->edits->toggle._timer,
                  [=](const _Timer& timer) { return timer.x == X && timer.y == Y && timer.depth == D; });
}
