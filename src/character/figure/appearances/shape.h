/*
 * Describes, at compile time, how a figure looks in a state: its face, the turn of its head and
 * what it holds. A Shape is changed only by copying, so ready heads such as side or back can be
 * shared and extended by chains of words. The functions put, pair, moods and change write such
 * shapes into a table by state number. The families from Ground to Rides are run once, on the
 * first call of appearance(), before that table is read.
 */
#pragma once
#include "character/dressing/face.h"
#include "character/dressing/handheld.h"
#include "character/figure/appearance.h"
#include "character/poses/ids.h"

// The words in which the table of appearances is written: put(state, pose, side.Eyes(eyes.sleep).Plus(plus.trumpet)).
namespace appearances {

inline constexpr auto& eyes = face_Kinds.eyes.state;
inline constexpr auto& mouths = face_Kinds.mouth.state;
inline constexpr auto& beards = face_Kinds.beard.state;
inline constexpr auto& jaw = Character__State._mouth;
inline constexpr auto& common = _handheld.__state.common;
inline constexpr auto& plus = _handheld.__state.plus._id;
inline constexpr auto& layer = Character__State._handheld.depth;

// An appearance without its pose. Each word gives a copy that differs in one thing.
// clang-format off
struct Shape : Appearance {
    // Copies this shape, lets change edit the copy and returns it, so the shape it is called on
    // stays as it was. Words act from left to right and the last one to set a field wins:
    // side.Eyes(eyes.kiss).Asleep() sleeps.
    constexpr Shape With(auto change) const {
        Shape changed = *this;
        change(changed);
        return changed;
    }

    constexpr Shape Eyes(int State) const  { return With([=](Shape& s) { s.face.state.eyes = State; }); }
    constexpr Shape Mouth(int State) const { return With([=](Shape& s) { s.face.state.mouth = State; }); }
    constexpr Shape Beard(int State) const { return With([=](Shape& s) { s.face.state.beard = State; }); }
    constexpr Shape Jaw(int State) const   { return With([=](Shape& s) { s.mouth.state = State; }); }
    // Sets the offset and doesn't add to it, so up.Long() still gives 1 although up has used the
    // word already.
    constexpr Shape Long() const           { return With([](Shape& s) { s.head.upper_Position_Y_Offset = 1; }); }
    constexpr Shape No_Back_Hair() const   { return With([](Shape& s) { s.hair.back.enable = false; }); }

    // The face dresser hides the mouth piece for mouths._null, which leaves the opening to the
    // jaw. A Mouth() later in the chain brings the piece back.
    constexpr Shape Open(int State) const { return Jaw(State).Long().Mouth(mouths._null); }  // seen from the side
    constexpr Shape Gasp() const          { return Beard(beards.horizontal).Mouth(mouths.horizontal); }
    constexpr Shape Gape() const          { return Long().Beard(beards.vertical).Mouth(mouths.vertical); }
    constexpr Shape Dazed() const         { return Eyes(eyes.tumble).Gasp(); }
    constexpr Shape Asleep() const        { return Eyes(eyes.sleep); }
    constexpr Shape Strained() const      { return Eyes(eyes.defecate); }
    constexpr Shape Helpless() const      { return Eyes(eyes.tumble).Mouth(mouths.piss); }
    // Shy and Handprint fill different halves of face_Plus, so one shape can bear both marks. Both
    // set the eyes too, and there the later word wins.
    constexpr Shape Shy() const {
        return Eyes(eyes.shy).With([](Shape& s) { s.face.state.face_Plus.upper = Character__State._face_Plus.upper.shy; });
    }
    constexpr Shape Handprint() const {
        // As a constexpr local it can be read inside the lambda without being captured.
        constexpr int handprint = Character__State._face_Plus.lower.handprint;
        return Eyes(eyes.tear).With([](Shape& s) { s.face.state.face_Plus.lower = handprint; });
    }

    // The thing in the hand.
    constexpr Shape Off() const           { return With([](Shape& s) { s.handheld.enable = false; }); }
    constexpr Shape Layer(int Kind) const { return With([=](Shape& s) { s.handheld.depth = Kind; }); }
    constexpr Shape On(int Pivot) const   { return With([=](Shape& s) { s.handheld.pivot = Pivot; }); }
    constexpr Shape Right() const         { return On(Character__State._handheld.pivot.arm_Right); }
    // Common and Plus both end in Held, which replaces type and id together, so the last of them
    // decides what is held. None of them touches enable: after Off() the thing stays hidden
    // whatever id follows.
    constexpr Shape Common(int Id) const  { return Held(_handheld.__state.type.common, Id); }
    constexpr Shape Plus(int Id) const    { return Held(_handheld.__state.type.plus, Id); }
    constexpr Shape Idle() const          { return Layer(layer.middle.middle).Common(common.idle); }
    constexpr Shape Held(int Type, int Id) const { return With([=](Shape& s) { s.handheld.state = {Type, Id}; }); }

    // On a tile it is drawn among the tiles: over their front layer, or behind it.
    constexpr Shape On_Tile() const { return With([](Shape& s) { s.depth = Character__State._depth.front.front; }); }
    // On_Tile and In_Tile write the same field, so only the later one counts. Figure_Depths::World
    // has a separate set of depths for each of these two kinds and uses the standard set for other
    // kinds.
    constexpr Shape In_Tile() const { return With([](Shape& s) { s.depth = Character__State._depth.front.back; }); }
};
// clang-format on

// The ways in which a head is turned.
constexpr Shape Head(int Skull, int Hair, int Hat, int Parts, int Direction, Vec2 Lamp) {
    // What isn't set below keeps the defaults of Appearance. Lamp is the root position of
    // hat_Trilinear and moves with the view: {2.5, 3.5} for standard, {6, 3.5} for side.
    Shape shape;
    shape.head.state = Skull;
    shape.hair.state = Hair;
    shape.hat.state = Hat;
    shape.face.state.head_Parts = Parts;
    shape.face.direction = Direction;
    shape.hat_Trilinear = {.enable = true, .position_Root = Lamp, .front = true};
    return shape;
}

inline constexpr auto& heads = Character__State._head;
inline constexpr auto& hairs = Character__State._hair;
inline constexpr auto& hats = Character__State._hat;
inline constexpr auto& parts = face_Kinds.head_Parts.state;
inline constexpr auto& facing = face_Kinds.direction;

inline constexpr Shape standard =
    Head(heads.standard, hairs.standard, hats.standard, parts.standard, facing.standard, {2.5f, 3.5f});
inline constexpr Shape down =
    Head(heads.standard_Down, hairs.standard, hats.standard_Down, parts.standard, facing.standard, {2.5f, 3.5f});
inline constexpr Shape up =
    Head(heads.standard_Up, hairs.standard_Up, hats.standard_Up, parts.standard_Up, facing.standard, {1.5f, 3})
        .Long()
        .With([](Shape& s) {
            // Long() has shifted the upper head by 1, so hair, hat and upper face take the same 1
            // to stay in line with it. The lower face has its own offset of 2.
            s.hair.position_Y_Offset = s.hat.position_Y_Offset = s.face.upper_Position_Y_Offset = 1;
            s.face.lower_Position_Y_Offset = 2;
        });
// Brings its own mouth and puts the back hair in front, and shapes built from side inherit both
// unless a later word replaces them.
inline constexpr Shape side =
    Head(heads.side, hairs.side, hats.side, parts.side, facing.side, {6, 3.5f}).Mouth(mouths.side).With([](Shape& s) {
        s.hair.back.depth = hairs._back._depth.front;
    });
inline constexpr Shape front = Head(heads.front, hairs.front, hats.front, parts.front, facing.front, {0, 3.5f});
inline constexpr Shape front_Down =
    Head(heads.front_Down, hairs.front_Down, hats.front_Down, parts.front, facing.front, {0, 3.5f});

// With the face disabled, Character__Sprite__Face::Refresh switches off the roots of face and
// masks and skips the dressing, so eyes or a mouth chosen on a back shape aren't applied.
constexpr void Turn_Away(Shape& s) {
    s.hair.back.depth = hairs._back._depth.middle;
    s.face.enable = s.hat_Trilinear.front = false;
}
inline constexpr Shape back =
    Head(heads.back, hairs.back, hats.back, parts.back, facing.front, {0, 3.5f}).With(Turn_Away);
inline constexpr Shape back_Up =
    Head(heads.back_Up, hairs.back_Up, hats.back_Up, parts.back, facing.front, {0, 6}).With(Turn_Away);

inline constexpr Shape kiss = side.Eyes(eyes.kiss).Mouth(mouths._null);
inline constexpr Shape pucker = side.Open(jaw.open_2).Eyes(eyes.kiss).Common(common.stand);
// Starts from kiss and so keeps its eyes and missing mouth. Right() and Common() set different
// fields and could change places.
inline constexpr Shape lean_And_Kiss = kiss.Right().Common(common.slant);
inline constexpr Shape inhale = side.Open(jaw.open_3);
inline constexpr Shape blow = side.Asleep().Mouth(mouths._null);

// A state, or all of a group.
struct Ids {
    // Both ends are included, so a single id has first equal to last.
    int first, last;
    // Left implicit so that an id or a whole group can be passed straight to put or pair. The
    // writers go through each number from first to last, so a group's ids must be consecutive,
    // with no foreign state between them.
    template <class Group>
    constexpr Ids(const Group& group) : first(first_of(group)), last(last_of(group)) {}
};

void put(Ids States, Ids Pose, const Shape&);    // all take the first of the poses
void pair(Ids States, Ids Poses, const Shape&);  // one pose each, in order; those left over take the last
void moods(Ids Standard_Shy_Helpless, Ids Pose, const Shape&);
// Edits what the table already holds, so it must come after the put or pair that wrote these
// states. It takes words without arguments, such as &Shape::Off.
void change(Ids States, Shape (Shape::*word)() const);

// What is done alike in many postures. The shapes are those of the head as it looks aside and ahead.
void Slap__Exert(const Character__State__Id::Slap__Exert_&, const Pose_Ids::Slap__Exert_&,
                 const Shape& Aside = side.Off(), const Shape& Ahead = standard.Off());
// The defaults differ from those of Slap__Exert: there the held thing is switched off, here it
// stays as side and standard have it.
void Slap__Bear(const Character__State__Id::Slap__Bear_&, const Pose_Ids::Slap__Bear_&, const Shape& Aside = side,
                const Shape& Ahead = standard);
void Slap(const Character__State__Id::Slap_&, const Pose_Ids::Slap_&);
void Clapping(const Character__State__Id::Action_End_&, Ids Poses, const Shape&);
void Sneeze__End(const Character__State__Id::Sneeze_&, const Pose_Ids::Sneeze_&, const Shape&);
void Eat(const Character__State__Id::Ready_Action_&, const Pose_Ids::Ready_Actions_&);
void Kiss(const Character__State__Id::Ready_Action_End_Combo_&);  // standing
Shape Reign_Title(int Held);

// appearance() runs these in the order given here, so where two write the same state the later one
// stays. A new family must also be added to the list there, or it won't be run.
void Ground();
void Climbing();
void Air_And_Water();
void Hands();
void Held_Things();
void Seats();
void Furniture();
void Rides();

}  // namespace appearances
