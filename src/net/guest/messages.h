#pragma once
#include "net/protocol/objects.h"
#include "net/protocol/tiles.h"

struct Physics_Body;

// What a player does with things, and what a leader does with those who hold his hand.
namespace messages {

using Character_State = Range<0, _id.number - 1>;
using Hold = Any;  // each player counts what he picks up, and what he mounts

inline constexpr Message<Sender, Thing_Kind, Any, Hold> pick_Up{things.pick_Up}, ride_Up{things.ride};
inline constexpr Message<Sender, Thing_Kind, Hold, World_Place, Facing> pick_Down{things.pick_Down};
inline constexpr Message<Sender, Thing_Kind, Hold, World_Place, Facing, Whole_Speed, Whole_Speed, Range<0, 3>> throw_{
    things.throw_};
inline constexpr Message<Sender, Thing_Kind, Hold, Whole_Place, Facing> ride_Out_Idle{things.ride_Out_Idle};
inline constexpr Message<Sender, Thing_Kind, Hold, Whole_Place, Facing, Whole_Speed, Whole_Speed> ride_Out_Move{
    things.ride_Out_Move};

// A place in such steps that all of it arrives. Who is on a slope still is on it there, and neither above nor below.
Vec2 told(const Physics_Body&, Vec2 at, float step);

// To all, on behalf of the one who is led.
inline constexpr Message<User, Facing> led_Direction{code.common.direction};
inline constexpr Message<User, World_Place> led_Position{code.common.position};
inline constexpr Message<User, Speed> led_Speed_X{code.common.speed.x}, led_Speed_Y{code.common.speed.y};
inline constexpr Message<User, Character_State> led_State{code.common.state__To};

inline constexpr Message<Real<0, 100>> swing_Speed{code.common.swing_Speed},
    rocking_Horse_Speed{code.common.rocking_Horse_Speed};
inline constexpr Message<> kendama_Spring{code.common.kendama__Spring}, bicycle_Bell{code.common.bicycle_Bell},
    motorcycle_Horn{code.common.motorcycle_Horn_Play}, motorcycle_Hush{code.common.motorcycle_Horn_Stop},
    car_Horn{code.common.car_Horn_Play}, car_Hush{code.common.car_Horn_Stop};

}  // namespace messages
