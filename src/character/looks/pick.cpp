#include "audio/sound.h"
#include "character/looks/shared.h"
#include "character/states/rules_ground.h"

namespace {

constexpr int pick = _Sound::_id.se.pick;

void Grip(Actor& actor) { still.Pull__Radish__Hand__Depth(actor.image, actor._sprite.slot); }
void Sweat(Actor& actor) { still.Pull__Radish__Effect(actor.phy); }

}  // namespace

void Pick__Looks(Looks& on) {
    on(_id.pick, Lasting(still._pick.sprite.time, {.sound = pick}));
    for (const auto& radish : {_id.squat.pull.radish.small, _id.squat.pull.radish.large}) {
        on(radish.ready, {.show = Grip});
        on(radish.action[0], {.sound = pick, .show = Grip});
        on(radish.action[1], {.show = Grip});
        on(radish.action[2], {.sound = pick, .enter = Sweat, .show = Grip});
        on(radish.action[3], {.sound = pick, .enter = Sweat});
    }
}
