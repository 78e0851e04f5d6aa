/*
 * Holds the one table that gives each state its appearance, and the functions that write it.
 * Writing goes through pair, apart from change, which edits entries in place. The posture
 * functions often write a whole range and then overwrite single states in it, so the order of
 * their calls matters. appearance() has the families fill the table on its first call and from
 * then on only looks states up.
 */
#include "character/figure/appearances/shape.h"

namespace appearances {

namespace {
std::array<Shape, _id.number> table;
}

// Passing on only the first pose makes a range of one, which pair then repeats for each state.
void put(Ids States, Ids Pose, const Shape& shape) { pair(States, Pose.first, shape); }

void pair(Ids States, Ids Poses, const Shape& shape) {
    for (int S = States.first; S <= States.last; ++S) {
        table[S] = shape;
        // States 10 to 14 with poses 50 to 52 get 50, 51, 52, 52, 52. This must follow the copy
        // above, which would overwrite the pose.
        table[S].image_State = std::min(Poses.first + S - States.first, Poses.last);
    }
}

// Uses only the first id and counts on, so the states must lie in the order standard, shy,
// helpless. Helpless is made from the plain shape and has no blush.
void moods(Ids States, Ids Pose, const Shape& shape) {
    put(States.first, Pose, shape);
    put(States.first + 1, Pose, shape.Shy());
    put(States.first + 2, Pose, shape.Helpless());
}

void change(Ids States, Shape (Shape::*word)() const) {
    for (int S = States.first; S <= States.last; ++S) table[S] = (table[S].*word)();
}

// The hand swings forth and back, and the head turns with it.
void Slap__Exert(const Character__State__Id::Slap__Exert_& S, const Pose_Ids::Slap__Exert_& P, const Shape& Aside,
                 const Shape& Ahead) {
    // The first half looks aside except when ready, the second half the other way round. Each put
    // must follow its pair, which would otherwise cover the ready state again.
    pair(S._1, P._1, Aside);
    put(S._1.ready, P._1.ready, Ahead);
    pair(S._2, P._2, Ahead);
    put(S._2.ready, P._2.ready, Aside);
}

void Slap__Bear(const Character__State__Id::Slap__Bear_& S, const Pose_Ids::Slap__Bear_& P, const Shape& Aside,
                const Shape& Ahead) {
    // Runs through both halves in step, so states and poses must be listed in the same order.
    pair(S, P, Aside.Handprint());
    put(S._1._2, P._1._2, Ahead.Handprint());
    put(S._2._2, P._2._2, Ahead.Handprint());
}

void Slap(const Character__State__Id::Slap_& S, const Pose_Ids::Slap_& P) {
    Slap__Exert(S.exert, P.exert);
    Slap__Bear(S.bear, P.bear);
}

void Clapping(const Character__State__Id::Action_End_& S, Ids Poses, const Shape& shape) {
    put(S.action, Poses.first, shape.Off());
    put(S.end, Poses.last, shape.Off());
}

void Sneeze__End(const Character__State__Id::Sneeze_& S, const Pose_Ids::Sneeze_& P, const Shape& shape) {
    const Shape sneezed = shape.Strained().Layer(layer.front.front);
    put(S.action.action, P.action, sneezed);
    put(S.end.standard, P.end.middle, sneezed);
    // Walks states and poses in step from middle on, and the number of poses sets the length.
    for (int i = 0; i < count_of<decltype(P.end)>; ++i) put(S.end.middle + i, P.end.middle + i, sneezed);
}

void Eat(const Character__State__Id::Ready_Action_& S, const Pose_Ids::Ready_Actions_& P) {
    put(S.ready, P.ready, inhale.Common(common.stand));
    put(S.action, P.action, side.Jaw(jaw.eat).Right().Common(common.slant));
}

void Kiss(const Character__State__Id::Ready_Action_End_Combo_& S) {
    // Covers the whole group first; the ready state is then replaced by the pucker.
    pair(S, pose.kiss, lean_And_Kiss);
    put(S.ready, pose.kiss.ready, pucker);
}

Shape Reign_Title(int Held) {
    const Shape shown = front.Layer(layer.middle.front).Plus(Held);
    return in(plus.japanese_Reign_Title.positive, Held) ? shown.Right() : shown;
}

}  // namespace appearances

const Appearance& appearance(int S) {
    using namespace appearances;
    // A local static is initialised once, on the first call, and other threads wait until it is
    // done. A family must not call appearance() itself, since entering this initialisation again
    // is undefined.
    [[maybe_unused]] static const bool filled = [] {
        for (auto family : {Ground, Climbing, Air_And_Water, Hands, Held_Things, Seats, Furniture, Rides}) family();
        return true;
    }();
    return table[S];
}
