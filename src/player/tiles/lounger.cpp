// Lying back on a lounger, until sleep comes.
#include "player/hands/posture.h"
#include "player/tiles/seat.h"

using Recline = Player__State__Special__Tile__Recline;

namespace {

constexpr auto& aside = _id.recline.side;
constexpr auto& front = _id.recline.front;

bool sideways() { return in(aside, ply().state); }

// Any key wakes him, and the wait for sleep begins again.
bool Try_Stir() {
    if (!keys().is_Input) return false;
    if (State::Term(aside.sleep)) State::_Set(aside.idle.standard);
    else if (State::Term(front.sleep)) State::_Set(front.idle.standard);
    else ply().Step__Resume({});
    return true;
}

void Idle__Update() {
    if (State::Term__Shown()) State::_Set(sideways() ? aside.sleep : front.sleep);
}

bool Fall__If_Gone() {
    constexpr auto& flag = _Tile::interact.recline;
    return Special::Fall__Unless(Special::Term__Offers(sideways() ? Special::Facing(flag) : flag.front));
}

}  // namespace

void Recline::Side__Idle__Standard(int Dir) {
    State::Set__Direction(aside.idle.standard, Dir);
    Special::Idle();
}

void Recline::Front__Idle__Standard() {
    State::_Set(front.idle.standard);
    Special::Idle();
}

void Lounger__Handlers(Player__Handlers& on) {
    const States awake = under(aside.idle.standard, front.idle.standard);
    on.input(_id.recline, [] { return Special::Try_Leave(Special::raised.recline); });
    on.input(under(awake, aside.sleep, front.sleep), Try_Stir);
    on(awake, Idle__Update);
    on.renew(_id.recline, Fall__If_Gone);
}
