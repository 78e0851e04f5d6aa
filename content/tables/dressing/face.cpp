// The faces: which parts each is made of.
#include <algorithm>

#include "character/dressing/face_ids.h"
#include "content/tables/dressing/kit.h"
#include "data/dressing/face_columns.h"
#include "face_names.h"

namespace {

using std::string;

constexpr auto& id = _Dressing::_id::face;
constexpr auto& part = _Dressing::_id::_face;
constexpr auto& eye = part.eyes;
constexpr auto& lip = part.mouth;
constexpr auto& arc = part.brow.arc;
constexpr auto& cheeks = part.face_Plus.rect;
constexpr auto& glasses = part.eyes_Parts.glasses;
// Cannot be 0, since 0 is a real id among noses, beards and the like. Eyes, mouth, brow and plus
// have an empty part of their own and do not need it.
constexpr int none = -1;

// One face as a set of part ids. The lists below often give eyes, mouth and brow by position, so
// these three must stay first and in this order; the named fields must follow the order of
// declaration as well.
struct Face {
    // This empty mouth still opens when a mood calls for it. The other one, lip.empty.empty, stays
    // away in every state and is what the masks use.
    int eyes = eye.empty, mouth = lip.empty.standard;
    int brow = part.brow.empty, plus = part.face_Plus.empty;
    int nose = none, beard = none, eyes_Parts = none, head_Parts = none;
    // Becomes the second coordinate of the eyes' position in the row; -0.5 and 0.5 shift them by
    // half a unit either way.
    float rise = 0;  // of the eyes
    int price = 0;
    const char* data_name = "";  // if not its path
};

// Short names for ids that the lists use again and again. All are eyes except small, which is a
// mouth.
constexpr int dot = eye.eyeball__Rect__1_1, two = eye.eyeball__Rect__1_2, two_half = eye.eyeball__Rect__1__2_5,
              three = eye.eyeball__Rect__1_3, shut = eye.eyeball__Rect__2_1,
              dotted = eye.eyeball__Rect__1_2___Socket__Top__Rect__1_1,
              ring = eye.eyeball__Rect__1_1___Socket__Circle__2, hoop = eye.eyeball__Rect__1_1___Socket__Circle__3,
              sidelong = eye.eyeball__Rect__1_2___Socket__Outside__Rect__1_2,
              downcast = eye.eyeball__Rect__1_1__Down___Socket__Outside__Rect__1_2,
              aside = eye.eyeball__Rect__1_1__Right___Socket__Rect__1_1__Left,
              glance = eye.eyeball__Rect__1_1__Left___Socket__Top__Rect__2_1, small = lip.rect._1_1;
// These leave the eyes in view, so a face that wears them also names its eyes. Shades and framed
// glasses cover them, and their faces keep the empty default.
constexpr auto& spectacles = glasses.eyes_Show.frame.inside;
constexpr auto& shades = glasses.eyes_Cover.no_Frame.standard;
constexpr auto& framed = glasses.eyes_Cover.frame.standard;

// In the order of their ids, up to the masks.
// clang-format off
constexpr Face bare[] = {
    // eyes alone
    {three}, {two_half}, {dot}, {eye.eyeball__Circle__2}, {eye.eyeball__Smile_A}, {eye.eyeball__Smile_B}, {shut},
    {eye.eyeball__Helpless_A}, {eye.eyeball__Hostility}, {eye.eyeball__Cross}, {eye.eyeball__Crossover},
    {ring}, {hoop}, {dotted},
    {eye.eyeball__Rect__1_5__1___Socket__Top__Rect__2_5__1},
    {eye.eyeball__Rect__1_1___Socket__Top__Rect__3_1},
    {eye.eyeball__Rect__1_1___Socket__Top__Rect__3_1__Outside},
    {glance},
    {eye.eyeball__Rect__1_1__Left___Socket__Top__Rect__3_1},
    {.eyes = eye.cat_3_2, .price = 1},
    {.eyes = eye.cat_4_3, .price = 2},
    {.eyes = eye.panda, .price = 5},
    {eye.eyeball__Rect__1_1___Tear},
    {eye.eyeball__Rect__2_1___Tear},
    {.eyes = eye.mario, .price = 2, .data_name = "eyes__plucky"},
    {eye.eyeball__Rect__1_3___Socket__Top__Rect__1_1},
    {.eyes = eye.fire, .price = 10},
    {.eyes = two, .eyes_Parts = spectacles.blue_Light},
    {.eyes = two, .eyes_Parts = spectacles.grey_30},
    {.eyes_Parts = shades.blue_Light},
    {.eyes_Parts = shades.grey_30},
    {.eyes_Parts = framed.blue_Light, .price = 1},
    {.eyes_Parts = framed.grey_30, .price = 1},
    {.eyes_Parts = glasses.eyes_Cover.flat.black, .price = 5},

    // with a mouth
    {three, small}, {two_half, lip.rect._2__1_5},
    {dot, small}, {dot, lip.rect._1_1__Upper}, {dot, lip.rect._3_1}, {dot, lip.rect._3_2},
    {eye.eyeball__Circle__2, small},
    {eye.eyeball__Smile_A, small}, {eye.eyeball__Smile_A, lip.rect._1_2},
    {eye.eyeball__Smile_B, small}, {eye.eyeball__Smile_B, lip.rect._2_1},
    {shut, lip.rect._2_1}, {eye.eyeball__Rect__2_5__1, lip.rect._2_1}, {shut, lip.rect._3_2},
    {eye.eyeball__Helpless_A, lip.rect._3_1}, {eye.eyeball__Helpless_A, lip.rect._3_2},
    {dot, lip.notch_Right._3_2},
    {eye.eyeball__Rect__1_1__Right_Outside, lip.smile._5__1_5},
    {two, lip.smile._7_2}, {dot, lip.smile._7_2},
    {eye.eyeball__Rect__1_5__2___Socket__Bottom__Rect__1_5__1, lip.sad._5_2},
    {eye.eyeball__Hostility, lip.rect._1_2},
    {.eyes = eye.emoji_Small, .mouth = lip.smile.asymmetry._4_2, .price = 2},
    {.eyes = eye.emoji_Large, .mouth = lip.notch_Right._3_5__2, .price = 5},
    {.eyes = eye.alien, .mouth = small, .price = 5},
    {ring, small}, {ring, lip.rect._2_1}, {hoop, small}, {hoop, lip.rect._3_1},
    {dotted, small},
    {eye.eyeball__Rect__1_2___Socket__Slant_Outside__2_2, small},
    {.eyes = eye.cat_3_2, .mouth = lip.cat._3_5__1, .price = 2},
    {.eyes = eye.cat_4_3, .mouth = small, .price = 2},
    {.eyes = eye.cat_4_3, .mouth = small, .brow = arc.inside._3_2__2_1, .rise = -0.5f, .price = 2},
    {dot, small, part.brow.rect._3_1__High_2},
    {glance, small, part.brow.rect._3_1__High_2},
    {eye.eyeball__Rect__1_1__Right_Inside___Socket__Top__Arc__3_2__2__2_5__1__Outside, lip.smile.asymmetry._4__1_5},
    {.eyes = eye.evil._3_2__Triangle, .mouth = lip.red._3_1, .price = 2},
    {.eyes = eye.evil._3_3__Cross, .mouth = lip.red._3_1, .price = 2},
    {.eyes = eye.evil._3_3__Evil, .mouth = lip.evil._5_1, .price = 5},
    {.eyes = eye.pumpkin, .mouth = lip.pumpkin._9_2, .price = 5},
    {.eyes = two, .mouth = lip.rect._3_1, .eyes_Parts = spectacles.blue_Light},
    {.eyes = two, .mouth = lip.rect._3_1, .eyes_Parts = spectacles.grey_30},
    {.mouth = lip.rect._2_1, .eyes_Parts = shades.blue_Light},
    {.mouth = lip.rect._2_1, .eyes_Parts = shades.grey_30},
    {.mouth = lip.rect._1_2, .eyes_Parts = framed.blue_Light, .price = 1},
    {.mouth = lip.rect._1_2, .eyes_Parts = framed.grey_30, .price = 1},
    {.eyes = eye.eyeball__Right__Slant_Inside__2_2, .mouth = lip.smile.asymmetry._3__1_5,
     .brow = arc.outside._2__1_5___1_5__2__0_5__Space_3, .eyes_Parts = part.eyes_Parts.monocle.grey, .price = 5},
    {.eyes = eye.eyeball__Trapezoid__Right__3_1, .mouth = lip.lip_Thick__3_2,
     .brow = arc.outside._3_5__1_5___2_5__2_5__1__Space_3, .eyes_Parts = glasses.heisei_Anchor.red, .price = 2,
     .data_name = "mouth__newsreader"},
    {.eyes = dot, .mouth = lip.rect._2_1, .plus = cheeks._1_1__Pink},
    {.eyes = dot, .mouth = lip.smile._5__1_5, .plus = cheeks._2_1__Pink},

    // with a nose
    {.eyes = three, .nose = part.nose.rect._1_1},
    {.eyes = eye.eyeball__Helpless_B, .nose = part.nose.rect._2_2},
    {.eyes = eye.skull, .nose = part.nose.rect._1_1__Skull, .rise = 0.5f, .price = 2},
    {.eyes = eye.sans, .mouth = lip.sans._7_2, .nose = part.nose.rect._1_1__Black, .rise = 0.5f, .price = 5,
     .data_name = "nose__embers"},

    // with a beard
    {.eyes = dot, .beard = part.beard.n_Solid__5_2},
    {.eyes = dot, .brow = arc.outside._3_2__2_1__Space_3, .beard = part.beard.n_Dent__5_3, .price = 1},

    // with something on the cheeks
    {.eyes = two_half, .plus = part.face_Plus.mole__Rect__1_1__Black},
    {.eyes = dot, .mouth = small, .plus = cheeks._1_1__Pink, .rise = -0.5f},
    {.eyes = dot, .mouth = small, .plus = cheeks._2_1__Pink, .rise = -0.5f},
    {.eyes = dotted, .mouth = small, .plus = cheeks._2_1__Pink},
};

// After the masks.
constexpr Face others[] = {
    {sidelong}, {downcast},
    {eye.eyeball__Rect__1_1___Socket__Large__Rect__2_3},
    {eye.eyeball__Rect__1_2__Down___Socket__Large__Rect__2_3},
    {eye.eyeball__Rect__1_1___Socket__Sharp__3_2},
    {aside},
    {.eyes = downcast, .brow = arc.inside._3_2__1_2},
    {.eyes = downcast, .brow = arc.inside._3_2__2_2},
    {.mouth = lip.empty.empty},
};
// clang-format on
static_assert(std::ssize(bare) == first_of(id.head_Parts));
// Stops the build when a face is added to the ids without a row here, or the reverse. It compares
// numbers and not order, so a new row must be put by hand at the place of its id.
static_assert(std::ssize(others) == count_of<Face_Ids> - first_of(id.other));

// The part whose path ends as the leaf's does, from the step `from` on.
int part_like(Paths parts, const string& group, const Leaf& leaf, std::size_t from) {
    // Swaps the front of the path for the group: with group "mask" and from 3, the steps
    // head_Parts, mask, x, y, z give "mask.y.z". The result has to be a name in parts, and its
    // position there is the id.
    string path = group;
    for (std::size_t at = from; at < leaf.steps.size(); ++at) path.append(".").append(leaf.steps[at]);
    return static_cast<int>(std::find(parts.begin(), parts.end(), path) - parts.begin());
}

// Builds a mask's face from its path instead of from a list, since the masks vary mainly in colour
// and cut. The tests run from top to bottom and whatever passes them all becomes the bamboo tube,
// so a new kind of mask needs its own test above the last return.
Face masked(const Leaf& leaf) {
    const auto head_part = [&](const string& group, std::size_t from) {
        return part_like(face_head_parts_names, group, leaf, from);
    };
    // Every mask takes the mouth that never shows, or a yawn or a sneeze would be drawn on top of
    // the cloth.
    const int no_mouth = lip.empty.empty;
    // The third step of the path is dropped on the way to the part's name, which is why the copy
    // starts at 3.
    if (leaf.under("head_Parts.mask")) return {.eyes = three, .mouth = no_mouth, .head_Parts = head_part("mask", 3)};
    // Goggles come with a cotton mask, so this face fills two places at once: the glasses in
    // eyes_Parts and the mask in head_Parts.
    if (leaf.has("goggle")) {
        // The cut is chosen here and the tint of the glass below: "slim" picks the frame, then
        // "black" picks the dark glass over the light one and raises the price from 0 to 2.
        const auto& lens = (leaf.has("slim") ? glasses.goggle.slim : glasses.goggle.standard).black;
        return {.eyes = two,
                .mouth = no_mouth,
                .eyes_Parts = leaf.has("black") ? lens.dark : lens.light,
                .head_Parts = head_part("mask.cotton", 3),
                .price = leaf.has("black") ? 2 : 0};
    }
    // The faces spell this gaz_Mask and the parts gas_Mask. The group handed to part_like replaces
    // the first two steps, so the two spellings never meet.
    if (leaf.has("gaz_Mask"))
        return {.eyes = two,
                .mouth = no_mouth,
                .eyes_Parts = part_like(face_eyes_parts_names, "gas_Mask", leaf, 2),
                .price = 1};
    // No eyes are given, so they stay empty behind this mask.
    if (leaf.has("plague_Doctor")) return {.mouth = no_mouth, .head_Parts = head_part("plague_Doctor", 2), .price = 2};
    return {.eyes = eye.emoji_Small,
            .mouth = no_mouth,
            .head_Parts = part.head_Parts.bamboo_Tube_Kamado_Nezuko,
            .price = 5,
            .data_name = "head_Parts__bamboo"};
}

// Ids fall into three runs: plain faces, masks, and the rest. The first run indexes bare directly;
// the last is counted from its own start, so the first id of id.other gets others[0]. The two
// assertions above keep both indexes within their lists.
Face face_of(const Leaf& leaf) {
    if (in(id.head_Parts, leaf.id)) return masked(leaf);
    return leaf.id < first_of(id.head_Parts) ? bare[leaf.id] : others[leaf.id - first_of(id.other)];
}

// The colours of one mask open out of one slot, and so do glasses.
Offer offer(const Leaf& leaf) {
    // Price and data name come from the same face that row_of turns into parts, so an entry in the
    // lists is the one place to change them.
    const Face face = face_of(leaf);
    string group;
    // Faces that are neither glasses nor masks keep an empty group.
    if (leaf.has("glasses")) group = "glasses";
    // Comes second so that it overrides "glasses". Under head_Parts.mask the kind of mask is the
    // fourth step, elsewhere under head_Parts it is the second.
    if (leaf.under("head_Parts")) group = leaf.steps[leaf.under("head_Parts.mask") ? 3 : 1];
    return {.group = group, .price = face.price, .data_name = face.data_name};
}

Dressing_Face row_of(const Leaf& leaf) {
    const Face face = face_of(leaf);
    // Splits the id into a flag and a number: none gives {false, 0}, while nose 0 gives {true, 0}.
    // The number is held at 0 or above even when the part is absent.
    const auto optional = [](int id) { return Dressing_Face::Optional{id != none, std::max(id, 0)}; };
    Dressing_Face row;
    row.eyes = {face.eyes, {0, face.rise}};
    row.brow = face.brow;
    row.face_Plus = face.plus;
    row.mouth = face.mouth;
    // Writes just the Optional half of eyes_Parts and leaves what else that member holds at its
    // defaults; the three parts below are assigned whole.
    static_cast<Dressing_Face::Optional&>(row.eyes_Parts) = optional(face.eyes_Parts);
    row.nose = optional(face.nose);
    row.beard = optional(face.beard);
    row.head_Parts = optional(face.head_Parts);
    // A slim mask is cut for the small head, so its icon shows that one.
    row.slot.head.sprite_Name = leaf.has("slim") ? "Small" : "Standard";
    // The last colour is the head's own in the icon, the same place that the colour tables fill.
    row.slot.head.colors.back() = color_of({"Skin", "3"});
    return row;
}

}  // namespace

void face_table() { sold_table(sold_faces, face_names, offer, row_of); }
