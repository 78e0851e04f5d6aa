/*
 * Matches states of moving and resting with a pose and a Shape: idling, squatting, running,
 * climbing, jumping, flying and swimming. Ground(), Climbing() and Air_And_Water() are the ways
 * in, and none of them calls another. Each builds a few shapes for its kind of movement and varies
 * them with Common, Layer and Plus; longer groups sit in helpers of their own. A state that covers
 * others is put before them, so that the narrower choice stands.
 */
#include "character/figure/appearances/shape.h"

// On the ground, on stairs and climbing frames, in the air and in water.
namespace appearances {

namespace {

void Squat() {
    const auto& S = _id.squat;
    const auto& P = pose.squat;
    // The base for squatting looks down. States that look elsewhere, such as giving or the slap,
    // start from side or standard instead and name common.squat themselves where they need it.
    const Shape squat = down.Common(common.squat);
    moods(S.idle, P.idle.standard, squat);
    put(S.action, P.action, standard.Common(common.action.large));

    const Shape pulling = front.Off().In_Tile(), pulled = front.Layer(layer.front.front);
    // Four action states share three poses: 0 and 1 both use poses.action[0] and differ by
    // Strained, 2 uses element 1, and 3 uses element 2. Up to state 2 the shape is pulling, Off
    // and In_Tile; with state 3 it becomes pulled, which has neither and carries the radish.
    const auto radish = [&](const auto& states, const auto& poses) {
        put(states.ready, poses.ready, pulling);
        put(states.action[0], poses.action[0], pulling);
        put(states.action[1], poses.action[0], pulling.Strained());
        put(states.action[2], poses.action[1], pulling.Strained());
        put(states.action[3], poses.action[2], pulled.Plus(plus.radish.pull.action));
    };
    radish(S.pull.radish.small, P.pull.radish.small);
    radish(S.pull.radish.large, P.pull.radish.large);
    // The end is the same for small and large, so it is put once outside the lambda.
    put(S.pull.radish.end, P.pull.radish.end, pulled.Plus(plus.radish.pull.end));

    Slap__Exert(S.slap.exert, P.slap.exert);
    Slap__Bear(S.slap.bear, P.slap.bear, side.Common(common.squat), standard.Common(common.squat));
    pair(S.rock_Paper_Scissors, P.rock_Paper_Scissors, standard.Off());
    put(S.fart.ready, P.fart.ready, squat.Strained().Mouth(mouths.piss));
    put(S.fart.action, P.fart.action, squat.Mouth(mouths.piss));
    put(S.kneel_Give.ready, P.kneel_Give.ready, side.Plus(plus.give.squat_Kneel_Ready));
    put(S.kneel_Give.action, P.kneel_Give.action, side.Right().Common(common.action.small));
    // No tissue is held yet: Plus first appears in the shape given to Sneeze__End below.
    put(S.sneeze.action.ready, P.sneeze.ready,
        standard.Long().Gasp().Eyes(eyes.sneeze).Mouth(mouths.sneeze).Layer(layer.front.front).Common(common.squat));
    Sneeze__End(S.sneeze, P.sneeze, standard.Plus(plus.tissue.sneeze.standard.action));
}

void Running() {
    const Shape run = standard.Layer(layer.back.front);
    put(_id.run.standard, pose.run.standard, run);
    put(_id.run.carry, pose.run.carry, run);
    put(_id.run.throw_Charge, pose.run.throw_Charge, run);
    put(_id.run.blow_Bubble, pose.run.blow_Bubble, blow.Common(common.action.small));

    const Shape dash = side.Right().Common(common.dash);
    // A dash and a dash slide share their poses, so one loop puts both ids. With carry they take
    // plain side, without the Common value for dashing.
    for (const int S : {_id.dash.standard, _id.dash_Slide.standard})
        put(S, pose.dash.standard, dash.Layer(layer.middle.front));
    for (const int S : {_id.dash.carry, _id.dash_Slide.carry}) put(S, pose.dash.carry, side);
    // Slashing reuses the standard dash pose but leaves the layer of dash as it is, unlike the
    // loop above.
    put(_id.dash.slash, pose.dash.standard, dash);
    put(_id.dash.gun_Shoot.action, pose.dash.gun_Shoot.action, dash.Plus(plus.gun_Shoot.front));
    put(_id.dash.gun_Shoot.end, pose.dash.gun_Shoot.end, dash.Plus(plus.gun_Shoot.front));

    put(_id.brake.standard, pose.brake.standard, standard.Right().Common(common.brake).Layer(layer.front.front));
    put(_id.brake.carry, pose.brake.carry, standard);
    put(_id.brake.slash, pose.brake.slash, side.Right().Plus(plus.slash.brake));
    put(_id.brake.gun_Shoot, pose.brake.gun_Shoot, standard.Plus(plus.gun_Shoot.front));
    // Hair and hat have slide states of their own, and With sets both on the same shape, so they
    // change together.
    put(_id.slide, pose.slide, standard.Long().Gasp().Common(common.slide).With([](Shape& s) {
        s.hair.state = hairs.standard_Slide;
        s.hat.state = hats.standard_Slide;
    }));
}

void Climb__Front() {
    const auto& S = _id.climb.front;
    const auto& P = pose.climb.front;
    // The climber is seen from behind while hanging and from the side for jumps, actions and
    // weapons. Both shapes share common.walk.back.
    const Shape hanging = back_Up.Right().Common(common.walk.back), aside = side.Right().Common(common.walk.back);
    put(S.free, P.move, hanging);
    put(S.vertical, P.move, hanging);
    // The pose is the one used for the whole vertical branch; the side view alone is new, so this
    // must follow that put.
    put(S.vertical.idle.side, P.move, aside);
    put(S.jump, P.jump, aside);
    put(S.action, P.action, aside.Common(common.action.large));
    // The two shapes are named here, while the standing and squatting slaps call Slap__Exert
    // without any.
    Slap__Exert(S.slap.exert, P.slap.exert, side.Off(), side.Off());
    // A correction to one state that Slap__Exert may reach, so it stays below that call.
    put(S.slap.exert._2.ready, P.slap.exert._2.ready, back_Up);
    Slap__Bear(S.slap.bear, P.slap.bear, side.Common(common.walk.back), side.Common(common.walk.back));
    put(S.blow_Bubble, P.blow_Bubble.move, blow.Right().Common(common.action.small));
    put(S.blow_Bubble.ready, P.blow_Bubble.ready, inhale.Right().Common(common.action.small));
    pair(S.slash, P.slash, aside.Plus(plus.slash.down.action));
    pair(S.gun_Shoot, P.gun_Shoot, aside.Plus(plus.gun_Shoot.front));
}

void Climb__Side() {
    const auto& S = _id.climb.side;
    const auto& P = pose.climb.side;
    // One looks towards the frame's front side and one the other way, with the same Common value,
    // so most pairs of front and back states below differ in which of the two they take.
    const Shape ahead = side.Right().Common(common.climb.side.common);
    const Shape behind = standard.Right().Common(common.climb.side.common);
    moods(S.idle, P.idle.standard, ahead);
    put(S.idle.front, P.idle.front, ahead);
    // Looking back borrows the standard idle pose and changes just the shape. It and the front
    // state come after moods, which is given the whole idle branch.
    put(S.idle.back, P.idle.standard, behind);
    put(S.move.up, P.move.up, ahead);
    put(S.move.down, P.move.down, ahead);
    put(S.summit, P.summit, ahead.Common(common.climb.side.summit));
    put(S.action.front, P.action.front, side);
    put(S.action.back, P.action.back, standard);

    pair(S.kiss.front, P.kiss.front, kiss);
    pair(S.kiss.back, P.kiss.back, kiss);
    // Both kisses take the bare kiss shape and ready takes side, with no Off added, unlike the air
    // kiss done standing.
    const auto air_Kiss = [](const auto& states, const auto& poses) {
        put(states, poses.action, kiss);
        put(states.ready, poses.ready, side);
        put(states.combo, poses.combo, kiss);
    };
    air_Kiss(S.air_Kiss.side.front, P.air_Kiss.front);
    air_Kiss(S.air_Kiss.side.back, P.air_Kiss.back);
    Slap__Exert(S.slap.exert.front, P.slap.exert.front, side, standard);
    Slap__Exert(S.slap.exert.back, P.slap.exert.back, side, standard);
    Slap__Bear(S.slap.bear, P.slap.bear, ahead, behind);

    // Ready, action and end start from one shape: ready names another Plus value, action uses it
    // unchanged, and end moves it to layer.middle.front.
    const Shape slash = ahead.Layer(layer.front.front).Plus(plus.slash.down.action);
    put(S.slash.front.ready, P.slash.front.ready, slash.Plus(plus.slash.sit_Front_Ready));
    put(S.slash.front.action, P.slash.front.action, slash);
    put(S.slash.front.end, P.slash.front.end, slash.Layer(layer.middle.front));
    pair(S.slash.back, P.slash.back, behind.Plus(plus.slash.climb__Side__Back.action));
    // Ready is put after the pair because it lies inside S.slash.back; it swaps the action's Plus
    // value for its own.
    put(S.slash.back.ready, P.slash.back.ready, behind.Plus(plus.slash.climb__Side__Back.ready));
    pair(S.gun_Shoot.front, P.gun_Shoot.front, ahead.Plus(plus.gun_Shoot.front));
    pair(S.gun_Shoot.back, P.gun_Shoot.back, behind.Plus(plus.gun_Shoot.back));
}

// Turning is put on the whole branch, so it is what remains wherever the lines below name nothing
// narrower. The action has its own pose but holds the broom as in moving.
void Broom() {
    const auto& S = _id.broom_Fly;
    const auto& P = pose.broom_Fly;
    put(S, P.turn, standard.Right().Plus(plus.broom.fly.turn));
    put(S.move.side, P.move, side.Right().Plus(plus.broom.fly.move));
    put(S._float.side, P.float_, side.Right().Plus(plus.broom.fly._float));
    put(S.action, P.action, side.Plus(plus.broom.fly.move));
}

}  // namespace

void Ground() {
    moods(_id.idle.standard, pose.idle.standard, standard.Idle());
    moods(_id.idle.carry, pose.idle.carry, standard.Idle());
    // Stunned looks are the same with or without something carried. The braced list requires both
    // entries to have one type, and stun refers to copies in that list, which is enough for
    // reading ids.
    for (const auto& stun : {_id.stun.standard, _id.stun.carry}) {
        put(stun._1, pose.stun[0], standard.Dazed().Common(common.stun._1));
        put(stun._2, pose.stun[1], standard.Dazed().Common(common.stun._2));
    }
    put(_id.pick, pose.pick, side.Layer(layer.middle.middle).Common(common.pick));
    // Looking up has no poses of its own: it uses those of idle, and for a charged throw that of
    // the throw, with up as the shape.
    moods(_id.look_Up.standard, pose.idle.standard, up.Idle());
    moods(_id.look_Up.carry, pose.idle.carry, up);
    put(_id.look_Up.throw_Charge, pose._throw.charge, up);
    put(_id.down, pose.down, standard.Dazed().Common(common.down));
    Squat();
    Running();
}

void Climbing() {
    const Shape descending = front.Common(common.walk.front).Layer(layer.front.front);
    put(_id.stair.up, pose.walk.back, back_Up.Right().Common(common.walk.back));
    put(_id.stair.down, pose.walk.front, descending);
    // Standing still on the way down is element 2 of the walking sequence, in the same shape. It
    // follows the put for the whole way down, which would otherwise cover it.
    put(_id.stair.down.idle, pose.walk.front.standard[2], descending);
    Climb__Front();
    Climb__Side();
}

void Air_And_Water() {
    // Weapons in a jump use the side view, while those in flight further down keep aloft.
    const Shape aloft = standard.Layer(layer.back.front), aside = side.Layer(layer.back.front);
    put(_id.jump.standard, pose.jump.standard, aloft.Common(common.jump));
    put(_id.jump.carry, pose.jump.carry, aloft.Common(common.jump));
    put(_id.jump.throw_Charge, pose.jump.throw_Charge, aloft.Common(common.jump));
    put(_id.jump.action, pose.jump.action, standard.Common(common.action.large));
    put(_id.jump.blow_Bubble, pose.jump.blow_Bubble, blow.Common(common.action.small));
    pair(_id.jump.slash, pose.jump.slash, aside.Plus(plus.slash.down.action));
    pair(_id.jump.gun_Shoot, pose.jump.gun_Shoot, aside.Plus(plus.gun_Shoot.front));

    put(_id.fly.standard, pose.fly.standard, aloft.Common(common.fly));
    put(_id.fly.carry, pose.fly.carry, aloft.Common(common.fly));
    put(_id.fly.throw_Charge, pose.fly.throw_Charge, aloft.Common(common.fly));
    pair(_id.fly.slash, pose.fly.slash, aloft.Plus(plus.slash.down.action));
    pair(_id.fly.gun_Shoot, pose.fly.gun_Shoot, aloft.Plus(plus.gun_Shoot.front));

    const Shape pressing = front.Layer(layer.front.front);
    put(_id.press_Down, pose.press_Down.down, pressing.Strained().Common(common.press_Down.down));
    // Ready comes after press_Down as a whole and trades Strained for Gape, with its own Common
    // value.
    put(_id.press_Down.ready, pose.press_Down.ready, pressing.Gape().Common(common.press_Down.ready));
    put(_id.tumble, pose.tumble, standard.Dazed().Layer(layer.middle.middle).Common(common.tumble));
    put(_id.among_Us__Float, pose.among_Us__Float, standard.Idle());
    put(_id.umberlla__Float, pose.umberlla__Float, standard.Idle().Plus(plus.umberlla.air_Float));
    Broom();

    put(_id.plunge, pose.plunge, side.Off());
    // Idling, moving and dashing in water share the two idle poses, one for the side and one for
    // the standard view. A separate pose for one of them means taking it out of this loop.
    for (const auto& swim : {_id.swim.idle, _id.swim.move, _id.swim.dash}) {
        put(swim.side, pose.swim.idle.side, side.Off());
        put(swim.standard, pose.swim.idle.standard, standard.Off());
    }
    put(_id.tread_Water, pose.tread_Water, standard.Off());
}

}  // namespace appearances
