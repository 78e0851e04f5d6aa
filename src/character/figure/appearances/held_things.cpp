/*
 * Matches states of holding, giving or using a thing with a pose and a Shape, which carries the
 * thing through Plus and often a Layer for its depth. Held_Things() is the way in: it puts the
 * simple cases itself and leaves food, umbrella, shoe, plunger, instruments, weapons and kendama
 * to helpers. Inside those, a common shape is built once and then varied, so a change to it
 * reaches the states derived from it. Broad states come before narrower ones.
 */
#include "character/figure/appearances/shape.h"

// What is done with a thing in the hand.
namespace appearances {

namespace {

// Ready and action share P.action and the thing held; Long and Gasp alone set ready apart. At the
// end there is no Plus, so the food is gone, and the shape is Off.
void Snack(const auto& S, const auto& P, int Held) {
    const Shape eating = standard.Layer(layer.middle.front).Plus(Held);
    put(S.idle, P.idle, eating);
    put(S.ready, P.action, eating.Long().Gasp());
    put(S.action, P.action, eating);
    put(S.end, P.end, standard.Off());
}

void Food() {
    const Shape feeding = standard.Layer(layer.middle.middle);
    pair(_id.radish.feed.down, pose.radish.standard.down, feeding.Plus(plus.radish.feed.down));
    pair(_id.radish.feed.up, pose.radish.standard.up, feeding.Plus(plus.radish.feed.up));
    Snack(_id.eat__Handheld.hot_Cross_Bun, pose.eat__Handheld.hot_Cross_Bun.standard, plus.hot_Cross_Bun);
    Snack(_id.eat__Handheld.gingerbread_Man, pose.eat__Handheld.gingerbread_Man.standard, plus.gingerbread_Man);

    const Shape cup = side.Layer(layer.middle.middle).Plus(plus.drink.ready);
    put(_id.drink.standard.ready, pose.drink.standard.ready, cup);
    // Drinking keeps the side view and layer of cup but names its own Plus value, as the cup is no
    // longer held as it was in ready.
    put(_id.drink.standard.action, pose.drink.standard.action, cup.Asleep().Plus(plus.drink.action));
    put(_id.drink.clink.ready, pose.drink.clink.ready, cup);
    put(_id.drink.clink.action, pose.drink.clink.action, cup);
}

// Closed and open use the same pose and shape here. Shelter is put after open because it lies
// inside that branch and replaces the raised look with a Common one.
void Umberlla() {
    const auto& S = _id.umberlla;
    const auto& P = pose.umberlla;
    put(S.close, P.up, up.Plus(plus.umberlla.up));
    put(S.open, P.up, up.Plus(plus.umberlla.up));
    put(S.open.shelter, P.shelter, standard.Common(common.action.small));
    moods(S.together.standard, P.together.standard, standard.Plus(plus.umberlla.up));
    moods(S.together.down, P.together.down, standard.Plus(plus.umberlla.up));
    pair(S.together.kiss, P.together.kiss.standard, kiss.Plus(plus.umberlla.up));
}

void Shoe() {
    // The states branch itself gets the ready pose, so action and end must be put after it. Action
    // and end are elements 0 and 1 of one pose sequence and share held.action. The layer changes
    // between ready and the blow: for the ground it goes from layer.back.front to
    // layer.front.front, for the back from layer.front.front to layer.back.back.
    const auto hit = [](const auto& states, const auto& poses, const auto& held, const Shape& shape, int Raised,
                        int Struck) {
        put(states, poses.ready, shape.Layer(Raised).Plus(held.ready));
        put(states.action, poses.action.standard[0], shape.Layer(Struck).Plus(held.action));
        put(states.end, poses.action.standard[1], shape.Layer(Struck).Plus(held.action));
    };
    const auto& S = _id.shoe.hit;
    const auto& P = pose.shoe.hit;
    const auto& held = plus.shoe__Hit.hit;
    put(_id.shoe.raise, pose.shoe.raise, standard.Layer(layer.back.front).Plus(plus.shoe__Hit.raise));
    hit(S.ground, P.ground, held.ground, down, layer.back.front, layer.front.front);
    hit(S.back.up, P.back.up, held.back.up, back_Up.Right(), layer.front.front, layer.back.back);
    hit(S.back.down, P.back.down, held.back.down, back.Right(), layer.front.front, layer.back.back);
    hit(S.side.up, P.side.up, held.side.up, side, layer.back.back, layer.back.front);
    hit(S.side.down, P.side.down, held.side.down, side, layer.back.back, layer.back.front);
}

void Plunger() {
    const auto& S = _id.plunger;
    const auto& P = pose.plunger;
    const auto& held = plus.plunger;
    put(S.hold, P.hold, standard.Plus(held.hold));
    pair(S.up, P.up.standard, standard.Plus(held.up));
    // Down is two separate states, each with its own pose element and its own Plus value; up and
    // front make do with one value for the pair.
    put(S.down._1, P.down.standard[0], standard.Plus(held.down.ready));
    put(S.down._2, P.down.standard[1], standard.Plus(held.down.action));
    pair(S.front, P.front.standard, standard.Plus(held.front));
    put(S.back, P.back, standard.Plus(held.back));
    pair(S.closestool, P.closestool.standard, side.Right().Plus(held.closestool));
}

void Weapons() {
    // Just action and end are shared. The ready states stay outside because they differ: down
    // starts from side with no Layer, up from standard on layer.front.front.
    const auto swing = [](const auto& states, const auto& poses, int Held) {
        const Shape slashing = side.Layer(layer.back.front).Plus(Held);
        put(states.action, poses.action, slashing);
        put(states.end, poses.end, slashing);
    };
    put(_id.slash.down.ready, pose.slash.down.ready, side.Plus(plus.slash.down.ready));
    swing(_id.slash.down, pose.slash.down, plus.slash.down.action);
    put(_id.slash.up.ready, pose.slash.up.ready, standard.Layer(layer.front.front).Plus(plus.slash.up.ready));
    swing(_id.slash.up, pose.slash.up, plus.slash.up.action);
    pair(_id.gun_Shoot, pose.gun_Shoot, side.Plus(plus.gun_Shoot.front));
}

void Kendama() {
    const auto& S = _id.kendama;
    const auto& P = pose.kendama;
    const Shape playing = standard.Layer(layer.front.back).Plus(plus.kendama.standard);
    // The states branch gets poses[1] and its idle state poses[0], so idle has to come second.
    // Change is the pose for passing to another position: up and down both hand in element 2,
    // front hands in element 0.
    const auto cup = [&](const auto& states, const auto& poses, int Change) {
        put(states, poses[1], playing);
        put(states.idle, poses[0], playing);
        put(states.to, Change, playing);
    };
    cup(S.up, P.up.standard, P.change.standard[2]);
    cup(S.down, P.up.standard, P.change.standard[2]);
    cup(S.front, P.front.standard, P.change.standard[0]);
    // This narrows what cup has just put on S.front.to with element 0, so it must stay below that
    // call.
    put(S.front.to.front, P.change.standard[1], playing);
}

// Squatting has its own pose but holds the board as in up. Held needs just up and down, which
// Reign_Title turns into shapes.
void Board(const auto& S, const auto& P, const auto& Held) {
    put(S.up, P.up, Reign_Title(Held.up));
    put(S.down, P.down, Reign_Title(Held.down));
    put(S.squat, P.squat, Reign_Title(Held.up));
}

void Instruments() {
    const auto& whistle = plus.whistle.standard;
    // Action and end share this shape and one pose; Strained is the whole difference between
    // blowing and having blown.
    const Shape blown = standard.Layer(layer.front.front).Plus(whistle.action);
    put(_id.whistle.ready, pose.whistle.standard.ready,
        standard.Mouth(mouths.piss).Layer(layer.middle.middle).Plus(whistle.ready));
    put(_id.whistle.action, pose.whistle.standard.action, blown.Strained());
    put(_id.whistle.end, pose.whistle.standard.action, blown);

    const Shape trumpet = standard.Layer(layer.middle.front).Right().Plus(plus.trumpet);
    put(_id.trumpet.idle, pose.trumpet, trumpet);
    // Idle and blow share a pose, so the head has to show the blowing. With lets the lambda write
    // a field directly; it changes the value that Asleep returned, not trumpet, which is const.
    put(_id.trumpet.blow, pose.trumpet, trumpet.Asleep().With([](Shape& s) { s.head.state = heads.standard_Plump; }));
}

}  // namespace

void Held_Things() {
    put(_id.give.ready, pose.give.ready, side.Common(common.stand));
    put(_id.give.action, pose.give.action, side.Right().Common(common.action.small));
    put(_id.smell_Flower, pose.smell_Flower, side.Asleep().Plus(plus.smell_Flower.side));
    put(_id.torch, pose.torch, standard.Plus(plus.torch.action));
    put(_id.lamp, pose.lamp, standard);
    Food();

    const auto& tissue = plus.tissue.sneeze.standard;
    put(_id.sneeze.action.ready, pose.sneeze.ready,
        standard.Long().Gasp().Eyes(eyes.sneeze).Mouth(mouths.sneeze).Layer(layer.middle.middle).Plus(tissue.ready));
    // The ready state is put separately above because it needs its own eyes, mouth, layer and
    // tissue; Sneeze__End gets the whole sneeze branch and the shape for what follows.
    Sneeze__End(_id.sneeze, pose.sneeze, standard.Plus(tissue.action));

    Umberlla();
    Shoe();
    // The branch as a whole takes pose element 1 and the action element 0, so the indexes run
    // against the order of the lines.
    put(_id.broom_Sweep, pose.broom_Sweep[1], standard.Plus(plus.broom.sweep));
    put(_id.broom_Sweep.action, pose.broom_Sweep[0], standard.Plus(plus.broom.sweep));
    put(_id.watering, pose.watering, standard.Plus(plus.watering_Can));
    Plunger();
    put(_id.blow_Bubble, pose.blow_Bubble.action, blow.Right().Common(common.action.small));
    // Ready lies inside blow_Bubble, put just above, and replaces blow with inhale and a bottle of
    // its own.
    put(_id.blow_Bubble.ready, pose.blow_Bubble.ready,
        inhale.Layer(layer.middle.front).Right().Plus(plus.bottle_Bubble.blow_Bubble.side_Ready));
    Instruments();
    Weapons();
    Kendama();

    const auto& boards = plus.japanese_Reign_Title;
    Board(_id.japanese_Reign_Title.positive, pose.japanese_Reign_Title.positive, boards.positive);
    Board(_id.japanese_Reign_Title.opposite, pose.japanese_Reign_Title.opposite, boards.opposite);

    // The remote uses the same Plus value as the torch, so a change to plus.torch.action shows in
    // both. Its two states differ in the pose element alone.
    const Shape remote = standard.Layer(layer.front.front).Plus(plus.torch.action);
    put(_id.tv_Remote, pose.tv_Remote.standard[0], remote);
    put(_id.tv_Remote._2, pose.tv_Remote.standard[1], remote);
}

}  // namespace appearances
