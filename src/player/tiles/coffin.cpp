/*
 * Takes the player into a coffin, lets him work or rattle its lid from inside, and gets him out.
 * Both ways in lead to a ready state, the lying one after a climb, and when that has been shown
 * the lid closes by itself. From then on the closed and the open states have separate key
 * handlers. The tile's lid and the player's state have to agree, which Fall__If_Moved checks on
 * renewal.
 */
#include "blocks/drawing/state.h"
#include "net/protocol/tiles.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "player/tiles/other.h"
#include "progress/player_guide.h"

// In a coffin that stands or lies. Its state is its lid: on is open.
using Self = Player__State__Special__Tile__Other;

namespace {

constexpr auto& hint = _Guide.id.tile.halloween.coffin;
constexpr auto& standing = _id.coffin.vertical;
constexpr auto& lying = _id.coffin.horizontal;

bool lies() { return in(lying, ply().state); }

// Lid and state change in the same call, here and in Open. If one changed alone, Fall__If_Moved
// would find them at odds and throw him out.
void Close() {
    Special::Tile__State(Constants::off);
    State::_Set(lies() ? lying.close : standing.close);
}

void Open() {
    Special::Tile__State(Constants::on);
    State::_Set(lies() ? lying.open : standing.open);
}

void Ready__Update() {
    if (State::Term__Shown()) Close();
}

void Climb__Up__Update() {
    if (!State::Term__Shown()) return;
    // The lying entry places him at height 0, so he is raised here, once the climb has been shown.
    // Get_Out takes the same height off again before the climb down.
    Player__Physics::Position__Add__Y(Special::raised.coffin);
    State::_Set(lying.ready);
}

void Climb__Down__Update() {
    if (State::Term__Shown()) Stand::Idle__Standard();
}

bool Try_Rattle() {
    constexpr auto& way = Block__State::coffin_Step;
    // Up and down give the same step and win over left and right. The one step is used for the
    // local drawing and for the message, so both show the same shake.
    const bool upwards = keys()._up.start || keys()._down.start;
    if (!upwards && !Keys::Term__Direction__Start()) return false;
    const int step = upwards ? way.up : keys()._left.start ? way.left : way.right;
    const auto [x, y] = Special::Cell();
    Block__State::Coffin(x, y, _Tile::depth.front, step, phy().position.world);
    send(messages::coffin, Spot(x, y), _Tile::depth.front, step, phy().position.world);
    Player__Guide::Count(hint.shake);
    return true;
}

bool Keys__Closed() {
    if (keys().jump.start) {
        // The lid must be opened for the jump, as it stays behind as a tile when he has left.
        Special::Tile__State(Constants::on);
        Special::To__Jump();
        return true;
    }
    if (!keys().action.start) return Try_Rattle();
    Open();
    Player__Guide::Count(hint.action);
    return true;
}

void Get_Out() {
    if (lies()) {
        Player__Physics::Position__Add__Y(-Special::raised.coffin);
        State::_Set(lying.climb.down);
    } else {
        Special::To__Stand(Special::raised.coffin);
    }
    Player__Guide::Count(hint.out_);
}

bool Keys__Open() {
    // Jump wins over getting out, and that over the lid. Lying down, both up and down lead out;
    // standing, down alone does.
    if (keys().jump.start) {
        Special::To__Jump();
    } else if (keys()._down.start || (lies() && keys()._up.start)) {
        Get_Out();
    } else if (keys().action.start) {
        Close();
        Player__Guide::Count(hint.action);
    } else {
        return false;
    }
    return true;
}

// Somebody else may move the lid.
bool Fall__If_Moved() {
    constexpr auto& flag = _Tile::interact.coffin;
    const int S = ply().state;
    const bool there = Special::Term__Offers(lies() ? Special::Facing(flag) : flag.front);
    // All is well when exactly one of the two holds: an open lid or a closed state. An open lid
    // with a closed state, or a shut lid with any other coffin state, puts him out.
    if (there && Special::Term__Open() != seat.other.Coffin__Close(S)) return false;
    // During the climbs he is still at floor height, so he is simply put down instead of tumbling.
    if (in(lying.climb, S)) Stand::Down();
    else Air::Tumble();
    return true;
}

}  // namespace

void Self::Coffin__Vertical__Ready() {
    ply().Direction(right);
    State::_Set(standing.ready);
    Special::Idle();
}

void Self::Coffin__Horizontal__Climb__Up(int Dir) {
    ply().Direction(Dir);
    State::_Set(lying.climb.up);
    Special::Idle();
}

void Coffin__Handlers(Player__Handlers& on) {
    on(under(standing.ready, lying.ready), Ready__Update);
    on(lying.climb.up, Climb__Up__Update);
    on(lying.climb.down, Climb__Down__Update);
    on.input(seat.other.Coffin__Close, Keys__Closed);
    on.input(seat.other.Coffin__Open, Keys__Open);
    on.renew(_id.coffin, Fall__If_Moved);
}
