/*
 * Draws doors in their open and closed states. Standard serves the long run of ids from
 * door.standard to door.glass: it finds the family for names and layers, then the row of colors
 * for the tints. Plain serves gates and small doors, whose two states differ by a suffix. Both
 * finish with Swing, which shifts an open door to the side it was pushed to, so the sprites must
 * be set up before it. The bell is a plain paint entry and does not toggle.
 */
#include "blocks/rule.h"
#include "core/sprite_depth.h"

// A closed door is seen edge-on. An open one shows its face, on the side to which it was pushed.
namespace {

using namespace rules;
// The ids are used as one continuous run here: colors and families both depend on their order,
// from standard up to the gate.
constexpr auto& door = id.home.door;
constexpr auto& glazed = door.glass_Window;
// How far an open door moves sideways from its cell, the same for all its layers.
constexpr float position_X_offset = 5;

// clang-format off
constexpr struct {
    // The open pair goes to the first two layers of the face, the closed pair to the edge and the
    // handle. Where the second layer of the face is glass, as with office doors, the second open
    // colour tints that glass instead.
    Color open[2], closed[2];  // leaf and handle; white where none is given
} colors[] = {
    {{P::_brown.b._2}, {P::_brown.b._2, P::_brown.b._4}},                       // standard.a.brown_B_Light
    {{P::_brown.a._2}, {P::_brown.a._2, P::_brown.a._4}},                       // standard.a.brown_A_Light
    {{P::_grey._60}, {P::_grey._60, P::_grey._85}},                             // standard.a.grey
    {{P::_brown.b._2}, {P::_brown.b._2, P::_brown.b._4}},                       // standard.b.brown_B_Light
    {{P::_brown.b._3, P::_grey._30}, {P::_brown.b._3, P::_grey._30}},           // standard.c.brown_B_Middle
    {{P::_grey._85, P::_grey._30}, {P::_grey._85, P::_grey._30}},               // standard.c.black
    {{P::_brown.b._2, P::_brown.b._3}, {P::_brown.b._2, P::_brown.b._4}},       // standard.d.brown_B_Middle
    {{P::_brown.b._4, P::_grey._30}, {P::_brown.b._4, P::_grey._50}},           // standard.d.brown_B_Dark
    {{P::_grey._85, P::_grey._30}, {P::_grey._85, P::_grey._50}},               // standard.d.black
    {{P::_grey._5, P::_grey._30}, {P::_grey._5, P::_grey._50}},                 // standard.d.white
    {{}, {P::_brown.b._3, P::_brown.b._5}},                                     // standard.e.brown_B_Middle
    {{}, {P::_brown.b._3, P::_brown.b._5}},                                     // standard.f.brown_B_Middle
    {{P::_brown.b._3, P::_grey._30}, {P::_brown.b._3, P::_brown.b._5}},         // glass_Window.a.brown_B_Middle
    {{P::_grey._85, P::_grey._30}, {P::_grey._85, P::_grey._50}},               // glass_Window.a.black
    {{P::_brown.b._4, P::_grey._50}, {P::_brown.b._4, P::_grey._50}},           // glass_Window.b.brown_B_Dark
    {{P::_grey._85, P::_grey._50}, {P::_grey._85, P::_grey._50}},               // glass_Window.b.black
    {{P::_brown.b._3, P::_brown.b._5}, {P::_brown.b._3, P::_brown.b._5}},       // glass_Window.c.brown_B_Middle
    {{P::_grey._85, P::_grey._50}, {P::_grey._85, P::_grey._50}},               // glass_Window.c.black
    {{P::_brown.b._4, P::_grey._30}, {P::_brown.b._4, P::_grey._50}},           // glass_Window.d.brown_B_Dark
    {{P::_grey._85, P::_grey._30}, {P::_grey._85, P::_grey._50}},               // glass_Window.d.black
    {{P::_brown.b._4, P::_grey._50}, {P::_brown.b._4, P::_grey._50}},           // glass_Window.e.brown_B_Dark
    {{P::_grey._85, P::_grey._50}, {P::_grey._85, P::_grey._50}},               // glass_Window.e.black
    {{P::_brown.b._3, P::_grey._85}, {P::_brown.b._3, P::_grey._85}},           // wood.brown_B_Middle
    {{P::_brown.a._3, P::_grey._85}, {P::_brown.a._3, P::_grey._85}},           // wood.brown_A_Middle
    {{}, {P::_brown.b._2, P::_grey._30}},                                       // chinese_Bless
    {{P::white}, {P::white, P::_grey._30}},                                     // _color.white
    {{P::_red._2_5}, {P::_red._2_5, P::_grey._30}},                             // _color.red
    {{P::_orange.a._2_5}, {P::_orange.a._2_5, P::_grey._30}},                   // _color.orange_A
    {{P::_orange.b._2_75}, {P::_orange.b._2_75, P::_grey._30}},                 // _color.orange_B
    {{P::_yellow._3}, {P::_yellow._3, P::_grey._30}},                           // _color.yellow
    {{P::_green.a._3}, {P::_green.a._3, P::_grey._30}},                         // _color.green_A
    {{P::_green.b._3}, {P::_green.b._3, P::_grey._30}},                         // _color.green_B
    {{P::_greenblue._2}, {P::_greenblue._2, P::_grey._30}},                     // _color.greenblue
    {{P::_blue.a._2_5}, {P::_blue.a._2_5, P::_grey._30}},                       // _color.blue_A
    {{P::_blue.b._2_5}, {P::_blue.b._2_5, P::_grey._30}},                       // _color.blue_B
    {{P::_purple.b._2_25}, {P::_purple.b._2_25, P::_grey._30}},                 // _color.purple_B
    {{P::_pink.a._1_75}, {P::_pink.a._1_75, P::_grey._30}},                     // _color.pink_A
    {{P::_brown.b._2_5}, {P::_brown.b._2_5, P::_grey._30}},                     // _color.brown_B
    {{P::_grey._85}, {P::_grey._85, P::_grey._30}},                             // _color.black
    {{P::_grey._50}, {P::_grey._50, P::_grey._30}},                             // _color.grey
    {{P::white, P::_grey._30}, {P::white, P::_grey._30}},                       // color_Glass_Window.white
    {{P::_red._2_5, P::_grey._30}, {P::_red._2_5, P::_grey._30}},               // color_Glass_Window.red
    {{P::_green.b._3, P::_grey._30}, {P::_green.b._3, P::_grey._30}},           // color_Glass_Window.green_B
    {{P::_blue.b._2_5, P::_grey._30}, {P::_blue.b._2_5, P::_grey._30}},         // color_Glass_Window.blue_B
    {{P::_grey._15}, {P::_grey._15, P::_grey._50}},                             // office.grey_Light
    {{P::white}, {P::white, P::_grey._30}},                                     // office.white
    {{}, {P::_grey._15, P::_grey._50}},                                         // fire
    {{P::white}, {P::white, P::white}},                                         // glass.white
    {{P::_grey._95}, {P::_grey._85, P::white}},                                 // glass.black
};
// clang-format on
static_assert(std::ssize(colors) == door.gate - first_of(door.standard));
// One for each id in door.small, in id order. The small gate lies in that block too and takes its
// colour from here.
constexpr Color small_Colors[] = {P::_brown.b._2, P::_brown.a._2, P::_grey._60, P::white};

// The two common handles of a closed door. An open door does not use them, as its handle, if drawn
// apart, is a layer of the face.
constexpr Word knob = "Tile_Door_Close_Handle_Standard_2", bar = "Tile_Door_Close_Handle_Standard_4";
// The order follows the colour pairs: the leaf first, the handle second. The glass comes third,
// beyond the two colours, so no tint is passed for it.
constexpr Paint::Layers one, two{"_Board", "_Handle"}, three{"_Board", "_Handle", "_Glass"};
// What the doors of one design share, whatever their colour. The name and layers are for the open
// face, the last two fields for the closed door.
struct Family {
    // The highest id of the family. Its lowest needs no field, as it follows the last one of the
    // family before.
    int last;
    Word name;
    Paint::Layers layers;
    // Most families share the standard edge; glass doors replace it with a lighter one.
    Word handle, edge = "Tile_Door_Close_Door_Standard";  // of the closed door
};
// Must stay sorted by last, since Standard searches it by halving. A new design goes in at the
// place its ids have, and its colours go into colors at the same point.
constexpr Family families[] = {
    {last_of(door.standard.a), "Tile_Door_Standard_A", one, knob},
    {last_of(door.standard.b), "Tile_Door_Standard_B", one, knob},
    {last_of(door.standard.c), "Tile_Door_Standard_C", two, bar},
    {last_of(door.standard.d), "Tile_Door_Standard_D", two, knob},
    {last_of(door.standard.e), "Tile_Door_Standard_E", one, knob},
    {last_of(door.standard.f), "Tile_Door_Standard_F", one, bar},
    {last_of(glazed.a), "Tile_Door_Glass_Window_A", three, bar},
    {last_of(glazed.b), "Tile_Door_Glass_Window_B", three, bar},
    {last_of(glazed.c), "Tile_Door_Glass_Window_C", three, bar},
    {last_of(glazed.d), "Tile_Door_Glass_Window_D", three, knob},
    {last_of(glazed.e), "Tile_Door_Glass_Window_E", three, bar},
    {last_of(door.wood), "Tile_Door_Wood", two, bar},
    {door.chinese_Bless, "Tile_Door_Chinese_Bless", one, knob},
    {last_of(door._color), "Tile_Door_Color", two, knob},
    {last_of(door.color_Glass_Window), "Tile_Door_Color_Glass_Window", three, bar},
    {last_of(door.office), "Tile_Door_Office", {"_Board", "_Glass"}, knob},
    {door.fire, "Tile_Door_Fire", one, knob},
    {last_of(door.glass),
     "Tile_Door_Glass",
     {"_Border", "_Glass"},
     "Tile_Door_Close_Handle_Light_4",
     "Tile_Door_Close_Door_Light_Glass"},
};

bool Open(const Block__Drawing& b) { return b.Toggle_State(1) != 0; }

// The face is drawn for a door pushed to the right. For the left, the offset changes sign and each
// layer is mirrored, so that board, handle and glass stay together.
void Swing(Block__Drawing& b) {
    // An icon has no side to swing to, and a closed door stays in the middle of its cell.
    if (b.t.icon || !Open(b)) return;
    const bool left = b.Toggle_Direction() < 0;
    for (int i = 0; i < b.t.number; ++i) {
        b.Move({left ? -position_X_offset : position_X_offset, 0}, i);
        if (left) b.Mirror(i);
    }
    // A full open door is lifted to the frontmost of the tile depths named here; small doors keep
    // the depth they have.
    if (!in(door.small, b.t.id)) b._Sprites_Depth(_Sprite.depth.tiles__Front__Front);
}

void Standard(Block__Drawing& b) {
    // Finds the first family whose last id is not below this one. Counted from the first standard
    // door, A ends at 2, B at 3 and C at 5, so door 4 passes A and B and lands on C. The rule
    // below stops at door.glass, the last family, so the search always finds an entry.
    const Family& family = *std::ranges::lower_bound(families, b.t.id, {}, &Family::last);
    // The place is an offset from the first standard door and runs on past that block into the
    // later ones. The first door of glazed.a has place 12 and so takes row 12. This needs the
    // blocks to follow each other without gaps.
    const auto& color = colors[place_in(door.standard, b.t.id)];
    if (Open(b)) {
        // The paint is built on the spot because the name and layers depend on the family. It has
        // no tints, as the colours come from the open pair on the next line.
        Painted(b, {.name = family.name, .layers = family.layers});
        b._Sprite_Color(color.open);
    } else {
        // Both sprites start with the name of the edge, then the second is renamed to the handle.
        // In the other order the setup would wipe out the handle's name.
        b.Sprite__Setup(2, family.edge);
        b._Set_Sprite_Name(family.handle, 1);
        b._Sprite_Color(color.closed);
    }
    // Comes after both branches, but moves nothing when the door is closed.
    Swing(b);
}

// Gates and small doors are one sprite, open or closed.
void Plain(Block__Drawing& b) {
    // The full gate lies outside door.small, so it needs its own test and gets no tint below.
    if (b.t.id == door.gate) b.Sprite__Setup(1, "Tile_Door_Gate");
    else
        b.Sprite__Setup(1, b.t.id == door.small.gate ? Word("Tile_Door_Small_Gate") : Word("Tile_Door_Small_Standard"));
    // The bare name is the open sprite, unlike in Standard, where closed doors have names of their
    // own.
    if (!Open(b)) b._String_Add("_Close");
    // The check guards the index: the full gate has no place in door.small.
    if (in(door.small, b.t.id)) b._Sprite_Color(small_Colors[place_in(door.small, b.t.id)]);
    Swing(b);
}

// The first rule takes everything between its two ends, including the glazed, wooden, coloured,
// office and fire doors. The last one adds iron ground to both gates and leaves their painter as
// it is.
constexpr Rule table[] = {
    {from(door.standard, door.glass), painter(Standard)},
    {{door.gate, door.small}, painter(Plain)},
    {{door.gate, door.small.gate}, {.ground = Ground::iron}},
};
constexpr Paint paints[] = {{.of = door.door_Bell, .name = "Tile_Door_Bell", .layers = 2}};

}  // namespace

Theme Home_Door() { return {table, paints}; }
