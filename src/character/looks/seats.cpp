// On seats, cushions and loungers.
#include "audio/sound.h"
#include "character/dressing/handheld_term.h"
#include "character/looks/seated.h"
#include "character/looks/shared.h"
#include "character/looks/sleep.h"
#include "character/poses/ids.h"
#include "character/states/rules_hand.h"

static void Nod(Actor& actor) {
    const auto& poses = pose.kneel.sleep;
    const bool box = Held_Item::Gift_Box(actor.Handheld__Id());
    actor.Image__Set((box ? poses.gift_Box : poses.standard)[Sleep__Pose(actor)]);
    Sleep__Bubble(actor);
}

void Seat__Looks(Looks& on) {
    constexpr auto& se = _Sound::_id.se;
    on(_id.sit.side.idle, seated_Side);
    on(_id.sit.front.idle, seated_Front);
    on(under(_id.sit.side.jump, _id.sit.front.jump), {.sound = se.jump});
    on(under(_id.sit.side.action, _id.sit.front.action, _id.kneel.action),
       Reach__Look(hand._action.position.toggle.standard));

    on(under(_id.kneel.idle.standard, _id.recline.side.idle.standard, _id.recline.front.idle.standard),
       Lasting(time_To_Sleep));
    on(_id.kneel.sleep, Dozing__Look(Nod));
    on(_id.recline.side.sleep, sleeping_Side);
    on(_id.kowtow.action, {.sound = se.sit});
}
