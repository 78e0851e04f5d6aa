#include <cmath>

#include "core/manager.h"
#include "net/multiplayer.h"
#include "objects/insects/insect.h"
#include "world/edit/change.h"
#include "world/edit/record.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

// The spider's thread and its webs.
namespace insects {

static constexpr Range hang_Speed{1, 5}, hang_Time{1, 5};
static constexpr float shortest_Thread = 8;  // up to here it only lets itself down
static constexpr float cell_Size = _Tile::pixel_Size;
static constexpr Surface ceiling{Surface::ceiling}, ground{Surface::floor};

bool Insect::Try_Hang() {
    if (!kind.spins || surface != ceiling || random_int(0, 3) != 0) return false;
    const Vec2 above = Position() + Vec2{0, kind.size + 1};
    if (!mag->tile->Inside__Y(cell_at(above).y) || !ceiling.holds(colliders_at(above))) return false;
    Begin({Action::hang});
    return true;
}

void Insect::Hang() {
    hang.anchor = std::ceil((Position().y + kind.size) / cell_Size) * cell_Size;
    Hang__State(Hanging::down);
}

void Insect::Hang__State(Hanging Step) {
    hang.step = Step;
    Timer_Set((Step == Hanging::idle ? idle_Time : hang_Time).draw());
    switch (Step) {
        case Hanging::idle: phy.speed.y = 0; break;
        case Hanging::up: phy.speed.y = hang_Speed.draw(); break;
        case Hanging::down: phy.speed.y = -hang_Speed.draw(); break;
        case Hanging::end: phy.speed.y = walk_Speed.max; break;
        case Hanging::underwater: phy.speed.y = rise_Speed.draw(); break;
    }
}

void Insect::Hang__Update() {
    using enum Hanging;
    if (hang.step == end || hang.step == underwater || !Term__Timer()) return;
    if (Hang__Length() <= shortest_Thread) {
        if (hang.step == down) Timer_Set(move_Time.draw());
        else Hang__State(down);
    } else if (random_int(0, 10) == 0) {
        Hang__State(end);
    } else {
        constexpr Odds<Hanging> after_Idle{{1, up}, {1, down}}, after_Up{{1, down}, {1, idle}},
            after_Down{{1, idle}, {1, up}};
        Hang__State((hang.step == idle ? after_Idle : hang.step == up ? after_Up : after_Down).draw());
    }
}

void Insect::Hang__Renew() {
    Effect_Liquid_In();
    Effect_Liquid_Out();
    const bool wet = Term__Liquid();
    if (wet != (hang.step == Hanging::underwater)) return Hang__State(wet ? Hanging::underwater : Hanging::up);

    const float x = Position().x;
    bool holds = ceiling.holds(colliders_at({x, hang.anchor + 1}));
    for (float y = hang.anchor - 1; holds && y > Position().y; y -= cell_Size) {
        const Colliders cell = colliders_at({x, y});
        holds = !ceiling.holds(cell) && !ground.holds(cell);
    }
    if (!holds) return Thread__Cut();

    if (hang.step == Hanging::end && phy.contact.top) {
        surface = ceiling;
        Walk_On(Facing::random);
    } else if (ground.holds(Cells(Physics_Ids::tile.middle.bottom.lower)[0].colliders)) {
        if (coin()) Hang__State(Hanging::up);
        else Begin(kind.off_Ladder.draw());
    }
}

std::optional<Thing::Thread> Insect::Hangs() const {
    if (action() != Action::hang) return {};
    return Thread{Position().y + kind.size, hang.anchor};
}

// ---- webs

static constexpr int web_Right = _Tile::id.halloween.spider_Web.right,
                     web_Left = _Tile::id.halloween.hide.spider_Web.left;

// Nobody else is told of a web, so none is spun in company.
static bool room_for_web(Spot At) {
    if (mag->multi->Term__Hearer()) return false;
    return mag->tile->Inside__Y(At.y) && !mag->tile->Term__Exist(At, _Tile::tiles[web_Right].depth);
}

// A web hangs in an upper corner, and is spun once the spider's head is past the middle of that cell.
bool Insect::Try_Web() {
    if (!kind.spins) return false;
    const Surface next = surface.inner(phy.direction);
    if ((surface != ceiling && next != ceiling) || random_int(0, 5) != 0) return false;
    const Vec2 beyond = Middle() + Ahead() * (kind.size / 2 + cell_Size / 2);
    if (!mag->tile->Inside__Y(cell_at(beyond).y) || !next.holds(colliders_at(beyond))) return false;
    if (!room_for_web(cell_at(Middle()))) return false;
    Begin({Action::web});
    return true;
}

void Insect::Web__Tick() {
    if (ticks == ticks_Wanted) return Begin({});
    const Spot at = cell_at(Middle());
    if (ticks != ticks_Wanted - 1 || !room_for_web(at)) return;
    const Surface wall = surface.wall() ? surface : surface.inner(phy.direction);
    const int tile = wall.id == Surface::left_Wall ? web_Left : web_Right;
    Tile__Record::By_Itself([&] { Tile__Record::Set(Tile__Record::_states::add, {at, tile}); });
    Tile__Change::Add(at, tile);
}

}  // namespace insects
