#include "character/looks/seated.h"

#include "character/dressing/handheld_term.h"

template <int Reach, Arm_Sway::Way Way>
static void Sway(Actor& actor) {
    const int held = actor.Handheld__Id();
    const auto free = Held_Item::Gift_Box(held)         ? Arm_Sway::none
                      : Held_Item::Umberlla__Open(held) ? Arm_Sway::right
                                                        : Arm_Sway::both;
    actor._sprite.sway.Setup(actor.image, free, Reach, Way);
}
static void Sway__Frame(Actor& actor) { actor._sprite.sway.Update(); }

const State_Look seated_Side{.show = Sway<-5, Arm_Sway::to_And_Fro>, .frame = Sway__Frame};
const State_Look seated_Front{.show = Sway<10, Arm_Sway::out_And_Back>, .frame = Sway__Frame};
