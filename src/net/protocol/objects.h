#pragma once
#include "net/protocol/message.h"
#include "objects/kinds.h"

// What things do, told by the player who causes it. What players carry and ride stands in net/guest/messages.h; how
// things are placed and removed, in net/passage.h.
namespace messages {

using Thing_Kind = Range<0, _Objects::id.number - 1>;
using Thing_Place = Range<-1, 100'000>;  // in the list of its kind
using Lamp = Range<0, 2>;

inline constexpr auto& things = code.common.objects;

inline constexpr Message<Thing_Kind, Cell, Whole_Speed> gacha_Ball{things.add.gacha_Ball};
// A shot is known by who fired it, and by his count of shots.
inline constexpr Message<Thing_Kind, Whole_Place, Angle, Whole_Speed, Sender, Any> shot{things.add.bullet};
inline constexpr Message<Thing_Kind, User, Any, Sender, Any, Whole_Place, Angle, Whole_Speed> shot_Back{things.bounce};
// A parked vehicle has no rider: his name is empty, and the number is the vehicle's own.
inline constexpr Message<Thing_Kind, User, Any, Lamp> bicycle_Light{things.bicycle_Light_Step},
    motorcycle_Light{things.motorcycle_Light_Step};
inline constexpr Message<Thing_Kind, Thing_Place, Whole_Place, Facing, Range<0, 99>, Range<0, 1>, Real<0, 600>>
    rabbit_Eat{things.rabbit_Eat};
inline constexpr Message<Me> unseat{code.common.objects__Destory};

}  // namespace messages
