#include "character/dressing/body.h"
#include "character/looks/looks.h"
#include "character/poses/ids.h"

static constexpr auto& action = Character__State__Standard__Action__Hand._action;

// The hand shoots out, and comes to rest in the pose that follows the state's own. In the third step it is free again.
static void Reach__Show(Actor& actor) {
    if (actor._sprite.step < action.step.end) return;
    actor._sprite.time = action.sprite.time;
    actor.Image__Set(actor.image_State + 1);
}

void Hand__Looks(Looks& on) {
    on(under(_id.action.standard, _id.action.up, _id.squat.action),
       {.steps = action.step.end + 1, .period = Constants::time_Interval_Action, .once = true, .show = Reach__Show});
}

void Character__State__Common::Rock_Paper_Scissors__Ready__Sprite(Actor& Who, std::span<const int> Img_Ready,
                                                                  int Step) {
    Who.Image__Set(Img_Ready, Step);
}

void Character__State__Standard__Action__Hand::Rock_Paper_Scissors__Ready_Sprite(Actor& Who, int Step) {
    constexpr auto& kind = _Dressing::_body.idle;
    constexpr auto& poses = pose.rock_Paper_Scissors;
    const int idle = _Dressing::bodys[Who.Body__Id()].body.idle;
    const auto& suited = idle == kind.pocket ? poses.pocket : idle == kind.kimono ? poses.kimono : poses.standard;
    Who.Image__Set(suited.ready, Step);
}
