#include "net/protocol/tiles.h"

#include "core/manager.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/handiwork.h"
#include "render/view/graphic_manager.h"
#include "world/edit/change.h"
#include "world/grid/manager.h"

// The host owns the tiles: a guest asks, and the host permits, applies and passes on.
using namespace messages;
using Passage = Network__Multiplayer__Passage;

namespace {

struct Kind : Any {
    static bool read(Payload_Reader& in, int& id) { return in.Take(id) && Tile__Manager::Term__Known(id); }
};
using Letter = Text<2>;
using Farewell = Id<Tile__Change::Effect_Type>;
using Trigger = Range<Tile__Toggle::type.editor, Tile__Toggle::type.hit.slash>;

constexpr auto& told = code.server.client.tile;
constexpr auto& asked = code.client.tile;

// A request ends with a flag: the guest's own hands have done it already.
struct Placing {
    Message<Cell, Tile_Layer, Kind, Any, Letter> edit;
    Message<Cell, Tile_Layer, Kind, Any, Letter, Flag> request;
    void (*apply)(Spot Pos, int D, int I, int Eff, std::string_view Str);
    bool (*by_Hand)(Spot At, int D, int I);
};
constexpr Placing replace{{told.replace}, {asked.replace.request}, Tile__Change::Receive__Replace, handiwork::Changes};
constexpr Placing add{{told.add}, {asked.add.request}, Tile__Change::Receive__Add, handiwork::Puts_Down};
constexpr Message<Cell, Tile_Layer, Farewell> removal{told.remove};
constexpr Message<Cell, Tile_Layer, Farewell, Flag> removal_Request{asked.remove.request};
constexpr Message<Cell, Any> clear{told.clear}, clear_Request{asked.clear.request};
constexpr Message<Cell, Trigger> trigger{told.trigger_Origin}, trigger_Request{asked.trigger_Origin.request};

bool Term__Build() { return Network__Multiplayer__Setting::Term__Allow__Build(); }

void Listen(const Placing& how) {
    on(how.edit, [&how](Peer, Spot at, int d, int id, int eff, auto letter) { how.apply(at, d, id, eff, letter); });
    on(how.request, [&how](Peer, Spot at, int d, int id, int eff, auto letter, bool enforced) {
        if (!Term__Build() && !(enforced && how.by_Hand(at, d, id))) return;
        how.apply(at, d, id, eff, letter);
        send(how.edit, at, d, id, eff, letter);
    });
}

void Edits() {
    Listen(replace);
    Listen(add);
    on(removal, [](Peer, Spot at, int d, int farewell) { Tile__Change::Receive__Remove(at, d, farewell); });
    on(removal_Request, [](Peer, Spot at, int d, int farewell, bool enforced) {
        if (!Term__Build() && !(enforced && handiwork::Takes(at, d))) return;
        Tile__Change::Receive__Remove(at, d, farewell);
        send(removal, at, d, farewell);
    });
    on(clear, [](Peer, Spot at, int eff) { Tile__Change::Receive__Clear(at, eff); });
    on(clear_Request, [](Peer, Spot at, int eff) {
        if (!Term__Build()) return;
        Tile__Change::Receive__Clear(at, eff);
        send(clear, at, eff);
    });
    on(trigger, [](Peer, Spot at, int type) { Tile__Toggle::Receive__Trigger(at, type); });
    on(trigger_Request, [](Peer, Spot at, int type) {
        Tile__Toggle::Receive__Trigger(at, type);
        send(trigger, at, type);
    });
}

// An empty cell keeps no state: it would pass to whatever is built there next.
void State__Change(Spot at, int d, auto change) {
    if (!mag->tile->Term__Exist(at, d)) return;
    change(mag->tile->State__Edit(at.x, at.y, d));
    mag->graphic->Change__Now(at.x, at.y);
}

auto Swinging(int What) {
    return [What](Peer, Spot at, int d, float place, float speed) {
        State__Change(at, d, [&](auto& state) {
            state.id = What;
            state.timer = place;
            state.speed = speed;
        });
    };
}

void Tile_States() {
    on(tile_Lock, [](Peer from, Spot at, int d, bool used) {
        mag->tile->Lock(at, d, used && mag->tile->Term__Exist(at, d));
        mag->guest->Tile__Lock(from, at, used);
    });
    on(tent_Campers, [](Peer from, Spot at, int d, int number) {
        mag->guest->Tile__Lock(from, at, number > mag->tile->Lock__Number(at.x, at.y, d));
        mag->tile->Lock__Number__Edit(at.x, at.y, d) = mag->tile->Term__Exist(at, d) ? number : 0;
    });
    on(tile_Toggle, [](Peer, Spot at, int d, int state, int direction, bool sound) {
        Tile__Toggle::Receive__State(at.x, at.y, d, state, direction, sound);
    });
    on(tile_Step,
       [](Peer, Spot at, int d, int step) { State__Change(at, d, [&](auto& state) { state.step = step; }); });
    on(tent_Heads,
       [](Peer, Spot at, int d, int number) { State__Change(at, d, [&](auto& state) { state.number = number; }); });
    on(swing_Left, Swinging(Block__State::_id.swing));
    on(rocking_Horse_Left, Swinging(Block__State::_id.rocking_Horse));
    on(coffin, [](Peer, Spot at, int d, int step, Vec2 from) { Block__State::Coffin(at.x, at.y, d, step, from); });
    on(drum_Kit,
       [](Peer, Spot at, int d, int drum) { State__Change(at, d, [&](auto& state) { state = {.id = drum}; }); });
}

void Send(const Placing& how, Spot At, int D, int I, int Eff, std::string_view Str, bool Enforcement) {
    send(how.edit, At, D, I, Eff, Str);
    send(how.request, At, D, I, Eff, Str, Enforcement);
}

}  // namespace

void Tile__Messages() {
    Edits();
    Tile_States();
}

// Of an edit and its request only one goes out, by the role.

void Passage::Tile_Replace(Spot Pos, int D, int I, int Eff, std::string_view Str, bool Enforcement) {
    Send(replace, Pos, D, I, Eff, Str, Enforcement);
}
void Passage::Tile_Add(Spot Pos, int D, int I, int Eff, std::string_view Str, bool Enforcement) {
    Send(add, Pos, D, I, Eff, Str, Enforcement);
}
void Passage::Tile_Remove(Spot Pos, int D, int Eff_Type, bool Enforcement) {
    send(removal, Pos, D, Eff_Type);
    send(removal_Request, Pos, D, Eff_Type, Enforcement);
}
void Passage::Tile_Clear(Spot Pos, int Eff) {
    send(clear, Pos, Eff);
    send(clear_Request, Pos, Eff);
}
void Passage::Tile_Trigger_Origin(int X, int Y, int T) {
    send(trigger, Spot(X, Y), T);
    send(trigger_Request, Spot(X, Y), T);
}
