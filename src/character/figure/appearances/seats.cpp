/*
 * Matches sitting, kneeling and reclining states with a pose and a Shape. Seated holds what all
 * seats but reclining share; Sideways adds to it for the side seat and for kneeling, and the
 * function for each seat then puts its own idles, sneezes and boards. Seats() runs them all and
 * finally changes every state in those branches to lie on the tile, so a new seat needs a place in
 * both steps.
 */
#include "character/figure/appearances/shape.h"

// Sitting, kneeling and reclining.
namespace appearances {

namespace {

// The usual start for a figure seen from the side; it is const, so each use derives a new shape
// from it.
constexpr Shape in_Tile = side.Layer(layer.tile);
constexpr auto& tissue = plus.tissue.sneeze;
constexpr auto& boards = plus.japanese_Reign_Title;

void Board(const Character__State__Id::Up_Down_& S, const Pose_Ids::Up_Down_& P, const auto& Held) {
    put(S.up, P.up, Reign_Title(Held.up));
    put(S.down, P.down, Reign_Title(Held.down));
}

// For seats with both a positive and an opposite board. The side seat has up and down directly in
// its branch, so it calls Board itself with the positive ones.
void Boards(const auto& S, const auto& P) {
    Board(S.positive, P.positive, boards.positive);
    Board(S.opposite, P.opposite, boards.opposite);
}

// What is the same on every seat; the shape is that of the head at rest.
void Seated(const auto& S, const auto& P, const Shape& Head, const Shape& Whistle) {
    Clapping(S.clapping, P.clapping, Head);
    Slap(S.slap, P.slap);
    put(S.drink.standard.action, P.drink.standard.action,
        side.Asleep().Layer(layer.middle.middle).Plus(plus.drink.action));
    put(S.drink.clink, P.drink.clink.action, side.Layer(layer.middle.middle).Plus(plus.drink.ready));
    put(S.blow_Bubble, P.blow_Bubble.action, blow.Common(common.action.small));
    put(S.whistle.action, P.whistle, Whistle.Layer(layer.front.front).Strained());
    put(S.whistle.end, P.whistle, Whistle.Layer(layer.front.front));
}

// What is the same on a seat seen from the side and on a cushion.
void Sideways(const auto& S, const auto& P) {
    Seated(S, P, side, side.Right().Plus(plus.whistle.side));
    pair(S.rock_Paper_Scissors, P.rock_Paper_Scissors, side.Off());
    put(S.smell_Flower, P.smell_Flower, side.Asleep().Plus(plus.smell_Flower.side));
    put(S.drink.standard.ready, P.drink.standard.ready, in_Tile.Plus(plus.drink.ready));
    put(S.drink.clink.ready, P.drink.clink.ready, in_Tile.Plus(plus.drink.ready));

    // One shape serves the sneeze and both endings, and just the poses differ. The upward ending
    // lies inside end, so it is put last.
    const Shape sneezed = side.Strained().Layer(layer.front.front).Plus(tissue.standard.action);
    put(S.sneeze.action.action, P.sneeze.action, sneezed);
    put(S.sneeze.end, P.sneeze.end.down, sneezed);
    put(S.sneeze.end.up, P.sneeze.end.up, sneezed);

    pair(S.slash, P.slash, in_Tile.Plus(plus.slash.down.action));
    // Ready replaces what the pair has put on the slash branch, with its own pose and Plus value.
    put(S.slash.ready, P.slash.ready, in_Tile.Plus(plus.slash.down.ready));
    pair(S.gun_Shoot, P.gun_Shoot, in_Tile.Plus(plus.gun_Shoot.front));
}

void Sit__Side() {
    const auto& S = _id.sit.side;
    const auto& P = pose.sit.side;
    Sideways(S, P);
    moods(S.idle, P.standard.idle, in_Tile.Common(common.sit.side.standard));
    put(S.jump, P.standard.jump, side.Right().Common(common.sit.side.jump));
    put(S.action, P.standard.action, side.Right().Common(common.action.large));
    Eat(S.eat, P.eat);
    put(S.sneeze.action.ready, P.sneeze.ready,
        side.Eyes(eyes.sneeze).Layer(layer.front.front).Plus(tissue.standard.ready));
    put(S.blow_Bubble.ready, P.blow_Bubble.ready,
        inhale.Layer(layer.middle.front).Right().Plus(plus.bottle_Bubble.blow_Bubble.side_Ready));
    Board(S.japanese_Reign_Title, P.japanese_Reign_Title, boards.positive);
}

void Sit__Front() {
    const auto& S = _id.sit.front;
    const auto& P = pose.sit.front;
    // Shared by idling, drinking and sneezing from the front, each of which adds its own parts.
    const Shape facing_Us = front.Layer(layer.front.front);
    Seated(S, P, front, front.Plus(plus.whistle.front));
    moods(S.idle, P.standard.idle, facing_Us.Common(common.sit.front.standard));
    put(S.jump, P.standard.jump, standard.Layer(layer.front.front).Common(common.sit.front.standard));
    put(S.action, P.standard.action, standard.Common(common.action.large));
    pair(S.kiss, P.kiss, kiss.Layer(layer.front.front).Common(common.sit.front.kiss));
    pair(S.rock_Paper_Scissors, P.rock_Paper_Scissors, standard.Off());
    put(S.smell_Flower, P.smell_Flower, front.Asleep().Plus(plus.smell_Flower.front));

    const Shape cup = side.Layer(layer.middle.middle).Plus(plus.drink.ready);
    // Both views of a raised cup use one pose; whether the drinker faces front or side is decided
    // by the shape alone.
    put(S.drink.standard.ready.front, P.drink.standard.ready, facing_Us.Plus(plus.drink.ready));
    put(S.drink.standard.ready.side, P.drink.standard.ready, cup);
    put(S.drink.clink.ready, P.drink.clink.ready, cup);

    put(S.sneeze.action.ready, P.sneeze.ready,
        facing_Us.Gape().Eyes(eyes.sneeze).Mouth(mouths.sneeze).Plus(tissue.standard.ready));
    // The ready state is not covered by this shape and is put above, with Gape and a different
    // tissue value.
    Sneeze__End(S.sneeze, P.sneeze, front.Plus(tissue.sit_Front.action));
    put(S.blow_Bubble.ready, P.blow_Bubble.ready, inhale.Layer(layer.middle.front).Common(common.action.small));
    pair(S.slash, P.slash, standard.Plus(plus.slash.down.action));
    put(S.slash.ready, P.slash.ready, standard.Plus(plus.slash.sit_Front_Ready));
    pair(S.gun_Shoot, P.gun_Shoot, standard.Layer(layer.front.front).Plus(plus.gun_Shoot.front));
    Boards(S.japanese_Reign_Title, P.japanese_Reign_Title);
}

void Kneel() {
    const auto& S = _id.kneel;
    const auto& P = pose.kneel;
    Sideways(S, P);
    moods(S.idle, P.idle, in_Tile.Common(common.kneel));
    put(S.sleep, P.sleep, in_Tile.Asleep().Common(common.kneel));
    put(S.action, P.action, in_Tile.Right().Common(common.action.large));
    // Eating on the knees uses the same poses as eating from a tile in the empty-handed states.
    Eat(S.eat, pose.eat__Tile);
    pair(S.together, P.together, side.Asleep());
    put(S.sneeze.action.ready, P.sneeze.ready, in_Tile.Open(jaw.open_2).Eyes(eyes.sneeze).Plus(tissue.standard.ready));
    put(S.blow_Bubble.ready, P.blow_Bubble.ready, inhale.Common(common.action.small));
    Boards(S.japanese_Reign_Title, P.japanese_Reign_Title);
    // Kowtow is a branch of its own beside kneel, which is why Seats() has to list it separately.
    pair(_id.kowtow, pose.kowtow, side.Asleep().Off());
}

// Sleeping keeps the pose of resting in both views. Seen from the front, the shape also changes
// from front to front_Down.
void Recline() {
    const auto& S = _id.recline;
    moods(S.side.idle, pose.recline.side, side.Off());
    put(S.side.sleep, pose.recline.side, side.Asleep().Off());
    moods(S.front.idle, pose.recline.front, front.Off());
    put(S.front.sleep, pose.recline.front, front_Down.Asleep().Off());
}

}  // namespace

void Seats() {
    Sit__Side();
    Sit__Front();
    Kneel();
    Recline();
    // This must come last, since change alters shapes that the four calls above have put. The
    // branches have different types, and Ids(...) gives them the single type that a braced list
    // needs.
    for (const Ids all : {Ids(_id.sit), Ids(_id.kneel), Ids(_id.kowtow), Ids(_id.recline)})
        change(all, &Shape::On_Tile);
}

}  // namespace appearances
