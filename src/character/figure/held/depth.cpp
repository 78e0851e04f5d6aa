/*
 * Gives each part of the held thing its drawing depth, from rows of depths prepared for the
 * figure. The whole thing is first laid in the layer that the state's appearance asks for,
 * together with its light. Items marked for custom depth then go through the rule of their family,
 * which overwrites some or all of those depths, or none. The rules work by part number, so they
 * depend on the order in which setup.cpp and daily.cpp add the parts, and must run after the thing
 * has been built.
 */
#include "character/dressing/handheld.h"
#include "character/dressing/handheld_term.h"
#include "character/figure/held/held.h"
#include "character/poses/layering.h"
#include "character/states/term.h"

namespace {

using Self = Character__Sprite__Handheld__Depth;
using Setup = Character__Sprite__Handheld__Setup;
using Row = _Sprite::Row<_Sprite::number.handhelds>;
using Set = _Sprite::Player_Images;
using namespace asked;
// These numbers are used as indices into rows, so the two must keep the same order.
constexpr auto& kind = Character__State._handheld.depth;

// By kind of depth.
constexpr Row Set::*rows[] = {&Set::handheld_Tiles,         &Set::handheld_Back_Backs,   &Set::handheld_Back_Middles,
                              &Set::handheld_Back_Fronts,   &Set::handheld_Middle_Backs, &Set::handheld_Middle_Middles,
                              &Set::handheld_Middle_Fronts, &Set::handheld_Front_Backs,  &Set::handheld_Front_Fronts};

// The thing that is layered, and the tools for it.
struct Layering {
    const Player__Image__Handheld& thing;
    const Figure_Depths& depths;
    int id, state;

    const Row& row(int Kind) const { return depths.own->*rows[Kind]; }

    // The parts from First on get the row's entries of their own number, plus Offset.
    void from(int First, const Row& Ds, int Offset) const {
        // With an offset of 1, part 0 reads entry 1 and part 2 entry 3. The loop covers all slots,
        // hidden ones too, so a row must have entries up to the slot count plus the offset.
        for (int part = First; part < thing.parts; ++part) thing.sprites[part].depth(depths.start + Ds[Offset + part]);
    }
    // So many parts in one layer, the rest in another.
    void split(int Kind, int Parts, int Rest, int Offset) const {
        // The first call also sets the later parts, and the second overwrites them; the two cannot
        // change places.
        from(0, row(Kind), Offset);
        from(Parts, row(Rest), Offset);
    }
    // All in one layer, whose first and last entries are for the light.
    void whole(int Kind) const {
        // The offset of 1 keeps the first entry free for a light that lies behind the thing.
        from(0, row(Kind), 1);
        // In a menu the light is taken from the middle row, whichever row the parts are in.
        const Row& light = row(depths.menu ? kind.middle.middle : Kind);
        const bool front = _Dressing::handhelds[id].sprite.trilinear.depth == _handheld.trilinear.depth.front;
        thing.trilinear.sprite.depth(depths.start + (front ? light.back() : light.front()));
    }
};

void Flower(const Layering& l) {
    // The stalk, part 0, goes behind the figure and the blossom in front, under the nose. In other
    // states the flower stays as the state placed it.
    if (term.common.Smell_Flower(l.state)) l.split(kind.back.back, 1, kind.front.front, 0);
}

// Seen from the toe or from the side, the upper lies behind the sole.
void Shoe(const Layering& l) {
    // Deals out the row's entries in turn, starting at part 2: with four parts they go to 2, 3, 0,
    // 1, with three to 2, 0, 1. Thus the parts that were built first end up in front.
    const auto sole_over = [&](int Kind, int Parts) {
        for (int i = 0; i < Parts; ++i) l.thing.sprites[(i + 2) % Parts].depth(l.row(Kind)[i]);
    };
    if (l.depths.menu || Held_Item::Shoe__Slipper_(l.id)) return;
    if (Setup::Term__Shoe__Front(l.state)) sole_over(kind.front.front, Held_Item::Shoe__Flip_Flop(l.id) ? 3 : 4);
    else if (held.Shoe__Hit__Side(l.state) && Held_Item::Shoe__Flip_Flop(l.id))
        sole_over(held.Shoe__Hit__Side__Ready__Combo(l.state) ? kind.back.back : kind.back.front, 3);
}

void Broom(const Layering& l) {
    // The number of parts in the first group is one for a hard broom, two for the others. In the
    // slanted view those two are the brush, which is why it goes behind the rider.
    const int first = Held_Item::Broom__Hard(l.id) ? 1 : 2, asked = appearance(l.state).handheld.depth;
    if (l.depths.menu) l.split(kind.back.back, first, kind.front.front, 1);
    else if (term.standard.interact.Stair__Up(l.state)) l.split(kind.front.front, first, kind.back.back, 1);
    else if (held.Broom_Sweep(l.state)) l.whole(kind.middle.front);
    else if (fly.Broom_Fly__Sprite__Side(l.state)) l.whole(kind.back.back);
    else if (fly.Broom_Fly__Sprite__Standard(l.state)) l.split(kind.back.back, first, kind.middle.front, 1);
    else if (asked != kind.tile && asked != kind.back.back) l.split(kind.back.back, first, kind.front.front, 1);
}

void Umberlla(const Layering& l) {
    if (l.depths.menu) return l.split(kind.back.back, 1, kind.front.front, 1);
    // Outside the kiss, the stick and the canopy take their depths from the rows in all, not from
    // the figure's own.
    l.from(0, seat.sit.front.Kiss(l.state) ? l.row(kind.middle.front) : l.depths.all->handheld_Backs, 1);
    l.from(1, l.depths.all->handheld_Fronts, 1);
}

void Lamp(const Layering& l) { l.whole(stand.Idle(l.state) || go.Run(l.state) ? kind.back.front : kind.front.front); }

// The pole lies right behind the hand that holds it; its front half, if it has one, right in front.
void Plunger(const Layering& l) {
    // Indexed by the layer of the holding hand, 0 to 6. A hand in layer 2 has the rear half of the
    // pole in back.front and the rest in middle.back.
    static constexpr struct {
        int behind, before;
    } by_arm[] = {{kind.tile, kind.tile},
                  {kind.back.middle, kind.back.front},
                  {kind.back.front, kind.middle.back},
                  {kind.middle.back, kind.middle.middle},
                  {kind.middle.front, kind.front.back},
                  {kind.front.back, kind.front.front},
                  {kind.front.front, kind.front.front}};
    // Consulted for a full pole alone, so a state listed here has an effect only if
    // Term__Plunger__Pole__Full holds for it too.
    static const States in_tile =
        under(_id.sit.side.idle, _id.kneel.idle, _id.defecate.side.idle, _id.defecate.side.action, _id.tourist_Train);
    // Part 0, the rear half of the pole, goes behind; the front half and the head, parts 1 to 3,
    // go before.
    const auto around = [&](int Behind, int Before) {
        l.from(0, l.row(Behind), 0);
        l.from(1, l.row(Before), 1);
    };
    if (l.depths.menu) return around(kind.back.middle, kind.front.front);
    if (Setup::Term__Plunger__Pole__Closestool(l.state)) return l.from(0, l.row(kind.front.back), 0);

    const Appearance& look = appearance(l.state);
    const auto& arms = Character__Image::_images[look.image_State].depth.arm;
    const int hand = (look.handheld.pivot == Character__State._handheld.pivot.arm_Right ? arms.right : arms.left).hand;
    // The hand's depth counts through the arm layers one after another, number.arms entries to
    // each, so the division yields the layer.
    const auto [behind, before] = by_arm[hand / _Sprite::number.arms];
    if (Setup::Term__Plunger__Pole__Full(l.state)) l.from(0, l.row(in_tile(l.state) ? kind.tile : behind), 0);
    else around(behind, before);
}

void Gift_Box(const Layering& l) {
    static const States back =
        under(_id.pick, _id.down, _id.squat.action, _id.squat.kneel_Give.action, _id.stair.up, climb.front.Standard,
              _id.climb.side.action, _id.jump.action, act.Action, _id.give.action, _id.sit.side.action,
              _id.sit.front.action, _id.kneel.action, _id.kowtow, _id.bathtub.climb, _id.shower.back);
    static const States middle =
        under(_id.idle, _id.look_Up, _id.squat.idle, _id.squat.kneel_Give.ready, _id.run.standard, _id.dash.standard,
              _id.dash_Slide.standard, _id.brake.standard, _id.slide, _id.stair.down, _id.climb.side.idle,
              _id.climb.side.move, _id.jump.standard, _id.fly.standard, _id.eat__Tile.ready, _id.sit.side.idle,
              _id.sit.side.jump, _id.sit.side.eat.ready, _id.sit.front.idle, _id.sit.front.jump, _id.kneel.eat.ready,
              seat.kneel.Idle__Common, _id.defecate.side, _id.shower.standard);
    static const States front = under(_id.stun, _id.press_Down, _id.tumble, _id.eat__Tile.action, _id.give.ready,
                                      _id.sit.side.eat.action, _id.kneel.eat.action, _id.defecate.front);
    // The first list that matches decides. A state in none of them keeps the depth its appearance
    // asked for.
    if (back(l.state)) l.whole(kind.back.back);
    else if (middle(l.state)) l.whole(kind.middle.front);
    else if (front(l.state)) l.whole(kind.front.front);
}

void Pumpkin_Lantern(const Layering& l) {
    if (Setup::Term__Pumpkin_Lantern__State__Back(l.state)) l.whole(kind.back.back);
    else Lamp(l);
}

void Japanese_Reign_Title(const Layering& l) {
    // Offset 0 starts part 0 at the row's first entry, one earlier than whole does. While the
    // title is being held up, in the last case, nothing is changed.
    if (l.depths.menu) l.from(0, l.row(kind.back.back), 0);
    else if (seat.sit.side.Idle(l.state) || seat.kneel.Idle__Standard(l.state)) l.from(0, l.row(kind.tile), 0);
    else if (seat.sit.front.Kiss(l.state)) l.from(0, l.row(kind.front.front), 0);
    else if (!held.Japanese_Reign_Title(l.state)) l.from(0, l.row(kind.back.back), 0);
}

}

// What a thing's own rule leaves alone lies where the state wants it.
void Self::_Set(Player__Image& Image, int H, int S, const Figure_Depths& Depths) {
    const Layering l{Image.handheld, Depths, H, S};
    // This must come first: it also places the light, which the rules that set parts by split or
    // from do not touch.
    l.whole(appearance(S).handheld.depth);
    if (!_Dressing::handhelds[H].sprite.depth_Custom) return;
    if (Held_Item::Flower__Smell_Flower(H)) Flower(l);
    else if (Held_Item::Shoe(H)) Shoe(l);
    else if (Held_Item::Broom(H)) Broom(l);
    else if (Held_Item::Umberlla__Open(H)) Umberlla(l);
    else if (Held_Item::Oil_Lamp(H)) Lamp(l);
    else if (Held_Item::Plunger(H)) Plunger(l);
    else if (Held_Item::Gift_Box(H)) Gift_Box(l);
    else if (Held_Item::Pumpkin_Lantern(H)) Pumpkin_Lantern(l);
    else if (Held_Item::Japanese_Reign_Title(H)) Japanese_Reign_Title(l);
}

// Skips the general placing and the custom-depth mark, and applies the umbrella's rule with a
// fixed state to the item last built.
void Self::Umberlla__Open(Player__Image& Image, const Figure_Depths& Depths) {
    Umberlla({Image.handheld, Depths, Image.handheld.item, _id.umberlla.open.up});
}
