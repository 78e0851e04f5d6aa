#pragma once
#include "player/moves/climb.h"
#include "player/names.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

// What getting onto and off stairs, ladders and walls have in common. Entries look at where the body was as the frame
// began, ends at where it has come; both only change where the frame will leave it.
namespace holds {

using Contact = Player__Manager::Touch_;
using Row = bool Contact::Rows::*;
inline constexpr Row at_Feet = &Contact::Rows::upper, under_Feet = &Contact::Rows::lower;
inline constexpr int before = Physics__Manager::_timeing.prev, after = Physics__Manager::_timeing.new_;
inline constexpr int up = Constants::up, down = Constants::down;
inline constexpr auto& row = Physics__Manager::tile;

inline const Physics_Cell& cell(int Timing, int Row_) { return phy().tiles[Timing][Row_].list[0]; }
inline Vec2& end() { return phy().position._world.end; }
inline void Centre(const Physics_Cell& Column) { end().x = MyExtension::TPS(Column.x + 0.5f); }

// Of any cell; nothing stops a body above or below the world.
inline Colliders colliders(int X, int Y) {
    return mag->tile->Inside__Y(Y) ? mag->tile->colliders(mag->tile->Loop(X), Y) : Colliders{};
}
inline bool Term__Blocks(int X, int Y, int Dir) {  // who goes that way
    return Dir == Constants::right ? Collider_Terms::Term__Collider__Block__Left(colliders(X, Y))
                                   : Collider_Terms::Term__Collider__Block__Right(colliders(X, Y));
}
inline bool Term__Floor(int X, int Y) { return Collider_Terms::Term__Collider__Block__Top(colliders(X, Y)); }

inline bool Term__Held(const Contact& Now) { return Now.middle.upper || Now.middle.lower; }

// The upper edge of what the middle of the body has just left; a higher neighbour doesn't count.
inline float Top(const Contact& Before, int Margin_Bottom) {
    if (!Term__Held(Before)) return Margin_Bottom;
    return MyExtension::TPS(cell(before, Before.middle.upper ? row.middle.bottom.upper : row.middle.bottom.lower).y +
                            1);
}

// At the lower end, onto the floor. A platform that he was passing through becomes one.
inline bool Try_Land() {
    const auto& contact = phy().contact;
    if (!contact.bottom && contact.platform) end().y = MyExtension::TPS(cell(after, row.middle.bottom.lower).y + 1);
    return contact.bottom || contact.platform;
}

// States with the feet on the ground and the hands free enough.
inline const States ready =
    under(_id.idle.standard, _id.squat.idle, _id.look_Up.standard, _id.down, _id.run.standard, _id.run.blow_Bubble,
          _id.brake, _id.slide, _id.blow_Bubble.action, _id.blow_Bubble.end) -
    _id.brake.carry;

bool Try_To__Climb__Front();
bool Try_Climb__Front__End();

}  // namespace holds
