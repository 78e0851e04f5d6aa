#include "player/tiles/occupant.h"

#include <optional>

#include "net/protocol/tiles.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "world/edit/toggle.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

using Self = Player__State__Special;

namespace {

constexpr int front = _Tile::depth.front;

struct Taken {
    Spot cell;
    int id;
    bool occupies;
};
std::optional<Taken> taken;

void Lock(Spot At, bool Enable_) {
    mag->tile->Lock(At, front, Enable_);
    send(messages::tile_Lock, At, front, Enable_);
}

void Switch(Spot At, int S) {
    Tile__Toggle::_State(At.x, At.y, front, S, 0, true);
    send(messages::tile_Toggle, At, front, S, 0, true);
}

// Whatever has been built there meanwhile keeps its state.
void Release() {
    if (!taken) return;
    const auto [cell, id, occupies] = *std::exchange(taken, std::nullopt);
    Lock(cell, false);
    if (occupies && mag->tile->Origin_Id(cell, front) == id) Switch(cell, Constants::off);
}

void End() {
    Physics__Manager::Position_Free(phy(), Physics__Manager::Way_Out::beside);
    Release();
}

}  // namespace

void Self::Handlers(Player__Handlers& on) {
    taken.reset();
    on.leave(term.Special, End);
}

void Self::Idle(Taking How) {
    Take(Cell(), How);
    ply().Speed_Zero();
}

Spot Self::Beside(int Dir) { return {mag->tile->Loop(Cell().x + Dir), Cell().y}; }

int Self::Columns_To(Spot Pos_Tile) {
    const int half = mag->tile->_world_Size.width / 2;
    return mag->tile->Loop(Pos_Tile.x - Cell().x + half) - half;
}

int Self::Tile_Id() { return mag->tile->Origin_Id(Cell(), front); }

void Self::Take(Spot At, Taking How) {
    if (taken && taken->cell != At) Release();
    ply()._physics._lock.position = At;
    taken = {At, Tile_Id(), How.occupies || (taken && taken->occupies)};
    if (!mag->tile->Term__Lock(At, front)) Lock(At, true);
    if (How.occupies && mag->tile->Toggle_State(At, front) != on) Switch(At, on);
}

// The lock comes last: it says whose the cell is.
void Self::Tell() {
    if (!taken) return;
    const auto [x, y] = taken->cell;
    const int shown = mag->tile->Toggle_State(taken->cell, front);
    // No file keeps what only shows that somebody is in there.
    if (shown != off && !_Tile.tiles[Tile_Id()].toggle.save)
        send(messages::tile_Toggle, taken->cell, front, shown, mag->tile->Toggle_Direction(x, y, front),
             /*Sound=*/false);
    if (in(_id.tent.middle, ply().state)) {
        send(messages::tent_Campers, taken->cell, front, mag->tile->Lock__Number(x, y, front));
        send(messages::tent_Heads, taken->cell, front, mag->tile->State__Number(x, y, front));
    }
    send(messages::tile_Lock, taken->cell, front, true);
}

void Self::Tile__State(int S) { Switch(Cell(), S); }

bool Self::Term__Open() { return mag->tile->Toggle_State(Cell(), front) == on; }

// Another of its kind that stands a cell further won't do.
bool Self::Term__Offers(int Interact) {
    for (int d = _Tile::depth.middle; d <= front; ++d)
        if (Tile__Term::Has(mag->tile->Id_(Cell(), d), Interact)) return true;
    return false;
}

bool Self::Fall__Unless(bool Holds) {
    if (!Holds) Air::Tumble();
    return !Holds;
}

void Self::To__Stand(int Height) {
    Player__Physics::Position__Add__Y(-Height);
    mag->input->_down.start = false;
    Stand::Idle__Standard();
}

void Self::To__Jump() { Jump::Standard(from.jump); }

bool Self::Try_Jump() {
    if (keys().jump.start) To__Jump();
    return keys().jump.start;
}

bool Self::Try_Leave(int Height) {
    if (!keys()._down.start) return Try_Jump();
    To__Stand(Height);
    return true;
}
