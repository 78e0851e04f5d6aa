#include "net/protocol/handiwork.h"

#include "core/manager.h"
#include "net/guest/guest.h"
#include "net/multiplayer.h"
#include "world/edit/in_place.h"
#include "world/edit/items.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/across.h"

namespace handiwork {

// This tile can be taken into the hand, whole.
static bool Loose(int I) {
    return (Tile__Term::Interact__Pick__Squat(I) || Tile__Term::Interact__Pick__Up(I)) &&
           !Tile__Term::Interact__Pick__Change(I) && !Tile__Term::Interact__Pick__Unchange(I);
}

bool Takes(Spot At, int D) {
    const int old = mag->tile->Origin_Id(At, D);
    return Loose(old) || _Tile.tiles[old].interacts[_Tile::interact.pull_Radish] ||
           Converter__Tile__Type::Watering__Change(old) == _Tile::empty;
}

bool Puts_Down(Spot At, int, int I) { return Loose(I) && mag->tile->Term__Fit(At.x, At.y, I); }

bool Changes(Spot At, int D, int I) {
    const int old = mag->tile->Id_(At, D);
    if (old == _Tile::empty) return false;
    const auto turned = [&](int way) { return Converter__Tile__Type::Sit__Change_Direction(old, way) == I; };
    return (Loose(old) && Loose(I)) || turned(-1) || turned(0) || turned(1) ||
           Converter__Tile__Type::Watering__Change(old) == I || becomes_by_hand(old, I);
}

bool Draws(Spot At) {
    for (int d = 0; d < _Tile::depth.collider; ++d)
        if (Tile__Term::Has(mag->tile->Origin_Id(At, d), _Tile::interact.gacha)) return true;
    return false;
}

bool Explodes(Spot At) { return Tile__Term::Interact__Explode(mag->tile->Origin_Id(At, _Tile::depth.front)); }

bool Term__Build() {
    const auto& room = *mag->multi;
    return room.Term__Status__Client() ? room.building : Network__Multiplayer__Setting::Term__Allow__Build();
}

// The host's word holds, and a newcomer has met nobody yet.
static Guest__Main* Judged(Peer From) { return From == mag->multi->host ? nullptr : mag->guest->Find(From); }

bool Near(Peer From, Vec2 Pos, Reach How) {
    const Guest__Main* const guest = Judged(From);
    if (!guest || Term__Build()) return true;
    const Vec2 way = Nearest(Pos, guest->told) - guest->told;
    const float far = How.cells * _Tile::pixel_Size;
    return std::abs(way.x) <= far && std::abs(way.y) <= far;
}

bool Try_Work(Peer From, float Seconds) {
    Guest__Main* const guest = Judged(From);
    return !guest || guest->hands.Spend(Seconds);
}

bool Try_Reach(Peer From, Spot At, Reach How) {
    return Term__Build() || (Near(From, At.middle(), How) && Try_Work(From, How.seconds));
}

bool Try_Lift(Peer From) { return Term__Build() || Try_Work(From, hand.seconds); }

bool Try_Correct(Peer From) {
    Guest__Main* const guest = mag->guest->Find(From);
    return guest && mag->multi->Term__Status__Server() && guest->corrections.Spend(hand.seconds);
}

}  // namespace handiwork
