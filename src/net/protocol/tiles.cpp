#include "net/protocol/tiles.h"

#include <deque>

#include "core/manager.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/handiwork.h"
#include "render/view/graphic_manager.h"
#include "world/edit/change.h"
#include "world/edit/toggle.h"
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

// A guest sees at once what his hands do, and hears of it when the host passes it on. If he has changed the cell again
// by then, that is old news.
struct Own_Edits {
    void Note(Spot At, int D, bool Enforcement) {
        if (!Enforcement || !mag->multi->Term__Status__Client()) return;
        edits.push_back({At, D});
        if (edits.size() > remembered) edits.pop_front();
    }
    bool Hear(Spot At, int D) {  // false: old news
        const auto heard = std::ranges::find(edits, Edit{At, D});
        if (heard == edits.end()) return true;
        edits.erase(heard);
        return !std::ranges::count(edits, Edit{At, D});
    }

private:
    static constexpr std::size_t remembered = 200;
    struct Edit {
        Spot at;
        int d;
        bool operator==(const Edit&) const = default;
    };
    std::deque<Edit> edits;
} own_Edits;

// He learns what stands there.
void Put_Right(Peer who, Spot at, int d) {
    if (!handiwork::Try_Correct(who)) return;
    constexpr int silently = Tile__Change::_remove.effect_Type._null;
    const auto& tile = *mag->tile;
    const auto there = tile.Origin(at, d);
    if (!there.id) return send_To(who, removal, at, d, silently);
    send_To(who, add.edit, there.position, d, there.id, silently, tile._string(there.x, there.y, d));
    send_To(who, tile_Toggle, there.position, d, tile.Toggle_State(there.position, d),
            tile.Toggle_Direction(there.x, there.y, d), /*Sound=*/false);
}

// Or puts him right: a request that is not by hand has changed nothing yet.
bool Permit(Peer who, Spot at, int d, bool enforced, bool by_Hand) {
    if (handiwork::Term__Build() || (enforced && by_Hand && handiwork::Try_Reach(who, at))) return true;
    if (enforced) Put_Right(who, at, d);
    return false;
}

void Listen(const Placing& how) {
    on(how.edit, [&how](Peer, Spot at, int d, int id, int eff, auto letter) {
        if (own_Edits.Hear(at, d)) how.apply(at, d, id, eff, letter);
    });
    on(how.request, [&how](Peer from, Spot at, int d, int id, int eff, auto letter, bool enforced) {
        if (!Permit(from, at, d, enforced, how.by_Hand(at, d, id))) return;
        how.apply(at, d, id, eff, letter);
        send(how.edit, at, d, id, eff, letter);
    });
}

void Edits() {
    Listen(replace);
    Listen(add);
    on(removal, [](Peer, Spot at, int d, int farewell) {
        if (own_Edits.Hear(at, d)) Tile__Change::Receive__Remove(at, d, farewell);
    });
    on(removal_Request, [](Peer from, Spot at, int d, int farewell, bool enforced) {
        if (!Permit(from, at, d, enforced, handiwork::Takes(at, d))) return;
        Tile__Change::Receive__Remove(at, d, farewell);
        send(removal, at, d, farewell);
    });
    on(clear, [](Peer, Spot at, int eff) { Tile__Change::Receive__Clear(at, eff); });
    on(clear_Request, [](Peer, Spot at, int eff) {
        if (!handiwork::Term__Build()) return;
        Tile__Change::Receive__Clear(at, eff);
        send(clear, at, eff);
    });
    on(trigger, [](Peer, Spot at, int type) { Tile__Toggle::Receive__Trigger(at, type); });
    on(trigger_Request, [](Peer from, Spot at, int type) {
        // Also where all may build it takes a hand to switch, and a wire may carry one touch through the whole world.
        const bool near = handiwork::Near(from, at.middle(), handiwork::sight);
        if (!near || !handiwork::Try_Work(from, handiwork::hand.seconds)) return;
        Tile__Toggle::Receive__Trigger(at, type);
        send(trigger, at, type);
    });
}

// Who does something with a tile tells all at once, and each device judges it.
void by_Touch(auto message, auto act) {
    on(message, [=](Peer from, Spot at, int d, const auto&... told) {
        if (handiwork::Try_Reach(from, at, handiwork::sight)) act(at, d, told...);
        else Put_Right(from, at, d);
    });
}

// An empty cell keeps no state: it would pass to whatever is built there next.
void on_State(auto message, auto change) {
    by_Touch(message, [=](Spot at, int d, const auto&... told) {
        if (!mag->tile->Term__Exist(at, d)) return;
        change(mag->tile->State__Edit(at.x, at.y, d), told...);
        mag->graphic->Change__Now(at.x, at.y);
    });
}

void Swinging(auto message, int what) {
    on_State(message, [what](auto& state, float place, float speed) {
        state.id = what;
        state.timer = place;
        state.speed = speed;
    });
}

void Tile_States() {
    on(tile_Lock, [](Peer from, Spot at, int, bool used) { mag->guest->Tile__Lock(from, at, used); });
    // Also when he leaves: the lock that he gives back comes after it. Their number follows from who is in there.
    on(tent_Campers, [](Peer from, Spot at, int, int) { mag->guest->Tile__Lock(from, at, true); });
    by_Touch(tile_Toggle, [](Spot at, int d, int state, int direction, bool sound) {
        Tile__Toggle::Receive__State(at.x, at.y, d, state, direction, sound);
    });
    on_State(tile_Step, [](auto& state, int step) { state.step = step; });
    on_State(tent_Heads, [](auto& state, int number) { state.number = number; });
    Swinging(swing_Left, Block__State::_id.swing);
    Swinging(rocking_Horse_Left, Block__State::_id.rocking_Horse);
    by_Touch(coffin, [](Spot at, int d, int step, Vec2 from) { Block__State::Coffin(at.x, at.y, d, step, from); });
    on_State(drum_Kit, [](auto& state, int drum) { state = {.id = drum}; });
}

void Send(const Placing& how, Spot At, int D, int I, int Eff, std::string_view Str, bool Enforcement) {
    own_Edits.Note(At, D, Enforcement);
    send(how.edit, At, D, I, Eff, Str);
    send(how.request, At, D, I, Eff, Str, Enforcement);
}

}  // namespace

void Tile__Messages() {
    Edits();
    Tile_States();
}

void Passage::Tile_Forget() { own_Edits = {}; }

// Of an edit and its request only one goes out, by the role.

void Passage::Tile_Replace(Spot Pos, int D, int I, int Eff, std::string_view Str, bool Enforcement) {
    Send(replace, Pos, D, I, Eff, Str, Enforcement);
}
void Passage::Tile_Add(Spot Pos, int D, int I, int Eff, std::string_view Str, bool Enforcement) {
    Send(add, Pos, D, I, Eff, Str, Enforcement);
}
void Passage::Tile_Remove(Spot Pos, int D, int Eff_Type, bool Enforcement) {
    own_Edits.Note(Pos, D, Enforcement);
    send(removal, Pos, D, Eff_Type);
    send(removal_Request, Pos, D, Eff_Type, Enforcement);
}
void Passage::Tile_Trigger_Origin(int X, int Y, int T) {
    send(trigger, Spot(X, Y), T);
    send(trigger_Request, Spot(X, Y), T);
}
