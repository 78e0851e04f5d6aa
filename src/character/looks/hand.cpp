/*
 * Gives the looks of a hand that reaches out to touch something. Hand__Looks builds them all with
 * Reach__Look, which differs only in the point to be reached. On entry Reach acts on the world at
 * that point, unless the actor is the player's own; meanwhile Reach__Show sets the pace and the
 * pose.
 */
#include "character/looks/shared.h"
#include "character/states/rules_hand.h"

namespace {

constexpr auto& action = hand._action;

}  // namespace

// What the player's hand meets is his rule's business. Of a guest's, each device shows what it can by itself.
void Reach(Actor& actor) {
    // Outside these groups, as in a jump or on a climb, a guest's hand meets effects but no tiles.
    static constexpr States at_Tiles = under(_id.action, _id.squat, _id.hand_In_Hand, _id.bathtub);
    if (actor.own) return;
    const Vec2 point = look_of(actor.state).point;
    if (at_Tiles(actor.state)) Character__Manager::Action__Tile(actor.phy, point, false);
    Character__Manager::Action__Effect(actor.phy, point, false);
}
void Reach__Show(Actor& actor) {
    if (actor._sprite.step >= action.step.end) actor._sprite.time = action.sprite.time;
    Second_Pose(actor);
}

void Second_Pose(Actor& actor) {
    if (actor._sprite.step > 1) actor.Image__Set(actor.image_State + 1);
}

State_Look Reach__Look(Vec2 Point) {
    // One more than step.end, so that step.end itself still runs for its full time.
    return {.steps = action.step.end + 1,
            .period = Constants::time_Interval_Action,
            .once = true,
            .point = Point,
            .enter = Reach,
            .show = Reach__Show};
}

void Hand__Looks(Looks& on) {
    constexpr auto& to = action.position.toggle;
    on(under(_id.action.standard, _id.jump.action, _id.climb.front.action, _id.climb.side.action.front),
       Reach__Look(to.standard));
    on(_id.climb.side.action.back, Reach__Look({-to.standard.x, to.standard.y}));
    on(_id.action.up, Reach__Look(to.up));
    on(_id.squat.action, Reach__Look(to.squat));
}
