/*
 * Builds the picture of whatever a figure holds, by finding the item's family in a table and
 * calling that family's builder. The builder receives the image, the state, the direction and the
 * item's number within its family, and adds parts through Held_Parts; an item in no family is a
 * single picture named in the catalogue. Afterwards the thing is placed and its light refreshed,
 * since both depend on the item. Whistle, Trumpet and Kendama serve both the table, with step 1,
 * and actions that change the look while they last.
 */
#include "character/dressing/colors/candle.h"
#include "character/dressing/colors/flower.h"
#include "character/dressing/colors/gift_box.h"
#include "character/dressing/colors/glass.h"
#include "character/dressing/colors/kendama.h"
#include "character/dressing/colors/oil_lamp.h"
#include "character/dressing/colors/reign_title.h"
#include "character/dressing/colors/trumpet.h"
#include "character/dressing/colors/watering_can.h"
#include "character/dressing/colors/weapon.h"
#include "character/dressing/colors/whistle.h"
#include "character/dressing/handheld.h"
#include "character/figure/held/parts.h"
#include "character/states/term.h"

namespace {

using Self = Character__Sprite__Handheld__Setup;
using namespace asked;
constexpr auto& id = handheld_id;
constexpr Color white = _Palette.white;

// A body in one tint, and two layers in the variant's.
void Trimmed(const Holding& h, std::string_view Stem, Color Body, const colors::Tints<2>& Trim) {
    Held_Parts(h.image, h.id, Stem).layers({Body, Trim[0], Trim[1]});
}

// To be smelled, the blossom sinks under the nose.
void Bow(const Holding& h, float Stalk) {
    // Must run after the parts are added, because add sets each one back to the origin. It counts
    // on the stalk being part 0 and the blossom parts 1 and 2.
    if (!term.common.Smell_Flower(h.state)) return;
    const auto& parts = h.image.handheld.sprites;
    parts[0].obj.at({0, Stalk});
    for (const int blossom : {1, 2}) parts[blossom].obj.at({0, -1});
}

void Flower__Single(const Holding& h) {
    const auto [petals, heart] = colors::single_flower[h.variant];
    Held_Parts parts(h.image, h.id, "Flower_Single");
    parts.add("_Back");
    parts.add("_Middle", petals);
    // Red and white have a front picture of their own; the other single flowers share one and
    // differ by tint.
    parts.add(h.id == id.flower.single.red     ? "_Front_Red"
              : h.id == id.flower.single.white ? "_Front_White"
                                               : "_Front_Standard",
              heart);
    Bow(h, 0);
}

void Flower__Step(const Holding& h) {
    // The two kinds are separate families, so the variant starts at 0 in each and both read the
    // same table of tints.
    Held_Parts(h.image, h.id, Held_Item::Flower__Step_2(h.id) ? "Flower_Step_2" : "Flower_Step_1")
        .layers({white, colors::step_flower[h.variant]});
}

void Rose(const Holding& h) {
    // Unlike a single flower, the rose also has its stalk raised by 1 while the blossom sinks by
    // 1.
    Trimmed(h, "Rose", white, colors::rose[h.variant]);
    Bow(h, 1);
}

void Clover(const Holding& h) {
    Held_Parts(h.image, h.id, h.id == id.clover.three_Leaf ? "Clover_Three_Leaf" : "Clover_Four_Leaf")
        .layers({white, white});
}

void Burning(const Holding& h, std::string_view Stem, Color Body) {
    Held_Parts parts(h.image, h.id, Stem);
    // The body is part 0, which makes the flame parts 1 and 2.
    parts.add("_Back", Body);
    parts.flame("_Middle", "_Front");
}

void Oil_Lamp(const Holding& h) {
    Held_Parts parts(h.image, h.id, "Oil_Lamp");
    // The number of body layers follows from the tints in the table. The flame takes the next two
    // slots, wherever they are, since Held_Parts records its first part.
    parts.layers(colors::oil_lamp[Held_Item::Oil_Lamp__Colors(h.id).outer], "_Standard");
    parts.flame("_Fire_Back", "_Fire_Front");
}

void Watering_Can(const Holding& h) {
    const auto [dark, light] = colors::watering_can[h.variant];
    Held_Parts(h.image, h.id, "Watering_Can").layers({dark, light, white});
}

void Light_Saber(const Holding& h) {
    Trimmed(h, "Light_Saber", colors::light_saber_hilt, colors::light_saber[h.variant]);
}

void Tv_Remote(const Holding& h) {
    // One picture in two steps: 2 while the state is the remote's own action, 1 in all others.
    Held_Parts(h.image, h.id, "Tv_Remote").add("", white, term.special.handheld.Tv_Remote(h.state) ? 2 : 1);
}

std::string_view Gift_Box__View(int S) {
    // Tested before the front view, so a state that matched both lists would show the side. What
    // matches neither gets the standard view.
    static const States side =
        under(_id.pick, _id.squat.kneel_Give, _id.dash.standard, _id.dash_Slide.standard, term.standard.interact.Climb,
              _id.sit.side.idle, _id.sit.side.jump, _id.sit.side.action, seat.kneel.Idle__Common, _id.kneel.action);
    static const States front = under(_id.stair, _id.sit.front.idle, _id.sit.front.jump);
    return side(S) ? "_Side" : front(S) ? "_Front" : "_Standard";
}

void Gift_Box(const Holding& h) {
    const auto [box, ribbon] = Held_Item::Gift_Box__Colors(h.id);
    // The ribbon's tints depend on the box as well as on the ribbon, so both numbers are needed.
    const auto paper = colors::gift_box[box], band = colors::gift_ribbon(box, ribbon);
    Held_Parts(h.image, h.id, "Gift_Box", Gift_Box__View(h.state)).layers({paper[0], paper[1], band[0], band[1]});
}

void Pumpkin_Lantern(const Holding& h) {
    Held_Parts parts(h.image, h.id, "Pumpkin_Lantern");
    // Seen from behind it is one part with no lit face, and on or off makes no difference. From
    // the front the second layer is yellow when lit and grey when not.
    if (Self::Term__Pumpkin_Lantern__State__Back(h.state)) parts.add("_Back");
    else parts.layers({white, h.id == id.pumpkin_Lantern.on ? _Palette._yellow._3 : _Palette._grey._95}, "_Front");
}

void Japanese_Reign_Title(const Holding& h) {
    // Indexed by the era number that comes with the item's colours, so the order must match that
    // numbering.
    static constexpr std::string_view eras[] = {"_Front_Neiwa", "_Front_Heisei", "_Front_Silyouwa"};
    const auto [era, frame] = Held_Item::Japanese_Reign_Title__Colors(h.id);
    Held_Parts parts(h.image, h.id, "Japanese_Reign_Title");
    parts.add("_Back", colors::reign_title[frame]);
    parts.add("_Middle");
    // The figure is mirrored when it faces left; the writing must not be.
    parts.add(eras[era], colors::reign_title_ink).scale({static_cast<float>(h.direction), 1});
}

// A range of item numbers with its builder. Both ends belong to the range, and the first is also
// what the variant is counted from.
struct Family {
    int first, last;
    void (*hold)(const Holding&);
    constexpr Family(const auto& group, void (*hold)(const Holding&))
        : first(first_of(group)), last(last_of(group)), hold(hold) {}
};

// clang-format off
using H = const Holding&;
// Searched from the top, and the first range that holds the item wins. A new family whose tints
// are looked up by variant needs a table in the order of its item numbers. The empty hand has a
// row too: its builder adds no parts, so the slots of the former thing are hidden.
constexpr Family families[] = {
    {id.empty,                [](H h) { Held_Parts nothing(h.image, h.id); }},
    {id.flower.single,        Flower__Single},
    {id.flower.step_2,        Flower__Step},
    {id.flower.step_1,        Flower__Step},
    {id.rose,                 Rose},
    {id.clover,               Clover},
    {id.torch,                [](H h) { Burning(h, "Torch", white); }},
    {id.cup.glass_Long,       [](H h) { Trimmed(h, "Cup_Glass_Long", white, colors::long_glass[h.variant]); }},
    {id.cup.glass_Wine,       [](H h) { Trimmed(h, "Cup_Glass_Wine", white, colors::wine_glass[h.variant]); }},
    {id.cup.glass_Juice,      [](H h) { Trimmed(h, "Cup_Glass_Juice", white, colors::juice_glass[h.variant]); }},
    {id.umberlla,             Hold_Umbrella},
    {id.shoe,                 Hold_Shoe},
    {id.broom,                Hold_Broom},
    {id.watering_Can,         Watering_Can},
    {id.tv_Remote,            Tv_Remote},
    {id.candle,               [](H h) { Burning(h, "Candle", colors::candle[Held_Item::Candle__Colors(h.id).outer]); }},
    {id.oil_Lamp,             Oil_Lamp},
    {id.plunger,              Hold_Plunger},
    {id.whistle,              [](H h) { Self::Whistle(h.image, h.id, h.state, 1); }},
    {id.trumpet,              [](H h) { Self::Trumpet(h.image, h.id, 1); }},
    {id.light_Saber,          Light_Saber},
    {id.laser_Gun,            [](H h) { Trimmed(h, "Laser_Gun", white, colors::laser_gun[h.variant]); }},
    {id.gift_Box,             Gift_Box},
    {id.pumpkin_Lantern,      Pumpkin_Lantern},
    {id.kendama,              [](H h) { Self::Kendama(h.image, h.id, h.state, 1); }},
    {id.japanese_Reign_Title, Japanese_Reign_Title},
};
// clang-format on

}

void Self::_Set(Player__Image& Image, const Outfit& Dressing_Id, int S, Moment now) {
    const int item = _Dressing::Id__Handheld(Dressing_Id);
    // A newly taken item starts its flame afresh; on a mere turn the flicker goes on. This has to
    // precede the builder, which fills in the flame's pictures and part number.
    if (now.Reset) Image.handheld.flame = {};

    const auto family =
        std::ranges::find_if(families, [&](const Family& f) { return item >= f.first && item <= f.last; });
    // For an item numbered 12 in a family that starts at 10, the variant is 2.
    if (family != std::end(families)) family->hold({Image, item, S, now.Dir, item - family->first});
    else Held_Parts(Image, item, _Dressing::handhelds[item].sprite.sprite_Name).add("");

    // Uses the state stored by the last Transform, not S, so the new item lies where the old one
    // was held until a new place is set.
    Character__Sprite__Handheld::Transform(Image, Dressing_Id, Image.handheld.state.type, Image.handheld.state.id);
    Character__Sprite__Handheld::Trilinear__Refresh(Image, Dressing_Id);
}

void Self::Whistle(Player__Image& Image, int I, int S, int Step) {
    // The colour is worked out from the item number here, since callers outside the table have no
    // variant to give.
    Held_Parts(Image, I, "Whistle")
        .add(seat.sit.front.Whistle(S) ? "_Front" : "_Side", colors::whistle[I - first_of(id.whistle)], Step);
}

// Blowing changes the two output parts alone; the mouthpiece and the middle have no step in their
// names. The middle is added last and so gets the highest part numbers.
void Self::Trumpet(Player__Image& Image, int I, int Step) {
    const auto& tints = colors::trumpet[I - first_of(id.trumpet)];
    Held_Parts parts(Image, I, "Trumpet");
    parts.add("_Input", tints[0]);
    parts.add("_Output_Back", tints[1], Step);
    parts.add("_Output_Front", tints[2], Step);
    parts.layers({tints[3], tints[4]}, "_Middle");
}

void Self::Kendama(Player__Image& Image, int I, int S, int Step) {
    const auto [body, ball] = Held_Item::Kendama__Colors(I);
    Held_Parts parts(Image, I, "Kendama");
    // The lower part, where shown, takes slots 0 and 1 and moves all that follows up by two: the
    // top becomes 2 and 3, and the ball starts at 4 instead of 2.
    if (Term__Kendama__Bottom(S)) parts.layers(colors::kendama(body, ball), "_Bottom");
    // The step stands before the layer's ending, as in _Top_2_Back, so it goes into the prefix and
    // not through add's step. Any step other than 2 or 3 gives the first picture.
    parts.layers(colors::kendama(body, ball), Step == 2 ? "_Top_2" : Step == 3 ? "_Top_3" : "_Top_1");
    // Read after the body is built, so the ball's first slot is right with or without the lower
    // part.
    const int first = Image.handheld.used;
    parts.layers(colors::kendama_ball[ball], "_Ball");
    // The ball rests on the spike. In a trick, the trick moves it.
    if (!held.Kendama(S))
        for (int part = first; part < Image.handheld.used; ++part) parts[part].at({0, 2.75f});
}

// Code that moves the ball by part number has to ask this too, since the answer shifts the ball by
// two slots.
bool Self::Term__Kendama__Bottom(int S) {
    static const States shown =
        under(_id.kendama.up.idle, _id.kendama.up.up, _id.kendama.up.end, _id.kendama.up.to.down,
              _id.kendama.front.to.up, _id.kendama.front.to.down, _id.kendama.down.idle, _id.kendama.down.up,
              _id.kendama.down.end, _id.kendama.down.to.up);
    return shown(S);
}

// Stair climbing and front climbing turn the lantern's back to the viewer. depth.cpp asks the
// same, and lays it behind the figure in just the states that show the back picture.
bool Self::Term__Pumpkin_Lantern__State__Back(int S) {
    return term.standard.interact.Stair__Up(S) || climb.front.Idle(S) || climb.front.Move(S);
}
