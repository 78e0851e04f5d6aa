#include "character/looks/seated.h"

#include "character/dressing/handheld_term.h"
#include "character/looks/shared.h"

template <int Reach, Arm_Sway::Way Way>
static void Sway(Actor& actor) {
    const int held = actor.Handheld__Id();
    const int right = Held_Item::Gift_Box(held) ? 0 : Reach;
    actor._sprite.sway.by_degrees(actor.image, right, Held_Item::Umberlla__Open(held) ? 0 : -right, Way);
}

const State_Look seated_Side{.show = Sway<-5, Arm_Sway::to_And_Fro>, .frame = Sway__Frame};
const State_Look seated_Front{.show = Sway<10, Arm_Sway::out_And_Back>, .frame = Sway__Frame};
