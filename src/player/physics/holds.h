#pragma once
#include "player/moves/climb.h"
#include "player/names.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

// What getting onto and off stairs, ladders and walls have in common. Who gets on asks what he touched as the frame
// began, `before`; who gets off, what he touches where it has brought him, `after`. Both only change where it will
// leave him.
namespace holds {

using Contact = Player__Manager::Touch_;
inline constexpr int before = Physics__Manager::_timeing.prev, after = Physics__Manager::_timeing.new_;
inline constexpr int up = Constants::up, down = Constants::down;
inline constexpr auto& row = Physics__Manager::tile;

// The key up leads onto what his feet touch, down onto what lies below them.
inline bool leads(int Key, const Contact::Rows& Touch) { return Key == up ? Touch.at_Feet : Touch.under_Feet; }

inline const Physics_Cell& cell(int Timing, int Row) { return phy().tiles[Timing][Row].list[0]; }
inline const Physics_Cell& feet(int Timing) { return cell(Timing, row.middle.bottom.upper); }  // where their middle is,
inline const Physics_Cell& ground(int Timing) { return cell(Timing, row.middle.bottom.lower); }  // and what lies below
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

inline bool Term__Held(const Contact& Now) { return Now.middle.at_Feet || Now.middle.under_Feet; }
inline bool Term__Past__Top(const Contact& Now) { return phy().speed.add.y > 0 && !Now.middle.at_Feet; }
inline bool Term__Past__Bottom(const Contact& Now) { return phy().speed.add.y < 0 && !Now.middle.under_Feet; }

// The upper edge of what the middle of the body has just left; a higher neighbour doesn't count.
inline float Top(const Contact& Before, int Margin_Bottom) {
    if (!Term__Held(Before)) return Margin_Bottom;
    return MyExtension::TPS((Before.middle.at_Feet ? feet(before) : ground(before)).y + 1);
}

// At the lower end, onto the floor. A platform that he was passing through becomes one.
inline bool Try_Land() {
    const auto& contact = phy().contact;
    if (!contact.bottom && contact.platform) end().y = MyExtension::TPS(ground(after).y + 1);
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
