#include "character/figure/appearances/shape.h"

// In beds, bathrooms and hiding places, and at instruments.
namespace appearances {

namespace {

void Bed() {
    put(_id.sleep.side.action, pose.sleep.side.action, side.Asleep().Right().Common(common.action.large));
    const auto lie = [](const auto& states, int Img, const Shape& Awake, const Shape& Sleeping) {
        moods(states, Img, Awake.Off());
        put(states.standard, Img, Sleeping.Asleep().Off());
    };
    lie(_id.sleep.side.idle, pose.sleep.side.standard, side, side);

    const auto& S = _id.sleep.front;
    const auto& P = pose.sleep.front;
    lie(S._front.idle, P.standard, front, front_Down);
    put(S._front.focus, P.focus, front.Off());
    lie(S.side.idle, P.standard, side, side);
    put(S.side.focus, P.focus, side.Off());
    put(S.side.action.up, P.action.up, side.Off());
    put(S.side.action.down, P.action.down, side.Off());
    put(S.roll, P.standard, front_Down.Asleep().Off());
    pair(S.kiss, P.kiss, kiss.Off());
    Slap(S.slap, P.slap);
    change(_id.sleep, &Shape::No_Back_Hair);
    change(_id.sleep, &Shape::On_Tile);
}

void Tissue(const auto& S, const auto& P, const Shape& shape, int Held) {
    const Shape wiping = shape.Layer(layer.front.front).Plus(Held);
    put(S.brush, P.up, wiping);
    put(S.up, P.up, wiping);
    put(S.down, P.down, wiping);
    put(S.drop, P.drop, shape.Off());
}

void Toilet__Side() {
    const auto& S = _id.defecate.side;
    const auto& P = pose.defecate.side;
    const auto& seat = pose.sit.side.standard;
    moods(S.idle, seat.idle, side.Layer(layer.tile).Common(common.sit.side.standard));
    put(S.piss, P.piss, side.Asleep().Common(common.defecate.side.action));
    put(S.action, P.action, side.Strained().Common(common.defecate.side.action));
    put(S.end, seat.jump, side.Open(jaw.open_2).Common(common.sit.side.jump));
    put(S.tissue.get, seat.action, side.Right().Common(common.action.large));
    Tissue(S.tissue, P.tissue, side, plus.tissue.defecate.side);
}

void Toilet__Front() {
    const auto& S = _id.defecate.front;
    const auto& P = pose.defecate.front;
    const auto& seat = pose.sit.front.standard;
    const Shape busy = front.Layer(layer.front.front).Common(common.defecate.front.action);
    moods(S.idle, seat.idle, busy.Common(common.sit.front.standard));
    put(S.piss, P.piss, busy.Asleep().Mouth(mouths.piss));
    put(S.action, P.action, busy.Strained().Mouth(mouths.defecate));
    put(S.end, P.end, busy.Gape().Common(common.defecate.front.end));
    put(S.tissue.get, seat.action, standard.Common(common.action.large));
    Tissue(S.tissue, P.tissue, front_Down, plus.tissue.defecate.front);
}

// Who stands on wet ground does not reel a second time.
void Slapped_When_Wet(const Character__State__Id::Slap__Bear_& S, Pose_Ids::Slap__Bear_ P, const Shape& Aside,
                      const Shape& Ahead) {
    P._2._2 = P._2._1;
    Slap__Bear(S, P, Aside, Ahead);
}

constexpr Shape bathing = standard.Off();

void Bathtub__Down() {
    const auto& S = _id.bathtub.down;
    const auto& P = pose.bathtub.down;
    moods(S.idle, P.idle, bathing);
    moods(S.lie, P.lie[1], side.Off());
    put(S.sleep, P.lie[0], side.Asleep().Off());
    put(S.switch_, P.switch_, bathing);
    put(S.splash_Water.standard, P.splash_Water.standard, bathing);
    put(S.splash_Water.side, P.splash_Water.side, bathing);
    put(S.splash_Water.bear.action, P.splash_Water.bear, bathing.Strained());
    put(S.splash_Water.bear.end, P.idle, bathing.Strained());
    put(S.roll, P.idle, bathing);
    pair(S.kiss, P.kiss, kiss.Off());
    Slap(S.slap, P.slap);
    change(S, &Shape::No_Back_Hair);
}

void Bathtub__Stand() {
    const auto& S = _id.bathtub.stand;
    const auto& P = pose.bathtub.stand;
    moods(S.idle, P.idle, bathing);
    put(S.switch_, P.switch_, bathing);
    put(S.splash_Water, P.splash_Water.ready, bathing);
    put(S.splash_Water.bear.action, P.splash_Water.bear.standard[0], bathing.Strained());
    put(S.splash_Water.bear.end, P.splash_Water.bear.standard[2], bathing.Strained());
    put(S.look_Up, P.idle, up);
    put(S.action_Up, P.action.up, back_Up.Right().Common(common.action.large));
    put(S.kiss.ready, P.kiss.ready, pucker);
    pair(S.kiss.action.stand, P.kiss.action.stand, lean_And_Kiss);
    pair(S.kiss.action.down, P.kiss.action.down, lean_And_Kiss);
    Slap__Exert(S.slap.exert, P.slap.exert);
    Slapped_When_Wet(S.slap.bear, P.slap.bear.standard, side.Idle(), standard.Idle());
}

void Bathtub() {
    const auto& S = _id.bathtub;
    const int head_Up = pose.bathtub.down.head_Up;
    put(S.climb.in_, pose.bathtub.climb.in_, back_Up.Right().Common(common.walk.back));
    put(S.climb.out_, head_Up, bathing);
    put(S.to.stand, head_Up, bathing.No_Back_Hair());
    put(S.to.down, head_Up, bathing);
    Bathtub__Down();
    Bathtub__Stand();
    change(S, &Shape::In_Tile);
    change(S.climb.in_, &Shape::On_Tile);
}

void Shower() {
    const auto& S = _id.shower;
    const auto& P = pose.shower;
    moods(S.standard.idle, pose.idle.standard, standard.Idle());
    put(S.standard.action, P.action, standard.Idle());
    pair(S.standard.switch_, P.switch_.standard, Shape{}.Common(common.action.large));
    Slapped_When_Wet(S.standard.slap.bear, pose.slap.bear.standard, side.Idle(), standard.Idle());

    const Shape away = back.Right().Common(common.walk.back), aside = side.Right().Common(common.walk.back);
    put(S.back.idle, P.back.idle, away);
    put(S.back.action, P.back.action, away);
    pair(S.back.switch_, P.back.switch_.standard, back.Off());
    Slapped_When_Wet(S.back.slap.bear, P.back.slap.bear.standard, aside, aside);

    Kiss(S.kiss);
    Slap__Exert(S.slap.exert, pose.slap.exert);
    change(S, &Shape::In_Tile);
}

constexpr Shape Peeping(const Shape& shape) { return shape.On_Tile().No_Back_Hair().Off(); }

void Tent() {
    const auto crawl = [](const auto& tent) {
        put(tent.in_, pose.crawl.back, back.No_Back_Hair().Off());
        put(tent.out_, pose.crawl.front, front.No_Back_Hair().Off());
        put(tent.hide, pose.hide, {});
    };
    const auto peep = [](const auto& looks, const auto& poses) {
        moods(looks.middle, poses.right, Peeping(front));
        moods(looks.left, poses.left, Peeping(standard));
        moods(looks.right, poses.right, Peeping(standard));
    };
    const auto& P = pose.tent.head;
    const auto& small = _id.tent.small;
    crawl(small);
    put(small.head.middle, P.middle.right, Peeping(front));
    put(small.head.left, P.middle.left, Peeping(standard));
    put(small.head.right, P.middle.right, Peeping(standard));

    const auto& S = _id.tent.middle.head;
    crawl(_id.tent.middle);
    peep(S.middle.idle, P.middle);
    peep(S.left.idle, P.left);
    peep(S.right.idle, P.right);
    pair(S.middle.kiss, P.middle, Peeping(kiss));
    put(S.left.kiss, P.left.right, Peeping(kiss));
    put(S.left.kiss.action, pose.tent.kiss.left, Peeping(kiss));
    put(S.right.kiss, P.right.left, Peeping(kiss));
    put(S.right.kiss.action, pose.tent.kiss.right, Peeping(kiss));
}

void Hiding_Places() {
    put(_id.armoire, pose.hide, {});
    put(_id.armoire.climb, pose.special.climb.up, back_Up.Right().Common(common.walk.back));
    put(_id.armoire.ready, pose.armoire.ready, front.Layer(layer.front.front));
    change(_id.armoire, &Shape::On_Tile);

    const auto coffin = [](const auto& states, const auto& poses, const Shape& shape) {
        put(states, poses, shape.Asleep().Off());
        put(states.close, pose.hide, shape.Asleep().Off());
    };
    coffin(_id.coffin.vertical, pose.coffin.vertical, front.On_Tile());
    coffin(_id.coffin.horizontal, pose.coffin.horizontal, side.In_Tile());
    pair(_id.coffin.horizontal.climb, pose.special.climb, back_Up.Off().On_Tile());
    Tent();
}

void Instruments() {
    const Shape away = back.Off().On_Tile(), aside = side.Off().On_Tile();
    const auto piano = [](const auto& states, const auto& poses, const Shape& shape) {
        put(states, poses[0], shape);
        put(states._2, poses[1], shape);
    };
    piano(_id.piano.front, pose.piano.front, away);
    piano(_id.piano.side, pose.piano.side, aside);

    // At rest, then a strike of two poses for each hand or drum.
    const auto strikes = [&](Ids states, Ids poses) {
        put(states.first, poses.first, away);
        for (int i = 0; i < states.last - states.first; ++i) put(states.first + 1 + i, poses.first + 1 + 2 * i, away);
    };
    strikes(_id.vibraphone, pose.vibraphone);
    strikes(_id.piano_Glass, pose.piano_Glass);
    strikes(_id.drum_Kit, pose.drum_Kit);
    pair(_id.temple_Block, pose.temple_Block, aside.Asleep());
    pair(_id.taiko, pose.taiko, back_Up.Off().On_Tile());
}

}  // namespace

void Furniture() {
    Bed();
    Toilet__Side();
    Toilet__Front();
    change(_id.defecate, &Shape::On_Tile);
    Bathtub();
    Shower();
    put(_id.swing, pose.swing, front.Off().On_Tile());
    put(_id.rocking_Horse, pose.animal._2.side.idle, side.Off().On_Tile());
    Hiding_Places();
    put(_id.tourist_Train.standard, pose.tourist_Train.standard,
        standard.On(Character__State._handheld.pivot.body).Common(common.tourist_Train).On_Tile());
    put(_id.tourist_Train.action, pose.tourist_Train.action, standard.Common(common.action.large).On_Tile());
    Instruments();
}

}  // namespace appearances
