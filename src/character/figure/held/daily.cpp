// The things of the household whose look depends on what is done with them.
#include "character/dressing/colors/broom.h"
#include "character/dressing/colors/plunger.h"
#include "character/dressing/colors/shoe.h"
#include "character/dressing/colors/umbrella.h"
#include "character/figure/held/parts.h"
#include "character/states/term.h"

namespace {

using Self = Character__Sprite__Handheld__Setup;
using namespace asked;

// A soft or a coloured broom.
struct Broom {
    std::string_view stem;
    colors::Tints<2> stick, brush;

    // A hard broom must not come here, as any item that is not soft is looked up in the coloured
    // table. The tables differ in order: a soft row holds two stick tints and then two for the
    // brush, a coloured row two for the brush and then one for the stick, whose other tint is
    // common to all coloured brooms.
    explicit Broom(int I) {
        if (Held_Item::Broom__Soft(I)) {
            const auto& tints = colors::soft_broom[I - first_of(Held_Item::id.broom.soft)];
            stem = "Broom_Soft";
            stick = {tints[0], tints[1]};
            brush = {tints[2], tints[3]};
        } else {
            const auto& tints = colors::color_broom[I - first_of(Held_Item::id.broom._color)];
            stem = "Broom_Color";
            stick = {colors::color_broom_stick, tints[2]};
            brush = {tints[0], tints[1]};
        }
    }
};

void Broom__Standard(const Holding& h) {
    if (Held_Item::Broom__Hard(h.id))
        return Held_Parts(h.image, h.id, "Broom_Hard_Standard").layers({Color{}, Color{}});
    const Broom broom(h.id);
    Held_Parts parts(h.image, h.id, broom.stem, "_Standard");
    // A soft stick is three parts, with the outer two in the same tint. A coloured one is four,
    // named _Back_1 to _Back_4, with its two tints in turn.
    if (Held_Item::Broom__Soft(h.id)) parts.layers({broom.stick[0], broom.stick[1], broom.stick[0]}, "_Back");
    else
        for (int layer = 0; layer < 4; ++layer) parts.add("_Back", broom.stick[layer % 2], layer + 1);
    parts.layers(broom.brush, "_Front");
    // After four stick parts the brush is parts 4 and 5. The shift has to follow the adding,
    // because add puts a part back at the origin.
    if (Held_Item::Broom__Color(h.id) && !fly.Broom_Fly(h.state))
        for (const int brush : {4, 5}) parts[brush].at({0, 1});
}

// Seen at a slant, its brush is behind the rider and its stick in front.
void Broom__Turn(const Holding& h) {
    if (Held_Item::Broom__Hard(h.id)) return Held_Parts(h.image, h.id, "Broom_Hard_Turn").layers({Color{}, Color{}});
    const Broom broom(h.id);
    Held_Parts(h.image, h.id, broom.stem, "_Turn")
        .layers({broom.brush[0], broom.brush[1], broom.stick[0], broom.stick[1]});
}

void Broom__Fly(const Holding& h) {
    if (Held_Item::Broom__Hard(h.id)) {
        Held_Parts(h.image, h.id, "Broom_Hard_Fly").add("");
        return;
    }
    const Broom broom(h.id);
    Held_Parts(h.image, h.id, broom.stem, "_Fly")
        .layers({broom.stick[0], broom.stick[1], broom.brush[0], broom.brush[1]});
}

}

// The order of the tests matters: sweeping comes first, then the flying views, and the upright
// view is for states outside the flight actions. In the remaining flight actions the broom is
// rebuilt when another item was built last; otherwise its present pictures are kept.
void Hold_Broom(const Holding& h) {
    if (held.Broom_Sweep(h.state)) Self::Broom__Sweep(h.image, h.id, held.Broom_Sweep__Action(h.state) ? 1 : 4);
    else if (fly.Broom_Fly__Move__Side(h.state)) Broom__Fly(h);
    else if (fly.Broom_Fly__Sprite__Standard(h.state)) Broom__Turn(h);
    else if (!fly.Broom_Fly__Action(h.state)) Broom__Standard(h);
    else if (h.image.handheld.item != h.id) Broom__Turn(h);  // else it stays as it was in the flight
}

void Self::Broom__Sweep(Player__Image& Image, int I, int Step) {
    if (!Held_Item::Broom(I)) return;
    if (Held_Item::Broom__Hard(I)) {
        Held_Parts(Image, I, "Broom_Hard_Sweep").add("", {}, Step);
        return;
    }
    const Broom broom(I);
    const int stick = Step < 4 ? Step : 2;  // at rest it stands as in the middle of a sweep
    Held_Parts parts(Image, I, broom.stem, "_Sweep");
    // Step 4 joins the brush picture _Back_Back_4 to the stick picture _Front_Back_2.
    parts.add("_Back_Back", broom.brush[0], Step);
    parts.add("_Back_Front", broom.brush[1], Step);
    parts.add("_Front_Back", broom.stick[0], stick);
    parts.add("_Front_Front", broom.stick[1], stick);
}

// Both the choice of picture here and the order of the layers in depth.cpp ask this, so a state
// added to the list changes the two together.
bool Self::Term__Shoe__Front(int S) {
    static const States front =
        under(_id.shoe.hit.ground.action, _id.shoe.hit.ground.end, _id.shoe.hit.back.up.ready,
              _id.shoe.hit.back.up.combo, _id.shoe.hit.back.down.ready, _id.shoe.hit.back.down.combo);
    return front(S);
}

void Hold_Shoe(const Holding& h) {
    const auto& tints = colors::shoe[Held_Item::Shoe__Color(h.id)];
    // From below, each kind of shoe has the same two-part picture, so this comes before the kinds
    // are told apart.
    if (held.Shoe__Hit__Ground__Ready(h.state) || held.Shoe__Hit__Ground__Combo(h.state))
        return Held_Parts(h.image, h.id, "Shoe_Bottom").layers({tints[0], tints[1]});

    const std::string_view view = Self::Term__Shoe__Front(h.state) ? "_Front"
                                  : held.Shoe__Hit__Side(h.state)  ? "_Side"
                                                                   : "_Top";
    // A flip-flop has three parts, the last in a fixed grey, while the others take their whole row
    // of tints. The layering in depth.cpp counts on three parts for the one and four for the
    // others.
    if (Held_Item::Shoe__Flip_Flop(h.id))
        Held_Parts(h.image, h.id, "Shoe_Flip_Flop", view).layers({tints[0], tints[1], _Palette._grey._95});
    else Held_Parts(h.image, h.id, Held_Item::Shoe__Sandal(h.id) ? "Shoe_Sandal" : "Shoe_Slipper", view).layers(tints);
}

void Hold_Umbrella(const Holding& h) {
    using enum Self::Umbrella_Type;
    // The change is tested first, so the half-open picture is shown whether the item is the closed
    // or the open umbrella.
    const auto type = held.Umberlla__Change(h.state)                            ? change
                      : Held_Item::Umberlla__Close(h.id)                        ? close
                      : term.standard.interact.Umberlla__Open__Back_Up(h.state) ? open_Back_Up
                                                                                : open_Standard;
    Self::Umberlla(h.image, h.id, type);
}

void Self::Umberlla(Player__Image& Image, int I, Umbrella_Type T) {
    // Indexed by Umbrella_Type, so the order must be that of the enum: open_Back_Up is 3 and gives
    // _Open_Back_Up.
    static constexpr std::string_view views[] = {"_Close", "_Change", "_Open_Standard", "_Open_Back_Up"};
    const auto [dark, light] = colors::umbrella[Held_Item::Umberlla__Color(I)];
    Held_Parts parts(Image, I, "Umberlla", views[static_cast<int>(T)]);
    // The stick has to be part 0: for an open umbrella, depth.cpp sets that part apart from the
    // rest.
    parts.layers({colors::umbrella_stick, dark, light});
    if (T == Umbrella_Type::open_Back_Up) parts.add("_Top", colors::umbrella_stick);
}

void Hold_Plunger(const Holding& h) {
    const auto [pole, dark, light] = colors::plunger(h.variant);
    Held_Parts parts(h.image, h.id, "Plunger");
    if (Self::Term__Plunger__Pole__Closestool(h.state)) {
        parts.add("_Pole_Closestool", pole);
        return;
    }
    // A full pole is part 0 and the head parts 1 and 2; a halved pole is parts 0 and 1 and the
    // head 2 and 3. Plunger in depth.cpp asks the same question to know which numbering holds.
    if (Self::Term__Plunger__Pole__Full(h.state)) parts.add("_Pole_Standard_Full", pole);
    else parts.layers({pole, pole}, "_Pole_Standard");  // the hand comes between its halves
    parts.layers({dark, light}, held.Plunger__Down__2(h.state) ? "_Head_Flat" : "_Head_Standard");
}

bool Self::Term__Plunger__Pole__Closestool(int S) { return held.Plunger__Closestool(S); }

bool Self::Term__Plunger__Pole__Full(int S) {
    static const States full =
        under(_id.squat.idle, _id.down, _id.stair.up, term.standard.interact.Climb, act.Action, _id.plunger.up,
              _id.plunger.down, _id.plunger.front, _id.plunger.back, _id.sit.side.idle, _id.sit.side.action,
              _id.sit.front.action, _id.kneel.idle, _id.kneel.action, _id.shower.back, _id.bathtub.climb,
              _id.defecate.side.idle, _id.defecate.side.action, _id.tourist_Train);
    return full(S);
}
